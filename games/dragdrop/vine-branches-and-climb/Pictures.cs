/*
 * Draws the pictures that the scenes share, from code, once, when the class is first used.
 * DrawBranch paints a branch from its kind and health; Branches calls it for each pair and keeps
 * the results in a table, from which Branch, Shapes and the ready-made branch pictures read. Wall
 * and Trunk are made to the same height, so that stretches of the tower can be stacked. Static
 * fields are filled from top to bottom, so a picture that uses another must stand below it.
 */
namespace Kelmo.Games.Videira1;

/// <summary>How a branch looks.</summary>
enum Health { Loose, Green, Withered }

/// <summary>Branches, trunk, walls.</summary>
static class Pictures
{
    /// <summary>Each has a shape of its own: a bunch of grapes, a fork, a curl, flowers.</summary>
    public const int Kinds = 4;

    /// <summary>
    /// Tower.Pixel is a stretch divided by this height, so one wall covers ten units. The rows and
    /// stones in Wall are counted for these sizes too: change them together.
    /// </summary>
    public const float WallWidth = 640, WallHeight = 1280;

    /// <summary>From the middle of a branch to where it was broken off.</summary>
    public const float HalfBranch = 146;

    /// <summary>The one with the grapes, without them.</summary>
    const int Bare = -1;

    /// <summary>
    /// Must stay above Shapes, DryBranch and GrapeBranch, which read the table while they are being
    /// initialised.
    /// </summary>
    static readonly Picture[,] branches = Branches();

    /// <summary>Where a branch is missing: it can still be seen there, pale and with a golden edge.</summary>
    public static readonly Picture[] Shapes = [.. Enumerable.Range(0, Kinds).Select(kind => Pen.Draw(pen =>
    {
        // Taken from the green branch, so the gap has the outline of what will grow there.
        Picture whole = branches[kind, (int)Health.Green];
        // The golden shape with its rim goes down first; the pale branch then covers its middle
        // and leaves the edge.
        Ui.Silhouette(whole, Sun, rim: 9, Sun).Draw(pen.Canvas);
        Ui.Hazy(whole, Mix(Linen, Milk, 0.6f), 0.7f).Draw(pen.Canvas);
    }))];

    public static readonly Picture
        /// <summary>The vineyards that one sees from the tower.</summary>
        Beside = Land.Around(land =>
        {
            // Painted from far to near: sky, clouds, hills, then the rows of vines, since what
            // comes later covers what is there.
            land.DaySky();
            land.Clouds(Milk, (230, 240, 1.4f), (560, 420, 0.8f), (100, 520, 0.7f), (1760, 300, 1), (2080, 190, 1.5f), (1990, 480, 0.8f));
            land.Hill(Mix(Lilac, Sky, 0.55f), 700, 640, 700, 660, 650, 710, 640, 700);
            land.Hill(Mix(Mint, Lake, 0.2f), 760, 790, 740, 780, 750, 780, 740);
            land.Put(pen => Buildings.House(pen, Milk, Coral), (300, 800, 0.8f), (1930, 800, 0.8f));
            land.Put(Growth.Cypress, Cypress, (220, 806, 0.8f), (2010, 804, 0.75f));
            land.Hill(Mix(Meadow, Mint, 0.45f), 840, 800, 850, 820, 840, 800);
            // Two rows of 17 vines, from x = 60 to 2204. The nearer one, at 1080, is larger and
            // greener.
            foreach (float y in new[] { 930f, 1080 })
            {
                // Each strip of ground is laid before its own vines, so they stand on it.
                land.Hill(Mix(Meadow, Mint, y < 1000 ? 0.3f : 0.05f), y - 40, y - 56, y - 36, y - 50, y - 40);
                float size = y < 1000 ? 0.9f : 1.3f;
                for (int i = 0; i < 17; i++) land.Put(Growth.Vine, Mix(Olive, Meadow, 0.3f), (60 + i * 134, y, size));
            }
            land.Hill(Meadow, 1160, 1140, 1170, 1150, 1140, 1160);
            land.Grain();
        }),
        CoolWall = Wall(Mix(Lilac, Linen, 0.45f), Mix(Heather, Lilac, 0.5f)),
        SunnyWall = Wall(Mix(Sand, Linen, 0.45f), Mix(Straw, Clay, 0.35f)),
        Parapet = Pen.Draw(pen =>
        {
            // Five blocks, from -340 to 240 + 100 = 340, even on both sides.
            for (int i = 0; i < 5; i++) pen.Fill(Shape.Box(-340 + i * 145, -70, 100, 90, 10), Mix(Sand, Linen, 0.3f), 8);
            // Comes after the blocks, which reach down to 20, and so covers their lower ends.
            pen.Fill(Shape.Box(-345, 0, 690, 46, 10), Mix(Straw, Linen, 0.35f), 8);
        }),
        /// <summary>As high as the wall, and cut off straight: one stretch grows out of the other without a joint.</summary>
        Trunk = Pen.Draw(pen =>
        {
            // Clips the wood one pixel beyond the wall above and below, so that no gap shows
            // between stretches.
            pen.Inside(Shape.Box(-WallWidth / 2, -WallHeight / 2 - 1, WallWidth, WallHeight + 2, 0), () =>
            {
                // The line runs on past the clip at both ends and crosses -640 and 640 at the same
                // x and slope. That is what lets stretches join; keep it when changing the curve.
                SKPath wood = Shape.Tube(Shape.Svg($"M-13 -700L0 -640C24 -530 24 -430 0 -320S-24 -110 0 0S24 210 0 320S-24 530 0 640L13 700"), 46);
                pen.Fill(wood, Chestnut, 9);
                pen.Stroke(Shape.Svg($"M-19 -700L-6 -640C16 -530 16 -430 -6 -320S-30 -110 -6 0S16 210 -6 320S-30 530 -6 640L7 700"), Light(Chestnut), 6, wood);
            });
            foreach (var (x, y, turn) in new[] { (54f, -470f, 60f), (-52f, -150f, -70f), (56f, 170f, 80f), (-56f, 470f, -50f) })
                pen.At(x, y, 1.7f, () => Things.VineLeaf(pen), turn);
        }),
        /// <summary>Before the tower, up to 100 above its foot.</summary>
        Grass = Pen.Draw(pen =>
        {
            SKPath ground = Shape.Svg($"M-420 -96Q-200 -128 0 -108T420 -92V20H-420Z");
            pen.Fill(ground, Mix(Meadow, Mint, 0.2f), 8);
            foreach (var (x, y) in new[] { (-300f, -50f), (-120f, -30f), (60f, -66f), (290f, -40f) }) pen.At(x, y, 0.5f, () => Things.Flower(pen, Milk));
        }),
        /// <summary>The earth from which the vine grows.</summary>
        Mound = Pen.Draw(pen => pen.Fill(Shape.Blob(-110, 30, -84, -8, 0, -34, 84, -8, 110, 30, 0, 40), Mix(Clay, Chestnut, 0.4f), 8)),
        /// <summary>Goes on from the stretch below it, and ends at the parapet, one tenth below its middle.</summary>
        LastStretch = Pen.Draw(pen => pen.Inside(Shape.Box(-WallWidth / 2, WallHeight / 10, WallWidth, WallHeight * 0.4f + 1, 0), () =>
        {
            // Wall and trunk are drawn whole, but the clip keeps just the band from 128 to 641, so
            // stones and wood lie where they do on a full stretch.
            SunnyWall.Draw(pen.Canvas);
            Trunk.Draw(pen.Canvas);
        })),
        Halo = Pen.Draw(pen => pen.Glow(0, 10, 250, Sun)),
        Glow = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 190, 130), Clear(Sun, 0.35f));
            pen.Mark(Shape.Oval(0, 0, 165, 108), Clear(Sun, 0.45f));
        }),
        Scissors = Sign(Pen.Draw(pen => pen.At(0, 0, 1, () => Things.Scissors(pen), 40))),
        Grapes = Pen.Draw(pen => Things.Grapes(pen, Plum)),
        Basket = Sign(Pen.Draw(pen =>
        {
            // Before the basket, so that its front covers the lower grapes.
            pen.At(0, -30, 0.7f, () => Things.Grapes(pen, Plum));
            Things.Basket(pen);
        })),
        /// <summary>Haze before the wall's upper end: hearts and clock are read before it, whatever hangs there. Its upper edge is at 0.</summary>
        Haze = Pen.Draw(pen => pen.Gradient(Shape.Box(-400, 0, 800, 150, 0), 0, 150, Clear(Linen, 0.92f), Clear(Linen, 0.8f), Clear(Linen, 0))),
        Ledge = Pen.Draw(pen => pen.Fill(Shape.Box(-670, 0, 1340, 90, 10), Mix(Clay, Sand, 0.4f), 8)),
        DryBranch = branches[1, (int)Health.Withered],
        GrapeBranch = branches[0, (int)Health.Green],
        PickedBranch = Pen.Draw(pen => DrawBranch(pen, Bare, Health.Green)),
        Room = Pen.Draw(pen => pen.Gradient(Shape.Box(-120, -120, 240, 240, 0), -120, 120, Mix(Plum, Cocoa, 0.4f), Mix(Brick, Plum, 0.4f))),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M-34 92C-54 30 -14 -20 -34 -92"), 26), Chestnut, 7);
            pen.At(44, -36, 0.5f, () => DrawBranch(pen, 0, Health.Green));
            pen.At(-34, 86, 0.9f, () => Cast.Kiro.Draw(pen, Pose.Climb(0), shadow: false));
        });

    /// <summary>Around its middle, growing to the right, about 300 long.</summary>
    public static Picture Branch(int kind, Health health) => branches[kind, (int)health];

    /// <summary>The look of such a button on a page.</summary>
    public static Picture Card(Picture sign, SkiaSharp.SKColor colour) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-125, -92, 250, 184, 18), Milk, 8);
        pen.Mark(Shape.Box(-110, -78, 220, 156, 10), colour);
        Ui.Centred(sign, 140).Draw(pen.Canvas);
    });

    /// <summary>Fills the card of a button.</summary>
    static Picture Sign(Picture thing) => Pen.Draw(pen => Ui.Centred(thing, 120).Draw(pen.Canvas), SkiaSharp.SKRect.Create(-52, -50, 104, 100));

    static Picture[,] Branches()
    {
        // Three columns, one for each value of Health, which is used as the index: a new value
        // needs a wider table.
        var all = new Picture[Kinds, 3];
        for (int kind = 0; kind < Kinds; kind++)
            foreach (Health health in Enum.GetValues<Health>())
            {
                // A for loop has one variable for all its rounds, so the lambda gets a copy of its
                // own; the foreach variable is new each time anyway.
                int own = kind;
                all[kind, (int)health] = Pen.Draw(pen => DrawBranch(pen, own, health));
            }
        return all;
    }

    /// <summary>
    /// Kind chooses the shape, health the colours, the tilt of the leaves and whether there are
    /// petals. Bare matches none of the kind checks below, so it gives the plain wood with the
    /// leaves of kind 0 and no grapes.
    /// </summary>
    static void DrawBranch(Pen pen, int kind, Health health)
    {
        SKColor wood = health switch { Health.Green => Chestnut, Health.Loose => Mix(Chestnut, Clay, 0.5f), _ => Mix(Brick, Cocoa, 0.4f) };
        SKColor leaf = health switch { Health.Green => Meadow, Health.Loose => Mix(Meadow, Milk, 0.3f), _ => Mix(Clay, Brick, 0.5f) };
        SKColor fruit = health switch { Health.Green => Plum, Health.Loose => Mix(Plum, Lilac, 0.4f), _ => Mix(Cocoa, Mushroom, 0.4f) };
        bool isDry = health == Health.Withered;
        pen.Piece(() =>
        {
            // Starts at x = -146, the broken end that HalfBranch measures. Kind 1 stops at 80,
            // because its two twigs carry on from there; the others reach 128.
            pen.Fill(Shape.Tube(Shape.Svg($"M-146 44Q-60 46 0 4T{(kind == 1 ? 80 : 128)} -40"), 22), wood, 6);
            if (kind == 1) pen.Fill(Shape.Tube(Shape.Svg($"M10 0Q60 26 120 44M60 -32Q90 -60 124 -64"), 17), wood, 5);
            if (kind == 2) pen.Fill(Shape.Tube(Shape.Svg($"M110 -36C160 -50 150 -110 106 -100C72 -92 84 -52 112 -66"), 13), wood, 4);
        });
        if (kind == 0) pen.At(34, 112, 0.86f, () => Things.Grapes(pen, fruit));
        if (kind == 3)
            foreach (var (x, y) in new[] { (-70f, 2f), (-8f, -36f), (54f, -62f), (116f, -72f) })
            {
                // Five petals, 1.257 radians or 72 degrees apart, on a circle of 17. A dry branch
                // fails the loop's condition at once and keeps just the wood-coloured centre.
                for (int i = 0; i < 5 && !isDry; i++) pen.Fill(Shape.Oval(x + 17 * MathF.Cos(i * 1.257f), y + 17 * MathF.Sin(i * 1.257f), 13, 13), Milk, 3);
                pen.Fill(Shape.Oval(x, y, 11, 11), isDry ? wood : Sun, 3);
            }
        (float X, float Y, float Turn)[] leaves = kind switch
        {
            0 or Bare => [(-80, 14, -30), (112, -56, 40)],
            1 => [(128, 48, 110), (128, -72, 40), (-60, 18, -20)],
            2 => [(-80, 16, -30), (-10, -30, 10), (40, 34, 150)],
            _ => [(-20, 46, 170), (76, 10, 140)],
        };
        // Dry leaves shrink to about half, and leaves that aren't green turn 40 degrees further:
        // 110 becomes 150 on the fork.
        foreach (var (x, y, turn) in leaves) pen.At(x, y, isDry ? 0.7f : 1.35f, () => Leaf(pen, leaf), turn + (health == Health.Green ? 0 : 40));
    }

    static void Leaf(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        SKPath leaf = Shape.Round(6, 0, 26, -20, 28, -18, 12, -36, 6, -22, -8, -28, -26, -10, -20, 0, -36, 10, -20, 28, -26, 22, -8, 36, 6, 18, 12, 20, 28);
        pen.Fill(leaf, colour, 5);
        // The veins are held inside the leaf's outline, which is passed as the last argument.
        pen.Stroke(Shape.Svg($"M0 24V-20M0 4L-18 -10M0 4L18 -10"), Shade(colour), 4, leaf);
    });

    /// <summary>Rows of stones; the last one fits below the first.</summary>
    static Picture Wall(SKColor stone, SKColor joint) => Pen.Draw(pen =>
    {
        // The whole ground gets the joint's colour; the stones leave 3 free on each side, so
        // joints 6 wide show between them.
        pen.Mark(Shape.Box(-WallWidth / 2, -WallHeight / 2 - 1, WallWidth, WallHeight + 2, 0), joint);
        // 16 rows of 80 make 1280. The count must be even: the last row is then a shifted one, and
        // the next wall begins with an unshifted one.
        for (int row = 0; row < 16; row++)
            for (int i = 0; i < 6; i++)
            {
                // Odd rows move 64 to the left. There stone 0 would begin at -384 and is cut to
                // -320..-256, and stone 5 is cut to 256..320: half a stone at each end.
                float x = i * 128 - row % 2 * 64 - WallWidth / 2, left = MathF.Max(-WallWidth / 2, x), right = MathF.Min(WallWidth / 2, x + 128);
                // In even rows stone 5 begins at 320, just at the edge, and has no width left.
                if (right - left <= 10) continue;
                // The shade comes from row and column, not from chance, so the wall looks the same
                // each time. Row 0, stone 1 takes 0.18 of the joint's colour; the share is at most
                // 0.24.
                SKColor own = Mix(stone, (row * 7 + i * 5) % 4 < 2 ? joint : Milk, (row * 5 + i * 3) % 5 * 0.06f);
                pen.Mark(Shape.Box(left + 3, -WallHeight / 2 + row * 80 + 3, right - left - 6, 74, 14), own);
            }
    });
}
