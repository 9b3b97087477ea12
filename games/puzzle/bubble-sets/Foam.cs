namespace Kelmo.Games.SauloJesus1;

/// <summary>The rules of the foam, for a table of colours: x from Kiro to the end of the wall, y from the top.</summary>
static class Foam
{
    /// <summary>All cells that lie in a line of three or more of one colour, each once.</summary>
    public static List<(int X, int Y)> Matches(SignedColour?[,] table)
    {
        int columns = table.GetLength(0), rows = table.GetLength(1);
        List<(int X, int Y)> found = [];
        for (int x = 0; x < columns; x++)
            for (int y = 0; y < rows; y++)
            {
                if (y + 2 < rows) Look((x, y), (x, y + 1), (x, y + 2));
                if (x + 2 < columns) Look((x, y), (x + 1, y), (x + 2, y));
            }
        return [.. found.Distinct()];

        void Look(params (int X, int Y)[] line)
        {
            if (table[line[0].X, line[0].Y] is SignedColour colour && line.All(cell => table[cell.X, cell.Y] == colour)) found.AddRange(line);
        }
    }

    /// <summary>After a burst each loose bubble drifts on to the next one, or to the end of the wall.</summary>
    /// <returns>What has moved, the farthest first.</returns>
    public static List<(int Y, int From, int To)> Drift(SignedColour?[,] table)
    {
        List<(int Y, int From, int To)> moved = [];
        for (int x = table.GetLength(0) - 2; x >= 0; x--)
            for (int y = 0; y < table.GetLength(1); y++)
            {
                int to = x;
                while (table[x, y] is not null && to + 1 < table.GetLength(0) && table[to + 1, y] is null) to++;
                if (to == x) continue;
                (table[to, y], table[x, y]) = (table[x, y], null);
                moved.Add((y, x, to));
            }
        return moved;
    }
}
