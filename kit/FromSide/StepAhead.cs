using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>What a hero would step on next, for whoever advises him: nobody is sent into the sea, nor down from what carries him over it.</summary>
sealed class StepAhead(Func<Controller2D?> hero)
{
    const float Close = 0.5f;

    /// <summary>Somebody holds the arrow, and he doesn't get on: at a wall, or where he stops by himself.</summary>
    public bool IsAtWall => hero()?.m_collisions is { m_right: true, m_below: true };

    /// <summary>He can run on, to the edge or to what would hurt him.</summary>
    public bool IsFree => hero() is Controller2D it && !IsAtWall && !it.Ahead(1).IsAtBrink;

    /// <summary>A jump leads on: over a danger, onto a wall, or over a gap beyond which something bears him, perhaps only for now.</summary>
    public bool NeedsJump => hero() is { m_collisions.m_below: true } it
        && (IsAtWall || it.Ahead(1) is { IsBeforeDanger: true } or { NextWall.Distance: < Close } or { IsAtEdge: true, ReachesBank: true });

    /// <summary>What bears him goes away from under him, or fades.</summary>
    public bool IsOnItsWay => hero() is { m_collisions.m_below: true } it
        && Colliders.Ray(it.Object.WorldPosition + new Vector2(0, 0.2f), -Vector2.UnitY, 0.6f, it.m_layerMask) is Hit ground
        && (ground.Collider.Object.Find<PlatformerController>() is not null || it.Object.Find<FallRescue>()?.IsFirm(ground.Collider) == false);
}
