namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Who has won the level, with both scores, and the ways on from here.</summary>
public sealed class PJT1_ResultManager : Component
{
    readonly AudioClip won = Sounds.Effect("party"), lost = Sounds.Effect("harp-down");

    public required Tally m_grumoText, m_kiroText;

    /// <summary>For a lost level, and for one that was won.</summary>
    public SceneObject[] m_panels = [];

    static PJT1_GameManager Game => PJT1_GameManager.instance;

    public void ReplayLevel()
    {
        Scenes.Remove("GameResult");
        Game.Replay();
    }

    public void ExitLevel() => Scenes.Load("ParabolaJoioTrigoMain");

    public void NextLevel()
    {
        Scenes.Remove("GameResult");
        Game.NextLevel();
    }

    protected override void OnFirstFrame()
    {
        Scenes.Remove("HUD");
        (m_kiroText.Count, m_grumoText.Count) = (Game.m_playerPoints, Game.m_grumoPoints);
        bool isWon = Game.m_playerPoints >= Game.m_grumoPoints;
        m_panels[isWon ? 1 : 0].Active = true;
        (isWon ? won : lost).Play(0.6f);
    }
}
