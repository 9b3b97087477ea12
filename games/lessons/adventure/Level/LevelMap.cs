namespace Brotevo;

/// <summary>A part of a level with its own land and ground.</summary>
sealed record Stretch(string Name, string Vista, string Soil, int From, int Width);

/// <summary>
/// A level as it stands in level.txt: each letter is a place of one unit. The stretches stand one below the other in the
/// file, and side by side in the game. The lowest row is 0.
/// </summary>
sealed class LevelMap
{
    public const char Air = ' ', Ground = '#', Planks = '=', Water = '~', WildWater = '^', Kiro = '@';

    const int Sky = 4;

    readonly List<string[]> blocks = [];

    public LevelMap(string[] lines)
    {
        var rows = new List<string>();
        string header = "";
        foreach (string line in lines.Where(line => !line.StartsWith("//", StringComparison.Ordinal)).Append("["))
        {
            if (!line.StartsWith('['))
            {
                rows.Add(line);
                continue;
            }
            if (rows.Exists(row => row.Trim() != "")) Add(header, rows);
            rows.Clear();
            header = line;
        }
    }

    public List<Stretch> Stretches { get; } = [];

    public int Width => Stretches[^1].From + Stretches[^1].Width;

    /// <summary>With some sky above what stands highest.</summary>
    public int Height => blocks.Max(block => block.Length) + Sky;

    public Stretch StretchAt(int x) => Stretches.FindLast(stretch => stretch.From <= x) ?? Stretches[0];

    /// <summary>What stands at a place; beside and below the level there is more ground, above it air.</summary>
    public char this[int x, int y]
    {
        get
        {
            int column = Math.Clamp(x, 0, Width - 1), number = Stretches.FindLastIndex(stretch => stretch.From <= column);
            string[] block = blocks[number];
            if (y >= block.Length) return Air;
            string row = block[^(Math.Max(y, 0) + 1)];
            int place = column - Stretches[number].From;
            char sign = place < row.Length && row[place] != '.' ? row[place] : Air;
            return x == column && y >= 0 || sign is Ground or Water or WildWater ? sign : Air;
        }
    }

    public bool IsSolid(int x, int y) => this[x, y] is Ground or Planks;

    /// <summary>Water goes on behind what stands in it: a star or a fish after "~" has water around it.</summary>
    public bool IsWater(int x, int y, char water)
    {
        while (this[x, y] is not (Air or Ground or Planks or Water or WildWater)) x--;
        return this[x, y] == water;
    }

    /// <summary>All signs from left to right, from bottom to top.</summary>
    public IEnumerable<(int X, int Y, char Sign)> Signs =>
        from x in Enumerable.Range(0, Width) from y in Enumerable.Range(0, Height) let sign = this[x, y] where sign != Air select (x, y, sign);

    /// <summary>The height on which one stands at a place, seen from there downwards.</summary>
    public int Floor(int x, int from)
    {
        int y = from;
        while (y > 0 && !IsSolid(x, y - 1)) y--;
        return y;
    }

    /// <summary>Places that are alike as few boxes: x, y, width, height.</summary>
    public List<(int X, int Y, int Width, int Height)> Boxes(Func<int, int, bool> isMeant)
    {
        var done = new List<(int X, int Y, int Width, int Height)>();
        var below = new List<(int X, int Y, int Width, int Height)>();
        for (int y = 0; y <= Height; y++)
        {
            var row = new List<(int X, int Y, int Width, int Height)>();
            for (int x = 0; x < Width; x++)
            {
                int from = x;
                while (x < Width && isMeant(x, y)) x++;
                if (x == from) continue;
                int same = below.FindIndex(box => box.X == from && box.Width == x - from);
                row.Add(same < 0 ? (from, y, x - from, 1) : (from, below[same].Y, x - from, below[same].Height + 1));
                if (same >= 0) below.RemoveAt(same);
            }
            done.AddRange(below);
            below = row;
        }
        return done;
    }

    /// <summary>The header says: name, land, ground: "[The hills: Meadow, grass]".</summary>
    void Add(string header, List<string> rows)
    {
        string[] words = header.Trim('[', ']', ' ').Split(':', ',');
        if (words.Length != 3) throw new FormatException($"A stretch begins with [name: land, ground], not with {header}");
        int first = rows.FindIndex(row => row.Trim() != ""), last = rows.FindLastIndex(row => row.Trim() != "");
        string[] block = [.. rows[first..(last + 1)]];
        Stretches.Add(new Stretch(words[0].Trim(), words[1].Trim(), words[2].Trim(), Stretches.Count == 0 ? 0 : Width, block.Max(row => row.Length)));
        blocks.Add(block);
    }
}
