namespace Kelmo.Games.Marnova;

/// <summary>
/// The question on the board, for who can read and for who can't: its words, and below them what it speaks of, an arrow, and a
/// frame with a question mark, into which one of the answers belongs. A tap lets it be said again.
/// </summary>
sealed class AskedOnBoard : SceneObject
{
    const float Drawing = 138, DrawingsAt = -50;

    static readonly Picture
        /// <summary>Where the question speaks of nothing that can be drawn: listen!</summary>
        ear = Icons.Of(Icon.Ear, Clear(Milk, 0.85f), 104),
        frame = Pen.Draw(pen =>
        {
            SKPath card = Shape.Box(-96, -68, 192, 136, 20);
            pen.Mark(card, Clear(Milk, 0.1f));
            pen.Stroke(card, Clear(Milk, 0.8f), 5);
        }),
        arrow = Pen.Draw(pen => pen.Stroke(Shape.Svg($"M-28 0H26M6 -18L28 0L6 18"), Mix(Sun, Milk, 0.25f), 8));

    readonly Image topic = new();
    readonly SceneObject gap, mark = new("Mark") { new Label("?", new TextStyle(112, Mix(Sun, Milk, 0.25f), Weight.Bold)) };
    readonly Label words = new("", new TextStyle(42, Milk, Weight.SemiBold) { Width = 478, Height = 100 });

    public AskedOnBoard(Action sayAgain) : base("Question", at: (-236, 168))
    {
        Add(new SceneObject("Board") { new TapArea(500, 270), new Tap(sayAgain) });
        Add(new SceneObject("Words", at: (0, 76)) { words });
        Add(new SceneObject("About", at: (-156, DrawingsAt)) { topic, new Prop(arrow, at: (120, 0)) });
        Add(gap = new SceneObject("Gap", at: (128, DrawingsAt)) { new Prop(frame), mark });
    }

    /// <summary>Where the right answer comes to lie.</summary>
    public Vector2 Gap => gap.WorldPosition;

    public void Show(Question question)
    {
        topic.Picture = QuestionTopic.Of(question, ThemeBook.Now.Things) is Picture drawn ? Material.Chalk.Of(Ui.Centred(drawn, Drawing)) : ear;
        mark.Active = true;
        words.Text = question.Ask.Now;
        Scale = Vector2.Zero;
        this.ScaleTo(1, 0.25f, Ease.OutBack);
    }

    /// <summary>The answer has come.</summary>
    public void Fill() => mark.Active = false;
}
