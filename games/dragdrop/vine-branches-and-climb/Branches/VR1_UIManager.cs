/*
 * Ties the clock, the hearts and the losing panel to the events of the first half. A vine that
 * becomes active resets the clock, which runs only once a move is made; when it runs out,
 * OnTimerEnd lets the vine manager count the loss and answer with the new heart count or the end.
 */
namespace Kelmo.Games.Videira1.Game1;

/// <summary>Hearts, clock, and the panel when no heart is left.</summary>
sealed class VR1_UIManager(EventDispatcher events, Timer m_timer, HeartRow m_hearts, Func<bool> isPlaying) : Component
{
    const float m_vineResolveTime = 45, SecondsToSee = 1;

    public EndPanel DeathMenu { get; } = LastPicture.Lost("lost.branches",
        again: () => events.Emit(new OnRestartGame()), leave: () => events.Emit(new OnCloseGame()), Why.Hearts, LastPicture.DryTwig);

    protected override void OnCreated()
    {
        var move = new FirstMove(isPlaying);
        Object.Add(move);
        m_timer.Runs = () => move.IsMade;
        m_timer.Setup(null, () => events.Emit(new OnTimerEnd()));
        events.Subscribe<OnVineActivate>(_ =>
        {
            move.IsMade = false;                                      // each vine may be looked at first
            m_timer.Reset(m_vineResolveTime);
        });
        // Otherwise time could run out while the friend is being fed.
        events.Subscribe<OnVineCompleted>(_ => m_timer.Stopped = true);
        // Several branches can wither at once: with 1 heart and 3 loose branches the count is -2,
        // shown as 0.
        events.Subscribe<OnHeartCountChanged>(it => m_hearts.Show(Math.Max(0, it.RemainingHearts)));
        events.Subscribe<OnLifeEnd>(_ => Object.Later(SecondsToSee, () => DeathMenu.Active = true));
    }
}
