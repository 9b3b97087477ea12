/*
 * Keeps the finger's path over the pane for 2.2 seconds and hands it to the fog as a tube 84 wide,
 * or null when fewer than two points are left.
 */
using SkiaSharp;

namespace Kelmo.Games.AcerteAsCores;

/// <summary>Whoever goes over the foggy glass with a finger sees who is outside; soon it is misty again.</summary>
sealed class Wiping(Fog fog) : Component
{
    const float Width = 84, Seconds = 2.2f, Step = 14;

    readonly List<(SKPoint At, double When)> trace = [];

    protected override void OnFrame()
    {
        int before = trace.Count;
        trace.RemoveAll(it => Time.Now - it.When > Seconds);
        Pointer finger = Input.Pointer;
        Vector2 at = finger.Position - Window.Middle, from = Camera.ToWorld(finger.PressedAt) - Window.Middle;
        var point = new SKPoint(at.X, -at.Y);
        // The press must have begun on the pane too, so a picture dragged up from the sill wipes
        // nothing.
        bool wipes = finger.IsDown && Time.Scale > 0 && Window.Pane.Contains(from.X, -from.Y) && Window.Pane.Contains(point.X, point.Y);
        // A new point needs more than 14 units of way; the fog is traced anew only when a point
        // came or went.
        if (wipes && (trace.Count == 0 || SKPoint.Distance(trace[^1].At, point) > Step)) trace.Add((point, Time.Now));
        else if (trace.Count == before) return;
        fog.Trace(trace.Count < 2 ? null : Shape.Tube(Shape.Curve([.. trace.SelectMany(it => new[] { it.At.X, it.At.Y })]), Width));
    }
}
