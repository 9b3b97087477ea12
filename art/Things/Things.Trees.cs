/*
 * Draws trees, palms and a nest with the pen, standing on y = 0 around x = 0, with negative y
 * going up. Fruit trees, the bare tree and the mustard tree start from DrawTrunk, which also casts
 * the ground shadow, and the leafy ones lay DrawCrown over it before fruit or blossoms. Cedar,
 * cypress and palm bring their own shadow and trunk. Nothing is kept between calls, so the order
 * of drawing alone decides what covers what.
 */
namespace Art;

public static partial class Things
{
    public static void OliveTree(Pen pen) => FruitTree(pen, Olive, Plum);

    public static void FigTree(Pen pen) => FruitTree(pen, Mix(Meadow, Olive, 0.4f), Mix(Plum, Pomegranate, 0.35f));

    /// <summary>A tree with round fruit in this colour.</summary>
    public static void FruitTree(Pen pen, SKColor fruit) => FruitTree(pen, Meadow, fruit);

    /// <summary>
    /// Trunk, crown and fruit must come in this order: the crown hides the cut ends of the trunk's
    /// arms, and the fruit lies on the leaves.
    /// </summary>
    static void FruitTree(Pen pen, SKColor leaves, SKColor fruit)
    {
        DrawTrunk(pen);
        DrawCrown(pen, leaves);
        foreach (var (x, y) in new[] { (-60f, -152f), (-16f, -198f), (30f, -218f), (70f, -146f), (22f, -178f), (-88f, -150f) })
        {
            pen.Mark(Shape.Oval(x, y, 8, 9), fruit);
            // The light spot sits up and to the left: the fruit at (-60, -152) gets it at (-62.5,
            // -155).
            pen.Mark(Shape.Oval(x - 2.5f, y - 3, 2.4f, 3), Light(fruit));
        }
    }

    /// <summary>A tree without leaves.</summary>
    public static void BareTree(Pen pen)
    {
        DrawTrunk(pen);
        // The three groups of branches start at (-64, -130), (14, -158) and (66, -130), the
        // middles of the arm ends in DrawTrunk. Move those arms and these starts must follow.
        Rod(pen, $"M-64 -130Q-84 -150 -80 -176M-70 -140Q-96 -146 -108 -160M14 -158Q8 -190 22 -216M16 -176Q36 -190 40 -204M66 -130Q90 -144 92 -172M80 -146Q102 -150 112 -144", Chestnut, 9);
    }

    /// <summary>A cedar of Lebanon: branches like wide shelves.</summary>
    public static void Cedar(Pen pen)
    {
        pen.Shadow(0, 0, 64);
        pen.Fill(Shape.Limb(0, -2, 0, -90, 0, -190, 30, 14), Chestnut, 6);
        // Shelves go from the lowest to the highest; half is half their width. The lowest rises to
        // -70 - 46 = -116, just under the middle of the next at -122, so a bit of trunk shows
        // between them.
        foreach (var (y, half) in new[] { (-70f, 96f), (-122f, 78f), (-170f, 58f), (-212f, 36f) })
            pen.Piece(() =>
            {
                SKPath shelf = Shape.Svg($"""
                    M{-half} {y}C{-half - 8} {y - 20} {-half * 0.5f} {y - 42} 0 {y - 46}
                    C{half * 0.5f} {y - 42} {half + 8} {y - 20} {half} {y}Q{half * 0.75f} {y + 12} {half * 0.5f} {y}
                    Q{half * 0.25f} {y + 12} 0 {y}Q{-half * 0.25f} {y + 12} {-half * 0.5f} {y}Q{-half * 0.75f} {y + 12} {-half} {y}Z
                    """);
                pen.Fill(shelf, Cypress, 8);
                pen.Stroke(Shape.Arc(-half * 0.5f, y - 20, -half * 0.1f, y - 34, half * 0.2f, y - 28), Leaf(Cypress), 6, shelf);
            });
    }

    public static void CypressTree(Pen pen)
    {
        pen.Shadow(0, 0, 36);
        pen.Fill(Shape.Box(-8, -36, 16, 36, 4), Chestnut, 3);
        pen.Piece(() =>
        {
            // The crown ends at -24 and the trunk starts at -36, so 12 units of trunk stay hidden
            // behind it.
            SKPath crown = Shape.Svg($"M0 -236C22 -190 40 -120 38 -70C36 -40 20 -24 0 -24C-20 -24 -36 -40 -38 -70C-40 -120 -22 -190 0 -236Z");
            pen.Fill(crown, Cypress, 9);
            foreach (var (x, y) in new[] { (-12f, -150f), (10f, -116f), (-14f, -80f), (6f, -184f) }) pen.Stroke(Shape.Curve(x, y, x + 3, y - 20), Leaf(Cypress), 6, crown);
        });
    }

    public static void Palm(Pen pen)
    {
        pen.Shadow(0, 0, 44);
        pen.Piece(() =>
        {
            SKPath trunk = Shape.Limb(0, -4, 2, -90, 26, -176, 34, 20);
            pen.Fill(trunk, Clay, 7);
            // Six rings, 26 units apart, each moved to the right to follow the leaning trunk. They
            // are longer than the trunk is wide, which is why its path is passed along.
            for (int i = 0; i < 6; i++) pen.Stroke(Shape.Curve(i * 4 - 30, -24 - i * 26, i * 3 + 4, -16 - i * 26, i * 4 + 40, -26 - i * 26), Shade(Clay), 4.5f, trunk);
        });
        // The origin moves to the top of the trunk, which ends at (26, -176), so that leaves and
        // fruit can be placed around zero.
        pen.At(26, -180, 1, () =>
        {
            // The angle also picks the colour: -140 and -40 divide by 20 and become Olive, the
            // others Meadow. A changed angle may change the colour too.
            foreach (int turn in new[] { 150, 30, 185, -5, -140, -40, -90 }) pen.At(0, 0, 1, () => PalmLeaf(pen, turn % 20 == 0 ? Olive : Meadow), turn);
            foreach (var (x, y) in new[] { (-9f, 10f), (9f, 12f), (0f, 20f) }) pen.Fill(Shape.Oval(x, y, 8, 8), Brick, 2);
        });
    }

    /// <summary>A palm branch to wave.</summary>
    public static void PalmBranch(Pen pen) => pen.Piece(() =>
    {
        for (int i = 1; i < 8; i++)
        {
            // Leaf pairs follow a bent line and shrink towards the tip: for i = 4, along is 0.5,
            // the place (14, -80) and the scale 0.85. The stem comes after the loop to cover their
            // roots.
            float along = i / 8f, x = 56 * along * along, y = -160 * along;
            foreach (int side in new[] { -1, 1 })
                pen.At(x, y, 1.1f - along * 0.5f, () => pen.Fill(Shape.Svg($"M-6 0C-10 -24 -4 -46 4 -58C12 -46 12 -20 6 0Z"), side < 0 ? Meadow : Olive, 4), side * 58 + 18);
        }
        pen.Fill(Shape.Tube(Shape.Arc(0, 0, 6, -90, 58, -164), 7), Olive, 1);
    });

    /// <summary>
    /// The leaf's root is at the origin and its tip near (100, 6), so a turn swings it around the
    /// root.
    /// </summary>
    static void PalmLeaf(Pen pen, SKColor colour) =>
        pen.Fill(Shape.Svg($"M0 -8C30 -34 74 -30 100 6C88 2 82 2 76 8C70 0 62 -2 56 6C48 -4 38 -4 32 6C22 0 10 4 0 8Z"), colour, 6);

    /// <summary>The mustard plant: a bush as large as a tree, with a nest in it.</summary>
    public static void MustardTree(Pen pen)
    {
        DrawTrunk(pen);
        DrawCrown(pen, Mix(Meadow, Olive, 0.5f));
        foreach (var (x, y) in new[] { (-84f, -172f), (-56f, -140f), (-34f, -216f), (24f, -230f), (44f, -190f), (84f, -164f), (52f, -138f) }) pen.Mark(Shape.Fluff(x, y, 8, 8, 5), Sun);
        pen.At(4, -168, 0.62f, () => Nest(pen));
    }

    public static void Nest(Pen pen)
    {
        // Eggs come first, so that the nest hides their lower part: the middle one reaches from
        // -44 to -12, but the nest's edge dips only to -18 there.
        foreach (float x in new[] { -20f, 2f, 22f }) pen.Fill(Shape.Oval(x, -28, 13, 16), Mix(Sky, Milk, 0.4f), 4);
        pen.Piece(() =>
        {
            SKPath nest = Shape.Svg($"M-56 -26Q0 -10 56 -26C52 -4 28 2 0 2C-28 2 -52 -4 -56 -26Z");
            pen.Fill(nest, Clay, 6);
            foreach (float x in new[] { -34f, -8f, 18f }) pen.Stroke(Shape.Curve(x, -14, x + 20, -6), Straw, 4.5f, nest);
        });
    }

    static void DrawTrunk(Pen pen)
    {
        pen.Shadow(0, 0, 74);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"""
                M-34 0C-16 -16 -24 -50 -30 -70C-38 -96 -60 -104 -70 -126L-56 -134C-40 -116 -20 -112 -10 -96C-8 -120 -4 -140 6 -160
                L24 -156C14 -136 16 -116 20 -98C34 -108 48 -116 58 -134L72 -126C62 -100 36 -88 28 -66C22 -44 26 -14 42 0Q6 10 -34 0Z
                """), Chestnut, 9);
            pen.Stroke(Shape.Curve(-4, -18, -8, -46, -2, -74), Shade(Chestnut), 5);
            pen.Stroke(Shape.Curve(14, -10, 10, -30, 14, -48), Shade(Chestnut), 5);
        });
    }

    static void DrawCrown(Pen pen, SKColor colour)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Fluff(-62, -158, 48, 36, 9), colour, 9);
            pen.Fill(Shape.Fluff(66, -156, 48, 36, 9), colour, 9);
            pen.Fill(Shape.Fluff(2, -202, 66, 46, 11), Mix(colour, Meadow, 0.45f), 9);
        });
        // Each leaf is drawn at the origin inside At, so that it turns around its own middle and
        // not around the foot of the tree.
        foreach (var (x, y, turn) in new[]
        {
            (-78f, -170f, -30f), (-40f, -146f, 20f), (-30f, -214f, -20f), (14f, -226f, 25f),
            (36f, -196f, -25f), (86f, -164f, 30f), (50f, -142f, -15f), (-6f, -186f, 10f),
        })
            pen.At(x, y, 1, () => pen.Mark(Shape.Oval(0, 0, 11, 4.6f), Leaf(colour)), turn);
    }
}
