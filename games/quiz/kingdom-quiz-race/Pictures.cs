using SkiaSharp;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>What only this game draws.</summary>
static class Pictures
{
    public const float PostHeight = 640;

    static readonly SKColor wall = Mix(Rose, Milk, 0.35f), post = Mix(Clay, Straw, 0.25f);

    public static readonly Picture
        Yard = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            land.DaySky();
            land.Clouds(Milk, (700, 90, 0.8f), (1130, 150, 0.9f));
            land.Hill(Mix(Lilac, Sky, 0.55f), 300, 290, 310, 296, 280, 300, 310);
            pen.Mark(Shape.Box(500, 318, 800, 60, 0), Mix(Sky, Lake, 0.35f));
            land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.3f), (700, 420, 1.1f), (1220, 420, 1.2f));
            land.Put(Growth.OliveTree, Mix(Olive, Mint, 0.2f), (860, 430, 1.2f), (1080, 430, 1.25f));
            pen.Mark(Shape.Box(520, 380, 800, 220, 0), Mix(Straw, Milk, 0.45f));
            pen.Mark(Shape.Box(510, 366, 800, 26, 8), Mix(Straw, Milk, 0.7f));
            DrawHouse(land);
            land.Slabs(576, Mix(Sand, Milk, 0.4f));
            land.Grain();
        }),
        Post = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Box(-25, -PostHeight, 50, PostHeight + 4, 5), post, 8);
            DrawNotches(pen, Chestnut, 4);
        }),
        /// <summary>As high as the post: what the child has reached is seen of it.</summary>
        GoldenNotches = Pen.Draw(pen => DrawNotches(pen, Sun, 6), new SKRect(-25, -PostHeight, 25, 0)),
        /// <summary>Up, up!</summary>
        Growing = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Round(5, -13, 0, -13, -110, -34, -106, 0, -158, 34, -106, 13, -110, 13, 0), Sun, 6);
        }),
        Ruler = Pen.Draw(pen => pen.Fill(Shape.Box(-10, -12, 150, 13, 5), Sun, 4)),
        /// <summary>Around the child's face: it can go to any of the three cards.</summary>
        Ways = Pen.Draw(pen =>
        {
            pen.Line = 4;
            foreach (int turn in new[] { -58, 0, 58 }) pen.At(0, 0, 1, () => pen.Fill(Shape.Round(4, 0, -92, 20, -66, -20, -66), Sun, 4), turn);
        }),
        Paw = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Oval(0, 0, 32, 32), Plum, 6);
            pen.Mark(Shape.Blob(-13, 12, -8, -1, 0, -5, 8, -1, 13, 12, 0, 16), Lilac);
            foreach (var (x, y) in new[] { (-16f, -5f), (-6f, -15f), (6f, -15f), (16f, -5f) }) pen.Mark(Shape.Oval(x, y, 4.6f, 5.8f), Lilac);
        }),
        Bench = Pen.Draw(pen =>
        {
            pen.Line = 4.5f;
            foreach (int leg in new[] { -1, 0, 1 }) pen.Fill(Shape.Box(leg * 310 - 14, 10, 28, 70, 6), Mix(Lake, Cocoa, 0.3f), 5);
            pen.Fill(Shape.Box(-370, -4, 740, 24, 9), Mix(Lake, Sky, 0.25f), 6);
        }),
        Cloth = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Stroke(Shape.Curve(-400, -84, -200, -72, 100, -72, 400, -90), Mix(Straw, Chestnut, 0.4f), 5);
            SKPath cloth = Shape.Svg($"M-330 -74Q0 -66 330 -78C338 -30 326 20 334 70Q200 84 60 74T-334 72C-326 20 -338 -30 -330 -74Z");
            pen.Fill(cloth, Milk, 9);
            foreach (float x in new[] { -250f, 250f }) pen.Fill(Shape.Box(x - 7, -92, 14, 34, 5), Coral, 3);
        }),
        Swing = Pen.Draw(pen =>
        {
            foreach (float x in new[] { -74f, 74f }) pen.Stroke(Shape.Svg($"M{x} -20V560"), Mix(Chestnut, Plum, 0.35f), 13);
            pen.At(4, 556, 1.5f, () => (Animals.Cat with { Does = Doing.Sleep }).Draw(pen));
            pen.Line = 4;
            pen.Fill(Shape.Box(-112, 552, 224, 30, 12), Mix(Pomegranate, Plum, 0.25f), 6);
        }),
        Wall = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-390, -136, 780, 272, 0), wall);
            pen.Mark(Shape.Box(-390, 96, 780, 60, 0), Mix(Sand, Milk, 0.4f));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            for (int i = 0; i < 3; i++) pen.At(MathF.Sin(i * 2.1f) * 7, 100 - i * 30, 0.9f, () => DrawBox(pen, i));
            pen.At(0, 14, 1, () => Animals.Grumo.Draw(pen));
        });

    static readonly SKColor[] skins = [Almond, Honey, Honey], paints = [Sun, Lake, Coral, Meadow, Lilac];

    /// <summary>What Grumo puts under his feet.</summary>
    public static readonly Picture[] Boxes = [.. Enumerable.Range(0, 5).Select(i => Pen.Draw(pen => DrawBox(pen, i)))];

    /// <summary>Two hands hold each.</summary>
    public static readonly Picture[] Cards = [.. skins.Select(skin => Pen.Draw(pen =>
    {
        const float Width = MRC2_AnswerHolder.Width, Height = MRC2_AnswerHolder.Height;
        Wood.Box(pen, Width, Height, 24, Milk, 8, gleam: false);
        pen.Line = 4;
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Oval(side * (Width / 2 - 6), 30, 12, 17), skin, 5);
    }))];

    /// <summary>On a card of the explanation.</summary>
    public static Picture Small(Picture answer) => Ui.Centred(answer, 84);

    /// <summary>What the explanation asks for: this one, which?</summary>
    public static Picture Asked(Picture thing) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(0, 0, 74, 62), Milk, 6);
        pen.At(0, 0, 1, () => Ui.Centred(thing, 88).Draw(pen.Canvas));
    });

    /// <summary>Stones on a band, from the first to the last.</summary>
    public static Picture Way(IReadOnlyList<Vector2> stones) => Pen.Draw(pen =>
    {
        pen.Stroke(Shape.Svg($"M{string.Join('L', stones.Select(stone => FormattableString.Invariant($"{stone.X} {-stone.Y}")))}"), Mix(Sand, Milk, 0.75f), 28);
        foreach (Vector2 stone in stones) pen.Mark(Shape.Oval(stone.X, -stone.Y, 8, 8), Mix(Sand, Clay, 0.45f));
    });

    public static Picture Stack(int boxes) => Pen.Draw(pen =>
    {
        for (int i = 0; i < boxes; i++) pen.At(i == 0 ? 0 : MathF.Sin(i * 2.1f) * 9, -i * BoxTower.BoxHeight, 1, () => DrawBox(pen, i));
    });

    public static readonly Picture FallenBoxes = Pen.Draw(pen =>
    {
        foreach (var (x, y, turn, number) in new[] { (-60f, 20f, -6f, 0), (80f, 14f, 12f, 1), (-40f, -16f, 8f, 2), (50f, -30f, -10f, 3), (-86f, -44f, 66f, 4), (112f, -50f, -60f, 0) })
            pen.At(x, y, 1, () => DrawBox(pen, number), turn);
    });

    /// <summary>Grumo stands on three boxes and a bucket, taller than the door, and the child has to laugh.</summary>
    public static SceneObject[] Cheater(Figure child) =>
    [
        new Prop(Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-310, -130, 640, 300, 0), wall);
            pen.Mark(Shape.Box(-310, 94, 640, 60, 0), Mix(Sand, Milk, 0.4f));
            DrawDoor(pen, 250, 96, 66, 130);
            for (int i = 0; i < 3; i++) pen.At(150 + MathF.Sin(i * 2.1f) * 5, 98 - i * 17, 0.5f, () => DrawBox(pen, i));
            pen.At(152, 47, 0.5f, () => pen.Fill(Shape.Round(5, -36, -44, 36, -44, 48, 0, -48, 0), Heather, 6));
        })),
        new SceneObject("Grumo", at: (152, -25), scale: 0.86f) { Animals.Grumo.View(flip: true) },
        new Person(child, at: (56, Why.Ground), scale: 0.8f, Gesture.Glad),
    ];

    static void DrawBox(Pen pen, int number)
    {
        SKColor paint = paints[number % paints.Length];
        pen.Line = 4;
        pen.Fill(Shape.Box(-82, -BoxTower.BoxHeight, 164, BoxTower.BoxHeight, 6), paint, 5);
        pen.Stroke(Shape.Svg($"M-62 {-BoxTower.BoxHeight / 2}H62"), Mix(paint, Cocoa, 0.3f), 4);
        foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 70, -BoxTower.BoxHeight / 2, 3.5f, 3.5f), Mix(paint, Cocoa, 0.5f));
    }

    /// <summary>One for each right answer.</summary>
    static void DrawNotches(Pen pen, SKColor colour, float width)
    {
        for (int notch = 0; notch <= 18; notch++) pen.Stroke(Shape.Svg($"M{(notch % 2 == 0 ? -8 : 2)} {-180 - notch * 280 / 18f}H20"), colour, width);
    }

    static void DrawHouse(Land land)
    {
        Pen pen = land.Pen;
        pen.Mark(Shape.Box(-20, -20, 566, 640, 0), wall);
        pen.Mark(Shape.Box(546, -20, 16, 620, 0), Mix(wall, Plum, 0.16f));
        DrawDoor(pen, 62, 580, 116, 420);
        var chance = new Random(5);
        for (int i = 0; i < 34; i++)                                  // of the vine over the yard
        {
            float x = 190 + i % 9 * 42 + chance.Next(-14, 14), y = 20 + i / 9 * 66 + chance.Next(-20, 20);
            pen.At(x, y, 1, () => pen.Mark(Shape.Star(0, 0, 26, 0.62f, 5, 0.3f), Clear(Plum, 0.2f)), chance.Next(360));
        }
    }

    static void DrawDoor(Pen pen, float x, float foot, float width, float height)
    {
        float half = width / 2;
        SKPath door = Shape.Svg($"M{x - half} {foot}V{foot - height + half}A{half} {half} 0 0 1 {x + half} {foot - height + half}V{foot}Z");
        pen.Stroke(door, Mix(wall, Clay, 0.35f), width * 0.16f);
        pen.Mark(door, Mix(Lake, Denim, 0.3f));
        for (int plank = 1; plank < 4; plank++) pen.Stroke(Shape.Svg($"M{x - half + plank * width / 4} {foot - height}V{foot}"), Clear(Night, 0.25f), width * 0.03f, door);
        pen.Mark(Shape.Oval(x + half * 0.6f, foot - height * 0.42f, width * 0.06f, width * 0.06f), Sun);
    }
}
