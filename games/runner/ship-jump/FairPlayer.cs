namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Jumps in good time.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Lookout.Seconds < 0.35f) hand.Press(Key.Space);
    }
}
