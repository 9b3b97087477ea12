namespace Kelmo.Games.OBomSamaritano;

/// <summary>Walks over the nearest animal and lets the buoy down.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (Lookout.IsAbove) hand.Press(Key.Space);
        else if (Lookout.Way is float way) hand.Press(way < 0 ? Key.Left : Key.Right);
    }
}
