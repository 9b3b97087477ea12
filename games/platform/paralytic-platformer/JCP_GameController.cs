namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>One way to Jesus, from the first step to the open roof.</summary>
public sealed class JCP_GameController : Component
{
    /// <summary>So far they have jumped onto the first houses.</summary>
    const float Learnt = 60;

    static readonly PerRun<JCP_GameController?> registered = new();

    public string m_TutorialName = "Tutorial", m_endGameName = "EndGame", m_menuName = "JesusCuraParalitico1Main", m_HudName = "HUD";

    public AudioClip? Gameplay;

    /// <summary>Set by the player itself.</summary>
    public JCP_PlayerMovement m_player = null!;

    public bool m_canPlay;

    /// <summary>The friends have arrived: the clock stands, and nothing can be lost any more.</summary>
    public bool GameFinish;

    bool hasSetOut;

    /// <summary>The living one; none outside of the level.</summary>
    public static JCP_GameController? Instance => registered.Value.Alive() ? registered.Value : null;

    public void MoveCharacter(int direction) => m_player.Inputs(direction, 0);

    public void JumpCharacter(bool shouldJump) => m_player.JumpMovement(shouldJump);

    public void StopPlayer() => m_player.DeactivateMovement();

    public void SetPlayer(JCP_PlayerMovement player) => m_player = player;

    public JCP_PlayerMovement GetPlayer() => m_player;

    public void SetPlayable(bool playable) => m_canPlay = playable;

    public bool GetPlayable() => m_canPlay;

    /// <summary>They are there. Only the first time counts, and not after the last heart.</summary>
    public void CallUpdateAndShowRank()
    {
        if (GameFinish || JCP_PlayerMovement.Life <= 0) return;
        JCP_HudManager.Instance.DeactiveButtons();
        JCP_HudManager.Instance.Ranking?.Show();
        GameFinish = true;
    }

    protected override void OnCreated()
    {
        if (Instance is not null && Instance != this)
        {
            Object.Destroy();
            return;
        }
        registered.Value = this;
        JCP_TimerController.Reset();
        m_canPlay = true;
        Scenes.Add(m_HudName);
        AudioController.Instance.Play(Gameplay, AudioController.SoundType.Music);
    }

    /// <summary>The clock waits for the first step.</summary>
    protected override void OnFrame()
    {
        hasSetOut |= m_player is { DeltaPosition.X: not 0 };
        if (!hasSetOut) JCP_TimerController.Reset();
        if (m_player?.Object.X > Learnt) Led.Manages();
    }
}
