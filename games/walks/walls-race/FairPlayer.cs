namespace MuralhasDeJerico2;

/// <summary>Turns early enough to slide into the inner half of the next road, and keeps away from the outer wall.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Slide = 1.55f, Inner = 1.3f, TooFarOut = 1.9f;

    public void Play(IHand hand)
    {
        if (hand.Scene != "Gameplay" || !hand.CanTap("Cross") || Scenes.Find<MJ2_TutorialManager>() is { IsDone: false }) return;
        if (Scenes.Find<MJ2_CarController>() is not MJ2_CarController car) return;
        Vector2 next = Next(car, hand.Late);
        if (next == car.sideToMove && Scenes.Find<MJ2_GameManager>()!.shouldStartTimer) return;
        hand.Press(next.X > 0 ? Key.Right : next.X < 0 ? Key.Left : next.Y > 0 ? Key.Up : Key.Down);
    }

    static Vector2 Next(MJ2_CarController car, float late)
    {
        Vector2 at = car.Object.WorldPosition + car.Velocity * late;
        var road = Road.At(at, turnsAt: Inner - Slide);
        return 4 - road.In < TooFarOut ? road.Inward : road.Along;
    }
}
