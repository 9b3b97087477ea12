/*
 * Draws an owl from the front, mirrored about x = 0 by loops over side -1 and 1. DrawBird goes
 * from back to front: wings, body, feet, then the head, which DrawFace draws around its own 0 and
 * which is set at y = -84. Moving spreads the wings and takes the shadow away; at rest they hang
 * folded at the sides.
 */
namespace Art;

/// <summary>An owl looks straight at the child, also while it flies.</summary>
public sealed record Owl : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        if (!at.Moves) pen.Shadow(0, 0, 36);
        pen.At(0, at.Swing(-5), 1, () => DrawBird(pen, at));
    }

    void DrawBird(Pen pen, Moment at)
    {
        // The side turns the angle around too, so both wings rise together: a swing of 34 gives
        // -34 on the left and 34 on the right. They are filled first, and the body covers their
        // shoulders.
        foreach (int side in new[] { -1, 1 })
            if (at.Moves) DrawSpreadWing(pen, side, at.Swing(34));
            else pen.At(side * 34, -56, 1, () => pen.Fill(Shape.Blob(-12, -14, 12, -10, 15, 16, 2, 40, -10, 16), Chestnut, 5), side * -8);
        pen.Piece(() =>
        {
            SKPath body = Shape.Blob(-40, -34, -36, -70, 0, -84, 36, -70, 40, -34, 26, -8, 0, -3, -26, -8);
            pen.Fill(body, Clay, 9);
            pen.Inlay(Shape.Oval(0, -28, 25, 30), Sand, body, 5);
            foreach (var (x, y) in new[] { (-10f, -32f), (10f, -32f), (0f, -20f) }) pen.Stroke(Shape.Arc(x - 5, y, x, y + 6, x + 5, y), Clay, 3.6f);
        });
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 13, -3, 9, 5), Apricot, 2);
        pen.At(0, -84, 1, () => DrawFace(pen, at));
    }

    /// <summary>Reaches out from its shoulder, with three feathers at the end.</summary>
    static void DrawSpreadWing(Pen pen, int side, float degrees) => pen.At(side * 28, -58, 1, () => pen.Fill(
        Shape.Svg($"""
            M0 -14C{side * 14} -34 {side * 44} -38 {side * 58} -26C{side * 64} -18 {side * 58} -12 {side * 53} -11
            C{side * 58} -2 {side * 50} 4 {side * 43} 2C{side * 45} 12 {side * 34} 16 {side * 27} 12
            C{side * 22} 22 {side * 6} 24 0 16Z
            """), Chestnut, 5), side * degrees);

    protected override void DrawFace(Pen pen, Moment at)
    {
        pen.Piece(() =>
        {
            // The corners at (-42, -38) and (42, -38) are the ear tufts, part of the head's single
            // outline.
            pen.Fill(Shape.Svg($"M-42 -38C-34 -30 -22 -32 0 -30C22 -32 34 -30 42 -38C46 -20 48 10 38 20C24 34 -24 34 -38 20C-48 10 -46 -20 -42 -38Z"), Clay, 7);
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 18, -2, 18.5f, 19), Linen);
        });
        pen.Eyes(0, -2, 17, 9, Temper, at.Blink);
        pen.Fill(Shape.Round(2, -6, 5, 6, 5, 0, 18), Apricot, 2);
        if (Flower) pen.FlowerInHair(-28, -28);
    }
}
