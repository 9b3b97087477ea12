/*
 * Taps one shut basket that holds the wanted kind at each call, reading the contents straight from
 * the cards, and does nothing unless play is running.
 */
namespace Kelmo.Games.LoavesAndFishes;

/// <summary>Has remembered where everything is.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => PMP_Gameplay.Instance is { HasErred: true };

    public void Play(IHand hand)
    {
        if (PMP_Gameplay.Instance is not { } play || !PMP_GameManager.Instance.isPlaying) return;
        if (play.Grid.Cards.FirstOrDefault(card => card.hideNumber && card.id == play.Wanted) is PMP_Cards card) hand.Tap(card.Object);
    }
}
