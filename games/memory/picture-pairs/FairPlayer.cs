namespace Kelmo.Games.MesaPosta;

/// <summary>Taps two equal things, first those that are missing on the table.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<PSP1_LevelController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<PSP1_LevelController>() is not { IsFree: true } board) return;
        SceneObject? next = board.First is SceneObject first
            ? board.Shelf.Cells.FirstOrDefault(cell => hand.CanTap(cell) && cell != first && Shelf.OrderOf(cell) == Shelf.OrderOf(first))
            : board.Pairs.Select(pair => pair.One).FirstOrDefault(cell => hand.CanTap(cell) && board.Table.Misses(Shelf.OrderOf(cell)));
        if (next is not null) hand.Tap(next);
    }
}
