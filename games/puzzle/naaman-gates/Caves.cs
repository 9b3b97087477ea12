namespace Kelmo.Games.HistoriaNaama2;

/// <summary>The rooms in the hill, each in its own colour, with grass above and daylight that falls in.</summary>
static class Caves
{
    const float Top = 360, Floor = Top - Hill.Ground, Grass = Top - Hill.Grass, Width = Hill.Phase;

    static readonly SKColor rock = Mix(Heather, Rose, 0.25f), deepRock = Mix(Plum, Night, 0.45f);

    public static readonly Picture[] All =
    [
        Room(Mix(Mint, Sun, 0.2f), Mix(Olive, Lake, 0.35f), shaft: (560, 220), columns: [252]),
        Room(Mix(Lilac, Milk, 0.45f), Mix(Denim, Lilac, 0.35f), shaft: (900, 60), opensRight: false),
        Room(Mix(Apricot, Milk, 0.55f), Mix(Coral, Plum, 0.3f), shaft: (880, 90), opensLeft: false),
        Room(Mix(Mint, Sky, 0.45f), Mix(Cypress, Lake, 0.4f), shaft: (30, 70)),
        Room(Mix(Sky, Milk, 0.4f), Mix(Denim, Lake, 0.4f), shaft: (760, 70), columns: [836]),
        Room(Mix(Rose, Linen, 0.45f), Mix(Plum, Coral, 0.35f), shaft: (420, 90)),
    ];

    /// <summary>For the first screen: a room that fills it.</summary>
    public static readonly Picture Menu = Land.Wide(land =>
    {
        land.Backdrop(Mix(Denim, Lilac, 0.35f), Mix(Lilac, Milk, 0.35f));
        DrawRock(land, Shape.Box(0, 0, 1280, 720, 0).Minus(Shape.Round(90, 70, 110, 420, 60, 900, 64, 1210, 130, 1240, 560, 1210, 800, 60, 800, 36, 540)), 1280);
        DrawFloor(land, 610, 1280);
        land.Grain();
    });

    /// <summary>Where the hill ends: its edge, and a bank that leads down to the river. The edge is at 0.</summary>
    public static readonly Picture WayOut = Pen.Draw(pen =>
    {
        float ground = -Hill.Ground;
        pen.Gradient(Shape.Round(22, -30, ground, 240, ground, 330, ground + 36, 440, 380, -30, 380), ground, 380, Mix(rock, Sand, 0.4f), deepRock);
        pen.Mark(Shape.Box(-30, ground, 270, 14, 7), Mix(Sand, Rose, 0.35f));
        pen.Gradient(Shape.Round(20, -12, -Hill.Grass, 52, -Hill.Grass, 88, -130, 60, -60, 66, -10, 30, 26, -12, 4), -Hill.Grass, 20, Mix(rock, Milk, 0.12f), Mix(rock, Plum, 0.4f));
        pen.Mark(Shape.Box(-12, -Hill.Grass - 10, 76, 26, 12), Mix(Meadow, Olive, 0.25f));
    });

    /// <param name="columns">Where rock hangs down to the upper edge of a gate that bars the way.</param>
    static Picture Room(
        SKColor light, SKColor deep, (float X, float Width) shaft, float[]? columns = null, bool opensLeft = true, bool opensRight = true) => Land.Sized(Width + Land.Overlap, Top * 2, land =>
    {
        land.Sky(Mix(Sky, Lake, 0.1f), Mix(Sky, Milk, 0.6f));
        land.Clouds(Milk, (260, 60, 0.5f), (820, 40, 0.6f));
        Pen pen = land.Pen;
        float at = shaft.X + Hill.Behind;
        SKPath hill = Shape.Box(-40, Grass, Width + 80, 800, 0);
        SKPath cave = Shape.Round(60, 52, 262, 250, 222, 620, 214, 980, 224, 1100, 270, 1100, 800, 52, 800);
        if (opensLeft) cave = cave.Plus(Shape.Box(-80, 350, 400, 400, 60));
        if (opensRight) cave = cave.Plus(Shape.Box(Width - 320, 350, 400, 400, 60));
        foreach (float column in columns ?? [])
            cave = cave.Minus(Shape.Round(24, column + Hill.Behind - 110, 150, column + Hill.Behind + 110, 150, column + Hill.Behind + 52, Floor - 252, column + Hill.Behind - 52, Floor - 252));
        pen.Gradient(cave, 210, Floor, deep, light);
        pen.Glow(at, 300, 260, Clear(Milk, 0.5f));
        DrawWall(pen, cave, Mix(deep, light, 0.45f));
        DrawDepth(pen, cave, Mix(deep, light, 0.55f), Mix(light, Milk, 0.55f), aside: shaft.X % 90 - 40);
        if (opensLeft) DrawPassage(pen, 0, 1);
        if (opensRight) DrawPassage(pen, Width, -1);
        if (!opensLeft) pen.At(Hill.Behind, Floor, 1, () =>
        {
            pen.Mark(Shape.Svg($"M-72 0V-160A72 72 0 0 1 72 -160V0Z"), Mix(rock, Linen, 0.3f));
            pen.Gradient(Shape.Svg($"M-54 0V-160A54 54 0 0 1 54 -160V0Z"), -210, 0, deepRock, Mix(Plum, Apricot, 0.4f));
        });
        SKPath opening = Shape.Box(at - shaft.Width / 2, Grass - 30, shaft.Width, 150, 0);
        DrawRock(land, hill.Minus(cave).Minus(opening), Width);
        pen.Gradient(opening.And(hill), Grass, Grass + 110, Mix(Sky, Milk, 0.6f), Mix(deep, Milk, 0.55f));
        DrawGrass(pen, at - shaft.Width / 2, at + shaft.Width / 2);
        DrawFloor(land, Floor, Width);
        land.Grain();
    });

    /// <summary>It gets dark towards the next room, whose colour is another one.</summary>
    static void DrawPassage(Pen pen, float edge, int side)
    {
        for (int i = 0; i < 12; i++)
        {
            float reach = 60 - i * 5;
            pen.Mark(Shape.Box(side > 0 ? edge - 10 : edge - reach, 340, reach + 10, 300, 0), Clear(deepRock, 0.14f));
        }
    }

    /// <summary>Faint stones and cracks, so that no wall is empty.</summary>
    static void DrawWall(Pen pen, SKPath cave, SKColor colour)
    {
        for (int i = 0; i < 26; i++)
        {
            float x = i * 311 % Width, y = 260 + i * 97 % 300, size = 16 + i * 7 % 22;
            pen.Mark(Shape.Blob(x - size, y, x - size * 0.4f, y - size * 0.6f, x + size, y - size * 0.3f, x + size * 0.7f, y + size * 0.5f), Clear(colour, 0.4f), cave);
        }
    }

    /// <summary>Far back stone hangs down and grows up, and crystals glimmer.</summary>
    static void DrawDepth(Pen pen, SKPath cave, SKColor stone, SKColor crystal, float aside)
    {
        for (int i = 0; i < 9; i++)
        {
            float x = 40 + i * 137, wide = 26 + i * 11 % 24, hangs = 300 + i * 47 % 70, grows = Floor - 50 - i * 59 % 84;
            pen.Mark(Shape.Round(9, x - wide, 190, x + wide, 190, x + 5, hangs, x - 5, hangs), Clear(stone, 0.6f), cave);
            pen.Mark(Shape.Round(9, x + 50 - wide * 1.3f, Floor + 10, x + 64, grows, x + 74, grows, x + 74 + wide * 1.3f, Floor + 10), Clear(stone, 0.6f), cave);
        }
        foreach (float x in new[] { 262 - aside, 640 + aside, 1000 - aside / 2 })
        {
            pen.Glow(x, Floor - 30, 90, Clear(crystal, 0.6f));
            foreach (var (side, high, lean) in new[] { (-24f, 44f, -24f), (22f, 52f, 20f), (0f, 76f, 0f) }) pen.At(x + side, Floor + 6, 1, () =>
            {
                pen.Mark(Shape.Round(3, -13, 0, -13, -high, 0, -high - 18, 13, -high, 13, 0), crystal);
                pen.Mark(Shape.Round(2, 0, 0, 0, -high - 16, 12, -high, 12, 0), Clear(stone, 0.35f));
            }, lean);
        }
    }

    static void DrawRock(Land land, SKPath shape, float width)
    {
        Pen pen = land.Pen;
        pen.Gradient(shape, 60, 720, rock, deepRock);
        for (int i = 0; i < 5; i++)
        {
            float y = 170 + i * 130;
            pen.Stroke(Shape.Svg($"M-10 {y}Q{width * 0.25f} {y - 26} {width / 2} {y}T{width + 10} {y}"), Clear(Mix(rock, Milk, 0.3f), 0.28f), 12, shape);
        }
        for (int i = 0; i < 30; i++)
        {
            float x = 20 + i * 157 % (width - 40), y = 170 + i * 83 % 540, size = 8 + i * 5 % 14;
            pen.Mark(Shape.Oval(x, y, size * 1.4f, size), Clear(i % 3 == 0 ? Mix(rock, Sun, 0.3f) : Mix(rock, Plum, 0.5f), 0.5f), shape);
        }
        pen.Stroke(shape, Clear(Mix(rock, Milk, 0.45f), 0.7f), 9, shape);
    }

    static void DrawGrass(Pen pen, float from, float to)
    {
        foreach (var (a, b) in new[] { (-20f, from), (to, Width + 20) })
        {
            pen.Mark(Shape.Box(a, Grass - 10, b - a, 26, 10), Mix(Meadow, Olive, 0.25f));
            for (float x = MathF.Max(a, 0) + 14; x < b - 16; x += 34) pen.Mark(Shape.Blob(x - 9, Grass - 2, x - 5, Grass - 19, x, Grass - 8, x + 5, Grass - 22, x + 10, Grass - 2), Meadow);
        }
    }

    static void DrawFloor(Land land, float top, float width)
    {
        Pen pen = land.Pen;
        pen.Gradient(Shape.Box(-4, top, width + 8, 730 - top, 0), top, 720, Mix(rock, Sand, 0.35f), deepRock);
        pen.Mark(Shape.Box(-4, top, width + 8, 14, 0), Mix(Sand, Rose, 0.35f));
        for (int i = 0; i < 15; i++)
        {
            float x = 40 + i * 211 % (width - 80), y = top + 40 + i * 37 % 76;
            pen.Mark(Shape.Oval(x, y, 16 + i % 4 * 5, 8 + i % 3 * 3), Clear(i % 2 == 0 ? Mix(rock, Linen, 0.35f) : deepRock, 0.5f));
        }
    }
}
