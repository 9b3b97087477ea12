namespace Kelmo.Games.Marnova;

/// <summary>Right and wrong answers, written large with chalk.</summary>
sealed class ScorePopup : SceneObject
{
    static readonly TextStyle chalk = new(130, Milk, Weight.Bold);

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
            new Prop(Ui.Right, at: (-150, 100), scale: 2.3f), new SceneObject("Corretas", at: (-150, -60)) { right },
            new Prop(Ui.Wrong, at: (150, 100), scale: 2.3f), new SceneObject("Erradas", at: (150, -60)) { wrong },
        });
    }

    public void Show(int rightAmount, int wrongAmount)
    {
        (right.Text, wrong.Text) = ($"{rightAmount:D2}", $"{wrongAmount:D2}");
        Active = true;
    }
}
