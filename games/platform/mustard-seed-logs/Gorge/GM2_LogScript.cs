namespace Kelmo.Games.GraoMostarda2;

/// <summary>A log bears who comes from above; from below he passes it. Some slide out of the wall and back, and take him along.</summary>
public sealed class GM2_LogScript : Component
{
    public const float Half = Gorge.LogLength / 2;

    public float m_speed = 0.5f, m_distance = 0.7f;

    public bool m_move, m_goRight = true;

    Vector2 m_startPos;

    public required LogPlan Plan { get; init; }

    public required SceneObject Look { get; init; }

    /// <summary>How far it has gone in this frame.</summary>
    public float Moved { get; private set; }

    public bool IsUnder(float x) => MathF.Abs(x - Object.X) < Half;

    protected override void OnCreated() => m_startPos = Object.Position;

    /// <summary>In a frame of play.</summary>
    public void Go()
    {
        Moved = 0;
        if (!m_move) return;
        Object.X += Moved = (m_goRight ? m_speed : -m_speed) * Time.Delta;
        if (MathF.Abs(Object.X - m_startPos.X) >= m_distance) m_goRight = Object.X < m_startPos.X;
    }

    /// <summary>Where its middle will be in so many seconds.</summary>
    public float In(float seconds)
    {
        if (!m_move) return Object.X;
        float away = Object.X - m_startPos.X + (m_goRight ? m_speed : -m_speed) * seconds;
        float round = (away + m_distance) / (2 * m_distance), back = MathF.Abs(round - 2 * MathF.Round(round / 2));
        return m_startPos.X + (2 * back - 1) * m_distance;
    }

    public void ResetPosition() => Object.Position = m_startPos;
}
