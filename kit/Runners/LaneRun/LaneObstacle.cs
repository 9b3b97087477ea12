namespace Kelmo.Games.Generics;

/// <summary>Something that lies in a lane. As soon as it is near the rider the next one may come.</summary>
public sealed class LaneObstacle : Component
{
    public const string Tag = "Danger";

    bool m_alreadyWarned;

    /// <summary>The next one may come.</summary>
    public required Action OnRelease { get; init; }

    public required int Lane { get; init; }

    /// <summary>Half of its way from the right edge to the middle of the screen.</summary>
    protected override void OnPhysicsStep()
    {
        float right = Camera.ScreenSize.X * LaneRun.Pixel / 2;
        if (Object.WorldPosition.X - Camera.Position.X + Object.Find<Image>()!.Bounds.Width * LaneRun.Pixel < right / 2) Release();
    }

    protected override void OnDestroyed() => Release();

    void Release()
    {
        if (m_alreadyWarned) return;
        m_alreadyWarned = true;
        OnRelease();
    }
}

/// <summary>A star, 0, or a letter by its place in the name, from 1 on.</summary>
public sealed class LaneCollectable(int type) : Component
{
    public const int Star = 0;

    public int Type => type;
}
