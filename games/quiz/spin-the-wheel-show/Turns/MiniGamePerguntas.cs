/*
 * Runs a quiz as a chain of coroutines: the end of the intro starts Ask, a judged answer reaches
 * OnAnswerClicked, and GoOn starts Ask again or ends the turn. Two counters carry the state from
 * one question to the next.
 */
namespace Kelmo.Games.GiraGira;

/// <summary>Asks one question after the other. More than half of them right, and the turn is won.</summary>
public sealed class MiniGamePerguntas : MiniGameBase
{
    const float AfterRight = 1, AfterWrong = 2, AfterLast = 2;

    readonly SpokenText voice = new();
    int m_currentQuestion, m_correctQuestions;

    public required IReadOnlyList<Question> question;
    public required AskedWords txtQuestion;

    public MiniGamePerguntas() => Answers = new AnswerCards(at: (0, -60), width: 1130, height: 250)
    {
        OnJudged = OnAnswerClicked, ReadsAll = AppController.USER_AGE < 4, CountsOnceHeard = true,
    };

    public AnswerCards Answers { get; }

    public void SayAgain() => voice.Say();

    /// <summary>
    /// The base method isn't called, as it would show the intro with its own follow-up instead of
    /// the first question. So the timer behind IsStuck doesn't run here either.
    /// </summary>
    protected override void OnFirstFrame()
    {
        Object.Add(new SceneObject("Question's voice") { voice });
        Object.Add(Answers);
        Show.ShowTextMessage(introTextLocalized, () => Run(Ask()));
    }

    void OnAnswerClicked(bool isRight)
    {
        if (isRight) m_correctQuestions++;
        else
        {
            Show.HasErred = true;
            HopTwice(Answers.Right!);
            Answers.ShowRight();
        }
        // Raised before GoOn, which takes it for the index of the next question; equal to the
        // count, none is left.
        m_currentQuestion++;
        Run(GoOn(isRight ? AfterRight : AfterWrong));
    }

    IEnumerator<Wait> Ask()
    {
        Question asked = question[m_currentQuestion];
        Answers.Active = false;                                       // those to the question before
        voice.Text = asked.Ask.Now;
        txtQuestion.Show(asked, voice.Text);
        // The next cards are prepared while the voice still reads; the last question has none
        // after it.
        if (m_currentQuestion + 1 < question.Count) Answers.PaintAhead(Cards(question[m_currentQuestion + 1]));
        yield return voice.Heard();
        Answers.Active = true;
        Answers.Ask(Cards(asked));
    }

    /// <param name="seen">After a mistake one looks which answer would have been right.</param>
    IEnumerator<Wait> GoOn(float seen)
    {
        yield return Wait.Seconds(seen);
        if (m_currentQuestion < question.Count)
        {
            yield return Run(Ask());
            yield break;
        }
        yield return Wait.Seconds(AfterLast);
        // Whole-number division: of 4 questions 3 must be right, and of 5 also 3.
        if (m_correctQuestions > question.Count / 2) VictoryRoutine();
        else Lose();
    }

    /// <summary>
    /// The first answer listed is the right one, so its position in the data matters.
    /// </summary>
    static IEnumerable<(string, Picture?, bool)> Cards(Question question) => question.Answers.Select((it, i) => (it.Text.Now, it.Picture, i == 0));
}
