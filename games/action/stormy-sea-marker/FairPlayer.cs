namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Taps as soon as the marker lies on Jesus.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.CanTap("Stop") && JAA2_GameController.Found is { m_allowClicking: true, Stopped.Name: JAA2_GameController.JesusImage }) hand.Press(Key.Space);
    }
}
