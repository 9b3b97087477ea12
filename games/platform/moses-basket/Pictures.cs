using SkiaSharp;

namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>What only this evening has: a red sky, black reeds, and a basket that shines.</summary>
static class Pictures
{
    const float Long = 1536, Longer = 2048;

    static readonly SKColor black = Mix(Night, Plum, 0.35f), dusk = Mix(Plum, Coral, 0.45f), glow = Mix(Apricot, Sun, 0.5f),
        path = Mix(Apricot, Coral, 0.25f), river = Mix(Plum, Denim, 0.55f), deep = Mix(Plum, Night, 0.5f);

    public static readonly Vista Evening = new(
        Land.Wide(land =>
        {
            land.Sky(Mix(Plum, Coral, 0.35f), Coral, Mix(Coral, Apricot, 0.6f), glow, glow);
            land.Sun(800, 300, 84, Mix(Sun, Milk, 0.35f));
            land.Grain(0.7f);
        }),
        Land.Strip(land =>
        {
            land.Hill(Mix(dusk, Coral, 0.5f), 372, 350, 366, 356, 374);
            land.Put(Buildings.Pyramid, Mix(dusk, Coral, 0.3f), (420, 376, 1.5f), (640, 380, 0.95f), (1220, 378, 1.1f));
        }, Long),
        Land.Strip(land =>
        {
            land.Hill(Mix(dusk, Plum, 0.35f), 388, 380, 390, 382);
            land.Put(Growth.Palm, Mix(Plum, Night, 0.25f), (250, 392, 1), (330, 396, -0.8f), (1130, 392, 1.05f), (1800, 394, 0.9f));
            land.Put(Buildings.Sail, Mix(Plum, Coral, 0.2f), (740, 404, 0.8f), (1480, 404, -0.7f));
        }, Longer),
        Land.Strip(land =>
        {
            land.Hill(Mix(black, Plum, 0.35f), 424, 416, 426, 418, 424);
            (float X, float Height)[] stems =
            [
                (70, 250), (118, 310), (176, 270), (226, 220), (760, 240), (812, 300), (870, 330), (930, 250),
                (1420, 290), (1476, 330), (1530, 260), (1900, 230), (1950, 290),
            ];
            foreach (var (x, height) in stems)
                land.Put(pen => DrawPapyrus(pen, height, black), (x, 430, 1));
        }, Longer));

    /// <summary>The path on which she runs, its edge, and the river before it.</summary>
    public static readonly Picture Path = Land.Strip(land =>
    {
        land.Hill(Mix(path, Plum, 0.3f), 414, 410, 416, 411);
        land.Hill(path, 426, 422, 428, 423, 427);
        land.Put(Growth.Tuft, Mix(Cypress, Plum, 0.35f), (180, 428, 0.9f), (690, 426, 1.1f), (1240, 428, 0.9f));
        land.Stones(Mix(path, Plum, 0.25f), (330, 466, 1), (560, 480, 0.7f), (960, 470, 1.1f), (1400, 478, 0.8f));
        land.Hill(Mix(path, Plum, 0.45f), 500, 494, 503, 496, 501);
        land.Hill(black, 514, 508, 517, 510, 515);
        SKPath water = land.Hill(river, 526, 521, 529, 522, 527);
        land.Pen.Gradient(water, 520, 720, Mix(river, Rose, 0.3f), river, deep);
        land.Grain(0.6f);
    }, Long);

    /// <summary>Light on the water; it drifts with the river.</summary>
    public static readonly Picture Ripples = new(canvas =>
    {
        var pen = new Pen(canvas);
        (float X, float Y, float Width)[] lights =
        [
            (-600, 186, 60), (-380, 214, 84), (-120, 190, 70), (130, 222, 90), (420, 196, 64), (640, 226, 80),
            (-520, 262, 110), (-200, 282, 96), (90, 300, 120), (380, 272, 104), (600, 318, 130), (-420, 334, 130),
        ];
        foreach (var (x, y, width) in lights)
            pen.Stroke(Shape.Curve(x - width, y, x - width / 3, y - 5, x + width / 3, y + 4, x + width, y), Clear(glow, 0.55f), 5);
    }, new SKRect(-Long / 2 - Land.Overlap, 170, Long / 2 + Land.Overlap, 350));

    /// <summary>Black heads of papyrus that glide past at the lower edge, close before the child.</summary>
    public static readonly Picture Reeds = new(canvas =>
    {
        var pen = new Pen(canvas);
        foreach (var (x, height, lean) in new[] { (-560f, 96f, -10f), (-500, 128, 4), (-440, 88, 12), (420, 122, -6), (486, 94, 8) })
            pen.At(x, 366, 1.15f, () => DrawCattail(pen, height, Mix(black, Night, 0.4f)), lean);
    }, new SKRect(-1400, 60, 1400, 370));

    public static readonly Animal Stork = Animals.Stork with { Temper = Temper.Angry };

    /// <summary>The baby sleeps in a circle of light; the water stands at 0.</summary>
    public static readonly Picture Basket = DrawBasket(Things.RiverBasket);

    /// <summary>The basket on the bar that shows how far it is.</summary>
    public static readonly Picture SmallBasket = Ui.Centred(Pen.Draw(Things.RiverBasket), 84);

    /// <summary>His face in a drop that points to where he is.</summary>
    public static readonly Picture Crying = DrawFace(Mood.Sad), Sleeping = DrawFace(Mood.Asleep);

    static Picture DrawFace(Mood mood) => Pen.Draw(pen =>
    {
        SKPath round = Shape.Oval(0, 0, 62, 62);
        pen.Fill(Shape.Round(8, 30, -52, 112, 0, 30, 52), Pomegranate, 4);
        pen.Fill(round, Mix(Sun, Milk, 0.35f), 6);
        pen.Inside(round, () => pen.At(0, 8, 1.1f, () => (Cast.BabyMoses with { Mood = mood }).DrawPortrait(pen)));
        pen.Stroke(round, Pomegranate, 8);
    });

    /// <summary>Her face in a golden ring: the goal.</summary>
    public static readonly Picture Princess = Pen.Draw(pen =>
    {
        SKPath round = Shape.Oval(0, 0, 62, 62);
        pen.Fill(round, Lake, 6);
        pen.Inside(round, () => pen.At(0, 10, 0.72f, () => Cast.PharaohsDaughter.DrawPortrait(pen)));
        pen.Stroke(round, Sun, 9);
    });

    /// <summary>Where linen was washed.</summary>
    public static readonly Picture Stone = Pen.Draw(pen =>
    {
        pen.Shadow(0, 0, 62);
        pen.Piece(() => pen.Fill(Shape.Round(18, -58, 4, -52, -46, -18, -66, 34, -60, 60, -20, 56, 4), Heather, 9));
        SKPath cloth = Shape.Svg($"M-44 -52Q-6 -78 36 -62Q52 -40 48 -10Q36 -22 26 -6Q14 -26 0 -14Q-18 -34 -44 -52Z");
        pen.Piece(() =>
        {
            pen.Fill(cloth, Milk, 6);
            for (float x = -26; x < 48; x += 24) pen.Mark(Shape.Box(x, -80, 11, 80, 0), Coral, cloth);       // washing, not snow
        });
    });

    /// <summary>It has stopped there and waits.</summary>
    public static readonly Picture AmongReeds = Pen.Draw(pen =>
    {
        pen.At(34, 4, 0.62f, () => Things.Reeds(pen));
        pen.At(0, 0, 0.85f, () => Basket.Draw(pen.Canvas));
        pen.At(76, 18, 0.5f, () => Things.Reeds(pen));
    });

    /// <summary>What one sees on one's back.</summary>
    public static readonly Picture SkyAbove = Land.Wide(land =>
    {
        land.Sky(Mix(Plum, Coral, 0.35f), Coral, Mix(Coral, Apricot, 0.6f), glow);
        land.Clouds(Mix(Apricot, Milk, 0.3f), (380, 230, 1), (860, 190, 1.2f));
        land.Grain(0.7f);
    });

    /// <summary>Around the child who lies in it, wider than any screen.</summary>
    public static readonly Picture Rim = new(canvas =>
    {
        var pen = new Pen(canvas);
        SKPath hole = Shape.Oval(0, -30, 610, 345), edge = Shape.Box(-900, -460, 1800, 920, 0).Minus(hole);
        pen.Mark(edge, Clay);
        for (int i = 0; i < 60; i++)
        {
            var (high, wide) = MathF.SinCos(i * MathF.Tau / 60);
            pen.Stroke(Shape.Curve(wide * 600, high * 338 - 30, wide * 760 + high * 16, high * 440 - 30, wide * 1040, high * 620 - 30), Brick, 9, edge);
        }
        foreach (float size in new[] { 1.12f, 1.26f, 1.42f }) pen.Stroke(Shape.Oval(0, -30, 610 * size, 345 * size), Mix(Straw, Clay, 0.35f), 13, edge);
        pen.Stroke(hole, Cocoa, 46);
        pen.Stroke(hole, Straw, 34);
    }, new SKRect(-900, -460, 900, 460));

    /// <summary>One's own hand.</summary>
    public static readonly Picture Hand = Pen.Draw(pen =>
    {
        SKColor skin = Cast.BabyMoses.Skin;
        pen.Line = 7;
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Curve(0, 190, 8, 90, 0, 0), 74), skin, 8);
            foreach (var (x, y, degrees) in new[] { (-42f, -34f, -28f), (-14f, -54f, -8f), (18f, -54f, 10f), (46f, -32f, 30f) })
                pen.At(x, y, 1, () => pen.Fill(Shape.Oval(0, 0, 18, 32), skin, 6), degrees);
            pen.Fill(Shape.Oval(0, 0, 54, 48), skin, 8);
        });
        pen.Fill(Shape.Oval(56, 14, 28, 17), skin, 5);
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        SKPath window = Shape.Oval(0, 0, 100, 100);
        pen.Gradient(window, -100, 60, Coral, glow);
        pen.Inside(window, () =>
        {
            pen.At(-34, 44, 0.66f, () => Cast.Miriam.Draw(pen, Pose.Run(0.2f)));
            pen.Mark(Shape.Box(-110, 40, 220, 90, 0), river);
            pen.At(34, 66, 0.74f, () => Things.RiverBasket(pen));
        });
        pen.Stroke(window, Cocoa, 6);
    });

    static Picture DrawBasket(Action<Pen> basket) => Pen.Draw(pen =>
    {
        pen.Glow(0, -30, 150, Clear(Sun, 0.55f));
        pen.Mark(Shape.Oval(0, 6, 112, 16), Clear(glow, 0.8f));
        basket(pen);
        pen.Stroke(Shape.Arc(-96, 4, 0, 20, 96, 4), Clear(Milk, 0.85f), 5);
    });

    /// <summary>A stalk with its fan of fine leaves.</summary>
    /// <summary>Close to the eyes, where a tuft alone would look like the top of a palm.</summary>
    static void DrawCattail(Pen pen, float height, SKColor colour)
    {
        pen.Stroke(Shape.Curve(0, 0, height * 0.03f, -height / 2, 0, -height), colour, 7);
        pen.Mark(Shape.Box(-9, -height - 14, 18, 52, 9), colour);
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(0, 0, side * 10, -height / 2, side * 30, -height * 0.8f), colour, 6);
    }

    static void DrawPapyrus(Pen pen, float height, SKColor colour)
    {
        pen.Stroke(Shape.Curve(0, 0, height * 0.03f, -height / 2, 0, -height), colour, 8);
        for (int i = -5; i <= 5; i++)
        {
            var (aside, up) = MathF.SinCos(i * 0.27f);
            pen.Stroke(Shape.Curve(0, -height, aside * 34, -height - up * 40, aside * 66, -height - up * 52 + MathF.Abs(aside) * 22), colour, 5);
        }
    }
}
