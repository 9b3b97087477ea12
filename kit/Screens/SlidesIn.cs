namespace Kelmo.Games.Generics;

/// <summary>
/// Comes into view from beyond the edge as soon as it is shown: for clocks, hearts and buttons when the play begins.
/// <code>new SceneObject("Cut", Place.Bottom(118)) { new SlidesIn(new(0, -300), delay: 1), button }</code>
/// </summary>
/// <param name="from">Where it comes from, seen from its place. There it can be touched at once.</param>
public sealed class SlidesIn(Vector2 from, float delay = 0, float seconds = 1) : Component
{
    protected override void OnEnabled()
    {
        Object.Nudge = from;
        Object.Change(1, 0, seconds, part => Object.Nudge = from * part, Ease.OutBack).After(delay);
    }
}
