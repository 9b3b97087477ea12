/*
 * Draws things of worship with the pen that is handed in; the methods here keep nothing between
 * calls. The ground is at y 0 and heights are negative, so a thing is set down by its foot. What
 * is painted later covers what came before, so the order of the calls matters: feet, flames and
 * wings vanish behind what stands in front. ThreeCrosses reuses Cross at smaller scales.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A plain cross of wood.</summary>
    public static void Cross(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-11, -170, 22, 170, 6).Plus(Shape.Box(-54, -132, 108, 22, 6)), Clay, 5);
        pen.Stroke(Shape.Svg($"M-2 -152V-138M3 -96V-60M-36 -121H-20M22 -121H40"), Shade(Clay), 4);
    });

    /// <summary>Three small crosses far away on a hill, in the first light.</summary>
    public static void ThreeCrosses(Pen pen)
    {
        pen.Mark(Shape.Oval(0, -84, 92, 78), Glow(0.55f));
        // The crosses come before the hill, which hides their feet: the middle one stands at -56,
        // the hilltop is at -62.
        pen.At(-50, -42, 0.36f, () => Cross(pen));
        pen.At(50, -42, 0.36f, () => Cross(pen));
        pen.At(0, -56, 0.52f, () => Cross(pen));
        pen.Piece(() =>
        {
            SKPath hill = Shape.Svg($"M-130 0C-90 -30 -50 -62 0 -62C50 -62 90 -30 130 0Z");
            pen.Fill(hill, Olive, 8);
            foreach (var (x, y) in new[] { (-50f, -22f), (6f, -38f), (52f, -18f) }) pen.Mark(Shape.Oval(x, y, 12, 5), Leaf(Olive), hill);
        });
    }

    /// <summary>An altar of stones with a fire.</summary>
    public static void Altar(Pen pen)
    {
        pen.Shadow(0, 0, 72);
        // The fire starts at -72, below the slab's top at -84, so the slab painted last hides its
        // root.
        pen.At(0, -72, 0.78f, () => Flames(pen));
        pen.Piece(() => Stones(pen, Shape.Round(6, -66, 0, -60, -72, 60, -72, 66, 0), 34, 24));
        pen.Fill(Shape.Box(-72, -84, 144, 17, 7), Linen, 4);
    }

    /// <summary>The lampstand with seven lights of the temple.</summary>
    public static void SevenLights(Pen pen)
    {
        pen.Shadow(0, 0, 44);
        // These places must match the ends of the arms in the path below, which stop at -146, just
        // under the flames.
        foreach (float x in new[] { -78f, -52, -26, 0, 26, 52, 78 })
        {
            pen.Fill(Shape.Drop(x, -166, 9), Apricot, 2);
            pen.Mark(Shape.Drop(x, -163, 4.5f), Sun);
        }
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"""
                M0 -8V-146
                M-26 -146V-120Q-26 -96 0 -96Q26 -96 26 -120V-146
                M-52 -146V-116Q-52 -72 0 -72Q52 -72 52 -116V-146
                M-78 -146V-112Q-78 -48 0 -48Q78 -48 78 -112V-146
                """), 9), Straw, 2.5f);
            pen.Fill(Shape.Svg($"M-36 0Q0 -32 36 0Z"), Straw, 4);
        });
    }

    /// <summary>The golden chest that was carried on two poles.</summary>
    public static void GoldenArk(Pen pen)
    {
        pen.Shadow(0, 0, 100);
        foreach (int side in new[] { -1, 1 })                         // the wings that meet over the lid
            pen.Fill(Shape.Svg($"""
                M{side * 62} -90C{side * 70} -130 {side * 44} -156 {side * 5} -150C{side * 8} -138 {side * 16} -134 {side * 24} -134
                C{side * 18} -124 {side * 26} -116 {side * 34} -116C{side * 30} -106 {side * 34} -98 {side * 38} -90Z
                """), Sun, 6);
        // Reaches up to -94 and so covers the lower edges of the wings at -90.
        pen.Fill(Shape.Box(-72, -94, 144, 17, 7), Straw, 4);
        pen.Piece(() =>
        {
            SKPath chest = Shape.Box(-66, -80, 132, 70, 6);
            pen.Fill(chest, Sun, 7);
            foreach (float x in new[] { -42f, 0f, 42f }) pen.Stroke(Shape.Box(x - 14, -66, 28, 28, 6), Straw, 4.5f, chest);
        });
        // Painted last, the pole passes in front of the chest and stands out 64 beyond each side.
        pen.Fill(Shape.Box(-130, -32, 260, 12, 6), Clay, 3);
    }
}
