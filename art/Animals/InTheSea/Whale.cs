/*
 * Draws a whale facing right, with the water spout first so that the back covers its foot, then
 * the body with belly and grooves, and the flipper and face on top. The tail's swing is built into
 * the outline itself.
 */
namespace Art;

/// <summary>A whale that blows water, 270 long.</summary>
public sealed record Whale : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        float tail = at.Swing(8);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M50 -70V-92M50 -92C48 -112 30 -116 22 -100M50 -92C52 -112 70 -116 78 -100"), 10), Sky, 3);
        });
        pen.Piece(() =>
        {
            // Points with tail in them move up and down together, the first and last among them,
            // so the outline stays closed. The others hold the head and belly still.
            SKPath body = Shape.Svg($"""
                M-142 {tail - 66}C-128 {tail - 78} -110 {tail - 72} -104 {tail - 56}C-96 {tail - 74} -74 {tail - 78} -64 {tail - 64}
                C-70 {tail - 42} -84 {tail - 34} -92 {tail - 30}C-86 -8 -66 -14 -44 -32C-14 -72 60 -86 104 -58C140 -34 138 16 108 42
                C70 66 -20 62 -64 34C-96 12 -110 -10 -110 {tail - 30}C-126 {tail - 36} -138 {tail - 50} -142 {tail - 66}Z
                """);
            pen.Fill(body, Denim, 9);
            pen.Inlay(Shape.Svg($"M-90 26C-30 34 40 30 140 0V90H-90Z"), Milk, body, 7);
            foreach (float x in new[] { -30f, -4, 22, 48 }) pen.Stroke(Shape.Curve(x, 36, x + 6, 70), Mix(Milk, Denim, 0.35f), 4.5f, body);
        });
        // The flipper turns about its root at 4, 26, a quarter step apart from the tail.
        pen.At(4, 26, 1, () => pen.Fill(Shape.Blob(0, 0, -4, 22, -28, 36, -40, 26, -24, 2), Mix(Denim, Night, 0.3f), 5), at.Swing(14, 0.25f));
        pen.Cheek(82, 8, 10);
        pen.Eye(86, -16, 8.5f, Temper, at.Blink);
        pen.Stroke(Shape.Svg($"M96 16Q114 20 126 2"), Cocoa, 5);
        if (Flower) pen.FlowerInHair(20, -64, 1.2f);
    }
}
