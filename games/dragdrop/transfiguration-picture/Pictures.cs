using SkiaSharp;

namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The hall, the window in it, and the light that comes in.</summary>
static class Pictures
{
    static readonly SKColor wood = Mix(Straw, Clay, 0.4f);

    public static readonly Picture
        /// <summary>A bright hall, open to the land on both sides.</summary>
        Room = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            pen.Gradient(Shape.Box(0, 0, 1280, 720, 0), 0, 720, Mix(Linen, Straw, 0.35f), Mix(Linen, Apricot, 0.35f));
            foreach (var (x, y) in new[] { (20f, 20f), (180, 84), (960, 30), (1130, 100), (10, 600), (1150, 560) }) pen.Mark(Shape.Box(x, y, 130, 54, 16), Clear(Milk, 0.4f));
            foreach (int side in new[] { -1, 1 })
            {
                SKPath arch = Shape.Svg($"M{640 + side * 490 - 122} 610V270C{640 + side * 490 - 122} 70 {640 + side * 490 + 122} 70 {640 + side * 490 + 122} 270V610Z");
                pen.Stroke(arch, Mix(Straw, Clay, 0.25f), 30);
                pen.Inside(arch, () => pen.At(640 + side * 420, 330, 0.8f, () => Scenery.Hills.Draw(pen.Canvas)));
            }
            pen.Gradient(Shape.Box(-10, 606, 1300, 130, 0), 606, 720, Mix(Straw, Apricot, 0.4f), Mix(Straw, Clay, 0.35f));
            land.Grain(0.5f);
        }),
        CloseFrame = Pen.Draw(pen => DrawFrame(pen, GlassPanel.Side, GlassPanel.Side)),
        Finished = Pen.Draw(pen =>
        {
            DrawFrame(pen, StainedGlass.Width, StainedGlass.Height);
            pen.Inside(StainedGlass.Edge, () => StainedGlass.Whole.Draw(pen.Canvas));
        }),
        /// <summary>From the window's edge to the right.</summary>
        Beam = Pen.Draw(pen => pen.Mark(Shape.Round(8, 0, -26, 360, -76, 360, 40, 0, 34), Milk)),
        /// <summary>In the morning: the sun shines through the whole window, and its colours lie on the floor.</summary>
        Morning = Land.Wide(land =>
        {
            const float Floor = 500, High = 0.58f, WindowAt = 344;
            Pen pen = land.Pen;
            pen.Gradient(Shape.Box(0, 0, 1280, 720, 0), 0, Floor, Mix(Linen, Straw, 0.3f), Mix(Linen, Apricot, 0.55f));
            DrawStones(pen);
            land.Glow(640, WindowAt, 620, Sun, 0.7f);
            pen.Gradient(Shape.Box(-10, Floor, 1300, 230, 0), Floor, 720, Mix(Straw, Apricot, 0.4f), wood);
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
                DrawFrame(pen, StainedGlass.Width, StainedGlass.Height);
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

    /// <summary>Time is up: panes are missing in the window, and he still holds one.</summary>
    public static Why WhyLost() => new(Why.Time,
        new Prop(unfinished),
        new Person(
            Cast.Peter with { Mood = Mood.Sad, InRight = pen => pen.At(0, 8, 0.24f, () => GlassPanel.All[1].Panes[9].Look.Draw(pen.Canvas), degrees: 12) },
            at: (176, Why.Ground), scale: 1, Gesture.Idle));

    /// <summary>Jesus, with some of his panes in the light.</summary>
    public static void DrawBegun(Pen pen)
    {
        DrawFrame(pen, GlassPanel.Side, GlassPanel.Side);
        GlassPanel.All[1].Dark.Draw(pen.Canvas);
        foreach (var (i, pane) in GlassPanel.All[1].Panes.Index())
            if (i % 4 is 0 or 1) pen.At(pane.Middle.X, -pane.Middle.Y, 1, () => pane.Look.Draw(pen.Canvas));
    }

    static readonly Picture unfinished = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-300, -118, 600, 236, 0), -118, 118, Mix(Linen, Straw, 0.3f), Mix(Linen, Apricot, 0.4f));
        pen.At(-10, -4, 0.34f, () => DrawBegun(pen));
    });

    /// <summary>Only some of them, so that the wall stays calm.</summary>
    static void DrawStones(Pen pen)
    {
        foreach (var (x, y) in new[] { (60f, 40f), (420, 16), (800, 12), (1110, 52), (20, 300), (1180, 380), (180, 470), (1060, 260) }) pen.Mark(Shape.Box(x, y, 120, 52, 18), Clear(Milk, 0.4f));
    }

    static void DrawFrame(Pen pen, float width, float height)
    {
        pen.Fill(Shape.Box(-width / 2 - 24, -height / 2 - 24, width + 48, height + 48, 16), Mix(Clay, Apricot, 0.3f), 8);
        pen.Mark(Shape.Box(-width / 2 - 5, -height / 2 - 5, width + 10, height + 10, 4), Cocoa);
    }
}
