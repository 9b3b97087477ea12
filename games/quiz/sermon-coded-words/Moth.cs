/*
 * Draws a moth that glides to whatever point Goal holds and hovers there. The constructor hangs
 * Flutter into EachFrame, and Flutter moves a resting point towards Goal, then sets Position and
 * the wings from it. Goal starts at (0, 0), so whoever makes a moth sets it to keep it from flying
 * there.
 */
namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>Flutters to a lamp and stays there: this one is next.</summary>
sealed class Moth : SceneObject
{
    const float Speed = 2.4f;

    static readonly Picture wing = Pen.Draw(pen =>
    {
        pen.Line = 3.4f;
        pen.Fill(Shape.Blob(0, -2, 14, -26, 38, -30, 40, -8, 22, 4), Mix(Linen, Lilac, 0.25f), 4);
        pen.Fill(Shape.Blob(2, 0, 24, 4, 28, 22, 10, 22), Mix(Linen, Apricot, 0.35f), 3);
        pen.Mark(Shape.Oval(26, -17, 5, 5), Mix(Plum, Rose, 0.4f));
    }), body = Pen.Draw(pen =>
    {
        pen.Line = 3.4f;
        pen.Fill(Shape.Oval(0, 0, 6, 15), Mix(Mushroom, Linen, 0.3f), 3);
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 2, -13, side * 8, -24, side * 15, -27), Cocoa, 3);
    });

    readonly SceneObject left = new Prop(wing, flip: true), right = new Prop(wing);

    /// <summary>
    /// The path without the sway. Position adds the sway on top, so the sway never feeds back into
    /// the glide or the distance.
    /// </summary>
    Vector2 at;

    public Moth(Vector2 at) : base("Moth", at: (at.X, at.Y), scale: 1.1f, order: 4)
    {
        this.at = at;
        Add([new Prop(Pictures.Glow, scale: 0.5f), left, right, new Prop(body)]);
        Add(new EachFrame(Flutter));
    }

    public Vector2 Goal { get; set; }

    void Flutter()
    {
        // The exponential makes the glide independent of the frame rate: two short frames cover as
        // much as one long one.
        at = Vector2.Lerp(at, Goal, 1 - MathF.Exp(-Speed * Time.Delta));
        // From 60 units away on, away is 1 and the wings beat at rate 21; at the goal it is 0 and
        // the rate 7. The width of the wings swings between 0.24 and 1, so they never turn inside
        // out.
        float time = (float)Time.Now, away = MathF.Min(1, Vector2.Distance(at, Goal) / 60), beat = 0.62f + 0.38f * MathF.Sin(time * (7 + 14 * away));
        Position = at + new Vector2(8 * MathF.Sin(time * 1.9f), 7 * MathF.Sin(time * 2.7f)) * (1 + 2 * away);
        (left.Scale, right.Scale) = (new Vector2(beat, 1), new Vector2(beat, 1));
    }
}
