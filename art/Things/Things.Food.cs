/*
 * Draws food with Pen calls, usually a body first, then marks bounded by it, then a gleam or
 * topping. The pieces stand on or near y 0; those worked out around another point, such as Loaf,
 * Grapes and the pot in Salt, are moved into place by pen.At. Fruit is also used by the market
 * stall, and the plate borrows a fish from Animals, so changes to either show up in more than one
 * picture.
 */
namespace Art;

public static partial class Things
{
    /// <summary>
    /// The loaf is shaped around its own middle and reaches 15 below it, so moving it up by 15 sets
    /// it on the ground line.
    /// </summary>
    public static void Loaf(Pen pen) => pen.At(0, -15, 1, () => pen.Piece(() =>
    {
        SKPath loaf = Shape.Blob(-34, 2, -24, -18, 0, -23, 24, -18, 34, 2, 20, 15, -20, 15);
        pen.Fill(loaf, Mix(Straw, Apricot, 0.35f), 7);
        foreach (int x in new[] { -14, 0, 14 }) pen.Stroke(Shape.Curve(x - 4, -16, x + 3, -2), Linen, 6, loaf);
    }));

    public static void FishOnPlate(Pen pen)
    {
        pen.Shadow(0, 0, 70);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Oval(0, -14, 82, 16), Milk, 5);
            pen.Mark(Shape.Oval(0, -15, 62, 10), Mix(Milk, Sky, 0.4f));
        });
        // The with expression makes a copy with closed eyes. The shared OrangeFish, which also
        // swims in the full net, keeps its own temper.
        pen.At(4, -36, 0.66f, () => (Animals.OrangeFish with { Temper = Temper.Asleep }).Draw(pen));
    }

    /// <summary>
    /// The bunch is worked out hanging far above 0, with its lowest berry at -110, and the shift of
    /// 100 brings it down to the ground line.
    /// </summary>
    public static void Grapes(Pen pen, SKColor colour) => pen.At(0, 100, 1, () => pen.Piece(() =>
    {
        Rod(pen, $"M0 -184V-210Q2 -222 16 -224", Chestnut, 7);
        pen.Fill(Shape.Round(7, -2, -194, -20, -184, -34, -192, -58, -188, -54, -206, -66, -220, -46, -226, -34, -242, -22, -226, -2, -222), Meadow, 6);
        pen.Stroke(Shape.Curve(-6, -198, -24, -208, -42, -218), Olive, 4.5f);
        for (int row = 0; row < 4; row++)                             // few and large, each with an edge: so they are berries
            for (int i = 0; i < 4 - row; i++)
            {
                // Rows hold 4, 3, 2 and 1 berries, each row centred on 0: the first at x -39, -13,
                // 13 and 39, the last at 0. The division must be by 2f, since whole numbers would
                // push every second row off centre. Berries are 31 wide and 26 apart, so they
                // overlap by 5 and leave no holes.
                float x = (i - (3 - row) / 2f) * 26, y = row * 21 - 173;
                SKPath berry = Shape.Oval(x, y, 15.5f, 15.5f);
                pen.Fill(berry, colour, 2.5f);
                pen.Stroke(berry, Mix(colour, Cocoa, 0.5f), 3.4f);
                pen.Mark(Shape.Oval(x - 5, y - 5, 4, 3.6f), Clear(Milk, 0.7f));
            }
    }));

    /// <summary>Any round fruit with a leaf.</summary>
    public static void Fruit(Pen pen, SKColor colour)
    {
        pen.Piece(() =>
        {
            Rod(pen, $"M0 -50Q0 -62 6 -66", Chestnut, 6);
            // The body follows the stem and covers its lower end, while the leaf and gleam come
            // after and lie on top.
            pen.Fill(Shape.Blob(0, -50, -22, -54, -32, -30, -22, -6, 0, -2, 22, -6, 32, -30, 22, -54), colour, 8);
        });
        pen.Fill(Shape.Svg($"M4 -58C12 -74 30 -74 40 -64C32 -54 14 -50 4 -58Z"), Meadow, 3);
        Gleam(pen, -15, -40, 7);
    }

    public static void Fig(Pen pen) => pen.Piece(() =>
    {
        SKPath fig = Shape.Svg($"M0 -74C8 -60 34 -46 32 -22C30 -2 14 0 0 0C-14 0 -30 -2 -32 -22C-34 -46 -8 -60 0 -74Z");
        pen.Fill(fig, Plum, 8);
        // The factors bend each line with the fig's side: for 11 it passes from x 4.4 through 14.3
        // back to 8.8.
        foreach (float x in new[] { -11f, 11f }) pen.Stroke(Shape.Curve(x * 0.4f, -56, x * 1.3f, -28, x * 0.8f, -8), Mix(Plum, Lilac, 0.5f), 4, fig);
        pen.Fill(Shape.Box(-4, -82, 9, 14, 4), Olive, 2);
    });

    public static void Pomegranates(Pen pen)
    {
        pen.Piece(() =>
        {
            // The crown reaches down to -58 and the fruit up to -62, so the fruit, drawn second,
            // hides the crown's flat foot.
            pen.Fill(Shape.Round(2, -12, -58, -14, -78, -5, -68, 0, -80, 5, -68, 14, -78, 12, -58), Coral, 3);
            pen.Fill(Shape.Oval(0, -31, 33, 31), Pomegranate, 8);
        });
        pen.Mark(Shape.Blob(4, -46, 24, -42, 26, -18, 10, -10, 2, -26), Linen);
        foreach (var (x, y) in new[] { (11f, -38f), (19f, -30f), (10f, -26f), (18f, -19f) }) pen.Mark(Shape.Oval(x, y, 3.8f, 4.2f), Pomegranate);
        Gleam(pen, -16, -44, 6);
    }

    public static void Dates(Pen pen)
    {
        pen.Stroke(Shape.Svg($"M0 -92V-66M0 -80Q-18 -76 -20 -58M0 -80Q18 -76 20 -58"), Olive, 6);
        foreach (var (x, y) in new[] { (-20f, -50f), (20f, -50f), (0f, -52f), (-13f, -24f), (12f, -22f) }) pen.Fill(Shape.Oval(x, y, 11, 16), Brick, 4);
    }

    public static void HoneyPot(Pen pen)
    {
        pen.Shadow(0, 0, 40);
        pen.Piece(() =>
        {
            SKPath pot = Turned(22, 0, 40, -26, 34, -58, 24, -66);
            pen.Fill(pot, Straw, 8);
            // The honey is drawn 50 to each side, wider than the pot, and is cut to it, so its
            // drips need not follow the pot's curve.
            pen.Inlay(Shape.Svg($"M-50 -80H50V-46Q40 -28 30 -44Q20 -56 10 -38Q0 -18 -10 -40Q-20 -54 -30 -40Q-40 -34 -50 -46Z"), Apricot, pot, 4);
            pen.Fill(Shape.Box(-30, -74, 60, 13, 6), Sun, 3);
        });
    }

    public static void Cake(Pen pen)
    {
        pen.Shadow(0, 0, 66);
        pen.Piece(() =>
        {
            // The lower tier comes first. The upper one stands at -42, 2 below the other's top at
            // -44, so it rests on the icing without a gap.
            foreach (var (y, half, colour) in new[] { (0f, 62f, Rose), (-42f, 42f, Linen) })
            {
                SKPath tier = Shape.Box(-half, y - 44, half * 2, 44, 9);
                pen.Fill(tier, colour, 6);
                // One Q and four T segments, each 0.4 of the half width, make the wavy lower edge
                // of the icing. T mirrors the last control point, so the wave swings down and up
                // in turn: on the lower tier, about -26, it reaches -19 and -33. The icing starts
                // 6 above the tier, which bounds it.
                pen.Inlay(Shape.Svg($"""
                    M{-half} {y - 50}H{half}V{y - 26}
                    Q{half * 0.8f} {y - 12} {half * 0.6f} {y - 26}T{half * 0.2f} {y - 26}T{-half * 0.2f} {y - 26}T{-half * 0.6f} {y - 26}T{-half} {y - 26}Z
                    """), Milk, tier, 3);
            }
            pen.Fill(Shape.Heart(0, -98, 13), Pomegranate, 3);
        });
    }

    public static void Cheese(Pen pen) => pen.Piece(() =>
    {
        SKPath cheese = Shape.Round(6, -46, -26, 44, -56, 48, 0, -46, 0);
        pen.Fill(cheese, Sun, 6);
        pen.Stroke(Shape.Curve(-48, -25, 50, -25), Light(Sun), 5, cheese);
        // Two holes lie in the front face, below the edge at -25, and the third at -36 lies in the
        // sloping top.
        foreach (var (x, y, r) in new[] { (-20f, -10f, 6f), (12f, -14f, 7f), (30f, -36f, 5f) }) pen.Mark(Shape.Oval(x, y, r, r), Apricot, cheese);
    });

    public static void Egg(Pen pen)
    {
        pen.Fill(Shape.Blob(0, 0, -22, -10, -24, -32, -12, -54, 0, -58, 12, -54, 24, -32, 22, -10), Linen, 7);
        Gleam(pen, -10, -42);
    }

    /// <summary>A bowl of it would be sugar or rice: only salt is shaken out of holes.</summary>
    public static void Salt(Pen pen)
    {
        pen.Shadow(0, 0, 42);
        pen.Fill(Shape.Svg($"M-44 -1Q-35 -4 -27 -9Q-22 -12 -17 -9Q-8 -4 2 -1Q-20 3 -44 -1Z"), Milk, 3);
        // Subtracting half the size centres each grain on its point, both of them above the heap.
        foreach (var (x, y) in new[] { (-22f, -36f), (-21f, -20f) }) pen.Fill(Shape.Box(x - 2.5f, y - 2.5f, 5, 5, 1.5f), Milk, 0);
        // The shaker is drawn upright around its own middle and only then turned by -118, which
        // points its cap down to the left, towards the grains and the heap. Its parts can
        // therefore be changed as if it stood straight.
        pen.At(15, -43, 0.9f, () => pen.Piece(() =>
        {
            SKPath pot = Shape.Svg($"M-14 -8L-19 22Q-19 30 -10 30H10Q19 30 19 22L14 -8Z");
            pen.Fill(pot, Lake, 6);
            pen.Stroke(Shape.Curve(-24, 14, 24, 14), Milk, 6, pot);
            pen.Fill(Shape.Svg($"M-17 -7Q-18 -27 0 -27Q18 -27 17 -7Z"), Linen, 2.5f);
            foreach (var (x, y) in new[] { (-8f, -14f), (0f, -20f), (8f, -14f) }) pen.Mark(Shape.Oval(x, y, 2.6f, 2.6f), Cocoa);
        }), -118);
    }
}
