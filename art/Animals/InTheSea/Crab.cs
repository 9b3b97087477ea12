/*
 * Draws a crab from the front, with legs and claws first so that the shell covers their roots, and
 * the face last. Temper decides between two kinds of claw: DrawPincers opens and shuts for an
 * angry crab, and DrawClaw waves as a whole for the others. Both draw round their own origin, and
 * DrawBody places and turns them.
 */
namespace Art;

/// <summary>A happy one waves its claws; an angry one snaps with them.</summary>
public sealed record Crab : Animal
{
    bool Snaps => Temper == Temper.Angry;

    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(0, 0, 58);
        foreach (int side in new[] { -1, 1 })
        {
            for (int i = 0; i < 3; i++)
            {
                // Legs on the left are offset by 0, 0.33 and 0.66 and those on the right by a
                // further 0.5, so that they don't step together. The step moves knee and foot but
                // not the hip.
                float step = at.Swing(5, i * 0.33f + (side > 0 ? 0.5f : 0));
                pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"M{side * (20 + i * 8)} -22L{side * (38 + i * 9) + step} {-20 - i * 5}L{side * (40 + i * 11) + step} {-3 - i * 2}"), 8), Brick, 2));
            }
            if (Snaps) pen.At(side * 56, -50, 1.3f, () => DrawPincers(pen, side, 22 + at.Swing(20, side > 0 ? 0.25f : 0)), side * 14);
            else pen.At(side * 50, -54, 1, () => DrawClaw(pen, side), at.Swing(10));
        }
        pen.Piece(() =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Limb(side * 13, -40, side * 13, -54, side * 14, -62, 9, 9), Coral, 2);
            // The eyeballs stand 14 either side of the middle, the same spacing that is given to
            // Eyes below; change both together.
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * 14, -66, 12, 12), Coral, 3);
            pen.Fill(Shape.Blob(-46, -30, -30, -46, 0, -50, 30, -46, 46, -30, 30, -10, 0, -5, -30, -10), Coral, 8);
        });
        pen.Eyes(0, -67, 14, 6, Temper, at.Blink);
        pen.Cheek(-24, -26, 8);
        pen.Cheek(24, -26, 8);
        pen.Mouth(0, -26, 20, Temper, 4);
    }

    static void DrawClaw(Pen pen, int side) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M{side * -10} 24Q{side * 6} 20 {side * 8} 4"), 10), Coral, 2);
        pen.Fill(Shape.Svg($"M{side * 10} 8C{side * -14} 2 {side * -16} -26 {side * 2} -34L{side * 6} -16L{side * 20} -32C{side * 34} -18 {side * 28} 6 {side * 10} 8Z"), Coral, 5);
    });

    /// <summary>Two jaws with teeth, turned towards what they are after.</summary>
    static void DrawPincers(Pen pen, int side, float gape)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M{side * -14} 22Q{side * 4} 20 {side * 8} 4"), 10), Coral, 2);
            // The two jaws are mirror images on one hinge, and each turns by half the gape: a gape
            // of 22 turns them by -11 and 11.
            foreach (int jaw in new[] { -1, 1 })
                pen.At(side * 8, 0, 1, () => pen.Fill(Shape.Svg($"""
                    M{jaw * -7} 7C{jaw * 12} 12 {jaw * 27} -8 {jaw * 23} -25
                    C{jaw * 20} -37 {jaw * 10} -43 {jaw * 1} -45
                    L{jaw * 6} -34L{jaw * 1} -29L{jaw * 6} -21L{jaw * 1} -16L{jaw * -3} -2Z
                    """), Coral, 5), jaw * gape / 2);
        });
    }
}
