namespace Kelmo.Games.SauloJesus1;

/// <summary>The three bubbles once more, pale, where they will come to lie when Kiro blows: so a child sees what will be alike. What will burst has a golden rim.</summary>
sealed class Landing(BubblePileBoard board) : Component
{
    readonly Image[] looks = [new(), new(), new()];
    readonly List<SceneObject> places = [], rims = [];
    Vector2[] seen = [];

    /// <summary>Three will burst if all stays as it is.</summary>
    public bool IsPromising => rims[0].Active;

    protected override void OnCreated()
    {
        foreach (Image look in looks) places.Add(new SceneObject("Landing") { look });
        foreach (SceneObject place in places) place.Alpha = 0.5f;
        for (int i = 0; i < BubblePileBoard.Columns; i++) rims.Add(new Prop(Pictures.Rim, order: 1, name: "Rim") { Active = false });
        Object.Add([.. places, .. rims]);
    }

    protected override void OnFrame()
    {
        foreach (SceneObject place in places) place.Active = board.IsReady;
        if (!board.IsReady)
        {
            seen = [];
            foreach (SceneObject rim in rims) rim.Active = false;
            return;
        }
        (int X, int Y)[] cells = [.. board.controlledSet.actors.Select(bubble => board.grid.GetNearGridIndex(bubble.Object.WorldPosition))];
        SignedColour?[,] table = board.Table;
        int on = 0;
        while (cells.All(cell => cell.X + on + 1 < BubblePileBoard.Columns && table[cell.X + on + 1, cell.Y] is null)) on++;
        for (int i = 0; i < cells.Length; i++)
        {
            looks[i].Picture = Pictures.Bubbles[BubblePileBoard.ColourOf(board.controlledSet.actors[i])!];
            places[i].WorldPosition = board.grid.GetCellPosition(cells[i].X + on, cells[i].Y);
            table[cells[i].X + on, cells[i].Y] = BubblePileBoard.ColourOf(board.controlledSet.actors[i]);
        }
        Vector2[] now = [.. places.Select(place => place.Position)];
        if (now.SequenceEqual(seen)) return;
        seen = now;
        foreach (SceneObject rim in rims) rim.Active = false;
        foreach (var ((x, y), rim) in Foam.Matches(table).Zip(rims)) (rim.Active, rim.WorldPosition) = (true, board.grid.GetCellPosition(x, y));
    }
}
