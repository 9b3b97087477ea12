/*
 * Holds the drawn pictures of the duel as static fields, shared by the menu, the lesson, the pick
 * row and the shield-sized props. Slab draws the common flat stone and then calls back for what
 * lies on it; DrawStone draws the smooth stone at any size. Some pictures are drawn into others,
 * so the order of the fields matters.
 */
namespace Kelmo.Games.DaveDozeza2;

/// <summary>Flat stones with something on them, and what flies through the air.</summary>
static class Pictures
{
    /// <summary>
    /// These colours must stand above the pictures, because static fields are set from top to
    /// bottom and Slab is handed its colour at once.
    /// </summary>
    static readonly SKColor rock = Mix(Mix(Silver, Mushroom, 0.4f), Linen, 0.4f), smooth = Mix(Heather, Silver, 0.5f),
        fresh = Mix(Sun, Milk, 0.2f), wet = Mix(Plum, Rose, 0.3f);

    public static readonly Picture
        Back = Slab(rock, pen =>
        {
            pen.Mark(Shape.Oval(-26, -30, 28, 8), Clear(Milk, 0.5f));
            foreach (var (x, y, size) in new[] { (-44f, 4f, 5f), (-16, 20, 7), (14, -14, 6), (40, 10, 5), (26, 30, 4), (-34, 32, 4), (46, -20, 4), (-4, -4, 3) })
                pen.Mark(Shape.Oval(x, y, size, size * 0.8f), Mix(rock, Plum, 0.4f));
        }),
        Stone = Pen.Draw(pen => DrawStone(pen, 22)),
        Pebble = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 11, 9), Heather, 3)),
        Wave = Pen.Draw(pen => pen.At(0, 0, 1, () => Things.Wave(pen), flip: true)),
        SmallWave = Pen.Draw(pen => pen.At(0, 0, 0.5f, () => Wave!.Draw(pen.Canvas))),
        Stud = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Oval(0, 0, 15, 15), Sun, 4);
        }),
        /// <summary>As high as David; in the end it is his boat.</summary>
        LargeShield = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Oval(0, 0, 120, 120), Coral, 12);
            pen.Mark(Shape.Oval(0, 0, 60, 60), Mix(Coral, Milk, 0.35f));
            pen.Fill(Shape.Oval(0, 0, 44, 44), Sun, 5);
            pen.Fill(Shape.Oval(0, 0, 26, 26), Lake, 4);
        }),
        Hollows = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-178, -52, 356, 104, 46), Mix(Linen, Sand, 0.5f), 8);
            // The hollows lie at -116, 0 and 116. PickRow uses the same distance and the same
            // scale of 0.62, so a picked face covers its hollow exactly; change both together.
            for (int i = -1; i <= 1; i++)
            {
                pen.At(i * 116, 0, 0.62f, () => Back!.Draw(pen.Canvas));
                pen.At(i * 116 + 6, -4, 0.52f, () => PointingHand.Look(pressing: true).Draw(pen.Canvas));
            }
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(30, 66, 0.72f, () => Cast.David.Draw(pen, Pose.Wave));
            // Good is set further down than this field, so this drawing may run only once the
            // class has been set up.
            pen.At(-40, 40, 0.72f, () => Good![0].Draw(pen.Canvas));
        });

    /// <summary>Bright, with a smooth stone. Dark, with a wave. Always one: two would seem to count twice.</summary>
    public static readonly Picture[]
        Good =
        [
            Slab(fresh, pen => DrawStone(pen, 40)),
            Slab(fresh, pen => pen.At(0, 0, 1, () => DrawStone(pen, 40), 24)),
        ],
        Bad =
        [
            Slab(wet, pen => Ui.Centred(Wave, 104).Draw(pen.Canvas)),
            Slab(wet, pen => pen.At(0, 0, 1, () => Ui.Centred(Wave, 104).Draw(pen.Canvas), flip: true)),
        ];

    /// <summary>The water rises a little around it.</summary>
    static Picture Slab(SKColor colour, Action<Pen> draw) => Pen.Draw(pen =>
    {
        SKPath slab = Shape.Blob(-72, 4, -58, -40, -10, -54, 48, -46, 74, -6, 60, 40, 6, 52, -52, 44);
        // The pale oval is drawn before the slab and is larger, so only its edge shows round the
        // stone.
        pen.Mark(Shape.Oval(0, 12, 84, 58), Clear(Milk, 0.4f));
        pen.Line = 5;
        pen.Fill(slab, colour, 10);
        // The face comes last and so lies on top; it may change pen.Line, since the slab is
        // already drawn.
        draw(pen);
    });

    /// <summary>
    /// The measures are shares of size, so the stone keeps its look: at 40 it is 33.6 high from its
    /// middle and its first speck lies at (14, 8), at 22 the height is 18.48. Only the line stays
    /// at 4.
    /// </summary>
    static void DrawStone(Pen pen, float size)
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(0, 0, size, size * 0.84f), smooth, size * 0.2f);
        pen.Mark(Shape.Oval(-size * 0.3f, -size * 0.36f, size * 0.3f, size * 0.16f), Clear(Milk, 0.85f));
        foreach (var (right, down) in new[] { (0.35f, 0.2f), (-0.2f, 0.4f), (0.1f, -0.1f), (0.5f, -0.25f) })
            pen.Mark(Shape.Oval(size * right, size * down, size * 0.06f, size * 0.05f), Clear(Denim, 0.5f));
    }
}
