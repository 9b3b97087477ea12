namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Shows the two scores of the level.</summary>
public sealed class PJT1_HudManager : FoundSingleton<PJT1_HudManager>
{
    public required Tally m_grumoText, m_kiroText;

    /// <summary>To the child's score.</summary>
    public required StarFlight m_stars;

    public void UpdateScoreInHud()
    {
        m_kiroText.Count = PJT1_GameManager.instance.m_playerPoints;
        m_grumoText.Count = PJT1_GameManager.instance.m_grumoPoints;
    }
}
