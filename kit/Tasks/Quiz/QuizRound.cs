namespace Kelmo.Games.Generics;

/// <summary>
/// Asks a theme's questions one after the other: three answers, of which one is chosen and then confirmed, and a large sign
/// that says whether it was right. The game shows the question itself, and says when the next one comes.
/// <code>
/// round = new QuizRound(ThemeBook.Now.QuestionsFor(AppController.USER_AGE), answersAt: (0, -225), ("Right!", "Wrong!")) { OnJudged = Cheer, OnDone = Next };
/// round.Ask(0);
/// round.ReadAloud();
/// </code>
/// </summary>
public sealed class QuizRound : SceneObject
{
    /// <summary>So long the answer is looked at before the sign covers it.</summary>
    const float Look = 0.8f;

    readonly SpokenText voice = new();
    readonly AnswerCards answers;
    readonly Verdict verdict;
    readonly bool isAside;

    /// <param name="words">Under the tick and under the cross.</param>
    public QuizRound(
        IReadOnlyList<Question> questions, Place answersAt, (string Right, string Wrong) words,
        float width = 1100, float height = 220, bool capitals = false) : base("Round")
    {
        Questions = questions;
        answers = new AnswerCards(answersAt, width, height)
        {
            Confirms = true, InCapitals = capitals, OnJudged = isRight => voice.Run(Answer(isRight)),
            OnChosen = (words, card) => Pair?.Choose(Now.Answers.First(answer => answer.Text.Now == words), card.WorldPosition),
        };
        verdict = new Verdict(words) { RingsToo = false, IsFarOff = true };
        Add(new SceneObject("Question's voice") { voice });
        Add(answers);
        Add(new SceneObject("Help") { IdleHelp.HowToChoose(answers.Shown, runs: () => answers.IsOpen && !voice.IsSpeaking) });
        Add(verdict);
    }

    public IReadOnlyList<Question> Questions { get; }

    /// <summary>How long the sign is seen at least.</summary>
    public (float Right, float Wrong) SignSeconds { get; init; } = (2.75f, 2.75f);

    /// <summary>The sign stands there, so large; left out, in the middle. For a game that shows something about the answer meanwhile.</summary>
    public (Vector2 At, float Scale) SignAside
    {
        init
        {
            verdict.PutAside(value.At, value.Scale);
            isAside = true;
        }
    }

    /// <summary>Shows each question in the game's own place, and each choice.</summary>
    public AskedPair? Pair { get; init; }

    /// <summary>Called as soon as an answer counts, while it is still seen.</summary>
    public Action<bool> OnJudged { get; init; } = _ => { };

    /// <summary>Called when the sign has gone.</summary>
    public required Action OnDone { get; init; }

    /// <summary>The question that is asked now, counted from 0.</summary>
    public int Number { get; private set; } = -1;

    public int RightAmount { get; private set; }

    public int WrongAmount { get; private set; }

    public Question Now => Questions[Number];

    /// <summary>On which the right answer stands: to show it when all is judged.</summary>
    public SceneObject? RightCard => answers.Right;

    /// <summary>An answer can be chosen or changed.</summary>
    public bool IsOpen => answers.IsOpen;

    /// <summary>The question is being read aloud.</summary>
    public bool IsReading => voice.IsSpeaking;

    /// <summary>Has the next question's answers painted, for a game that doesn't begin at once.</summary>
    public void PaintNext()
    {
        if (Number + 1 < Questions.Count) answers.PaintAhead(Cards(Questions[Number + 1]));
    }

    public void Ask(int number)
    {
        Number = number;
        answers.Alpha = 1;
        answers.Ask(Cards(Now));
        Pair?.Ask(Now);
        PaintNext();
    }

    public void ReadAloud() => voice.Text = Now.Ask.Now;

    /// <summary>What is chosen now counts, and nothing chosen is wrong.</summary>
    public void Judge() => answers.Judge();

    /// <summary>For a fair player: chooses the right answer, and confirms it.</summary>
    public void AnswerWith(IHand hand)
    {
        if (hand.CanTap("Press")) hand.Tap("Press");
        else if (answers.IsOpen && answers.Right is SceneObject right && hand.CanTap(right)) hand.Tap(right);
    }

    /// <summary>The game is over: an answer that is being looked at leads nowhere any more.</summary>
    public void Stop()
    {
        voice.Hush();
        Active = false;
    }

    IEnumerator<Wait> Answer(bool isRight)
    {
        voice.Hush();
        if (isRight) RightAmount++;
        else WrongAmount++;
        Pair?.Judge(Now.Right, RightCard!.WorldPosition, isRight);
        OnJudged(isRight);
        yield return Wait.Seconds(Look);
        if (isAside) answers.FadeTo(0, 0.2f);                         // it stands where they lay
        verdict.Seconds = isRight ? SignSeconds.Right : SignSeconds.Wrong;
        yield return verdict.Show(isRight);
        OnDone();
    }

    static IEnumerable<(string, Picture?, bool)> Cards(Question question) => question.Answers.Select((it, i) => (it.Text.Now, it.Picture, i == 0));
}
