namespace Kelmo.Games.JesusCuraParalitico2;

/// <summary>Steers past what comes, and waits above what flies.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        Vector2 way = hand.Scene == "Game" ? Lookout.Way() : default;
        if (way == default) hand.Keep();
        else hand.Keep(way.Y > 0 ? Key.Up : way.X > 0 ? Key.Right : Key.Left);
    }
}
