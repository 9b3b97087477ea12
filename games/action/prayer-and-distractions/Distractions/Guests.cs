/*
 * Draws the room's visitors and pairs, for each, the one who plays with the one who leaves.
 * Guests.Toy makes both from the same body and eye height, and only IsQuiet sets them apart.
 * Toy.DrawBody lays down shadow and legs first, then body, face and arms as one group that bobs
 * and tilts together.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

/// <summary>One who wants to play, and how he leaves: on tiptoe, a finger at his lips.</summary>
public sealed record Guest(Living Plays, Living Leaves, float Size)
{
    /// <summary>
    /// Comes from the leaving side, so a toy sleeps with the small mouth and the hand at its lips.
    /// </summary>
    public Picture Sleeps => Leaves.Blinking;
}

/// <summary>All who come into the room.</summary>
static class Guests
{
    /// <summary>
    /// A toy's number is the height of its eyes on its own body; mouth and shoulders are measured
    /// from it, so it has to follow the drawing. The cat plays and leaves as the same living,
    /// without a quiet look.
    /// </summary>
    public static readonly Guest
        Ball = Toy(pen => pen.At(0, 0, 2, () => Things.Ball(pen, Coral)), -56),
        Cake = Toy(pen => pen.At(0, 0, 1.1f, () => Things.Cake(pen)), -34),
        Kite = Toy(pen => pen.At(0, -52, 1.1f, () => Things.Kite(pen, Lake)), -60),
        Cat = new(Animals.Cat, Animals.Cat, 1.7f),
        IceCream = Toy(DrawIceCream, -76),
        Donut = Toy(DrawDonut, -84),
        Bench = Toy(DrawBench, -56);

    static Guest Toy(Action<Pen> body, float face) => new(new Toy(body, face), new Toy(body, face) { IsQuiet = true }, 1.1f);

    static void DrawIceCream(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Round(6, -34, -58, 34, -58, 0, 4), Sand, 6);
        // Covers the cone's upper edge at -58, as the scoop reaches down to -78 + 36 = -42.
        pen.Fill(Shape.Oval(0, -78, 42, 36), Rose, 8);
        pen.Fill(Shape.Oval(4, -114, 9, 9), Pomegranate, 3);
    });

    static void DrawDonut(Pen pen)
    {
        pen.Fill(Shape.Oval(0, -50, 54, 50), Clay, 7);
        SKPath icing = Shape.Fluff(0, -54, 48, 42, 9);
        pen.Mark(icing, Rose);
        // The hole is only paint, so it must come after dough and icing.
        pen.Fill(Shape.Oval(0, -42, 14, 12), Mix(Clay, Cocoa, 0.4f), 0);
        foreach (var (x, y, turn, colour) in new[] { (-30f, -40f, 30f, Sun), (30f, -44f, -40f, Lake), (-18f, -22f, 80f, Milk), (20f, -24f, 20f, Olive) })
            pen.At(x, y, 1, () => pen.Mark(Shape.Box(-7, -3, 14, 6, 3), colour), turn);
    }

    /// <summary>A bench in the park.</summary>
    static void DrawBench(Pen pen) => pen.Piece(() =>
    {
        foreach (float x in new[] { -50f, 40f }) pen.Fill(Shape.Box(x, -86, 11, 86, 4), Cocoa, 2);
        foreach (float y in new[] { -86f, -62f, -34f }) pen.Fill(Shape.Box(-64, y, 128, 19, 7), Olive, 4);
    });
}

/// <summary>A thing with arms, legs and a face.</summary>
/// <param name="Body">Stands on 0.</param>
/// <param name="Face">The height of its eyes; upwards is negative.</param>
sealed record Toy(Action<Pen> Body, float Face) : Living
{
    const float Hips = -26;

    public bool IsQuiet { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(0, 0, 56);
        foreach (int side in new[] { -1, 1 })
        {
            float later = side > 0 ? 0.5f : 0, x = side * 18 + at.Swing(12, later), y = -6 + at.Lift(IsQuiet ? 18 : 10, later);
            pen.Stroke(Shape.Curve(side * 16, Hips - 6, (side * 16 + x) / 2 + 4, Hips / 2, x, y), Cocoa, 7);
            pen.Fill(Shape.Oval(x + 6, y, 15, 8), Denim, 3);
        }
        // Raises the body's own 0 to the hips: the ball's eyes at -56 come to -82 before lift and
        // tilt. The legs stay outside, so the feet don't tilt along; they start 6 above the hips,
        // where the body drawn later can cover their ends.
        pen.At(0, Hips + at.Lift(5), 1, () =>
        {
            Body(pen);
            DrawFace(pen, at);
            DrawArms(pen, at);
        }, at.Swing(IsQuiet ? 3 : 6));
    }

    void DrawFace(Pen pen, Moment at)
    {
        foreach (int side in new[] { -1, 1 })
        {
            SKPath eye = Shape.Oval(side * 15, Face, 11, 12);
            if (at.Blink) pen.Stroke(Shape.Arc(side * 15 - 9, Face, side * 15, Face + 6, side * 15 + 9, Face), Cocoa, 4);
            else
            {
                pen.Fill(eye, Milk, 0);
                pen.Mark(Shape.Oval(side * 15 + 3, Face + 1, 5.5f, 7), Cocoa, eye);
            }
        }
        if (IsQuiet) pen.Mark(Shape.Oval(0, Face + 20, 4, 5), Cocoa);
        else pen.Fill(Shape.Svg($"M-12 {Face + 15}H12Q10 {Face + 30} 0 {Face + 30}T-12 {Face + 15}Z"), Pomegranate, 0);
    }

    void DrawArms(Pen pen, Moment at)
    {
        float shoulder = Face + 18;
        // One arm only, from the right shoulder: the hand ends 7 below the middle of the small
        // mouth, so a change to one needs the other.
        if (IsQuiet) DrawArm(pen, 46, shoulder + 6, 44, shoulder + 22, 5, Face + 27);
        else
            foreach (int side in new[] { -1, 1 }) DrawArm(pen, side * 46, shoulder, side * 62, shoulder - 6, side * 70, shoulder - 38 + at.Swing(12, side > 0 ? 0.5f : 0));
    }

    static void DrawArm(Pen pen, float fromX, float fromY, float elbowX, float elbowY, float x, float y)
    {
        pen.Stroke(Shape.Curve(fromX, fromY, elbowX, elbowY, x, y), Cocoa, 7);
        pen.Fill(Shape.Oval(x, y, 9, 9), Milk, 2);
    }
}
