/*
 * Draws signs of faith, building materials and instruments of music as fixed shapes on a pen,
 * without state between calls. Heights are negative, measured from y 0 at the foot. What lies
 * behind is drawn first, and a part that is covered later may run on beneath its cover.
 * ThreeCrosses scales Cross down, and Bricks repeats SingleBrick, so their sizes depend on those
 * methods.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A plain cross of wood.</summary>
    public static void Cross(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-11, -170, 22, 170, 6).Plus(Shape.Box(-54, -132, 108, 22, 6)), Clay, 5);
        pen.Stroke(Shape.Svg($"M-2 -152V-138M3 -96V-60M-36 -121H-20M22 -121H40"), Shade(Clay), 4);
    });

    /// <summary>Three small crosses far away on a hill, in the first light.</summary>
    public static void ThreeCrosses(Pen pen)
    {
        pen.Mark(Shape.Oval(0, -84, 92, 78), Glow(0.55f));
        // The feet stand a little below the line of the hill, which is drawn afterwards and so
        // plants the crosses in it: the middle foot is at -56, the hilltop at -62. A cross 170
        // high becomes about 61 at the sides and 88 in the middle.
        pen.At(-50, -42, 0.36f, () => Cross(pen));
        pen.At(50, -42, 0.36f, () => Cross(pen));
        pen.At(0, -56, 0.52f, () => Cross(pen));
        pen.Piece(() =>
        {
            SKPath hill = Shape.Svg($"M-130 0C-90 -30 -50 -62 0 -62C50 -62 90 -30 130 0Z");
            pen.Fill(hill, Olive, 8);
            foreach (var (x, y) in new[] { (-50f, -22f), (6f, -38f), (52f, -18f) }) pen.Mark(Shape.Oval(x, y, 12, 5), Leaf(Olive), hill);
        });
    }

    /// <summary>An altar of stones with a fire.</summary>
    public static void Altar(Pen pen)
    {
        pen.Shadow(0, 0, 72);
        // The fire comes before the stones and the slab, so that it burns from behind the slab,
        // which spans y -84 to -67.
        pen.At(0, -72, 0.78f, () => Flames(pen));
        pen.Piece(() => Stones(pen, Shape.Round(6, -66, 0, -60, -72, 60, -72, 66, 0), 34, 24));
        pen.Fill(Shape.Box(-72, -84, 144, 17, 7), Linen, 4);
    }

    /// <summary>Bricks laid to a small wall.</summary>
    public static void Bricks(Pen pen)
    {
        pen.Shadow(0, 0, 70);
        // Here (x, y) is the upper left corner of a brick 62 wide and 27 high. The lower two span
        // -62 to 0 and 2 to 64; the third, from -30 to 32, bridges their joint.
        foreach (var (x, y) in new[] { (-62f, -27f), (2f, -27f), (-30f, -54f) }) pen.At(x, y, 1, () => SingleBrick(pen));
    }

    static void SingleBrick(Pen pen)
    {
        pen.Fill(Shape.Box(0, 0, 62, 27, 6), Mix(Coral, Clay, 0.5f), 5);
        pen.Mark(Shape.Box(10, 7, 18, 5, 2.5f), Light(Coral));
    }

    public static void PlankPile(Pen pen)
    {
        pen.Shadow(0, 0, 92);
        foreach (var (x, y, turn) in new[] { (0f, -10f, 0f), (4f, -28f, 2f), (-4f, -47f, -4f) })
            pen.At(x, y, 1, () => pen.Piece(() =>
            {
                // The comparison picks out the middle plank by its exact y from the list above, so
                // both values have to change together or the pile loses its Clay plank.
                pen.Fill(Shape.Box(-90, -9, 180, 18, 5), y == -28 ? Clay : Straw, 4);
                pen.Stroke(Shape.Curve(-60, 0, 20, 0), Shade(Straw), 3.6f);
            }), turn);
    }

    public static void Bell(Pen pen)
    {
        // The clapper is drawn first: the bell hides its upper part and leaves the rest showing
        // below the rim.
        pen.Fill(Shape.Oval(0, -6, 10, 10), Clay, 3);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Oval(0, -88, 9, 9), 6), Straw, 1.5f);
            SKPath bell = Shape.Svg($"M-46 -10C-28 -24 -34 -80 0 -80C34 -80 28 -24 46 -10Q0 2 -46 -10Z");
            pen.Fill(bell, Sun, 7);
            pen.Stroke(Shape.Curve(-50, -24, 0, -16, 50, -24), Straw, 6, bell);
        });
    }

    /// <summary>A long trumpet of silver.</summary>
    public static void Trumpet(Pen pen) => pen.At(0, -30, 1, () => pen.Piece(() =>
    {
        // The trumpet is drawn level along y 0; the -14 degrees given to pen.At raise its wide
        // end. Change its parts in these level coordinates.
        pen.Fill(Shape.Svg($"M-86 -5H30C54 -6 66 -18 80 -32V32C66 18 54 6 30 5H-86Z"), Sun, 5);
        pen.Fill(Shape.Box(-94, -9, 13, 18, 5), Straw, 3);
        pen.Fill(Shape.Box(20, -10, 11, 20, 4), Straw, 2);
        pen.Fill(Shape.Oval(80, 0, 9, 32), Straw, 3);
    }), -14);

    /// <summary>A ram's horn.</summary>
    public static void RamsHorn(Pen pen) => pen.Piece(() =>
    {
        SKPath horn = Shape.Svg($"M-78 -16C-30 0 20 -10 34 -50Q40 -76 30 -92L76 -98C84 -40 50 16 -20 18C-50 18 -70 8 -84 -2Z");
        pen.Fill(horn, Sand, 8);
        // (x, y) is the middle of a band and (dx, dy) half its length, slanted to cross the horn
        // there: the first runs from (-37, -12) to (-43, 20).
        foreach (var (x, y, dx, dy) in new[] { (-40f, 4f, -3f, 16f), (0f, 2f, 6f, 18f), (36f, -22f, 22f, 12f) }) pen.Stroke(Shape.Curve(x - dx, y - dy, x + dx, y + dy), Clay, 6, horn);
        pen.Mark(Shape.Oval(53, -95, 19, 6), Shade(Clay));
    });

    public static void Harp(Pen pen) => pen.Piece(() =>
    {
        // From left to right a string's foot rises by 6, from -14 to -38, along the frame, which
        // is drawn afterwards and covers the feet.
        for (int i = 0; i < 5; i++) pen.Stroke(Shape.Curve(-32 + i * 15, -112, -32 + i * 15, -14 - i * 6), Milk, 4);
        pen.Fill(Shape.Tube(Shape.Svg($"M-50 -8C-58 -60 -58 -100 -44 -124C-24 -96 20 -120 48 -142C66 -84 40 -20 -50 -8Z"), 14), Straw, 4);
        pen.Fill(Shape.Oval(48, -144, 11, 11), Sun, 3);
    });

    public static void Drum(Pen pen)
    {
        pen.Shadow(0, 0, 54);
        pen.Piece(() =>
        {
            SKPath drum = Shape.Svg($"M-52 -72Q0 -54 52 -72V-12Q0 10 -52 -12Z");
            pen.Fill(drum, Coral, 7);
            pen.Stroke(Shape.Svg($"M-52 -58L-26 -4L0 -52L26 -4L52 -58"), Sun, 7, drum);
            pen.Fill(Shape.Oval(0, -74, 54, 16), Linen, 4);
        });
    }
}
