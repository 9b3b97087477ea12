namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Taps a head, then its partner's.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<OD1_UIController>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<OD1_UIController>() is { IsFree: true } table && table.Next is SceneObject card) hand.Tap(card);
    }
}
