namespace Kelmo.Games.Casamento2;

/// <summary>Clock, hearts, the intruders that were found, and the cards before and after a round.</summary>
public sealed class PBC2_UIManager : Component
{
    const float Veil = 0.8f, LastFade = 1;

    /// <summary>Seconds in which the child sees what has ended the round, before the card comes.</summary>
    const float Pause = 1.2f;

    public required SceneObject m_whiteImage;
    public required Timer m_timer;
    public required HeartRow m_xMarks;
    public required Tally m_intruderCountText;

    /// <summary>One for each round.</summary>
    public required IReadOnlyList<SceneObject> m_roundBeginPopup;

    /// <summary>Each with other words of praise.</summary>
    public required IReadOnlyList<SceneObject> m_roundWinPopup;

    public required SceneObject m_timeoutPopup, m_losePopup;

    SceneObject? shown;

    static QueuedEventDispatcher Events => PBC2_GameManager.Instance.Dispatcher;

    public static void OnRestartClick() => Events.Emit(new OnGameRestart());

    public static void OnExitClick() => Scenes.Load(WeddingFeastIntruders.Menu);

    public void OnRoundBeginClick()
    {
        Show(null);
        m_timer.Stopped = false;
        Events.Emit(new OnRoundPrepareEnd());
    }

    public void OnRoundWinClick()
    {
        Show(null, Veil);
        Events.Emit(new OnNextRound());
    }

    protected override void OnCreated()
    {
        Events.Subscribe<OnGameStart>(start =>
        {
            m_timer.Reset(start.GameDuration);
            m_timer.Stopped = true;
            m_timer.TextSink!.Text = ClockText.Short(start.GameDuration);
        });
        Events.Subscribe<OnRoundPrepareBegin>(round => Show(m_roundBeginPopup[round.Index], Veil));
        Events.Subscribe<OnRoundStart>(round => m_intruderCountText.Goal = round.Group.IntruderCount);
        Events.Subscribe<OnIntruderFoundCountChanged>(found => m_intruderCountText.Count = found.Count);
        Events.Subscribe<OnWrongIntruderCountChanged>(wrong => m_xMarks.Show(m_xMarks.Count - wrong.Count));
        Events.Subscribe<OnRoundEnd>(_ => EndWith(m_roundWinPopup.ToList().GetRandomItem()));
        Events.Subscribe<OnGameEnd>(EndGame);
        Events.Subscribe<OnWhiteTransitionBegin>(fade => m_whiteImage.FadeTo(fade.Value, fade.Duration).Then(() => Events.Emit(new OnWhiteTransitionEnd())));
        m_timer.Setup(null, () => Events.Emit(new OnTimerEnd()));
    }

    void EndGame(OnGameEnd end)
    {
        if (end.GameResult == OnGameEnd.Result.Win) m_whiteImage.FadeTo(1, LastFade).Then(PBC2_GameManager.Final);
        else EndWith(end.GameResult == OnGameEnd.Result.Lose ? m_losePopup : m_timeoutPopup);
    }

    void EndWith(SceneObject popup)
    {
        m_timer.Stopped = true;
        Object.Later(Pause, () => Show(popup, Veil));
    }

    void Show(SceneObject? popup, float veil = 0)
    {
        shown?.Active = false;
        shown = popup;
        popup?.Active = true;
        m_whiteImage.Alpha = veil;
    }
}
