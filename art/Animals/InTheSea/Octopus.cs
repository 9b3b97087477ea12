/*
 * Draws the arms first and the head over their upper ends, then the face. Clear turns the octopus
 * into a jellyfish: paler, thinner arms that hang straighter, and a bell with a scalloped rim.
 */
namespace Art;

/// <summary>A round head over soft arms: an octopus, or a jellyfish that lets the water shine through.</summary>
public sealed record Octopus(SKColor Colour) : Animal
{
    public bool Clear { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        SKColor arms = Clear ? Light(Colour) : Colour;
        // The pairs run from the outermost to the innermost, so the inner arms lie over the outer
        // ones.
        foreach (float x in new[] { -42f, 42, -26, 26, -9, 9 })
        {
            // For an octopus the arm at 42 spreads to 63 and its tip curls out to 77; a jellyfish
            // keeps it at 37.8. The wave is added at one bend and taken off at the next, which
            // makes a ripple.
            float wave = at.Swing(8, x * 0.02f), out1 = Clear ? x * 0.9f : x * 1.5f;
            pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"""
                M{x * 0.8f} 12C{x} 36 {out1 + wave} 34 {out1} 56
                Q{out1 - wave} {(Clear ? 74 : 64)} {out1 + MathF.Sign(x) * (Clear ? 0 : 14)} {(Clear ? 84 : 60)}
                """), Clear ? 8 : 15), arms, 3));
        }
        float squeeze = at.Swing(3);
        // Squeeze widens the octopus's head as it lowers the top: 3 gives sides at 49 and a top at
        // -69. The bell ignores it.
        SKPath head = Clear
            ? Shape.Svg($"M-56 18C-64 -30 -40 -58 0 -58C40 -58 64 -30 56 18Q44 28 32 18Q20 28 8 18Q0 26 -8 18Q-20 28 -32 18Q-44 28 -56 18Z")
            : Shape.Blob(-46 - squeeze, -16, -34, -58, 0, -72 + squeeze, 34, -58, 46 + squeeze, -16, 34, 20, 0, 28, -34, 20);
        pen.Piece(() =>
        {
            pen.Fill(head, Colour, 9);
            foreach (var (x, y, r) in new[] { (-22f, -44f, 6f), (-6f, -54f, 4f), (26f, -40f, 5f) }) pen.Mark(Shape.Oval(x, y, r, r), Light(Colour), head);
        });
        pen.Cheek(-26, -1, 8);
        pen.Cheek(30, -1, 8);
        pen.Eyes(2, -14, 16, 7, Temper, at.Blink);
        pen.Mouth(2, 2, 16, Temper);
        if (Flower) pen.FlowerInHair(-28, -52);
    }
}
