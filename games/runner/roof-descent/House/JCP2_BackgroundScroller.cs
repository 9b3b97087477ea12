namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Gives the house its depth: as the mat sinks, the walls behind it rise a little slower than the floors.</summary>
public sealed class JCP2_BackgroundScroller : Component
{
    /// <summary>Units of the screen for each one that the mat has moved, in a second.</summary>
    public float m_wallSpeed = 430;

    public Vector2 m_wallOffset;

    readonly List<(SceneObject Wall, float Middle)> walls = [];
    Vector2 m_lastTargetPosition;

    public required SceneObject m_target;

    /// <param name="middle">The height at which the wall is in its place.</param>
    public void Add(SceneObject wall, float middle) => walls.Add((wall, middle));

    protected override void OnCreated()
    {
        m_lastTargetPosition = m_target.Position;
        Apply();
    }

    protected override void OnAfterFrame()
    {
        if (!m_target.Alive()) return;
        float moved = m_target.Y - m_lastTargetPosition.Y;
        if (moved == 0) return;
        m_wallOffset.Y += m_wallSpeed * Time.Delta * moved;
        m_lastTargetPosition = m_target.Position;
        Apply();
    }

    void Apply()
    {
        foreach (var (wall, middle) in walls) wall.Y = m_wallOffset.Y - m_wallSpeed * Clock.FrameSeconds * middle;
    }
}
