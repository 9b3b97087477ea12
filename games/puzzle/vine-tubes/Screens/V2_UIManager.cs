namespace Kelmo.Games.Videira2;

/// <summary>The shelf with the tubes, the clock, and what is shown when time is up.</summary>
public sealed class V2_UIManager(EventDispatcher events, Timer timer, Func<bool> isPlaying) : Component
{
    /// <summary>Seconds for a board: a slow child lays twelve tubes in them.</summary>
    public const float m_timePerPuzzle = 240;

    public required PieceStock m_straightTubes { get; init; }

    public required PieceStock m_curvedTubes { get; init; }

    public required Label m_straightTubeCountText { get; init; }

    public required Label m_curvedTubeCountText { get; init; }

    /// <summary>The tubes on the shelf, which turn with the one on the board.</summary>
    public required IReadOnlyList<Pipe> m_samples { get; init; }

    public required EndPanel m_gameOverTimePanel { get; init; }

    public void OnResetClicked()
    {
        m_gameOverTimePanel.Active = false;
        events.Emit(new OnLevelRestart());
    }

    public void OnClickRotateItem()
    {
        if (isPlaying()) events.Emit(new OnRotateTube());
    }

    protected override void OnCreated()
    {
        timer.Setup(null, () =>
        {
            events.Emit(new OnTimerEnd());
            m_gameOverTimePanel.Active = true;
        });
        events.Subscribe<OnBeginLevel>(begin =>
        {
            Begin(m_straightTubes, m_straightTubeCountText, begin.Grid.StraightTubeCount);
            Begin(m_curvedTubes, m_curvedTubeCountText, begin.Grid.CurvedTubeCount);
            timer.Reset(m_timePerPuzzle);
        });
        events.Subscribe<OnRotateTube>(_ =>
        {
            foreach (Pipe sample in m_samples) sample.Turn();
        });
    }

    static void Begin(PieceStock stock, Label text, int count)
    {
        text.Object.Active = count >= 0;                              // nobody counts what never runs out
        stock.OnChange = () => text.Text = $"x{stock.Left}";
        stock.Refill(count);
    }
}
