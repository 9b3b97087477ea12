/*
 * Draws the tortoise from back to front: tail, legs and neck first, then the shell over their
 * upper ends, and DrawFace last, over the neck.
 */
namespace Art;

public sealed record Tortoise : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        pen.Shadow(4, 0, 66);
        pen.Fill(Shape.Round(3, -52, -22, -74, -10, -50, -8), Meadow, 2);
        // Two phases half a step apart move the legs in pairs, 42 with -40 and -26 with 26. The
        // lift has the same phase as the swing, so a foot rises in time with its stride.
        foreach (var (x, later) in new[] { (-26f, 0.5f), (42f, 0f), (-40f, 0f), (26f, 0.5f) })
            pen.Fill(Shape.Limb(x, -24, x, -12, x + at.Swing(8, later), -7 + at.Lift(5, later), 21, 19), Meadow, 4);
        pen.Fill(Shape.Limb(40, -24, 60, -22, 64, -44, 26, 20), Meadow, 4);
        pen.Piece(() =>
        {
            SKPath shell = Shape.Svg($"M-60 -22C-60 -64 -32 -86 0 -86C32 -86 58 -64 58 -22Q0 -8 -60 -22Z");
            pen.Fill(shell, Clay, 9);
            SKColor plate = Mix(Clay, Straw, 0.7f);
            // The plates' outer corners reach beyond the dome and are cut to the shell.
            pen.Inlay(Shape.Round(5, -16, -72, 16, -72, 24, -52, 12, -34, -14, -34, -24, -52), plate, shell, 4);
            pen.Inlay(Shape.Round(4, -30, -68, -62, -68, -62, -32, -26, -32, -34, -52), plate, shell, 4);
            pen.Inlay(Shape.Round(4, 30, -68, 62, -68, 62, -32, 26, -32, 34, -52), plate, shell, 4);
            // The rim comes after the plates to cover their lower ends, and is not cut, since it
            // is wider than the shell.
            pen.Fill(Shape.Svg($"M-64 -28Q0 -12 62 -28V-17Q0 -1 -64 -17Z"), Straw, 3);
        });
        pen.At(68, -58, 0.86f, () => DrawFace(pen, at));
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        pen.Fill(Shape.Blob(-30, 0, -22, -24, 2, -31, 25, -22, 31, 2, 20, 21, 0, 25, -22, 19), Meadow, 7);
        pen.Cheek(-16, 9, 6);
        pen.Cheek(23, 9, 6);
        pen.Eyes(4, -4, 12, 6, Temper, at.Blink);
        pen.Mouth(4, 11, 17, Temper);
        // The flower goes on last, over the finished head.
        if (Flower) pen.FlowerInHair(-18, -24);
    }
}
