namespace Kelmo.Games.DoisFundamentos;

/// <summary>One of the twelve parts that make a house. Its middle lies at X, Y, seen from the middle of the doorstep, y upwards.</summary>
sealed record HousePart(int Number, float X, float Y, float Width, float Height, Action<Pen, HouseColours, float, float> Draw)
{
    /// <summary>From the ground up to the chimney.</summary>
    public static readonly IReadOnlyList<HousePart> All =
    [
        new(1, -180, 75, 120, 150, DrawWallWithJar), new(2, -60, 75, 120, 150, DrawDoor),
        new(3, 60, 75, 120, 150, DrawWallWithFlowers), new(4, 180, 75, 120, 150, DrawWallWithLadder),
        new(5, -180, 195, 120, 90, DrawWindow), new(6, -60, 195, 120, 90, DrawLantern),
        new(7, 60, 195, 120, 90, DrawShutters), new(8, 180, 195, 120, 90, DrawStar),
        new(9, -168, 300, 176, 120, (pen, colours, w, h) => DrawRoof(pen, colours, Shape.Round(6, -w / 2, h / 2, -w / 2 + 70, -h / 2, w / 2, -h / 2, w / 2, h / 2))),
        new(10, 0, 300, 160, 120, DrawAttic),
        new(11, 168, 300, 176, 120, (pen, colours, w, h) => DrawRoof(pen, colours, Shape.Round(6, -w / 2, h / 2, -w / 2, -h / 2, w / 2 - 70, -h / 2, w / 2, h / 2))),
        new(12, 110, 400, 74, 86, DrawChimney),
    ];

    /// <summary>As it lies on its pile.</summary>
    public float RestScale => MathF.Min(1.1f, MathF.Min(176 / Width, 158 / Height));

    static void DrawWall(Pen pen, HouseColours colours, float w, float h, params ReadOnlySpan<(float X, float Y)> stones)
    {
        SKPath wall = Shape.Box(-w / 2, -h / 2, w, h, 5);
        pen.Fill(wall, colours.Wall, 7);
        foreach (var (x, y) in stones) pen.Mark(Shape.Box(x * w - 13, y * h - 7, 27, 13, 5), Mix(colours.Wall, colours.Stone, 0.55f), wall);
    }

    static void DrawWallWithJar(Pen pen, HouseColours colours, float w, float h)
    {
        DrawWall(pen, colours, w, h, (-0.25f, -0.36f), (0.2f, -0.2f), (0.3f, -0.38f));
        pen.At(0, h / 2 - 6, 0.62f, () => Things.Jar(pen, colours.Roof));
    }

    static void DrawDoor(Pen pen, HouseColours colours, float w, float h)
    {
        DrawWall(pen, colours, w, h);
        pen.At(0, h / 2 - 2, 0.9f, () => Things.Door(pen));
    }

    static void DrawWallWithFlowers(Pen pen, HouseColours colours, float w, float h)
    {
        DrawWall(pen, colours, w, h, (-0.28f, -0.3f), (0.05f, -0.4f), (0.3f, -0.22f));
        pen.At(0, h / 2 - 6, 0.72f, () => Things.FlowerPot(pen, Coral));
    }

    static void DrawWallWithLadder(Pen pen, HouseColours colours, float w, float h)
    {
        DrawWall(pen, colours, w, h, (-0.32f, -0.1f), (-0.3f, 0.3f), (0.34f, -0.34f));
        foreach (float x in new[] { -20f, 20f }) pen.Fill(Shape.Box(x - 5, -h / 2 + 12, 10, h - 16, 4), Clay, 3);
        for (int i = 0; i < 5; i++) pen.Fill(Shape.Box(-24, i * 26 - h / 2 + 22, 48, 9, 4), Straw, 2);
    }

    static void DrawWindow(Pen pen, HouseColours colours, float w, float h)
    {
        DrawWall(pen, colours, w, h, (-0.36f, 0.3f), (0.36f, -0.3f));
        DrawPane(pen, colours, Shape.Box(-26, -30, 52, 58, 8));
        pen.Stroke(Shape.Svg($"M0 -30V28M-26 -1H26"), Clay, 6);
    }

    static void DrawLantern(Pen pen, HouseColours colours, float w, float h)
    {
        DrawWall(pen, colours, w, h, (-0.34f, -0.28f), (0.34f, 0.26f));
        pen.Stroke(Shape.Svg($"M0 -40V-22"), Chestnut, 6);
        pen.Fill(Shape.Round(4, -24, -18, 0, -34, 24, -18), Chestnut, 3);
        pen.Fill(Shape.Box(-17, -18, 34, 38, 5), colours.IsLit ? Mix(Sun, Milk, 0.3f) : Mix(Sky, Milk, 0.4f), 4);
        pen.Mark(Shape.Drop(0, 4, 11), colours.IsLit ? Apricot : Mix(Heather, Milk, 0.4f));
        pen.Fill(Shape.Box(-22, 20, 44, 9, 4), Chestnut, 2);
    }

    static void DrawShutters(Pen pen, HouseColours colours, float w, float h)
    {
        DrawWall(pen, colours, w, h);
        DrawPane(pen, colours, Shape.Box(-20, -28, 40, 54, 6));
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 34 - 13, -31, 26, 60, 4), colours.Roof, 4);
    }

    static void DrawStar(Pen pen, HouseColours colours, float w, float h)
    {
        DrawWall(pen, colours, w, h, (-0.34f, -0.3f), (-0.32f, 0.28f), (0.36f, 0.3f));
        DrawPane(pen, colours, Shape.Oval(4, 0, 29, 29));
        pen.Stroke(Shape.Svg($"M4 -29V29M-25 0H33"), Clay, 5);
    }

    static void DrawPane(Pen pen, HouseColours colours, SKPath pane) => pen.Fill(pane, colours.IsLit ? Mix(Sun, Milk, 0.2f) : Mix(Night, Denim, 0.3f), 0);

    static void DrawRoof(Pen pen, HouseColours colours, SKPath roof)
    {
        pen.Fill(roof, colours.Roof, 8);
        foreach (float y in new[] { -22f, 18f }) pen.Stroke(Shape.Curve(-100, y, 100, y), Shade(colours.Roof), 5, roof);
    }

    static void DrawAttic(Pen pen, HouseColours colours, float w, float h)
    {
        DrawRoof(pen, colours, Shape.Box(-w / 2, -h / 2, w, h, 6));
        pen.Fill(Shape.Oval(0, 4, 38, 38), colours.Wall, 5);
        DrawPane(pen, colours, Shape.Heart(0, 6, 22));
    }

    static void DrawChimney(Pen pen, HouseColours colours, float w, float h)
    {
        SKPath shaft = Shape.Box(-w / 2 + 8, -h / 2 + 12, w - 16, h - 12, 4);
        pen.Fill(shaft, Brick, 6);
        foreach (var (x, y) in new[] { (-16f, -10f), (12f, 8f), (-12f, 26f) }) pen.Mark(Shape.Box(x - 9, y - 5, 20, 10, 4), Mix(Brick, Clay, 0.6f), shaft);
        pen.Fill(Shape.Box(-w / 2, -h / 2, w, 20, 6), Clay, 4);
    }
}

/// <summary>By day, and with a lamp behind the windows.</summary>
sealed record HouseColours(SKColor Wall, SKColor Stone, SKColor Roof, bool IsLit = false);
