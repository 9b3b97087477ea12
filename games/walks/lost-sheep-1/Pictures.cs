namespace Kelmo.Games.OvelhaPerdida1;

/// <summary>What only this game draws, and the shepherd as he looks in it.</summary>
static class Pictures
{
    public static readonly Figure Shepherd = Cast.Shepherd with { InRight = Held.Lantern };

    public static readonly Living Bearer = new Bearer(Cast.Shepherd with { Mood = Mood.Laugh }, Animals.LostLamb);

    public static readonly Picture Heart = Finds.Shining(Ui.Heart);

    public static readonly Picture Eyes = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 })
        {
            pen.Glow(side * 15, 0, 24, Sun);
            pen.Mark(Shape.Blob(side * 15 - 11, side * -3, side * 15, -9, side * 15 + 11, side * 3, side * 15, 8), Sun);
            pen.Mark(Shape.Oval(side * 15, 0, 3.2f, 6), Night);
        }
    });

    public static readonly Picture ShutEyes = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Curve(side * 15 - 9, 0, side * 15, 3, side * 15 + 9, 0), Clear(Sun, 0.5f), 3);
    });

    /// <summary>Here the sheep is still missing.</summary>
    public static readonly Picture Missing = Ui.Silhouette(Animals.LostLamb.Standing, Mix(Night, Denim, 0.45f), rim: 6, edge: Milk);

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

    /// <summary>Stands at the edge behind which it rings.</summary>
    public static readonly Picture BellSign = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 86, Sun);
        pen.Fill(Shape.Oval(0, 32, 10, 9), Brick, 3);
        pen.Fill(Shape.Svg($"M-36 28Q-26 18 -25 -6C-24 -44 24 -44 25 -6Q26 18 36 28Z"), Sun, 7);
        pen.Fill(Shape.Tube(Shape.Oval(0, -40, 8, 8), 6), Straw, 2);
    });

    public static readonly Picture FireSign = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 86, Apricot);
        pen.At(0, 8, 1, () => Above.Campfire.Draw(pen.Canvas));
    });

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
}
