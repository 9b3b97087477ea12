/*
 * Moves its object each frame along the axes whose flags are set. Sway is worked out from the
 * starting place and the elapsed time, travel from the present position, so travel comes second
 * and builds on the sway if one axis has both.
 */
namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>Lets scenery travel and come in again at the other side, or sway about its place.</summary>
sealed class PDT1_ScenaryMovement : Component
{
    const float SpeedUp = 0.5f;

    public bool m_translateHorizontal, m_leftDirection, m_translateVertical, m_upDirection, m_horizontalOscilation, m_verticalOscilation;
    public float m_hWrapValue, m_hSpeedTr, m_vWrapValue, m_vSpeedTr, m_hSpeedOsc, m_hRadius, m_vSpeedOsc, m_vRadius;

    /// <summary>Seconds between two speed-ups; 0 keeps the pace.</summary>
    public float m_timer;

    Vector2 m_startPos;
    float time, untilFaster;

    protected override void OnCreated() => (m_startPos, untilFaster) = (Object.Position, m_timer);

    protected override void OnFrame()
    {
        time += Time.Delta;
        if (m_horizontalOscilation) Object.X = m_startPos.X + m_hRadius * MathF.Cos(time * m_hSpeedOsc);
        if (m_verticalOscilation) Object.Y = m_startPos.Y + m_vRadius * MathF.Sin(time * m_vSpeedOsc);
        if (m_translateHorizontal) Object.X = Travel(Object.X, m_leftDirection ? -1 : 1, m_hSpeedTr, m_hWrapValue);
        if (m_translateVertical) Object.Y = Travel(Object.Y, m_upDirection ? 1 : -1, m_vSpeedTr, m_vWrapValue);
        if (m_timer <= 0) return;
        untilFaster -= Time.Delta;
        if (untilFaster > 0) return;
        // Adding, not setting, keeps the overshoot: with m_timer 10 and -0.02 left, the next
        // speed-up is due in 9.98 seconds.
        untilFaster += m_timer;
        m_hSpeedTr += SpeedUp;
    }

    static float Travel(float at, int way, float speed, float wrap)
    {
        at += way * speed * Time.Delta;
        // Beyond the wrap value it lands exactly on the opposite edge: going right with wrap 700,
        // 703 becomes -700.
        return MathF.Abs(at) > wrap ? -way * wrap : at;
    }
}
