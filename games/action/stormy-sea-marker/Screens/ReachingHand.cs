/*
 * Draws the open hand and sleeved arm of Jesus as one picture, from the arm up to the thumb. It
 * has its own DrawArm with the same shapes as the one in HeldHands, so a change to one does not
 * reach the other.
 */
namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The arm and open hand of Jesus, who reaches for Kiro.</summary>
static class ReachingHand
{
    public static readonly Picture Look = Pen.Draw(pen =>
    {
        pen.Line = 9;
        DrawArm(pen);
        // Taking 20 from each turn swings the three fingers together and keeps the spread between
        // them.
        foreach (var (x, y, turn) in new[] { (96f, 66f, 62f), (110, 30, 44), (106, -8, 24) }) pen.At(x, y, 1, () => pen.Fill(Shape.Box(-24, -24, 118, 48, 24), Almond, 9), turn - 20);
        pen.Fill(Shape.Limb(-30, -30, 20, -110, 84, -96, 66, 50), Almond, 9);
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
            // The cloak's shape reaches beyond the sleeve; passing the sleeve keeps it inside.
            pen.Inlay(Shape.Blob(-1000, -700, -640, -560, -440, -400, -420, -320, -700, -330, -1000, -420), Pomegranate, sleeve, 14);
            pen.Stroke(Shape.Curve(-232, -222, -222, -120, -322, -18), Straw, 20, sleeve);
            pen.Stroke(Shape.Curve(-620, -250, -460, -170, -360, -90), Shade(Milk), 9, sleeve);
        });
    }
}
