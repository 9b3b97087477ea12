namespace Kelmo.Games.Marnova;

/// <summary>
/// Right and wrong answers, written large with chalk. Below them hangs a card for each question: what it spoke of, the right
/// answer, and how it went.
/// </summary>
sealed class ScorePopup : SceneObject
{
    static readonly TextStyle chalk = new(130, Milk, Weight.Bold);

    const float Apart = 122, Thing = 82;

    readonly SceneObject subjects = new("Subjects", at: (0, -84));
    readonly Label right = new("", chalk), wrong = new("", chalk);

    public ScorePopup(Action leave) : base("EndGame", active: false)
    {
        IsFarOff = true;
        Add(Ui.Dimmed(0.5f));
        Add(TopRow.Home());
        Add(new SceneObject("Box")
        {
            new PopIn(),
            new Image(Pictures.ScoreBoard) { Touchable = true }, new Tap(leave),
            new Prop(Ui.Right, at: (-270, 132), scale: 2.1f), new SceneObject("Corretas", at: (-130, 128)) { right },
            new Prop(Ui.Wrong, at: (130, 132), scale: 2.1f), new SceneObject("Erradas", at: (270, 128)) { wrong },
            subjects,
        });
    }

    public void Note(Question question, bool isRight) => subjects.Add(new SceneObject("Subject")
    {
        new Prop(Pictures.Slip),
        Shown(question).Select((picture, i) => new Prop(Ui.Centred(picture, Thing), at: (0, 48 - i * 88))),
        new Prop(isRight ? Ui.Right : Ui.Wrong, at: (34, -104), scale: 0.85f),
    });

    public void Show(int rightAmount, int wrongAmount)
    {
        (right.Text, wrong.Text) = ($"{rightAmount:D2}", $"{wrongAmount:D2}");
        foreach (var (i, subject) in subjects.Children.Index()) subject.X = (i - (subjects.Children.Count - 1) / 2f) * Apart;
        Active = true;
    }

    /// <summary>Older children answer in words: there the subject's thing stands for them.</summary>
    static Picture[] Shown(Question question) =>
        [QuestionTopic.Of(question, ThemeBook.Now.Things) ?? Pictures.Subject(question.About), question.Right.Picture ?? Pictures.Subject(question.About)];
}
