namespace Kelmo.Games.ParesNaArca;

/// <summary>Taps two of a couple whose way is free.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<OD_UIController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<OD_UIController>() is { IsFree: true } table && table.Next is SceneObject stall) hand.Tap(stall);
    }
}
