/*
 * Taps at most one button a call: the first unpushed one whose moment will be open once the hand's
 * delay has passed.
 */
namespace Kelmo.Games.SansaoEDalila;

/// <summary>Pushes when a ring has closed.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        SD1_ButtonBehaviour? now = Scenes.FindAll<SD1_ButtonBehaviour>().FirstOrDefault(button => !button.clicked && button.CanClickIn(hand.Late) && hand.CanTap(button.Object));
        if (now is not null) hand.Tap(now.Object);
    }
}
