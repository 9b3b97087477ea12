/*
 * Draws single plants with the foot at the origin and negative y upward; a caller sets place and
 * size through the pen, as Land.Grow does with Put. Rounded crowns are shaded in two marks: the
 * outline in a darker mix, then the same path moved up and left in the plain colour, kept within
 * the first, so that a dark rim stays at the lower right. Later marks cover earlier ones, so the
 * order of calls is the order of depth, and GroundShade comes first where it is used. Nothing is
 * kept between calls.
 */
namespace Art;

/// <summary>What grows in backgrounds. The ground is at 0; colours come from the place where it stands.</summary>
public static class Growth
{
    public static void Tree(Pen pen, SKColor colour)
    {
        GroundShade(pen, colour, 40);
        // The trunk ends at -50, inside the crown that is marked after it, so its flat top doesn't
        // show.
        pen.Mark(Shape.Round(3, -7, 0, -5, -50, 5, -50, 7, 0), Mix(Chestnut, colour, 0.2f));
        SKPath crown = Shape.Fluff(0, -74, 36, 34, 8);
        pen.Mark(crown, Mix(colour, Shade(colour), 0.7f));
        pen.Mark(crown.Move(-8, -8), colour, crown);
        pen.Mark(Shape.Fluff(-14, -88, 17, 14, 6), Leaf(colour), crown);
    }

    /// <summary>A tree whose crown hangs full of fruit.</summary>
    public static void FruitTree(Pen pen, SKColor colour, SKColor fruit)
    {
        // The tree goes first, or its crown would hide the fruit. The spots are fixed and not
        // bound to the crown, so they must be moved by hand if the crown in Tree changes its place
        // or size.
        Tree(pen, colour);
        foreach (var (x, y) in new[] { (-20f, -62f), (4f, -94f), (20f, -72f), (-2f, -68f), (12f, -50f), (-24f, -84f) }) pen.Mark(Shape.Oval(x, y, 4.6f, 4.6f), fruit);
    }

    public static void Cypress(Pen pen, SKColor colour)
    {
        GroundShade(pen, colour, 24);
        // T mirrors the control point of the curve before it: (16, 0) becomes (-16, 0), which
        // makes the rounded foot the same on both sides.
        SKPath crown = Shape.Svg($"M0 -150C22 -110 30 -60 22 -20Q16 0 0 0T-22 -20C-30 -60 -22 -110 0 -150Z");
        pen.Mark(crown, Mix(colour, Shade(colour), 0.6f));
        pen.Mark(crown.Move(-9, -4), colour, crown);
    }

    /// <summary>150 high.</summary>
    public static void Palm(Pen pen, SKColor colour)
    {
        GroundShade(pen, colour, 30);
        // The trunk ends at (14, -112), where each leaf below starts and ends; move them together.
        SKPath trunk = Shape.Limb(0, -4, -4, -60, 14, -112, 15, 9);
        SKColor bark = Mix(Clay, colour, 0.25f);
        pen.Mark(trunk, bark);
        // Six rings, 16 apart, from about -14 up to -98. They are drawn wider than the trunk and
        // cut off at its edge.
        for (int i = 0; i < 6; i++) pen.Stroke(Shape.Curve(-12, -14 - i * 16, 14, -18 - i * 16), Mix(bark, Shade(bark), 0.8f), 3.4f, trunk);
        // x and y are the tip of a leaf, bend is the height its curve is pulled to, and tone 0
        // takes the dark mix, 1 the leaf colour.
        foreach (var (x, y, bend, tone) in new[]
        {
            (-58f, -96f, -140f, 0f), (82f, -92f, -140f, 0f), (-40f, -136f, -150f, 1f), (70f, -134f, -152f, 1f),
            (-22f, -72f, -124f, 1f), (50f, -70f, -122f, 0f),
        })
        {
            SKPath leaf = Shape.Build(b =>
            {
                b.MoveTo(14, -112);
                // Out to the tip and back with control points halfway across and 32 apart in
                // height, which makes the leaf half of that, 16, thick in the middle. For the
                // first leaf they lie at (-22, -152) and (-22, -120), and its middle runs from
                // -128 to -112.
                b.QuadTo((x + 14) / 2, bend - 12, x, y);
                b.QuadTo((x + 14) / 2, bend + 20, 14, -112);
                b.Close();
            });
            pen.Mark(leaf, tone == 0 ? Mix(colour, Shade(colour), 0.5f) : Leaf(colour));
        }
        // Marked last, so that the fruit covers the point where the leaves meet.
        pen.Mark(Shape.Oval(10, -108, 5, 5).Plus(Shape.Oval(19, -107, 5, 5)), Mix(Brick, colour, 0.2f));
    }

    /// <summary>A flat umbrella of thorns, as on the edge of deserts.</summary>
    public static void Acacia(Pen pen, SKColor colour)
    {
        GroundShade(pen, colour, 46);
        SKColor bark = Mix(Chestnut, colour, 0.25f);
        // Two strokes in one path: the trunk with its left bough, and a right bough that starts on
        // the trunk at -48. Both tips reach -84, a little above the crown's lower edge, so the
        // crown hides them.
        pen.Stroke(Shape.Svg($"M0 0C-2 -30 6 -40 -4 -58L-26 -84M0 -48L22 -84"), bark, 9);
        SKPath crown = Shape.Svg($"M-64 -84C-70 -100 -48 -106 -40 -102C-34 -118 -4 -120 4 -110C18 -122 48 -114 48 -102C66 -104 70 -88 62 -82Q0 -72 -64 -84Z");
        pen.Mark(crown, Mix(colour, Shade(colour), 0.6f));
        pen.Mark(crown.Move(-6, -7), colour, crown);
    }

    /// <summary>An old olive tree with a split trunk.</summary>
    public static void OliveTree(Pen pen, SKColor colour)
    {
        GroundShade(pen, colour, 46);
        SKColor bark = Mix(Chestnut, colour, 0.3f);
        pen.Mark(Shape.Svg($"M-20 2C-12 -14 -16 -30 -34 -54L-22 -60C-10 -46 -2 -44 2 -62L12 -60C10 -44 16 -44 30 -58L38 -48C20 -32 14 -16 22 2Z"), bark);
        // Each crown gets its three marks before the next begins. The middle one comes last and so
        // lies over the inner edges of the other two.
        foreach (var (x, y, wide, high) in new[] { (-36f, -70f, 30f, 22f), (36f, -68f, 30f, 21f), (0f, -88f, 38f, 26f) })
        {
            SKPath crown = Shape.Fluff(x, y, wide, high, 8);
            pen.Mark(crown, Mix(colour, Shade(colour), 0.6f));
            pen.Mark(crown.Move(-6, -6), colour, crown);
            pen.Mark(Shape.Oval(x - 10, y - 8, 9, 5), Leaf(colour));
        }
    }

    public static void Bush(Pen pen, SKColor colour)
    {
        // The outline closes along y = 0, so the bush sits flat on the ground.
        SKPath bush = Shape.Svg($"M-78 0C-96 -20 -80 -46 -58 -44C-54 -72 -14 -82 2 -62C22 -82 58 -66 56 -42C82 -46 94 -16 78 0Z");
        pen.Mark(bush, Mix(colour, Shade(colour), 0.55f));
        pen.Mark(bush.Move(-9, -4), colour, bush);
        foreach (var (x, y) in new[] { (-46f, -32f), (-6f, -50f), (34f, -34f), (-16f, -18f) }) pen.Mark(Shape.Oval(x, y, 9, 5), Leaf(colour));
    }

    /// <summary>
    /// Land.Grow hands this method and Flower to Put as they are, so both must keep the same
    /// parameters.
    /// </summary>
    public static void Tuft(Pen pen, SKColor colour) =>
        pen.Mark(Shape.Svg($"M-16 0C-18 -10 -22 -16 -28 -20C-16 -20 -10 -12 -8 -4C-8 -16 -6 -26 0 -34C6 -26 6 -14 6 -4C10 -14 18 -20 28 -18C20 -14 16 -8 16 0Z"), colour);

    public static void Flower(Pen pen, SKColor colour)
    {
        // The stem ends at -26, under the blossom centred at -30. Only the petals take the given
        // colour.
        pen.Stroke(Shape.Curve(0, 0, 1, -14, 0, -26), Olive, 5);
        pen.Draw(Badge.Flower, 0, -30, 15, colour);
        pen.Mark(Shape.Oval(0, -30, 5.5f, 5.5f), Sun);
    }

    public static void Lily(Pen pen, SKColor colour)
    {
        pen.Stroke(Shape.Curve(0, 0, 2, -20, 0, -40), Olive, 5);
        pen.Mark(Shape.Svg($"M0 -6C-12 -10 -18 -20 -18 -30C-8 -26 -2 -18 0 -6Z"), Olive);
        // Blossom and inner petal both start at (0, -36), while the stem goes on to -40 and so
        // ends hidden behind them.
        pen.Mark(Shape.Svg($"M0 -36C-12 -42 -18 -56 -16 -66L-6 -56L0 -68L6 -56L16 -66C18 -56 12 -42 0 -36Z"), colour);
        pen.Mark(Shape.Svg($"M0 -36C-5 -44 -5 -54 0 -62C5 -54 5 -44 0 -36Z"), Mix(colour, Shade(colour), 0.35f));
    }

    /// <summary>A bulrush with its leaf, 130 high.</summary>
    public static void Reed(Pen pen, SKColor colour)
    {
        pen.Stroke(Shape.Curve(0, 2, 4, -60, 14, -118), Mix(colour, Shade(colour), 0.5f), 7);
        // The head runs from -98 to -128 and is 15 broad against 7 for the stalk, so it covers the
        // stalk's tip at -118.
        pen.Stroke(Shape.Curve(12, -98, 15, -128), Mix(Chestnut, colour, 0.15f), 15);
        pen.Mark(Shape.Svg($"M-6 2C-14 -40 -20 -66 -36 -78C-12 -74 4 -40 6 2Z"), colour);
    }

    /// <summary>A few ears of corn that lean in the wind.</summary>
    public static void Wheat(Pen pen, SKColor colour)
    {
        foreach (var (x, lean, height) in new[] { (-16f, -8f, 52f), (-4f, 2f, 66f), (9f, 8f, 58f), (20f, 16f, 48f) })
        {
            // At half height the stalk has only 0.3 of its lean, so it bends more toward the top.
            // The first goes from (-16, 2) through (-18.4, -26) to (-24, -52).
            pen.Stroke(Shape.Curve(x, 2, x + lean * 0.3f, -height / 2, x + lean, -height), Mix(colour, Shade(colour), 0.5f), 3.6f);
            // Grains alternate 3.5 to the left and right of the tip and climb by 6; those on the
            // right are the lighter ones.
            for (int i = 0; i < 4; i++) pen.Mark(Shape.Oval(x + lean + i % 2 * 7 - 3.5f, -height - i * 6, 4.4f, 6), i % 2 == 0 ? colour : Light(colour));
        }
    }

    /// <summary>A vine on its pole, with grapes.</summary>
    public static void Vine(Pen pen, SKColor colour)
    {
        GroundShade(pen, colour, 26);
        pen.Stroke(Shape.Curve(0, 0, 0, -86), Mix(Clay, colour, 0.15f), 7);
        // Drawn after the pole, so that the stem winds in front of it.
        pen.Stroke(Shape.Svg($"M4 0C-14 -24 14 -36 -4 -60"), Mix(Chestnut, colour, 0.15f), 6);
        SKPath leaves = Shape.Fluff(0, -62, 34, 24, 8);
        pen.Mark(leaves, Mix(colour, Shade(colour), 0.6f));
        pen.Mark(leaves.Move(-6, -6), colour, leaves);
        // Only the centre of a bunch changes side, at -18 or 18; the five grapes keep the same
        // arrangement in both.
        foreach (int side in new[] { -1, 1 })
            foreach (var (x, y) in new[] { (-5f, 0f), (5f, 0f), (0f, 7f), (0f, -3f), (-1f, 14f) }) pen.Mark(Shape.Oval(side * 18 + x, -46 + y, 5, 5), Mix(Plum, colour, 0.12f));
    }

    /// <summary>Long weed that waves under water, 150 high.</summary>
    public static void Seaweed(Pen pen, SKColor colour)
    {
        foreach (var (x, height, bend) in new[] { (-14f, 96f, -20f), (2f, 150f, 22f), (16f, 112f, 28f) })
        {
            // The bend pulls one way at 0.35 of the height and the other way at 0.6, which gives
            // the blade its S. For x 2, height 150 and bend 22 the left edge starts at (-5, 4), is
            // pulled to (-27, -52.5) and (17, -90), and ends at the tip (2, -150).
            SKPath blade = Shape.Svg($"""
                M{x - 7} 4C{x - 7 - bend} {-height * 0.35f} {x - 7 + bend} {-height * 0.6f} {x} {-height}
                C{x + 12 + bend} {-height * 0.6f} {x + 10 - bend} {-height * 0.35f} {x + 7} 4Z
                """);
            // The colour goes by the foot's place: 16 is dark, 2 takes the leaf colour, -14 the
            // plain one.
            pen.Mark(blade, x > 10 ? Mix(colour, Shade(colour), 0.5f) : x > 0 ? Leaf(colour) : colour);
        }
    }

    /// <summary>A branch of coral, 90 high.</summary>
    public static void Reef(Pen pen, SKColor colour)
    {
        pen.Stroke(Shape.Svg($"M0 4V-40M0 -18C-24 -20 -30 -34 -30 -56M0 -30C22 -32 28 -46 26 -74M0 -36C-4 -60 -8 -68 -6 -88M26 -50C40 -54 44 -62 44 -70"), Mix(colour, Shade(colour), 0.45f), 15);
        // The same branches again, about 3 to the left and 9 broad over 15. On the upright stem
        // the left edges meet at -7.5, and 6 of the dark stays at the right. A branch changed in
        // one path must change in the other.
        pen.Stroke(Shape.Svg($"M-3 2V-40M-3 -20C-26 -22 -33 -36 -33 -56M-3 -32C18 -34 25 -48 23 -74M-3 -38C-7 -60 -11 -68 -9 -88M24 -52C36 -56 41 -62 41 -70"), colour, 9);
    }

    public static void WaterLily(Pen pen, SKColor colour)
    {
        pen.Mark(Shape.Oval(0, 0, 34, 9), Mix(Olive, Lake, 0.2f));
        pen.Mark(Shape.Oval(-3, -2, 30, 6.5f), Leaf(Mix(Olive, Lake, 0.2f)));
        // The outer petals lean 34 degrees away from the middle; the upright one comes last,
        // lighter and in front.
        foreach (var (x, turn) in new[] { (-9f, -34f), (9f, 34f), (0f, 0f) })
            pen.At(x * 0.6f, -4, 1, () => pen.Mark(Shape.Svg($"M0 0C-9 -8 -7 -18 0 -24C7 -18 9 -8 0 0Z"), turn == 0 ? Light(colour) : colour), turn);
    }

    /// <summary>
    /// Width is half the breadth of the oval, and the height follows from it: 40 gives 7.2. It must
    /// be marked before the plant, or it would darken the foot.
    /// </summary>
    static void GroundShade(Pen pen, SKColor colour, float width) => pen.Mark(Shape.Oval(0, 2, width, width * 0.18f), Clear(Shade(colour), 0.5f));
}
