/*
 * Draws the snail in two layers, the soft body with its horns and then the shell on its back, and
 * adds the face last. Only the shell's colour can be chosen.
 */
namespace Art;

public sealed record Snail : Animal
{
    public SKColor Shell { get; init; } = Coral;

    protected override void DrawBody(Pen pen, Moment at)
    {
        // Creeping stretches the tail alone: 4 moves its tip from -66 to -70. The outline begins
        // and ends at that tip, so both use it.
        float creep = at.Swing(4);
        pen.Shadow(4, 0, 62);
        pen.Piece(() =>
        {
            foreach (float x in new[] { 44f, 60f }) pen.Fill(Shape.Limb(50, -40, x, -58, x + 4, -66, 7, 7), Honey, 2);
            pen.Fill(Shape.Svg($"M{-66 - creep} -2C-50 -20 0 -22 28 -18C26 -40 34 -56 52 -54C70 -52 74 -34 68 -18C66 -6 56 0 44 0H-60Q-70 0 {-66 - creep} -2Z"), Honey, 6);
        });
        pen.Piece(() =>
        {
            SKPath shell = Shape.Oval(-10, -44, 40, 38);
            pen.Fill(shell, Shell, 8);
            pen.Stroke(Shape.Svg($"M-10 -8C-40 -16 -40 -62 -10 -64C14 -64 18 -34 -6 -32C-18 -32 -18 -48 -8 -47"), Light(Shell), 7, shell);
        });
        pen.Cheek(46, -26, 5);
        pen.Eyes(55, -36, 8, 4.4f, Temper, at.Blink);
        pen.Mouth(55, -26, 12, Temper);
    }
}
