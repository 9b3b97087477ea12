namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>A wave that circles around its place, and slides away when the storm is over.</summary>
public sealed class JAT1_WaveMovement : Component
{
    const float Out = -14;

    public float m_hRadius = 0.5f, m_vRadius = 0.14f, m_speed = 1.5f;

    public Vector2 m_startPos;

    protected override void OnFirstFrame() => m_startPos = Object.Position;

    protected override void OnFrame()
    {
        var (sin, cos) = Math.SinCos(Time.Now * m_speed);
        if (JAT1_GameController.instance.IsStormy()) Object.Position = m_startPos + new Vector2(m_hRadius * (float)sin, m_vRadius * (float)cos);
        else if (Object.X > Out) Object.Position = new Vector2(Object.X - Time.Delta, m_startPos.Y + m_vRadius * (float)cos);
    }
}
