namespace Brotevo;

/// <summary>
/// Puts ready pieces of way into a level, so that a stretch of play is a line: below its header stands
/// <code>ways: hills, pond, tower; find o; stand t a z</code>
/// "find" names what lies there in place of stars, "stand" what grows there, one after the other.
/// </summary>
static class ReadyWays
{
    const string Order = "ways:";

    /// <summary>So deep is the ground of ways.txt.</summary>
    const int Deep = 6;

    const char Thing = '*', Growth = ',';

    static readonly Lazy<IReadOnlyDictionary<string, string[]>> all = new(() => Read(new GameFiles(Adventure.Folder).Lines("ways.txt")));

    public static IEnumerable<string> Names => all.Value.Keys;

    /// <summary>The lines of a level with its pieces of way in full, on ground as deep as that of its other stretches.</summary>
    public static string[] Lay(string[] level)
    {
        int deep = Depth(level);
        return [.. level.SelectMany(line => line.StartsWith(Order, StringComparison.Ordinal) ? Lay(line[Order.Length..], deep) : [line])];
    }

    static string[] Lay(string order, int deep)
    {
        string[] parts = order.Split(';', StringSplitOptions.TrimEntries);
        string things = Letters(parts, "find ", $"{Thing}"), growth = Letters(parts, "stand ", " ");
        string[][] pieces = [.. parts[0].Split(',', StringSplitOptions.TrimEntries).Select(Piece)];
        int high = pieces.Max(piece => piece.Length), found = 0, grown = 0;
        var rows = Enumerable.Range(0, high).Select(_ => new List<char>()).ToArray();
        foreach (string[] piece in pieces)
        {
            int wide = piece.Max(row => row.Length);
            for (int x = 0; x < wide; x++)
                for (int i = 0; i < high; i++)
                {
                    int row = i - (high - piece.Length);
                    char sign = row >= 0 && x < piece[row].Length ? piece[row][x] : LevelMap.Air;
                    rows[i].Add(sign == Thing ? things[found++ % things.Length] : sign == Growth ? growth[grown++ % growth.Length] : sign);
                }
        }
        string[] lines = [.. rows.Select(row => string.Concat(row).TrimEnd())];
        string bottom = lines[^1];
        return [.. lines[..^Math.Max(1, Deep - deep + 1)], .. Enumerable.Repeat(bottom, Math.Max(1, deep - Deep + 1))];
    }

    static string[] Piece(string name) => all.Value.GetValueOrDefault(name)
        ?? throw new FormatException($"There is no way \"{name}\". There are: {string.Join(", ", Names)}");

    static string Letters(string[] parts, string word, string otherwise) =>
        parts.FirstOrDefault(part => part.StartsWith(word, StringComparison.Ordinal)) is string part ? part[word.Length..].Replace(" ", "") : otherwise;

    /// <summary>Where the first stretch that is drawn in the file begins.</summary>
    static int Depth(string[] level)
    {
        int last = Array.FindIndex(level, line => line.StartsWith(Sign.Ground));
        if (last < 0) return Deep;
        int end = last;
        while (end < level.Length && level[end].StartsWith(Sign.Ground)) end++;
        return end - last;
    }

    static Dictionary<string, string[]> Read(string[] lines)
    {
        var pieces = new Dictionary<string, List<string>>();
        foreach (string line in lines.Where(line => !line.StartsWith("//", StringComparison.Ordinal)))
            if (line.StartsWith('[')) pieces.Add(line.Trim('[', ']'), []);
            else if (pieces.Count > 0) pieces.Last().Value.Add(line);
        return pieces.ToDictionary(it => it.Key, it => it.Value.GetRange(0, it.Value.FindLastIndex(row => row != "") + 1).ToArray());
    }
}
