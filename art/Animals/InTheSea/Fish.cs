/*
 * Draws a fish facing right: fins first, then the body over their roots, the belly, the pattern,
 * and last the side fin and face. DrawScales puts the pattern inside the body's outline, chosen by
 * Scales. One tail value drives the tail fin and, more weakly, the side fin.
 */
namespace Art;

/// <summary>
/// Stripes comes first and is therefore the default, which a fish such as OrangeFish gets by
/// setting nothing. Another value put first would change it.
/// </summary>
public enum Scales { Stripes, Dots, Waves, Half, Plain }

/// <summary>A fish, 150 long. Each colour has a pattern of its own, for children who see colours differently.</summary>
public sealed record Fish(SKColor Colour) : Animal
{
    public Scales Scales { get; init; }

    protected override void DrawBody(Pen pen, Moment at)
    {
        float tail = at.Swing(9);
        SKColor fins = Light(Colour);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"""
                M-44 0C-62 -10 -74 {tail - 36} -88 {tail - 30}C-96 {tail - 16} -84 {tail - 8} -82 {tail}
                C-84 {tail + 8} -96 {tail + 16} -88 {tail + 30}C-74 {tail + 36} -62 10 -44 0Z
                """), fins, 5);
            pen.Fill(Shape.Svg($"M-24 -28C-14 -56 18 -54 24 -30Z"), fins, 4);
            SKPath body = Shape.Blob(-58, 0, -38, -25, 2, -38, 42, -27, 62, 2, 42, 28, 2, 36, -38, 24);
            pen.Fill(body, Colour, 10);
            pen.Inlay(Shape.Svg($"M-70 10Q0 34 70 8V60H-70Z"), Linen, body, 7);
            // The pattern goes on after the belly, so it also shows where it crosses the pale
            // part.
            DrawScales(pen, body);
        });
        // The side fin takes 0.4 of the tail's movement, so a tail value of 9 shifts its tip by
        // 3.6, while its root at 0, 6 stays fixed.
        pen.Fill(Shape.Svg($"M0 6C-8 {20 + tail * 0.4f} -24 {24 + tail * 0.4f} -26 {16 + tail * 0.4f}C-24 8 -12 0 0 6Z"), fins, 3);
        pen.Cheek(32, 10, 8);
        pen.Eye(34, -7, 7.4f, Temper, at.Blink);
        pen.Mouth(51.5f, 9, 13, Temper, 4);
        if (Flower) pen.FlowerInHair(18, -36);
    }

    /// <summary>
    /// The marks run past the body on purpose, as the first stripe does by starting at y -44, and
    /// body is passed along to bound them. Plain has no case and so draws nothing.
    /// </summary>
    void DrawScales(Pen pen, SKPath body)
    {
        SKColor pale = Light(Colour);
        switch (Scales)
        {
            case Scales.Stripes:
                foreach (float x in new[] { -30f, -8f }) pen.Stroke(Shape.Curve(x, -44, x + 8, -12, x, 12), pale, 9, body);
                break;
            case Scales.Dots:
                foreach (var (x, y) in new[] { (-38f, -6f), (-22f, -18f), (-18f, 4f), (-2f, -24f), (2f, -6f), (14f, -20f) }) pen.Mark(Shape.Oval(x, y, 5, 5), pale, body);
                break;
            case Scales.Waves:
                foreach (var (x, y) in new[] { (-30f, -12f), (-10f, -12f), (10f, -12f), (-20f, 2f), (0f, 2f), (-20f, -25f), (0f, -25f) })
                    pen.Stroke(Shape.Arc(x - 8, y, x, y + 11, x + 8, y), pale, 4, body);
                break;
            case Scales.Half: pen.Mark(Shape.Blob(-70, -50, -20, -50, -8, 0, -20, 50, -70, 50), Mix(Colour, Apricot, 0.7f), body); break;
        }
    }
}
