/*
 * Leads the rounds from the first group to the win and judges the hits. OnGameStart seats group 0,
 * the card's end starts the round, and taps come back from the seats through OnGuestHit. When the
 * last intruder is caught the round ends, and OnNextRound either changes the groups behind a white
 * screen or reports the win. Events are queued, so other parts hear of a change only after the
 * method that made it.
 */
namespace Kelmo.Games.Casamento2;

/// <summary>Seats the guests of each round, and judges who was hit.</summary>
public sealed class PBC2_GuestManager : Component
{
    const float Fade = 1;

    /// <summary>Guests and intruders, in any order.</summary>
    public required List<PBC2_GuestSettings> m_guestsSettings;

    public required List<PBC2_GuestGroup> m_groups;
    public required int m_wrongHitsToLose;
    public required Template m_smokeTemplate;

    /// <summary>
    /// Intruders found start at 0 with each group; wrong hits are kept and add up over the rounds.
    /// </summary>
    int m_currentGroup, m_intrudersFound, m_wrongIntrudersFound;

    public int WrongHits => m_wrongIntrudersFound;

    public bool IsFirstRound => m_currentGroup == 0;

    static PBC2_GameManager Game => PBC2_GameManager.Instance;

    static QueuedEventDispatcher Events => Game.Dispatcher;

    public void ActivateGroup(int index)
    {
        PBC2_GuestGroup group = m_groups[index];
        ILookup<bool, PBC2_GuestSettings> looks = m_guestsSettings.ToLookup(it => it.IsIntruder);
        group.Object.Active = true;
        group.Guests.Shuffle();
        // After the shuffle the first seats in the list get the intruders: with 3 among 5, numbers
        // 0 to 2 are intruders, 3 and 4 guests. Looks are drawn independently, so the same one may
        // sit there twice.
        for (int i = 0; i < group.Guests.Count; i++) group.Guests[i].Setup(looks[i < group.IntruderCount].ToList().GetRandomItem(), OnGuestHit);
        m_intrudersFound = 0;
        Events.Emit(new OnIntruderFoundCountChanged(0));
    }

    public void OnGuestHit(PBC2_Guest guest)
    {
        // A hit that arrives after the end of the round must not cost a heart or end it again.
        if (Game.IsRoundOver) return;
        if (guest.IsIntruder) Chase(guest);
        else
        {
            Events.Emit(new OnWrongIntruderCountChanged(++m_wrongIntrudersFound));
            if (m_wrongIntrudersFound >= m_wrongHitsToLose) Game.End(new OnGameEnd(OnGameEnd.Result.Lose));
        }
    }

    protected override void OnCreated()
    {
        Events.Subscribe<OnGameStart>(_ =>
        {
            ActivateGroup(0);
            Events.Emit(new OnRoundPrepareBegin(0));
        });
        Events.Subscribe<OnRoundPrepareEnd>(_ => Events.Emit(new OnRoundStart(m_groups[m_currentGroup])));
        Events.Subscribe<OnNextRound>(_ =>
        {
            // With three groups, 0 and 1 lead on to the next; after 2 the game is won.
            if (m_currentGroup < m_groups.Count - 1) Run(TransitionToNextRound());
            else Events.Emit(new OnGameEnd(OnGameEnd.Result.Win));
        });
    }

    void Chase(PBC2_Guest intruder)
    {
        m_intrudersFound++;
        m_smokeTemplate.Copy(at: intruder.Object.WorldPosition);
        intruder.Object.Active = false;
        Events.Emit(new OnIntruderHit(intruder));
        Events.Emit(new OnIntruderFoundCountChanged(m_intrudersFound));
        if (m_intrudersFound >= m_groups[m_currentGroup].IntruderCount) Game.End(new OnRoundEnd());
    }

    /// <summary>The next guests sit down while all is white.</summary>
    IEnumerator<Wait> TransitionToNextRound()
    {
        yield return FadeWhite(1);
        m_groups[m_currentGroup].Object.Active = false;
        // The index moves on before the new group is seated, so that later hits are measured
        // against its number of intruders.
        ActivateGroup(++m_currentGroup);
        yield return FadeWhite(0);
        Events.Emit(new OnRoundPrepareBegin(m_currentGroup));
    }

    static Wait FadeWhite(float to)
    {
        bool isDone = false;
        Events.Emit(new OnWhiteTransitionBegin(to, Fade));
        // Subscribing after the emit misses nothing, as events are handed out later. The handler
        // removes itself, so that it does not pile up with each fade.
        Events.Subscribe<OnWhiteTransitionEnd>(Done);
        return Wait.Until(() => isDone);

        void Done(OnWhiteTransitionEnd end)
        {
            isDone = true;
            Events.Unsubscribe<OnWhiteTransitionEnd>(Done);
        }
    }
}
