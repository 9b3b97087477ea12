namespace Kelmo.Games.Marnova;

/// <summary>Right and wrong answers, written large with chalk, and below them how it went in each subject.</summary>
sealed class ScorePopup : SceneObject
{
    static readonly TextStyle chalk = new(130, Milk, Weight.Bold);

    const float Apart = 122, Thing = 106;

    readonly SceneObject subjects = new("Subjects", at: (0, -112));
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
            new Prop(Ui.Right, at: (-270, 96), scale: 2.1f), new SceneObject("Corretas", at: (-130, 92)) { right },
            new Prop(Ui.Wrong, at: (130, 96), scale: 2.1f), new SceneObject("Erradas", at: (270, 92)) { wrong },
            subjects,
        });
    }

    public void Note(string subject, bool isRight) => subjects.Add(new SceneObject("Subject")
    {
        new Prop(Ui.Centred(Pictures.Subject(subject), Thing)), new Prop(isRight ? Ui.Right : Ui.Wrong, at: (32, -54), scale: 0.85f),
    });

    public void Show(int rightAmount, int wrongAmount)
    {
        (right.Text, wrong.Text) = ($"{rightAmount:D2}", $"{wrongAmount:D2}");
        foreach (var (i, subject) in subjects.Children.Index()) subject.X = (i - (subjects.Children.Count - 1) / 2f) * Apart;
        Active = true;
    }
}
