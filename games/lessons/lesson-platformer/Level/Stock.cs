using System.Text.RegularExpressions;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>One of the forty stretches from which lessons are put together, as stretches.txt shows it.</summary>
/// <param name="Number">1 is the easiest of its skill.</param>
/// <param name="CanTurn">Lessons with an even number turn it round.</param>
sealed record Passage(string Skill, int Number, string Name, bool CanTurn, string[] Rows)
{
    /// <summary>All signs of helpers; stretches.txt explains them.</summary>
    const string Helpers = "hHkKw";

    /// <summary>Whoever stands here is talked with: nothing is dangerous.</summary>
    public bool IsQuiet => Skill == "quiet";

    public bool IsTurned { get; private init; }

    public string Key => $"{Skill} {Number}{(IsTurned ? " turned" : "")}";

    /// <summary>
    /// This stretch turned round: its ground begins at the other end. Coins and helpers keep their distance from where one lands,
    /// and what rolls still comes towards Kiro.
    /// </summary>
    public Passage Turned()
    {
        const string Placed = $"*{Helpers}ov";
        int width = Rows.Max(row => row.Length);
        char[][] rows = [.. Rows.Select(row => row.PadRight(width).ToCharArray())];
        char[][] turned = [.. rows.Select(row => row.Reverse().Select(it => Placed.Contains(it) ? Sign.Air : it).ToArray())];
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < width; x++)
            {
                if (!Placed.Contains(rows[y][x])) continue;
                int to = rows[y][x] == 'o' ? x : rows[^1][x] == Sign.Ground ? OnIsland(rows[^1], x, showsLanding: rows[y][x] == '*') : width - 1 - x;
                turned[Math.Max(0, y - Floor(rows, x) + Floor(turned, to))][to] = rows[y][x];
            }
        KeepFromLamp(turned);
        return this with { IsTurned = true, Rows = [.. turned.Select(row => new string(row).TrimEnd())] };
    }

    /// <summary>Whoever would see Kiro beside his lamp stands further on: on the same ground or, where that is short, behind the last water.</summary>
    static void KeepFromLamp(char[][] rows)
    {
        const int Far = 10;
        char[] ground = rows[^1];
        int first = ground.TakeWhile(it => it == Sign.Ground).Count(), last = Array.FindLastIndex(ground, it => it != Sign.Ground) + 1;
        foreach (char[] row in rows)
            for (int x = 0; x < Far; x++)
                if (Helpers.Contains(row[x])) (row[first > Far ? Far : last + x], row[x]) = (row[x], Sign.Air);
    }

    /// <summary>This stretch without helpers, for calm lessons.</summary>
    public Passage Calm() => this with { Rows = [.. Rows.Select(row => string.Concat(row.Select(it => Helpers.Contains(it) ? Sign.Air : it)).TrimEnd())] };

    /// <summary>
    /// As far from the beginning of its piece of ground as before, once that has changed sides. Nobody lands on the first one: its coin
    /// goes to the last.
    /// </summary>
    static int OnIsland(char[] ground, int x, bool showsLanding)
    {
        int from = x, to = x;
        while (from > 0 && ground[from - 1] == Sign.Ground) from--;
        while (to < ground.Length - 1 && ground[to + 1] == Sign.Ground) to++;
        int first = Array.FindIndex(ground, it => it != Sign.Ground);
        bool comesFirst = to == ground.Length - 1 && first > 0;
        return ground.Length - (showsLanding && comesFirst ? first : to + 1) + x - from;
    }

    /// <summary>The row in which one stands, counted from above.</summary>
    static int Floor(char[][] rows, int x)
    {
        int y = rows.Length - 1;
        while (y > 0 && rows[y][x] == '#') y--;
        return y;
    }
}

/// <summary>All of them.</summary>
sealed partial class Stock
{
    public const string File = "stretches.txt";

    readonly Dictionary<string, Passage> all = [];

    public Stock(string[] lines)
    {
        Match? header = null;
        var rows = new List<string>();
        foreach (var (number, line) in lines.Append("> end 0 .").Index())
        {
            if (line.StartsWith("//", StringComparison.Ordinal)) continue;
            if (!line.StartsWith('>'))
            {
                rows.Add(line);
                continue;
            }
            if (header is not null) Add(header, rows, number);
            header = Header().Match(line);
            if (!header.Success) throw new FormatException($"{File}, line {number + 1}: a stretch begins with \"> skill number name\", not with \"{line}\"");
            rows.Clear();
        }
    }

    public IEnumerable<Passage> All => all.Values;

    public IEnumerable<string> Skills => all.Values.Where(it => !it.IsQuiet).Select(it => it.Skill).Distinct();

    public Passage this[string skill, int number] => all.GetValueOrDefault($"{skill} {number}")
        ?? throw new FormatException($"{File} has no \"{skill} {number}\". There are: {string.Join(", ", all.Keys)}");

    public static Stock Read() => new(new GameFiles(LessonPlatformer.Folder).Lines(File));

    void Add(Match header, List<string> rows, int end)
    {
        while (rows.Count > 0 && rows[^1].Trim() == "") rows.RemoveAt(rows.Count - 1);
        if (rows.Count == 0) throw new FormatException($"{File}, line {end}: the stretch \"{header.Value}\" is empty");
        var passage = new Passage(header.Groups[1].Value, int.Parse(header.Groups[2].Value, null), header.Groups[3].Value, header.Groups[4].Success, [.. rows]);
        if (!all.TryAdd(passage.Key, passage)) throw new FormatException($"{File}, line {end}: \"{passage.Key}\" stands there twice");
    }

    [GeneratedRegex(@"^> (\w+) (\d) (.+?)( <>)?$")]
    private static partial Regex Header();
}
