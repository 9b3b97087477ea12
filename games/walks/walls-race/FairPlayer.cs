namespace MuralhasDeJerico2;

/// <summary>Turns early enough to slide into the inner half of the next road, and keeps away from the outer wall.</summary>
sealed class FairPlayer : IFairPlayer
{
    public void Play(IHand hand)
    {
        if (hand.Scene != "Gameplay" || !hand.CanTap("Cross") || Scenes.Find<MJ2_TutorialManager>() is { IsDone: false }) return;
        if (Scenes.Find<MJ2_CarController>() is not MJ2_CarController car) return;
        Vector2 next = Road.Next(car, hand.Late);
        if (next == car.sideToMove && Scenes.Find<MJ2_GameManager>()!.shouldStartTimer) return;
        hand.Press(next.X > 0 ? Key.Right : next.X < 0 ? Key.Left : next.Y > 0 ? Key.Up : Key.Down);
    }
}
