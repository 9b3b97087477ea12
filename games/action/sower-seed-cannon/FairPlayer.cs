namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Looks for the angle at which a seed comes down in the middle of the good soil.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene != "Level1" || GameController.Found?.IsReady != true) return;
        CannonMovement cannon = GameController.instance.m_cannonScript;
        if (cannon.BestAngle() is not float degrees) return;
        Vector2 place = Camera.ToScreen(cannon.Object.WorldPosition + 3 * (cannon.Muzzle(degrees) - cannon.Object.WorldPosition));
        hand.Drag(place - new Vector2(30, 40), place);
        hand.Tap("Lever");
    }
}
