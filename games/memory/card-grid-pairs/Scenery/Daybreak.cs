/*
 * Paints a strip of sky above a brick wall in four stages and hands out the one for a number of
 * won levels. The pictures are made together when the class is first used, and At only wraps one
 * of them in a new Prop. A stage takes its sky colours and the height of its sun from its row in
 * the table, while the brightness of the wall is worked out from its index.
 */
namespace Kelmo.Games.CardGridPairs;

/// <summary>The sky over the wall, for small pictures: at first it is night, and with each level the sun stands higher.</summary>
static class Daybreak
{
    /// <summary>
    /// The index of the final row in hours. Draw divides by it, so the two must change together, or
    /// the last wall is no longer at full light.
    /// </summary>
    public const int Last = 3;

    const float Width = 780, Height = 280, Wall = 52;

    /// <summary>
    /// Stands above pictures because static fields are set from top to bottom, and pictures reads
    /// the length of this table at once.
    /// </summary>
    static readonly (SKColor High, SKColor Low, float Sun)[] hours =
    [
        (Mix(Night, Denim, 0.35f), Mix(Denim, Lilac, 0.4f), 0),
        (Mix(Denim, Lilac, 0.4f), Mix(Rose, Apricot, 0.3f), 14),
        (Mix(Sky, Lilac, 0.35f), Mix(Apricot, Sand, 0.5f), 58),
        (Sky, Mix(Sun, Milk, 0.6f), 104),
    ];

    static readonly Picture[] pictures = [.. Enumerable.Range(0, hours.Length).Select(hour => Pen.Draw(pen => Draw(pen, hour)))];

    /// <param name="level">How many are won.</param>
    public static Prop At(int level) => new(pictures[level]);

    static void Draw(Pen pen, int hour)
    {
        var (high, low, sun) = hours[hour];
        float light = hour / (float)Last;
        pen.Gradient(Shape.Box(-Width / 2, -Height / 2, Width, Height, 0), -Height / 2, Wall, high, low);
        if (hour == 0)
            foreach (var (x, y, size) in new[] { (-330f, -96f, 8f), (-196, -64, 6), (-84, -104, 7), (36, -70, 6), (150, -100, 8), (262, -58, 6), (340, -98, 7) })
                pen.Mark(Shape.Star(x, y, size), Mix(Sun, Milk, 0.5f));
        else
        {
            // Y grows downwards, so a larger sun value lifts the disc: 14 puts its middle at 72,
            // under the wall's edge at 52, and 104 puts it at -18. The wall is painted afterwards
            // and covers what hangs below the edge.
            foreach (var (size, alpha) in new[] { (128f, 0.25f), (92, 0.4f) })
                pen.Mark(Shape.Oval(0, Wall - sun + 34, size, size), Clear(Mix(Sun, Milk, 0.4f), alpha));
            pen.Mark(Shape.Oval(0, Wall - sun + 34, 58, 58), Sun);
        }
        SKColor stone = Mix(Mix(Heather, Denim, 0.3f), Linen, 0.25f + 0.65f * light), shade = Mix(stone, Heather, 0.35f);
        pen.Mark(Shape.Box(-Width / 2, Wall, Width, Height, 0), shade);
        pen.Mark(Shape.Box(-Width / 2, Wall, Width, 18, 0), Mix(stone, Milk, 0.3f));
        for (int i = 0; i < 14; i++) pen.Mark(Shape.Box(-Width / 2 + i % 7 * 116 + i / 7 * 58, Wall + 26 + i / 7 * 34, 108, 27, 5), stone);
    }
}
