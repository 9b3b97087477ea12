/*
 * Draws each wing pair for side -1 and 1 from one set of numbers, then lays feelers, trunk and
 * head over the middle where the wings meet. Flapping is only a change of width, shared by both
 * sides through one factor.
 */
namespace Art;

/// <summary>A butterfly seen from above with its wings spread.</summary>
public sealed record Butterfly(SKColor Colour) : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // With no swing this gives 1 at rest, fully spread, and 0.8 in motion, which leaves room
        // to open and close.
        float open = 0.8f + at.Swing(0.2f, 0.25f) + (at.Moves ? 0 : 0.2f);
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                // The sign of w mirrors positions; the spots' radii use open instead, to stay
                // positive. At side -1 and open 0.8, a spot sits at -32 with radius 7.2.
                float w = side * open;
                pen.Fill(Shape.Blob(w * 4, 2, w * 28, 2, w * 44, 18, w * 36, 40, w * 18, 36), Mix(Colour, Sun, 0.45f), 5);
                pen.Fill(Shape.Blob(w * 4, 0, w * 14, -34, w * 44, -50, w * 60, -34, w * 54, -6, w * 26, 6), Colour, 7);
                pen.Mark(Shape.Oval(w * 40, -28, 9 * open, 9), Light(Colour));
                pen.Mark(Shape.Oval(w * 28, 22, 6 * open, 6), Milk);
            });
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 3, -30, side * 8, -46, side * 17, -52), Cocoa, 4);
        pen.Fill(Shape.Limb(0, -12, 0, 10, 0, 32, 16, 9), Chestnut, 3);
        pen.Fill(Shape.Oval(0, -22, 14, 13.5f), Honey, 4);
        pen.Eyes(0, -23, 5.5f, 3, Temper, at.Blink);
        pen.Mouth(0, -15, 8, Temper, 3);
    }
}
