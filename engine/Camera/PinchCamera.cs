namespace Engine;

/// <summary>
/// Lets the child look around in a large picture: one finger moves it, two fingers or the wheel make it larger and smaller,
/// and what lies under them stays there. Pieces of the interface keep their taps.
/// </summary>
public sealed class PinchCamera(Area picture, float leastHalfHeight, float mostHalfHeight) : Component
{
    const float WheelStep = 1.15f;

    /// <summary>Told when the size has changed.</summary>
    public Action? OnZoom { get; set; }

    /// <summary>The picture goes with a finger that has left its place, so this is no tap.</summary>
    public bool IsMoving { get; private set; }

    /// <summary>Shows the picture so many times larger; a point of the screen keeps what lies there.</summary>
    public void Zoom(float times, Vector2 around = default)
    {
        Vector2 point = Camera.ToWorld(around);
        float size = Math.Clamp(Camera.HalfHeight / times, leastHalfHeight, mostHalfHeight);
        if (size == Camera.HalfHeight) return;
        Camera.HalfHeight = size;
        Move(point - Camera.ToWorld(around));
        OnZoom?.Invoke();
    }

    /// <summary>Moves the view over the picture, up to its edges.</summary>
    public void Move(Vector2 way) => Camera.Position = picture.Hold(Camera.Position + way, Camera.ScreenSize / Camera.Zoom);

    protected override void OnFirstFrame()
    {
        World.Current.Camera.PaintInSteps();
        Move(default);
    }

    protected override void OnFrame()
    {
        if (Input.Wheel != 0 && !Input.Pointer.IsOverInterface) Zoom(MathF.Pow(WheelStep, Input.Wheel), Input.Pointer.ScreenPosition);
        IReadOnlyList<Pointer> fingers = Input.Touches;
        if (fingers.Count == 0) IsMoving = false;
        if (fingers.Count is not (1 or 2) || fingers[0].IsOverInterface) return;
        Pointer first = fingers[0], second = fingers[^1];
        Vector2 middle = (first.ScreenPosition + second.ScreenPosition) / 2, moved = (first.Moved + second.Moved) / 2;
        Move(-moved / Camera.Zoom);
        Vector2 apart = first.ScreenPosition - second.ScreenPosition, before = apart - first.Moved + second.Moved;
        if (before.Length() > 1) Zoom(apart.Length() / before.Length(), middle);
        IsMoving |= moved != default;
    }
}
