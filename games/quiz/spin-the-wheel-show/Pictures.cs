namespace Kelmo.Games.GiraGira;

/// <summary>Stage, curtains and wheel.</summary>
static class Pictures
{
    public const float Wheel = 262, Field = 232;

    static readonly SKColor wood = Mix(Apricot, Rose, 0.45f), gold = Mix(Sun, Straw, 0.35f);

    static readonly SKColor[] fields = [Coral, Sun, Lake, Apricot, Olive, Lilac];

    /// <summary>Sky, hills and the boards of the stage.</summary>
    public static Picture Evening(SKColor high, SKColor low, SKColor beam) => Land.Wide(land =>
    {
        land.Sky(high, Mix(high, low, 0.4f), low);
        land.Stars(46, above: 330, pattern: 5);
        land.Moon(1010, 96, 34);
        land.Pen.Mark(Shape.Blob(-40, 470, 180, 360, 420, 430, 700, 350, 980, 420, 1320, 340, 1320, 720, -40, 720), Mix(high, Cypress, 0.35f));
        land.Pen.Mark(Shape.Box(-4, 540, 1288, 190, 0), wood);
        for (int row = 0; row < 5; row++) land.Pen.Mark(Shape.Box(-4, 540 + row * row * 7 + row * 12, 1288, 3 + row, 2), Mix(wood, Shade(wood), 0.8f));
        land.Pen.Mark(Shape.Box(-4, 540, 1288, 190, 0), Clear(Plum, 0.26f));
        land.Pen.Mark(Shape.Oval(640, 592, 560, 56), Clear(Mix(beam, Milk, 0.5f), 0.2f));
        land.Pen.Mark(Shape.Oval(640, 592, 430, 42), Clear(Mix(beam, Milk, 0.5f), 0.34f));
        land.Grain(0.5f);
    });

    /// <summary>A place of the story on cardboard, cut out and hung on ropes.</summary>
    public static Picture Set(Picture place) => Pen.Draw(pen =>
    {
        SKPath cut = Shape.Box(-500, -262, 1000, 499, 26).Plus(Shape.Oval(-310, -253, 150, 40)).Plus(Shape.Oval(40, -257, 210, 50)).Plus(Shape.Oval(350, -253, 110, 34));
        foreach (int x in new[] { -310, 350 }) pen.Stroke(Shape.Curve(x, -700, x + 3, -400, x, -262), Straw, 8);
        pen.Mark(cut.Move(12, 12), Clear(Cocoa, 0.3f));
        pen.Inside(cut, () =>
        {
            pen.At(0, -32, 0.86f, () => place.Draw(pen.Canvas));
            for (int ring = 1; ring <= 4; ring++) pen.Mark(Shape.Oval(0, 20, 130 * ring, 75 * ring), Clear(Mix(Sun, Milk, 0.35f), 0.075f));
        });
        pen.Stroke(cut, Linen, 13);
        pen.Stroke(cut, Clear(Clay, 0.7f), 3);
        foreach (int x in new[] { -310, 350 }) pen.Fill(Shape.Box(x - 9, -301, 18, 46, 5), Clay, 4);
    });

    /// <summary>Curtains at the sides, lanterns on a string, and two beams of light.</summary>
    public static Picture Frame(SKColor cloth, SKColor beam) => Pen.Draw(pen => pen.At(-640, -360, 1, () =>
    {
        foreach (int side in new[] { -1, 1 })
            pen.Gradient(Shape.Round(4, 640 + side * 470, -20, 640 + side * 400, -20, 640 - side * 300, 640, 640 + side * 150, 640), 0, 640, Clear(Mix(beam, Milk, 0.5f), 0.22f), Clear(beam, 0.02f));
        foreach (int side in new[] { -1, 1 }) pen.At(side < 0 ? -6 : 1286, -6, 1.1f, () => Furniture.Curtain(pen, Mix(cloth, Night, 0.12f)), flip: side > 0);
        SKColor[] papers = [Sun, Coral, Mint, Apricot, Sky];
        float Hang(float x) => 20 + 34 * MathF.Sin(MathF.PI * (x % 320 / 320));
        for (int i = 0; i < 4; i++) pen.Stroke(Shape.Curve(i * 320, 20, i * 320 + 160, 54, i * 320 + 320, 20), Mix(Cocoa, cloth, 0.3f), 4);
        for (int i = 0; i < 12; i++)
        {
            float x = 54 + i * 107, y = Hang(x) + 16;
            pen.Mark(Shape.Oval(x, y, 34, 34), Clear(papers[i % 5], 0.25f));
            pen.Mark(Shape.Oval(x, y, 15, 18), papers[i % 5]);
            pen.Mark(Shape.Oval(x - 4, y - 5, 5, 7), Clear(Milk, 0.75f));
        }
    }));

    /// <summary>One half of the curtain that closes the stage; its inner edge is on the right.</summary>
    public static Picture Door(SKColor cloth) => Pen.Draw(pen =>
    {
        const float Wide = 960, High = 780;
        SKPath whole = Shape.Box(-Wide / 2, -High / 2, Wide, High, 0);
        pen.Mark(whole, cloth);
        for (int fold = 0; fold < 16; fold++)
        {
            float x = fold * 60 - Wide / 2;
            pen.Mark(Shape.Limb(x + 12, -High / 2, x + 6, 0, x + 16, High / 2, 10, 26), Mix(cloth, Shade(cloth), 0.85f), whole);
            pen.Mark(Shape.Limb(x + 40, -High / 2, x + 44, 0, x + 46, High / 2, 4, 9), Mix(cloth, Light(cloth), 0.35f), whole);
        }
        pen.Mark(Shape.Box(Wide / 2 - 16, -High / 2, 16, High, 0), gold);
        pen.Mark(Shape.Box(-Wide / 2, 306, Wide, 22, 0), gold);
        for (float x = 10 - Wide / 2; x < Wide / 2; x += 20) pen.Mark(Shape.Box(x - 6, 324, 12, 34, 6), Mix(gold, Clay, 0.25f));
    });

    public static readonly Picture Rim = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Mark(Shape.Oval(10, 16, Wheel, Wheel), Clear(Cocoa, 0.35f));
        pen.Fill(Shape.Oval(0, 0, Wheel, Wheel), Mix(Chestnut, Clay, 0.35f), 14);
        for (int i = 0; i < 24; i++) pen.Mark(Bulb(i * 15 + 7.5f), Mix(Linen, Clay, 0.35f));
    });

    /// <summary>The field at the top of the wheel; the others are turned.</summary>
    public static Picture FieldOf(int number) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Sector(Field), fields[number], 0);
        pen.Mark(Sector(Field - 20).Move(0, -6), Clear(Milk, 0.16f));
    });

    /// <summary>Burning lamps, and light on the field.</summary>
    public static readonly Picture Lamps = Pen.Draw(pen =>
    {
        pen.Mark(Sector(Field), Clear(Milk, 0.42f));
        for (int i = 0; i < 4; i++)
        {
            pen.Mark(Bulb(i * 15 - 22.5f, 17), Clear(Sun, 0.45f));
            pen.Mark(Bulb(i * 15 - 22.5f), Mix(Sun, Milk, 0.5f));
        }
    });

    /// <summary>Points to the top, from the middle of the wheel.</summary>
    public static readonly Picture Arrow = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Mark(Shape.Round(5, -14, -30, -14, -98, -38, -94, 6, -154, 50, -90, 26, -94, 26, -30), Clear(Cocoa, 0.35f));
        pen.Fill(Shape.Round(5, -19, -20, -19, -102, -44, -98, 0, -160, 44, -98, 19, -102, 19, -20), Milk, 6);
        pen.Fill(Shape.Oval(0, 0, 76, 76), gold, 8);
    });

    public static readonly Picture Tick = Ui.Seal(Icon.Check, Olive, radius: 120);

    /// <summary>Lies behind whatever was the right choice.</summary>
    public static readonly Picture Halo = Pen.Draw(pen =>
    {
        for (int ray = 0; ray < 12; ray++) pen.At(0, 0, 1, () => pen.Mark(Shape.Round(6, -12, -60, -34, -168, 34, -168, 12, -60), Clear(Sun, 0.6f)), ray * 30);
        pen.Mark(Shape.Oval(0, 0, 124, 124), Clear(Mix(Sun, Milk, 0.5f), 0.8f));
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(0, 0, 0.36f, () =>
        {
            Rim.Draw(pen.Canvas);
            for (int i = 0; i < 6; i++) pen.At(0, 0, 1, () => FieldOf(i).Draw(pen.Canvas), 30 + i * 60);
            pen.At(0, 0, 1.25f, () => Arrow.Draw(pen.Canvas), 30);
        });
        pen.At(0, 0, 0.62f, () => Icons.Draw(pen, Icon.Star, Pomegranate, Clear(Plum, 0.2f)));
    });

    static SKPath Sector(float radius)
    {
        float half = MathF.PI / 6;
        return Shape.Build(b =>
        {
            b.MoveTo(0, 0);
            b.LineTo(-radius * MathF.Sin(half), -radius * MathF.Cos(half));
            b.ArcTo(SkiaSharp.SKRect.Create(-radius, -radius, 2 * radius, 2 * radius), -120, 60, false);
            b.Close();
        });
    }

    static SKPath Bulb(float degrees, float size = 8)
    {
        var (x, y) = MathF.SinCos(degrees * MathF.PI / 180);
        return Shape.Oval(x * (Wheel + Field) / 2, -y * (Wheel + Field) / 2, size, size);
    }
}
