namespace Kelmo.Games.Generics;

/// <summary>
/// Shows with a hand what to do: soon after the beginning, and again whenever the child has done nothing for a while. Who
/// only taps where something must be dragged is shown it at once. For those who can't read and have closed every panel.
/// <code>new IdleHelp(() => new PointingHand(piece.WorldPosition, place.WorldPosition) { Drags = true })</code>
/// </summary>
/// <param name="hand">Does the next right thing, seen from this object; none while there is nothing to do.</param>
/// <param name="first">Seconds until the first time.</param>
/// <param name="patience">Seconds of doing nothing until every later time.</param>
public sealed class IdleHelp(Func<PointingHand?> hand, float first = 1.5f, float patience = 7) : Component
{
    const float AfterTap = 0.5f, StillATap = 12;

    SceneObject? shown;
    float idle, wait = first;

    /// <summary>Painted before it is needed.</summary>
    public Template Look { get; } = new(() => new SceneObject("Hand") { new PointingHand(default(Vector2)) });

    bool IsCovered => World.Current.Scenes.Loaded[^1] != Object.Scene;

    protected override void OnFrame()
    {
        idle = Input.AnythingHeld || IsCovered ? 0 : idle + Time.Delta;
        if (idle == 0) Hide();
        if (!IsCovered && IsTap(Input.Pointer) && hand() is { Drags: true }) wait = AfterTap;
        if (idle < wait || shown.Alive() || hand() is not PointingHand next) return;
        wait = patience;
        Object.Add(shown = new SceneObject("Hand") { next });
    }

    static bool IsTap(Pointer finger) => finger.WentUp && Vector2.Distance(finger.PressedAt, finger.ScreenPosition) < StillATap;

    void Hide()
    {
        shown?.Destroy();
        shown = null;
    }
}
