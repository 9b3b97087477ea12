namespace Kelmo.Games.SonhosDeJose1;

/// <summary>What only this game draws: stripes of a coat, and a sky in which sun and moon shine at the same time.</summary>
static class Pictures
{
    static readonly SKColor[] coat = [Coral, Art.Pal.Sun, Lake, Milk, Meadow, Plum];

    public static readonly Picture
        Dawn = Scenery.Heaven.In(Daylight.Dawn),
        Sun = Pen.Draw(Things.SunWithRays),
        Moon = Pen.Draw(Things.Moon),
        Cloud = Pen.Draw(Things.Cloud),
        Sheaf = Foot(Things.Sheaf),
        Star = Foot(Things.Star),
        SmallStar = Ui.Centred(Pen.Draw(Things.Star), 56),
        Glow = Pen.Draw(pen => pen.Glow(0, 0, 120, Art.Pal.Sun)),
        Puff = Pen.Draw(pen => pen.Mark(Shape.Fluff(0, 0, 62, 22, 9), Clear(Milk, 0.6f))),
        /// <summary>In an upper corner of a maze: hearts and clock lie on it, and not on a cow that passes behind.</summary>
        WideBank = Pen.Draw(pen => DrawBank(pen, 196)), NarrowBank = Pen.Draw(pen => DrawBank(pen, 128)),
        LargeCloud = Pen.Draw(pen =>
        {
            foreach (var (x, y) in new[] { (-360f, 30f), (360f, 20f), (0f, -40f), (-190f, 110f), (200f, 120f) }) pen.At(x, y, 5.4f, () => Things.Cloud(pen));
            foreach (int side in new[] { -1, 1 })                     // it sleeps as it drifts by: a dream, and no fault
            {
                pen.Stroke(Shape.Curve(side * 95 - 34, 0, side * 95, 26, side * 95 + 34, 0), Cocoa, 13);
                pen.Mark(Shape.Oval(side * 165, 52, 34, 22), Rose);
            }
            pen.Stroke(Shape.Curve(-34, 62, 0, 84, 34, 62), Cocoa, 12);
        }),
        Ring = RingAround(98),
        Bed = Pen.Draw(Things.Bed),
        /// <summary>Hangs from the thin cow's mouth.</summary>
        Blanket = Pen.Draw(pen => pen.At(0, 0, 0.6f, () => Things.Blanket(pen, Lake), 70)),
        FlowingCoat = Pen.Draw(pen =>
        {
            for (int i = 0; i < coat.Length; i++)
                foreach (int side in new[] { -1, 1 })
                {
                    SKPath stripe = Shape.Curve(side * (8 + i * 14), 40, side * (90 + i * 18), 130 + i * 16, side * (330 + i * 10), 150 + i * 34, side * 700, 110 + i * 56);
                    pen.Stroke(stripe, Line(coat[i]), 58);
                    pen.Stroke(stripe, coat[i], 50);
                }
        }),
        GameIcon = Pen.Draw(pen =>
        {
            for (int i = 0; i < 5; i++) pen.Stroke(Shape.Curve(-96, 20 + i * 18, -30, 44 + i * 15, 40, 20 + i * 18, 96, 40 + i * 16), coat[i], 19);
            pen.At(-56, -62, 0.6f, () => Things.SunWithRays(pen));
            pen.At(62, -62, 0.55f, () => Things.Moon(pen));
            pen.At(0, 84, 0.86f, () => Cast.Joseph.Draw(pen, Pose.Cheer));
        });

    /// <summary>As thin around something large as around something small.</summary>
    public static Picture RingAround(float width) => Pen.Draw(pen =>
    {
        pen.Stroke(Shape.Oval(0, 0, width / 2, width / 2), Milk, 15);
        pen.Stroke(Shape.Oval(0, 0, width / 2, width / 2), Pomegranate, 8);
    });

    /// <summary>What is tapped where a stripe begins: its colour and its sign.</summary>
    public static readonly Picture[] Starts = [.. MazeLevel.Colours.Select(colour => Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 96, Milk);
        pen.Fill(Shape.Oval(0, 0, 60, 60), Milk, 5);
        colour.Spot(50).Draw(pen.Canvas);
    }))];

    /// <summary>All stripes of a maze, each in the colour of its start and with its sign on it. The middle is the map's.</summary>
    public static Picture Stripes(LevelMap map)
    {
        const float Cell = Above.Cell, Width = 0.84f * Cell;
        return Pen.Draw(pen =>
        {
            for (int colour = 0; colour < MazeLevel.Colours.Length; colour++)
            {
                SignedColour look = MazeLevel.Colours[colour];
                char sign = (char)('a' + colour);
                SKPath stripe = Shape.Build(path =>
                {
                    foreach (var (x, y, _) in map.Signs.Where(it => it.Sign == sign))
                        foreach (var (aside, up) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) })
                        {
                            if ("~s*".Contains(map[x + aside, y + up])) continue;
                            path.MoveTo(X(x), Y(y));
                            path.LineTo(X(x + aside), Y(y + up));
                        }
                });
                pen.Stroke(stripe, Clear(Plum, 0.3f), Width + 22);
                pen.Stroke(stripe, Line(look.Colour), Width + 8);
                pen.Stroke(stripe, look.Colour, Width);
                pen.Stroke(stripe, Light(look.Colour), Width * 0.62f);
                pen.Stroke(stripe, look.Colour, Width * 0.46f);
                foreach (var (x, y, _) in map.Signs.Where(it => it.Sign == sign && it.X % 2 == 1 && it.Y % 2 == 1)) pen.Draw(look.Sign, X(x), Y(y), 13, look.Ink);
            }
        });

        float X(int x) => (x + 0.5f - map.Width / 2f) * Cell;
        float Y(int y) => (map.Rows / 2f - y - 0.5f) * Cell;
    }

    /// <summary>Stands on its point, to bow.</summary>
    static Picture Foot(Action<Pen> thing)
    {
        SkiaSharp.SKRect room = Pen.Draw(thing).Bounds;
        return Pen.Draw(pen => pen.At(-room.MidX, -room.Bottom, 1, () => thing(pen)));
    }

    static void DrawBank(Pen pen, float width)
    {
        foreach (var (more, strength) in new[] { (14f, 0.5f), (0f, 1f) }) pen.Mark(Shape.Fluff(0, 0, width + more, 74 + more, 13), Clear(Mix(Milk, Lilac, 0.12f), strength));
    }
}
