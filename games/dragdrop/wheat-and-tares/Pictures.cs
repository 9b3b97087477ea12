using SkiaSharp;

namespace Kelmo.Games.SeparandoJoioTrigo;

/// <summary>Sheaves, basket and oven, whole and broken, and the belt of planks.</summary>
static class Pictures
{
    public const float PlankHeight = 62;

    static readonly SKColor clay = Mix(Brick, Apricot, 0.45f), weed = Mix(Olive, Cypress, 0.5f), wood = Mix(Clay, Linen, 0.2f);

    public static readonly Picture
        Wheat = Pen.Draw(pen => pen.At(0, 0, 1.12f, () => Things.Sheaf(pen))),
        Weeds = Pen.Draw(pen => pen.At(0, 0, 1.12f, () => DrawWeeds(pen))),
        SmallWheat = Ui.Centred(Wheat, 62), SmallWeeds = Ui.Centred(Weeds, 62),
        CalledWheat = Ui.Centred(Wheat, 104), CalledWeeds = Ui.Centred(Weeds, 104),
        Basket = Pen.Draw(pen => pen.At(0, 0, 1.75f, () => Things.FullBasket(pen, () =>
        {
            foreach (int i in new[] { -2, 2, -1, 1, 0 }) pen.At(i * 14, -34, 0.55f, () => Things.Wheat(pen), i * 12);
        }))),
        BrokenBasket = Pen.Draw(pen =>
        {
            foreach (var (x, turn) in new[] { (-120f, -80f), (110f, 74f), (60f, 100f) }) pen.At(x, -8, 0.8f, () => Things.Wheat(pen), turn);
            pen.At(0, -30, 1.6f, () => Things.Basket(pen), 158);
        }),
        Oven = Pen.Draw(pen => DrawOven(pen, isWell: true)),
        BrokenOven = Pen.Draw(pen => DrawOven(pen, isWell: false)),
        Coughing = Pen.Draw(pen => pen.At(0, 96, 0.66f, () => DrawOven(pen, isWell: false))),
        SmokeRing = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Oval(0, 0, 44, 17), Clear(Mushroom, 0.8f), 20);
            pen.Stroke(Shape.Oval(0, -2, 44, 17), Mix(Silver, Milk, 0.5f), 12);
        }),
        /// <summary>A disc that runs empty around the hammer.</summary>
        EmptyRepairClock = Pen.Draw(pen => pen.Fill(Shape.Oval(0, 0, 62, 62), Milk, 5)),
        RepairClock = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 54, 54), Sun)),
        Hammer = Pen.Draw(pen => pen.At(-4, 4, 1, () => pen.Piece(() =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Box(-6, -20, 12, 62, 5), Clay, 3);
            pen.Fill(Shape.Box(-28, -38, 56, 26, 7), Mix(Denim, Silver, 0.5f), 4);
        }), 32)),
        /// <summary>Five of them wait for mistakes.</summary>
        NoMistake = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Oval(0, 0, 19, 19), Milk, 0);
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * -7, -7, side * 7, 7), Mix(Mushroom, Linen, 0.45f), 6);
        }),
        Planks = new(canvas => DrawPlank(new Pen(canvas)), frame: SKRect.Create(0, -PlankHeight / 2, 74, PlankHeight)) { Repeats = true },
        /// <summary>Boards that run away from us. Its far edge is at 0.</summary>
        Floor = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-660, 0, 1320, 320, 0), 0, 300, Mix(Lilac, Linen, 0.62f), Mix(Heather, Linen, 0.3f));
            for (int i = -9; i <= 9; i++) pen.Stroke(Shape.Svg($"M{i * 74} 0L{i * 112} 320"), Clear(Plum, 0.28f), 5);
            pen.Mark(Shape.Box(-660, 0, 1320, 7, 0), Clear(Cocoa, 0.2f));
        }),
        Beam = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-660, -18, 1320, 64, 10), -18, 46, Mix(Chestnut, Clay, 0.3f), Mix(Chestnut, Plum, 0.4f));
            for (int i = 0; i < 5; i++) pen.Stroke(Shape.Curve(-640 + i * 270, 8, -540 + i * 270, 4 + i % 2 * 6, -420 + i * 270, 9), Clear(Cocoa, 0.4f), 4);
        }),
        Board = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Sun, Linen, 0.65f), Mix(Apricot, Linen, 0.55f));
            pen.Mark(Shape.Box(-390, 92, 780, 60, 0), Mix(Clay, Linen, 0.35f));
        }),
        Mountain = Pen.Draw(DrawMountain),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-36, 76, 0.95f, () => Things.Sheaf(pen), -6);
            pen.At(46, 80, 0.8f, () => DrawWeeds(pen), 8);
        });

    public static readonly Figure SootyKiro = Cast.Kiro with
    {
        OnHead = pen =>
        {
            foreach (var (x, y, size) in new[] { (-26f, 16f, 9f), (25f, 20f, 8f), (5f, -14f, 6f), (-8f, 28f, 5f) }) pen.Mark(Shape.Oval(x, y, size * 1.3f, size), Clear(Cocoa, 0.5f));
            pen.At(42, 4, 0.42f, () => Things.Weed(pen), 24);
        },
    };

    /// <summary>Green and full of burrs, tied with a rope.</summary>
    static void DrawWeeds(Pen pen)
    {
        pen.Shadow(0, 0, 42);
        foreach (int i in new[] { -2, 2, -1, 1, 0 }) pen.At(i * 5, -4, 0.98f, () => Things.Weed(pen), i * 13);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M-20 -52L-10 -42L-32 0H32L10 -42L20 -52Z"), weed, 5);
            pen.Fill(Shape.Box(-18, -52, 36, 14, 6), Linen, 3);
        });
    }

    /// <summary>Its door is a mouth. When it got something wrong it coughs.</summary>
    static void DrawOven(Pen pen, bool isWell)
    {
        pen.Line = 5;
        pen.Shadow(0, 0, 150);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(52, -282, 48, 80, 10), Mix(clay, Plum, 0.15f), 6);
            pen.Fill(Shape.Svg($"M-146 0C-158 -160 -96 -250 0 -250S158 -160 146 0Z"), clay, 14);
            pen.Fill(Shape.Box(-160, -22, 320, 28, 10), Mushroom, 6);
        });
        SKPath mouth = Shape.Svg($"M-92 -24V-74C-92 -128 -52 -150 0 -150S92 -128 92 -74V-24Z");
        pen.Fill(mouth, Mix(Cocoa, Plum, 0.3f), 0);
        foreach (int side in new[] { -1, 1 })
        {
            if (isWell) pen.Mark(Shape.Oval(side * 46, -188, 12, 16), Cocoa);
            else pen.Stroke(Shape.Svg($"M{side * 60} -200L{side * 34} -188L{side * 60} -176"), Cocoa, 7);
            if (isWell) pen.Mark(Shape.Oval(side * 46 - 4, -194, 4.5f, 5.5f), Milk);
            pen.Mark(Shape.Oval(side * 88, -162, 17, 11), Clear(Pomegranate, 0.35f));
        }
        if (isWell) pen.Inside(mouth, () =>
        {
            pen.Mark(Shape.Oval(0, -18, 100, 60), Clear(Apricot, 0.5f));
            foreach (var (x, size) in new[] { (-46f, 0.8f), (48f, 0.75f), (0f, 1.05f) }) pen.At(x, -22, size, () => Things.Flames(pen));
        });
        else foreach (var (x, y, size) in new[] { (-70f, -40f, 1f), (60f, -50f, 1.1f), (0f, -90f, 1.15f), (90f, -270f, 0.9f) }) pen.At(x, y, size, () => Things.Smoke(pen));
    }

    static void DrawPlank(Pen pen)
    {
        pen.Mark(Shape.Box(-2, -PlankHeight / 2, 78, PlankHeight, 0), Mix(Cocoa, Chestnut, 0.4f));
        pen.Gradient(Shape.Box(3, -PlankHeight / 2, 68, 40, 6), -PlankHeight / 2, 10, Mix(wood, Milk, 0.35f), wood);
        pen.Mark(Shape.Box(3, 12, 68, 14, 5), Mix(wood, Chestnut, 0.5f));
        foreach (int x in new[] { 14, 60 }) pen.Mark(Shape.Oval(x, -12, 3.5f, 3.5f), Clear(Cocoa, 0.6f));
    }

    static void DrawMountain(Pen pen)
    {
        const int Rows = 7;
        pen.Mark(Shape.Svg($"M-430 10L-50 -400Q0 -440 50 -400L430 10Z"), Mix(Straw, Clay, 0.3f));
        for (int row = 0; row < Rows; row++)
            for (int i = 0; i <= row; i++)
                pen.At((i - row / 2f) * 112, (row - Rows + 1) * 60, 1.15f, () => Things.Sheaf(pen), (i * 37 + row * 23) % 17 - 8);
    }
}
