namespace Kelmo.Games.Generics;

/// <summary>
/// Compares cards two at a time, counts what is found and the time, and says how the board ends. What a pair means, and
/// what follows an end, is for the game: <see cref="OnPair"/>, <see cref="OnAllFound"/>, <see cref="OnTimeUp"/>.
/// </summary>
public abstract class MemoryGame<T> : FoundSingleton<T>, IMemoryTable where T : MemoryGame<T>
{
    /// <summary>Played for two different pictures, and for two equal ones.</summary>
    public AudioClip? m_wrong, m_right;

    public required Label m_timerText;

    /// <summary>Seconds for the board, and those that have passed.</summary>
    public float m_startTime = 180, m_time;

    /// <summary>The clock runs and the board can end.</summary>
    public bool m_playable;

    /// <summary>Found so far, two for each pair.</summary>
    public int m_cardsFlipped;

    /// <summary>Those that are still to be found.</summary>
    protected readonly List<SceneObject> m_cards = [];

    protected MemoryCard? m_firstCardFlipped, m_secondCardFlipped;

    readonly FirstMove move;

    bool m_isFlipping, m_hasBegun;

    protected MemoryGame() => move = new(() => m_playable) { WaitsAgain = true };

    /// <summary>A card lies open and waits for its twin.</summary>
    public bool IsWaiting => m_firstCardFlipped is not null;

    /// <summary>What belongs to the card that lies open.</summary>
    public SceneObject? Twin => m_firstCardFlipped is not MemoryCard open ? null : m_cards.Find(it => it != open.Object && it.Get<MemoryCard>().GetIndex() == open.GetIndex());

    /// <summary>Two different cards were turned.</summary>
    public bool HasErred { get; private set; }

    /// <summary>Won or lost; the first end stands.</summary>
    protected bool IsOver { get; private set; }

    /// <summary>The board is won with so many cards.</summary>
    protected abstract int CardsToFind { get; }

    public virtual void StartRound()
    {
        m_cardsFlipped = 0;
        m_firstCardFlipped = m_secondCardFlipped = null;
        m_cards.Clear();
        m_isFlipping = m_hasBegun = IsOver = HasErred = false;                                // a card that was turning when the last round ended never came to rest
        m_time = 0;
    }

    public void AddCard(SceneObject card) => m_cards.Add(card);

    public void ChangePlayable(bool playable) => m_playable = playable;

    public bool GetIsFlipping() => m_isFlipping;

    /// <summary>The first card that turns starts the clock.</summary>
    public void ChangeFlipping(bool flipping)
    {
        m_isFlipping = flipping;
        m_hasBegun |= flipping;
    }

    /// <summary>Takes a card that has just been turned up. What comes to rest after the end doesn't count.</summary>
    public virtual void SetCards(MemoryCard card)
    {
        if (IsOver) return;
        if (m_firstCardFlipped is null)
        {
            m_firstCardFlipped = card;
            return;
        }
        m_secondCardFlipped = card;
        Compare(m_firstCardFlipped, card);
        m_firstCardFlipped = m_secondCardFlipped = null;
    }

    /// <summary>Lets the cards change places.</summary>
    public static void ShuffleArray(IReadOnlyList<SceneObject> cards)
    {
        Vector2[] places = [.. cards.Select(card => card.WorldPosition)];
        MemoryDeal.RandomizeArray(places);
        for (int i = 0; i < places.Length; i++) cards[i].WorldPosition = places[i];
    }

    protected abstract void OnPair(MemoryCard first, MemoryCard second);

    protected abstract void OnAllFound();

    protected abstract void OnTimeUp();

    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Add(move);
    }

    protected override void OnFrame()
    {
        if (!m_playable) return;
        if (m_hasBegun && !move.IsHesitating) m_time += Time.Delta;
        float left = m_startTime - m_time;
        m_timerText.Text = ClockText.Long(MathF.Max(0, left));
        if (left < 1) End(OnTimeUp);
        else if (m_cardsFlipped >= CardsToFind) End(OnAllFound);
        m_cards.RemoveAll(card => !card.Alive() || card.Get<MemoryCard>().GetFinished());
    }

    void Compare(MemoryCard first, MemoryCard second)
    {
        if (first.GetIndex() != second.GetIndex())
        {
            HasErred = true;
            m_wrong.Play();
            first.UnflipCard();
            second.UnflipCard();
            return;
        }
        m_right.Play();
        first.SetFinish();
        second.SetFinish();
        m_cardsFlipped += 2;
        OnPair(first, second);
    }

    void End(Action how)
    {
        m_playable = false;
        IsOver = true;
        how();
    }
}
