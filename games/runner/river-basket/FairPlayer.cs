/*
 * Steers to the side that Lookout.WayAround gives: -0.2 presses Left for 0.05, and from 0.4 on the
 * press stays at 0.1.
 */
namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Keeps away from whatever comes next.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        float way = Lookout.WayAround();
        if (way != 0) hand.Press(way < 0 ? Key.Left : Key.Right, MathF.Min(0.1f, MathF.Abs(way) / 4));
    }
}
