/*
 * Draws a dolphin or a shark in one sequence, with Shark choosing the outline, gills, mouth and
 * the place of the eye. The back fin goes under the body, the belly is laid into it, and the
 * flipper and face come on top. The whole animal bobs while the tail beats by itself.
 */
namespace Art;

/// <summary>A dolphin that leaps, or a shark: the same long swimmer with another nose.</summary>
public sealed record Dolphin(SKColor Colour) : Animal
{
    public bool Shark { get; init; }

    protected override void DrawBody(Pen pen, Moment at) => pen.At(0, at.Swing(-5), 1, () =>
    {
        // The offset of 0.25 keeps the tail's beat out of step with the bobbing.
        float tail = at.Swing(9, 0.25f);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-14 -30C-18 -54 -34 -68 -44 -70C-36 -50 -40 -38 -46 -24Z"), Colour, 5);
            // Only the points at the tail end carry the tail value, so the fluke beats while the
            // head stays still. Each outline has to close on its starting point, which moves too.
            SKPath body = Shark
                ? Shape.Svg($"""
                    M-84 {tail}C-98 {tail - 14} -112 {tail - 30} -112 {tail - 46}C-94 {tail - 44} -80 {tail - 26} -70 -12
                    C-40 -34 40 -46 84 -22C100 -12 106 0 100 8C70 34 -10 36 -66 10C-76 {tail + 20} -90 {tail + 30} -104 {tail + 30}
                    C-102 {tail + 16} -94 {tail + 6} -84 {tail}Z
                    """)
                : Shape.Svg($"""
                    M-92 {tail + 18}C-108 {tail + 10} -120 {tail + 14} -126 {tail + 24}C-124 {tail + 2} -106 {tail - 6} -90 {tail}
                    C-60 -30 10 -52 54 -28C66 -22 72 -12 78 -6L104 -2C114 0 114 10 104 12L74 16C30 34 -36 12 -76 {tail + 14}
                    C-74 {tail + 28} -82 {tail + 42} -98 {tail + 46}C-96 {tail + 36} -94 {tail + 26} -92 {tail + 18}Z
                    """);
            pen.Fill(body, Colour, 8);
            pen.Inlay(Shape.Svg($"M-70 18C-20 2 40 8 120 4V60H-70Z"), Milk, body, 5);
        });
        // The flipper is drawn round its root at 16, 14, so the swing turns it there.
        pen.At(16, 14, 1, () => pen.Fill(Shape.Blob(0, -4, 8, 8, -8, 32, -22, 38, -16, 10), Shade(Colour), 3), at.Swing(14));
        if (Shark) foreach (float x in new[] { 20f, 30f }) pen.Stroke(Shape.Curve(x, -10, x - 3, 2), Shade(Colour), 4);
        pen.Cheek(Shark ? 60 : 46, 4);
        pen.Eye(Shark ? 64 : 52, -10, 6, Temper, at.Blink);
        if (Shark) pen.Stroke(Shape.Svg($"M66 14Q84 18 94 6"), Cocoa, 4);
        else pen.Stroke(Shape.Svg($"M62 8Q82 8 104 5"), Cocoa, 3.8f);
        if (Flower) pen.FlowerInHair(20, -34);
    });
}
