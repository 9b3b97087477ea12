namespace Kelmo.Games.DaveDozeza2;

/// <summary>Flat stones with something on them, and what flies through the air.</summary>
static class Pictures
{
    static readonly SKColor slate = Mix(Heather, Sky, 0.35f), smooth = Mix(Milk, Silver, 0.4f);

    public static readonly Picture
        Back = Slab(slate, pen =>
        {
            foreach (var (x, y, wide) in new[] { (-24f, -18f, 40f), (18, 6, 52), (-30, 26, 34) }) pen.Stroke(Shape.Curve(x - wide / 2, y, x, y - 5, x + wide / 2, y), Clear(Milk, 0.4f), 5);
        }),
        Stone = Pen.Draw(pen => DrawStone(pen, 0, 0, 22)),
        Pebble = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 11, 9), Heather, 3)),
        Point = Pen.Draw(pen => DrawPoint(pen, 0, 0, 0.55f, 0)),
        Wave = Pen.Draw(pen => pen.At(0, 0, 1, () => Things.Wave(pen), flip: true)),
        Shield = Pen.Draw(pen => DrawShield(pen, Lake, Straw)),
        LostShield = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 17, 17), Clear(Milk, 0.7f), 5)),
        Hollows = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-178, -52, 356, 104, 46), Mix(Linen, Sand, 0.5f), 8);
            for (int i = -1; i <= 1; i++)
            {
                pen.Mark(Shape.Oval(i * 116, 0, 50, 38), slate);
                pen.At(i * 116 - 8, -24, 0.42f, () => PointingHand.Look(pressing: false).Draw(pen.Canvas));
            }
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(30, 66, 0.72f, () => Cast.David.Draw(pen, Pose.Wave));
            pen.At(-40, 40, 0.72f, () => Good![0].Draw(pen.Canvas));
        });

    /// <summary>Bright, with a smooth stone. Dark, with the point of a spear. Always one: two would seem to count twice.</summary>
    public static readonly Picture[]
        Good =
        [
            Slab(Sun, pen => DrawStone(pen, 0, 0, 40)),
            Slab(Sun, pen => pen.At(0, 0, 1, () => DrawStone(pen, 0, 0, 40), 24)),
        ],
        Bad =
        [
            Slab(Mix(Pomegranate, Plum, 0.4f), pen => DrawPoint(pen, 0, 0, 1.1f, 60)),
            Slab(Mix(Pomegranate, Plum, 0.4f), pen => DrawPoint(pen, 0, 0, 1.1f, -60)),
        ];

    /// <summary>The water rises a little around it.</summary>
    static Picture Slab(SKColor colour, Action<Pen> draw) => Pen.Draw(pen =>
    {
        SKPath slab = Shape.Blob(-72, 4, -58, -40, -10, -54, 48, -46, 74, -6, 60, 40, 6, 52, -52, 44);
        pen.Mark(Shape.Oval(0, 12, 84, 58), Clear(Milk, 0.4f));
        pen.Line = 5;
        pen.Fill(slab, colour, 10);
        draw(pen);
    });

    static void DrawStone(Pen pen, float x, float y, float size)
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(x, y, size, size * 0.84f), smooth, size * 0.2f);
        pen.Mark(Shape.Oval(x - size * 0.3f, y - size * 0.32f, size * 0.24f, size * 0.14f), Milk);
    }

    /// <summary>Its tip, and a piece of the shaft.</summary>
    static void DrawPoint(Pen pen, float x, float y, float size, float degrees) => pen.At(x, y, size, () =>
    {
        pen.Line = 4 / size;
        pen.Fill(Shape.Box(-6, 4, 12, 46, 4), Straw, 3);
        pen.Fill(Shape.Round(4, 0, -54, 25, -10, 0, 12, -25, -10), Silver, 7);
        pen.Stroke(Shape.Curve(0, -38, 0, -16, 0, 2), Heather, 4);
    }, degrees);

    static void DrawShield(Pen pen, SKColor colour, SKColor rim)
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(0, 0, 20, 20), rim, 4);
        pen.Fill(Shape.Oval(0, 0, 11, 11), colour, 0);
    }
}
