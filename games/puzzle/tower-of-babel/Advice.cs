namespace Kelmo.Games.TorreDeBabel1;

/// <summary>Where a piece lies flattest and leaves no holes: for the fair player, and for the hand that leads whoever hesitates.</summary>
static class Advice
{
    /// <summary>Tries every way to lay the piece down.</summary>
    public static (int Turns, int Column) Best(TB_Group piece)
    {
        TB_Grid grid = piece.grid;
        bool[,] full = new bool[grid.w, grid.h];
        for (int x = 0; x < grid.w; x++)
            for (int y = 0; y < grid.h; y++) full[x, y] = grid.grid[x, y] is SceneObject stone && stone.Alive() && stone.Parent != piece.Object;
        Vector2[] cells = [.. piece.Object.Children.Select(stone => TB_Grid.roundVec2(stone.WorldPosition - piece.Object.WorldPosition))];
        var ways = new List<(float Cost, int Turns, int Column)>();
        for (int turns = 0; turns < 4; turns++)
        {
            for (int x = 0; x < grid.w; x++)
                if (cells.All(cell => cell.X + x >= 0 && cell.X + x < grid.w)) ways.Add((CostOf(full, cells, x), turns, x));
            cells = [.. cells.Select(cell => new Vector2(cell.Y, -cell.X))];
        }
        var best = ways.MinBy(way => way.Cost);
        return (best.Turns, best.Column);
    }

    static float CostOf(bool[,] full, Vector2[] cells, int x)
    {
        int width = full.GetLength(0), y = 16;
        bool IsFree(int height) => cells.All(cell => cell.Y + height >= 0 && !full[(int)cell.X + x, (int)cell.Y + height]);
        while (IsFree(y - 1)) y--;
        var after = (bool[,])full.Clone();
        foreach (Vector2 cell in cells) after[(int)cell.X + x, (int)cell.Y + y] = true;
        int[] tops = [.. Enumerable.Range(0, width).Select(column => Enumerable.Range(0, 20).LastOrDefault(row => after[column, row], -1) + 1)];
        int rows = Enumerable.Range(0, 20).Count(row => Enumerable.Range(0, width).All(column => after[column, row]));
        int holes = Enumerable.Range(0, width).Sum(column => Enumerable.Range(0, tops[column]).Count(row => !after[column, row]));
        int steps = Enumerable.Range(1, width - 1).Sum(column => Math.Abs(tops[column] - tops[column - 1]));
        return 5 * holes + 0.6f * tops.Sum() + 0.4f * steps - 8 * rows;
    }
}
