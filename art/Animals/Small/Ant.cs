/*
 * Draws ant and locust with the same legs and head; Jumps chooses the trunk between them and
 * whether the animal leaves the ground. DrawBody goes from back to front, so the trunk covers the
 * tops of the legs and DrawFace comes last.
 */
namespace Art;

/// <summary>An ant, or with long hind legs a locust.</summary>
public sealed record Ant(SKColor Colour) : Animal
{
    public bool Jumps { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(0, 0, 54);
        // The shadow is drawn outside the shifted part below, so it stays on the ground while the
        // locust leaps.
        float leap = Jumps ? at.Lift(30) : 0;
        pen.At(0, leap, 1, () =>
        {
            // Feet spread with x: 16 puts the knee at 21.6 and the foot at 30.4 before its swing.
            // The phase comes from x too, so the legs don't step together.
            foreach (float x in new[] { -12f, 2f, 16f })
                pen.Stroke(Shape.Svg($"M{x} -26L{x * 1.6f - 4} -16L{x * 1.9f + at.Swing(4, x * 0.03f)} -2"), Pal.Line(Colour), 5);
            if (Jumps) DrawLocustBody(pen);
            else
                pen.Piece(() =>
                {
                    pen.Fill(Shape.Oval(-34, -34, 25, 19), Colour, 6);
                    pen.Fill(Shape.Oval(0, -30, 14, 11), Colour, 4);
                });
            pen.At(32, -42, 0.9f, () => DrawFace(pen, at));
        });
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        // Feelers come before the head, which then hides their roots.
        foreach (float x in new[] { -2f, 12f }) pen.Stroke(Shape.Curve(x, -18, x + 3, -34, x + 14, -38), Pal.Line(Colour), 4);
        pen.Fill(Shape.Blob(-24, 0, -17, -18, 2, -23, 20, -16, 25, 2, 14, 18, 0, 21, -16, 17), Colour, 5);
        pen.Cheek(-11, 8, 5);
        pen.Cheek(18, 8, 4);
        pen.Eyes(4, -3, 9, 4.6f, Temper, at.Blink);
        pen.Mouth(4, 8, 12, Temper);
    }

    void DrawLocustBody(Pen pen)
    {
        pen.Piece(() =>
        {
            SKPath body = Shape.Blob(-76, -18, -50, -34, 0, -46, 30, -36, 24, -18, -10, -12, -50, -12);
            pen.Fill(body, Colour, 6);
            pen.Inlay(Shape.Blob(-80, -24, -40, -46, 10, -50, 6, -34, -36, -26), Leaf(Colour), body, 3);
        });
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M-36 -62L-58 -4H-50"), 6), Colour, 1);
            pen.Fill(Shape.Limb(-4, -24, -20, -40, -36, -62, 17, 9), Colour, 4);
        });
    }
}
