/*
 * Draws the bee in one pass from back to front: wings and sting, then the striped trunk over their
 * roots, then feelers and face. It has no shadow, and its face uses the same coordinates as the
 * trunk.
 */
namespace Art;

/// <summary>A round bee with pale wings, in the air around 0.</summary>
public sealed record Bee : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // Each wing beats around its own resting angle, -28 or 8, with a phase taken from x, so
        // the two are slightly out of step.
        foreach (var (x, turn) in new[] { (-14f, -28f), (6f, 8f) })
            pen.At(x, -24, 1, () => pen.Fill(Shape.Blob(-8, 4, -20, -26, -8, -48, 12, -46, 18, -24, 8, 4), Mix(Sky, Milk, 0.6f), 4), turn + at.Swing(18, x * 0.02f));
        pen.Fill(Shape.Round(2, -44, -6, -62, 2, -44, 8), Cocoa, 0);
        pen.Piece(() =>
        {
            SKPath body = Shape.Blob(-50, 0, -34, -24, 0, -31, 34, -22, 46, 2, 32, 24, 0, 30, -34, 24);
            pen.Fill(body, Sun, 8);
            // Stripes run from -40 to 40, beyond the trunk, and are cut to its outline.
            foreach (float x in new[] { -30f, -8f }) pen.Stroke(Shape.Curve(x, -40, x + 6, 0, x, 40), Cocoa, 11, body);
        });
        foreach (float x in new[] { 18f, 32f }) pen.Stroke(Shape.Curve(x, -24, x + 4, -38, x + 12, -42), Cocoa, 4);
        pen.Cheek(15, 10, 6);
        pen.Cheek(38, 9, 5);
        pen.Eyes(27, -3, 9, 5, Temper, at.Blink);
        pen.Mouth(27, 10, 12, Temper);
    }
}
