namespace Kelmo.Games.FiguraMaluca;

/// <summary>Stops any row, and then the others when they show the same toy.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<Board>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<Board>() is not { TakesTaps: true } board) return;
        int wanted = board.Rows.FirstOrDefault(row => row.IsStopped)?.Shown ?? -1;
        if (board.Rows.FirstOrDefault(row => !row.IsStopped && Fits(row.Shown)) is Row next && hand.CanTap(next)) hand.Tap(next);

        bool Fits(int toy) => wanted < 0 ? toy != Board.Grumo && !board.IsFound(toy) : toy == wanted;
    }
}
