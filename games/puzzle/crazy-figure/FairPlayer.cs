namespace Kelmo.Games.FiguraMaluca;

/// <summary>Stops any row, and then the others when they show the same toy.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<Board>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<Board>() is { TakesTaps: true } board && Next(board) is Row next && hand.CanTap(next)) hand.Tap(next);
    }

    /// <summary>The row that shows what is wanted now.</summary>
    public static Row? Next(Board board)
    {
        int wanted = board.Rows.FirstOrDefault(row => row.IsStopped)?.Shown ?? -1;
        return board.Rows.FirstOrDefault(row => row is { IsStopped: false, IsSettled: true } && Fits(row.Shown));

        bool Fits(int toy) => wanted < 0 ? toy != Board.Grumo && !board.IsFound(toy) : toy == wanted;
    }
}
