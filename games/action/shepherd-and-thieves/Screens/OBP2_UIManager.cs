namespace Kelmo.Games.OBomPastor2;

/// <summary>Cards, clocks, counters and the white between the two halves of a round.</summary>
public sealed class OBP2_UIManager : Component
{
    public float m_transitionTime = 0.5f;
    public required SceneObject m_whiteTransition;
    public required Timer m_memorizationTimer;
    public required Timer m_gameTimer;

    /// <summary>Full at first, for who can't read numbers.</summary>
    public required ProgressBar m_timeToLook;

    public required SceneObject m_gamePanel;
    public required SceneObject m_memorizationPopup;
    public required SceneObject m_roundBeginPopup;
    public required SceneObject m_gameOverTimePopup;
    public required SceneObject m_gameOverChancesPopup;
    public required Label m_levelText;
    public required Tally m_thievesCountText;
    public required HeartRow m_xMarks;
    public required Button m_help;

    static OBP2_GameManager Game => OBP2_GameManager.Instance;

    static EventDispatcher Events => Game.Dispatcher;

    float timeToLook;

    bool AnyClockRuns => !m_memorizationTimer.Stopped || !m_gameTimer.Stopped;

    public void OnMemorizationPopupClicked()
    {
        m_memorizationTimer.Object.Active = true;
        m_memorizationTimer.Stopped = false;
        Events.Emit(new OnMemorizationPopupClicked());
    }

    public void OnRoundBeginPopupClicked()
    {
        m_roundBeginPopup.Active = false;
        m_gamePanel.Active = true;
        m_gameTimer.Stopped = false;
        Events.Emit(new OnRoundBeginPopupClicked());
    }

    /// <summary>Both clocks rest meanwhile; afterwards each is as it was.</summary>
    public void ShowTutorial()
    {
        if (!AnyClockRuns) return;
        var before = (m_memorizationTimer.Stopped, m_gameTimer.Stopped);
        m_memorizationTimer.Stopped = m_gameTimer.Stopped = true;
        OBP2_TutorialManager.Show(() => (m_memorizationTimer.Stopped, m_gameTimer.Stopped) = before, isHelp: true);
    }

    public void ResetGame()
    {
        Led.LosesAll();
        OBP2_GameManager.Show(false);
    }

    public void ExitGame() => WayOut.ToShelf();

    protected override void OnCreated()
    {
        m_memorizationTimer.Setup(ShowTimeToLook, () => Events.Emit(new OnMemorizationTimerEnd()));
        m_gameTimer.Setup(null, () => Events.Emit(new OnGameOverTime()));
        Events.Subscribe<OnPrepareRound>(Prepare);
        Events.Subscribe<OnRoundBegin>(_ =>
        {
            m_memorizationTimer.Object.Active = false;
            m_roundBeginPopup.Active = true;
        });
        Events.Subscribe<OnThiefCaught>(it => m_thievesCountText.Count = it.TotalCaught);
        Events.Subscribe<OnChancesChanged>(it => m_xMarks.Show(it.Remaining));
        Events.Subscribe<OnRoundEnd>(_ => m_gameTimer.Stopped = true);
        Events.Subscribe<OnGameOverTime>(_ => Game.Rounds.End(m_gameOverTimePopup));
        Events.Subscribe<OnGameOverChances>(_ =>
        {
            m_gameTimer.Stopped = true;
            Game.Rounds.End(m_gameOverChancesPopup);
        });
        Events.Subscribe<OnWhiteTransitionIn>(_ => Fade(from: 0, to: 1));
        Events.Subscribe<OnWhiteTransitionOut>(_ => Fade(from: 1, to: 0));
    }

    protected override void OnFrame() => m_help.Interactable = AnyClockRuns;

    void ShowTimeToLook(float left)
    {
        m_timeToLook.Value = left / timeToLook;
        Events.Emit(new OnMemorizationTimerUpdate(left));
    }

    void Prepare(OnPrepareRound it)
    {
        timeToLook = it.Round.MemorizationTime;
        m_timeToLook.Value = 1;
        SetClock(m_memorizationTimer, it.Round.MemorizationTime);
        SetClock(m_gameTimer, it.Round.Duration);
        m_gameTimer.TextSink!.Text = ClockText.Short((int)it.Round.Duration);                 // who taps the thief at once sees it stand still
        m_gamePanel.Active = false;
        (m_thievesCountText.Count, m_thievesCountText.Goal) = (0, it.Round.ThievesCount);
        m_levelText.Text = string.Format(Texts.Get("round"), it.RoundIndex + 1);
    }

    static void SetClock(Timer clock, float seconds)
    {
        clock.Reset(seconds);
        clock.Stopped = true;
    }

    void Fade(float from, float to)
    {
        m_whiteTransition.Alpha = from;
        m_whiteTransition.FadeTo(to, m_transitionTime).Then(() => Events.Emit(new OnWhiteTransitionFinished()));
    }
}
