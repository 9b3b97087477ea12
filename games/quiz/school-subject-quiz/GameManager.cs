namespace Kelmo.Games.Marnova;

/// <summary>
/// Leads through the lesson. Each question has its own time, which nobody sees: when it is over, what is chosen by then
/// counts. After the last one the score stands there for a moment, and the party begins.
/// </summary>
sealed class GameManager : Component
{
    const float CategorySeconds = 2, ReadAfter = 0.5f, MayLeaveAfter = 3, LeavesAfter = 4;

    readonly AudioClip pappers = Sounds.Effect("page"), button = Sounds.Effect("pop"), endscreen = Sounds.Effect("applause"), score = Sounds.Music("victory");
    readonly FirstMove move;
    readonly SecondClock clock;
    QUESTION_CATEGORY? m_lastCategory;
    int time;
    float m_time;
    bool m_isAsked, m_enableQuit;

    /// <summary>Seconds for a question. The subject's card and the voice need up to 15 for the longest one with all its answers.</summary>
    public int maxTime = 70;

    /// <summary>Half the time.</summary>
    public bool hardMode;

    public GameManager()
    {
        move = new(() => m_isAsked);
        clock = new(HandleTimer) { Runs = () => m_isAsked && move.IsMade };
    }

    public required QuizRound Round { get; init; }

    public required CategoryBehaviour CategoryCard { get; init; }

    public required ScorePopup Score { get; init; }

    /// <summary>Shows the question on the board.</summary>
    public required Action<Question> ConfigurePanel { get; init; }

    /// <summary>It runs from the child's first move on, and only while a question is asked.</summary>
    public SceneObject Clock() => new("Clock") { move, clock };

    public void EndQuestion() => m_isAsked = false;

    public void NextStage()
    {
        if (Round.Number + 1 < Round.Questions.Count) StartGame(Round.Number + 1);
        else Scoreboard();
    }

    /// <summary>A tap on the score: not before it has been seen.</summary>
    public void QuitAfterTime()
    {
        if (m_time >= MayLeaveAfter) Quit();
    }

    protected override void OnFirstFrame() => StartGame(0);

    protected override void OnFrame()
    {
        if (!m_enableQuit) return;
        m_time += Time.Delta;
        if (m_time >= LeavesAfter) Quit();
    }

    void StartGame(int stage)
    {
        time = hardMode ? maxTime / 2 : maxTime;
        m_isAsked = true;
        clock.Restart();
        Round.Ask(stage);
        ConfigurePanel(Round.Now);
        pappers.Play(0.5f);
        QUESTION_CATEGORY category = Category.Of(Round.Now);
        if (category == m_lastCategory) Round.ReadAloud();
        else Run(ShowCategory(category));
    }

    IEnumerator<Wait> ShowCategory(QUESTION_CATEGORY category)
    {
        m_lastCategory = category;
        CategoryCard.Show(Round.Now);
        yield return Wait.Seconds(CategorySeconds);
        CategoryCard.Close();
        button.Play(0.5f);
        yield return Wait.Seconds(ReadAfter);
        if (m_isAsked) Round.ReadAloud();
    }

    void HandleTimer()
    {
        if (time <= 0) Round.Judge();
        else time--;
    }

    void Scoreboard()
    {
        AudioController.Instance.Play(score, AudioController.SoundType.Music);
        AppGradeManager.SaveInteraction();
        endscreen.Play(0.5f);
        Score.Show(Round.RightAmount, Round.WrongAmount);
        m_enableQuit = true;
    }

    void Quit()
    {
        if (!m_enableQuit) return;
        m_enableQuit = false;
        CongratulationsController.Show("GameSelection");
    }
}
