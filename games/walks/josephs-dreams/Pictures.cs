namespace Kelmo.Games.SonhosDeJose1;

/// <summary>What only this game draws: stripes of a coat, and a sky in which sun and moon shine at the same time.</summary>
static class Pictures
{
    static readonly SKColor[] coat = [Coral, Art.Pal.Sun, Lake, Milk, Meadow, Plum];

    public static readonly Picture
        Dawn = Scenery.Heaven.In(Daylight.Dawn),
        Sun = Pen.Draw(Things.SunWithRays),
        Moon = Pen.Draw(Things.Moon),
        /// <summary>Under the steering knob, which is as blue as one of the stripes.</summary>
        Plate = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 112, 112), Clear(Milk, 0.8f))),
        Cloud = Pen.Draw(Things.Cloud),
        Sheaf = Foot(Things.Sheaf),
        SmallStar = Ui.Centred(Pen.Draw(Things.Star), 56),
        Glow = Pen.Draw(pen => pen.Glow(0, 0, 120, Art.Pal.Sun)),
        /// <summary>His own night, in which he sleeps while he dreams. The middle is 0.</summary>
        SleepersNight = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Fluff(0, 0, 236, 112, 15), Mix(Milk, Lilac, 0.25f), 4);
            pen.Mark(Shape.Fluff(0, 2, 214, 92, 15), Mix(Night, Plum, 0.5f));
            foreach (var (x, y) in new[] { (-150f, -62f), (-60f, -78f), (96f, -72f), (176f, -24f), (170f, 44f), (40f, 74f), (-176f, 40f) })
                pen.Mark(Shape.Star(x, y, 8, 0.45f, 4), Art.Pal.Sun);
            pen.Fill(Shape.Fluff(-132, 2, 62, 66, 8), Milk, 6);
        }),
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
        const float Cell = Above.Cell, Width = 1.12f * Cell;
        return Pen.Draw(pen =>
        {
            for (int colour = 0; colour < MazeLevel.Colours.Length; colour++)
            {
                SignedColour look = MazeLevel.Colours[colour];
                IReadOnlyList<IReadOnlyList<(int X, int Y)>> ways = MazeLevel.WaysOf(map, colour);
                if (ways.Count == 0) continue;
                SKPath stripe = Shape.Build(path =>
                {
                    var (x, y) = ways[0][0];
                    path.MoveTo(X(x), Y(y) + (ways[0][1].Y < y ? 0 : 1.4f * Cell));                                 // it comes from below the sleeper
                    path.LineTo(X(x), Y(y));
                    foreach (var way in ways) Wind(path, way, begins: way != ways[0]);
                });
                pen.Stroke(stripe.Move(6, 10), Clear(Plum, 0.28f), Width + 10);
                pen.Stroke(stripe, Line(look.Colour), Width + 9);
                pen.Stroke(stripe, look.Colour, Width);
                pen.Stroke(stripe, Light(look.Colour), Width * 0.72f);
                pen.Stroke(stripe, look.Colour, Width * 0.6f);
                foreach (var way in ways)
                    for (int i = 2; i < way.Count - 2; i += 2)
                        if (!MazeLevel.IsCorner(way[i - 1], way[i + 1])) pen.Draw(look.Sign, X(way[i].X), Y(way[i].Y), 17, look.Ink);
            }
        });

        void Wind(SkiaSharp.SKPathBuilder path, IReadOnlyList<(int X, int Y)> way, bool begins)
        {
            if (begins) path.MoveTo(X(way[0].X), Y(way[0].Y));
            for (int i = 1; i < way.Count; i++)
                if (i < way.Count - 1 && MazeLevel.IsCorner(way[i - 1], way[i + 1])) path.QuadTo(X(way[i].X), Y(way[i].Y), X(way[i + 1].X), Y(way[++i].Y));
                else path.LineTo(X(way[i].X), Y(way[i].Y));
        }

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
        foreach (var (more, strength) in new[] { (14f, 0.5f), (0f, 1f) })
            pen.Mark(Shape.Fluff(0, 0, width + more, 74 + more, 13), Clear(Mix(Milk, Lilac, 0.12f), strength));
    }
}
