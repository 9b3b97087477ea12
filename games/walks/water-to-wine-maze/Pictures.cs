/*
 * Draws the pictures of the maze game, its help, its wedding and its icon with code. Those of one
 * fixed look are static fields, set once; houses and gardens depend on their size, so they are
 * drawn when first asked for and then shared through two dictionaries. Small helpers make variants
 * of one drawing: cups, lights, lanes. Static fields are set from top to bottom, so keep the
 * roofs, the dictionaries and the full jar above the pictures that use them.
 */
using System.Collections.Concurrent;

namespace Labirinto;

/// <summary>What only this game draws, by day.</summary>
static class Pictures
{
    /// <summary>All of clay: drops, jar, wolf and Kiro are what has colour.</summary>
    public static readonly SKColor[] Roofs = [Mix(Brick, Sand, 0.48f), Mix(Clay, Sand, 0.25f), Mix(Brick, Sand, 0.62f)];

    /// <summary>
    /// By door colour, columns and rows, so equal houses share one picture. Several threads may ask
    /// at once: two might both draw a house, but only one picture is kept.
    /// </summary>
    static readonly ConcurrentDictionary<(SKColor, int, int), Picture> houses = [];

    static readonly ConcurrentDictionary<(int, int), Picture> gardens = [];

    public static readonly Picture Drop = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 4, 42, 38), Clear(Milk, 0.75f));
        pen.At(0, 0, 0.62f, () => Things.Raindrop(pen));
    });

    /// <summary>Of the screen's height the wolf has a quarter.</summary>
    public const float WolfSize = 0.9f, JarSize = 0.62f;

    public static readonly Template Splash = Bursts.Water(Field.Pixel);

    /// <summary>On the ground around a jar.</summary>
    public static readonly Picture Gleam = Pen.Draw(pen => pen.Glow(0, 0, 105, Clear(Sun, 0.8f)), SkiaSharp.SKRect.Create(-110, -110, 220, 220));

    public static readonly Picture Jar = Pen.Draw(Things.StoneJar);

    /// <summary>A stone jar with water up to its brim.</summary>
    public static readonly Picture FullJar = Pen.Draw(pen =>
    {
        // The jar comes first, as water and drop are painted onto it. Up is negative: the brim is
        // at -118, the drop halfway down at -60.
        Things.StoneJar(pen);
        pen.Mark(Shape.Oval(0, -118, 26, 8), Mix(Lake, Sky, 0.5f));
        pen.At(0, -60, 0.5f, () => Things.Raindrop(pen));
    });

    /// <summary>
    /// A changed copy; the common wolf stays as it is.
    /// </summary>
    public static readonly Beast YawningWolf = Animals.Wolf with { Does = Doing.Lie, Temper = Temper.Surprised };

    public static readonly Picture Step = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 5, 8), Clear(Night, 0.35f)));

    public static readonly Picture JarPlate = Pen.Draw(pen => Wood.Box(pen, 260, 92, 30, Milk, 5, gleam: false));

    public static readonly Picture LevelPlate = Pen.Draw(pen => Wood.Box(pen, 200, 52, 26, Milk, 5, gleam: false));

    /// <summary>The light of a wolf that looks, and of one that has found somebody, for the help.</summary>
    public static readonly Picture SeekingLight = Light(Clear(Coral, 0.35f)), FoundLight = Light(Clear(Coral, 0.85f));

    public static readonly Picture Split = Pen.Draw(pen => pen.Mark(Shape.Box(-4, -140, 8, 280, 0), Mix(Straw, Clay, 0.4f)));

    /// <summary>A lane with houses behind it; in the other one there is a corner between two of them, on the right.</summary>
    public static readonly Picture Lane = DrawLane(-360, -120, 120, 360), LaneWithCorner = DrawLane(-360, -120, 120, 450);

    /// <summary>The yard of the wedding in the evening, with its lamps.</summary>
    public static readonly Picture Yard = Pen.Draw(pen =>
    {
        Scenery.Courtyard.In(Daylight.Evening).Draw(pen.Canvas);
        // Three strings that share their ends at -190 and 190, so they look like one line across
        // the yard.
        DrawLamps(pen, -560, -150, -190, -200, 60);
        DrawLamps(pen, -190, -200, 190, -200, 70);
        DrawLamps(pen, 190, -200, 560, -150, 60);
    }, Scenery.Courtyard.Bounds);

    /// <summary>Behind bride and groom, who look out for the water. Its foot is at 0.</summary>
    public static readonly Picture WeddingDoor = Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Glow(0, -50, 130, Clear(Sun, 0.7f));
        SKPath door = Shape.Svg($"M-76 4V-70Q-76 -136 0 -136Q76 -136 76 -70V4Z");
        pen.Fill(door, Milk, 6);
        pen.Mark(Shape.Svg($"M-60 4V-66Q-60 -120 0 -120Q60 -120 60 -66V4Z"), Mix(Sun, Milk, 0.35f), door);
        // Eleven flowers in a half circle over the door. SinCos gives the sine first, hence y
        // before x: number 0 is on the right at (70, -68), number 5 on top at (0, -130), number 10
        // on the left.
        for (int i = 0; i < 11; i++)
        {
            var (y, x) = MathF.SinCos(MathF.PI * i / 10);
            pen.At(x * 70, -68 - y * 62, 1, () => pen.Fill(Shape.Oval(0, 0, 11, 11), new[] { Coral, Sun, Lilac, Rose }[i % 4], 3));
        }
    });

    /// <summary>
    /// The same cup three times; without a drink its dark inside is seen.
    /// </summary>
    public static readonly Picture EmptyCup = Cup(null), WaterCup = Cup(Mix(Lake, Sky, 0.5f)), WineCup = Cup(Pomegranate);

    public static readonly Picture LongTable = Pen.Draw(pen =>
    {
        pen.Line = 5;
        // 240 wide at the far end and 700 at the near one, so the table seems to run towards the
        // viewer.
        pen.Fill(Shape.Round(18, -350, 420, -120, 38, 120, 38, 350, 420), Milk, 8);
        pen.Stroke(Shape.Svg($"M-270 420L-84 52H84L270 420"), Coral, 7);
        // Painted in this order, so a later dish covers an earlier one where they meet. Grapes
        // need a colour as well, hence the lambda around them.
        foreach (var (along, food) in new (float, Action<Pen>)[] { (0.86f, Things.Cake), (0.62f, pen => Things.Grapes(pen, Plum)), (0.34f, Things.BreadBasket), (0.02f, Things.FruitBasket) })
        {
            var (_, y, size) = Banquet.At(along);
            pen.At(0, -y, size * 0.75f, () => food(pen));
        }
    });

    /// <summary>
    /// Painted from back to front: night, moon, jar, and Kiro last, so that he stands before the
    /// jar.
    /// </summary>
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Oval(0, 0, 112, 112), Mix(Night, Denim, 0.3f));
        pen.At(58, -62, 0.5f, () => Things.Moon(pen));
        pen.At(46, 96, 0.92f, () => FullJar.Draw(pen.Canvas));
        pen.At(-40, 100, 1.06f, () => Cast.Kiro.Draw(pen, Pose.Walk(0.2f)));
    });

    /// <summary>
    /// Each number is where one house is set. Steps of 240 give an even row; a last step of 330,
    /// from 120 to 450, leaves the gap for the corner.
    /// </summary>
    static Picture DrawLane(params float[] row) => Pen.Draw(pen =>
    {
        Above.Ground(12, 5, (_, _) => Soil.Sand).Draw(pen.Canvas);
        // With three roofs the fourth house looks like the first.
        foreach (var (i, x) in row.Index()) pen.At(x, -70, 1, () => House(Roofs[i % Roofs.Length], 3, 1).Draw(pen.Canvas));
    }, SkiaSharp.SKRect.Create(-480, -200, 960, 400));

    /// <summary>A string with small lamps, which hangs through.</summary>
    static void DrawLamps(Pen pen, float left, float leftY, float right, float rightY, float sag)
    {
        pen.Stroke(Shape.Arc(left, leftY, (left + right) / 2, (leftY + rightY) / 2 + sag, right, rightY), Mix(Night, Plum, 0.4f), 4);
        // One lamp for about 44 of width, none at the ends: 370 wide gives 8 parts and so 7 lamps.
        int count = (int)((right - left) / 44);
        for (int i = 1; i < count; i++)
        {
            // The last term is a parabola, 0 at both ends and the full sag in the middle: for a
            // sag of 60 it adds 45 at a quarter and 60 at half. The 10 more hangs the lamps a
            // little lower.
            float t = i / (float)count, x = float.Lerp(left, right, t), y = float.Lerp(leftY, rightY, t) + sag * 4 * t * (1 - t) + 10;
            SKColor colour = new[] { Sun, Coral, Mint }[i % 3];
            pen.Glow(x, y, 34, Clear(colour, 0.5f));
            pen.Mark(Shape.Drop(x, y, 8), Mix(colour, Milk, 0.35f));
        }
    }

    /// <summary>
    /// Null means empty: the inside is clay brown and has no gleam. The bowl is painted after foot
    /// and stem, whose upper end it covers.
    /// </summary>
    static Picture Cup(SKColor? drink) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.Mark(Shape.Oval(5, 2, 30, 10), Clear(Plum, 0.25f));
        pen.Piece(() =>
        {
            pen.Fill(Shape.Oval(0, 0, 20, 8), Sun, 3);
            pen.Fill(Shape.Box(-6, -22, 12, 22, 3), Sun, 2);
            pen.Fill(Shape.Svg($"M-31 -56C-30 -30 -16 -18 0 -18S30 -30 31 -56Z"), Sun, 5);
            pen.Fill(Shape.Oval(0, -56, 31, 14), Mix(Sun, Milk, 0.5f), 0);
        });
        pen.Mark(Shape.Oval(0, -55, 24, 9.5f), drink ?? Mix(Clay, Chestnut, 0.5f));
        if (drink is not null) pen.Mark(Shape.Oval(-8, -58, 7, 2.4f), Clear(Milk, 0.8f));
    });

    /// <summary>
    /// Starts at the origin and opens to the right, from 24 to 68 wide, with a rounded end at about
    /// 199. Turned about the origin, it swings like a lamp in the hand.
    /// </summary>
    static Picture Light(SKColor colour) => Pen.Draw(pen => pen.Mark(Shape.Svg($"M0 -12L190 -34Q208 0 190 34L0 12Z"), colour));

    /// <summary>Grass behind a low wall, over which one sees the lane. Its middle is that of its places.</summary>
    public static Picture Garden(int columns, int rows) => gardens.GetOrAdd((columns, rows), _ => Pen.Draw(pen =>
    {
        // Ten less than its places, which leaves a gap of ten to a garden beside it.
        float wide = columns * Above.Cell - 10, high = rows * Above.Cell - 10;
        pen.Line = 3.2f;
        // Shadow, front of the wall, its top 4 higher, then the grass further in: each covers part
        // of the one before.
        pen.Mark(Shape.Box(8 - wide / 2, 10 - high / 2, wide, high + 6, 18), Clear(Plum, 0.28f));
        pen.Fill(Shape.Box(-wide / 2, -high / 2, wide, high + 8, 18), Mix(Sand, Clay, 0.55f), 6);
        pen.Fill(Shape.Box(-wide / 2, -high / 2 - 4, wide, high, 18), Mix(Sand, Milk, 0.3f), 4);
        pen.Fill(Shape.Box(10 - wide / 2, 6 - high / 2, wide - 20, high - 20, 11), Meadow, 5);
        for (int i = 0; i < columns * rows * 2; i++)
        {
            // Scattered by multiplying and taking the rest, not by chance, so a size looks the
            // same each time. For a width of 200 the first two lie at -44 and 9. Flowers keep 25
            // from the sides; both divisors must stay above zero, so places may not become much
            // smaller.
            float x = (i * 53 + 31) % (int)(wide - 50) + 25 - wide / 2, y = (i * 37 + 17) % (int)(high - 44) + 18 - high / 2;
            foreach (var (dx, dy) in new[] { (-4f, 0f), (4f, 0f), (0f, -4f), (0f, 4f) })
                pen.Mark(Shape.Oval(x + dx, y + dy, 3.6f, 3.6f), i % 2 == 0 ? Milk : Rose);
            // After the four petals, as it lies on top of them.
            pen.Mark(Shape.Oval(x, y, 2.6f, 2.6f), Sun);
        }
    }));

    public static Picture House(SKColor door, int columns, int rows) => houses.GetOrAdd((door, columns, rows), _ =>
    {
        // Lower than others, so that they hide less of the lane behind them.
        const float Rise = 16, UsualRise = 50;
        // The ground's height plus the lower rise, divided by the same with the usual rise. If the
        // ground were 92 high, that is 108 / 142, or about 0.76; deeper houses are pressed
        // together less.
        float foot = rows * Above.Cell / 2 - 4, low = (rows * Above.Cell - 8 + Rise) / (rows * Above.Cell - 8 + UsualRise);
        return Pen.Draw(pen =>
        {
            // Move first, then scale: a point at the foot goes to foot * low + foot * (1 - low),
            // which is the foot again. So the house shrinks from above and stays on its ground.
            pen.Canvas.Translate(0, foot * (1 - low));
            pen.Canvas.Scale(1, low);
            Above.House(door, columns, rows).Draw(pen.Canvas);
        });
    });
}
