namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>Clock, hearts and buttons over the level, and its two ends: the last heart, and the best times.</summary>
public sealed class JCP_HudManager : SceneSingleton<JCP_HudManager>
{
    /// <summary>Shown when the hearts have run out.</summary>
    public SceneObject? LifeGameOver;

    public JCP_RankingManager? Ranking;

    /// <summary>Lost in this order.</summary>
    public SceneObject? Heart1, Heart2, Heart3;

    public Label? Timer;

    /// <summary>All buttons that steer.</summary>
    public SceneObject? BoxBtn;

    public AudioClip? GameOverClip;

    bool m_onceClip = true;

    static JCP_GameController? Game => JCP_GameController.Instance;

    public void DeactiveButtons() => BoxBtn?.Active = false;

    /// <summary>Only looks at the best times: a run that still goes on is none of them.</summary>
    public void HandleRanking()
    {
        Ranking?.Object.Active = true;
        Ranking?.UpdateTextRanks();
    }

    public void HandleLifeGameOver()
    {
        Game?.StopPlayer();
        if (m_onceClip)
        {
            AudioController.Instance.Stop(AudioController.SoundType.Music);
            AudioController.Instance.Play(GameOverClip, AudioController.SoundType.Music);
        }
        m_onceClip = false;
        LifeGameOver?.Active = true;
    }

    public void OnRightPressBtn() => Game?.m_player.Inputs(1, 0);

    public void OnLeftPressBtn() => Game?.m_player.Inputs(-1, 0);

    public void OnJumpPressBtn() => Game?.m_player.JumpMovement(false);

    public void OnCloseRanking()
    {
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        Scenes.Load("Victory");
    }

    public void HandleRestartGame() => Scenes.Load("Game");

    /// <summary>Two bumps in one frame can take more than the last heart.</summary>
    protected override void OnFrame()
    {
        if (Game is not JCP_GameController game) return;
        int life = JCP_PlayerMovement.Life;
        if (!game.GameFinish && life > 0) Timer?.Text = JCP_TimerController.GetTimeFormat();
        if (life <= 2) Heart1?.Active = false;
        if (life <= 1) Heart2?.Active = false;
        if (life > 0) return;
        Heart3?.Active = false;
        HandleLifeGameOver();
    }
}
