namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Water heaves. Whatever has a speed drifts to the left, and begins again on the right.</summary>
public sealed class JAA1_ScenaryMovement : Component
{
    public float m_minX = -12, m_resetPos = 24, m_speed;

    public bool m_isWater;

    public float m_offset, m_radius = Swell.Height;

    public Vector2 m_startPos;

    protected override void OnCreated() => m_startPos = Object.WorldPosition;

    protected override void OnFrame()
    {
        Vector2 at = Object.WorldPosition;
        if (m_isWater) at.Y = m_startPos.Y + m_offset + Swell.Beat * m_radius;
        at.X -= m_speed * Time.Delta;
        if (at.X < m_minX) at.X += m_resetPos;
        Object.WorldPosition = at;
    }
}
