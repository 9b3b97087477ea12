/*
 * Asks one question on a board over the running game and reports whether it was answered rightly.
 * Show stores the question and the callback, then adds the "Quiz" scene, whose QuizScene reads the
 * question back while it is being built. A judged card goes through Judge to HandleAnswer, and
 * ShowOutcome swaps the question for the right or wrong panel. Leave then shrinks the board,
 * removes the scene and hands the result to the callback.
 */
namespace Labirinto;

/// <summary>A board over the game asks one question. The first answer counts; then the jar shows what it has brought, until any tap.</summary>
sealed class QuizController : Component
{
    const float AnimateSpeed = 0.3f, Look = 0.9f;

    static readonly PerRun<(Question? Question, Action<bool>? Callback)> shown = new();

    readonly AudioClip m_correctAnswerSFX = Sounds.Effect("heart-won"), m_wrongAnswerSFX = Sounds.Effect("harp-down");
    readonly FirstOnly left = new();

    public required SceneObject m_boardImage, m_quizPanel, m_correctPanel, m_wrongPanel;
    public required AnswerCards Answers;
    public required Question m_question;
    public required AskedWords Asked;

    bool m_alreadyAnswred, m_isCorrect, isFree;

    /// <summary>What is asked next.</summary>
    public static Question? Next => shown.Value.Question;

    public static void Show(Question question, Action<bool> answerCallback)
    {
        // This must be set before the scene is added, as QuizScene takes its question from here in
        // a field initializer.
        shown.Value = (question, answerCallback);
        Scenes.Add("Quiz");
    }

    /// <summary>
    /// The judged cards stay in view for 0.9 seconds; with the 0.3 of shrinking, the outcome
    /// appears about 1.2 seconds after the answer.
    /// </summary>
    public void HandleAnswer(bool isRight) => Object.Later(Look, () => Run(ShowOutcome(isRight)));

    /// <summary>For a fair player.</summary>
    public void AnswerWith(IHand hand)
    {
        if (Answers.IsOpen && Answers.Right is SceneObject right && hand.CanTap(right)) hand.Tap(right);
    }

    public void Leave()
    {
        // The button and the tap anywhere can both arrive here, even from one press, and the
        // callback must run only once.
        if (!left.Take()) return;
        m_alreadyAnswred = false;
        m_boardImage.ScaleTo(0, AnimateSpeed).Then(() =>
        {
            Scenes.Remove("Quiz");
            shown.Value.Callback?.Invoke(m_isCorrect);
        });
    }

    protected override void OnFirstFrame()
    {
        m_boardImage.Scale = default;
        m_boardImage.ScaleTo(1, AnimateSpeed, Ease.OutBack);
        Asked.Show(m_question, m_question.Ask.Now);
        // The first answer of a question counts as the right one, so its list must keep that
        // order.
        Answers.Ask(m_question.Answers.Select((it, i) => (it.Text.Now, it.Picture, i == 0)));
    }

    /// <summary>A finger that still lies on the answer doesn't close the board.</summary>
    protected override void OnFrame()
    {
        if (!m_alreadyAnswred)
        {
            if (TestKeys.Pressed(Key.A)) HandleAnswer(true);
            if (TestKeys.Pressed(Key.B)) HandleAnswer(false);
            return;
        }
        if (isFree && AnyPress.On(Object.Scene)) Leave();
        // This stands after the test above, so a press counts only once an earlier frame, with the
        // outcome already showing, has found nothing held.
        isFree |= !Input.AnythingHeld;
    }

    IEnumerator<Wait> ShowOutcome(bool isRight)
    {
        // The flags are set only after the shrinking, so until then a tap can't leave the board
        // with a result that isn't there yet.
        yield return m_quizPanel.ScaleTo(0, AnimateSpeed);
        m_quizPanel.Active = false;
        (isRight ? m_correctAnswerSFX : m_wrongAnswerSFX).Play();
        (isRight ? m_correctPanel : m_wrongPanel).Active = true;
        (m_isCorrect, m_alreadyAnswred) = (isRight, true);
    }
}

sealed class QuizScene
{
    const float Width = 980, Height = 560;

    /// <summary>
    /// Without a question from Show, one is drawn from a fresh Quiz, and the board can still open
    /// by itself. No callback is stored then, which is why Leave allows for null.
    /// </summary>
    readonly Question question = QuizController.Next ?? new Quiz().Draw();
    readonly AskedWords asked = new(Ui.Reading(740, 38) with { Lines = 2 }, size: 128);
    readonly SpokenText voice;
    readonly AnswerCards answers;
    readonly SceneObject panel, right, wrong, board;
    readonly QuizController quiz;

    QuizScene()
    {
        voice = new(question.Ask.Now) { Delay = 0.4f };
        answers = new(at: (0, -70), width: 880, height: 280) { ReadsAll = false, OnJudged = Judge };
        (panel, right, wrong) = (Asked(), Outcome("right", Pictures.FullJar, Ui.Right), Outcome("wrong", Pictures.Jar, Ui.Wrong));
        board = new("Board") { new SceneObject("Paper") { new Panel(Width, Height, Texts.Get("question"), Lake) }, panel, right, wrong };
        quiz = new()
        {
            m_boardImage = board, m_quizPanel = panel, m_correctPanel = right, m_wrongPanel = wrong, Answers = answers, m_question = question, Asked = asked,
        };
    }

    public static void Build(Scene scene)
    {
        var it = new QuizScene();
        scene.Add(new Canvas { Ui.Dimmed(0.5f), it.board, new SceneObject("Quiz") { it.quiz }, it.Help(), TopRow.Home() });
    }

    /// <summary>
    /// Help waits while the question is being read aloud. It gets the right card only if a
    /// GameManager is found whose HasMissed is true; otherwise it gets null and can't give the
    /// answer away.
    /// </summary>
    SceneObject Help() => new("Help")
    {
        IdleHelp.HowToChoose(
            answers.Shown, () => answers.IsOpen && !voice.IsSpeaking, right: () => Scenes.Find<GameManager>() is { HasMissed: true } ? answers.Right : null),
    };

    void Judge(bool isRight) => quiz.HandleAnswer(isRight);

    SceneObject Asked() => new("Question")
    {
        new SceneObject("Asked", at: (36, 140)) { asked },
        new SceneObject("Read aloud", at: (-410, 140)) { voice, voice.Button() },
        answers,
    };

    /// <summary>
    /// Both outcomes are built before quiz is assigned. The lambda reads the field only when
    /// tapped, whereas a bare quiz.Leave would be bound to null here and fail. The button sits at
    /// (430, -230), which is 60 and 50 in from the board's lower right corner.
    /// </summary>
    SceneObject Outcome(string name, Picture jar, Picture sign)
    {
        string text = Texts.Get($"{name}.text");
        return new(name, active: false)
        {
            new PopIn(),
            new SceneObject("Title", at: (0, 172)) { new Label(Texts.Get(name), Ui.Title(54)) },
            new Prop(Ui.Centred(jar, 200), at: (0, 28)), new Prop(sign, at: (100, -44), scale: 1.4f),
            new SceneObject("Text", at: (0, -150)) { new Label(text, Ui.Reading(600, 34)), new SpokenText(text) { Delay = 0.8f } },
            new WayOn(() => quiz.Leave(), at: (Width / 2 - 60, 50 - Height / 2), radius: 62),
        };
    }
}
