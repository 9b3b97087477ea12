/*
 * Decorates the cloth of a body that has already been outlined. DrawPattern switches on Pattern
 * and hands body along with each mark, since many marks reach beyond the cloth. Heights count down
 * from top, so the pattern moves with the shoulders. Leaves, flowers and fur share the places from
 * Scattered.
 */
namespace Art;

public sealed partial record Figure
{
    /// <summary>
    /// A Pattern without a case leaves the cloth plain.
    /// </summary>
    void DrawPattern(Pen pen, SKPath body, float top)
    {
        switch (Pattern)
        {
            case Pattern.Rainbow:
                SKColor[] colours = [Pomegranate, Sun, Lake, Apricot, Plum];
                // The strips start at -32, -17, -2, 13 and 28 and are 8 wide, so cloth shows
                // between them. The 5 must match the number of colours.
                for (int i = 0; i < 5; i++) pen.Mark(Shape.Box((i * 15 - 32) * Wide, top, 8 * Wide, 108, 0), colours[i], body);
                break;
            case Pattern.Stripes:
                for (int i = -2; i <= 2; i++) pen.Stroke(Shape.Curve(i * 12 * Wide, top, i * 15 * Wide, top + 106), Trim ?? Shade(Cloth), 6, body);
                break;
            case Pattern.Bands:
                // Gives six bands, from top + 18 to top + 108. Their ends at 60 aren't stretched
                // by Wide.
                for (float y = top + 18; y < top + 110; y += 18) pen.Stroke(Shape.Curve(-60, y, 0, y + 5, 60, y), Mix(Cloth, Trim ?? Denim, 0.5f), 6, body);
                break;
            case Pattern.Patches:
                pen.Inlay(Shape.Box(6, top + 62, 19, 17, 4), Mix(Cloth, Sand, 0.65f), body, 2);
                pen.Inlay(Shape.Box(-28, top + 74, 16, 18, 4), Mix(Cloth, Brick, 0.5f), body, 2);
                break;
            case Pattern.Leaves:
                foreach (var (x, y, turn) in Scattered(top))
                {
                    // SinCos returns the sine first, so up is the y part and aside the x part of
                    // the leaf's direction.
                    var (up, aside) = MathF.SinCos(float.DegreesToRadians(turn));
                    (up, aside) = (11 * up, 11 * aside);
                    // Two curves join the tips, with control points at right angles to the leaf's
                    // length. At turn 0 the tips lie 11 left and right of x and each side bulges
                    // by 5.5, so the leaf is 22 long and 11 wide.
                    pen.Mark(Shape.Svg($"M{x - aside} {y - up}Q{x + up} {y - aside} {x + aside} {y + up}Q{x - up} {y + aside} {x - aside} {y - up}Z"), Leaf(Cloth), body);
                }
                break;
            case Pattern.Flowers:
                foreach (var (x, y, _) in Scattered(top))
                {
                    pen.Mark(Shape.Fluff(x, y, 6, 6, 5), Milk, body);
                    pen.Mark(Shape.Oval(x, y, 3, 3), Sun, body);
                }
                break;
            case Pattern.Fur:
                foreach (var (x, y, _) in Scattered(top)) pen.Stroke(Shape.Curve(x - 4, y - 5, x, y + 5, x + 4, y - 5), Shade(Shade(Cloth)), 3.6f, body);
                break;
        }
    }

    /// <summary>Places for small marks, spread over the cloth.</summary>
    static IEnumerable<(float X, float Y, float Turn)> Scattered(float top) =>
    [
        (-18, top + 30, 40), (14, top + 34, -30), (-20, top + 74, -20), (4, top + 78, 50),
        (24, top + 72, 10), (-8, top + 48, 20), (-28, top + 92, 60), (14, top + 94, -40),
    ];
}
