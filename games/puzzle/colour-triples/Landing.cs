namespace Kelmo.Games.SauloJesus2;

/// <summary>
/// Light below the falling panes, and the same panes, pale, where they will come to lie: where they go is seen before they are
/// there. For a child who is led, what will be three alike has a golden rim.
/// </summary>
sealed class Landing(ESJ2_Game game) : Component
{
    readonly Image[] looks = [new(), new(), new()];
    readonly SceneObject[] beams = [.. Enumerable.Range(0, 3).Select(_ => new Prop(Pictures.Beam, name: "Beam"))];
    readonly List<SceneObject> places = [], rims = [];
    (int, int, int, int, int, int) seen;

    protected override void OnCreated()
    {
        foreach (Image look in looks) places.Add(new SceneObject("Place") { look });
        foreach (SceneObject place in places) place.Alpha = 0.5f;
        for (int i = 0; i < 9; i++)
            rims.Add(new Prop(Pictures.Rim, order: 1, name: "Rim") { Active = false });       // each of the three panes can complete others
        Object.Add([.. beams, .. places, .. rims]);
    }

    protected override void OnFrame()
    {
        ESJ2_PieceInfo?[] panes = [game.fPiece, game.sPiece, game.tPiece];
        for (int i = 0; i < places.Count; i++)
        {
            places[i].Active = beams[i].Active = false;
            if (panes[i] is not ESJ2_PieceInfo pane) continue;
            int row = RowOf(pane, panes);
            places[i].Active = true;
            looks[i].Picture = Pictures.Panes[game.colors[pane.colorInfo]];
            places[i].Position = ESJ2_Game.PlaceOf(pane.x, row);
            beams[i].Active = !panes.Any(other => other?.x == pane.x && other.y < pane.y);       // the lowest of its column
            beams[i].Position = ESJ2_Game.PlaceOf(pane.x, row) - new Vector2(0, Pictures.Cell / 2);
            beams[i].Scale = new Vector2(1, pane.y - row);
        }
        ShowTriples(panes);
    }

    void ShowTriples(ESJ2_PieceInfo?[] panes)
    {
        var now = panes is [ESJ2_PieceInfo one, ESJ2_PieceInfo two, ESJ2_PieceInfo three] ? (one.x, one.y, two.x, two.y, three.x, three.y) : default;
        if (now == seen) return;
        seen = now;
        foreach (SceneObject rim in rims) rim.Active = false;
        if (now == default || !Led.Now) return;
        var after = (ESJ2_PieceInfo?[,])game.gridPositions.Clone();
        Dictionary<ESJ2_PieceInfo, int> rows = panes.ToDictionary(pane => pane!, pane => RowOf(pane!, panes));
        foreach (ESJ2_PieceInfo pane in rows.Keys) after[pane.x, pane.y] = null;
        foreach (var (pane, row) in rows) after[pane.x, row] = pane;
        Triples.TakeOut(after, out HashSet<ESJ2_PieceInfo> gone);
        foreach (var (pane, rim) in gone.Zip(rims)) (rim.Active, rim.Position) = (true, ESJ2_Game.PlaceOf(pane.x, rows.GetValueOrDefault(pane, pane.y)));
    }

    /// <summary>Each falls by itself, on what lies there and on those of the three that are below it.</summary>
    int RowOf(ESJ2_PieceInfo pane, ESJ2_PieceInfo?[] panes)
    {
        int[] below = [.. Enumerable.Range(0, pane.y).Where(y => game.gridPositions[pane.x, y] is not null)];
        int[] lying = [.. below.Where(y => !panes.Contains(game.gridPositions[pane.x, y]))];
        return below.Length - lying.Length + lying.Select(y => y + 1).DefaultIfEmpty(0).Max();
    }
}
