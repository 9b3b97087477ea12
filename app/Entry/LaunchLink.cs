namespace Kelmo.App;

/// <summary>Links to the program itself, "kelmo://...": the one that it was started with, and those that arrive later.</summary>
public static class LaunchLink
{
    static readonly PerRun<string> given = new("");
    static readonly PerRun<Action<string>?> arrived = new();

    /// <summary>Empty when it was started without one.</summary>
    public static string Given { get => given.Value; set => given.Value = value; }

    public static event Action<string> Arrived
    {
        add => arrived.Value += value;
        remove => arrived.Value -= value;
    }

    /// <param name="link">Anything else is left alone.</param>
    public static void Tell(string link)
    {
        if (link.Contains("://")) arrived.Value?.Invoke(link);
    }
}
