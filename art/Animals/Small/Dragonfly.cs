/*
 * Draws a dragonfly in flight, without a shadow: beating wings first, then the ringed tail over
 * their roots, then head and face.
 */
namespace Art;

public sealed record Dragonfly : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // The phases are 0.4 and 0.8, so the wings beat out of step.
        foreach (var (x, turn) in new[] { (8f, -24f), (16f, 20f) })
            pen.At(x, -12, 1, () => pen.Fill(Shape.Blob(-6, 2, -13, -34, -4, -66, 10, -64, 13, -32, 6, 2), Mix(Sky, Milk, 0.5f), 4), turn + at.Swing(14, x * 0.05f));
        pen.Piece(() =>
        {
            SKPath body = Shape.Limb(-74, 10, -30, 6, 16, -4, 9, 24);
            pen.Fill(body, Lake, 4);
            foreach (float x in new[] { -54f, -36f, -18f }) pen.Stroke(Shape.Curve(x, -20, x + 3, 30), Light(Lake), 4.5f, body);
        });
        // The head begins at 15 and so covers the tail's front end at 16.
        pen.Fill(Shape.Oval(36, -8, 21, 20), Lake, 5);
        pen.Cheek(26, 0, 5);
        pen.Cheek(50, 0, 4);
        pen.Eyes(39, -11, 9, 5, Temper, at.Blink);
        pen.Mouth(39, 0, 12, Temper);
    }
}
