namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>
/// A picture on the wall: what is asked, with a gap. A card that is chosen flies into the gap for a try; if it is wrong, it falls out again.
/// </summary>
sealed class MissingPiece : SceneObject
{
    const float GapSize = 96, Large = 1.25f, Opens = 0.4f, Flies = 0.35f, Shakes = 0.6f, Falls = 0.6f;

    static readonly Picture gap = Pen.Draw(pen =>
    {
        pen.Line = 4;
        DrawGap(pen);
        new TextBlock("?", new TextStyle(66, Pomegranate, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });

    readonly SceneObject missing;
    readonly Image tried = new();
    readonly Dictionary<string, Picture> answers;

    public MissingPiece(Question question, Place at = default) : base("Moment", at, active: false)
    {
        Moment moment = Moments.Of(question);
        answers = question.Answers.ToDictionary(it => it.Text.Now, it => InGap(Pictures.Of(it)));
        Add(new Prop(Draw(moment)));
        Add(missing = new SceneObject("Missing", at: (moment.Gap.X, -moment.Gap.Y)) { new Beckon(), new Image(gap) });
        Add(new SceneObject("Tried", active: false) { tried });
    }

    static Picture InGap(Picture answer) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        DrawGap(pen);
        Ui.Centred(answer, GapSize - 14).Draw(pen.Canvas);
    });

    /// <summary>As it looks while it is asked, for pages that explain.</summary>
    public static SceneObject Still(Moment moment, Place at, float scale) => new("Moment", at, scale) { new Prop(Draw(moment)), new Prop(gap, at: (moment.Gap.X, -moment.Gap.Y)) };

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

    /// <summary>It hangs on a nail, in a frame of wood.</summary>
    static Picture Draw(Moment moment) => Pen.Draw(pen =>
    {
        const float Rim = 16, Top = -Moments.Height / 2 - Rim;
        pen.Line = 5;
        pen.Stroke(Shape.Curve(-70, Top + 6, 0, Top - 34, 70, Top + 6), Cocoa, 5);
        pen.Fill(Shape.Oval(0, Top - 15, 7, 7), Sun, 3);
        pen.Fill(Shape.Box(-Moments.Width / 2 - Rim, Top, Moments.Width + 2 * Rim, Moments.Height + 2 * Rim, 26), Chestnut, 8);
        SKPath inside = Shape.Box(-Moments.Width / 2 - 4, -Moments.Height / 2 - 4, Moments.Width + 8, Moments.Height + 8, 16);
        pen.Gradient(inside, -Moments.Height / 2, Moments.Height / 2, Mix(Sky, Milk, 0.55f), Milk);
        pen.Mark(Shape.Box(-Moments.Width / 2 - 4, 84, Moments.Width + 8, 60, 0), Mix(Sand, Milk, 0.35f), inside);
        pen.Line = 4;
        pen.Inside(inside, () => moment.Draw(pen));
    });

    /// <summary>Like a card of the answers: one of them belongs here.</summary>
    static void DrawGap(Pen pen) => pen.Fill(Shape.Box(-GapSize / 2, -GapSize / 2, GapSize, GapSize, 18), Mix(Sky, Milk, 0.35f), 5);
}
