/*
 * Draws the close-up of two hands round the point 0, with arms that run out to 1000 on either
 * side. Together lays Kiro's hand on the palm of Jesus and then closes the fingers over it, while
 * Reaching shows the open hand alone. Both start with DrawArm, so a change there alters both
 * pictures.
 */
namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The hand that catches Kiro, as large as the screen.</summary>
static class HeldHands
{
    /// <summary>That of Jesus comes from above on the left, Kiro's from below on the right.</summary>
    public static readonly Picture Together = Pen.Draw(pen =>
    {
        pen.Line = 9;
        DrawArm(pen);
        DrawKirosHand(pen);
        // The fingers come after Kiro's hand, or they would lie behind it. Their roots are 50 to
        // 54 apart and 56 wide, so neighbours overlap. The first runs from (-14, 92) over (8, 27)
        // to (-2, -38).
        foreach (var (x, y, length) in new[] { (-14f, 92f, 130f), (38, 108, 138), (92, 108, 132), (142, 92, 112) })
            pen.Fill(Shape.Limb(x, y, x + 22, y - length * 0.5f, x + 12, y - length, 56, 50), Almond, 9);
        pen.Fill(Shape.Limb(-96, -28, -30, -108, 78, -88, 70, 54), Almond, 9);
    }),
        /// <summary>His arm and open hand alone.</summary>
        Reaching = Pen.Draw(pen =>
        {
            pen.Line = 9;
            DrawArm(pen);
            // Each finger begins 24 behind its pivot and has corners of 24, half its height, so it
            // turns about the centre of its round end. The turns become 42, 24 and 4.
            foreach (var (x, y, turn) in new[] { (96f, 66f, 62f), (110, 30, 44), (106, -8, 24) }) pen.At(x, y, 1, () => pen.Fill(Shape.Box(-24, -24, 118, 48, 24), Almond, 9), turn - 20);
            pen.Fill(Shape.Limb(-30, -30, 20, -110, 84, -96, 66, 50), Almond, 9);
        });

    /// <summary>Drops that fly around them.</summary>
    public static readonly Picture Spray = Pen.Draw(pen =>
    {
        foreach (var (x, y, size, turn) in new[] { (-470f, 60f, 30f, 40f), (-380, 190, 22, 30), (-250, 250, 30, 12), (-90, 286, 18, 4), (150, -230, 26, 150), (300, -190, 34, 120), (430, -60, 24, 100), (520, -210, 18, 120) })
            pen.At(x, y, 1, () => pen.Fill(Shape.Drop(0, 0, size), Mix(Sky, Milk, 0.35f), 5), turn);
    });

    /// <summary>White sleeve, red cloak, and the palm.</summary>
    static void DrawArm(Pen pen)
    {
        pen.Fill(Shape.Limb(-460, -270, -220, -90, -20, 20, 170, 130), Almond, 14);
        pen.Fill(Shape.Oval(28, 34, 112, 96), Almond, 14);
        pen.Piece(() =>
        {
            SKPath sleeve = Shape.Blob(-1000, -640, -560, -500, -250, -250, -196, -120, -250, -30, -330, 14, -600, -60, -1000, -180);
            pen.Fill(sleeve, Milk, 18);
            pen.Inlay(Shape.Blob(-1000, -700, -640, -560, -440, -400, -420, -320, -700, -330, -1000, -420), Pomegranate, sleeve, 14);
            pen.Stroke(Shape.Curve(-232, -222, -222, -120, -322, -18), Straw, 20, sleeve);
            pen.Stroke(Shape.Curve(-620, -250, -460, -170, -360, -90), Shade(Milk), 9, sleeve);
        });
    }

    static void DrawKirosHand(Pen pen)
    {
        pen.Fill(Shape.Limb(560, 400, 330, 220, 110, 70, 130, 104), Honey, 12);
        pen.Fill(Shape.Oval(72, 40, 92, 74), Honey, 12);
        pen.Fill(Shape.Blob(1000, 760, 560, 560, 390, 330, 430, 230, 540, 190, 800, 320, 1000, 430), Sun, 16);
        // This hem has no clip: it runs about 15 inside the sleeve's edge, and half its width is
        // only 9.
        pen.Stroke(Shape.Curve(404, 322, 440, 240, 532, 204), Coral, 18);
    }
}
