namespace Kelmo.Games.MesaPosta;

/// <summary>Until the child has found its first pair, and again with its last heart, a hand taps two equal things on the shelf; who has tapped one sees it on the other.</summary>
sealed class ShownPair : SceneObject
{
    readonly PSP1_LevelController board;

    public ShownPair(PSP1_LevelController board) : base("Shown pair", order: 5)
    {
        this.board = board;
        Add(new IdleHelp(Both, patience: 4) { Runs = () => board is { IsFree: true, First: null, IsLed: true } && board.Pairs.Any() });
        Add(new IdleHelp(Other) { Runs = () => board is { IsFree: true, First: not null, IsLed: true } && Equal().Any() });
    }

    PointingHand Both()
    {
        var (one, other) = board.Pairs.First();
        return new PointingHand(Beside(one), Beside(other));
    }

    PointingHand Other() => new(Beside(Equal().First()));

    IEnumerable<SceneObject> Equal() =>
        board.Shelf.Cells.Where(cell => cell.Active && cell != board.First && Shelf.OrderOf(cell) == Shelf.OrderOf(board.First!));

    /// <summary>The thing itself has to be seen.</summary>
    static Vector2 Beside(SceneObject thing) => thing.WorldPosition + new Vector2(24, -20);
}
