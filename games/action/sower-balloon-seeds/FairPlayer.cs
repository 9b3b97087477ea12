namespace Kelmo.Games.Semeador1;

/// <summary>Gets out of a bird's way in good time, and sows when the ring lies on good soil.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Pause = 0.7f;

    double next;

    public void Play(IHand hand)
    {
        if (hand.Scene != "Game") return;
        int way = Lookout.WayAround();
        if (way != 0) hand.Press(way > 0 ? Key.Up : Key.Down);
        else if (Aim.IsGood && Time.Now > next)
        {
            next = Time.Now + Pause;
            hand.Press(Key.Space);
        }
    }
}
