/*
 * Asks one question in a scene laid over the game. Show stores the question and the callback and
 * adds the scene; QuizScene then builds the panels around an AV_QuizController. The answer cards
 * report through Judge, which swaps the question for one of two result panels after a pause. Leave
 * removes the scene and afterwards passes the result to the callback.
 */
namespace TransformaAguaEmVinho;

/// <summary>Asks a question over the game, and tells it whether the answer was right.</summary>
public sealed class AV_QuizController : Component
{
    public const string SceneName = "AV_Quiz";

    /// <summary>Seconds until a tap can close the result: the one that has answered doesn't.</summary>
    const float Least = 0.6f;

    /// <summary>
    /// Static, because the scene is opened by name and takes no arguments: the new controller finds
    /// its question here.
    /// </summary>
    static readonly PerRun<(Question? Question, Action<bool>? Answer)> asked = new();

    public required AnswerCards Answers { get; init; }

    public required SceneObject m_quizPanel { get; init; }

    public required SceneObject m_correctPanel { get; init; }

    public required SceneObject m_wrongPanel { get; init; }

    public required SpokenText Voice { get; init; }

    public required AskedWords Words { get; init; }

    /// <summary>
    /// A press anywhere and the button on the result can both call Leave; this lets the first
    /// through, so the callback isn't called twice.
    /// </summary>
    readonly FirstOnly left = new();

    bool m_isCorrect;
    /// <summary>
    /// Until a result is shown the difference to the present time is hugely negative, so no press
    /// can close the screen and no extra flag is needed.
    /// </summary>
    double answeredAt = double.MaxValue;

    /// <summary>
    /// Without a stored question, as when the scene is opened without Show, the first of the
    /// current theme is taken.
    /// </summary>
    internal static Question m_question => asked.Value.Question ?? ThemeBook.Now.Questions[0];

    public static void Show(Question question, Action<bool> answerCallback)
    {
        // Must be stored before the scene is added, since the panels read m_question while they
        // are built.
        asked.Value = (question, answerCallback);
        Scenes.Add(SceneName);
    }

    public void Judge(bool isRight) => Run(ShowResult(isRight));

    /// <summary>First this screen goes: the game may ask the next question at once.</summary>
    public void Leave()
    {
        if (!left.Take()) return;
        Action<bool>? answer = asked.Value.Answer;
        Scenes.Remove(Object.Scene!, () => answer?.Invoke(m_isCorrect));
    }

    /// <summary>Who can't read hears the question, then each answer.</summary>
    protected override void OnFirstFrame()
    {
        Words.Show(m_question, m_question.Ask.Now);
        Voice.Text = m_question.Ask.Now;
        // The answer at index 0 is flagged as the right one, so the list of a question must begin
        // with it.
        Answers.Ask(m_question.Answers.Select((it, i) => (it.Text.Now, it.Picture, i == 0)));
    }

    protected override void OnFrame()
    {
        if (Time.RealNow - answeredAt >= Least && AnyPress.On(Object.Scene)) Leave();
    }

    IEnumerator<Wait> ShowResult(bool isRight)
    {
        yield return Wait.Seconds(0.8f);                              // the sign on the card is seen first
        m_isCorrect = isRight;
        m_quizPanel.Active = false;
        (isRight ? m_correctPanel : m_wrongPanel).Active = true;
        // The wait counts from the moment the result appears, not from the tap: shown at 10.0, it
        // can be closed by a press from 10.6 on.
        answeredAt = Time.RealNow;
    }
}

sealed class QuizScene
{
    /// <summary>He holds what a right answer brings.</summary>
    static readonly Figure servant = Cast.ServantWithJug with { InRight = pen => pen.At(0, 0, 0.42f, () => Things.Pipe(pen, Sides.Up | Sides.Down, Pictures.Copper)) };

    readonly SpokenText voice = new();
    readonly AskedWords words = new(Ui.Reading(680, 42), size: 150);
    readonly AV_QuizController quiz;

    QuizScene()
    {
        // The cards come before the controller, which needs them, so they get this class's Judge,
        // which looks up quiz when it is called. A delegate bound to quiz itself would find it
        // null here.
        AnswerCards answers = new(at: (0, -120), width: 1040, height: 280)
        {
            OnJudged = Judge, ReadsAll = AppController.USER_AGE < 4, CountsOnceHeard = true, ReadsAfter = () => !voice.IsSpeaking,
        };
        quiz = new()
        {
            Answers = answers, Voice = voice, Words = words, m_quizPanel = Asks(answers),
            m_correctPanel = Result("is-right", "praise-1", Olive, Opened()),
            m_wrongPanel = Result("not-yet", "comfort-1", Apricot, [RightOne(AV_QuizController.m_question)]),
        };
    }

    public static void Build(Scene scene) => scene.Add(new QuizScene().All());

    Canvas All() => new() { Ui.Dimmed(0.5f), quiz, quiz.m_quizPanel, quiz.m_correctPanel, quiz.m_wrongPanel, TopRow.Pause("AV_Game") };

    void Judge(bool isRight) => quiz.Judge(isRight);

    SceneObject Asks(AnswerCards answers) => new("Quiz")
    {
        new PopIn(), new Panel(1120, 580, Texts.Get("quiz")),
        new SceneObject("Question", at: (-50, 130)) { words },
        new SceneObject("Read aloud", at: (-470, 130)) { voice, voice.Button() },
        new SceneObject("Servant", at: (410, 26), scale: 1.1f) { new FigureView(servant) { TalksWhile = () => voice.IsSpeaking } },
        answers, new SceneObject("Help", order: 5) { IdleHelp.HowToChoose(answers.Shown, () => answers.IsOpen) },
    };

    /// <summary>
    /// Runs while quiz is still null, so the button must reach Leave through a lambda. The panel
    /// stays inactive until ShowResult picks it.
    /// </summary>
    SceneObject Result(string title, string said, SKColor colour, SceneObject[] shown) => new("Result", active: false)
    {
        new PopIn(), new Panel(700, 400, Texts.Get(title), colour), new SpokenText(Texts.Get(said)) { Delay = 0.3f },
        new SceneObject("Shown", at: (0, 14)) { new SceneWindow(600, 270, [new Prop(Pictures.Bricks), .. shown]) },
        new WayOn(() => quiz.Leave(), at: (300, -190), radius: 60),
    };

    /// <summary>Pipes jump out of the crate.</summary>
    static SceneObject[] Opened() =>
    [
        .. new[] { PieceType.TR, PieceType.LR, PieceType.TR }.Select((kind, i) =>
        {
            // The three stand at x = -170, 0 and 170, the middle one higher, and pop in after
            // 0.15, 0.3 and 0.45 seconds.
            var pipe = new Pipe(AV_PuzzlePiece.OpenSidesOf(kind), Pictures.Copper, at: ((i - 1) * 170, i == 1 ? 74 : 30), scale: 0.84f)
            {
                new PopIn(0.15f * (i + 1)),
            };
            // Replaces the sides that OpenSidesOf gave for this kind, so the third pipe opens to
            // the left and upwards.
            if (i == 2) pipe.Open = Sides.Left | Sides.Up;
            return pipe;
        }),
        new Prop(Pictures.OpenCrate, at: (0, -66), scale: 0.8f), new Prop(Ui.Right, at: (0, -60), scale: 1.5f),
    ];

    /// <summary>What would have belonged together.</summary>
    static AskedPair RightOne(Question question)
    {
        var pair = new AskedPair(at: (0, 4), size: 196);
        pair.Add(new WhenShown(() =>
        {
            // Asked when the panel is shown and not when it is built, because it stays hidden
            // until a wrong answer.
            pair.Ask(question);
            pair.Later(0.8f, () => pair.Judge(question.Right, new Vector2(0, -300), isRight: false));          // when the panel has its size
        }));
        return pair;
    }
}
