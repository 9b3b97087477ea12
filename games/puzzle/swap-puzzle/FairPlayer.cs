namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>Brings piece after piece to its place, and then asks whether all is right.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<DD2_LevelController>() is { Mistakes: > 0 };

    public void Play(IHand hand)
    {
        if (Scenes.Find<DD2_LevelController>() is not { CanChoose: true } level) return;
        if (level.Next is Tile piece)
        {
            if (hand.CanTap(piece.Object)) hand.Tap(piece.Object);
        }
        else if (hand.CanTap("Press")) hand.Tap("Press");
    }
}
