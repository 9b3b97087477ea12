namespace Kelmo.Games.GreetingCards;

/// <summary>
/// Two fingers make the selected thing larger or smaller and turn it. With a mouse the right button holds the second
/// finger, and the wheel does what fingers do that are spread.
/// </summary>
public abstract class CardResizer : Component
{
    const float PerUnit = 0.0015f;                                    // growth for each unit that the fingers part

    const float NotchUnits = 40;

    /// <summary>A smaller thing can hardly be found again, and below 0 it would stand on its head.</summary>
    const float Smallest = 0.3f;

    protected override void OnFrame()
    {
        if (CardMaking.Live is not CardMaking maker) return;
        SceneObject? item = maker.selectedDrawing.Alive() ? maker.selectedDrawing.Object : null;
        Pointer[] fingers = [.. Input.Touches.Where(finger => finger.IsDown)];
        if (fingers.Length == 0 && maker.state == STATE.REDIMENSIONANDO) maker.state = STATE.ESPERANDO;
        if (Input.Wheel != 0 && maker.state != STATE.PAUSADO && item is not null) Grow(item, Input.Wheel * NotchUnits * PerUnit);
        if (fingers.Length != 2) return;
        maker.state = STATE.REDIMENSIONANDO;
        if (item is null) return;
        Vector2 now = fingers[0].ScreenPosition - fingers[1].ScreenPosition, before = now - fingers[0].Moved + fingers[1].Moved;
        Grow(item, (now.Length() - before.Length()) * PerUnit);
        item.Angle += Smooth.Turn(Direction(before), Direction(now));
    }

    static void Grow(SceneObject item, float by) => item.Scale = Vector2.Max(item.Scale + new Vector2(by), new Vector2(Smallest));

    static float Direction(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
}
