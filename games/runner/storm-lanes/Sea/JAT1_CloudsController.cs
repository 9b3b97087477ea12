namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Clouds heave and drift. Those of the storm fade with it, the others glide on.</summary>
public sealed class JAT1_CloudsController : Component
{
    const float FadesPerSecond = 1;

    /// <summary>Comes back on the other side; and: belongs to the storm.</summary>
    public bool m_background, m_isCloud;

    public float m_vRadius = 0.12f, m_speed = 0.5f;

    /// <summary>The left limit, and how far to the right it comes back.</summary>
    public float m_minX = -13, m_maxX = 26;

    public Vector2 m_startPos;

    static JAT1_GameController Game => JAT1_GameController.instance;

    protected override void OnCreated() => m_startPos = Object.Position;

    protected override void OnFrame()
    {
        bool isStormy = Game.IsStormy();
        if (!isStormy && m_isCloud)
        {
            Object.Alpha = MathF.Max(0, Object.Alpha - FadesPerSecond * Time.Delta);
            return;
        }
        if (isStormy || (Object.X > m_minX && Game.ShouldParallax()))
            Object.Position = new Vector2(Object.X - m_speed * Time.Delta, m_startPos.Y + m_vRadius * (float)Math.Cos(Time.Now * m_speed));
        if (Object.X < m_minX && (isStormy || m_background)) Object.X += m_maxX;
    }
}
