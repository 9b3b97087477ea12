namespace Kelmo.Games.SauloJesus2;

/// <summary>Beams of light below the falling panes, and outlines where they will come to lie: where they go is seen before they are there.</summary>
sealed class Landing(ESJ2_Game game) : Component
{
    readonly SceneObject[] beams = Three(Pictures.Beam, "Beam"), places = Three(Pictures.Landing, "Place");

    protected override void OnCreated() => Object.Add([.. beams, .. places]);

    protected override void OnFrame()
    {
        ESJ2_PieceInfo?[] panes = [game.fPiece, game.sPiece, game.tPiece];
        for (int i = 0; i < places.Length; i++)
        {
            places[i].Active = beams[i].Active = false;
            if (panes[i] is not ESJ2_PieceInfo pane) continue;
            int row = RowOf(pane, panes);
            places[i].Active = true;
            places[i].Position = ESJ2_Game.PlaceOf(pane.x, row);
            beams[i].Active = !panes.Any(other => other?.x == pane.x && other.y < pane.y);       // the lowest of its column
            beams[i].Position = ESJ2_Game.PlaceOf(pane.x, row) - new Vector2(0, Pictures.Cell / 2);
            beams[i].Scale = new Vector2(1, pane.y - row);
        }
    }

    /// <summary>Each falls by itself, on what lies there and on those of the three that are below it.</summary>
    int RowOf(ESJ2_PieceInfo pane, ESJ2_PieceInfo?[] panes)
    {
        int[] below = [.. Enumerable.Range(0, pane.y).Where(y => game.gridPositions[pane.x, y] is not null)];
        int[] lying = [.. below.Where(y => !panes.Contains(game.gridPositions[pane.x, y]))];
        return below.Length - lying.Length + lying.Select(y => y + 1).DefaultIfEmpty(0).Max();
    }

    static SceneObject[] Three(Picture look, string name) => [.. Enumerable.Range(0, 3).Select(_ => new Prop(look, name: name))];
}
