namespace Kelmo.Games.GraoMostarda2;

/// <summary>Fetches the bird on his log, goes to where the next log hangs above him, and holds the button until the flower is as high.</summary>
sealed class FairPlayer : IFairPlayer
{
    static readonly float[] holds = [0, 0.4f, 1.5f, 2.6f];

    public void Play(IHand hand)
    {
        if (hand.CanTap("Go")) hand.Tap("Go");
        else if (Lookout.Way is not 0 and float way) hand.Keep(way < 0 ? Key.Left : Key.Right);
        else
        {
            hand.Keep();
            if (Lookout.Leaves is > 0 and int leaves && Lookout.IsCaught(holds[leaves])) hand.Press(Key.Space, holds[leaves]);
        }
    }
}
