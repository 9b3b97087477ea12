using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// Moves a hero by a way and stops him flush at whatever is in it: <c>m_controller.Move(velocity * Time.Delta)</c>, then
/// <c>m_controller.m_collisions.m_below</c> says whether he stands. A slope is a wall or a floor where a ray meets it.
/// </summary>
public class Controller2D : RaycastController
{
    /// <summary>On which sides the last move met something.</summary>
    public CollisionInfo m_collisions;

    /// <summary>What he stands on, or stood on last.</summary>
    public Collider? m_ground;

    /// <summary>Where he would be lost, though there is ground below: in deep water.</summary>
    public Func<Vector2, bool> m_shuns = _ => false;

    /// <summary>He is in the air from a jump. Else he stands, or falls from where he has run over an edge.</summary>
    bool hasJumped;

    bool isBack;

    public struct CollisionInfo
    {
        public bool m_above, m_below, m_left, m_right;

        public void Reset() => this = default;
    }

    /// <summary>In this frame he has stopped before an edge or a danger, though somebody holds the arrow.</summary>
    public bool HasStoppedByHimself { get; private set; }

    public BoxCollider GetCollider() => m_collider;

    /// <summary>What he sees on one side, -1 or 1.</summary>
    public Jumper Ahead(float side) => new(m_collider, side, m_layerMask) { Shuns = m_shuns };

    /// <summary>Out of the water, to where he stood: until he jumps, no key leads him into it again.</summary>
    public void BringBack(Vector2 place) => (Object.WorldPosition, isBack) = (place, true);

    public void Move(Vector2 velocity)
    {
        UpdateRaycast();
        hasJumped = velocity.Y > 0 || (hasJumped && !m_collisions.m_below);
        isBack &= velocity.Y <= 0;
        m_collisions.Reset();
        HasStoppedByHimself = false;
        if (velocity.X != 0) HorizontalCollisions(ref velocity);
        if (velocity.X != 0 && !hasJumped) StopByHimself(ref velocity);
        if (velocity.Y != 0) VerticalCollisions(ref velocity);
        Object.Position += velocity;
    }

    /// <summary>Some scenery lets a hero through from the side.</summary>
    protected virtual bool BlocksSideways(Collider it) => true;

    void HorizontalCollisions(ref Vector2 velocity)
    {
        float side = velocity.X < 0 ? -1 : 1, length = MathF.Abs(velocity.X) + m_skinWidth;
        for (int i = 0; i < m_hRays; i++)
        {
            if (RayAside(i, side, length, m_layerMask) is not Hit hit || !BlocksSideways(hit.Collider)) continue;
            velocity.X = (hit.Distance - m_skinWidth) * side;
            length = hit.Distance;
            m_collisions.m_left = side < 0;
            m_collisions.m_right = side > 0;
        }
    }

    /// <summary>Keys lead him everywhere, since with them one can jump at any moment. Who lets go of them only slides, and means to stand.</summary>
    bool IsLedByKeys => !isBack && !Input.IsByFinger && Input.Horizontal != 0;

    /// <summary>
    /// For who has only a mouse an edge and a danger are like a wall: a jump leads on from there. One finger can't hold an arrow and jump, and
    /// would lead him into the same water again and again.
    /// </summary>
    void StopByHimself(ref Vector2 velocity)
    {
        float side = MathF.Sign(velocity.X);
        if (IsLedByKeys || !Ahead(side).IsAtBrink) return;
        velocity.X = 0;
        HasStoppedByHimself = true;
        m_collisions.m_left = side < 0;
        m_collisions.m_right = side > 0;
    }

    /// <summary>From where the box will be after its step aside.</summary>
    void VerticalCollisions(ref Vector2 velocity)
    {
        float side = velocity.Y < 0 ? -1 : 1, length = MathF.Abs(velocity.Y) + m_skinWidth;
        for (int i = 0; i < m_vRays; i++)
        {
            if (RayUpright(i, side, length, m_layerMask, ahead: velocity.X) is not Hit hit) continue;
            velocity.Y = (hit.Distance - m_skinWidth) * side;
            length = hit.Distance;
            m_collisions.m_below = side < 0;
            if (side < 0) m_ground = hit.Collider;
            m_collisions.m_above = side > 0;
        }
    }
}
