namespace Kelmo.Games.MesaPosta;

/// <summary>Until the child has found its first pair, a hand goes from one of two equal things to the other, and beads join them: it is two of the shelf, not one for a guest.</summary>
sealed class FirstPair : SceneObject
{
    /// <summary>The line is seen best between two that lie neither side by side nor at both ends of the shelf.</summary>
    const float Apart = 350;

    const float Shown = 3;

    readonly PSP1_LevelController board;
    SceneObject? bond;

    public FirstPair(PSP1_LevelController board) : base("First pair", order: 5)
    {
        this.board = board;
        Add(new IdleHelp(Show, patience: 4) { Runs = () => board is { IsFree: true, First: null, HasServed: false } && board.Pairs.Any() });
        Add(new EachFrame(() =>
        {
            if (board.First is not null && bond.Alive()) bond!.Destroy();
        }));
    }

    PointingHand Show()
    {
        var (one, other) = board.Pairs.MinBy(pair => MathF.Abs(Vector2.Distance(pair.One.WorldPosition, pair.Other.WorldPosition) - Apart));
        Add(bond = Bond.Between(one, other, Shown));
        return new PointingHand(Beside(one), Beside(other));
    }

    /// <summary>The thing itself has to be seen.</summary>
    static Vector2 Beside(SceneObject thing) => thing.WorldPosition + new Vector2(24, -20);
}
