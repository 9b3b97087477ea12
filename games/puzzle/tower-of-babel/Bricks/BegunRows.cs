namespace Kelmo.Games.TorreDeBabel1;

/// <summary>
/// Others have begun to build when the first piece comes: it hangs over the gap that it fills. So a row is seen to shine, get
/// full and become a storey before anybody knows the buttons, and the next row is half done.
/// </summary>
static class BegunRows
{
    /// <summary>Each shape can fall between these columns as it comes.</summary>
    static readonly int[] free = [2, 3, 4];

    public static void Lay(TB_Spawner spawner, TB_Grid grid)
    {
        Vector2[] first = BrickShape.All[spawner.firstNumber].Cells;
        float lowest = first.Min(cell => cell.Y);
        int[] gap = [.. first.Where(cell => cell.Y == lowest).Select(cell => (int)(spawner.Object.X + cell.X))];
        var rows = new SceneObject("Begun") { Row(0, gap), Row(1, free) };
        spawner.tower.Add(rows);
        grid.Register(rows, rows.Children);
        foreach (Stone stone in rows.Children.Cast<Stone>()) stone.ShowFall();
    }

    static IEnumerable<Stone> Row(int y, int[] gap) =>
        Enumerable.Range(0, Pictures.Columns).Except(gap).Select(x => new Stone(new Vector2(x, y), Pictures.Stones[x < free[1] ? 3 : 2], BrickShape.Tag));
}
