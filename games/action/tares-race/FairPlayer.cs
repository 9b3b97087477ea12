namespace Kelmo.Games.ParabolaJoioTrigo;

/// <summary>Taps whatever hole is lit.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (PJT1_GameManager.Found?.LitHole is PJT1_HoleBehavior hole && hand.CanTap(hole.Highlighted)) hand.Tap(hole.Highlighted);
    }
}
