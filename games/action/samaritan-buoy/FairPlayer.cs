namespace Kelmo.Games.OBomSamaritano;

/// <summary>Walks over the nearest animal and lets the buoy down.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (HUDController.Found is not { m_canTouch: true } || Lookout.Way is not float way) return;
        if (MathF.Abs(way) > Lookout.Near) hand.Press(way < 0 ? Key.Left : Key.Right);
        else hand.Press(Key.Space);
    }
}
