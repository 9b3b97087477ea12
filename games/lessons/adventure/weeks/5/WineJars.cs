namespace Brotevo;

/// <summary>Six stone jars, and what is in them.</summary>
static class WineJars
{
    /// <summary>So long does the water take to become wine.</summary>
    public const float Seconds = 2.5f;

    const int All = 6, AtATime = 2;

    public static readonly Picture Empty = Pen.Draw(pen => Each(pen, 0, All, () =>
    {
        Things.StoneJar(pen);
        Fill(pen, Mix(Cocoa, Clay, 0.4f));
    }));

    /// <summary>The servant has filled two jars more with each.</summary>
    public static readonly Picture[] Water = [.. Enumerable.Range(0, All / AtATime).Select(i => Draw(Mix(Lake, Milk, 0.35f), i * AtATime, AtATime))];

    public static readonly Picture Wine = Draw(Pomegranate, 0, All), Sparks = Ui.Centred(Pen.Draw(Things.Sparkle), 0.4f);

    static Picture Draw(SKColor drink, int first, int count) => Pen.Draw(pen => Each(pen, first, count, () => Fill(pen, drink)));

    static void Each(Pen pen, int first, int count, Action draw)
    {
        for (int i = first; i < first + count; i++) pen.At((i - 2.5f) * 66, i % 2 * 8, 0.8f, draw);
    }

    static void Fill(Pen pen, SKColor drink) => pen.Mark(Shape.Oval(0, -112, 30, 9), drink);
}

/// <summary>With each jug that the child lets the servant pour.</summary>
sealed class FillsJars(SceneObject[] water) : Component
{
    const float Seconds = 1.2f;

    Moment moment = null!;
    bool wasWanted;
    int full;

    protected override void OnFirstFrame() => moment = Scenes.FindAll<Moment>().Single();

    protected override void OnFrame()
    {
        bool isWanted = moment.Wanted is not null;
        if (wasWanted && !isWanted && full < water.Length) water[full++].FadeTo(1, Seconds);
        wasWanted = isWanted;
    }
}
