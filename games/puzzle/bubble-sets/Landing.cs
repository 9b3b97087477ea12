namespace Kelmo.Games.SauloJesus1;

/// <summary>The three bubbles once more, pale, where they will come to lie when Kiro blows: so a child sees what will be alike.</summary>
sealed class Landing(BubblePileBoard board) : Component
{
    readonly Image[] looks = [new(), new(), new()];
    readonly List<SceneObject> places = [];

    protected override void OnCreated()
    {
        foreach (Image look in looks) places.Add(new SceneObject("Landing") { look });
        foreach (SceneObject place in places) place.Alpha = 0.5f;
        Object.Add(places);
    }

    protected override void OnFrame()
    {
        foreach (SceneObject place in places) place.Active = board.IsReady;
        if (!board.IsReady) return;
        (int X, int Y)[] cells = [.. board.controlledSet.actors.Select(bubble => board.grid.GetNearGridIndex(bubble.Object.WorldPosition))];
        SignedColour?[,] table = board.Table;
        int on = 0;
        while (cells.All(cell => cell.X + on + 1 < BubblePileBoard.Columns && table[cell.X + on + 1, cell.Y] is null)) on++;
        for (int i = 0; i < cells.Length; i++)
        {
            looks[i].Picture = Pictures.Bubbles[BubblePileBoard.ColourOf(board.controlledSet.actors[i])!];
            places[i].WorldPosition = board.grid.GetCellPosition(cells[i].X + on, cells[i].Y);
        }
    }
}
