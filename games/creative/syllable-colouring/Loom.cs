/*
 * Words are first grouped into rows by their index, then their ribbons are placed at one common
 * scale. Both lists must therefore have the same order, and at least one word.
 */
namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>Where the ribbons of a board lie: in rows, as large as there is room.</summary>
static class Loom
{
    public const float MiddleX = 62, Top = 256, Bottom = -212, Width = 640;

    const float Between = 26, Largest = 1.85f, RowHigh = Ribbon.High + 12;

    /// <summary>Short words share a row.</summary>
    public static void Lay(IReadOnlyList<Ribbon> ribbons, IReadOnlyList<BoardWord> words)
    {
        var rows = new List<List<int>>();
        const int Longest = 3;                                        // two short words have so many syllables together
        foreach (var (i, word) in words.Index())
        {
            // Only the latest row can take a word in: syllables 1, 2, 1 give a row of 1 + 2 and a
            // new one, as 4 is too many.
            bool joins = words.Count > 2 && rows.Count > 0 && !word.IsNonsense && rows[^1].Sum(it => words[it].Syllables.Count) + word.Syllables.Count <= Longest;
            if (joins) rows[^1].Add(i);
            else rows.Add([i]);
        }
        float WidthOf(List<int> row) => row.Sum(it => Ribbon.WidthOf(words[it])) + Between * (row.Count - 1);
        // The tightest limit counts, so the widest row keeps 20 free at either side. Three rows
        // are 156 apart, with middles at 178, 22 and -134.
        float step = (Top - Bottom) / rows.Count, scale = MathF.Min(Largest, MathF.Min(step / RowHigh, (Width - 40) / rows.Max(WidthOf)));
        foreach (var (number, row) in rows.Index())
        {
            float x = -WidthOf(row) / 2;
            foreach (int i in row)
            {
                float wide = Ribbon.WidthOf(words[i]);
                ribbons[i].Position = new Vector2(MiddleX + (x + wide / 2) * scale, Top - (number + 0.5f) * step);
                ribbons[i].Scale = new Vector2(scale);
                x += wide + Between;
            }
        }
    }
}
