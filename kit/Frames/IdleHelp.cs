namespace Kelmo.Games.Generics;

/// <summary>
/// Shows with a hand what to do: soon after the beginning, and again whenever the child has done nothing for a while. For
/// those who can't read and have closed every panel at once.
/// <code>new IdleHelp(() => new PointingHand(piece.WorldPosition, place.WorldPosition) { Drags = true })</code>
/// </summary>
/// <param name="hand">Does the next right thing, seen from this object; none while there is nothing to do.</param>
/// <param name="first">Seconds until the first time.</param>
/// <param name="patience">Seconds of doing nothing until every later time.</param>
public sealed class IdleHelp(Func<PointingHand?> hand, float first = 1.5f, float patience = 7) : Component
{
    readonly Template look = new(() => new SceneObject("Hand") { new PointingHand(default(Vector2)) });        // painted before it is needed
    SceneObject? shown;
    float idle, wait = first;

    public Template Look => look;

    bool IsCovered => World.Current.Scenes.Loaded[^1] != Object.Scene;

    protected override void OnFrame()
    {
        idle = Input.AnythingHeld || IsCovered ? 0 : idle + Time.Delta;
        if (idle == 0) Hide();
        if (idle < wait || shown.Alive() || hand() is not PointingHand next) return;
        wait = patience;
        Object.Add(shown = new SceneObject("Hand") { next });
    }

    void Hide()
    {
        shown?.Destroy();
        shown = null;
    }
}
