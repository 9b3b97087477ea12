namespace Brotevo;

/// <summary>Six stone jars, filled to the brim.</summary>
static class WineJars
{
    /// <summary>So long does the water take to become wine.</summary>
    public const float Seconds = 2.5f;

    public static readonly Picture Water = Draw(Mix(Lake, Milk, 0.35f)), Wine = Draw(Pomegranate), Sparks = Ui.Centred(Pen.Draw(Things.Sparkle), 0.4f);

    static Picture Draw(SKColor drink) => Pen.Draw(pen =>
    {
        for (int i = 0; i < 6; i++)
            pen.At((i - 2.5f) * 66, i % 2 * 8, 0.8f, () =>
            {
                Things.StoneJar(pen);
                pen.Mark(Shape.Oval(0, -112, 30, 9), drink);
            });
    });
}
