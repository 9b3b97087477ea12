using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.NaufragioDePaulo2;

/// <summary>The sea at first light, seen from above, and all that floats and swims there.</summary>
static class Pictures
{
    /// <summary>A grown-up is a fifth of the screen's height.</summary>
    public const float PersonSize = 0.76f;

    const float TileWidth = 640, TileHeight = 480, SeaWidth = 9000, SeaHeight = 5000;

    static readonly SKColor jade = Mix(Lake, Mint, 0.5f), deep = Mix(Lake, Night, 0.35f), foam = Mix(Milk, Rose, 0.35f), shadow = Mix(Night, Plum, 0.35f);

    /// <summary>What the ship was painted with, a colour for each letter.</summary>
    static readonly SKColor[] paints = [Coral, Sun, Mix(Lilac, Milk, 0.25f), Apricot, Mix(Milk, Linen, 0.5f)];

    static readonly ConcurrentDictionary<(Wreck.Lies, int), Picture> planks = [];

    static readonly Picture water = new(canvas =>
    {
        var pen = new Pen(canvas);
        var chance = new Random(5);
        pen.Mark(Shape.Box(-1, -1, TileWidth + 2, TileHeight + 2, 0), jade);
        for (int i = 0; i < 26; i++)
        {
            float x = 30 + chance.Next(500), y = 14 + i * 17.5f, wide = 50 + chance.Next(60);
            pen.Stroke(Shape.Curve(x, y, x + wide / 2, y - 8, x + wide, y), Clear(i % 3 == 0 ? foam : i % 3 == 1 ? Mix(jade, Milk, 0.5f) : Mix(jade, Lake, 0.6f), 0.6f), i % 3 == 0 ? 5 : 6);
        }
    }, new SKRect(0, 0, TileWidth, TileHeight))
    { Repeats = true };

    /// <summary>Streaks of foam with much room between them.</summary>
    static readonly Picture streaks = new(canvas =>
    {
        var pen = new Pen(canvas);
        foreach (var (x, y, size) in new[] { (230f, 200f, 1f), (930f, 620f, 1.3f), (1130f, 130f, 0.8f), (420f, 690f, 0.7f) })
            for (int i = 0; i < 11; i++) pen.Mark(Shape.Oval(x + (i * 47 % 170 - 85) * size, y + (i * 31 % 50 - 25) * size, (20 + i * 7 % 26) * size, (9 + i * 5 % 9) * size), Clear(foam, 0.6f));
    }, new SKRect(0, 0, 1300, 850))
    { Repeats = true };

    public static readonly Picture
        FoamFleck = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 11, 9), foam)),
        Shadow = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 34, 13), Clear(Cocoa, 0.3f))),
        /// <summary>In front of who swims.</summary>
        Ripples = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Svg($"M-62 -26Q0 6 62 -26Q74 34 0 40Q-74 34 -62 -26Z"), jade);
            pen.Stroke(Shape.Svg($"M-62 -26Q0 6 62 -26"), foam, 9);
            pen.Stroke(Shape.Curve(-80, 2, 0, 34, 80, 2), Clear(foam, 0.7f), 7);
        }),
        /// <summary>Looks to the right.</summary>
        Shark = Pen.Draw(pen =>
        {
            SKColor dark = Mix(jade, shadow, 0.62f);
            pen.Mark(Shape.Svg($"M200 0C170 -44 90 -56 20 -46L-40 -118L-52 -38C-100 -26 -140 -14 -176 -8L-232 -60L-214 0L-232 60L-176 8C-140 14 -100 26 -52 38L-40 118L20 46C90 56 170 44 200 0Z"), dark);
        }),
        /// <summary>Above the water.</summary>
        Fin = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Curve(-110, -26, -40, -18, 34, 2), foam, 7);
            pen.Stroke(Shape.Curve(-110, 26, -40, 18, 34, 2), foam, 7);
            pen.Mark(Shape.Svg($"M-52 0C-20 -13 20 -12 40 0C20 12 -20 13 -52 0Z"), shadow);
        }),
        LetterPlate = Pen.Draw(pen => Wood.Box(pen, 380, 84, 30, Milk, 6, gleam: false)),
        HalfHead = DrawHead(open: false),
        FullHead = DrawHead(open: true),
        Accent = Pen.Draw(pen => pen.At(0, 0, 1, () => DrawBoards(pen, 150, 70, paints[3]), -32)),
        BrokenShip = Pen.Draw(pen =>
        {
            SKPath hull = Shape.Svg($"M-330 0C-300 -120 -150 -190 60 -190L110 -150L70 -110L150 -60L90 -10L170 40L96 90L140 150L60 190C-150 190 -300 120 -330 0Z");
            pen.Mark(Shape.Svg($"M-360 0C-330 -140 -160 -220 90 -215L200 40L90 215C-160 220 -330 140 -360 0Z"), Clear(foam, 0.55f));
            pen.Fill(hull, Mix(Clay, Coral, 0.4f), 12);
            SKPath deck = Shape.Svg($"M-276 0C-250 -92 -130 -146 50 -148L60 -110L20 -90L100 -50L44 -6L110 40L50 80L80 130L50 148C-130 146 -250 92 -276 0Z");
            pen.Fill(deck, Mix(Sand, Linen, 0.4f), 6);
            for (int i = -4; i <= 4; i++) pen.Stroke(Shape.Curve(-300, i * 32, 0, i * 33, 140, i * 32), Clear(Clay, 0.6f), 4, deck);
            pen.Fill(Shape.Tube(Shape.Svg($"M-120 0L190 -150"), 26), Clay, 6);
            pen.Fill(Shape.Svg($"M-20 -190Q90 -150 60 -30Q120 10 210 -20L180 -90L236 -120L190 -190L120 -236Z"), Milk, 10);
            pen.Stroke(Shape.Svg($"M30 -186Q130 -150 150 -20"), Coral, 22);
        }),
        /// <summary>The water's edge is at 0.</summary>
        Beach = Pen.Draw(pen =>
        {
            SKPath Edge(float x) => Shape.Svg($"M{x} -1700C{x + 60} -1400 {x - 70} -1100 {x + 10} -800S{x + 60} -300 {x} 0S{x + 70} 500 {x} 800S{x - 60} 1300 {x + 30} 1700H1900V-1700Z");
            pen.Mark(Edge(-46), Clear(foam, 0.6f));
            pen.Mark(Edge(-16), foam);
            pen.Mark(Edge(4), Mix(Sand, Clay, 0.25f));
            pen.Mark(Edge(60), Mix(Sand, Linen, 0.45f));
            var chance = new Random(2);
            for (int i = 0; i < 90; i++) pen.Mark(Shape.Oval(150 + chance.Next(1500), chance.Next(-1600, 1600), 9, 5), Clear(Clay, 0.3f));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            DrawBoards(pen, 230, 84, Coral);
            pen.At(0, 14, 0.74f, () => Cast.Paul.Draw(pen, Pose.Rise));
            pen.At(14, 112, 1.5f, () => Animals.Shark.Standing.Draw(pen.Canvas));
        });

    public static Wallpaper Sea() => new(water, SeaWidth, SeaHeight) { Speed = new(-9, 5) };

    /// <summary>Foam from the storm drifts over the water, and below the planks.</summary>
    public static Wallpaper Foam() => new(streaks, SeaWidth, SeaHeight) { Speed = new(-26, 9) };

    /// <param name="letter">Its number in the name.</param>
    public static Picture Plank(Wreck.Lies lies, int letter) => planks.GetOrAdd((lies, letter), key => Pen.Draw(pen =>
    {
        Vector2 size = Wreck.SizeOf(key.Item1) * Wreck.Unit;
        pen.Mark(Shape.Box(-size.X / 2 - 13, -size.Y / 2 - 9, size.X + 26, size.Y + 30, 26), Clear(foam, 0.65f));
        DrawBoards(pen, size.X, size.Y, paints[key.Item2]);
    }));

    public static Picture Letter(char sign) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-32, -32, 64, 64, 12), Coral, 6);
        new TextBlock($"{sign}", new TextStyle(46, Milk, Weight.Bold)).Draw(pen.Canvas, 0, 0);
    });

    /// <summary>The long shadow, whose fin cuts the water.</summary>
    public static SceneObject SharkFromAbove() => new("Look") { new Prop(Shark), new Prop(Fin) };

    /// <summary>Boards along the longer side, nailed together, with a front edge.</summary>
    static void DrawBoards(Pen pen, float width, float height, SKColor paint)
    {
        const float Thick = 12;
        pen.Line = 5;
        pen.Fill(Shape.Box(-width / 2, -height / 2, width, height + Thick, 10), Shade(Shade(paint)), 0);
        SKPath top = Shape.Box(-width / 2, -height / 2, width, height, 10);
        pen.Fill(top, paint, 7);
        bool isFlat = width >= height;
        for (int i = 1; i < 3; i++)
        {
            float at = (isFlat ? height : width) * (i / 3f - 0.5f);
            pen.Stroke(isFlat ? Shape.Curve(-width / 2, at, width / 2, at) : Shape.Curve(at, -height / 2, at, height / 2), Shade(paint), 5, top);
        }
        foreach (int x in new[] { -1, 1 })
            foreach (int y in new[] { -1, 1 }) pen.Mark(Shape.Oval(x * (width / 2 - 17), y * (height / 2 - 17), 5, 5), Cocoa);
    }

    /// <summary>Comes up beside a plank; the water's edge is at 0.</summary>
    static Picture DrawHead(bool open) => Pen.Draw(pen =>
    {
        float up = open ? -40 : 0;
        SKColor skin = Mix(Heather, Denim, 0.35f);
        pen.Mark(Shape.Oval(0, 8, 92, 34), foam);
        pen.Inside(Shape.Box(-120, -220, 240, 232, 0), () =>
        {
            pen.Fill(Shape.Svg($"M-62 60C-66 {up - 20} -36 {up - 92} 0 {up - 98}C36 {up - 92} 66 {up - 20} 62 60Z"), skin, 9);
            foreach (int side in new[] { -1, 1 })
            {
                pen.Mark(Shape.Oval(side * 28, up - 44, 8, 9), Cocoa);
                pen.Stroke(Shape.Svg($"M{side * 44} {up - 66}L{side * 16} {up - 54}"), Cocoa, 7);
            }
            if (!open) return;
            pen.Fill(Shape.Svg($"M-44 {up - 6}Q0 {up - 34} 44 {up - 6}Q40 {up + 44} 0 {up + 46}Q-40 {up + 44} -44 {up - 6}Z"), Pomegranate, 4);
            foreach (int i in new[] { -2, -1, 0, 1, 2 }) pen.Mark(Shape.Round(1, i * 16 - 8, up - 16, i * 16 + 8, up - 16, i * 16, up + 4), Milk);
        });
        pen.Stroke(Shape.Curve(-96, 8, 0, 30, 96, 8), foam, 10);
    });
}
