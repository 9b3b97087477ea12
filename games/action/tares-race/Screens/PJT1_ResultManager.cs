namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Both scores of the level, and the ways on from here.</summary>
public sealed class PJT1_ResultManager : Component
{
    public required Tally m_grumoText, m_kiroText;

    /// <summary>The child has at least as many points as Grumo.</summary>
    public static bool IsWon => Game is null || Game.m_playerPoints >= Game.m_grumoPoints;

    static PJT1_GameManager? Game => PJT1_GameManager.Found;

    public void ReplayLevel()
    {
        Scenes.Remove("GameResult");
        Game?.Replay();
    }

    public void ExitLevel() => Scenes.Load("ParabolaJoioTrigoMain");

    public void NextLevel()
    {
        Scenes.Remove("GameResult");
        Game?.NextLevel();
    }

    protected override void OnFirstFrame()
    {
        Scenes.Remove("HUD");
        (m_kiroText.Count, m_grumoText.Count) = (Game?.m_playerPoints ?? 0, Game?.m_grumoPoints ?? 0);
    }
}
