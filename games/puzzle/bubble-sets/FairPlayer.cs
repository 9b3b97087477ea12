namespace Kelmo.Games.SauloJesus1;

/// <summary>Turns the three bubbles, takes them to where they fit best and lets them go.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.CanTap(Advice.LetGo) && Scenes.Find<BubblePileBoard>()?.Advice.Next is string button) hand.Tap(button);
    }
}
