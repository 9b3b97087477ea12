namespace Kelmo.Games.SauloJesus1;

/// <summary>The three bubbles once more, pale, where they will come to lie when they are let go: so a child sees what will be alike. While it is led, what will burst has a golden rim.</summary>
sealed class Landing(BubblePileBoard board) : Component
{
    /// <summary>Each of the three can complete others across and upright.</summary>
    const int MostRims = 15;

    readonly Image[] looks = [new(), new(), new()];
    readonly List<SceneObject> places = [], rims = [];
    Vector2[] seen = [];

    protected override void OnCreated()
    {
        foreach (Image look in looks) places.Add(new SceneObject("Landing") { look });
        foreach (SceneObject place in places) place.Alpha = 0.5f;
        for (int i = 0; i < MostRims; i++) rims.Add(new Prop(Pictures.Rim, order: 1, name: "Rim") { Active = false });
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
        (int X, int Y)[] cells = board.Cells;
        SignedColour?[,] table = board.Table;
        int up = Foam.Flight(table, cells) ?? 0;
        for (int i = 0; i < cells.Length; i++)
        {
            looks[i].Picture = Pictures.Bubbles[BubblePileBoard.ColourOf(board.controlledSet.actors[i])!];
            places[i].WorldPosition = board.grid.GetCellPosition(cells[i].X, cells[i].Y + up);
            table[cells[i].X, cells[i].Y + up] = BubblePileBoard.ColourOf(board.controlledSet.actors[i]);
        }
        Vector2[] now = [.. places.Select(place => place.Position)];
        if (now.SequenceEqual(seen)) return;
        seen = now;
        foreach (SceneObject rim in rims) rim.Active = false;
        if (!Led.Now) return;
        foreach (var ((x, y), rim) in Foam.Matches(table).Zip(rims)) (rim.Active, rim.WorldPosition) = (true, board.grid.GetCellPosition(x, y));
    }
}
