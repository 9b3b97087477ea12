namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>A rectangle of the same letter, counted in steps from the lower left corner of the level.</summary>
readonly record struct Block(int X, int Y, int Wide, int High)
{
    public int Top => Y + High;

    public Vector2 Middle => new(X + Wide / 2f, Y + High / 2f);
}

/// <summary>What stands where in level.txt: its parts side by side, with their lowest lines on one height.</summary>
sealed class LevelMap
{
    const string NewPart = "----";

    readonly List<string> columns = [];                               // each from the ground up

    public LevelMap(IEnumerable<string> lines)
    {
        var part = new List<string>();
        foreach (string line in lines.SkipWhile(line => !line.StartsWith(NewPart)).Append(NewPart))
        {
            if (!line.StartsWith(NewPart)) part.Add(line.TrimEnd());
            else
            {
                AddPart(part);
                part.Clear();
            }
        }
    }

    public int Width => columns.Count;

    /// <summary>What is empty is a blank.</summary>
    public char this[int x, int y] => x >= 0 && x < Width && y >= 0 && y < columns[x].Length ? columns[x][y] : ' ';

    /// <summary>Everywhere a letter stands, from left to right.</summary>
    public IEnumerable<(int X, int Y, char Letter)> Letters =>
        from x in Enumerable.Range(0, Width)
        from y in Enumerable.Range(0, columns[x].Length)
        where columns[x][y] != ' '
        select (x, y, columns[x][y]);

    public Vector2 PlaceOf(char letter)
    {
        (int x, int y, char _) = Letters.FirstOrDefault(it => it.Letter == letter, (X: -1, Y: -1, Letter: ' '));
        return x >= 0 ? new Vector2(x + 0.5f, y) : throw new FormatException($"level.txt has no '{letter}'");
    }

    /// <summary>All places of a letter as few large rectangles, the highest first.</summary>
    public IEnumerable<Block> Blocks(char letter)
    {
        var taken = new HashSet<(int, int)>();
        bool IsFree(int x, int y) => this[x, y] == letter && !taken.Contains((x, y));
        for (int top = columns.Max(column => column.Length) - 1; top >= 0; top--)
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

    void AddPart(List<string> lines)
    {
        while (lines.Count > 0 && lines[^1] == "") lines.RemoveAt(lines.Count - 1);
        lines.Reverse();
        int width = lines.Select(line => line.Length).DefaultIfEmpty(0).Max();
        for (int x = 0; x < width; x++) columns.Add(string.Concat(lines.Select(line => x < line.Length ? line[x] : ' ')));
    }
}
