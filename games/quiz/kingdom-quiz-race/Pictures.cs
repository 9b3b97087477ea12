using SkiaSharp;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>What only this game draws.</summary>
static class Pictures
{
    public const float PostHeight = 424;

    static readonly SKColor wall = Mix(Rose, Milk, 0.35f), post = Mix(Clay, Straw, 0.25f);

    public static readonly Picture
        /// <summary>A garden by the lake, in the forenoon.</summary>
        Yard = Land.Wide(land =>
        {
            Pen pen = land.Pen;
            land.DaySky();
            land.Clouds(Milk, (470, 70, 0.9f), (960, 60, 0.8f), (1170, 140, 0.7f));
            land.Hill(Mix(Lilac, Sky, 0.45f), 262, 246, 258, 236, 250, 244, 262);
            pen.Mark(Shape.Box(-10, 262, 1300, 80, 0), Mix(Sky, Lake, 0.5f));
            land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.25f), (508, 340, 1f), (1010, 340, 1.1f));
            land.Put(Growth.OliveTree, Mix(Olive, Mint, 0.2f), (60, 344, 1.2f), (1216, 344, 1.2f));
            pen.Mark(Shape.Box(-10, 330, 1300, 170, 0), wall);
            for (int i = 0; i < 26; i++) pen.Mark(Shape.Box(i * 52 - 10 + i % 3 * 11, 384 + i * 41 % 88, 44, 15, 6), Clear(Coral, 0.2f));
            pen.Mark(Shape.Box(-10, 322, 1300, 38, 6), Mix(Clay, Linen, 0.5f));
            land.Hill(Mix(Sand, Linen, 0.25f), 490, 488, 490, 488);
            foreach (var (x, y, wide) in new[] { (90f, 540f, 90f), (1080, 560, 80), (640, 690, 110), (1190, 660, 70) })
                pen.Mark(Shape.Oval(x, y, wide, 9), Clear(Clay, 0.22f));
            land.Grain();
        }),
        /// <summary>A flowery way into the garden, with the star up there. Its foot is at 0.</summary>
        Gate = Pen.Draw(pen =>
        {
            const float Half = 146, Top = -392;
            SKPath inside = Shape.Svg($"M{-Half} 0V{Top + Half}A{Half} {Half} 0 0 1 {Half} {Top + Half}V0Z");
            pen.Line = 5;
            pen.Fill(Shape.Svg($"M{-Half - 44} 4V{Top + Half}A{Half + 44} {Half + 44} 0 0 1 {Half + 44} {Top + Half}V4Z"), post, 9);
            pen.Gradient(inside, Top, 0, Mix(Sky, Milk, 0.3f), Mix(Sun, Milk, 0.6f), Mix(Mint, Milk, 0.4f));
            foreach (var (size, strength) in new[] { (112f, 0.35f), (78, 0.6f) }) pen.Mark(Shape.Oval(0, Top + 96, size, size), Clear(Sun, strength), inside);
            pen.Mark(Shape.Box(-Half, -164, 2 * Half, 170, 0), Mix(Meadow, Mint, 0.3f), inside);
            pen.Stroke(inside, Cocoa, 5);
            for (int i = 0; i <= 12; i++)
            {
                float turn = MathF.PI * (1.1f - i * 0.1f), x = MathF.Cos(turn) * (Half + 22), y = Top + Half - MathF.Sin(turn) * (Half + 22);
                foreach (int side in new[] { -1, 1 })
                    pen.At(x, y, 1, () => pen.Fill(Shape.Oval(side * 22, 8, 18, 10), Mix(Meadow, Olive, i % 2 * 0.4f), 3), 90 - turn * 57.3f + side * 24);
                if (i % 2 == 0) DrawFlower(pen, x, y, i % 4 == 0 ? Coral : Milk);
            }
        }),
        Post = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Box(-25, -PostHeight, 50, PostHeight + 4, 5), post, 8);
            DrawNotches(pen, Chestnut, 4);
        }),
        /// <summary>Where is the sheep?</summary>
        Wanted = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 54, 54), Clear(Milk, 0.9f));
            pen.Stroke(Shape.Oval(0, 0, 54, 54), Sun, 6);
            pen.At(-12, 4, 1, () => Ui.Centred(Animals.Sheep.Head, 74).Draw(pen.Canvas));
            new TextBlock("?", new TextStyle(58, Apricot, Weight.Bold)).Draw(pen.Canvas, 40, -26);
        }),
        Question = Pen.Draw(pen => Wood.Box(pen, 424, 322, 38, Milk, 8, gleam: false)),
        /// <summary>As high as the post: what the child has reached is seen of it.</summary>
        GoldenNotches = Pen.Draw(pen => DrawNotches(pen, Sun, 6), new SKRect(-25, -PostHeight, 25, 0)),
        /// <summary>From the post to the child's head, on which it lies.</summary>
        Ruler = Pen.Draw(pen => pen.Fill(Shape.Box(-10, -13, 272, 14, 5), Sun, 4)),
        /// <summary>Around the child's face: it can go to any of the three cards.</summary>
        Ways = Pen.Draw(pen =>
        {
            pen.Line = 4;
            foreach (int turn in new[] { -122, -90, -58 }) pen.At(0, 0, 1, () => pen.Fill(Shape.Round(4, 0, -92, 20, -66, -20, -66), Sun, 4), turn);
        }),
        Paw = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Oval(0, 0, 32, 32), Plum, 6);
            pen.Mark(Shape.Blob(-13, 12, -8, -1, 0, -5, 8, -1, 13, 12, 0, 16), Lilac);
            foreach (var (x, y) in new[] { (-16f, -5f), (-6f, -15f), (6f, -15f), (16f, -5f) }) pen.Mark(Shape.Oval(x, y, 4.6f, 5.8f), Lilac);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            for (int i = 0; i < 3; i++) pen.At(MathF.Sin(i * 2.1f) * 7, 100 - i * 30, 0.9f, () => DrawBox(pen, i));
            pen.At(0, 14, 1, () => Animals.Grumo.Draw(pen));
        });

    static readonly SKColor[] paints = [Sun, Lake, Coral, Meadow, Lilac];

    /// <summary>What Grumo puts under his feet.</summary>
    public static readonly Picture[] Boxes = [.. Enumerable.Range(0, 5).Select(i => Pen.Draw(pen => DrawBox(pen, i)))];

    public static readonly Picture Card = Pen.Draw(pen => Wood.Box(pen, MRC2_AnswerHolder.Width, MRC2_AnswerHolder.Height, 30, Milk, 8, gleam: false));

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
        for (int notch = 0; notch <= 18; notch++)
        {
            float height = MRC2_GrowthManager.Least + notch * (MRC2_GrowthManager.Most - MRC2_GrowthManager.Least) / 18f;
            pen.Stroke(Shape.Svg($"M{(notch % 2 == 0 ? -8 : 2)} {-height}H20"), colour, width);
        }
    }

    static void DrawFlower(Pen pen, float x, float y, SKColor colour) => pen.At(x, y, 1, () =>
    {
        pen.Piece(() =>
        {
            for (int i = 0; i < 5; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Oval(0, -13, 10, 12), colour, 2), i * 72);
        });
        pen.Mark(Shape.Oval(0, 0, 7, 7), Sun);
    });

    static void DrawDoor(Pen pen, float x, float foot, float width, float height)
    {
        float half = width / 2;
        SKPath door = Shape.Svg($"M{x - half} {foot}V{foot - height + half}A{half} {half} 0 0 1 {x + half} {foot - height + half}V{foot}Z");
        pen.Stroke(door, Mix(wall, Clay, 0.35f), width * 0.16f);
        pen.Mark(door, Mix(Lake, Denim, 0.3f));
        for (int plank = 1; plank < 4; plank++)
            pen.Stroke(Shape.Svg($"M{x - half + plank * width / 4} {foot - height}V{foot}"), Clear(Night, 0.25f), width * 0.03f, door);
        pen.Mark(Shape.Oval(x + half * 0.6f, foot - height * 0.42f, width * 0.06f, width * 0.06f), Sun);
    }
}
