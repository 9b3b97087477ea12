namespace Kelmo.Games.SauloJesus1;

/// <summary>Rings where the three bubbles will come to lie when they are let go.</summary>
sealed class Landing(BubblePileBoard board) : Component
{
    readonly SceneObject[] rings = [.. Enumerable.Range(0, 3).Select(_ => new Prop(Pictures.Landing, name: "Landing"))];

    protected override void OnCreated() => Object.Add(rings);

    protected override void OnFrame()
    {
        foreach (SceneObject ring in rings) ring.Active = board.IsReady;
        if (!board.IsReady) return;
        (int X, int Y)[] cells = [.. board.controlledSet.actors.Select(bubble => board.grid.GetNearGridIndex(bubble.Object.WorldPosition))];
        SignedColour?[,] table = board.Table;
        int up = 0;
        while (cells.All(cell => cell.Y + up + 1 < BubblePileBoard.Rows && table[cell.X, cell.Y + up + 1] is null)) up++;
        for (int i = 0; i < cells.Length; i++) rings[i].WorldPosition = board.grid.GetCellPosition(cells[i].X, cells[i].Y + up);
    }
}
