namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Goes to a free lane in good time.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        int way = Lookout.WayAround();
        if (way != 0) hand.Press(way > 0 ? Key.Up : Key.Down);
    }
}
