namespace Kelmo.Games.SauloJesus1;

/// <summary>The rules of the foam, for a table of colours: x from the left, y from the water up.</summary>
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

    /// <summary>How many rows a set rises until one of its bubbles is stopped.</summary>
    /// <param name="cells">Where it is now; its own bubbles aren't in the table.</param>
    /// <returns>None where there is no room for it even here.</returns>
    public static int? Flight(SignedColour?[,] table, IReadOnlyList<(int X, int Y)> cells)
    {
        int up = 0;
        while (cells.All(cell => cell.Y + up < table.GetLength(1) && table[cell.X, cell.Y + up] is null)) up++;
        return up == 0 ? null : up - 1;
    }

    /// <summary>After a burst each loose bubble rises to the next one above it, or to the top.</summary>
    /// <returns>What has moved, the highest first.</returns>
    public static List<(int X, int From, int To)> Rise(SignedColour?[,] table)
    {
        List<(int X, int From, int To)> moved = [];
        for (int y = table.GetLength(1) - 2; y >= 0; y--)
            for (int x = 0; x < table.GetLength(0); x++)
            {
                if (table[x, y] is not SignedColour loose) continue;
                table[x, y] = null;
                int to = y + Flight(table, [(x, y)])!.Value;
                table[x, to] = loose;
                if (to > y) moved.Add((x, y, to));
            }
        return moved;
    }
}
