namespace Kelmo.Games.RuvivUvuzarovavOzozer;

/// <summary>Leads through three boards, says what the special cards do, and how far the stone has rolled.</summary>
public sealed class JRL1_GameController : MemoryGame<JRL1_GameController>
{
    /// <summary>What takes the place of a pair's number on a special card.</summary>
    public const int Kiro = 0, Grumo = -1, Clock = -2;

    public const int Levels = 3;

    const float MoreTime = 10;

    /// <summary>So long the last pair, and the stone, can be looked at.</summary>
    const float Pause = 1.6f;

    /// <summary>Kept when the level is begun anew from the pause.</summary>
    static readonly PerRun<int> level = new(1);

    /// <summary>How many cards there are in each level.</summary>
    readonly int[] m_cardCounter = [9, 16, 25];

    /// <summary>Hope with the child.</summary>
    public FigureView[] friends = [];

    /// <summary>On the stone, one for each pair.</summary>
    public required Flowers Flowers { get; init; }

    public JRL1_GameController() => m_startTime = 300;

    /// <summary>From 1 on; one more than there are when the last one is won.</summary>
    public static int m_level => level.Value;

    public bool m_playerWon { get; private set; }

    /// <summary>From 0, the tomb is shut, to 1, it is open: a third for each level.</summary>
    public float Progress => (m_level - 1 + (float)m_cardsFlipped / CardsToFind) / Levels;

    protected override int CardsToFind => m_cardCounter[Math.Min(m_level, Levels) - 1];

    /// <summary>For somebody who enters the game anew.</summary>
    public static void Forget() => level.Value = 1;

    public override void StartRound()
    {
        base.StartRound();
        m_playerWon = false;
        m_timerText.Text = ClockText.Long(m_startTime);
        Show(Gesture.Sit);
        Flowers.Prepare(LevelScene.PairsOf(m_level));
        Scenes.Add("LevelPreview");
        Scenes.PaintAhead($"Level{m_level}");
    }

    /// <summary>The cards of the level are dealt.</summary>
    public void OpenBoard()
    {
        Scenes.Add($"Level{m_level}");
        ChangePlayable(true);
    }

    public override void SetCards(MemoryCard card)
    {
        if (card.GetIndex() > 0 || IsOver) base.SetCards(card);
        else Act(card);
    }

    protected override void OnFirstFrame()
    {
        level.Value = Math.Min(m_level, Levels);                      // begun anew from a pause that came just before the last result
        StartRound();
    }

    protected override void OnPair(MemoryCard first, MemoryCard second)
    {
        Flowers.Open(first.Object, second.Object);
        Show(Gesture.Hop);
    }

    protected override void OnTimeUp() => End(won: false);

    protected override void OnAllFound()
    {
        Show(Gesture.Cheer);
        End(won: true);
    }

    /// <summary>A special card. One that waits for its partner turns back; as the last card of all it only completes the board.</summary>
    void Act(MemoryCard card)
    {
        bool isLast = m_cardsFlipped >= CardsToFind - 1;
        MemoryCard? waits = m_firstCardFlipped;
        m_firstCardFlipped = null;
        card.SetFinish();
        m_cardsFlipped++;
        if (isLast) return;
        List<SceneObject> left = [.. m_cards.Where(it => !it.Get<MemoryCard>().GetFinished())];
        if (card.GetIndex() == Kiro) ShowPair(left);
        if (waits?.GetFinished() == false) waits.UnflipCard();
        if (card.GetIndex() == Grumo) Throw(left);
        if (card.GetIndex() != Clock) return;
        m_time -= MoreTime;
        m_timerText.Object.PunchScale(new Vector2(0.6f), 1);
    }

    /// <summary>Turns up any pair; nothing when only special cards are left.</summary>
    void ShowPair(List<SceneObject> cards)
    {
        MemoryCard[] pairs = [.. cards.Select(card => card.Get<MemoryCard>()).Where(card => card.GetIndex() > 0)];
        if (pairs.Length == 0) return;
        int index = pairs[Chance.Whole(0, pairs.Length)].GetIndex();
        Flowers.Open([.. pairs.Where(card => card.GetIndex() == index).Select(card => card.Object)]);
        foreach (MemoryCard card in pairs.Where(card => card.GetIndex() == index))
        {
            card.FlipCardExtra();
            m_cardsFlipped++;
        }
        Show(Gesture.Hop);
    }

    /// <summary>They fly to each other's places. Until they lie there, none can be turned.</summary>
    void Throw(List<SceneObject> cards)
    {
        Vector2[] from = [.. cards.Select(card => card.Position)];
        ShuffleArray(cards);
        ChangeFlipping(true);
        for (int i = 0; i < cards.Count; i++)
        {
            SceneObject card = cards[i];
            Vector2 start = from[i], goal = card.Position;
            float high = 60 + i * 47 % 90;
            card.Position = start;
            card.Animate(0.9f, t => card.Position = Vector2.Lerp(start, goal, t) + new Vector2(0, high * MathF.Sin(t * MathF.PI)));
        }
        Object.Later(0.9f, () => ChangeFlipping(false));
    }

    void End(bool won)
    {
        m_playerWon = won;
        Object.Later(won ? Pause : 0.4f, () =>
        {
            Scenes.Remove($"Level{m_level}");
            if (won)
            {
                level.Value++;
                m_cardsFlipped = 0;
            }
            Scenes.Add("GameResult");
        });
    }

    void Show(Gesture feeling)
    {
        foreach (FigureView friend in friends) friend.Do(feeling);
    }
}
