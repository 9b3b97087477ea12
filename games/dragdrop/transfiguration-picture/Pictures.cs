using SkiaSharp;

namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The dark hut with its shelves and bench, what lies about in it, and the light that comes in.</summary>
static class Pictures
{
    /// <summary>Where the window's middle is, seen from the screen's.</summary>
    public const float WindowY = 52;

    const float Bench = 606;

    static readonly SKColor stone = Mix(Night, Cocoa, 0.45f), wood = Mix(Chestnut, Cocoa, 0.45f), lead = Mix(Cocoa, Night, 0.35f);

    public static readonly Picture[] Pieces = KnobbedParts.Cut(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows);

    public static readonly Picture
        Room = Land.Wide(land =>
        {
            DrawWall(land);
            foreach (int side in new[] { -1, 1 }) DrawShelves(land.Pen, 640 + side * Shelves.Middle);
            DrawFrame(land.Pen, 640, 360 - WindowY);
            DrawBench(land.Pen);
            land.Grain();
        }),
        /// <summary>The window as it shall be, in the dark.</summary>
        Plan = KnobbedParts.Plan(StainedGlass.Whole, StainedGlass.Columns, StainedGlass.Rows, Clear(Mix(Night, Cocoa, 0.4f), 0.7f), Clear(Lilac, 0.45f)),
        /// <summary>The room in the colours of the glass, the more the lighter.</summary>
        Warmth = Pen.Draw(pen => pen.Gradient(Shape.Box(-640, -360, 1280, 720, 0), -360, 360, Clear(Lilac, 0.3f), Clear(Apricot, 0.35f), Clear(Sun, 0.45f))),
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
        /// <summary>The sun itself stands in the window: nobody could look at its panes now.</summary>
        Sunlight = Pen.Draw(pen => pen.Gradient(Shape.Box(-StainedGlass.Width / 2, -StainedGlass.Height / 2, StainedGlass.Width, StainedGlass.Height, 0), -280, 120, Mix(Apricot, Coral, 0.35f), Mix(Sun, Milk, 0.3f))),
        /// <summary>On the floor, as the sun throws it through the window.</summary>
        OnTheFloor = Pen.Draw(pen =>
        {
            SKMatrix flat = new() { ScaleX = 1.25f, ScaleY = 0.85f, Persp1 = -0.0006f, Persp2 = 1 };
            pen.Canvas.Save();
            pen.Canvas.Concat(in flat);
            pen.Canvas.Translate(0, 44);                              // the three friends in the glass lie below the picture: they stand on it themselves
            StainedGlass.Whole.Draw(pen.Canvas);
            pen.Canvas.Restore();
        }, SKRect.Create(-640, -200, 1280, 420)),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath arch = Shape.Svg($"M-74 84V-10C-74 -110 74 -110 74 -10V84Z");
            pen.Fill(arch, Clay, 0);
            SKPath glass = Shape.Svg($"M-60 72V-10C-60 -92 60 -92 60 -10V72Z");
            pen.Inside(glass, () => pen.At(0, 30, 0.52f, () => StainedGlass.Whole.Draw(pen.Canvas)));
        });

    /// <summary>Time is up, and he still looks through two round panes that belong into the window.</summary>
    public static Why WhyLost() => new(Why.Time, Cast.Peter with
    {
        Apron = Linen,
        InRight = null,
        OnHead = pen =>
        {
            foreach (var (side, colour) in new[] { (-1, Meadow), (1, Pomegranate) })
            {
                pen.Mark(Shape.Oval(side * 15, 0, 14, 14), Clear(colour, 0.55f));
                pen.Stroke(Shape.Oval(side * 15, 0, 14, 14), lead, 4);
            }
        },
    });

    static void DrawWall(Land land)
    {
        Pen pen = land.Pen;
        pen.Gradient(Shape.Box(0, 0, 1280, 720, 0), 0, 720, Mix(stone, Plum, 0.1f), Mix(stone, Plum, 0.35f));
        for (int row = 0; row < 9; row++)
            for (int i = 0; i < 10; i++)
                if ((row * 7 + i * 5) % 4 != 0) pen.Mark(Shape.Box(i * 140 - row % 2 * 70 + 6, row * 76 + 6, 128, 64, 18), Clear(Lilac, 0.05f + (row + i) % 3 * 0.02f));
    }

    static void DrawShelves(Pen pen, float x)
    {
        pen.Mark(Shape.Box(x - 126, 104, 252, 620, 14), Mix(wood, Night, 0.35f));
        for (int row = 0; row < Shelves.Rows; row++)
        {
            float y = 360 - Shelves.At(row) + 33;
            pen.Mark(Shape.Box(x - 126, y, 252, 9, 3), Mix(wood, Clay, 0.35f));
            pen.Mark(Shape.Box(x - 126, y + 9, 252, 7, 0), Clear(Cocoa, 0.4f));
        }
    }

    static void DrawFrame(Pen pen, float x, float y)
    {
        const float Wide = StainedGlass.Width / 2, High = StainedGlass.Height / 2;
        pen.Mark(Shape.Box(x - Wide - 14, y - High - 14, 2 * Wide + 28, 2 * High + 28, 10), Mix(wood, Clay, 0.55f));
        pen.Mark(Shape.Box(x - Wide - 5, y - High - 5, 2 * Wide + 10, 2 * High + 10, 4), Cocoa);
    }

    static void DrawBench(Pen pen)
    {
        pen.Gradient(Shape.Box(254, Bench, 772, 130, 10), Bench, 720, Mix(wood, Clay, 0.5f), Mix(wood, Night, 0.2f));
        foreach (int y in new[] { 30, 62, 90 }) pen.Stroke(Shape.Curve(270, Bench + y, 520, Bench + y + 4, 760, Bench + y - 3, 1010, Bench + y), Clear(Cocoa, 0.35f), 4);
    }
}
