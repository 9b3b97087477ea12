namespace Engine;

/// <summary>
/// A scene that was asked for. A routine can wait for it. One that is held is ready in the next frame, and opens when
/// it is told to: behind a curtain, or at the end of a story.
/// </summary>
public sealed class SceneLoad : Wait
{
    readonly Action open;
    readonly int askedAt = World.Current.Clock.Frame;
    bool isAsked;

    internal SceneLoad(string name, bool hold, Action<SceneLoad> open)
    {
        Name = name;
        this.open = () => open(this);
        if (!hold) Activate();
    }

    public string Name { get; }

    /// <summary>1 as soon as nothing but <see cref="Activate"/> is missing.</summary>
    public float Progress => IsDone || World.Current.Clock.Frame > askedAt ? 1 : 0;

    /// <summary>It has opened, or failed to.</summary>
    public bool IsDone { get; private set; }

    /// <summary>The scene, once it has opened.</summary>
    public Scene? Scene { get; private set; }

    /// <summary>Lets the scene open at the end of the frame.</summary>
    public void Activate()
    {
        if (isAsked) return;
        isAsked = true;
        open();
    }

    internal Action? WhenOpened { get; set; }

    internal void End(Scene? scene)
    {
        Scene = scene;
        IsDone = true;
    }

    protected internal override bool IsOverAtOnce => IsDone;

    protected internal override bool IsOver(double gameSeconds, double realSeconds) => IsDone;
}
