/*
 * Jumps at once the first time, later when danger is under 1.2 seconds away.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>Jumps in good time.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if ((Lookout.IsFirst || Lookout.Seconds < 1.2f) && !JAA1_PlayerScript.instance.m_jumping) hand.Press(Key.Space);
    }
}
