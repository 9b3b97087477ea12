namespace Kelmo.Games.RiverCrossing;

/// <summary>Walks while the way is free, and waits in front of whoever is out or about to come.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        if (Lookout.IsWayFree()) hand.Keep(Key.Right);
        else hand.Keep();
    }
}
