using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// Walks where it is told and stops at walls; told nothing, it stands. Without a collider of its own it gets feet that fit
/// through a gap of one place. Who goes straight comes into the middle of his row and round corners by himself: small
/// thumbs seldom turn at the right moment.
/// <code>new SceneObject("Shepherd", field.PlaceOf('@'), tag: "Player") { new Stroll(() => cross.Way) { Speed = 3 }, look }</code>
/// </summary>
/// <param name="way">Asked in every frame; up to 1 long.</param>
public sealed class Stroll(Func<Vector2> way) : Component
{
    /// <summary>With more he hangs at corners.</summary>
    const float Feet = 0.36f;

    /// <summary>So far off the middle of his row he may be to turn into the one beside it.</summary>
    const float Leaning = 0.12f;

    Body body = null!;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 3;

    /// <summary>Where he was told to go in this frame.</summary>
    public Vector2 Way { get; private set; }

    /// <summary>
    /// A child sees his body, which stands in the row above his feet. So far below the middle of his row he may be and still turns up into
    /// a gap there, such as a bridge.
    /// </summary>
    public float LeansUp { get; init; } = -Leaning;

    protected override void OnCreated()
    {
        if (!Object.Components.OfType<Collider>().Any()) Object.Add(new CircleCollider(Feet));
        Object.Add(body = new Body { GravityScale = 0, Upright = true, Friction = 0 });
    }

    protected override void OnFrame()
    {
        Vector2 to = Way = way();
        body.Velocity = to * Speed;
        if (to != default && (to.X == 0 || to.Y == 0)) body.Velocity += Aside(Vector2.Normalize(to)) * Speed;
    }

    protected override void OnDisabled() => body.Velocity = Way = default;

    /// <summary>To the middle of the row; if a wall is ahead there and the row beside it is free, into that one.</summary>
    Vector2 Aside(Vector2 to)
    {
        const float Soft = 5, Most = 0.7f;
        Vector2 here = Object.WorldPosition, middle = new(MathF.Floor(here.X) + 0.5f, MathF.Floor(here.Y) + 0.5f);
        Vector2 across = new(MathF.Abs(to.Y), MathF.Abs(to.X));
        float off = Vector2.Dot(here - middle, across);
        int side = off > (to.X == 0 ? Leaning : -LeansUp) ? 1 : off < -Leaning ? -1 : 0;
        Vector2 beside = across * side;
        if (side != 0 && IsWall(middle + to) && !IsWall(middle + beside) && !IsWall(middle + beside + to)) off -= side;
        return across * Math.Clamp(-Soft * off, -Most, Most);
    }

    static bool IsWall(Vector2 place) => Colliders.At(place, LayerMask.Of(Field.Layer)) is not null;
}
