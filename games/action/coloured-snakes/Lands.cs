/*
 * Paints the backgrounds: Eden close up, Malta at night, the whole tree of Eden, and the glow of
 * the fire. Each land has a method that works from back to front, so a later call covers an
 * earlier one, and moving a line changes what is hidden. Heights grow downwards, and both views of
 * the tree are built around x 640. DrawCrown takes places in the land, while DrawWreck and
 * DrawMushroom draw around their own zero point and are placed by Put.
 */
namespace Kelmo.Games.SnakeHit;

/// <summary>Both places, seen from close to the ground.</summary>
static class Lands
{
    public static readonly Picture Eden = Land.Wide(DrawEden), Malta = Land.Wide(DrawMalta), WholeTree = Land.Wide(DrawWholeTree);

    /// <summary>Of the fire.</summary>
    public static readonly Picture Glow = Land.Sized(600, 500, land => land.Glow(300, 230, 250, Apricot, 0.6f));

    static void DrawEden(Land land)
    {
        land.Sky(Mix(Mint, Sky, 0.35f), Mix(Mint, Milk, 0.35f), Mix(Mint, Sun, 0.25f));
        land.Rays(640, -60, 520, 20, 160, 9);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.6f), (60, 300, 1.8f), (190, 290, 1.5f), (320, 300, 1.7f), (960, 300, 1.7f), (1090, 290, 1.5f), (1220, 300, 1.8f));
        // Painted after the trees, so that it covers what they have below about 284.
        land.Hill(Mix(Meadow, Mint, 0.35f), 284, 276, 284, 290, 284, 276, 284);
        SKPath tree = Shape.Svg($"""
            M450 -10C474 110 456 196 380 240C290 288 130 284 -20 300V380C150 356 300 362 420 344C520 330 570 344 640 356
            C710 344 760 330 860 344C980 362 1130 356 1300 380V300C1150 284 990 288 900 240C824 196 806 110 830 -10Z
            """);
        SKColor bark = Mix(Mix(Chestnut, Clay, 0.45f), Olive, 0.22f), groove = Mix(bark, Cocoa, 0.25f);
        // The shade runs from -10 to 380, the top and the lowest point of the trunk; a changed
        // outline needs these two changed as well.
        land.Pen.Gradient(tree, -10, 380, Mix(bark, Cocoa, 0.12f), Mix(bark, Sand, 0.22f));
        // Three grooves on each side, mirrored by the sign of side. The first on the right starts
        // at x 670, passes 685 halfway between top and foot, and ends at 700.
        foreach (float side in new[] { -1f, 1f })
            foreach (var (top, foot, low) in new[] { (30f, 60f, 330f), (84f, 190f, 322f), (140f, 400f, 322f) })
                land.Pen.Stroke(Shape.Curve(640 + side * top, -10, 640 + side * top, 130, 640 + side * (top + foot) / 2, 250, 640 + side * foot, low), groove, 7, tree);
        // The middles of these leaves lie above the upper edge, so only their lower parts hang
        // into the picture and hide where the trunk is cut off.
        DrawCrown(land.Pen, [(140, -34, 190, 84), (1140, -34, 190, 84), (380, -30, 170, 76), (900, -30, 170, 76), (640, -40, 170, 70)],
            [(250, 34), (330, 22), (450, 30), (830, 30), (950, 24), (1030, 34)]);
        SKColor moss = Mix(Mix(Olive, Cypress, 0.42f), Meadow, 0.18f);
        // Covers the lowest part of the trunk, which reaches down to 380, and so plants it in the
        // ground. The path is kept for the patches of light that follow.
        SKPath earth = land.Hill(moss, 356, 344, 350, 360, 350, 344, 356);
        foreach (var (x, y, wide) in new[] { (150f, 420f, 110f), (500f, 440f, 120f), (850f, 420f, 110f), (1150f, 470f, 130f), (240f, 650f, 170f), (700f, 610f, 190f), (1050f, 640f, 150f) })
            land.Pen.Mark(Shape.Oval(x, y, wide, wide * 0.2f), Clear(Mix(Sun, Meadow, 0.4f), 0.4f), earth);
        // The roots come after the earth because they lie on it. The outer pair runs out to x -40
        // and 1320, the inner pair ends at 450 and 830.
        foreach (int side in new[] { -1, 1 })
        {
            DrawRoot(land.Pen, bark, Shape.Limb(640 + side * 170, 330, 640 + side * 250, 470, 640 + side * 680, 520, 62, 30));
            DrawRoot(land.Pen, bark, Shape.Limb(640 + side * 40, 340, 640 + side * 20, 470, 640 + side * 190, 520, 50, 12));
        }
        foreach (var (x, y, wide) in new[] { (560f, 100f, 30f), (700f, 170f, 38f), (610f, 240f, 26f), (330f, 300f, 34f), (960f, 300f, 40f) })
            land.Pen.Mark(Shape.Oval(x, y, wide, wide * 0.6f), Clear(Sun, 0.3f), tree);
        land.Put(Growth.Tuft, Mix(moss, Mint, 0.25f), (60, 450, 1.3f), (346, 420, 1), (930, 430, 1), (1230, 440, 1.2f), (480, 600, 1.6f), (796, 604, 1.6f), (190, 600, 1.5f), (1100, 610, 1.6f));
        land.Put(DrawMushroom, (90, 500, 1.1f), (124, 510, 0.7f), (1180, 420, 1), (640, 500, 0.9f), (664, 506, 0.6f), (496, 690, 1.2f));
        land.Put(Growth.Flower, Milk, (296, 480, 1), (990, 470, 1), (1210, 560, 1.2f));
        land.Grain();
    }

    /// <summary>The tree of Eden from a few steps away: one sees its crown and what grows there.</summary>
    static void DrawWholeTree(Land land)
    {
        land.Sky(Mix(Mint, Sky, 0.6f), Mix(Sky, Milk, 0.45f), Mix(Mint, Sun, 0.2f));
        land.Clouds(Milk, (120, 210, 0.7f), (1170, 190, 0.8f));
        land.Hill(Mix(Lilac, Sky, 0.4f), 330, 300, 330, 340, 330, 296, 330);
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.6f), (70, 400, 1.4f), (200, 396, 1.1f), (1090, 396, 1.1f), (1220, 400, 1.4f));
        land.Hill(Mix(Meadow, Mint, 0.4f), 392, 384, 392, 398, 392, 384, 392);
        SKPath trunk = Shape.Svg($"M566 130C576 300 566 400 470 452C560 440 600 446 640 462C680 446 720 440 810 452C714 400 704 300 714 130Z");
        SKColor bark = Mix(Mix(Chestnut, Clay, 0.45f), Olive, 0.12f);
        land.Pen.Gradient(trunk, 130, 460, Mix(bark, Cocoa, 0.15f), Mix(bark, Sand, 0.2f));
        // Each groove follows the trunk, narrower in the middle and wider at the foot: for 36 it
        // goes through x 676, 672.4 and 697.6.
        foreach (float x in new[] { -30f, 4, 36 }) land.Pen.Stroke(Shape.Curve(640 + x, 200, 640 + x * 0.9f, 320, 640 + x * 1.6f, 430), Mix(bark, Cocoa, 0.25f), 6, trunk);
        // After the trunk, whose flat top at 130 disappears behind the leaves.
        DrawCrown(land.Pen, [(400, 170, 190, 110), (880, 170, 190, 110), (520, 80, 230, 120), (770, 80, 230, 120), (640, 190, 200, 96)],
            [(300, 190), (370, 240), (470, 226), (560, 262), (650, 236), (740, 264), (830, 222), (920, 236), (985, 186), (400, 130), (880, 130)]);
        // Laid over the foot of the trunk, whose lowest points are at 462.
        SKPath meadow = land.Hill(Mix(Meadow, Olive, 0.2f), 446, 452, 446, 456, 446, 452, 446);
        foreach (var (x, y, wide) in new[] { (250f, 540f, 170f), (700f, 500f, 200f), (1040f, 560f, 170f) })
            land.Pen.Mark(Shape.Oval(x, y, wide, wide * 0.16f), Clear(Mix(Sun, Meadow, 0.4f), 0.4f), meadow);
        land.Grow(Mix(Olive, Meadow, 0.3f), pattern: 3);
        land.Grain();
    }

    /// <summary>Clouds of leaves in two tones, with fruit that hangs out of them.</summary>
    static void DrawCrown(Pen pen, (float X, float Y, float Wide, float High)[] leaves, (float X, float Y)[] fruit)
    {
        SKColor leaf = Mix(Olive, Meadow, 0.35f);
        // Three passes over all clouds, one for each tone, so that the dark of one cloud never
        // covers the light of its neighbour. A cloud at (640, 190), 200 by 96, gets its shadow at
        // (640, 200), its leaf tone at (632, 182) and its light at (614, 164).
        foreach (var (x, y, wide, high) in leaves) pen.Mark(Shape.Fluff(x, y + 10, wide, high, 11), Mix(leaf, Cypress, 0.5f));
        foreach (var (x, y, wide, high) in leaves) pen.Mark(Shape.Fluff(x - 8, y - 8, wide * 0.95f, high * 0.92f, 11), leaf);
        foreach (var (x, y, wide, high) in leaves) pen.Mark(Shape.Fluff(x - 26, y - 26, wide * 0.6f, high * 0.55f, 9), Mix(leaf, Sun, 0.18f));
        foreach (var (x, y) in fruit)
        {
            pen.Stroke(Shape.Curve(x, y - 24, x + 2, y - 14), Chestnut, 4);
            pen.Mark(Shape.Oval(x, y, 16, 16), Mix(Coral, Pomegranate, 0.5f));
            // Smaller by 3 and moved by 2 to the upper left, so the darker fruit below shows 5
            // wide on the right but only 1 on the left.
            pen.Mark(Shape.Oval(x - 2, y - 2, 13, 13), Coral);
            pen.Mark(Shape.Oval(x - 6, y - 6, 4, 3), Mix(Coral, Milk, 0.6f));
        }
    }

    /// <summary>What the storm has left of Paul's ship.</summary>
    static void DrawWreck(Pen pen)
    {
        SKColor wood = Mix(Chestnut, Clay, 0.3f);
        pen.Stroke(Shape.Curve(10, 10, 30, -80, 44, -176), wood, 13);
        pen.Stroke(Shape.Curve(-44, -138, 36, -132, 112, -108), wood, 9);
        pen.Mark(Shape.Svg($"M-40 -134L108 -106C96 -70 104 -50 90 -24L70 -46L52 -14L34 -48L12 -22C-8 -40 -36 -90 -40 -134Z"), Mix(Linen, Sand, 0.4f));
        // The hull comes after mast and sail, so that it hides the foot of the mast.
        pen.Mark(Shape.Svg($"M-130 -46C-90 -26 -20 -22 60 -24L92 -8L130 -30C128 6 110 24 90 30H-80C-110 10 -124 -16 -130 -46Z"), wood);
        foreach (float y in new[] { -8f, 10f }) pen.Stroke(Shape.Curve(-108, y - 8, 0, y, 116, y - 2), Mix(wood, Cocoa, 0.3f), 4);
    }

    /// <summary>
    /// One path three times: a faint shadow moved down, the dark root, and a lighter copy moved up
    /// that is bound to the root, so that the dark stays visible along the lower edge.
    /// </summary>
    static void DrawRoot(Pen pen, SKColor bark, SKPath root)
    {
        pen.Mark(root.Move(4, 12), Clear(Cocoa, 0.22f));
        pen.Mark(root, Mix(bark, Cocoa, 0.2f));
        pen.Mark(root.Move(-3, -9), Mix(bark, Sand, 0.2f), root);
    }

    /// <summary>
    /// Its foot is near 0 and the cap above it, so the places given to Put are where it stands on
    /// the ground.
    /// </summary>
    static void DrawMushroom(Pen pen)
    {
        pen.Mark(Shape.Box(-6, -26, 12, 28, 5), Linen);
        pen.Mark(Shape.Svg($"M-24 -22C-24 -50 24 -50 24 -22Q0 -14 -24 -22Z"), Mix(Sand, Clay, 0.3f));
        foreach (var (x, y) in new[] { (-10f, -32f), (6f, -36f), (13f, -26f) }) pen.Mark(Shape.Oval(x, y, 4, 3), Linen);
    }

    static void DrawMalta(Land land)
    {
        land.NightSky();
        land.Stars(36, 170, pattern: 6);
        land.Moon(1090, 110, 40);
        // What is painted inside takes on this light; sky, stars and moon are painted before it
        // and keep their own.
        land.InLight(Mix(Denim, Mushroom, 0.5f), 0.6f, () =>
        {
            // On the right the hills sink to 250, below the waterline at 236, so there the water
            // painted next covers them.
            land.Hill(Mix(Lilac, Denim, 0.4f), 240, 190, 216, 236, 250, 250, 250);
            land.Water(236, Mix(Lake, Denim, 0.4f), Mix(Lake, Sky, 0.3f));
            land.Ripples(246, 320, Clear(Milk, 0.4f));
            // Between the water and the beach: the hull reaches down to 330, and the sand painted
            // next covers its lower edge.
            land.Put(DrawWreck, (230, 300, 1));
            land.Hill(Mix(Sand, Clay, 0.2f), 330, 316, 322, 334, 322, 314, 326);
            land.Hill(Mix(Sand, Clay, 0.32f), 470, 456, 470, 480, 470, 456, 466);
            land.Stones(Mix(Mushroom, Sand, 0.4f), (80, 420, 1), (350, 430, 0.8f), (930, 440, 0.9f), (1200, 420, 1.1f), (490, 600, 1.2f), (790, 610, 1.1f));
        });
        land.Grain(0.5f);
    }
}
