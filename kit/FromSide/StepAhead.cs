using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>What a hero would step on next, for whoever advises him: nobody is sent into the sea, nor down from what carries him over it.</summary>
sealed class StepAhead(Func<Controller2D?> hero)
{
    const float Step = 1.2f, Rise = 2, Depth = 12, Close = 0.5f;

    /// <summary>One step to the right there is nothing below.</summary>
    public bool IsDeep => hero() is Controller2D it && !HasGround(it);

    /// <summary>Something would hurt who runs on.</summary>
    public bool IsDangerous => hero() is Controller2D it && Ahead(it).IsBeforeDanger;

    /// <summary>A jump leads on: over a danger, onto a wall, or over a gap beyond which something bears him, perhaps only for now.</summary>
    public bool NeedsJump => hero() is { m_collisions.m_below: true } it
        && (IsDangerous || Ahead(it).NextWall is { Distance: < Close } || (IsDeep && Ahead(it).ReachesBank));

    /// <summary>What bears him goes away from under him, or fades.</summary>
    public bool IsOnItsWay => hero() is { m_collisions.m_below: true } it
        && Colliders.Ray(it.Object.WorldPosition + new Vector2(0, 0.2f), -Vector2.UnitY, 0.6f, it.m_layerMask) is Hit ground
        && (ground.Collider.Object.Find<PlatformerController>() is not null || it.Object.Find<FallRescue>()?.IsFirm(ground.Collider) == false);

    static Jumper Ahead(Controller2D it) => new(it.GetCollider(), 1, it.m_layerMask);

    static bool HasGround(Controller2D it) =>
        Colliders.Ray(it.Object.WorldPosition + new Vector2(Step, Rise), -Vector2.UnitY, Depth, it.m_layerMask, startInside: true) is not null;
}
