/*
 * Shows the course of the climb on hearts, counters and clock, and turns the two ways of losing
 * into events. Zero hearts emit OnLifeEnd and a run-out clock emits OnTimerEnd; the handlers for
 * both stop the clock and bring up a panel a little later. OnGameEnd stops the clock and hides
 * Display, with no panel.
 */
namespace Kelmo.Games.Videira1.Game2;

/// <summary>Hearts, counters, clock and buttons, and the panels when hearts or time have run out.</summary>
sealed class VR1_UIManager(EventDispatcher events, Timer m_timer, FirstMove move) : Component
{
    /// <summary>The climb itself takes about 90.</summary>
    const float m_gameTime = 120;

    const float SecondsToSee = 0.8f;

    public required HeartRow Hearts { get; init; }
    public required Tally Grapes { get; init; }
    public required Tally Branches { get; init; }

    /// <summary>All of it, which goes when Kiro is at the top.</summary>
    public required SceneObject Display { get; init; }

    public EndPanel DeathMenu { get; } = Lost(events, "lost.climb", Why.Hearts);

    public EndPanel TimeMenu { get; } = Lost(events, "lost.time", Why.Time);

    protected override void OnCreated()
    {
        // Given as a function, so the first move is looked up when the clock asks, not once here.
        m_timer.Runs = () => move.IsMade;
        m_timer.Setup(null, () => events.Emit(new OnTimerEnd()));
        m_timer.Reset(m_gameTime);
        // The event carries the total so far, so it is set and not added.
        events.Subscribe<OnCollectGrape>(it => Grapes.Count = it.GrapeCount);
        events.Subscribe<OnCutBranch>(it => Branches.Count = it.BranchCount);
        events.Subscribe<OnHeartCountChanged>(it =>
        {
            Hearts.Show(it.RemainingHearts);
            if (it.RemainingHearts <= 0) events.Emit(new OnLifeEnd());
        });
        events.Subscribe<OnLifeEnd>(_ => End(DeathMenu));
        events.Subscribe<OnTimerEnd>(_ => End(TimeMenu));
        events.Subscribe<OnGameEnd>(_ => (m_timer.Stopped, Display.Active) = (true, false));
    }

    void End(EndPanel panel)
    {
        m_timer.Stopped = true;
        Object.Later(SecondsToSee, () => panel.Active = true);
    }

    /// <summary>
    /// Static, because the property initialisers above can't call instance methods.
    /// </summary>
    static EndPanel Lost(EventDispatcher events, string term, Picture reason) => LastPicture.Lost(term,
        again: () => events.Emit(new OnRestartGame()), leave: () => events.Emit(new OnCloseGame()), reason, LastPicture.Scissors);
}
