/*
 * Presses Space while the first jump is still to come, and later whenever the next danger is less
 * than 0.9 seconds away.
 */
namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Jumps in good time.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Lookout.IsFirst || Lookout.Seconds < 0.9f) hand.Press(Key.Space);
    }
}
