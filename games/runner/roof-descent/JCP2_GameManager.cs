namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>The clock, the beginning and the ends. All others hear of them through its events, which are new with each manager.</summary>
public sealed class JCP2_GameManager : FoundSingleton<JCP2_GameManager>
{
    public enum GameState { Start, Restart, Finished, Running }

    const float AlarmAt = 6, Whitening = 1, Looking = 10;

    static readonly PerRun<GameState> state = new(GameState.Start);

    public readonly JCP2_PlayerCollisionEvent OnPlayerCollision = new();

    public readonly JCP2_PlayerDeath OnPlayerDeath = new();

    public readonly JCP2_Event OnGameStart = new(), OnGamePause = new(), OnRestart = new(), OnWarning = new();

    public readonly JCP2_Event OnBeginEndAnimation = new(), OnFinishEndAnimation = new();

    /// <summary>The seconds of a whole game, and those that are left.</summary>
    public float m_totalTime = 110, m_elapsedTime;

    public bool m_alarmRunning;

    public required AudioClip m_gameplayMusic, m_endMusic, m_lastime;

    /// <summary>White over everything, and behind it what is seen when it opens again.</summary>
    public required SceneObject m_whiteTransition, m_curedParalitico, m_finalMessage;

    /// <summary>Everything in the house that can hit the mat.</summary>
    public required IReadOnlyList<IDanger> Dangers { get; init; }

    public static ref GameState s_state => ref state.Value;

    public static JCP2_GameManager Instance => instance;

    public static bool IsRunning => s_state == GameState.Running;

    /// <summary>Opens the house from its roof on, with the explanation or without.</summary>
    public static SceneLoad Show(GameState state, bool hold = false)
    {
        s_state = state;
        return Scenes.Load("Game", hold: hold);
    }

    /// <summary>The first push. From there on the mat sinks, and the time runs.</summary>
    public FirstMove Move { get; } = new(() => IsRunning);

    public void DispatchPlayerCollision(JCP2_ParaliticoController player, SceneObject other, Collider collision) =>
        OnPlayerCollision.Invoke(new JCP2_Hit(player, other, collision));

    /// <summary>The alarm of the last seconds goes on behind the panel, until the child begins again.</summary>
    public void DispatchPlayerDeath(JCP2_ParaliticoController player)
    {
        s_state = GameState.Finished;
        OnPlayerDeath.Invoke(player);
        JCP2_PopupsManager.Show(DispatchRestart, JCP2_PopupsManager.PopupMode.GameOverLife);
    }

    public void DispatchWarning() => OnWarning.Invoke();

    public void DispatchRestart()
    {
        StopAlarm();
        m_elapsedTime = m_totalTime;
        OnRestart.Invoke();
        Show(GameState.Restart);
    }

    /// <summary>The mat has come down to Jesus.</summary>
    public void DispatchBeginEndAnimation()
    {
        if (!IsRunning) return;
        s_state = GameState.Finished;
        StopAlarm();
        AudioController.Instance.Play(m_endMusic, AudioController.SoundType.Music, loop: true);
        JCP2_HudManager.Fade(0, 1);
        OnBeginEndAnimation.Invoke();
    }

    /// <summary>White comes, and behind it the man who walks.</summary>
    public void DispatchFinishEndAnimation() => m_whiteTransition.FadeTo(1, Whitening).Then(() =>
    {
        m_curedParalitico.Active = m_finalMessage.Active = true;
        OnFinishEndAnimation.Invoke();
        m_whiteTransition.FadeTo(0, Whitening).Then(() => Object.Later(Looking, () => CongratulationsController.Show(RoofDescent.Main)));
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Found is JCP2_GameManager first && first != this) Object.Destroy();
    }

    protected override void OnFirstFrame()
    {
        Object.Add(Move);
        AudioController.Instance.Play(m_gameplayMusic, AudioController.SoundType.Music, loop: true);
        m_elapsedTime = m_totalTime;
        if (s_state == GameState.Restart) Begin();
        else if (s_state == GameState.Start) JCP2_PopupsManager.Show(Begin, JCP2_PopupsManager.PopupMode.Tutorial);
        else throw new ArgumentOutOfRangeException(nameof(s_state), s_state, "The house opens at the start or for another try only");
    }

    protected override void OnFrame()
    {
        if (!IsRunning) return;
        if (Move.IsMade) m_elapsedTime -= Time.Delta;
        JCP2_HudManager.SetTimerText(ClockText.Short(MathF.Max(0, m_elapsedTime)));
        if (m_elapsedTime <= AlarmAt && !m_alarmRunning)
        {
            m_alarmRunning = true;
            AudioController.Instance.Play(m_lastime, AudioController.SoundType.SoundEffect2D, loop: true);
        }
        else if (m_elapsedTime <= 0) EndTime();
    }

    /// <summary>Who begins again from the pause screen knows the explanation already.</summary>
    protected override void OnDestroyed()
    {
        if (s_state is GameState.Running or GameState.Finished) s_state = GameState.Restart;
    }

    void Begin()
    {
        JCP2_HudManager.Show(way => JCP2_InputManager.Direction += way, OnPlayerCollision, OnWarning);
        OnGameStart.Invoke();
        s_state = GameState.Running;
    }

    void EndTime()
    {
        s_state = GameState.Finished;
        OnGamePause.Invoke();
        AudioController.Instance.Stop(AudioController.SoundType.SoundEffect2D);
        AudioController.Instance.Play(m_endMusic, AudioController.SoundType.Music, loop: true);
        JCP2_PopupsManager.Show(DispatchRestart, JCP2_PopupsManager.PopupMode.GameOverTime);
    }

    void StopAlarm() => AudioController.Instance.StopSound(m_lastime, exclusive: true);
}
