namespace Kelmo.Games.MesaPosta;

/// <summary>Taps two equal things, first those that are missing on the table.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<PSP1_LevelController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<PSP1_LevelController>() is not { IsFree: true } board) return;
        if (board.First is SceneObject first)
        {
            if (board.Shelf.Cells.FirstOrDefault(cell => hand.CanTap(cell) && cell != first && Shelf.OrderOf(cell) == Shelf.OrderOf(first)) is SceneObject equal) hand.Tap(equal);
        }
        else if (board.Pairs.Select(pair => pair.One).FirstOrDefault(cell => hand.CanTap(cell) && board.Table.Misses(Shelf.OrderOf(cell))) is SceneObject next) hand.Tap(next);
    }
}
