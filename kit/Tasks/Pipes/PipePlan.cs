namespace Kelmo.Games.Generics;

/// <summary>
/// A board on which pipes are laid, as its file shows it: S is where the water comes in, E where it must go, # is closed, and it
/// has to pass every o. It knows the ways that the water can take, and so what is needed for them.
/// <code>
/// S.o
/// #.E
/// </code>
/// </summary>
public sealed class PipePlan
{
    static readonly (Sides Side, int X, int Y)[] steps = [(Sides.Down, 0, 1), (Sides.Left, -1, 0), (Sides.Up, 0, -1), (Sides.Right, 1, 0)];

    readonly string[] rows;
    readonly Sides source, goal;

    /// <param name="source">The side at which the water comes to its first place.</param>
    /// <param name="goal">The side at which it leaves the last one.</param>
    public PipePlan(string[] rows, Sides source, Sides goal)
    {
        (this.rows, this.source, this.goal) = (rows, source, goal);
        var ways = new List<(int, int)[]>();
        Look(ways, [Places.Single(place => this[place] == 'S')], Places.Count(place => this[place] == 'o'));
        Ways = [.. ways.OrderBy(way => way.Length)];
        if (Ways.Count == 0) throw new FormatException($"No way for the water:\n{string.Join('\n', rows)}");
    }

    public int Columns => rows[0].Length;

    public int Rows => rows.Length;

    /// <summary>Row by row from the top, each from the left.</summary>
    public IEnumerable<(int X, int Y)> Places => Enumerable.Range(0, Rows).SelectMany(y => Enumerable.Range(0, Columns).Select(x => (x, y)));

    /// <summary>All ways with both ends, the shortest one first.</summary>
    public IReadOnlyList<(int X, int Y)[]> Ways { get; }

    public (int X, int Y)[] Way => Ways[0];

    public char this[(int X, int Y) place] => rows[place.Y][place.X];

    /// <summary>The boards of a file, with an empty line between them. A line that begins with // is a note.</summary>
    public static PipePlan[] Read(string file, Sides source, Sides goal)
    {
        string text = string.Join('\n', GameFiles.Here.Lines(file).Where(line => !line.StartsWith("//", StringComparison.Ordinal)));
        return [.. text.Split("\n\n").Select(board => new PipePlan(board.Split('\n'), source, goal))];
    }

    /// <summary>The side of a place at which its neighbour lies.</summary>
    public static Sides Towards((int X, int Y) place, (int X, int Y) neighbour) =>
        steps.First(step => (step.X, step.Y) == (neighbour.X - place.X, neighbour.Y - place.Y)).Side;

    /// <summary>The open sides of the pipe that belongs on a place of the shortest way; none beside it.</summary>
    public Sides Needs((int X, int Y) place)
    {
        int at = Array.IndexOf(Way, place);
        if (at < 0) return Sides.None;
        return (at == 0 ? source : Towards(place, Way[at - 1])) | (at == Way.Length - 1 ? goal : Towards(place, Way[at + 1]));
    }

    void Look(List<(int, int)[]> ways, List<(int X, int Y)> way, int missing)
    {
        (int X, int Y) here = way[^1];
        if (this[here] == 'o') missing--;
        if (this[here] == 'E')
        {
            if (missing == 0) ways.Add([.. way]);
            return;
        }
        foreach (var (_, x, y) in steps)
        {
            (int X, int Y) next = (here.X + x, here.Y + y);
            if (next.X < 0 || next.Y < 0 || next.X >= Columns || next.Y >= Rows || this[next] == '#' || way.Contains(next)) continue;
            way.Add(next);
            Look(ways, way, missing);
            way.RemoveAt(way.Count - 1);
        }
    }
}
