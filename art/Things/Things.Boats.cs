/*
 * Draws vessels and what goes with them as sequences of Pen calls, where a later call covers an
 * earlier one, so the order of the calls is part of the picture. Heights are negative y, and a
 * boat's hull rests on 0. Boat and Ship share DrawMast and DrawHull, DrawArk finishes with a Boat
 * without sail, both nets end in Mesh, and the three river baskets end in DrawRiverBasketFront.
 * What stands inside a vessel is passed in as an Action and runs before the hull is drawn, so the
 * hull hides its lower part.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A fishing boat 300 long, with its sail.</summary>
    public static void Boat(Pen pen) => Boat(pen, null);

    /// <param name="crew">Draws who stands in the boat, between its far side and the hull.</param>
    public static void Boat(Pen pen, Action? crew, bool sail = true)
    {
        // The mast reaches down to -20 while the hull's edge dips only to about -63 amidships, so
        // it must come before the hull, which hides its foot.
        if (sail) DrawMast(pen, Coral);
        pen.Fill(Shape.Svg($"M-134 -74Q0 -50 134 -74L116 -46H-116Z"), Chestnut, 5);
        // With a null crew nothing is drawn here, and the far side alone fills the gap behind the
        // hull.
        crew?.Invoke();
        DrawHull(pen, Clay);
    }

    /// <summary>As somebody holds it, but for itself: to find, or floating by.</summary>
    public static void Oar(Pen pen) => pen.At(0, -60, 1, () => Held.Oar(pen));

    /// <summary>A large ship with two sails that goes over the open sea.</summary>
    public static void Ship(Pen pen)
    {
        // The smaller mast ends at -62 - 0.76 * 20, about -77, only some 5 below the edge of the
        // enlarged hull there. Raising it or shrinking the hull would bare its foot.
        pen.At(-66, -62, 0.76f, () => DrawMast(pen, Lake));
        pen.At(44, -50, 1, () => DrawMast(pen, Coral));
        pen.At(0, 0, 1.25f, () => DrawHull(pen, Chestnut));
        // The outer discs sit higher to follow the bend of the hull: -48.4 at x 30 and -52.7 at x
        // 84.
        foreach (float x in new[] { -84f, -30f, 30f, 84f }) pen.Fill(Shape.Oval(x, -46 + MathF.Abs(x) * -0.08f, 11, 11), Sun, 3);
    }

    /// <summary>Noah's ark, with three of its guests at the windows.</summary>
    public static void Ark(Pen pen) => DrawArk(pen, () =>
    {
        // The x values -54, 0 and 54 repeat the window centres in DrawArk, so the two must be
        // changed together.
        pen.At(-54, -112, 0.52f, () => Animals.Lion.DrawHead(pen));
        pen.At(0, -108, 0.52f, () => Animals.Donkey.DrawHead(pen));
        pen.At(54, -108, 0.54f, () => Animals.Sheep.DrawHead(pen));
    });

    /// <summary>While it is built.</summary>
    public static void EmptyArk(Pen pen) => DrawArk(pen, () => { });

    /// <summary>The basket in which Moses lay, floating.</summary>
    public static void RiverBasket(Pen pen) => DrawRiverBasket(pen, cries: false);

    public static void BasketWithCryingBaby(Pen pen) => DrawRiverBasket(pen, cries: true);

    /// <summary>He has been taken out.</summary>
    public static void EmptyRiverBasket(Pen pen) => DrawRiverBasketFront(pen);

    /// <summary>Three logs tied together.</summary>
    public static void Raft(Pen pen) => pen.Piece(() =>
    {
        // Each log is 16 high but only 11 lower than the one before, so the nearer log overlaps
        // the farther by 5 and no gap opens between them.
        for (int i = 0; i < 3; i++) pen.Fill(Shape.Box(-90 + i * 6, -34 + i * 11, 180, 16, 8), i == 1 ? Straw : Clay, 4);
        foreach (float x in new[] { -54f, 54f }) pen.Fill(Shape.Box(x - 7, -37, 14, 46, 6), Linen, 3);
    });

    public static void Anchor(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 -62V38M-24 -40H24M-46 2C-42 30 -20 40 0 40C20 40 42 30 46 2"), 11), Heather, 3);
        // Multiplying x by -1 and 1 mirrors one shape. The tips stand at x 46, where the curved
        // arms end.
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(3, side * 46, -14, side * 32, 10, side * 60, 10), Heather, 3);
        pen.Fill(Shape.Tube(Shape.Oval(0, -76, 11, 11), 7), Heather, 2);
    });

    /// <summary>A net full of fish, hanging from its rope.</summary>
    public static void FullNet(Pen pen)
    {
        Rod(pen, $"M0 -110V-70", Clay, 7);
        // The fish come before the mesh, so that its strands run across them.
        foreach (var (x, y, turn, fish) in new[] { (-18f, -30f, -40f, Animals.OrangeFish), (26f, -26f, 30f, Animals.BlueFish), (0f, 4f, 8f, Animals.YellowFish) })
            pen.At(x, y, 0.52f, () => fish.Draw(pen), turn);
        Mesh(pen, Shape.Svg($"M-10 -76C-50 -56 -72 -20 -58 14C-42 46 42 46 58 14C72 -20 50 -56 10 -76Z"));
    }

    /// <summary>Spread out, with its corks: to be thrown, or to be mended.</summary>
    public static void Net(Pen pen)
    {
        Mesh(pen, Shape.Svg($"M-92 -54Q0 -30 92 -54C98 -20 84 12 62 34Q0 52 -62 34C-84 12 -98 -20 -92 -54Z"));
        // The corks follow the sagging upper edge of the net: y is -42 in the middle, -47 beside
        // it and -52 at the ends.
        for (int i = -2; i <= 2; i++) pen.Fill(Shape.Oval(i * 44, -42 - MathF.Abs(i) * 5, 9, 7), Apricot, 2);
    }

    /// <summary>
    /// Crosses two sets of slanted strands, 20 apart, and cuts them to the net. They run from y -74
    /// to 50, so a net reaching well beyond that would have bare parts. The outline comes last and
    /// covers the cut ends.
    /// </summary>
    static void Mesh(Pen pen, SKPath net)
    {
        for (int i = -5; i <= 5; i++)
            foreach (int side in new[] { -1, 1 })
                pen.Mark(Shape.Tube(Shape.Curve(i * 20 - side * 26, -74, i * 20 + side * 26, 50), 4).And(net), Sand);      // cut off, not hidden: a picture is as large as its strokes
        pen.Stroke(net, Clay, 6);
    }

    public static void Wave(Pen pen) => pen.Piece(() =>
    {
        SKPath wave = Shape.Svg($"M-100 0C-80 -10 -70 -54 -26 -74C14 -90 54 -66 50 -36C48 -18 26 -16 24 -30C10 -26 14 0 46 6H-100Z");
        pen.Fill(wave, Lake, 8);
        pen.Stroke(Shape.Svg($"M-84 4C-62 -10 -50 -44 -18 -56C10 -66 34 -56 38 -40"), Sky, 7, wave);
    });

    /// <summary>
    /// Works from back to front: house, roof, guests, boat. The house ends at -48, below the edge
    /// of the hull, so the boat must come last to cover its foot. The guests are called without a
    /// null check, which is why EmptyArk passes an empty action.
    /// </summary>
    static void DrawArk(Pen pen, Action guests)
    {
        pen.Piece(() =>
        {
            SKPath house = Shape.Box(-88, -172, 176, 124, 10);
            pen.Fill(house, Straw, 9);
            foreach (int i in new[] { -1, 0, 1 }) pen.Mark(Shape.Box(i * 54 - 21, -154, 42, 56, 20), Night, house);
        });
        DrawRoof(pen, -164, 114, 78, 52, Brick);
        guests();
        Boat(pen, null, sail: false);
    }

    /// <summary>
    /// Draws the child first and then the basket front, whose thick rim covers the lower edge of
    /// the blanket. Crying lifts the closed eyes by 4, above the open mouth, and adds a tear 15 to
    /// each side.
    /// </summary>
    static void DrawRiverBasket(Pen pen, bool cries)
    {
        pen.Fill(Shape.Blob(-46, -34, -30, -62, 8, -66, 40, -48, 50, -30), Sky, 7);
        pen.Fill(Shape.Oval(-22, -52, 20, 19), Honey, 5);
        pen.Cheek(-31, -47, 4.5f);
        pen.Cheek(-12, -47, 4.5f);
        pen.Eyes(-21, cries ? -57 : -53, 7.5f, 4, Temper.Asleep, false);
        if (cries)
        {
            pen.Mark(Shape.Oval(-21, -44, 6.5f, 5.5f), Mix(Cocoa, Pomegranate, 0.25f));
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Drop(-21 + side * 15, -46, 5), Sky, 1.5f);
        }
        else pen.Mouth(-21, -45, 9, Temper.Happy, 3.4f);
        DrawRiverBasketFront(pen);
    }

    static void DrawRiverBasketFront(Pen pen) => pen.Piece(() =>
    {
        SKPath basket = Shape.Svg($"M-82 -40Q0 -18 82 -40C80 -8 50 8 30 8H-30C-50 8 -80 -8 -82 -40Z");
        pen.Fill(basket, Clay, 8);
        Weave(pen, basket, Straw);
        pen.Fill(Shape.Tube(Shape.Curve(-82, -40, -44, -29, 0, -26, 44, -29, 82, -40), 13), Straw, 4);
    });

    static void DrawMast(Pen pen, SKColor stripe)
    {
        pen.Fill(Shape.Box(-6, -300, 12, 280, 6), Chestnut, 3);
        pen.Piece(() =>
        {
            SKPath sail = Shape.Svg($"M12 -290C70 -250 128 -180 122 -112Q66 -96 12 -106Z");
            pen.Fill(sail, Milk, 10);
            // The stripe runs from x 0 to 140, wider than the sail, and relies on the sail passed
            // along to bound it.
            pen.Inlay(Shape.Svg($"M0 -232Q60 -226 140 -200V-164Q60 -188 0 -192Z"), stripe, sail, 8);
        });
        pen.Fill(Shape.Svg($"M-6 -300L-44 -288L-6 -274Z"), Sun, 3);
    }

    static void DrawHull(Pen pen, SKColor wood) => pen.Piece(() =>
    {
        SKPath hull = Shape.Svg($"M-158 -92Q-148 -96 -140 -82Q0 -44 140 -82Q148 -96 158 -92C160 -50 132 -4 96 0H-96C-132 -4 -160 -50 -158 -92Z");
        pen.Fill(hull, wood, 9);
        pen.Stroke(Shape.Arc(-152, -48, 0, -14, 152, -48), Shade(wood), 5, hull);
        pen.Stroke(Shape.Arc(-140, -24, 0, 6, 140, -24), Shade(wood), 5, hull);
        // This band lies 6 below the hull's upper edge and is 14 wide, so it would stick out by 1.
        // The hull bounds it, and no strip of bare wood is left above.
        pen.Stroke(Shape.Svg($"M-156 -84Q-148 -84 -140 -76Q0 -38 140 -76Q148 -84 156 -84"), Straw, 14, hull);
    });
}
