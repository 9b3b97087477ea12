using Drawing.Tools;

namespace Kelmo.Games.DrawingAdvanced;

/// <summary>
/// For who has neither a second finger nor a wheel: with the magnifying glass in the hand, a tap brings the wall nearer there, and the
/// next one shows it whole again.
/// </summary>
sealed class GlassTap(CameraZoom zoom) : Component
{
    const float Nearer = 0.5f, Whole = 0.97f, StillATap = 40, PerSecond = 9;

    (float HalfHeight, Vector2 Middle)? goal;

    /// <summary>No other finger was there since this one came down: two of them bring the wall nearer themselves.</summary>
    bool isAlone;

    protected override void OnFrame()
    {
        Pointer finger = Input.Pointer;
        if (!zoom.isSelected || finger.WentDown || Input.Wheel != 0) goal = null;
        isAlone = Input.Touches.Count < 2 && (isAlone || finger.WentDown);
        if (!zoom.isSelected) return;
        if (finger.WentUp && isAlone && !finger.IsOverInterface && Vector2.Distance(finger.PressedAt, finger.ScreenPosition) < StillATap)
            goal = Camera.HalfHeight > zoom.zoomOutMax * Whole ? (zoom.zoomOutMax * Nearer, finger.Position) : (zoom.zoomOutMax, default);
        if (goal is not var (halfHeight, middle)) return;
        Camera.HalfHeight = Smooth.Approach(Camera.HalfHeight, halfHeight, PerSecond);
        Camera.Position = zoom.ClampCamera(Smooth.Approach(Camera.Position, middle, PerSecond));
    }
}
