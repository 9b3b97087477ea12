namespace Kelmo.Games.Generics;

/// <summary>A part of a level that has a land of its own behind it, and perhaps a ground and a light of its own.</summary>
public sealed record Stretch(string Name, string Vista, Daylight Light, string Soil, int From, int Width);

/// <summary>A rectangle of places that are alike. One stands on <see cref="Top"/>.</summary>
public readonly record struct Block(int X, int Y, int Width, int Height)
{
    public int Top => Y + Height;

    public Vector2 Middle => new(X + Width / 2f, Y + Height / 2f);
}

/// <summary>
/// A level as its text file shows it: a letter is a place, one unit wide and high. The stretches stand one below the other
/// in the file and side by side in the game, with their lowest lines on one height. A dot is air like a blank, and a line
/// that begins with // is a note. A file without such headers is one stretch, for lands seen from above.
/// <code>
/// [The lake: Meadow]
///            * *
///   p  @    *   *   ====
/// ##########~~~~~##########
/// </code>
/// </summary>
public class LevelMap
{
    public const char Air = ' ';

    const int Sky = 4;

    readonly List<string> columns = [];                               // each from the ground up
    readonly string endless;

    /// <param name="endless">Signs that go on where the file ends: to both sides, and further down.</param>
    public LevelMap(IEnumerable<string> lines, string endless = "")
    {
        this.endless = endless;
        var rows = new List<string>();
        string header = "";
        foreach (string line in lines.Where(line => !line.StartsWith("//", StringComparison.Ordinal)).Append("["))
        {
            if (!line.StartsWith('['))
            {
                rows.Add(line.Replace('.', Air).TrimEnd());
                continue;
            }
            if (rows.Exists(row => row != "")) AddStretch(header, rows);
            rows.Clear();
            header = line;
        }
        if (Width == 0) throw new FormatException("The level is empty");
        Rows = columns.Max(column => column.Length);
        Signs = [.. from x in Enumerable.Range(0, Width) from y in Enumerable.Range(0, columns[x].Length) where columns[x][y] != Air select (x, y, columns[x][y])];
    }

    public List<Stretch> Stretches { get; } = [];

    public int Width => columns.Count;

    /// <summary>Lines of the highest stretch.</summary>
    public int Rows { get; }

    /// <summary>With some sky above what stands highest.</summary>
    public int Height => Rows + Sky;

    public char this[int x, int y]
    {
        get
        {
            string column = columns[Math.Clamp(x, 0, Width - 1)];
            char sign = y < column.Length ? column[Math.Max(y, 0)] : Air;
            return (x >= 0 && x < Width && y >= 0) || endless.Contains(sign) ? sign : Air;
        }
    }

    /// <summary>All that isn't air, from left to right.</summary>
    public IReadOnlyList<(int X, int Y, char Sign)> Signs { get; }

    public Stretch StretchAt(int x)
    {
        int i = Stretches.Count - 1;
        while (i > 0 && Stretches[i].From > x) i--;
        return Stretches[i];
    }

    /// <summary>The foot of the only sign of its kind, such as the hero.</summary>
    public Vector2 PlaceOf(char sign)
    {
        foreach (var it in Signs)
            if (it.Sign == sign) return new Vector2(it.X + 0.5f, it.Y);
        throw new FormatException($"The level has no '{sign}'");
    }

    public IEnumerable<Block> Blocks(char sign) => Blocks((x, y) => this[x, y] == sign);

    /// <summary>All places of a kind as few large blocks, the highest first.</summary>
    public IEnumerable<Block> Blocks(Func<int, int, bool> isMeant)
    {
        var taken = new HashSet<(int, int)>();
        bool IsFree(int x, int y) => x < Width && y >= 0 && isMeant(x, y) && !taken.Contains((x, y));
        for (int top = Height - 1; top >= 0; top--)
            for (int x = 0; x < Width; x++)
            {
                if (!IsFree(x, top)) continue;
                int wide = 1, high = 1;
                while (IsFree(x + wide, top)) wide++;
                while (Enumerable.Range(x, wide).All(at => IsFree(at, top - high))) high++;
                for (int i = 0; i < wide * high; i++) taken.Add((x + i % wide, top - i / wide));
                yield return new Block(x, top - high + 1, wide, high);
            }
    }

    /// <summary>The header tells name, land, and perhaps its light and the ground: "[The hills: Meadow, grass]", "[The fold: Meadow evening, grass]".</summary>
    void AddStretch(string header, List<string> rows)
    {
        string[] words = [.. header.Trim('[', ']', ' ').Split(':', ',').Select(word => word.Trim())];
        if (header != "" && words.Length is < 2 or > 3) throw new FormatException($"A stretch begins with [name: land] or [name: land, ground], not with \"{header}\"");
        while (rows[^1] == "") rows.RemoveAt(rows.Count - 1);
        int width = rows.Max(row => row.Length), high = rows.Count - rows.FindIndex(row => row != "");
        string land = words.ElementAtOrDefault(1) ?? "";
        int gap = land.LastIndexOf(' ');                              // "Night" alone is a land
        if (gap < 0 || !Enum.TryParse(land[(gap + 1)..], ignoreCase: true, out Daylight light)) light = Daylight.Noon;
        else land = land[..gap];
        Stretches.Add(new Stretch(words[0], land, light, words.ElementAtOrDefault(2) ?? "", Width, width));
        for (int x = 0; x < width; x++) columns.Add(string.Concat(Enumerable.Range(1, high).Select(y => x < rows[^y].Length ? rows[^y][x] : Air)));
    }
}
