namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>What only this game draws, and the shepherd as he looks in it.</summary>
static class Pictures
{
    static readonly SKColor leaves = Mix(Olive, Night, 0.35f);

    /// <summary>Dark beside the pale way, which goes on between them.</summary>
    static readonly Picture[] hedges = [.. Enumerable.Range(0, 16).Select(joined => Ui.Hazy(Above.Wall(Fabric.Hedge, (Sides)joined, leaves), Night, 0.16f))];

    /// <summary>A bush that nobody goes through, with long thorns on all sides.</summary>
    public static readonly Picture Bramble = Pen.Draw(pen =>
    {
        SKColor thorn = Mix(Milk, Rose, 0.4f), cane = Mix(Chestnut, Clay, 0.4f);
        pen.Mark(Shape.Oval(4, 30, 42, 12), Clear(Plum, 0.3f));
        for (int i = 0; i < 12; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 12 + 0.2f);
            pen.At(cos * 32, 2 + sin * 26, 1, () => pen.Fill(Shape.Round(1, -6, 4, 0, -18, 6, 4), thorn, 1), float.RadiansToDegrees(MathF.Atan2(sin, cos)) + 90);
        }
        SKPath bush = Shape.Fluff(0, 2, 35, 29, 8);
        pen.Piece(() => pen.Fill(bush, leaves, 7));
        foreach (SKPath line in new[] { Shape.Svg($"M-34 10C-20 -18 10 -24 34 -2"), Shape.Svg($"M-20 26C-8 0 14 -4 30 16"), Shape.Svg($"M-12 -26C-4 -8 -14 8 -30 20") })
            pen.Stroke(line, cane, 5, bush);
        foreach (var (x, y, turn) in new[] { (-21f, -8f, -35f), (4f, -17f, 5f), (20f, -10f, 40f), (-4f, 7f, -30f), (14f, 4f, 20f) })
            pen.At(x, y, 0.6f, () => pen.Mark(Shape.Round(1, -5, 2, 0, -14, 5, 2), thorn), turn);
    });

    public static readonly Figure Shepherd = Cast.Shepherd with { InRight = Held.Lantern };

    public static readonly Living Bearer = new Bearer(Cast.Shepherd with { Mood = Mood.Laugh }, Animals.LostLamb);

    public static readonly Picture Heart = Finds.Shining(Ui.Heart);

    /// <summary>Over a hedge, in front of the night.</summary>
    public static readonly Picture Firefly = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 26, Clear(Sun, 0.8f));
        pen.Mark(Shape.Oval(0, 0, 5, 5), Mix(Sun, Milk, 0.5f));
    });

    /// <summary>On the hedges.</summary>
    public static readonly Picture[] Flowers = [.. new[] { Rose, Milk, Lilac }.Select((colour, kind) => Pen.Draw(pen =>
    {
        foreach (var (x, y) in new[] { (-18f, -6f), (14f, 8f), (8f - kind * 6, -20f) })
        {
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Oval(x + 6 * MathF.Cos(i * MathF.Tau / 5), y + 6 * MathF.Sin(i * MathF.Tau / 5), 4.6f, 4.6f), colour);
            pen.Mark(Shape.Oval(x, y, 3.6f, 3.6f), Sun);
        }
    }))];

    /// <summary>So far a bear strikes.</summary>
    public static readonly Picture BearsGround = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 132, 118), Clear(Coral, 0.5f));
        pen.Stroke(Shape.Oval(0, 0, 132, 118), Clear(Pomegranate, 0.5f), 6);
    });

    public static readonly Picture Eyes = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 })
        {
            pen.Glow(side * 15, 0, 24, Sun);
            pen.Mark(Shape.Oval(side * 15, 0, 10, 11), Sun);
            pen.Mark(Shape.Oval(side * 15, 1, 5, 6.5f), Night);
        }
    });

    public static readonly Picture ShutEyes = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 15 - 9, 0, side * 15, 3, side * 15 + 9, 0), Clear(Sun, 0.5f), 3);
    });

    /// <summary>An empty bed of straw beside the fire: here the sheep is still missing.</summary>
    public static readonly Picture Bed = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(4, 10, 74, 30), Clear(Plum, 0.3f));
        for (int i = 0; i < 22; i++)                                  // stalks stick out on all sides
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 22);
            SKPath stalk = Shape.Curve(cos * 48, sin * 20, cos * (82 + i % 3 * 8) + i % 4 * 5 - 8, sin * (34 + i % 3 * 5) - i % 2 * 6);
            pen.Stroke(stalk, Cocoa, 8);
            pen.Stroke(stalk, i % 2 == 0 ? Straw : Mix(Sun, Milk, 0.3f), 4.5f);
        }
        pen.Piece(() => pen.Fill(Shape.Fluff(0, 0, 66, 27, 13), Mix(Straw, Sun, 0.3f), 8));
        pen.Mark(Shape.Oval(0, -5, 44, 15), Mix(Clay, Straw, 0.35f));
        for (int i = 0; i < 14; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * MathF.Tau / 14);
            pen.Stroke(Shape.Curve(cos * 50 - 9, sin * 20 - 3, cos * 54 + 9, sin * 20 + 3 * (i % 3 - 1)), i % 2 == 0 ? Mix(Sun, Milk, 0.4f) : Clay, 3.4f);
        }
    });

    public static readonly Picture[] Notes = [.. new[] { Sun, Milk, Apricot }.Select(colour => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Fill(Shape.Oval(-6, 14, 13, 10), colour, 2);
        pen.Fill(Shape.Svg($"M3 14V-30Q20 -26 22 -8Q14 -18 9 -17V14Z"), colour, 2);
    }))];

    public static readonly Picture Spark = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 26, Apricot);
        pen.Mark(Shape.Star(0, 0, 13, 0.4f, 4), Sun);
    });

    /// <summary>Large enough to be seen ringing.</summary>
    public static readonly Picture Bell = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 32, 10, 9), Brick, 3);
        pen.Fill(Shape.Svg($"M-36 28Q-26 18 -25 -6C-24 -44 24 -44 25 -6Q26 18 36 28Z"), Sun, 7);
        pen.Fill(Shape.Tube(Shape.Oval(0, -40, 8, 8), 6), Straw, 2);
    });

    /// <summary>Round signs, which nobody takes for the sheep or the fire itself, and the arrow behind them.</summary>
    public static readonly Picture SheepSign = Portraits.Round(Animals.LostLamb.Head, Night, 52), FireSign = Portraits.Round(Above.Campfire, Night, 52),
        Pointer = Pen.Draw(pen => pen.Fill(Shape.Round(9, 24, -50, 98, 0, 24, 50), Sun, 8));

    public static readonly Picture Lamplight = Pen.Draw(pen => pen.Glow(0, 0, 220, Clear(Sun, 0.8f)));

    /// <summary>What is to be done: the sheep, then the fire.</summary>
    public static readonly Picture Quest = Pen.Draw(pen =>
    {
        Wood.Box(pen, 260, 78, 36, Milk, 6, gleam: false);
        pen.Mark(Shape.Round(5, -14, -15, 12, 0, -14, 15), Olive);
        pen.At(78, 8, 0.72f, () => Above.Campfire.Draw(pen.Canvas));
    });

    public static readonly Picture Lamb = Pen.Draw(pen => pen.At(0, 0, 0.58f, () => Animals.LostLamb.Draw(pen)));

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 104, 104), Night);
        pen.Glow(-10, 20, 100, Sun);
        pen.At(-14, 84, 0.95f, () => Shepherd.Draw(pen, Pose.Stand));
        pen.At(64, -46, 0.8f, () => Eyes.Draw(pen.Canvas));
    });

    public static Picture HedgeAt(Sides joined) => hedges[(int)joined];
}
