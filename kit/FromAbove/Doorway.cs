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

    /// <summary>Who has come out of it and is still there.</summary>
    SceneObject? guest;

    /// <summary>He stands there now: for a view that shows one screen at a time, a sound, a map.</summary>
    public Action? OnPassed { get; init; }

    public void OnContactBegin(Collider other)
    {
        if (other.Object.Tag != "Player" || guest is not null) return;
        foreach (Doorway door in Scenes.FindAll<Doorway>())
            if (door != this && Vector2.Distance(door.Object.WorldPosition, to) < Near) door.guest = other.Object;
        other.Object.WorldPosition = to;
        OnPassed?.Invoke();
        Scenes.Find<FollowCamera>()?.Jump();
    }

    public void OnContactEnd(Collider other)
    {
        if (other.Object == guest) guest = null;
    }

    /// <summary>Who runs may be gone before he has touched it.</summary>
    protected override void OnFrame()
    {
        if (guest is not null && Vector2.Distance(guest.WorldPosition, Object.WorldPosition) > Near) guest = null;
    }
}
