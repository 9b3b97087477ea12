namespace Kelmo.Games.Tavurin;

/// <summary>
/// Three, two, one, and with the child's first tap the sand runs: one time for all questions. The game is over when it has run down or when everything
/// has been answered, whatever comes first, and it is over only once.
/// </summary>
sealed class VN_GameManager : Component
{
    const float ReadAfter = 0.25f, RestOfSand = 1.5f;

    /// <summary>Seconds for each question. Of them the voice needs 6 to 14 for the question and all its answers, and the sign 5.</summary>
    const int easyTime = 30, hardTime = 25;

    readonly AudioClip click = Sounds.Effect("pop"), timeUp = Sounds.Effect("time-up");
    readonly FirstOnly end = new();
    int time;

    /// <summary>For those who read by themselves.</summary>
    public bool levelHard;

    public required QuizRound Round { get; init; }

    public required VN_SandEffect Sand { get; init; }

    /// <summary>Question and answers, which are there only while the sand runs.</summary>
    public required SceneObject Field { get; init; }

    public required Label countDownText, timeText, progress;

    /// <summary>Shows the question in words.</summary>
    public required Action<Question> Show { get; init; }

    /// <summary>Makes the panel with the score.</summary>
    public required Func<SceneObject> GameOver { get; init; }

    public bool IsRunning { get; private set; }

    /// <summary>The time was over before everything had been answered.</summary>
    public bool RanOut { get; private set; }

    public SceneObject Clock()
    {
        var move = new FirstMove(() => IsRunning);
        return new SceneObject("Clock")
        {
            move,
            new SecondClock(HandleTimer) { Runs = () => IsRunning && move.IsMade },
            new EachFrame(() => Sand.Runs |= move.IsMade),
        };
    }

    public void NewQuestion()
    {
        progress.Text = $"{Round.Number + 1}/{Round.Questions.Count}";
        if (Round.Number + 1 == Round.Questions.Count)
        {
            Sand.Rush(RestOfSand);
            GameFinished(RestOfSand + 0.5f);
            return;
        }
        Round.Ask(Round.Number + 1);
        Show(Round.Now);
        Object.Later(ReadAfter, ReadAloud);
    }

    protected override void OnFirstFrame()
    {
        time = (levelHard ? hardTime : easyTime) * Round.Questions.Count;
        Sand.time = time;
        timeText.Text = ClockText.Long(time);
        Round.PaintNext();
        Run(CountDown());
    }

    IEnumerator<Wait> CountDown()
    {
        click.Play(0.5f);
        foreach (string word in new[] { "3", "2", "1", "GO!!" })
        {
            countDownText.Text = word;
            countDownText.Object.PunchScale(new Vector2(0.3f), 0.4f);
            yield return Wait.Seconds(1);
        }
        countDownText.Object.Active = false;
        Field.Active = IsRunning = true;
        NewQuestion();
    }

    void ReadAloud()
    {
        if (IsRunning) Round.ReadAloud();
    }

    void HandleTimer()
    {
        if (time <= 0)
        {
            RanOut = true;
            timeUp.Play();
            GameFinished();
        }
        else timeText.Text = ClockText.Long(--time);
    }

    void GameFinished(float panelAfter = 0.8f)
    {
        if (!end.Take()) return;
        IsRunning = false;
        Round.Stop();
        Field.Active = false;
        AppGradeManager.SaveInteraction();
        SceneObject panel = GameOver();
        Scenes.PaintAhead(panel);
        Object.Later(panelAfter, () => Object.Parent!.Add(panel));
    }
}
