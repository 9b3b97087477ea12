namespace Brotevo;

/// <summary>What is drawn for the adventure only.</summary>
static class Pictures
{
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(0, 84, 0.98f, () => Things.TimeGate(pen));
        pen.At(0, 88, 0.72f, () => Cast.Kiro.Draw(pen, Pose.Cheer));
    });

    /// <summary>Small lights that come and go.</summary>
    public static readonly Picture[] Sparks = [Spark(Milk, 9), Spark(Sun, 7), Spark(Rose, 6)];

    public static readonly Picture[] Bubbles = [Bubble(9), Bubble(6), Bubble(4)];

    public static readonly Picture[] Dust = [Puff(Linen, 12), Puff(Milk, 9)];

    public static readonly Picture Cloud = Pen.Draw(pen => Land.Cloud(pen, Clear(Milk, 0.85f)));

    static Picture Spark(SKColor colour, float size) => Pen.Draw(pen => pen.Mark(Shape.Star(0, 0, size, 0.35f, 4, 0.1f), colour));

    static Picture Bubble(float size) => Pen.Draw(pen =>
    {
        pen.Stroke(Shape.Oval(0, 0, size, size), Clear(Milk, 0.75f), 2.5f);
        pen.Mark(Shape.Oval(-size * 0.3f, -size * 0.35f, size * 0.25f, size * 0.2f), Clear(Milk, 0.9f));
    });

    static Picture Puff(SKColor colour, float size) => Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, size, size * 0.8f), Clear(colour, 0.8f)));
}
