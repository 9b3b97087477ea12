namespace Kelmo.Games.DaveDozeza2;

/// <summary>Has kept an eye on the smooth stones.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<DG2_GameManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<DG2_GameManager>() is { IsPicking: true } game && game.Cards.FirstOrDefault(card => card is { IsGood: true, Interactable: true }) is DG2_CardBehaviour card) hand.Tap(card.Object);
    }
}
