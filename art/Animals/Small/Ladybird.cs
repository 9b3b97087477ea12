/*
 * Draws the ladybird from back to front: legs, head and feelers, then the shell over the leg tops
 * and the back of the head. The face comes last, in the same coordinates as the shell.
 */
namespace Art;

public sealed record Ladybird : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(4, 0, 46);
        foreach (float x in new[] { -24f, -2f, 20f }) pen.Fill(Shape.Limb(x, -12, x, -8, x + at.Swing(4, x * 0.02f), -2, 8, 7), Cocoa, 0);
        pen.Fill(Shape.Oval(36, -22, 20, 19), Mix(Cocoa, Heather, 0.2f), 4);
        foreach (float x in new[] { 34f, 46f }) pen.Stroke(Shape.Curve(x, -38, x + 3, -50, x + 10, -53), Cocoa, 4);
        pen.Piece(() =>
        {
            SKPath shell = Shape.Svg($"M-46 -8C-50 -42 -26 -60 0 -58C22 -56 32 -36 30 -8Q-8 0 -46 -8Z");
            pen.Fill(shell, Pomegranate, 8);
            // The shell is passed along so that a spot near its edge is cut there.
            foreach (var (x, y, r) in new[] { (-28f, -24f, 7f), (-8f, -44f, 7f), (-4f, -18f, 7f), (18f, -32f, 6f) }) pen.Mark(Shape.Oval(x, y, r, r), Cocoa, shell);
        });
        foreach (float x in new[] { 36f, 50f })
        {
            // The head is dark, so each eye needs a pale ground, and the mouth is pale too.
            pen.Mark(Shape.Oval(x, -25, 6, 7), Milk);
            pen.Eye(x + 1, -24, 3.4f, Temper, at.Blink);
        }
        pen.Stroke(Shape.Arc(38, -14, 44, -9, 50, -14), Milk, 3);
    }
}
