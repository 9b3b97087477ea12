using SkiaSharp;

namespace Kelmo.Benchmarks;

/// <summary>
/// Counts what flashes in a row of small pictures, as WCAG 2.3.1 tells it. A flash is two opposing changes in luminance by a tenth of the
/// brightest white or more, the darker side below 0.8; or two changes to and from a saturated red. More than three in a second, on more than
/// /// a quarter of what an eye sees sharply, can bring on a seizure. What only moves by mustn't count: so the picture is looked at in cells of less
/// than a degree of sight, in which outlines and leaves are lost, and a change counts where a good part of a block turns brighter, or darker, together.
/// </summary>
sealed class FlashCounter
{
    public const int PicturesInSecond = 30;

    /// <summary>In a second: three, and perhaps one half of a fourth.</summary>
    public const float Most = 3.5f;

    /// <summary>Of a picture, in pixels.</summary>
    public const int Width = Columns * CellWidth, Height = Rows * CellHeight;

    const int Columns = 40, Rows = 27, CellWidth = 6, CellHeight = 5;

    /// <summary>Ten degrees of sight: 341 by 256 pixels of a view of 1024 by 576.</summary>
    const int BlockWidth = Columns * 341 / 1024, BlockHeight = Rows * 256 / 576;

    const float MostArea = 0.25f;

    /// <summary>Of a block. Some of what flashes turns dark while the rest turns bright: somebody who is thrown to and fro.</summary>
    const float Together = 0.2f;

    const float Light = 0.1f, Dark = 0.8f, Redder = 20 / 320f, SaturatedRed = 0.8f;

    static readonly float[] linear = [.. Enumerable.Range(0, 256).Select(it => it / 255f).Select(it => it <= 0.04045f ? it / 12.92f : MathF.Pow((it + 0.055f) / 1.055f, 2.4f))];

    /// <summary>The cells of a block, counted from its corner, and the corners of all blocks.</summary>
    static readonly int[] block = Cells(BlockWidth, BlockHeight), blocks = Cells(Columns - BlockWidth + 1, Rows - BlockHeight + 1);

    readonly Swing[] lights = new Swing[Columns * Rows], reds = new Swing[Columns * Rows];

    /// <summary>Of each cell in this picture: 1 where it turns brighter or redder, -1 where it turns back.</summary>
    readonly int[] lightTurns = new int[Columns * Rows], redTurns = new int[Columns * Rows];

    /// <summary>Of each cell, a bit for each picture of the last second: whether it changed there.</summary>
    readonly uint[] lightChanges = new uint[Columns * Rows], redChanges = new uint[Columns * Rows];

    bool hasBegun;

    /// <summary>Flashes in the last second, on more than a quarter of some block.</summary>
    public float Flashes { get; private set; }

    /// <summary>The part of the worst block that flashes more often than it may.</summary>
    public float Area { get; private set; }

    static int[] Cells(int width, int height) => [.. Enumerable.Range(0, width * height).Select(i => i / width * Columns + i % width)];

    /// <summary>Takes the next picture, row by row.</summary>
    public void Look(ReadOnlySpan<SKColor> picture)
    {
        for (int i = 0; i < lights.Length; i++)
        {
            Vector3 colour = default;
            for (int y = 0; y < CellHeight; y++)
                foreach (SKColor pixel in picture.Slice((i / Columns * CellHeight + y) * Width + i % Columns * CellWidth, CellWidth))
                    colour += new Vector3(linear[pixel.Red], linear[pixel.Green], linear[pixel.Blue]);
            Look(i, colour / (CellWidth * CellHeight));
        }
        hasBegun = true;
        Remember(lightTurns, lightChanges);
        Remember(redTurns, redChanges);
        (float light, float lightArea) = Worst(lightChanges);
        (float red, float redArea) = Worst(redChanges);
        (Flashes, Area) = (MathF.Max(light, red), MathF.Max(lightArea, redArea));
    }

    void Look(int i, Vector3 colour)
    {
        float light = Vector3.Dot(colour, new(0.2126f, 0.7152f, 0.0722f)), red = MathF.Max(0, colour.X - colour.Y - colour.Z);
        bool isSaturated = colour.X >= SaturatedRed * (colour.X + colour.Y + colour.Z);
        if (!hasBegun) (lights[i], reds[i]) = (new(light), new(red));
        lightTurns[i] = lights[i].Turn(light, Light, Dark, peakCounts: true);
        redTurns[i] = reds[i].Turn(red, Redder, float.MaxValue, isSaturated);
    }

    static (float Flashes, float Area) Worst(uint[] history)
    {
        int[] changes = [.. history.Select(it => BitOperations.PopCount(it << (32 - PicturesInSecond)))];
        int times = 0;
        while (Areas(changes, times + 1, MostArea).Any()) times++;
        return (times / 2f, Areas(changes, (int)(2 * Most) + 1, least: 0).Select(it => it.Area).DefaultIfEmpty().Max());
    }

    /// <summary>Of what changes just now only that which does so together with others.</summary>
    static void Remember(int[] turns, uint[] history)
    {
        for (int i = 0; i < history.Length; i++) history[i] <<= 1;
        foreach (int way in new[] { 1, -1 })
        {
            int[] same = [.. turns.Select(it => it * way)];
            foreach (var (corner, _) in Areas(same, 1, Together))
                foreach (int cell in block)
                    if (same[corner + cell] == 1) history[corner + cell] |= 1;
        }
    }

    /// <summary>The blocks, by their corners, of which more than a part has changed at least so many times.</summary>
    static IEnumerable<(int Corner, float Area)> Areas(int[] changes, int times, float least)
    {
        const int Row = Columns + 1;
        if (changes.Count(it => it >= times) <= least * block.Length) yield break;
        var sums = new int[Row * (Rows + 1)];                         // of all cells above and to the left
        for (int i = 0; i < changes.Length; i++)
        {
            int at = i + i / Columns + Row + 1;
            sums[at] = sums[at - 1] + sums[at - Row] - sums[at - Row - 1] + (changes[i] >= times ? 1 : 0);
        }
        foreach (int corner in blocks)
        {
            int at = corner + corner / Columns, below = at + BlockHeight * Row, count = sums[below + BlockWidth] - sums[below] - sums[at + BlockWidth] + sums[at];
            if (count > least * block.Length) yield return (corner, count / (float)block.Length);
        }
    }

    /// <summary>Goes up and down between valleys and peaks. A step back that is too small for a change belongs to the way.</summary>
    struct Swing(float begin)
    {
        float valley = begin, peak = begin;
        bool isPeak;
        int way;

        /// <returns>1 up, -1 down, or 0 while it goes on as before.</returns>
        /// <param name="least">What counts as a change.</param>
        /// <param name="below">There the valley has to be.</param>
        /// <param name="peakCounts">Whether this would do as a peak.</param>
        public int Turn(float now, float least, float below, bool peakCounts)
        {
            if (now >= peak) (peak, isPeak) = (now, peakCounts);
            valley = MathF.Min(valley, now);
            if (way <= 0 && peakCounts && now - valley >= least && valley < below) way = 1;
            else if (way >= 0 && isPeak && peak - now >= least && now < below) way = -1;
            else return 0;
            (valley, peak, isPeak) = (now, now, peakCounts);
            return way;
        }
    }
}
