namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Leads a board to its end.</summary>
public sealed class SM1_GameController : MemoryGame<SM1_GameController>
{
    /// <summary>The board's own scene.</summary>
    public required string m_levelName;

    /// <summary>What comes over the board when the time is up, and when the first one is won.</summary>
    public string m_gameOver = "GameOver", m_gameWin = "GameWin";

    /// <summary>Watch, and feel with the child.</summary>
    public FigureView[] friends = [];

    /// <summary>Those of Jesus, to which the pictures come.</summary>
    public required OpenHands Hands { get; init; }

    int m_cardCounter;

    protected override int CardsToFind => m_cardCounter;

    public string GetSceneName() => m_levelName;

    public void SetCardCounter(int count) => m_cardCounter = count;

    public override void StartRound()
    {
        base.StartRound();
        m_playable = true;
    }

    public override void SetCards(MemoryCard card)
    {
        if (!IsOver) Hands.Take(card.Object, card.GetIndex());
        base.SetCards(card);
        if (!IsWaiting && !card.GetFinished()) Hands.GiveBack();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        StartRound();
    }

    protected override void OnFrame()
    {
        if (TestKeys.Pressed(Key.P)) m_playable = !m_playable;
        if (TestKeys.Pressed(Key.Q)) m_time += m_startTime;
        base.OnFrame();
    }

    /// <summary>The clock waits while the message is read.</summary>
    protected override void OnPair(MemoryCard first, MemoryCard second)
    {
        m_playable = false;
        Show(Gesture.Hop);
        ((SM1_CardScript)first).OpenMessage();
    }

    protected override void OnTimeUp()
    {
        Show(Gesture.Wave);
        Scenes.Add(m_gameOver);
    }

    protected override void OnAllFound()
    {
        Show(Gesture.Cheer);
        if (m_levelName == "Game1")
        {
            Scenes.Add(m_gameWin);
            return;
        }
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        CongratulationsController.Show("GameSelection");
    }

    void Show(Gesture feeling)
    {
        foreach (FigureView friend in friends) friend.Do(feeling);
    }
}
