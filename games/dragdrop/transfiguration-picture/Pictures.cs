using SkiaSharp;

namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The dark hut with its shelves and bench, what lies about in it, and the light that comes in.</summary>
static class Pictures
{
    /// <summary>Where the window's middle is, seen from the screen's.</summary>
    public const float WindowY = 52;

    /// <summary>The candles on the bench.</summary>
    public const float CandleX = 236;

    const float Bench = 606;

    static readonly SKColor stone = Mix(Night, Plum, 0.45f), wood = Mix(Apricot, Plum, 0.42f), felt = Mix(Night, Lilac, 0.34f), lead = Mix(Cocoa, Night, 0.35f);

    public static readonly Picture[] Pieces = KnobbedParts.Cut(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows);

    public static readonly Picture
        Room = Land.Wide(land =>
        {
            DrawWall(land);
            foreach (int side in new[] { -1, 1 }) DrawShelves(land.Pen, 640 + side * Shelves.Middle);
            DrawFrame(land.Pen, 640, 360 - WindowY);
            DrawBench(land.Pen);
            foreach (int side in new[] { -1, 1 }) land.Glow(640 + side * CandleX, 540, 330, Apricot, 0.4f);
            land.Grain(0.5f);
        }),
        /// <summary>The window as it shall be, in the dark.</summary>
        Plan = KnobbedParts.Plan(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows, Clear(Mix(Night, Denim, 0.2f), 0.5f), Clear(Lilac, 0.6f)),
        /// <summary>The room in the colours of the glass, the more the lighter.</summary>
        Warmth = Pen.Draw(pen => pen.Gradient(Shape.Box(-640, -360, 1280, 720, 0), -360, 360, Clear(Lilac, 0.3f), Clear(Rose, 0.32f), Clear(Coral, 0.4f))),
        Spot = Pen.Draw(pen =>
        {
            for (int ring = 0; ring < 4; ring++) pen.Mark(Shape.Oval(0, 0, 40 - ring * 7, 27 - ring * 5), Clear(Milk, 0.2f));
        }),
        Dust = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 3.4f, 3.4f), Clear(Mix(Sun, Milk, 0.6f), 0.7f))),
        Boots = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 56);
            foreach (int side in new[] { -1, 1 })
                pen.At(side * 26, 0, 1, () => pen.Piece(() =>
                {
                    pen.Fill(Shape.Svg($"M-18 -84H12L14 -34C30 -30 38 -20 38 -4H-20Z"), Clay, 6);
                    pen.Fill(Shape.Box(-22, -92, 38, 16, 7), Sand, 3);
                    pen.Fill(Shape.Box(-22, -8, 62, 10, 4), Chestnut, 2);
                }));
        }),
        Hat = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 70);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Svg($"M-38 -14C-40 -66 40 -66 38 -14Z"), Straw, 7);
                pen.Fill(Shape.Oval(0, -12, 74, 16), Straw, 6);
            });
            pen.Stroke(Shape.Curve(-37, -26, 0, -18, 37, -26), Pomegranate, 9);
        }),
        Candle = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Svg($"M-34 0Q-30 -18 0 -18Q30 -18 34 0Z"), Sun, 5);
            pen.Piece(() =>
            {
                SKPath wax = Shape.Box(-14, -72, 28, 58, 6);
                pen.Fill(wax, Milk, 6);
                pen.Mark(Shape.Svg($"M-16 -74H16V-56Q10 -40 4 -56Q-4 -34 -16 -60Z"), Linen, wax);
            });
        }),
        /// <summary>In the morning: the sun shines through the whole window, and its colours lie on the floor.</summary>
        Morning = Land.Wide(land =>
        {
            const float Floor = 500, High = 0.58f, WindowAt = 344;
            Pen pen = land.Pen;
            pen.Gradient(Shape.Box(0, 0, 1280, 720, 0), 0, Floor, Mix(stone, Lilac, 0.3f), Mix(Plum, Rose, 0.5f));
            DrawStones(pen);
            land.Glow(640, WindowAt, 620, Sun, 0.7f);
            pen.Gradient(Shape.Box(-10, Floor, 1300, 230, 0), Floor, 720, Mix(wood, Rose, 0.35f), Mix(wood, Plum, 0.2f));
            for (int i = -8; i <= 8; i++) pen.Stroke(Shape.Curve(640 + i * 92, Floor, 640 + i * 170, 724), Clear(Plum, 0.3f), 5);
            pen.Inside(Shape.Round(4, 440, Floor, 840, Floor, 1130, 730, 150, 730), () =>
            {
                pen.Canvas.Save();
                SKMatrix flat = new() { ScaleX = 1.3f, TransX = 640, ScaleY = 0.44f, TransY = 612, Persp2 = 1 };
                pen.Canvas.Concat(in flat);
                pen.Inside(StainedGlass.Edge, () => StainedGlass.Panes.Draw(pen.Canvas));
                pen.Canvas.Restore();
                pen.Gradient(Shape.Box(0, Floor, 1280, 230, 0), Floor, 720, Clear(Milk, 0.2f), Clear(wood, 0.35f));
            });
            pen.At(640, WindowAt, High, () =>
            {
                DrawFrame(pen, 0, 0);
                pen.Inside(StainedGlass.Edge, () => StainedGlass.Whole.Draw(pen.Canvas));
            });
            land.Rays(640, 150, 640, 55, 125, 5, Mix(Sun, Milk, 0.5f));
            land.Grain(0.4f);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath arch = Shape.Svg($"M-74 84V-10C-74 -110 74 -110 74 -10V84Z");
            pen.Fill(arch, Clay, 0);
            SKPath glass = Shape.Svg($"M-60 72V-10C-60 -92 60 -92 60 -10V72Z");
            pen.Inside(glass, () => pen.At(0, 30, 0.52f, () => StainedGlass.Whole.Draw(pen.Canvas)));
        });

    /// <summary>Time is up and the candle has burnt down: panes are missing in the window, and he still holds them.</summary>
    public static Why WhyLost() => new(Why.Time,
        new Prop(unfinished),
        new SceneObject("Candle", at: (262, Why.Ground)) { new Image(stub) },
        new Person(Cast.Peter with { Mood = Mood.Sad, InRight = pen => Pane(pen, 9), InLeft = pen => Pane(pen, 30) }, at: (176, Why.Ground), scale: 1, Gesture.Idle));

    static readonly Picture unfinished = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-300, -118, 600, 236, 0), -118, 118, Mix(stone, Lilac, 0.15f), Mix(stone, Rose, 0.35f));
            pen.At(-10, -4, 0.34f, () =>
            {
                DrawFrame(pen, 0, 0);
                pen.Inside(StainedGlass.Edge, () => Plan!.Draw(pen.Canvas));
                foreach (var (i, place) in PictureParts.Places(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows).Index())
                    if (i % 4 is 0 or 3) pen.At(place.MidX, place.MidY, 1, () => Pieces[i].Draw(pen.Canvas));
            });
        }),
        stub = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Svg($"M-34 0Q-30 -18 0 -18Q30 -18 34 0Z"), Sun, 5);
            pen.Fill(Shape.Svg($"M-24 -14Q-12 -30 0 -28Q14 -30 24 -14Z"), Milk, 4);
            pen.Stroke(Shape.Curve(0, -26, 3, -36, 0, -44, 4, -54), Clear(Milk, 0.7f), 5);
        });

    static void Pane(Pen pen, int number) => pen.At(0, 8, 0.42f, () => Pieces[number].Draw(pen.Canvas), degrees: 12);

    static void DrawWall(Land land)
    {
        land.Pen.Gradient(Shape.Box(0, 0, 1280, 720, 0), 0, 720, Mix(stone, Night, 0.3f), Mix(stone, Plum, 0.5f));
        DrawStones(land.Pen);
    }

    /// <summary>Only some of them, so that the wall stays calm.</summary>
    static void DrawStones(Pen pen)
    {
        foreach (var (x, y) in new[] { (60f, 40f), (420, 16), (800, 12), (1110, 52), (20, 300), (1180, 380), (180, 470), (1060, 260) }) pen.Mark(Shape.Box(x, y, 120, 52, 18), Clear(Lilac, 0.13f));
    }

    /// <summary>Lined with felt, on which the glass shines.</summary>
    static void DrawShelves(Pen pen, float x)
    {
        pen.Mark(Shape.Box(x - 130, 100, 260, 640, 18), Mix(wood, Night, 0.1f));
        pen.Mark(Shape.Box(x - 120, 110, 240, 640, 12), felt);
        for (int row = 0; row < Shelves.Rows; row++)
        {
            float y = 360 - Shelves.At(row) + 34;
            pen.Mark(Shape.Box(x - 120, y, 240, 5, 2), Clear(Lilac, 0.45f));
        }
    }

    static void DrawFrame(Pen pen, float x, float y)
    {
        const float Wide = StainedGlass.Width / 2, High = StainedGlass.Height / 2;
        pen.Mark(Shape.Box(x - Wide - 16, y - High - 16, 2 * Wide + 32, 2 * High + 32, 14), Mix(Straw, Apricot, 0.3f));
        pen.Mark(Shape.Box(x - Wide - 16, y - High - 16, 2 * Wide + 32, 6, 3), Clear(Milk, 0.5f));
        pen.Mark(Shape.Box(x - Wide - 5, y - High - 5, 2 * Wide + 10, 2 * High + 10, 4), Cocoa);
    }

    static void DrawBench(Pen pen)
    {
        pen.Gradient(Shape.Box(254, Bench, 772, 130, 10), Bench, 720, Mix(wood, Straw, 0.4f), wood);
        pen.Mark(Shape.Box(254, Bench, 772, 10, 5), Clear(Milk, 0.4f));
        foreach (int y in new[] { 40, 80 }) pen.Stroke(Shape.Curve(270, Bench + y, 520, Bench + y + 4, 760, Bench + y - 3, 1010, Bench + y), Clear(Plum, 0.3f), 4);
    }
}
