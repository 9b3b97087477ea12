namespace Kelmo.Games.VIdazera3;

/// <summary>Remembers whom Noah has called, and calls them after him.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<OD_GameController>() is { life: < OD_GameController.Lives };

    public void Play(IHand hand)
    {
        if (Scenes.Find<OD_GameController>() is { Listens: true } game) hand.Tap(game.NextOfSequence);
    }
}
