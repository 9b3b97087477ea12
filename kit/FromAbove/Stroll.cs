using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// Walks where it is told and stops at walls; told nothing, it stands. Without a collider of its own it gets feet that fit
/// through a gap of one place.
/// <code>new SceneObject("Shepherd", map.PlaceOf('@'), tag: "Player") { new Stroll(() => cross.Way) { Speed = 3 }, look }</code>
/// </summary>
/// <param name="way">Asked in every frame; up to 1 long.</param>
public sealed class Stroll(Func<Vector2> way) : Component
{
    /// <summary>With more he hangs at corners.</summary>
    const float Feet = 0.36f;

    Body body = null!;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 3;

    protected override void OnCreated()
    {
        if (!Object.Components.OfType<Collider>().Any()) Object.Add(new CircleCollider(Feet));
        Object.Add(body = new Body { GravityScale = 0, Upright = true, Friction = 0 });
    }

    protected override void OnFrame() => body.Velocity = way() * Speed;

    protected override void OnDisabled() => body.Velocity = default;
}
