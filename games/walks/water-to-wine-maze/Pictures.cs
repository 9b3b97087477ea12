using System.Collections.Concurrent;

namespace Kelmo.Games.Labirinto;

/// <summary>What only this game draws, and what it shows by moonlight.</summary>
static class Pictures
{
    /// <summary>Red, green and blue of the moon; all else grows darker.</summary>
    static readonly float[] moonlight = [0.58f, 0.06f, 0, 0, 0.02f, 0.03f, 0.56f, 0.02f, 0, 0.02f, 0.05f, 0.1f, 0.68f, 0, 0.08f, 0, 0, 0, 1, 0];

    static readonly float[] fullMoonlight = [0.68f, 0.1f, 0, 0, 0.08f, 0.05f, 0.74f, 0.02f, 0, 0.1f, 0.08f, 0.14f, 0.7f, 0, 0.2f, 0, 0, 0, 1, 0];

    static readonly ConcurrentDictionary<(SKColor, int, int), Picture> houses = [];

    public static readonly Picture Drop = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 4, 34, 30), Clear(Sky, 0.35f));
        pen.At(0, 0, 0.5f, () => Things.Raindrop(pen));
    });

    public static readonly Picture Cat = InMoonlight((Animals.Cat with { Does = Doing.Sleep, Size = 0.42f }).Standing);

    /// <summary>A doorway with a lamp behind it. Its foot is at 0.</summary>
    public static readonly Picture OpenDoor = Pen.Draw(pen =>
    {
        pen.Line = 3.2f;
        pen.Fill(Shape.Svg($"M-17 0V-26Q-17 -42 0 -42Q17 -42 17 -26V0Z"), Sun, 0);
        pen.Mark(Shape.Svg($"M-9 0V-24Q-9 -33 0 -33Q9 -33 9 -24V0Z"), Mix(Sun, Milk, 0.6f));
    });

    /// <summary>The yellow stripe that it throws across the lane.</summary>
    public static readonly Picture DoorLight = Pen.Draw(pen => pen.Gradient(Shape.Svg($"M-16 0H16L42 76H-42Z"), 0, 76, Clear(Sun, 0.75f), Clear(Apricot, 0.05f)));

    /// <summary>Of the screen's height the wolf has a quarter.</summary>
    public const float WolfSize = 0.9f, JarSize = 0.62f;

    /// <summary>On a wall, and how it falls on the ground far ahead of the wolf: two ears, and a long back.</summary>
    public static readonly Picture WolfShadow = Pen.Draw(pen => pen.Through(Animals.Wolf.Standing, [0, 0, 0, 0, 0.1f, 0, 0, 0, 0, 0.05f, 0, 0, 0, 0, 0.2f, 0, 0, 0, 0.6f, 0])),
        FallenShadow = Pen.Draw(pen =>
        {
            pen.Canvas.Translate(0, 26);
            pen.Canvas.Skew(-0.9f, 0);
            pen.Canvas.Scale(1.05f, 0.42f);
            WolfShadow.Draw(pen.Canvas);
        });

    public static readonly Template Splash = Bursts.Water(Field.Pixel);

    /// <summary>On the ground around a jar.</summary>
    public static readonly Picture Gleam = Pen.Draw(pen => pen.Glow(0, 0, 105, Clear(Sun, 0.8f)), SkiaSharp.SKRect.Create(-110, -110, 220, 220));

    public static readonly Picture Jar = Pen.Draw(Things.StoneJar);

    /// <summary>Large and close in front, against the moonlight.</summary>
    public static readonly Picture DarkJar = Pen.Draw(pen => pen.Through(Jar, [0.42f, 0, 0, 0, 0.06f, 0, 0.38f, 0, 0, 0.05f, 0, 0, 0.5f, 0, 0.16f, 0, 0, 0, 1, 0]));

    /// <summary>The same with water up to its brim.</summary>
    public static readonly Picture FullJar = Pen.Draw(pen =>
    {
        Things.StoneJar(pen);
        pen.Mark(Shape.Oval(0, -118, 26, 8), Mix(Lake, Sky, 0.5f));
        pen.At(0, -60, 0.5f, () => Things.Raindrop(pen));
    });

    public static readonly Beast YawningWolf = Animals.Wolf with { Does = Doing.Lie, Temper = Temper.Surprised };

    public static readonly Picture Step = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 5, 8), Clear(Night, 0.35f)));

    public static readonly Picture JarPlate = Pen.Draw(pen => Wood.Box(pen, 260, 92, 30, Milk, 5, gleam: false));

    public static readonly Picture LevelPlate = Pen.Draw(pen => Wood.Box(pen, 200, 52, 26, Milk, 5, gleam: false));

    /// <summary>The light of a wolf that looks, and of one that has found somebody, for the help.</summary>
    public static readonly Picture SeekingLight = Light(Clear(Sun, 0.6f)), FoundLight = Light(Clear(Coral, 0.85f));

    public static readonly Picture Split = Pen.Draw(pen => pen.Mark(Shape.Box(-4, -140, 8, 280, 0), Mix(Straw, Clay, 0.4f)));

    /// <summary>A lane with houses behind it; in the other one there is a corner between two of them, on the right.</summary>
    public static readonly Picture Lane = DrawLane((-360, Coral), (-120, Lake), (120, Plum), (360, Olive)), LaneWithCorner = DrawLane((-360, Coral), (-120, Lake), (120, Plum), (450, Olive));

    /// <summary>The village street under the full moon, and the yard of the wedding with its lamps.</summary>
    public static readonly Picture Street = Scenery.VillageStreet.In(Daylight.Night), Yard = Pen.Draw(pen =>
    {
        Scenery.Courtyard.In(Daylight.Night).Draw(pen.Canvas);
        DrawLamps(pen, -560, -150, -190, -200, 60);
        DrawLamps(pen, -190, -200, 190, -200, 70);
        DrawLamps(pen, 190, -200, 560, -150, 60);
    }, Scenery.Courtyard.Bounds);

    /// <summary>Hangs over a lane, three places wide.</summary>
    public static readonly Picture Lamps = Pen.Draw(pen => DrawLamps(pen, -120, 0, 120, 0, 34));

    /// <summary>The wedding as a bird sees it, behind the roofs: a long table in warm light.</summary>
    public static readonly Picture Wedding = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 250, Clear(Sun, 0.75f));
        pen.Line = 3.2f;
        pen.Fill(Shape.Box(-150, -62, 300, 124, 10), Mix(Sand, Apricot, 0.4f), 6);
        pen.Fill(Shape.Box(-112, -22, 224, 48, 8), Milk, 5);
        for (int i = 0; i < 6; i++)
        {
            pen.Fill(Shape.Oval(i * 36 - 90, -6, 8, 6), Sun, 2);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(i * 36 - 90, side * 40 + 2, 13, 12), new[] { Coral, Lake, Plum, Olive, Lilac, Apricot }[(i + side + 1) % 6], 3);
        }
        DrawLamps(pen, -150, -66, 150, -66, 26);
    }, SkiaSharp.SKRect.Create(-260, -260, 520, 520));

    public static readonly Picture EmptyCup = Cup(null), WaterCup = Cup(Mix(Lake, Sky, 0.5f)), WineCup = Cup(Pomegranate);

    public static readonly Picture LongTable = Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Shape.Round(18, -350, 420, -120, 38, 120, 38, 350, 420), Milk, 8);
        pen.Stroke(Shape.Svg($"M-270 420L-84 52H84L270 420"), Coral, 7);
        foreach (var (along, food) in new (float, Action<Pen>)[] { (0.86f, Things.Cake), (0.62f, pen => Things.Grapes(pen, Plum)), (0.34f, Things.BreadBasket), (0.02f, Things.FruitBasket) })
        {
            var (_, y, size) = Banquet.At(along);
            pen.At(0, -y, size * 0.75f, () => food(pen));
        }
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 112, 112), Mix(Night, Denim, 0.3f));
        pen.At(58, -62, 0.5f, () => Things.Moon(pen));
        pen.At(46, 96, 0.92f, () => FullJar.Draw(pen.Canvas));
        pen.At(-40, 100, 1.06f, () => Cast.Kiro.Draw(pen, Pose.Walk(0.2f)));
    });

    static Picture DrawLane(params (float X, SKColor Door)[] row) => Pen.Draw(pen =>
    {
        InFullMoonlight(Above.Ground(12, 5, (_, _) => Soil.Sand)).Draw(pen.Canvas);
        foreach (var (x, door) in row) pen.At(x, -70, 1, () => House(door, 3, 1).Draw(pen.Canvas));
    }, SkiaSharp.SKRect.Create(-480, -200, 960, 400));

    /// <summary>A string with small lamps, which hangs through.</summary>
    static void DrawLamps(Pen pen, float left, float leftY, float right, float rightY, float sag)
    {
        pen.Stroke(Shape.Arc(left, leftY, (left + right) / 2, (leftY + rightY) / 2 + sag, right, rightY), Mix(Night, Plum, 0.4f), 4);
        int count = (int)((right - left) / 44);
        for (int i = 1; i < count; i++)
        {
            float t = i / (float)count, x = float.Lerp(left, right, t), y = float.Lerp(leftY, rightY, t) + sag * 4 * t * (1 - t) + 10;
            SKColor colour = new[] { Sun, Coral, Mint }[i % 3];
            pen.Glow(x, y, 34, Clear(colour, 0.5f));
            pen.Mark(Shape.Drop(x, y, 8), Mix(colour, Milk, 0.35f));
        }
    }

    static Picture Cup(SKColor? drink) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Mark(Shape.Oval(5, 2, 30, 10), Clear(Plum, 0.25f));
        pen.Piece(() =>
        {
            pen.Fill(Shape.Oval(0, 0, 20, 8), Sun, 3);
            pen.Fill(Shape.Box(-6, -22, 12, 22, 3), Sun, 2);
            pen.Fill(Shape.Svg($"M-31 -56C-30 -30 -16 -18 0 -18S30 -30 31 -56Z"), Sun, 5);
            pen.Fill(Shape.Oval(0, -56, 31, 14), Mix(Sun, Milk, 0.5f), 0);
        });
        pen.Mark(Shape.Oval(0, -55, 24, 9.5f), drink ?? Mix(Clay, Chestnut, 0.5f));
        if (drink is not null) pen.Mark(Shape.Oval(-8, -58, 7, 2.4f), Clear(Milk, 0.8f));
    });

    static Picture Light(SKColor colour) => Pen.Draw(pen => pen.Mark(Shape.Svg($"M0 -12L190 -34Q208 0 190 34L0 12Z"), colour));

    public static Picture InMoonlight(Picture picture) => Pen.Draw(pen => pen.Through(picture, moonlight), picture.Bounds);

    /// <summary>The lanes are the brightest: there one can go.</summary>
    public static Picture InFullMoonlight(Picture ground) => Pen.Draw(pen => pen.Through(ground, fullMoonlight), ground.Bounds);

    public static Picture House(SKColor door, int columns, int rows) => houses.GetOrAdd((door, columns, rows), _ =>
    {
        // Lower than others, so that they hide less of the lane behind them.
        const float Rise = 16, UsualRise = 50;
        float foot = rows * Above.Cell / 2 - 4, low = (rows * Above.Cell - 8 + Rise) / (rows * Above.Cell - 8 + UsualRise);
        return InMoonlight(Pen.Draw(pen =>
        {
            pen.Canvas.Translate(0, foot * (1 - low));
            pen.Canvas.Scale(1, low);
            Above.House(door, columns, rows).Draw(pen.Canvas);
        }));
    });
}
