/*
 * Draws the land of the valley and puts it together into scene objects. Bank, Ropes and Between
 * fetch their pictures from caches keyed by size, and a picture is drawn only when its size is
 * first asked for. Gap joins these parts into a complete view, while Flowers prepares the hidden
 * blossoms that are shown letter by letter. Drawing counts y downwards from the ground line, the
 * scene counts it upwards, so depths change their sign between the two.
 */
using System.Collections.Concurrent;

namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>The gorge: its three banks, from bare to blooming, the ropes across, and the river deep below.</summary>
static class Gorge
{
    /// <summary>
    /// Both are measured downwards from the ground on which one walks.
    /// </summary>
    const float Depth = 250, Water = 176;

    /// <summary>From left to right: bare rock, the first green, a garden.</summary>
    static readonly (SKColor Rock, SKColor Turf)[] tones =
    [
        (Mix(Mushroom, Linen, 0.3f), Mix(Linen, Mint, 0.3f)), (Mix(Mushroom, Clay, 0.5f), Mix(Olive, Sand, 0.35f)), (Mix(Clay, Sand, 0.45f), Meadow),
    ];

    static readonly Picture[] blossoms = [.. new[] { Coral, Sun, Lilac, Rose }.Select(colour => Pen.Draw(pen => Things.Flower(pen, colour)))];

    /// <summary>
    /// Bank number and exact width are the key; entries stay, so widths that change all the time
    /// would pile up pictures.
    /// </summary>
    static readonly ConcurrentDictionary<(int, float), Picture> banks = new();
    static readonly ConcurrentDictionary<float, Picture> depths = new(), ropes = new();

    /// <summary>
    /// The picture repeats sideways, so its strokes stay inside the 320 wide tile: they reach from
    /// about -149 to 135, and none is cut at the seam.
    /// </summary>
    static readonly Picture foam = new(canvas =>
    {
        var pen = new Pen(canvas);
        foreach (var (x, y, wide) in new[] { (-110f, -18f, 34f), (20f, -24f, 44f), (104f, -6f, 28f), (-50f, 8f, 46f), (70f, 22f, 40f), (-120f, 28f, 26f) })
            pen.Stroke(Shape.Curve(x - wide, y, x, y - 7, x + wide, y), Clear(Milk, 0.65f), 6);
    }, SkiaSharp.SKRect.Create(-160, -40, 320, 80))
    { Repeats = true };

    /// <summary>Its upper left corner is where one steps onto it.</summary>
    public static Picture Bank(int number, float width) => banks.GetOrAdd((number, width), key => Pen.Draw(pen => DrawBank(pen, key.Item1, key.Item2)));

    /// <summary>What is seen between two banks: the dark wall behind, and the river.</summary>
    public static SceneObject Between(float from, float to)
    {
        // The foam is 80 high and placed by its middle, 40 below the water line, so its upper edge
        // is at the line itself.
        float width = to - from;
        return new SceneObject("Gorge", at: (from, Valley.Ground))
        {
            new Prop(depths.GetOrAdd(width, wide => Pen.Draw(pen => DrawDepth(pen, wide)))),
            new SceneObject("Foam", at: (width / 2, -Water - 40)) { new Wallpaper(foam, width, 80) { Speed = new(-70, 0) } },
        };
    }

    /// <summary>A gap between two banks, for pictures of it.</summary>
    public static SceneObject Gap(float from, float to, Vector2 at, bool hasRopes = true, float scale = 1)
    {
        const float Wide = 720;
        // Each bank is set by its upper left corner, so the left one starts a full width before
        // the gap: for a gap from -180 it runs from -900 to -180.
        var gap = new SceneObject("Gap", at, scale)
        {
            Between(from, to), new Prop(Bank(0, Wide), at: (from - Wide, Valley.Ground)), new Prop(Bank(2, Wide), at: (to, Valley.Ground)),
        };
        if (hasRopes) gap.Add(new Prop(Ropes(to - from), at: (from, Valley.Ground)));
        return gap;
    }

    /// <summary>Still under the ground, all along a bank.</summary>
    public static SceneObject Flowers(Valley valley, int stage)
    {
        // One flower for each letter, in the order of the letters, because the controller shows
        // the child with the letter's number. Steps of 7 scatter them along the bank: with 10
        // letters the first four take the slots 0, 7, 4 and 1, each 64 wide, and the first stands
        // 40 + 32 = 72 before the bridge.
        int count = valley.Quotes[stage].Letters.Count;
        return new SceneObject("Flowers")
        {
            Enumerable.Range(0, count).Select(i => Flower(i, new(valley.Start(stage) - 40 - (i * 7 % count + 0.5f) * 640 / count, Valley.Ground), isThere: false)),
        };
    }

    /// <summary>Comes up when it is shown.</summary>
    public static SceneObject Flower(int number, Vector2 at, float after = 0, bool isThere = true) => new("Flower", at, active: isThere)
    {
        new PopIn(after), new Prop(blossoms[number % blossoms.Length], at: (0, -4), scale: 0.8f) { new Sway(4, 2.4f) },
    };

    /// <summary>Two ropes on which the planks hang.</summary>
    public static Picture Ropes(float width) => ropes.GetOrAdd(width, wide => Pen.Draw(pen =>
    {
        // Planks are 108 high and hang from the ground line, so both ropes run behind them.
        foreach (float y in new[] { 12f, 66f })
        {
            // The dark line is twice as wide as the light one over it, which leaves an edge of 3
            // on either side.
            pen.Stroke(Shape.Svg($"M-20 {y}H{wide + 20}"), Cocoa, 12);
            pen.Stroke(Shape.Svg($"M-20 {y}H{wide + 20}"), Straw, 6);
        }
    }));

    static void DrawDepth(Pen pen, float width)
    {
        // The wall goes 30 further on both sides, since the edges of the banks are notched by up
        // to 22 and would otherwise show nothing behind them.
        SKPath all = Shape.Box(-30, 34, width + 60, Depth, 0);
        pen.Gradient(all, 34, Depth, Mix(Heather, Lilac, 0.35f), Mix(Heather, Night, 0.55f));
        for (float x = 0; x < width; x += 96)
            pen.Mark(Shape.Svg($"M{x} 34L{x + 58} 34L{x + 40} 110L{x + 52} 180H{x + 8}L{x + 18} 96Z"), Clear(Night, 0.16f), all);
        // Painted after the cracks, whose lower ends at 180 reach just past the water line at 176.
        pen.Mark(Shape.Box(-30, Water, width + 60, Depth, 0), Mix(Lake, Sky, 0.2f));
        pen.Stroke(Shape.Svg($"M-30 {Water}H{width + 30}"), Clear(Milk, 0.7f), 7);
    }

    /// <summary>All below an uneven line.</summary>
    static SKPath Layer(float y, float width)
    {
        const int Wave = 90;
        // One wave more than fits, so the line always passes the right edge: a width of 720 gets 9
        // waves, up to 810. The remainders give an uneven line that is the same at each drawing;
        // for y = 58 the first wave bends through 68 and ends at 67.
        IEnumerable<string> waves = Enumerable.Range(1, (int)(width / Wave) + 1)
            .Select(i => FormattableString.Invariant($"Q{i * Wave - Wave / 2} {y + (i * 5 % 7 - 3) * 5} {i * Wave} {y + i * 3 % 5 * 3}"));
        return Shape.Svg($"M0 {y}{string.Concat(waves)}V{Depth + 20}H0Z");
    }

    static void DrawBank(Pen pen, int number, float width)
    {
        // Only 0, 1 and 2 have tones; any other number throws.
        var (rock, turf) = tones[number];
        SKPath block = Shape.Svg($"M0 0H{width}L{width - 16} 60L{width - 4} 120L{width - 22} 190L{width - 8} {Depth + 20}H8L22 190L4 120L16 60Z");
        pen.Piece(() =>
        {
            pen.Fill(block, rock, 10);
            // Each layer reaches down to the bottom, so they must go from top to bottom: a higher
            // one drawn later would cover those below.
            foreach (var (y, strength) in new[] { (58f, 0.3f), (118, 0.55f), (184, 0.8f) })      // layers, darker towards the river
                pen.Mark(Layer(y, width), Mix(rock, Mix(Clay, Shade(rock), 0.6f), strength), block);
            for (float x = 30; x < width - 60; x += 128)
            {
                // The remainder varies the height between 70 and 130 without chance: x = 30 gives
                // 100, x = 158 gives 96.
                float y = 70 + x * 7 % 60;
                pen.Mark(Shape.Blob(x, y, x + 50, y - 14, x + 92, y + 4, x + 44, y + 20), Mix(rock, Shade(rock), 0.55f), block);
                pen.Mark(Shape.Blob(x + 40, y + 78, x + 78, y + 68, x + 112, y + 82, x + 76, y + 94), Mix(rock, Milk, 0.16f), block);
            }
            pen.Fill(Shape.Bumps(9, 0, 0, width, 0, width, 24, width * 0.75f, 30, width / 2, 22, width / 4, 32, 0, 24), turf, 4);
        });
        for (float x = 60; x < width - 40; x += 92)
        {
            // Steps of 92 change the remainder by 2, so the colours go round as coral at 60, sun
            // at 152, lilac at 244.
            if (number == 2) pen.At(x, 4, 1.1f, () => Growth.Flower(pen, (int)x % 3 == 0 ? Coral : (int)x % 3 == 1 ? Lilac : Sun));
            else pen.At(x, 6, 0.8f, () => Growth.Tuft(pen, Mix(turf, Shade(turf), 0.8f)));
        }
    }
}
