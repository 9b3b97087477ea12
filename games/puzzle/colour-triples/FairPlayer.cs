namespace Kelmo.Games.SauloJesus2;

/// <summary>Turns the three panes, swaps them and takes them to where they fit best.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.CanTap(Advice.Turn) && ESJ2_GameManager.instance.isPlaying && hand.Find<ESJ2_Game>().Advice.Next is string button)
            hand.Tap(hand.CanTap(button) ? button : Advice.Turn);
    }
}
