using SkiaSharp;

namespace Kelmo.Games.GraoMostarda2;

/// <summary>What only this gorge has: wet green walls, falling water, and logs.</summary>
static class Pictures
{
    /// <summary>Walls and water fit onto themselves after so much.</summary>
    public const float Tile = 720;

    const float Side = Gorge.Wall / Gorge.Pixel, Out = 1000;

    static readonly SKColor rock = Mix(Meadow, Mint, 0.3f), wet = Mix(Mint, Sun, 0.3f), dark = Mix(Olive, Meadow, 0.35f),
        water = Mix(Sky, Milk, 0.35f), wood = Mix(Chestnut, Clay, 0.35f);

    /// <summary>One for each note, and each in its own colour.</summary>
    public static readonly Bird[] Birds =
    [
        .. new[] { Coral, Sun, Lake, Rose, Meadow, Denim, Apricot, Lilac, Pomegranate }
            .Select(colour => Animals.Sparrow with { Feathers = colour, Wing = Mix(colour, Cocoa, 0.25f), Breast = Mix(colour, Milk, 0.75f) }),
    ];

    public static Bird Asleep(int number) => Birds[number] with { Temper = Temper.Asleep };

    /// <summary>Rises from the beak of one that is asleep: so one sees that it wants to be woken.</summary>
    public static SceneObject Snoring(Place at) => new Prop(snore, at, name: "Snore") { new Sway(6, 2.4f) };

    /// <summary>Light from above, green mist, and a small rainbow in the spray.</summary>
    public static readonly Picture Mist = Land.Wide(land =>
    {
        land.Backdrop(Mix(Sky, Milk, 0.5f), Sky, Mix(Sky, Lake, 0.25f));
        land.Rays(640, -160, 900, 62, 118, 5);
        land.Grain(0.6f);
    });

    public static readonly Picture Water = new(canvas =>
    {
        var pen = new Pen(canvas);
        pen.Mark(Shape.Box(-190, -Tile / 2 - 1, 380, Tile + 2, 0), water);
        (float X, float Y, float Length)[] lights =
        [
            (-104, -250, 190), (-62, 40, 230), (-20, -130, 170), (24, 150, 210), (66, -260, 150), (100, 20, 240),
            (-84, 250, 130), (44, -60, 120), (-164, -60, 210), (-140, 210, 150), (138, -180, 220), (166, 110, 170),
        ];
        foreach (var (x, y, length) in lights)
            pen.Mark(Shape.Box(x - 7, y - length / 2, 14, length, 7), Clear(Milk, 0.7f));
    }, new SKRect(-200, -Tile / 2 - 1, 200, Tile / 2 + 1));

    public static readonly Picture Walls = new(canvas =>
    {
        var pen = new Pen(canvas);
        DrawWall(pen);
        pen.At(0, 0, 1, () => DrawWall(pen), flip: true);
    }, new SKRect(-Out, -Tile / 2 - 1, Out, Tile / 2 + 1));

    /// <summary>Its surface is at 0.</summary>
    public static readonly Picture Pool = new(canvas =>
    {
        var pen = new Pen(canvas);
        pen.Gradient(Shape.Box(-Out, 0, 2 * Out, 300, 0), 0, 200, Mix(Lake, Mint, 0.35f), Mix(Lake, Night, 0.3f));
        for (int i = -6; i <= 6; i++) pen.Mark(Shape.Oval(i * 40, 4 + i % 2 * 8, 44, 20), Clear(Milk, 0.85f));
        foreach (var (x, y) in new[] { (-520f, 30f), (-330, 56), (340, 34), (560, 60) })
            pen.Stroke(Shape.Curve(x - 70, y, x, y - 6, x + 70, y), Clear(Milk, 0.5f), 5);
    }, new SKRect(-Out, -30, Out, 300));

    /// <summary>From the right wall; one stands at 0.</summary>
    public static readonly Picture Log = Pen.Draw(pen =>
    {
        const float half = Gorge.LogLength / 2 / Gorge.Pixel;
        pen.Piece(() =>
        {
            SKPath log = Shape.Box(-half, -4, 2 * half + 90, 62, 28);
            pen.Fill(log, wood, 9);
            pen.Mark(Shape.Box(-half + 20, 2, 2 * half + 60, 9, 4), Clear(Milk, 0.6f), log);
            foreach (var (x, y, length) in new[] { (-40f, 26f, 60f), (60, 40, 70), (100, 22, 40) })
                pen.Stroke(Shape.Curve(x - length / 2, y, x, y - 3, x + length / 2, y + 2), Shade(wood), 5, log);
        });
        pen.Fill(Shape.Oval(-half + 16, 27, 17, 28), Sand, 4);
        pen.Stroke(Shape.Oval(-half + 16, 27, 8, 15), Clay, 4);
        foreach (float x in new[] { -70f, 20f, 92f }) pen.Mark(Shape.Oval(x, 60, 5, 9), Clear(Milk, 0.9f));
    });

    public static readonly Picture Nest = Pen.Draw(pen => pen.Piece(() =>
    {
        foreach (var (x, y, aside) in new[] { (-46f, -28f, -18f), (-30, -34, -12), (34, -34, 14), (46, -26, 20) })
            pen.Stroke(Shape.Curve(x, y + 10, x + aside, y - 12), Clay, 6);
        pen.Fill(Shape.Oval(0, -28, 50, 15), Mix(Clay, Cocoa, 0.5f), 0);
        SKPath nest = Shape.Svg($"M-52 -30Q0 0 52 -30C60 -8 34 8 0 8S-60 -8 -52 -30Z");
        pen.Fill(nest, Straw, 7);
        foreach (float x in new[] { -44f, -24f, -4f, 16f })
        {
            pen.Stroke(Shape.Curve(x, -20, x + 12, -8, x + 30, -4), Clay, 4, nest);
            pen.Stroke(Shape.Curve(x + 28, -20, x + 14, -6, x, 2), Mix(Clay, Straw, 0.4f), 4, nest);
        }
    }));

    static readonly Picture snore = Pen.Draw(pen =>
    {
        foreach (var (x, y, size) in new[] { (0f, 0f, 0.62f), (-26f, -28f, 0.9f) })
            pen.At(x, y, size, () =>
            {
                SKPath letter = Shape.Svg($"M-13 -14H13L-13 14H13");
                pen.Stroke(letter, Cocoa, 16);
                pen.Stroke(letter, Milk, 8);
            });
    });

    /// <summary>In the wall; the snake comes out to the right.</summary>
    public static readonly Picture Hole = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(-6, -46, 48, 50), wet);
        pen.Mark(Shape.Oval(-6, -44, 38, 40), Mix(Night, Cocoa, 0.4f));
    });

    /// <summary>It is about to come.</summary>
    public static readonly Picture SnakeEyes = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Oval(side * 14 - 6, -46, 10, 12), Sun);
            pen.Mark(Shape.Oval(side * 14 - 6, -46, 3, 10), Pomegranate);
        }
    });

    public static readonly Picture Snake = Pen.Draw(pen =>
    {
        pen.Piece(() =>
        {
            SKPath body = Shape.Tube(Shape.Curve(-20, -44, 16, -58, 44, -30, 78, -34, 100, -50), 34);
            pen.Fill(body, Coral, 8);
            foreach (var (x, y) in new[] { (4f, -52f), (36, -38), (66, -32) }) pen.Mark(Shape.Oval(x, y, 8, 8), Sun, body);
        });
        pen.At(116, -56, 1.35f, () => new Snake(Coral) { Temper = Temper.Angry }.DrawHead(pen));
    });

    public static readonly Picture Tree = Pen.Draw(Things.MustardTree);

    /// <summary>Where the water begins to fall: a wide land under a rainbow.</summary>
    public static readonly Picture Above = Land.Wide(land =>
    {
        land.Sky(Mix(Sky, Mint, 0.3f), Mix(Mint, Milk, 0.5f), Milk);
        land.Rainbow(640, 560, 470, 17);
        land.Hill(Mix(Mint, Lake, 0.35f), 430, 380, 420, 370, 430);
        land.Hill(Mix(Meadow, Mint, 0.4f), 500, 470, 490, 468, 500);
        land.Put(Things.MustardTree, (170, 560, 1.3f), (1120, 560, -1.3f));
        land.Water(560, Mix(Sky, Milk, 0.3f), Mix(Lake, Mint, 0.4f));
        land.Ripples(570, 715, Milk, 14);
        land.Grain(0.7f);
    });

    /// <summary>Long enough for nine.</summary>
    public static readonly Picture Branch = Pen.Draw(pen =>
    {
        pen.Piece(() => pen.Fill(Shape.Tube(Shape.Curve(-530, 6, -260, -2, 0, 8, 260, 0, 530, 8), 26), wood, 8));
        foreach (var (x, turn) in new[] { (-540f, -60f), (-500, 200), (505, 160), (545, 60) }) pen.At(x, 4, 1, () => DrawLeaves(pen, 1, 0, -34, 0.8f), turn);
    });

    /// <summary>Out of a wet shirt.</summary>
    public static readonly Picture Drops = Pen.Draw(pen =>
    {
        foreach (var (x, y) in new[] { (-44f, 4f), (-52, 30), (46, 8), (56, 34), (0, 40) }) pen.Fill(Shape.Drop(x, y, 9), Sky, 3);
    });

    public static readonly Picture[] BirdSigns = [.. Birds.Select(bird => Ui.Centred(Pen.Draw(pen => bird.Draw(pen)), 84))];

    /// <summary>Behind the birds that are to be found.</summary>
    public static readonly Picture Perch = Pen.Draw(pen => Wood.Box(pen, 280, 84, 34, Milk, 5, gleam: false));

    public static readonly Picture Note = Icons.Of(Icon.Music, Plum, 70);

    /// <summary>In the spray at the foot of the fall.</summary>
    public static readonly Picture Rainbow = Pen.Draw(pen =>
    {
        SKColor[] colours = [Coral, Apricot, Sun, Mint, Sky, Lilac];
        for (int i = 0; i < colours.Length; i++) pen.Stroke(Shape.Oval(0, 0, 250 - 13 * i, 250 - 13 * i), Clear(colours[i], 0.5f), 13);
    });

    /// <summary>One unit of the gorge high, to be stretched.</summary>
    public static readonly Picture Stem = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-11, -72, 22, 72, 0), Mix(Cocoa, Olive, 0.14f));
        pen.Mark(Shape.Box(-7, -72, 14, 72, 0), Olive);
        pen.Mark(Shape.Box(-5, -72, 4, 72, 0), Meadow);
    });

    public static readonly Picture Pair = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 })
            pen.Fill(Shape.Svg($"M0 0C{side * 18} -34 {side * 58} -34 {side * 78} -14C{side * 54} 12 {side * 20} 12 0 0Z"), Mix(Olive, Meadow, 0.5f), 6);
    });

    public static readonly Picture Flower = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 84, Sun);
        pen.Piece(() => { for (int i = 0; i < 4; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Oval(21, -21, 25, 25), Sun, 7), i * 90); });
        pen.Fill(Shape.Oval(0, 0, 15, 15), Apricot, 4);
    });

    /// <summary>Time is up where its hand comes into the red.</summary>
    public static readonly Picture ClockFace = Pen.Draw(pen =>
    {
        SKPath face = Shape.Oval(0, 0, 84, 84);
        pen.Fill(Shape.Oval(0, 0, 106, 106), Sun, 10);
        pen.Fill(face, Milk, 0);
        pen.Mark(Shape.Svg($"M0 0V-100H-58Z"), Coral, face);
        for (int hour = 0; hour < 12; hour++) pen.At(0, 0, 1, () => pen.Mark(Shape.Box(-3, -78, 6, hour % 3 == 0 ? 18 : 10, 3), Mushroom), hour * 30);
    });

    public static readonly Picture ClockHand = Pen.Draw(pen =>
    {
        pen.Stroke(Shape.Svg($"M0 0V-56"), Cocoa, 11);
        pen.Mark(Shape.Oval(0, 0, 12, 12), Cocoa);
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        SKPath window = Shape.Oval(0, 0, 100, 100);
        pen.Gradient(window, -100, 100, Mix(Mint, Milk, 0.5f), Mix(Mint, Lake, 0.5f));
        pen.Inside(window, () =>
        {
            pen.Mark(Shape.Box(-34, -110, 68, 220, 0), water);
            pen.At(34, 60, 0.8f, () => Log.Draw(pen.Canvas));
            pen.At(0, 40, 0.72f, () => Cast.Kiro.Draw(pen, Pose.Rise, shadow: false));
            pen.At(56, -34, 0.9f, () => Birds[0].Draw(pen), flip: true);
        });
        pen.Stroke(window, Cocoa, 6);
    });

    static void DrawLeaves(Pen pen, int count, float x, float y, float size)
    {
        for (int i = 0; i < count; i++)
            pen.At(x + (i - (count - 1) / 2f) * 42 * size * 1.1f, y, size, () => pen.Piece(() =>
            {
                SKPath leaf = Shape.Svg($"M0 38C-32 22 -30 -16 0 -42C30 -16 32 22 0 38Z");
                pen.Fill(leaf, Olive, 6);
                pen.Stroke(Shape.Curve(0, 34, 0, -24), Mix(Olive, Milk, 0.5f), 5, leaf);
            }), 12);
    }

    /// <summary>The right one: it swings in and out, and does so alike at its upper and lower edge.</summary>
    static void DrawWall(Pen pen)
    {
        SKPath Edge(float inner, float swing) => Shape.Build(b =>
        {
            b.MoveTo(Out, -Tile / 2 - 1);
            for (int i = 0; i <= 36; i++)
            {
                float turn = i * MathF.Tau / 36;
                b.LineTo(Side + inner + swing * (MathF.Sin(turn) + 0.5f * MathF.Sin(3 * turn + 1)), i * Tile / 36 - Tile / 2 + (i == 36 ? 1 : i == 0 ? -1 : 0));
            }
            b.LineTo(Out, Tile / 2 + 1);
            b.Close();
        });
        pen.Mark(Edge(0, 10), wet);
        SKPath wall = Edge(26, 12);
        pen.Mark(wall, rock);
        pen.Mark(Edge(150, 26), Mix(rock, dark, 0.35f));
        pen.Mark(Edge(320, 34), Mix(rock, dark, 0.7f));
        foreach (var (x, y, length) in new[] { (60f, -290f, 90f), (96, -170, 120), (54, -40, 80), (110, 70, 110), (64, 190, 90), (120, 300, 100), (260, -230, 130), (240, 130, 140) })
            pen.Stroke(Shape.Curve(Side + x - length / 3, y - 8, Side + x + length / 4, y + 4, Side + x + length, y - 10), Clear(dark, 0.45f), 7);
        foreach (var (x, y, size) in new[] { (70f, -236f, 1.5f), (210, -90, 1.9f), (56, 130, 1.4f), (300, 240, 2) })
            pen.At(Side + x, y, size, () => Growth.Tuft(pen, Mix(Meadow, Olive, 0.4f)));
        (float X, float Y, float Size, SKColor Colour)[] flowers =
        [
            (58, -150, 1.5f, Rose), (112, -128, 1.1f, Milk), (150, 60, 1.7f, Apricot), (96, 84, 1.2f, Rose),
            (64, 300, 1.4f, Lilac), (128, 322, 1.1f, Milk), (300, -210, 1.8f, Lilac), (286, 130, 1.6f, Rose),
        ];
        foreach (var (x, y, size, colour) in flowers)
            pen.At(Side + x, y, size, () => Growth.Flower(pen, colour));
    }
}
