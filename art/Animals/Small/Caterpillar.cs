/*
 * Draws either five overlapping balls or one striped tube, as Worm decides, and puts the face at
 * the front end. Both bodies take their heights from Hump, so the same wave runs through them.
 */
namespace Art;

/// <summary>A row of balls with a face: a caterpillar, or a worm in one piece.</summary>
public sealed record Caterpillar(SKColor Colour) : Animal
{
    public bool Worm { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(0, 0, 70);
        // Each step of i shifts the wave by 0.2. Without lift, a caterpillar's balls alternate
        // between -18 and -23, while a worm stays at -18.
        float Hump(int i) => -18 + at.Lift(10, i * 0.2f) - (Worm ? 0 : i % 2 * 5);
        if (Worm)
            pen.Piece(() =>
            {
                // Only the two bends follow the wave; both ends stay put, so the tube still meets
                // the head.
                SKPath body = Shape.Tube(Shape.Curve(-66, -12, -44, Hump(0) - 8, -16, -12, 8, Hump(2) - 4, 34, -26), 22);
                pen.Fill(body, Colour, 6);
                foreach (float x in new[] { -50f, -28f, -6f, 16f }) pen.Stroke(Shape.Curve(x, -50, x + 2, 0), Shade(Colour), 3.6f, body);
            });
        else
            for (int i = 0; i < 5; i++) pen.Fill(Shape.Oval(-62 + i * 23, Hump(i), 17, 17), i % 2 == 0 ? Colour : Leaf(Colour), 5);
        pen.At(44, Worm ? -36 : -32, 1, () => DrawFace(pen, at));
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        // A worm has no feelers, and its head below is smaller, to suit the thinner tube.
        if (!Worm) foreach (float x in new[] { -8f, 8f }) pen.Stroke(Shape.Curve(x, -20, x, -34, x * 1.8f, -40), Cocoa, 4);
        pen.Fill(Shape.Oval(0, 0, Worm ? 19 : 24, Worm ? 18 : 23), Colour, 6);
        pen.Cheek(-13, 7, 5);
        pen.Cheek(15, 7, 5);
        pen.Eyes(1, -4, 9, 4.8f, Temper, at.Blink);
        pen.Mouth(1, 7, 13, Temper);
    }
}
