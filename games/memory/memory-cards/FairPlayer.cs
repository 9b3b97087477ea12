namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Turns one card after the other and remembers what was seen.</summary>
sealed class FairPlayer : IFairPlayer
{
    readonly CardMemory memory = new();

    public bool? HasErred => SM1_GameController.Found is { HasErred: true };

    public void Play(IHand hand)
    {
        if (hand.CanTap("Close")) hand.Tap("Close");
        else if (SM1_GameController.Found is { m_playable: true } game && !game.GetIsFlipping()) memory.TurnOne(hand);
    }
}
