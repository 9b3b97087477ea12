namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Looks for the angle at which a seed comes down in the middle of the good soil.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene != "Level1" || GameController.Found?.IsReady != true) return;
        CannonMovement cannon = GameController.instance.m_cannonScript;
        if (BestAngle(cannon) is not float degrees) return;
        Vector2 place = Camera.ToScreen(cannon.Object.WorldPosition + 3 * (cannon.Muzzle(degrees) - cannon.Object.WorldPosition));
        hand.Drag(place - new Vector2(30, 40), place);
        hand.Tap("Lever");
    }

    /// <summary>In the middle of the widest range that hits.</summary>
    public static float? BestAngle(CannonMovement cannon)
    {
        int best = 0, run = 0;
        float? middle = null;
        for (float degrees = CannonMovement.Flattest; degrees <= CannonMovement.Steepest; degrees++)
        {
            run = Flight.Ends(cannon.Muzzle(degrees), degrees) == Farm.GoodSoil ? run + 1 : 0;
            if (run > best) (best, middle) = (run, degrees - (run - 1) / 2f);
        }
        return middle;
    }
}
