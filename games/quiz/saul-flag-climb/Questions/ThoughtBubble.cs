namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>
/// The horse was there, and thinks of it: what is asked, as a scene with a gap. A card that is chosen flies into the gap for a try; if it
/// is wrong, it falls out again.
/// </summary>
sealed class ThoughtBubble : SceneObject
{
    const float GapSize = 96, Large = 1.3f, Opens = 0.4f, Closes = 0.25f, Flies = 0.35f, Shakes = 0.6f, Falls = 0.6f;

    static readonly Picture gap = Pen.Draw(pen =>
    {
        pen.Line = 4;
        DrawGap(pen);
        new TextBlock("?", new TextStyle(66, Pomegranate, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });

    readonly SceneObject missing;
    readonly Image tried = new();
    readonly Dictionary<string, Picture> answers;

    public ThoughtBubble(Question question, Place at = default) : base("Thought", at, active: false)
    {
        Thought thought = Thoughts.Of(question);
        answers = question.Answers.ToDictionary(it => it.Text.Now, it => InGap(Pictures.Of(it)));
        Add(new Prop(Draw(thought)));
        Add(missing = new SceneObject("Missing", at: (thought.Gap.X, -thought.Gap.Y)) { new Beckon(), new Image(gap) });
        Add(new SceneObject("Tried", active: false) { tried });
    }

    static Picture InGap(Picture answer) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        DrawGap(pen);
        Ui.Centred(answer, GapSize - 14).Draw(pen.Canvas);
    });

    /// <summary>As it looks while it is asked, for pages that explain.</summary>
    public static SceneObject Still(Thought thought, Place at, float scale) => new("Thought", at, scale) { new Prop(Draw(thought)), new Prop(gap, at: (thought.Gap.X, -thought.Gap.Y)) };

    /// <summary>Where the answer is seen.</summary>
    public Vector2 Answered => missing.WorldPosition;

    public void Open()
    {
        tried.Object.Active = false;
        Active = true;
        Scale = new(0.2f);
        this.ScaleTo(Large, Opens, Ease.OutBack);
    }

    /// <param name="from">The card that was chosen.</param>
    public void Try(string answer, SceneObject from)
    {
        tried.Picture = answers[answer];
        tried.Object.Active = true;
        tried.Object.WorldPosition = from.WorldPosition;
        tried.Object.SlideTo(missing.Position, Flies);
    }

    public void Fill() => tried.Object.PunchScale(new Vector2(0.3f), 0.5f, vibrato: 4);

    public void Refuse()
    {
        this.ShakePosition(9, Shakes);
        tried.Object.SlideTo(missing.Position - new Vector2(0, 400), Falls, Ease.InQuad).After(Shakes).Then(() => tried.Object.Active = false);
    }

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
