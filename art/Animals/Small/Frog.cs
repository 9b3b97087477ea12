/*
 * Draws the frog from back to front: hind legs, trunk, front legs, then DrawFace on top. One leap
 * value lifts the whole animal, and a stretch derived from it lengthens the legs, while the shadow
 * stays on the ground.
 */
namespace Art;

/// <summary>A frog that sits, and hops when it moves.</summary>
public sealed record Frog(SKColor Colour) : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // The opposite sign makes the legs trail: a leap of -34 gives a stretch of 13.6, so the
        // hind feet rise only 20.4.
        float leap = at.Lift(34), stretch = -leap * 0.4f;
        pen.Shadow(0, 0, 50);
        pen.At(0, leap, 1, () =>
        {
            foreach (int side in new[] { -1, 1 })
                pen.Piece(() =>
                {
                    // The hip has no stretch, the middle of the leg half and the foot all of it;
                    // the leg grows longer instead of sliding down.
                    pen.Fill(Shape.Blob(side * 18, -12, side * 26, -40, side * 48, -38, side * 52, -14 + stretch * 0.5f, side * 34, -2 + stretch), Shade(Colour), 5);
                    pen.Fill(Shape.Blob(side * 26, -7 + stretch, side * 50, -10 + stretch, side * 62, -2 + stretch, side * 44, 1 + stretch), Colour, 2);
                });
            pen.Piece(() =>
            {
                SKPath body = Shape.Blob(-31, -14, -28, -42, 0, -52, 28, -42, 31, -14, 18, -2, -18, -2);
                pen.Fill(body, Colour, 7);
                pen.Inlay(Shape.Oval(0, -14, 19, 24), Mix(Mint, Milk, 0.4f), body, 4);
            });
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Limb(side * 19, -26, side * 22, -12, side * 17, -4 + stretch * 0.6f, 10, 13), Colour, 3);
            pen.At(0, -62, 1, () => DrawFace(pen, at));
        });
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        pen.Piece(() =>
        {
            // These bumps sit 21 to either side, the same spacing as the eyes below. Move both
            // together.
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 21, -20, 14, 14), Colour, 4);
            pen.Fill(Shape.Blob(-43, 4, -32, -15, 0, -20, 32, -15, 43, 4, 28, 21, 0, 26, -28, 21), Colour, 7);
        });
        pen.Cheek(-28, 7);
        pen.Cheek(28, 7);
        pen.Eyes(0, -21, 21, 7.2f, Temper, at.Blink);
        // The ends lie at 4: a middle of 19 hangs below them as a smile, and -4 rises above them
        // when sad.
        pen.Stroke(Shape.Arc(-22, 4, 0, Temper == Temper.Sad ? -4 : 19, 22, 4), Cocoa, 4);
        if (Flower) pen.FlowerInHair(-36, -26);
    }
}
