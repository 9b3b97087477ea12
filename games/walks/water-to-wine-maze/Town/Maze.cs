namespace Labirinto;

/// <summary>A maze from mazes.txt, with houses all around it, so that nobody sees where the town ends.</summary>
sealed class Maze
{
    /// <summary>Houses beside it and below: there lie the arrows, and nobody has to walk under them.</summary>
    public const int Around = 4;

    Maze(IEnumerable<string> lines)
    {
        string[] rows = [.. lines.Where(line => line != "").Select(line => new string('#', Around) + line + new string('#', Around))];
        string[] houses = [.. Enumerable.Repeat(new string('#', rows[0].Length), Around)];
        Map = new LevelMap([.. houses, .. rows, .. houses]);
        Field = new Field(Map) { Beyond = 0, Barred = "#", Path = Soil.Sand, Under = Soil.Sand };
    }

    public LevelMap Map { get; }

    public Field Field { get; }

    /// <summary>What is seen: the maze and its outer houses, and more of them on the side of the arrows.</summary>
    public Area Area => new(new Vector2(1, Around - 0.6f), new Vector2(Map.Width - Around + 0.5f, Map.Rows - Around + 2.4f));

    /// <summary>Not among the houses that stand around all lanes.</summary>
    public bool IsInside(Block it) => it.X > Around && it.Y > Around && it.X + it.Width < Map.Width - Around && it.Top < Map.Rows - Around;

    /// <summary>Where the next house or garden must end at the latest, that begins there: none is half inside.</summary>
    public static int EndOf(int from, int all) => from <= Around ? Around + 1 : from < all - Around - 1 ? all - Around - 1 : all;

    /// <summary>The corners of each wolf's way.</summary>
    public IEnumerable<Vector2[]> WolfWays => new[] { "1234", "abcd" }
        .Select(corners => corners.Where(corner => Map.Signs.Any(it => it.Sign == corner)).Select(Field.PlaceOf).ToArray()).Where(way => way.Length > 1);

    public static IReadOnlyList<Maze> ReadAll()
    {
        var mazes = new List<Maze>();
        string[] lines = [.. GameFiles.Here.Lines("mazes.txt").Where(line => !line.StartsWith("//", StringComparison.Ordinal))];
        for (int from = Array.FindIndex(lines, IsHeader), to; from >= 0; from = to)
        {
            to = Array.FindIndex(lines, from + 1, IsHeader);
            mazes.Add(new Maze(lines[(from + 1)..(to < 0 ? lines.Length : to)]));
        }
        return mazes;
    }

    static bool IsHeader(string line) => line.StartsWith('[');
}
