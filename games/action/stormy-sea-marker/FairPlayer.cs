namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>Taps as soon as the marker lies on Jesus.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (JAA2_GameController.Found is { IsOnJesus: true } && hand.CanTap("Stop")) hand.Press(Key.Space);
    }
}
