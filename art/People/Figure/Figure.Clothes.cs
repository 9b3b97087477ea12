/*
 * Draws the outer garments as paths measured mostly from the figure's top and hem heights, where
 * smaller y is higher up. Wrap and apron are handed the body outline, because parts of them reach
 * past it; scarf, cloak and wings take no outline and hang free.
 */
namespace Art;

// What is worn over the robe.
public sealed partial record Figure
{
    /// <summary>
    /// At wide 1 and hem -14 the right edge runs down x = 42 to -36; with overKnee it goes out to
    /// 60 and down to 2, so that the cloth covers the knee on that side.
    /// </summary>
    static void DrawWrap(Pen pen, SKPath body, float top, float hem, float wide, SKColor colour, bool overKnee) => pen.Inlay(Shape.Svg($"""
        M{-34 * wide} {top - 8} L{-2 * wide} {top - 8} C{4 * wide} {top + 24} {20 * wide} {top + 50} {42 * wide} {top + 62}
        H{(overKnee ? 60 : 42) * wide} V{(overKnee ? 2 : hem - 22)} C{20 * wide} {hem - 26} {-16 * wide} {top + 70} {-34 * wide} {top + 24} Z
        """), colour, body, 7);

    static void DrawApron(Pen pen, SKPath body, float top, float hem, SKColor colour)
    {
        pen.Inlay(Shape.Svg($"""
            M-15 {top + 16}H15L17 {top + 50}Q28 {hem - 20} 25 {hem - 10}
            Q0 {hem - 2} -25 {hem - 10}Q-28 {hem - 20} -17 {top + 50}Z
            """), colour, body, 5);
        pen.Stroke(Shape.Curve(-40, top + 51, 0, top + 56, 40, top + 51), Shade(colour), 4.5f, body);
    }

    static void DrawScarf(Pen pen, float top, SKColor colour) => pen.Piece(() =>
    {
        // Tail before loop, so the loop hides where the tail begins.
        pen.Fill(Shape.Svg($"M10 {top + 16}C20 {top + 30} 24 {top + 44} 22 {top + 58}L7 {top + 60}C8 {top + 44} 4 {top + 30} -2 {top + 20}Z"), colour, 4);
        pen.Fill(Shape.Svg($"""
            M-29 {top + 4}Q0 {top + 22} 29 {top + 4}Q34 {top + 14} 28 {top + 20}
            Q0 {top + 36} -28 {top + 20}Q-34 {top + 14} -29 {top + 4}Z
            """), colour, 5);
    });

    void DrawCloak(Pen pen, Pose pose, SKColor colour)
    {
        // Drift pulls the lower edge left only beyond Turn 0.28, reaching about -10 at Turn 1.
        float top = -112 + pose.Bob, w = Wide, drift = -14 * MathF.Max(0, pose.Turn - 0.28f);
        pen.Fill(Shape.Svg($"""
            M{-24 * w} {top} C{-44 * w} {top + 22} {-50 * w + drift} -40 {-48 * w + drift} -16 Q{-20 + drift} -6 {drift} -12
            Q{20 + drift} -6 {48 * w + drift} -16 C{50 * w} -40 {44 * w} {top + 22} {24 * w} {top} Z
            """), colour, 8);
    }

    static void DrawWings(Pen pen, Pose pose, SKColor colour)
    {
        // The path is drawn for the right side, and flip mirrors it for the left.
        foreach (int side in new[] { -1, 1 })
            pen.At(side * 14, Shoulders + 20 + pose.Bob, 1, () => pen.Piece(() =>
            {
                SKPath wing = Shape.Svg($"M0 0C10 -30 40 -52 78 -50Q92 -48 88 -34Q90 -16 76 -10Q78 8 62 12Q60 28 44 28C24 32 6 20 0 0Z");
                pen.Fill(wing, colour, 7);
                pen.Stroke(Shape.Curve(22, -6, 48, -22, 84, -32), Shade(colour), 4, wing);
                pen.Stroke(Shape.Curve(22, 8, 46, -2, 74, -9), Shade(colour), 4, wing);
            }), flip: side < 0);
    }
}
