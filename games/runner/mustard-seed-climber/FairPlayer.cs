namespace Kelmo.Games.GraoMostarda1;

/// <summary>Leaves a branch in good time when a snake comes down.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        int way = Lookout.WayAround();
        if (way != 0) hand.Press(way < 0 ? Key.Left : Key.Right);
    }
}
