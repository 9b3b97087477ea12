namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>
/// Gives the house its depth: as the mat sinks, the walls behind rise a little slower than the floors, and the columns in front a
/// little faster.
/// </summary>
public sealed class JCP2_BackgroundScroller : Component
{
    /// <summary>Units of the screen for each one that the mat has moved, in a second.</summary>
    public float m_wallSpeed = 430, m_collumSpeed = -1500;

    public Vector2 m_wallOffset;

    public float m_collumOffset;

    readonly List<Wallpaper> columns = [];
    readonly List<(SceneObject Wall, float Middle)> walls = [];
    Vector2 m_lastTargetPosition;

    public required SceneObject m_target;

    /// <param name="middle">The height at which the wall is in its place.</param>
    public void Add(SceneObject wall, float middle) => walls.Add((wall, middle));

    public void Add(Wallpaper column) => columns.Add(column);

    protected override void OnCreated()
    {
        m_collumOffset = m_wallOffset.Y;
        m_lastTargetPosition = m_target.Position;
        Apply();
    }

    protected override void OnAfterFrame()
    {
        if (!m_target.Alive()) return;
        float moved = m_target.Y - m_lastTargetPosition.Y;
        if (moved == 0) return;
        m_wallOffset.Y += m_wallSpeed * Time.Delta * moved;
        m_collumOffset += m_collumSpeed * Time.Delta * moved;
        m_lastTargetPosition = m_target.Position;
        Apply();
    }

    void Apply()
    {
        foreach (var (wall, middle) in walls) wall.Y = m_wallOffset.Y - m_wallSpeed * Clock.FrameSeconds * middle;
        foreach (Wallpaper column in columns) column.Offset = new Vector2(0, m_collumOffset);
    }
}
