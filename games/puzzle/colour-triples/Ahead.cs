namespace Kelmo.Games.SauloJesus2;

/// <summary>The sign of a button that changes the three falling panes: it shows how they will lie when it has been pressed.</summary>
/// <param name="turns">Turned; else their ends have changed places.</param>
sealed class Ahead(ESJ2_Game game, bool turns) : Component
{
    const float Size = 0.58f, Apart = Pictures.Cell * Size;

    readonly Image[] looks = [new(), new(), new()];

    readonly SceneObject arrows = new Prop(Pictures.Swapping, name: "Arrows");

    protected override void OnCreated()
    {
        arrows.Active = !turns;                                       // the other button has its own, which stay where they are
        Object.Add(arrows);
        Object.Add(looks.Select(look => new SceneObject("Pane", scale: Size) { look }));
    }

    protected override void OnFrame()
    {
        if (game is not { fPiece: ESJ2_PieceInfo first, sPiece: ESJ2_PieceInfo middle, tPiece: ESJ2_PieceInfo third }) return;
        Vector2 firstGoes = turns ? new(game.FirstAfterTurn.X, game.FirstAfterTurn.Y) : new(Math.Sign(third.x - middle.x), Math.Sign(third.y - middle.y));
        arrows.Angle = firstGoes.Y == 0 ? 90 : 0;
        foreach (var (look, pane, place) in new[] { (looks[0], first, firstGoes), (looks[1], middle, default), (looks[2], third, -firstGoes) })
            (look.Picture, look.Object.Position) = (Pictures.Panes[game.colors[pane.colorInfo]], place * Apart);
    }
}
