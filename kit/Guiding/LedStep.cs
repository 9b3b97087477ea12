namespace Kelmo.Games.Generics;

/// <summary>
/// Takes somebody just so far as a hand has shown, for who presses the arrow on which it lies. Any other arrow does what it always does.
/// </summary>
/// <param name="followed">The step that was shown, while the child presses the arrow for it.</param>
/// <param name="goes">Done in every frame for who lets go too soon.</param>
sealed class LedStep(SteerCross cross, Func<Vector2> followed, Func<SceneObject?> walker, Action<Vector2>? goes) : Component
{
    SceneObject? who;
    Vector2 goal, side;
    bool wasHeld;

    protected override void OnFrame()
    {
        bool isHeld = cross.Way != default;
        if (walker() is var now && now != who) (who, side) = (now, default);        // in another level, or back at the start
        if (who is null) return;
        if (isHeld && !wasHeld) (side, goal) = followed() is var step && step != default ? (ShownWay.SideOf(step), who.WorldPosition + step) : default;
        wasHeld = isHeld;
        if (side == default) return;
        bool isThere = Vector2.Dot(goal - who.WorldPosition, side) <= 0;
        if (isThere && isHeld) cross.LetGo();
        else if (!isThere && !isHeld) goes?.Invoke(side);
        if (isThere) side = default;
    }
}
