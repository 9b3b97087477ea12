using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>What a hero would step on next, for whoever advises him: nobody is sent into the sea, nor down from what carries him over it.</summary>
sealed class StepAhead(Func<Controller2D?> hero)
{
    const float Step = 1.2f, Rise = 2, Depth = 12;

    /// <summary>Where a jump comes down, seen from him.</summary>
    static readonly float[] jumps = [2.6f, 3.8f];

    /// <summary>One step to the right there is nothing below.</summary>
    public bool IsDeep => hero() is Controller2D it && !HasGround(it, Step);

    /// <summary>Something that bears him is near enough for a jump, perhaps only for now.</summary>
    public bool CanLand => hero() is Controller2D it && jumps.Any(far => HasGround(it, far));

    static bool HasGround(Controller2D it, float far) =>
        Colliders.Ray(it.Object.WorldPosition + new Vector2(far, Rise), -Vector2.UnitY, Depth, it.m_layerMask, startInside: true) is not null;
}
