namespace Kelmo.Games.Videira2;

/// <summary>A board as its file shows it. It knows the ways that water can take, and so which tubes are needed.</summary>
public sealed class Board
{
    readonly string[] rows;

    public Board(string[] rows)
    {
        this.rows = rows;
        (int X, int Y) start = Places('S').Single();
        int grapes = Places('o').Count();
        Look([start], grapes);
        if (Ways.Count == 0) throw new FormatException($"No way leads past all grapes:\n{string.Join('\n', rows)}");
    }

    public int Columns => rows[0].Length;

    public int Rows => rows.Length;

    /// <summary>Every way from the spring to the vine that passes all grapes, with both ends. There should be one.</summary>
    public List<(int X, int Y)[]> Ways { get; } = [];

    public char this[int x, int y] => rows[y][x];

    /// <summary>All boards of a game scene, the first one first.</summary>
    public static Board[] Read(int level) =>
        [.. string.Join('\n', GameFiles.Here.Lines($"game{level}.txt").Where(line => !line.StartsWith("//", StringComparison.Ordinal))).Split("\n\n").Select(board => new Board(board.Split('\n')))];

    /// <summary>The open sides of the tube that belongs on a place, or none. The water comes from below and leaves at the top.</summary>
    public Sides Needs(int x, int y)
    {
        (int X, int Y)[] way = Ways[0];
        int at = Array.IndexOf(way, (x, y));
        if (at < 0) return Sides.None;
        return (at == 0 ? Sides.Down : V2_Tube.SideOf(Step(way[at - 1]))) | (at == way.Length - 1 ? Sides.Up : V2_Tube.SideOf(Step(way[at + 1])));

        (int, int) Step((int X, int Y) to) => (to.X - x, to.Y - y);
    }

    /// <summary>How many tubes the child must lay, straight or curved ones.</summary>
    public int Count(bool straight) => Ways[0][1..^1].Count(place => V2_Tube.IsStraight(Needs(place.X, place.Y)) == straight);

    IEnumerable<(int X, int Y)> Places(char sign) =>
        Enumerable.Range(0, Rows).SelectMany(y => Enumerable.Range(0, Columns).Select(x => (x, y))).Where(place => rows[place.y][place.x] == sign);

    void Look(List<(int X, int Y)> way, int grapes)
    {
        var (x, y) = way[^1];
        char here = rows[y][x];
        if (here == 'o') grapes--;
        if (here == 'F')
        {
            if (grapes == 0) Ways.Add([.. way]);
            return;
        }
        foreach (var (nextX, nextY) in new[] { (x, y + 1), (x - 1, y), (x, y - 1), (x + 1, y) })
        {
            if (nextX < 0 || nextY < 0 || nextX >= Columns || nextY >= Rows || rows[nextY][nextX] == '#' || way.Contains((nextX, nextY))) continue;
            way.Add((nextX, nextY));
            Look(way, grapes);
            way.RemoveAt(way.Count - 1);
        }
    }
}
