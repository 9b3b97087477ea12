namespace Kelmo.Games.QuemDisse;

/// <summary>Knows who said it.</summary>
sealed class FairPlayer : IFairPlayer
{
    public bool? HasErred => JDP_UIController.Instance is { HasErred: true };

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        if (JDP_UIController.Instance is { Waits: true } ui) hand.Tap($"Face {ui.Speaker}");
        else if (hand.CanTap("Go on")) hand.Tap("Go on");             // somebody has looked at the score
    }
}
