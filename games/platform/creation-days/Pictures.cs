using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.ACriacao2;

/// <summary>What the six days are made of. A unit of the world is 80 wide, and one walks on 0.</summary>
static class Pictures
{
    public const float Unit = 80;

    static readonly ConcurrentDictionary<(string, int, int), Picture> grounds = new();
    static readonly ConcurrentDictionary<Picture, Picture> coins = new();

    public static readonly Picture
        LightSign = Sign(pen =>
        {
            for (int i = 0; i < 8; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Box(-4, -34, 8, 14, 4), Coral), i * 45);
            pen.Fill(Shape.Oval(0, 0, 15, 15), Milk, 3);
        }),
        CloudSign = Sign(pen => pen.At(0, 18, 0.42f, () => Things.Cloud(pen))),
        TreeSign = Sign(pen => pen.At(0, 29, 0.3f, () => Things.FruitTree(pen, Coral))),
        StarSign = Sign(pen => Ui.DrawStar(pen, 28)),
        FishSign = Sign(pen => Ui.Centred(Animals.BlueFish.Standing, 54).Draw(pen.Canvas)),
        LambSign = Sign(pen => Ui.Centred(Animals.Lamb.Head, 50).Draw(pen.Canvas)),
        Sun = Pen.Draw(pen =>
        {
            foreach (float radius in new[] { 118f, 92, 70 }) pen.Mark(Shape.Oval(0, 0, radius, radius), Clear(Pal.Sun, 0.22f));
            pen.Mark(Shape.Oval(0, 0, 52, 52), Mix(Pal.Sun, Milk, 0.25f));
        }),
        Spout = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Svg($"M-22 0C-30 -160 -34 -330 -60 -470H60C34 -330 30 -160 22 0Z"), Clear(Mix(Sky, Milk, 0.35f), 0.92f));
            pen.Mark(Shape.Svg($"M-8 0C-8 -160 -6 -330 -14 -470H14C8 -330 8 -160 8 0Z"), Clear(Milk, 0.75f));
            pen.Fill(Shape.Fluff(0, -470, 86, 26, 9), Mix(Sky, Milk, 0.75f), 5);
        }),
        SmallSpout = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M0 30V-20C{side * 6} -84 {side * 70} -84 {side * 72} -26"), Mix(Sky, Lake, 0.35f), 20);
        }),
        CloudWhale = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath body = Shape.Box(-280, 0, 560, 70, 34).Plus(Shape.Fluff(30, 76, 246, 84, 15)).Plus(Shape.Fluff(-250, 40, 62, 44, 8))
                .Plus(Shape.Fluff(-306, -28, 44, 30, 6)).Plus(Shape.Fluff(-246, -34, 34, 26, 6));
            pen.Fill(body, Milk, 14);
            pen.Mark(Shape.Oval(190, 66, 12, 14), Cocoa);
            pen.Mark(Shape.Oval(194, 61, 4, 5), Milk);
            pen.Mark(Shape.Oval(222, 92, 17, 11), Clear(Rose, 0.8f));
            pen.Stroke(Shape.Svg($"M196 112Q226 128 252 100"), Cocoa, 6);
            for (int i = 0; i < 4; i++) pen.Stroke(Shape.Curve(-60 + i * 52, 118, -50 + i * 52, 136, -30 + i * 52, 148), Mix(Sky, Milk, 0.3f), 6);
        })),
        FloatingRock = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath stone = Shape.Round(26, -196, 6, 196, 6, 160, 90, 70, 128, 10, 186, -60, 120, -168, 84);
            pen.Fill(stone, Mix(Clay, Lilac, 0.35f), 12);
            pen.Mark(Shape.Round(16, -120, 60, 40, 66, 10, 100, -70, 96), Mix(Clay, Linen, 0.35f), stone);
            DrawGrass(pen, -200, 400, Meadow);
        })),
        StarRaft = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-190, -14, 380, 84, 42), Clear(Pal.Sun, 0.28f));
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-164, 0, 328, 42, 21), Mix(Pal.Sun, Milk, 0.35f), 8);
                foreach (var (x, size) in new[] { (-118f, 34f), (0, 52), (118, 34) }) pen.At(x, 32, 1, () => Ui.DrawStar(pen, size));
            });
        }),
        Leaf = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath leaf = Shape.Svg($"M-176 0H176C168 48 90 76 0 76S-168 48 -176 0Z");
            pen.Fill(leaf, Meadow, 10);
            pen.Stroke(Shape.Curve(-150, 14, 0, 34, 150, 14), Mix(Olive, Meadow, 0.3f), 7, leaf);
            foreach (int side in new[] { -1, 1 }) pen.At(side * 150, 4, 0.7f, () => Things.Flower(pen, Coral));
        })),
        Wheel = Pen.Draw(pen =>
        {
            for (int i = 0; i < 6; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Box(-7, -205, 14, 205, 7), Olive, 4), i * 60);
            pen.Fill(Shape.Tube(Shape.Oval(0, 0, 202, 202), 26), Mix(Olive, Meadow, 0.4f), 6);
            for (int i = 0; i < 12; i++)
                pen.At(0, 0, 1, () => pen.Fill(Shape.Fluff(0, -202, 24, 24, 6), i % 3 == 0 ? Coral : i % 3 == 1 ? Pal.Sun : Lilac, 5), i * 30 + 15);
            pen.Fill(Shape.Fluff(0, 0, 62, 62, 10), Pal.Sun, 8);
            pen.Fill(Shape.Oval(0, 0, 30, 30), Clay, 5);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 100, 100), Clear(Pal.Sun, 0.4f));
            pen.At(0, 4, 1, () => Ui.Centred(Pen.Draw(Things.Globe), 168).Draw(pen.Canvas));
            pen.At(62, -58, 1.15f, () => Ui.DrawStar(pen, 34), 12);
        });

    /// <summary>Large and soft, close in front: before there are plants, only wisps of cloud can pass.</summary>
    public static readonly Front Wisps = new(hangs: false, new Front.Part(0, 40, pen => pen.Mark(Shape.Fluff(0, 0, 300, 70, 12), Clear(Mix(Lilac, Milk, 0.35f), 0.8f)), Sway: 1));

    /// <summary>So the sky shines around a light.</summary>
    public static Picture Dawn(SKColor colour) => Pen.Draw(pen => pen.Glow(0, 0, 760, colour), SKRect.Create(-760, -760, 1520, 1520));

    /// <summary>What shines through the <see cref="Beams"/>.</summary>
    public static readonly Picture Shine = Pen.Draw(pen => pen.Glow(0, 0, 640, Clear(Milk, 0.5f)));

    /// <summary>Openings to all sides, so that one sees the light turn.</summary>
    public static readonly SKPath Beams = Shape.Build(path =>
    {
        const int Count = 10;
        for (int i = 0; i < Count; i++)
        {
            SKMatrix turn = SKMatrix.CreateRotationDegrees(360f / Count * i);
            path.AddPoly([turn.MapPoint(-8, -40), turn.MapPoint(-74, -640), turn.MapPoint(74, -640), turn.MapPoint(8, -40)], true);
        }
    });

    /// <summary>A golden coin with what it brings.</summary>
    public static Picture CoinWith(Picture sign) => coins.GetOrAdd(sign, _ => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 68, 68), Clear(Pal.Sun, 0.3f));
        pen.Fill(Shape.Oval(0, 0, 50, 50), Pal.Sun, 7);
        pen.Mark(Shape.Oval(0, 0, 40, 40), Mix(Pal.Sun, Milk, 0.6f));
        sign.Draw(pen.Canvas);
    }));

    public static Picture MistGround(int wide, int high) => Bank("mist", wide, Mix(Lilac, Milk, 0.3f));

    public static Picture CloudGround(int wide, int high) => Bank("cloud", wide, Milk);

    public static Picture RockGround(int wide, int high) => Stone("rock", wide, high, Mix(Clay, Lilac, 0.35f), Meadow);

    public static Picture NightGround(int wide, int high) => Stone("night", wide, high, Mix(Night, Plum, 0.55f), Mix(Cypress, Lake, 0.4f));

    public static Picture ReefGround(int wide, int high) => Stone("reef", wide, high, Mix(Coral, Sand, 0.45f), Mix(Sand, Milk, 0.45f));

    public static Picture MeadowGround(int wide, int high) => Stone("meadow", wide, high, Mix(Apricot, Clay, 0.45f), Mix(Meadow, Pal.Sun, 0.15f));

    static Picture Sign(Action<Pen> draw) => Pen.Draw(draw);

    static Picture Bank(string name, int wide, SKColor colour) => grounds.GetOrAdd((name, wide, 1), _ => Pen.Draw(pen => pen.Piece(() =>
    {
        float width = wide * Unit;
        SKPath bank = Shape.Box(-10, 0, width + 20, 94, 30);           // its lower edge is under the waves
        for (float x = 46, i = 0; x < width - 20; x += 84, i++) bank = bank.Plus(Shape.Oval(x, 92 + i % 3 * 7, 62, 42 + i % 2 * 14));
        for (float x = 70, i = 0; x < width - 60; x += 118, i++) bank = bank.Plus(Shape.Oval(x, 8, 52 + i % 3 * 8, 15 + i % 2 * 4));
        pen.Fill(bank, colour, 14);
        for (float x = 60; x < width - 60; x += 190) pen.Stroke(Shape.Curve(x, 26, x + 24, 38, x + 60, 34), Mix(colour, Shade(colour), 0.35f), 6, bank);
    })));

    static Picture Stone(string name, int wide, int high, SKColor earth, SKColor top) => grounds.GetOrAdd((name, wide, high), _ => Pen.Draw(pen => pen.Piece(() =>
    {
        float width = wide * Unit, deep = high * Unit + 90;
        SKPath stone = Shape.Round(30, 0, 6, width, 6, width - 6, deep * 0.55f, width - 2, deep, 2, deep, 6, deep * 0.5f);
        pen.Fill(stone, earth, 12);
        for (float x = 50, i = 0; x < width - 60; x += 120, i++)
            pen.Mark(Shape.Box(x, 54 + i * 37 % 60, 58, 26, 12), i % 2 == 0 ? Mix(earth, Light(earth), 0.5f) : Mix(earth, Shade(earth), 0.6f), stone);
        DrawGrass(pen, -6, width + 12, top);
    })));

    /// <summary>Hangs over the edge in round drops.</summary>
    static void DrawGrass(Pen pen, float from, float width, SKColor colour)
    {
        SKPath edge = Shape.Box(from, 0, width, 30, 14);
        float drop = width / MathF.Round(width / 44);
        for (int i = 0; (i + 1) * drop < width + 1; i++) edge = edge.Plus(Shape.Oval(from + (i + 0.5f) * drop, 24, drop * 0.46f, 13 + i * 5 % 3 * 5));
        pen.Fill(edge, colour, 6);
    }
}
