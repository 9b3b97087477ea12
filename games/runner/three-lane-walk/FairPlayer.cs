namespace Kelmo.Games.CuraDeNaama1;

/// <summary>Steps aside as soon as something is in the way.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        int way = Lookout.WayAround();
        if (way != 0) hand.Press(way < 0 ? Key.Left : Key.Right);
    }
}
