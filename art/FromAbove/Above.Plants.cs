/*
 * Makes the pictures of bushes, trees and thorns seen from above, kept as static fields and thus
 * drawn for the whole program and not per cell. A few drawing methods serve many plants: the
 * colour, and for trees a fruit, comes from the field's initializer. They begin with Shadow, then
 * lay the trunk if there is one, then the crown over its upper end. Leafy crowns are two fluffy
 * shapes, the darker one lower, with small leaves scattered by Leaves.
 */
namespace Art;

public static partial class Above
{
    public static readonly Picture
        Bush = Draw(pen => DrawBush(pen, Olive)), DryBush = Draw(pen => DrawBush(pen, Mix(Straw, Olive, 0.35f))),
        Tree = Draw(pen => DrawTree(pen, Mix(Meadow, Olive, 0.4f), null)), OliveTree = Draw(pen => DrawTree(pen, Mix(Olive, Mint, 0.25f), Plum)),
        FruitTree = Draw(pen => DrawTree(pen, Meadow, Coral)), AutumnTree = Draw(pen => DrawTree(pen, Apricot, null)), RedTree = Draw(pen => DrawTree(pen, Mix(Coral, Brick, 0.35f), null)),
        Cypress = Draw(DrawCypress), Palm = Draw(DrawPalm), Thorns = Draw(DrawThorns);

    /// <summary>
    /// Call it before anything else, as it is half clear and must lie below the plant. Callers
    /// shift it a little to the right and down.
    /// </summary>
    static void Shadow(Pen pen, float x, float y, float wide, float high) => pen.Mark(Shape.Oval(x, y, wide, high), Clear(Plum, 0.28f));

    static void DrawBush(Pen pen, SKColor colour)
    {
        Shadow(pen, 4, 30, 42, 14);
        // The foot lies 14 lower than the top and is drawn first, so only its lower part shows, as
        // the shaded underside.
        SKPath foot = Shape.Fluff(0, 6, 38, 32, 9), top = Shape.Fluff(0, -8, 36, 29, 9);
        pen.Piece(() =>
        {
            pen.Fill(foot, Mix(colour, Shade(colour), 0.9f), 0);
            pen.Fill(top, colour, 6);
            Leaves(pen, colour, (-20, -16), (2, -26), (19, -10), (-6, -3), (-24, 4));
        });
    }

    static void Leaves(Pen pen, SKColor colour, params (float X, float Y)[] places)
    {
        // The angle comes from the place, so it looks random but is the same on each run. The
        // remainder keeps its sign: (-20, -16) gives -188 % 40 = -28 degrees.
        foreach (var (x, y) in places) pen.At(x, y, 1, () => pen.Mark(Shape.Oval(0, 0, 8, 3.6f), Leaf(colour)), (x * 7 + y * 3) % 40);
    }

    /// <summary>A crown as seen by a bird, on a trunk that shows at its foot.</summary>
    static void DrawTree(Pen pen, SKColor colour, SKColor? fruit)
    {
        Shadow(pen, 6, 32, 44, 15);
        pen.Fill(Shape.Svg($"M-9 4H9C8 18 10 28 18 36Q0 42 -18 36C-10 28 -8 18 -9 4Z"), Chestnut, 4);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Fluff(0, -14, 47, 36, 11), Mix(colour, Shade(colour), 0.9f), 0);
            pen.Fill(Shape.Fluff(0, -26, 45, 35, 11), colour, 7);
            pen.Mark(Shape.Fluff(-9, -34, 24, 17, 8), Mix(colour, Leaf(colour), 0.5f));
            Leaves(pen, colour, (-28, -30), (-8, -48), (18, -44), (30, -22), (8, -18), (-18, -12));
        });
        // Without a fruit colour the tree is finished here. Otherwise the fruits go on top of the
        // leaves, with a light spot up and to the left.
        if (fruit is not SKColor ripe) return;
        foreach (var (x, y) in new[] { (-30f, -18f), (-16f, -38f), (10f, -32f), (27f, -34f), (20f, -8f), (-4f, -6f) })
        {
            pen.Mark(Shape.Oval(x, y, 5.4f, 5.4f), ripe);
            pen.Mark(Shape.Oval(x - 1.5f, y - 2, 1.8f, 1.8f), Light(ripe));
        }
    }

    static void DrawCypress(Pen pen)
    {
        Shadow(pen, 6, 30, 30, 11);
        pen.Fill(Shape.Box(-6, 18, 12, 16, 4), Chestnut, 3);
        pen.Piece(() =>
        {
            SKPath crown = Shape.Svg($"M0 -66C16 -48 30 -20 28 4Q24 26 0 27Q-24 26 -28 4C-30 -20 -16 -48 0 -66Z");
            // Within this class plain Cypress is the picture declared above, so the colour needs
            // its full name, Pal.Cypress.
            pen.Fill(crown, Pal.Cypress, 8);
            foreach (var (x, y) in new[] { (-12f, -12f), (9f, -22f), (-3f, 12f), (14f, 4f), (-3f, -38f) }) pen.Stroke(Shape.Curve(x, y, x + 2, y - 13), Leaf(Pal.Cypress), 5, crown);
        });
    }

    static void DrawPalm(Pen pen)
    {
        Shadow(pen, 6, 32, 38, 12);
        pen.Fill(Shape.Limb(2, 32, -3, 10, 0, -16, 17, 12), Clay, 4);
        pen.At(0, -22, 1, () =>
        {
            for (int i = 0; i < 8; i++)
            {
                SKColor leaf = i % 2 == 0 ? Olive : Meadow;
                // Since 3 and 8 share no divisor, the eight leaves take eight different
                // directions: 67, 202, 337, 112 degrees and so on. Leaves drawn in succession are
                // thus not neighbours, while the two greens still alternate around the crown.
                pen.At(0, 0, 1, () => pen.Fill(Shape.Svg($"M0 -6C14 -17 38 -15 50 4C44 3 40 3 37 7C33 3 29 3 26 7C21 3 16 3 13 7C8 6 3 6 0 5Z"), leaf, 4), (i * 3 + 1) % 8 * 45 + 22);
            }
            foreach (var (x, y) in new[] { (-5f, 1f), (5f, 0f), (0f, 7f) }) pen.Fill(Shape.Oval(x, y, 5, 5), Brick, 1.5f);
        });
    }

    static void DrawThorns(Pen pen)
    {
        Shadow(pen, 4, 28, 36, 11);
        SKColor wood = Mix(Chestnut, Plum, 0.35f);
        pen.Piece(() => pen.Fill(Shape.Tube(Shape.Svg($"M-32 22C-30 -12 -8 -26 8 -22S34 0 20 14S-10 8 -6 -8S24 -34 32 -24M30 24C24 -4 2 -8 -12 4S-34 -18 -18 -30"), 7), wood, 2));
        // A thorn points up at 0 degrees and stands on its base at (x, y); the turn aims it away
        // from the twig, such as -70 at the left end.
        foreach (var (x, y, turn) in new[] { (-31f, 2f, -70f), (-14f, -22f, -20f), (12f, -24f, 20f), (30f, -6f, 70f), (20f, 16f, 140f), (-14f, 6f, 200f), (4f, -6f, 30f), (-26f, -24f, -60f) })
            pen.At(x, y, 1, () => pen.Fill(Shape.Round(1, -4, 0, 0, -13, 4, 0), Mix(wood, Rose, 0.35f), 1), turn);
    }
}
