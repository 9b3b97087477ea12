/*
 * Draws household things a figure can hold, each around its own origin with y downwards. Bowls,
 * baskets, pails and cloths share private helpers, and their public methods only choose the
 * colours. Handles are drawn first, so that the body covers their ends; rims and lids come last.
 * Stripes and cuts that run past an outline get that outline as their last argument. The pouring
 * versions draw the upright thing turned, with the water outside the turn.
 */
namespace Art;

public static partial class Held
{
    /// <summary>
    /// Drawn large, then shrunk to 0.72 and moved by (20, 20): the rim's top at -76 ends up at
    /// about -34.7. Change sizes in the unshrunk measure.
    /// </summary>
    public static void Jar(Pen pen) => pen.At(20, 20, 0.72f, () => pen.Piece(() =>
    {
        SKPath jar = Shape.Svg($"M-16 -66C-14 -54 -40 -46 -40 -18C-40 6 -24 14 -16 16H16C24 14 40 6 40 -18C40 -46 14 -54 16 -66Z");
        pen.Fill(jar, Clay, 8);
        pen.Stroke(Shape.Curve(-44, -30, 0, -22, 44, -30), Linen, 8, jar);
        pen.Stroke(Shape.Curve(-44, -16, 0, -8, 44, -16), Brick, 5, jar);
        // The rim covers the open top of the neck at y = -66.
        pen.Fill(Shape.Box(-21, -76, 42, 13, 6), Clay, 4);
    }));

    /// <summary>A small jar with a lid, for ointment.</summary>
    public static void SmallJar(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M-9 -30C-22 -24 -22 2 -10 8H10C22 2 22 -24 9 -30Z"), Lilac, 5);
        pen.Fill(Shape.Box(-12, -38, 24, 9, 4), Sun, 2);
    });

    public static void Jug(Pen pen) => pen.Piece(() =>
    {
        // Both ends of the handle lie at x = 14, inside the belly drawn next.
        pen.Fill(Shape.Tube(Shape.Svg($"M14 -20C36 -20 34 14 14 14"), 6.5f), Brick, 2);
        pen.Fill(Shape.Svg($"M-14 -40L14 -36C10 -24 22 -16 20 4C20 22 10 24 0 24C-12 24 -20 20 -20 4C-20 -14 -8 -24 -14 -40Z"), Clay, 6);
    });

    /// <summary>A <see cref="Jug"/> that is tipped over, with its water.</summary>
    public static void PouringJug(Pen pen)
    {
        // The water isn't part of the turned jug, so it falls straight down. Turning by 74 brings
        // the mouth to about x = 40, where the stream starts; another angle needs another start.
        pen.Fill(Shape.Tube(Shape.Curve(40, -14, 54, -6, 56, 52), 11), Sky, 2);
        pen.At(4, 0, 1, () => Jug(pen), 74);
    }

    public static void Cup(Pen pen) => pen.Piece(() =>
        pen.Fill(Shape.Svg($"M-14 -34H14C14 -16 8 -10 4 -8V6L12 14H-12L-4 6V-8C-8 -10 -14 -16 -14 -34Z"), Sun, 4));

    public static void Bowl(Pen pen) => Bowl(pen, null);

    /// <summary>
    /// The colour is what the bowl holds; null in the plain version leaves it empty.
    /// </summary>
    public static void BowlOfWater(Pen pen) => Bowl(pen, Sky);

    public static void Incense(Pen pen)
    {
        // The smoke starts at y = -24, the top of the contents, and is drawn first so that the
        // bowl covers its foot.
        pen.Stroke(Shape.Svg($"M0 -24C-14 -36 12 -44 0 -58C-8 -68 4 -74 4 -80"), Clear(Milk, 0.85f), 8);
        Bowl(pen, Apricot);
    }

    public static void OilLamp(Pen pen) => pen.Piece(() =>
    {
        // The flame goes behind the spout, which hides its lower end.
        pen.Fill(Shape.Drop(30, -28, 9), Sun, 2);
        pen.Fill(Shape.Svg($"M-24 -12Q-26 -20 -14 -20H12L32 -18Q36 -10 26 -6C18 10 -20 12 -24 -12Z"), Clay, 5);
    });

    public static void Lantern(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-14 16Q0 -16 14 16"), 4.5f), Chestnut, 1);
        pen.Fill(Shape.Box(-15, 16, 30, 36, 7), Sun, 6);
        pen.Mark(Shape.Drop(0, 37, 8), Milk);
        // The roof hides the seam between handle and glass at y = 16, and the base below does the
        // same for the lower edge at 52.
        pen.Fill(Shape.Round(4, -20, 20, -10, 8, 10, 8, 20, 20), Chestnut, 2);
        pen.Fill(Shape.Box(-18, 48, 36, 8, 3), Chestnut, 2);
    });

    public static void Bread(Pen pen) => pen.At(6, -8, 0.85f, () => pen.Piece(() =>
    {
        SKPath loaf = Shape.Blob(-34, 2, -24, -18, 0, -23, 24, -18, 34, 2, 20, 15, -20, 15);
        pen.Fill(loaf, Mix(Straw, Apricot, 0.35f), 7);
        foreach (int x in new[] { -14, 0, 14 }) pen.Stroke(Shape.Curve(x - 4, -16, x + 3, -2), Linen, 6, loaf);
    }), -12);

    public static void Basket(Pen pen) => Basket(pen, Sun);

    public static void BasketOfBread(Pen pen) => Basket(pen, Mix(Straw, Apricot, 0.4f));

    public static void BasketOfGrapes(Pen pen) => Basket(pen, Plum);

    public static void Bucket(Pen pen) => Pail(pen, Clay);

    public static void PaintPot(Pen pen) => Pail(pen, Coral);

    public static void Bundle(Pen pen) => pen.Piece(() =>                // on a stick over the shoulder
    {
        // The stick's upper end disappears under the bundle, and the knot is laid over both.
        pen.Fill(Shape.Tube(Shape.Svg($"M-14 30L22 -62"), 6.5f), Chestnut, 2);
        pen.Fill(Shape.Blob(26, -70, 6, -58, 2, -34, 20, -22, 42, -30, 46, -52), Lake, 6);
        pen.Fill(Shape.Round(3, 16, -72, 34, -84, 34, -68), Lake, 2);
        foreach (var (x, y) in new[] { (16f, -48f), (32f, -42f), (22f, -32f) }) pen.Mark(Shape.Oval(x, y, 3.4f, 3.4f), Milk);
    });

    public static void Towel(Pen pen) => Draped(pen, Milk, Sky);

    public static void BlueCloth(Pen pen) => Draped(pen, Denim, Sky);

    public static void Comb(Pen pen) => pen.Piece(() =>
    {
        SKPath comb = Shape.Box(-12, -42, 24, 34, 5);
        pen.Fill(comb, Straw, 3);
        // The gaps between the teeth are dark strokes at x = -5, 1 and 7, from the top edge
        // halfway down, not holes.
        for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(-5 + i * 6, -42, -5 + i * 6, -25), Shade(Shade(Straw)), 3.4f, comb);
    });

    public static void Fan(Pen pen) => pen.At(0, 0, 1, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M0 30V-40"), 6), Straw, 2);
        // Five blades turn around the top of the handle at (0, -40), from -60 to 60 degrees. Even
        // i gives Lake, so both outer blades and the middle one match. The outer call then tilts
        // the whole fan by 32.
        for (int i = -2; i <= 2; i++)
            pen.At(0, -40, 1, () => pen.Fill(Shape.Blob(-8, 0, -11, -28, 0, -44, 11, -28, 8, 0), i % 2 == 0 ? Lake : Sun, 4), i * 30);
    }), 32);

    public static void CookingPot(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-20 22Q0 -18 20 22"), 4.5f), Chestnut, 1);
        pen.Fill(Shape.Svg($"M-24 16H24C30 36 18 50 0 50C-18 50 -30 36 -24 16Z"), Heather, 6);
    });

    public static void StrawBag(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-16 18Q0 -22 18 18"), 5), Brick, 1);
        SKPath bag = Shape.Svg($"M-22 14H24C30 34 26 50 14 52H-12C-24 50 -28 34 -22 14Z");
        pen.Fill(bag, Straw, 5);
        // The woven lines lie at y = 24, 33 and 42 and run past both sides of the bag, which
        // bounds them.
        for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(-28, 24 + i * 9, 30, 24 + i * 9), Clay, 3.6f, bag);
    });

    public static void WateringCan(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-14 14C-14 -14 16 -10 14 14"), 5.5f), Lake, 1.5f);
        // The spout begins at (14, 34) inside the can, so the body drawn last hides where it
        // joins.
        pen.Fill(Shape.Limb(14, 34, 28, 22, 36, 4, 8, 6), Lake, 2);
        pen.Fill(Shape.Round(3, 26, 4, 38, -6, 46, 4, 34, 14), Sky, 2);
        pen.Fill(Shape.Svg($"M-19 12H19L22 42Q0 48 -22 42Z"), Lake, 5);
    });

    /// <summary>A <see cref="WateringCan"/> that is tipped over, with its water.</summary>
    public static void PouringCan(Pen pen)
    {
        // The drops are placed outside the turned can, so they stay upright. Their places suit a
        // tilt of 38 and have to move with the spout if that changes.
        foreach (var (x, y) in new[] { (52f, 30f), (46f, 44f), (58f, 48f), (50f, 62f) }) pen.Fill(Shape.Drop(x, y, 5), Sky, 1.5f);
        pen.At(0, 0, 1, () => WateringCan(pen), 38);
    }

    public static void Firewood(Pen pen) => pen.Piece(() =>
    {
        // The upper logs come first and the lower ones overlap them. Each log reaches from x - 18
        // to x + 26, with its cut end near the right.
        foreach (var (x, y) in new[] { (-14f, -14f), (2f, -18f), (-6f, -2f), (12f, -5f) })
        {
            pen.Fill(Shape.Box(x - 18, y - 6, 44, 13, 6), Chestnut, 3);
            pen.Mark(Shape.Oval(x + 20, y + 0.5f, 4.4f, 4.8f), Sand);
        }
    });

    /// <summary>A sleeping mat, rolled up.</summary>
    public static void Mat(Pen pen) => pen.Piece(() =>
    {
        SKPath roll = Shape.Box(-12, -40, 26, 74, 12);
        pen.Fill(roll, Coral, 5);
        // Ties at y = -22, -2 and 18, handed the roll because they are wider than it.
        for (int i = 0; i < 3; i++) pen.Stroke(Shape.Curve(-16, -22 + i * 20, 18, -22 + i * 20), Linen, 6, roll);
        pen.Mark(Shape.Oval(1, -31, 6, 4), Shade(Coral));
    });

    public static void FoldedCloth(Pen pen) => pen.Piece(() =>
    {
        // Counts down so that the lowest layer, at y = -2, is drawn first. The layers are 12 high
        // but 9 apart, so each covers the top 3 of the one below.
        for (int i = 2; i >= 0; i--) pen.Fill(Shape.Box(-28, -20 + i * 9, 58, 12, 5), i == 1 ? Linen : Milk, 3);
    });

    public static void Bricks(Pen pen) => pen.Piece(() =>
    {
        // Two bricks side by side with a gap of 2, and a third across the gap, overlapping them by
        // 2.
        foreach (var (x, y) in new[] { (-30f, -8f), (1f, -8f), (-15f, -25f) }) pen.Fill(Shape.Box(x, y, 29, 15, 3), Brick, 3);
    });

    static void Bowl(Pen pen, SKColor? content) => pen.Piece(() =>
    {
        // The contents go in before the bowl, whose front wall hides their lower part, so just the
        // surface behind the rim shows.
        if (content is SKColor colour) pen.Fill(Shape.Oval(0, -16, 24, 8), colour, 2);
        pen.Fill(Shape.Svg($"M-28 -16Q0 -6 28 -16C28 4 14 12 0 12C-14 12 -28 4 -28 -16Z"), Clay, 5);
    });

    static void Basket(Pen pen, SKColor content) => pen.At(2, 6, 1, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-22 14C-20 -18 20 -18 22 14"), 6), Clay, 2);
        // The contents reach from y = -1 to 17; the basket and its rim cover everything below 8,
        // so they seem to heap over the edge.
        foreach (float x in new[] { -14f, 0, 14 }) pen.Fill(Shape.Oval(x, 8, 10, 9), content, 3);
        SKPath basket = Shape.Svg($"M-29 12H29C29 26 24 38 18 40H-18C-24 38 -29 26 -29 12Z");
        pen.Fill(basket, Clay, 4);
        // The second row is shifted by 6, half the step of 12, so that the marks alternate like
        // wickerwork.
        for (int row = 0; row < 2; row++)
            for (int i = -2; i <= 2; i++) pen.Mark(Shape.Box(i * 12 + row * 6 - 5, 18 + row * 9, 8, 5, 2.5f), Straw, basket);
        pen.Fill(Shape.Box(-32, 8, 64, 9, 4), Straw, 2);
    }));

    static void Pail(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-17 22Q0 -14 17 22"), 4.5f), Chestnut, 1);
        SKPath pail = Shape.Svg($"M-21 18H21L15 50H-15Z");
        pen.Fill(pail, colour, 5);
        // The hoop is shaded twice from the pail's own colour, so it suits any colour passed in.
        pen.Stroke(Shape.Curve(-24, 29, 24, 29), Shade(Shade(colour)), 5, pail);
    });

    static void Draped(Pen pen, SKColor colour, SKColor stripe) => pen.Piece(() =>
    {
        SKPath cloth = Shape.Svg($"M-16 -6Q0 -12 16 -6L19 42Q0 48 -19 42Z");
        pen.Fill(cloth, colour, 5);
        // The stripe follows the curve of the hem; its ends at 22 lie beyond the cloth, which
        // bounds them.
        pen.Stroke(Shape.Curve(-22, 30, 0, 35, 22, 30), stripe, 6, cloth);
    });
}
