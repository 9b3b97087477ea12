using System.Collections.Concurrent;

namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The lake, the houses and the ground of Capernaum. A step of the level is 72 wide, and one walks on 0.</summary>
static class Pictures
{
    public const float Step = 72;

    static readonly ConcurrentDictionary<(string, int, int, int), Picture> drawn = new();

    static readonly SKColor wave = Mix(Lake, Sky, 0.35f), deep = Mix(Lake, Denim, 0.25f);
    static readonly SKColor[] walls = [Linen, Milk, Mix(Sand, Linen, 0.5f), Mix(Linen, Rose, 0.35f)], doors = [Denim, Olive, Plum, Lake];

    public static readonly Picture
        Crate = Small(Things.Crate, 0.9f),
        Raft = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (int end in new[] { -1, 1 }) pen.Fill(Shape.Box(end * 66 - 14, 2, 28, 26, 13), Chestnut, 4);
            Boards(pen, -108, 216, Straw);
        })),
        Lift = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M-96 4L0 -86L96 4"), 6), Clay, 2);
            pen.Fill(Shape.Oval(0, -88, 11, 11), Chestnut, 3);
            pen.Piece(() => Boards(pen, -108, 216, Apricot));
        }),
        Waves = new(canvas =>
        {
            var pen = new Pen(canvas);
            pen.Mark(Shape.Svg($"M-36 -40Q-18 -52 0 -40T36 -40V72H-36Z"), Clear(wave, 0.94f));
            pen.Mark(Shape.Svg($"M-36 -6Q-18 -16 0 -6T36 -6V72H-36Z"), Clear(deep, 0.55f));
            pen.Stroke(Shape.Svg($"M-36 -40Q-18 -52 0 -40T36 -40"), Clear(Milk, 0.85f), 5);
        }, new SkiaSharp.SKRect(-36, -56, 36, 72))
        { Repeats = true },
        Star = Pen.Draw(pen => Ui.DrawStar(pen, 24)),
        Sparkle = Pen.Draw(pen => pen.Fill(Shape.Star(0, 0, 9), Sun, 0)),
        Cloth = Pen.Draw(pen =>
        {
            foreach (int end in new[] { -1, 1 }) pen.Fill(Shape.Box(end * 70 - 7, -66, 14, 68, 5), Chestnut, 3);
            SKPath cloth = Shape.Svg($"M-76 -66Q0 -44 76 -66V-50Q0 -26 -76 -50Z");
            pen.Fill(cloth, Sun, 4);
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Box(-66 + i * 29, -80, 14, 60, 0), Coral, cloth);
        }),
        Thorns = Small(Things.Thorns, 0.5f),
        Bee = Pen.Draw(pen => pen.At(0, 0, 0.95f, () => Animals.Bee.Draw(pen), flip: true)),
        FullHouse = Pen.Draw(DrawFullHouse),
        Mat = Pen.Draw(pen => Team.DrawMat(pen, 0, Mood.Happy)),
        Temple = Pen.Draw(pen => pen.At(0, 0, 2.2f, () => Things.Temple(pen))),
        HangingMat = Pen.Draw(pen =>
        {
            foreach (int end in new[] { -1, 1 }) pen.Stroke(Shape.Curve(end * 96, 0, end * 70, -700), Straw, 7);
            Team.DrawMat(pen, 0, Mood.Happy);
        }),
        OpenRoof = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Svg($"M-180 0H100L180 560H-260Z"), Clear(Milk, 0.45f));
            SKPath hole = Shape.Box(-210, -30, 340, 112, 14);
            pen.Mark(hole, Mix(Sky, Milk, 0.3f));
            pen.Inside(hole, () =>
            {
                for (int i = 0; i < 4; i++) pen.At(i * 82 - 163, 132, 0.72f, () => Cast.FourFriends[i].Draw(pen, Pose.Stand, shadow: false));
            });
            pen.Stroke(hole, Clay, 8);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 4, 104, 60), Clear(Sun, 0.35f));
            pen.At(0, 66, 0.86f, () => Team.Run[2].Draw(pen.Canvas));
        });

    /// <summary>For the three best times.</summary>
    public static readonly Picture[] Medals = [.. new[] { Sun, Silver, Clay }.Select((metal, i) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 0, 28, 28), metal, 6);
        new TextBlock($"{i + 1}", new TextStyle(32, On(metal), Weight.Bold)).Draw(pen.Canvas, 0, 0);
    }))];

    /// <summary>What the friends bring along: rope, ladder, spade and basket.</summary>
    public static readonly Picture[] Tools =
    [
        Small(Things.Rope, 0.5f), Small(Things.Ladder, 0.42f), Small(pen => pen.At(0, 20, 0.72f, () => Held.Spade(pen), 24), 1), Small(Things.Basket, 0.44f),
    ];

    /// <summary>The same tools for the edge of the screen, all of one size, their middle at 0.</summary>
    public static readonly Picture[] ToolSigns = [.. Tools.Select(tool => Pen.Draw(pen =>
    {
        SkiaSharp.SKRect drawn = tool.Bounds;
        float size = 62 / MathF.Max(drawn.Width, drawn.Height);
        pen.At(-drawn.MidX * size, -drawn.MidY * size, size, () => tool.Draw(pen.Canvas));
    }))];

    /// <summary>What only stands about.</summary>
    public static readonly IReadOnlyDictionary<char, Picture[]> Scenery = new Dictionary<char, Picture[]>
    {
        ['p'] = [Small(Things.Palm, 0.9f)],
        ['o'] = [Small(Things.OliveTree, 0.85f), Small(Things.FigTree, 0.85f)],
        ['c'] = [Small(Things.CypressTree, 0.9f)],
        ['u'] = [Small(pen => Things.Bush(pen, Olive), 0.7f)],
        ['f'] = [.. new[] { Coral, Lilac, Sun, Rose }.Select(colour => Small(pen => Things.Flower(pen, colour), 0.42f))],
        ['r'] = [Small(Things.Reeds, 0.55f)],
        ['B'] = [Small(Things.Boat, 0.8f)],
        ['w'] = [Small(Things.Well, 0.6f)],
        ['m'] = [Small(Things.MarketStall, 0.7f)],
        ['j'] = [Small(pen => Things.Jar(pen, Plum), 0.5f), Small(Things.FruitBasket, 0.5f), Small(Things.StoneJar, 0.5f)],
        ['s'] = [Small(Things.Signpost, 0.6f)],
    };

    /// <summary>A house with a flat roof, its upper left corner at 0.</summary>
    public static Picture House(int wide, int high, int kind) => drawn.GetOrAdd(("House", wide, high, kind % walls.Length), _ => Pen.Draw(pen => DrawHouse(pen, wide * Step, high * Step, kind % walls.Length)));

    /// <summary>Boards on posts, their upper left corner at 0.</summary>
    public static Picture Jetty(int wide, int high) => drawn.GetOrAdd(("Jetty", wide, high, 0), _ => Pen.Draw(pen =>
    {
        for (float x = 22; x < wide * Step; x += Step * 1.94f) pen.Mark(Shape.Box(x - 8, 10, 16, high * Step - 6, 5), Mix(Chestnut, Linen, high > 1 ? 0.55f : 0));
        pen.Piece(() => Boards(pen, 0, wide * Step, Straw));
    }));

    static void Boards(Pen pen, float from, float width, SKColor colour)
    {
        SKPath board = Shape.Box(from, 0, width, 28, 8);
        pen.Fill(board, colour, 6);
        for (float x = from + 36; x < from + width - 10; x += 36) pen.Stroke(Shape.Curve(x, 2, x, 30), Shade(colour), 4, board);
    }

    static void DrawHouse(Pen pen, float width, float height, int kind)
    {
        pen.Piece(() =>
        {
            SKPath wall = Shape.Box(8, 10, width - 16, height - 6, 4);
            pen.Fill(wall, walls[kind], 10);
            for (int i = 0; i < width * height / 16000; i++)
                pen.Mark(Shape.Box(20 + i * 131 % (width - 60), 40 + i * 83 % (height - 60), 26, 12, 5), Mix(walls[kind], Sand, 0.6f), wall);
            pen.Fill(Shape.Box(0, 0, width, 22, 6), Clay, 5);
        });
        for (float x = 30; x < width - 20; x += 56) pen.Fill(Shape.Oval(x, 33, 6, 6), Chestnut, 2);
        float door = kind % 2 == 0 ? width * 0.32f : width * 0.66f;
        pen.Fill(Shape.Svg($"M{door - 25} {height}V{height - 66}Q{door - 25} {height - 92} {door} {height - 92}T{door + 25} {height - 66}V{height}Z"), doors[kind], 5);
        for (float y = 86; y < height - 60; y += 112)
            for (float x = 56; x < width - 40; x += 104)
                if (y < height - 150 || MathF.Abs(x - door) > 60) pen.Fill(Shape.Box(x - 17, y - 20, 34, 38, 12), Mix(Night, Plum, 0.4f), 4);
    }

    /// <summary>One looks into it: Jesus speaks, and there is no room left. 14 steps wide and 5 high, its upper left corner at 0.</summary>
    static void DrawFullHouse(Pen pen)
    {
        const float Width = 14 * Step, Height = 5 * Step;
        pen.Piece(() => pen.Fill(Shape.Box(4, 8, Width - 8, Height - 4, 8), Linen, 8));
        SKPath room = Shape.Box(36, 44, Width - 72, Height - 44, 18);
        pen.Gradient(room, 44, Height, Mix(Sun, Linen, 0.55f), Mix(Apricot, Linen, 0.6f));
        pen.Inside(room, () =>
        {
            pen.Mark(Shape.Svg($"M{Width / 2 - 70} 40H{Width / 2 + 70}L{Width / 2 + 190} {Height}H{Width / 2 - 190}Z"), Clear(Milk, 0.5f));
            for (int i = 0; i < 9; i++)
            {
                float x = 76 + i * (Width - 152) / 8;
                if (MathF.Abs(x - Width / 2) < 90) continue;
                Figure guest = Cast.Crowd[i];
                pen.At(x, Height - 44 + i % 2 * 16, 0.92f, () => guest.Draw(pen, guest.Stance), flip: x > Width / 2);
            }
            pen.At(Width / 2, Height - 22, 1.12f, () => Cast.Jesus.Draw(pen, Pose.Welcome));
            for (int i = 0; i < 8; i++)
            {
                float x = 120 + i * (Width - 240) / 7;
                if (MathF.Abs(x - Width / 2) < 110) continue;
                Figure listener = Cast.Crowd[(i + 4) % 10];
                pen.At(x, Height + 34, 0.92f, () => listener.Draw(pen, listener.Stance with { Behind = true }));
            }
        });
        pen.Stroke(room, Shade(Linen), 7);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(0, 0, Width / 2 - 74, 26, 7), Clay, 5);
            pen.Fill(Shape.Box(Width / 2 + 74, 0, Width / 2 - 74, 26, 7), Clay, 5);
        });
        for (int i = 0; i < 5; i++) pen.At(Width / 2 - 92 - i * 9, -4 - i * 11, 1, () => pen.Fill(Shape.Box(-26, -10, 52, 12, 4), i % 2 == 0 ? Brick : Clay, 3), i * 2 - 3);
    }

    static Picture Small(Action<Pen> draw, float size) => Pen.Draw(pen => pen.At(0, 0, size, () => draw(pen)));
}
