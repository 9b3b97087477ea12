/*
 * Draws plants on a pen from fixed shapes, and keeps no state between calls. What stands on the
 * ground has it at y 0 and grows into negative y; seeds and leaves lie around the origin. Later
 * paint covers earlier paint, so the order of statements decides what stands in front and which
 * ends are hidden. Larger plants place smaller ones through pen.At, which moves, scales and turns
 * them in degrees, so a change to VineLeaf, Wheat, Bush or DryBranch also shows in ShadyPlant,
 * Vine, Sheaf, BurningBush or Branch.
 */
namespace Art;

public static partial class Things
{
    public static void Bush(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 92);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-78 0C-96 -20 -80 -46 -58 -44C-54 -72 -14 -82 2 -62C22 -82 58 -66 56 -42C82 -46 94 -16 78 0Z"), colour, 10);
            foreach (var (x, y) in new[] { (-40f, -30f), (0f, -46f), (38f, -30f), (-8f, -16f) }) pen.Mark(Shape.Oval(x, y, 9, 5), Leaf(colour));
        });
    }

    public static void Grass(Pen pen)
    {
        pen.Shadow(0, 0, 74);
        pen.Piece(() =>
        {
            // A blade has the middle of its foot at x and its point at (tip, -high). The short
            // front blades come last and so cover the feet of the tall ones. Above 60 a blade is
            // Olive: 70 is, while 60 itself is still Meadow.
            foreach (var (x, tip, high) in new[]
            {
                (-46f, -74f, 44f), (46f, 76f, 40f), (-22f, -38f, 78f), (24f, 40f, 70f), (0f, 4f, 92f),
                (-34f, -58f, 60f), (36f, 60f, 56f), (-10f, -16f, 58f), (12f, 20f, 52f),
            })
                pen.Fill(Shape.Svg($"M{x - 12} 0Q{x - 8} {-high * 0.6f} {tip} {-high}Q{x + 10} {-high * 0.5f} {x + 12} 0Z"), high > 60 ? Olive : Meadow, 4);
        });
    }

    /// <summary>Its large leaves hang over whoever sits beneath them, as over Jonah.</summary>
    public static void ShadyPlant(Pen pen)
    {
        pen.Shadow(0, 0, 60);
        Rod(pen, $"M0 0C-14 -40 14 -80 0 -132M0 -70Q-30 -84 -52 -104M2 -84Q30 -94 54 -112", Olive, 10);
        // The leaves follow the stems to hide their ends. VineLeaf has its stalk from y 18 to 42;
        // for the top leaf, at scale 1.25 and origin -160, that comes to -137.5 to -107.5, right
        // over the stem's tip at -132.
        foreach (var (x, y, turn) in new[] { (-64f, -104f, -60f), (66f, -112f, 60f), (-44f, -150f, -26f), (46f, -154f, 26f), (0f, -160f, 0f) }) pen.At(x, y, 1.25f, () => VineLeaf(pen), turn);
    }

    /// <summary>The bush that burned and was not burnt.</summary>
    public static void BurningBush(Pen pen)
    {
        // Three layers set the bush in the midst of the fire: large flames, the bush over them,
        // then small flames on its front. Drawn after the bush, the large ones would cover it.
        pen.At(0, -10, 1.7f, () => Flames(pen));
        Bush(pen, Olive);
        foreach (float x in new[] { -42f, 4f, 46f }) pen.At(x, -18, 0.42f, () => Flames(pen));
    }

    /// <summary>Thistles with thorns: where seeds fall among them, nothing grows.</summary>
    public static void Thorns(Pen pen)
    {
        pen.Shadow(0, 0, 72);
        // lean is both the sideways shift of the tip and the turn of the flower head in degrees,
        // so the head follows its stem. For (-30, 84, -12) the tip is at (-42, -84), with the head
        // turned 12 degrees to the left.
        foreach (var (x, high, lean) in new[] { (-30f, 84f, -12f), (32f, 92f, 12f), (0f, 118f, 0f) })
        {
            pen.Fill(Shape.Limb(x * 0.5f, -10, x, -high / 2, x + lean, -high, 9, 7), Olive, 2);
            pen.At(x + lean, -high, 1, () =>
            {
                pen.Fill(Shape.Round(2, -18, -10, -22, -32, -11, -26, -7, -40, 0, -30, 7, -40, 11, -26, 22, -32, 18, -10), Lilac, 4);
                pen.Fill(Shape.Blob(-19, -10, 0, -15, 19, -10, 14, 8, 0, 13, -14, 8), Cypress, 4);
            }, lean);
        }
        foreach (int side in new[] { -1, 1 })
            pen.Fill(Shape.Round(2, 0, 0, side * 6, -34, side * 24, -22, side * 34, -48, side * 46, -24, side * 66, -40, side * 62, -16, side * 82, -14, side * 58, 0), Olive, 5);
    }

    public static void Cactus(Pen pen)
    {
        pen.Shadow(0, 0, 40);
        pen.Piece(() =>
        {
            // Plus joins trunk and arms to a single path, so one Fill paints them without a seam.
            // The last two spines below sit on the arms, at x -38 and 36, and have to move with
            // them.
            SKPath cactus = Shape.Tube(Shape.Svg($"M0 -12V-104"), 38).Plus(Shape.Tube(Shape.Svg($"M0 -40H-38V-70M0 -56H36V-92"), 20));
            pen.Fill(cactus, Olive, 7);
            foreach (var (x, y) in new[] { (-7f, -92f), (8f, -74f), (-8f, -52f), (7f, -30f), (-38f, -62f), (36f, -80f) })
                pen.Stroke(Shape.Svg($"M{x - 3.5f} {y - 3}L{x} {y}L{x + 3.5f} {y - 3}"), Linen, 3.4f);
        });
        pen.FlowerInHair(2, -124, 0.9f);
    }

    public static void Flower(Pen pen, SKColor colour)
    {
        Rod(pen, $"M0 0Q4 -30 0 -66", Olive, 6);
        pen.Fill(Shape.Svg($"M2 -12C10 -34 30 -36 36 -28C30 -14 14 -8 2 -12Z"), Meadow, 3);
        pen.Piece(() =>
        {
            for (int i = 0; i < 6; i++)
            {
                // The petals stand 60 degrees apart on a circle of radius 18 around (0, -82): i 0
                // gives (18, -82), i 1 about (9, -66.4). The lower two cover the stem's end at
                // -66.
                float angle = i * MathF.Tau / 6;
                pen.Fill(Shape.Oval(18 * MathF.Cos(angle), -82 + 18 * MathF.Sin(angle), 13, 13), colour, 4);
            }
        });
        // On petals of the colour Sun a middle of Sun would be lost, so it turns Chestnut there.
        pen.Fill(Shape.Oval(0, -82, 10, 10), colour == Sun ? Chestnut : Sun, 3);
    }

    /// <summary>A lily of the field.</summary>
    public static void Lily(Pen pen, SKColor colour)
    {
        Rod(pen, $"M0 0Q-4 -30 0 -56", Olive, 6);
        pen.Fill(Shape.Svg($"M0 -4C-8 -30 -28 -44 -36 -46C-36 -24 -20 -4 0 -4Z"), Meadow, 3);
        pen.Piece(() =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Svg($"M0 -52C{side * 10} -60 {side * 40} -80 {side * 42} -106C{side * 20} -108 {side * 4} -90 0 -52Z"), colour, 5);
            pen.Fill(Shape.Svg($"M0 -50C-24 -70 -20 -100 0 -118C20 -100 24 -70 0 -50Z"), Light(colour), 6);
        });
    }

    /// <summary>A lily on the water, with its leaf.</summary>
    public static void WaterLily(Pen pen)
    {
        pen.Fill(Shape.Svg($"M-70 0A70 19 0 1 0 40 -16L10 -4L20 -19A70 19 0 0 0 -70 0Z"), Olive, 4);
        pen.At(-4, -4, 1, () =>
        {
            // The petals turn around one root, from the outside inward, which leaves the upright
            // one, turn 0, on top.
            foreach (int turn in new[] { -70, 70, -40, 40, 0 }) pen.At(0, 0, 1, () => pen.Fill(Shape.Svg($"M0 4C-16 -8 -14 -34 0 -46C14 -34 16 -8 0 4Z"), turn == 0 ? Light(Rose) : Rose, 4), turn);
        });
    }

    public static void Reeds(Pen pen)
    {
        foreach (var (x, high, lean) in new[] { (-30f, 100f, -12f), (-8f, 140f, -4f), (16f, 116f, 8f), (36f, 88f, 16f) })
        {
            // The tip is at x + lean, and the brown head below is placed from it, reaching 24
            // above and 12 below to hide the join. For (-30, 100, -12) the head runs from y -124
            // to -88.
            pen.Fill(Shape.Limb(x * 0.6f, 0, x, -high * 0.5f, x + lean, -high, 7, 5), Olive, 2);
            pen.Fill(Shape.Box(x + lean - 7, -high - 24, 14, 36, 7), Chestnut, 4);
        }
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Svg($"M{side * 4} 0C{side * 10} -40 {side * 36} -64 {side * 56} -66C{side * 46} -40 {side * 30} -10 {side * 20} 0Z"), Meadow, 4);
    }

    /// <summary>One golden stalk of wheat.</summary>
    public static void Wheat(Pen pen)
    {
        Rod(pen, $"M0 0V-96", Straw, 6);
        pen.Piece(() =>
        {
            // Pairs of grains climb from y -84 in steps of 15, up to -129 for i 3; the single
            // grain at -146 ends the ear.
            for (int i = 0; i < 4; i++)
                foreach (int side in new[] { -1, 1 }) pen.At(side * 8, -84 - i * 15, 1, () => pen.Fill(Shape.Oval(0, 0, 6.5f, 11), Sun, 3), side * 24);
            pen.Fill(Shape.Oval(0, -146, 6.5f, 11), Sun, 3);
        });
    }

    /// <summary>What grows among the wheat: jagged leaves, and dry burrs in place of grains.</summary>
    public static void Weed(Pen pen)
    {
        SKColor green = Mix(Olive, Cypress, 0.35f), burr = Mix(Chestnut, Cocoa, 0.25f);
        Rod(pen, $"M0 0Q-6 -50 2 -112M-1 -50Q-22 -64 -30 -88M0 -70Q20 -80 28 -100", green, 6);
        foreach (int side in new[] { -1, 1 })
            pen.Fill(Shape.Round(2, 0, -8, side * 16, -34, side * 20, -24, side * 32, -54, side * 37, -40,
                side * 54, -66, side * 50, -36, side * 58, -34, side * 42, -18, side * 46, -10, side * 20, -4), side < 0 ? green : Olive, 4);
        foreach (var (x, y, size) in new[] { (-31f, -92f, 15f), (29f, -106f, 15f), (2f, -122f, 18f) }) pen.Fill(Shape.Star(x, y, size, 0.5f, 8, 0.06f), burr, 3);
    }

    /// <summary>Wheat tied to a bundle.</summary>
    public static void Sheaf(Pen pen)
    {
        pen.Shadow(0, 0, 46);
        // i sets both the foot, 5 apart, and the tilt, 11 degrees a step, so the stalks fan from
        // -22 to 22 degrees. Going from the outside inward puts the upright one in front.
        foreach (int i in new[] { -2, 2, -1, 1, 0 }) pen.At(i * 5, -6, 0.96f, () => Wheat(pen), i * 11);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-26 -58L-14 -44L-36 0H36L14 -44L26 -58Z"), Straw, 5);
            pen.Fill(Shape.Box(-22, -56, 44, 14, 6), Brick, 3);
        });
    }

    public static void Seed(Pen pen, SKColor colour)
    {
        pen.Fill(Shape.Drop(0, 0, 20), colour, 5);
        Gleam(pen, -6, 0, 5);
    }

    /// <summary>A seed that begins to grow.</summary>
    public static void Sprout(Pen pen)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M0 -46C-8 -70 -36 -74 -48 -64C-42 -46 -20 -38 0 -46Z"), Meadow, 4);
            pen.Fill(Shape.Svg($"M0 -46C8 -74 34 -84 48 -76C44 -56 22 -42 0 -46Z"), Meadow, 4);
            // The stem covers the point (0, -46) where the leaves meet; the earth, drawn last,
            // then covers its foot.
            Rod(pen, $"M0 -4Q4 -24 0 -46", Olive, 7);
        });
        pen.Fill(Shape.Svg($"M-44 0Q-30 -18 0 -18Q30 -18 44 0Q0 8 -44 0Z"), Chestnut, 4);
    }

    /// <summary>A vine on its trellis.</summary>
    public static void Vine(Pen pen)
    {
        pen.Shadow(0, 0, 92);
        foreach (float x in new[] { -82f, 70f }) pen.Fill(Shape.Box(x, -150, 12, 150, 5), Clay, 3);
        pen.Fill(Shape.Box(-96, -142, 192, 11, 5), Clay, 3);
        Rod(pen, $"M0 0C-16 -40 16 -70 0 -110C-10 -130 -50 -138 -80 -126M0 -110C14 -134 54 -136 84 -124", Chestnut, 11);
        foreach (var (x, y, turn) in new[] { (-70f, -150f, -20f), (-26f, -148f, 20f), (26f, -152f, -10f), (74f, -146f, 24f), (-4f, -84f, 90f) }) pen.At(x, y, 0.9f, () => VineLeaf(pen), turn);
        foreach (var (x, colour) in new[] { (-50f, Plum), (46f, Plum) }) pen.At(x, -38, 0.56f, () => Grapes(pen, colour));
    }

    /// <summary>Its veins begin at the stalk and leave room for a face.</summary>
    public static void VineLeaf(Pen pen) => pen.Piece(() =>
    {
        // The origin is the middle of the blade, so callers place and turn the leaf around that,
        // not around its stalk. The stalk begins inside the blade and is drawn first, so its upper
        // end stays hidden.
        pen.Stroke(Shape.Curve(0, 18, 1, 32, 8, 42), Olive, 7);
        SKPath leaf = Shape.Round(6, 0, 26, -20, 28, -18, 12, -36, 6, -22, -8, -28, -26, -10, -20, 0, -36, 10, -20, 28, -26, 22, -8, 36, 6, 18, 12, 20, 28);
        pen.Fill(leaf, Meadow, 5);
        pen.Stroke(Shape.Svg($"M0 28V14M0 26L-15 17M0 26L15 17"), Olive, 4, leaf);
    });

    /// <summary>A branch with green leaves; a dry one has none.</summary>
    public static void Branch(Pen pen)
    {
        DryBranch(pen);
        // A leaf has its root at (0, 0) and points right, so (x, y) is where it joins the wood.
        // turn swings it clockwise: -50 points up and right, 130 down and left.
        foreach (var (x, y, turn) in new[] { (-40f, -8f, -50f), (-10f, 12f, 130f), (16f, -26f, -70f), (44f, -4f, 70f), (66f, -26f, -10f) })
            pen.At(x, y, 1, () => pen.Fill(Shape.Svg($"M0 0C6 -16 24 -16 34 0C24 12 8 12 0 0Z"), Meadow, 4), turn);
    }

    public static void DryBranch(Pen pen) => Rod(pen, $"M-74 10Q-20 4 10 -8T70 -30M-16 2Q-6 22 10 28M20 -12Q18 -32 30 -46", Clay, 9);

    public static void Mushroom(Pen pen)
    {
        pen.Shadow(0, 0, 34);
        // The stem reaches y -40, above the cap's lower edge at -36 to -30, so the cap drawn over
        // it leaves no gap.
        pen.Fill(Shape.Svg($"M-17 -40C-14 -20 -24 0 -14 0H14C24 0 14 -20 17 -40Z"), Linen, 6);
        pen.Piece(() =>
        {
            SKPath cap = Shape.Svg($"M-48 -36C-50 -70 -26 -88 0 -88C26 -88 50 -70 48 -36Q0 -24 -48 -36Z");
            pen.Fill(cap, Pomegranate, 8);
            foreach (var (x, y, r) in new[] { (-24f, -58f, 8f), (4f, -72f, 7f), (26f, -50f, 9f), (-2f, -42f, 6f) }) pen.Mark(Shape.Oval(x, y, r, r), Milk, cap);
        });
    }
}
