namespace MuralhasDeJerico2;

/// <summary>Turns early enough to slide into the inner half of the next road, and keeps away from the outer wall.</summary>
sealed class FairPlayer : IFairPlayer
{
    const float Slide = 1.55f, Inner = 1.3f, TooFarOut = 1.9f;

    static readonly Area city = new(new(6), new(24, 14));

    public void Play(IHand hand)
    {
        if (hand.Scene != "Gameplay" || !hand.CanTap("Cross") || Scenes.Find<MJ2_CarController>() is not MJ2_CarController car || Scenes.Find<MJ2_TutorialManager>() is { IsDone: false }) return;
        Vector2 next = Next(car, hand.Late);
        if (next != car.sideToMove || !Scenes.Find<MJ2_GameManager>()!.shouldStartTimer) hand.Press(next.X > 0 ? Key.Right : next.X < 0 ? Key.Left : next.Y > 0 ? Key.Up : Key.Down);
    }

    static Vector2 Next(MJ2_CarController car, float late)
    {
        Vector2 at = car.Object.WorldPosition + car.Velocity * late;
        float turn = Inner - Slide;
        (Vector2 Along, Vector2 Inward, float In) road =
            at.Y >= city.Most.Y + turn && at.X < city.Most.X + turn ? (Vector2.UnitX, -Vector2.UnitY, at.Y - city.Most.Y)
            : at.X >= city.Most.X + turn && at.Y > city.Least.Y - turn ? (-Vector2.UnitY, -Vector2.UnitX, at.X - city.Most.X)
            : at.Y <= city.Least.Y - turn && at.X > city.Least.X - turn ? (-Vector2.UnitX, Vector2.UnitY, city.Least.Y - at.Y)
            : (Vector2.UnitY, Vector2.UnitX, city.Least.X - at.X);
        return 4 - road.In < TooFarOut ? road.Inward : road.Along;
    }
}
