/*
 * Draws stones, sand, holes, wood and bricks, mostly resting on y 0 with negative y going up.
 * Later shapes cover earlier ones, so the statements run from the back to the front. Rock,
 * Mountain, FiveStones and RoundStone share the colour rock and mix their own tones from it, so a
 * change to it shows in all four. Bricks and PlankPile repeat one simple piece at several places
 * through pen.At.
 */
namespace Art;

public static partial class Things
{
    public static void Rock(Pen pen)
    {
        pen.Shadow(0, 0, 58);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(14, -52, 2, -44, -40, -8, -60, 36, -46, 54, 2), rock, 9);
            pen.Mark(Shape.Round(5, -30, -34, -8, -48, 6, -42, -16, -24), Light(rock));
        });
    }

    /// <summary>With snow on its top.</summary>
    public static void Mountain(Pen pen)
    {
        pen.Shadow(0, 0, 112);
        pen.Piece(() =>
        {
            SKPath mountain = Shape.Round(9, -112, 0, -34, -128, -16, -152, 4, -152, 34, -98, 50, -110, 64, -108, 114, 0);
            pen.Fill(mountain, Mix(rock, Heather, 0.35f), 9);
            // The snow starts at y -176, above the peak at -152, and is given the mountain as its
            // bounds, so only its jagged lower edge needs exact points.
            pen.Mark(Shape.Svg($"M-80 -176H40V-104L24 -118L10 -96L-10 -116L-28 -94L-60 -110Z"), Milk, mountain);
            pen.Stroke(Shape.Svg($"M34 -98L52 -60"), Heather, 5, mountain);
        });
    }

    /// <summary>What a beach is full of.</summary>
    public static void SandCastle(Pen pen)
    {
        pen.Shadow(0, 0, 92);
        Rod(pen, $"M0 -112V-150", Chestnut, 5);
        pen.Fill(Shape.Round(3, 2, -152, 34, -140, 2, -128), Coral, 3);
        pen.Piece(() =>
        {
            // Each tower is a single outline with a notch 12 deep in the middle third of its top.
            // At width 46 the notch runs from about x -7.7 to 7.7. The side towers come after the
            // middle one and overlap it.
            foreach (var (x, width, high) in new[] { (0f, 46f, 118f), (-46f, 40f, 84f), (46f, 40f, 84f) })
                pen.Fill(Shape.Round(4,
                    x - width / 2 - 5, -20, x - width / 2, -high, x - width / 6, -high, x - width / 6, -high + 12,
                    x + width / 6, -high + 12, x + width / 6, -high, x + width / 2, -high, x + width / 2 + 5, -20), Sand, 6);
            // Drawn after the towers, because it has to hide their lower ends at y -20.
            SKPath heap = Shape.Svg($"M-92 0C-80 -34 -40 -40 0 -40S80 -34 92 0Z");
            pen.Fill(heap, Mix(Sand, Straw, 0.4f), 7);
            foreach (var (x, y) in new[] { (-54f, -12f), (-26f, -24f), (30f, -26f), (58f, -12f) }) pen.Mark(Shape.Oval(x, y, 4, 3), Clay);
        });
        pen.Mark(Shape.Svg($"M-12 -38V-58C-12 -74 12 -74 12 -58V-38Z"), Clay);
    }

    /// <summary>Five smooth stones from the brook.</summary>
    public static void FiveStones(Pen pen)
    {
        // The two stones of the back row come first, so that the three in front overlap them.
        foreach (var (x, y, w) in new[] { (-26f, -30f, 19f), (16f, -32f, 20f), (-44f, -11f, 19f), (-4f, -10f, 21f), (36f, -11f, 18f) })
        {
            pen.Fill(Shape.Oval(x, y, w, w * 0.66f), Mix(rock, Heather, 0.35f), 4);
            pen.Mark(Shape.Oval(x - 6, y - 5, 4.5f, 2.6f), Light(rock));
        }
    }

    public static void RoundStone(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Oval(0, -52, 53, 53), Mix(rock, Sand, 0.5f), 9);
        pen.Stroke(Shape.Oval(0, -52, 33, 33), Light(rock), 5);
    });

    /// <summary>Has rolled down a hill: dark, bumpy and cracked, so nobody takes it for something to collect.</summary>
    public static void Boulder(Pen pen)
    {
        // The crack colour is mixed from the stone's own dark tone, so it stays darker than the
        // stone when that tone changes.
        SKColor dark = Mix(Cocoa, Linen, 0.4f), crack = Mix(dark, Cocoa, 0.7f);
        pen.Piece(() =>
        {
            SKPath stone = Shape.Blob(-56, -44, -40, -92, 4, -106, 46, -88, 56, -46, 34, -6, -10, 0, -44, -12);
            pen.Fill(stone, dark, 9);
            pen.Mark(Shape.Blob(-40, -54, -26, -84, 4, -92, 16, -74, -8, -62, -22, -40), Mix(dark, Linen, 0.3f), stone);
            pen.Stroke(Shape.Svg($"M50 -62L24 -52L30 -32L12 -18"), crack, 6, stone);
            pen.Stroke(Shape.Svg($"M-30 -8L-22 -26L-34 -34"), crack, 6, stone);
        });
    }

    /// <summary>A hole in the ground.</summary>
    public static void Hole(Pen pen)
    {
        pen.Fill(Shape.Oval(0, 0, 66, 19), Clay, 0);
        // Sits 3 lower than the rim and is smaller, so 9 of the rim shows at the back and only 3
        // in front, which gives the hole its depth.
        pen.Mark(Shape.Oval(0, 3, 54, 13), Mix(Cocoa, Chestnut, 0.3f));
    }

    public static void Log(Pen pen) => pen.Piece(() =>
    {
        SKPath log = Shape.Box(-74, -40, 148, 40, 18);
        pen.Fill(log, Chestnut, 7);
        foreach (var (x, y, w) in new[] { (-50f, -28f, 44f), (-20f, -12f, 50f) }) pen.Stroke(Shape.Curve(x, y, x + w, y), Shade(Chestnut), 4.5f, log);
        // The cut end covers the log's right edge and the ends of the bark lines, so it is drawn
        // after them.
        pen.Fill(Shape.Oval(60, -20, 15, 20), Sand, 4);
        pen.Stroke(Shape.Oval(60, -20, 6.5f, 9), Clay, 3.6f);
    });

    /// <summary>Bricks laid to a small wall.</summary>
    public static void Bricks(Pen pen)
    {
        pen.Shadow(0, 0, 70);
        // The lower bricks cover x -62 to 0 and 2 to 64. The upper one starts at -30, over the
        // joint, and its bottom, -54 + 27, meets their top at -27.
        foreach (var (x, y) in new[] { (-62f, -27f), (2f, -27f), (-30f, -54f) }) pen.At(x, y, 1, () => SingleBrick(pen));
    }

    /// <summary>
    /// The origin is the brick's top left corner, not the middle of its foot, so the places in
    /// Bricks are corners.
    /// </summary>
    static void SingleBrick(Pen pen)
    {
        pen.Fill(Shape.Box(0, 0, 62, 27, 6), Mix(Coral, Clay, 0.5f), 5);
        pen.Mark(Shape.Box(10, 7, 18, 5, 2.5f), Light(Coral));
    }

    public static void PlankPile(Pen pen)
    {
        pen.Shadow(0, 0, 92);
        // From the lowest plank up, each 18 thick around its own y. That y also picks the colour:
        // only the plank at -28 is Clay, so moving it means changing the comparison below too.
        foreach (var (x, y, turn) in new[] { (0f, -10f, 0f), (4f, -28f, 2f), (-4f, -47f, -4f) })
            pen.At(x, y, 1, () => pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-90, -9, 180, 18, 5), y == -28 ? Clay : Straw, 4);
                pen.Stroke(Shape.Curve(-60, 0, 20, 0), Shade(Straw), 3.6f);
            }), turn);
    }
}
