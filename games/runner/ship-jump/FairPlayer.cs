namespace Kelmo.Games.JesusAcalmaATempestade2;

/// <summary>Jumps in good time.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Lookout.Seconds < 0.55f) hand.Press(Key.Space);
    }
}
