using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// Leads the hero to another place at once, and the view with him: from one screen to the next, into a house. The door where
/// he arrives sleeps until he has left it.
/// <code>new SceneObject("Door", field.PlaceOf('a')) { new BoxCollider(Vector2.One) { IsSolid = false }, new Doorway(to: field.PlaceOf('b')) }</code>
/// </summary>
public sealed class Doorway(Vector2 to) : Component, IContactListener
{
    const float Near = 0.8f;

    bool sleeps;

    /// <summary>He stands there now: for a view that shows one screen at a time, a sound, a map.</summary>
    public Action? OnPassed { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player" || sleeps) return;
        foreach (Doorway door in Scenes.FindAll<Doorway>())
            if (door != this && Vector2.Distance(door.Object.WorldPosition, to) < Near) door.sleeps = true;
        other.Object.WorldPosition = to;
        OnPassed?.Invoke();
        Scenes.Find<FollowCamera>()?.Jump();
    }

    public void OnContactEnd(Collider other)
    {
        if (other.Object.Tag == "Player") sleeps = false;
    }
}
