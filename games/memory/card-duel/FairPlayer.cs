namespace Kelmo.Games.DaveDozeza2;

/// <summary>Has kept an eye on the smooth stones. When too many of them have sunk, any other one must do.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => Scenes.Find<DG2_GameManager>() is { HasErred: true };

    public void Play(IHand hand)
    {
        if (Scenes.Find<DG2_GameManager>() is { IsPicking: true } game)
            hand.Tap(game.Cards.Where(card => card.Interactable).OrderByDescending(card => card.IsGood).First().Object);
    }
}
