using Kelmo.Games.MaiorDoReino2.Events;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>Counts, and lets the child grow with what it knows. Five wrong answers end the game at once.</summary>
sealed class MRC2_GrowthManager(EventDispatcher events) : Component
{
    /// <summary>With its head it reaches the star in the end.</summary>
    public const float Least = 196, Most = 384;

    const int MostWrong = 5, EnoughRight = 9;

    readonly AudioClip grows = Sounds.Effect("boing"), shrinks = Sounds.Effect("whoosh");

    int m_questionCount;
    bool m_selectedAnswerIsCorrect;
    float height;

    /// <summary>The child at the post: how high it is at no right answer, and if all are.</summary>
    public (float X, float Y) m_growthRange = (Least, Most);

    /// <summary>Shows the child so high.</summary>
    public required Action<float> Grow { get; init; }

    public int m_correctAnswersCount { get; private set; }

    public int m_wrongAnswersCount { get; private set; }

    /// <summary>What the last answer was, once it is revealed.</summary>
    public bool IsRight => m_selectedAnswerIsCorrect;

    public int HeartsLeft => MostWrong - m_wrongAnswersCount;

    public void UpdateGrowth()
    {
        float share = m_questionCount == 0 ? 0 : Math.Clamp(m_correctAnswersCount / (float)m_questionCount, 0, 1);
        float goal = m_growthRange.X + (m_growthRange.Y - m_growthRange.X) * share;
        if (goal == height) return;
        (goal > height ? grows : shrinks).Play(0.7f);
        Object.PunchScale(Object.Scale * 0.1f, 0.2f).Then(() => Object.Change(height, goal, 0.3f, Set, Ease.OutBounce));
    }

    protected override void OnCreated()
    {
        events.Subscribe<GameStart>(game => m_questionCount = game.Quiz.Count);
        events.Subscribe<GameEnd>(_ => events.Emit(new GameResult(m_correctAnswersCount > EnoughRight)));
        events.Subscribe<SelectAnswer>(answer => m_selectedAnswerIsCorrect = answer.Correct);
        events.Subscribe<RevealAnswer>(_ => Score());
    }

    protected override void OnFirstFrame() => Set(m_growthRange.X);

    void Set(float to) => Grow(height = to);

    void Score()
    {
        if (m_selectedAnswerIsCorrect) m_correctAnswersCount++;
        else
        {
            m_correctAnswersCount = Math.Max(0, m_correctAnswersCount - 1);
            m_wrongAnswersCount++;
        }
        UpdateGrowth();
        if (m_wrongAnswersCount >= MostWrong) events.Emit(new GameResult(Win: false));
    }
}
