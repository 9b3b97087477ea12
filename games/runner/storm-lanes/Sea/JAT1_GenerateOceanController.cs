namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>How high the sea goes: the waves lie down with the storm. The shore that it stands on glides nearer then.</summary>
public sealed class JAT1_GenerateOceanController : Component
{
    const float Sailing = 2, Ashore = 5, Flat = 0.02f;

    public float m_frequency = 1, m_offset;

    /// <summary>The height of the waves, from 1 to 0.</summary>
    public float m_scale = 1;

    /// <summary>Who reaches it has arrived.</summary>
    public bool m_stopParallax;

    public float Evaluate(float playerX) => (float)Math.Sin(m_offset + Time.Now * m_frequency + playerX);

    protected override void OnFrame()
    {
        JAT1_GameController game = JAT1_GameController.instance;
        if (game.ShouldParallax()) Object.X -= Sailing * Time.Delta;
        if (game.IsStormy()) return;
        m_scale = m_scale < Flat ? 0 : m_scale - m_scale * MathF.Min(1, Time.Delta);
        if (m_stopParallax && Object.X <= Ashore) game.EndGame(next: StormLanes.Main);
    }
}
