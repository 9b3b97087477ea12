namespace Kelmo.Games.Generics;

/// <summary>
/// One of a kind in a game: found in the loaded scenes when first asked for, and again after it is gone. One that
/// survives its scene makes its later twins go.
/// </summary>
public abstract class FoundSingleton<T> : Component where T : FoundSingleton<T>
{
    static readonly PerRun<T?> known = new();

    public bool m_doNotDestroy;

    /// <summary>Nothing when no scene holds one.</summary>
    public static T? Found => known.Value.Alive() ? known.Value : known.Value = Scenes.Find<T>();

    /// <summary>For those who live in the same scene and know that it is there.</summary>
    public static T instance => Found ?? throw new InvalidOperationException($"No {typeof(T).Name} is in the loaded scenes");

    protected override void OnCreated()
    {
        if (!m_doNotDestroy) return;
        bool isTwin = Scenes.FindAll<T>().Any(other => other != this);
        World.Current.Scenes.Keep(Object);
        if (isTwin) Object.Destroy();
    }
}
