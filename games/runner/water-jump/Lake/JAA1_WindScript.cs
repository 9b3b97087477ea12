namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>A gust that crosses the sky, and soon comes again at another height.</summary>
public sealed class JAA1_WindScript : Component
{
    const float Edge = 15;

    public bool m_shouldGo = true;

    public float m_speed;

    protected override void OnFirstFrame() => m_speed = Chance.Whole(10, 20);

    protected override void OnFrame()
    {
        if (!m_shouldGo) return;
        Object.X -= m_speed * Time.Delta;
        if (Object.X >= -Edge) return;
        Object.Position = new(Edge, Chance.Whole(-2, 4));
        m_shouldGo = false;
        Object.Later(Chance.Whole(0, 3), () => m_shouldGo = true);
    }
}
