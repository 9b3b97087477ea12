namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>The last countdown: runs only while it is shown, and then the game is lost.</summary>
public sealed class JEO1_FinalTimer : Component
{
    public required Image m_image;
    public required float m_amount;
    public string m_sceneGameOver = "GameOver";

    public float m_time { get; private set; }

    public void ResetTimer()
    {
        m_time = m_amount;
        m_image.Fill = 1;
    }

    protected override void OnCreated() => ResetTimer();

    protected override void OnFrame()
    {
        if (m_time <= 0) return;
        m_time -= Time.Delta;
        m_image.Fill = MathF.Max(0, m_time / m_amount);
        if (m_time <= 0) JEO1_GameController.instance.End(m_sceneGameOver);
    }
}
