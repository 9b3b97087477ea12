namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>
/// The horse was there, and thinks of it: what is asked, as a scene with a gap. The right answer's picture fills the gap; at a wrong one
/// the thought shakes, and the gap stays.
/// </summary>
sealed class ThoughtBubble : SceneObject
{
    const float GapSize = 86, Opens = 0.4f, Closes = 0.25f;

    static readonly Picture gap = Pen.Draw(pen =>
    {
        pen.Line = 4;
        DrawGap(pen);
        new TextBlock("?", new TextStyle(66, Pomegranate, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });

    readonly Image missing = new(gap);
    readonly Picture right;

    public ThoughtBubble(Question question, Place at = default) : base("Thought", at, active: false)
    {
        Thought thought = Thoughts.Of(question);
        right = Pen.Draw(pen =>
        {
            pen.Line = 4;
            DrawGap(pen);
            Ui.Centred(Pictures.Of(question.Right), GapSize - 14).Draw(pen.Canvas);
        });
        Add(new Prop(Draw(thought)));
        Add(new SceneObject("Missing", at: (thought.Gap.X, -thought.Gap.Y)) { missing });
    }

    /// <summary>As it looks while it is asked, for pages that explain.</summary>
    public static SceneObject Still(Thought thought, Place at, float scale) => new("Thought", at, scale) { new Prop(Draw(thought)), new Prop(gap, at: (thought.Gap.X, -thought.Gap.Y)) };

    public void Open()
    {
        missing.Picture = gap;
        Active = true;
        Scale = new(0.2f);
        this.ScaleTo(1, Opens, Ease.OutBack);
    }

    public void Fill()
    {
        missing.Picture = right;
        missing.Object.PunchScale(new Vector2(0.3f), 0.5f, vibrato: 4);
    }

    public void Refuse() => this.ShakePosition(9, 0.6f);

    public void Close(float delay) => this.ScaleTo(0.01f, Closes).After(delay).Then(() => Active = false);

    /// <summary>A cloud, and the small ones that rise to it from the horse.</summary>
    static Picture Draw(Thought thought) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        foreach (var (x, y, size) in new[] { (-138f, 84f, 9f), (-122, 62, 13) }) pen.Fill(Shape.Oval(x, y, size, size), Milk, 3);
        pen.Fill(Shape.Box(-Thoughts.Width / 2 - 18, -Thoughts.Height / 2 - 18, Thoughts.Width + 36, Thoughts.Height + 36, 62), Milk, 8);
        pen.Line = 4;
        thought.Draw(pen);
    });

    /// <summary>Like a card of the answers: one of them belongs here.</summary>
    static void DrawGap(Pen pen) => pen.Fill(Shape.Box(-GapSize / 2, -GapSize / 2, GapSize, GapSize, 18), Mix(Sky, Milk, 0.35f), 5);
}
