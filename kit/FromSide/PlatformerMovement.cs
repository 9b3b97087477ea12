using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// How the heroes of platform games run and jump: with a little weight, and exactly as high as told. What a game adds
/// stands between the steps:
/// <code>
/// protected override void OnFrame()
/// {
///     StopFalling();
///     if (JumpIfAsked()) Play(m_jumping);
///     else if (m_controller.m_collisions.m_below) m_grounded = true;
///     Advance();
///     m_input = default;                            // who holds a button says so in every frame
/// }
/// </code>
/// </summary>
public abstract class PlatformerMovement : Component
{
    /// <summary>Units a second.</summary>
    public float m_speed = 8;

    /// <summary>In units and seconds; they give the force of the jump and of what pulls down again.</summary>
    public float m_jumpHeight = 4, m_timeToJumpApex = 0.4f;

    /// <summary>About so many seconds pass until a new direction is taken.</summary>
    public float m_accelerationTimeAirBorne = 0.2f, m_accelerationTimeGrounded = 0.1f;

    /// <summary>False from the wish to jump until the jump, which is the next frame.</summary>
    public bool m_canJump = true;

    /// <summary>There was ground since the last jump, so there may be another one.</summary>
    public bool m_grounded;

    public Controller2D m_controller = null!;

    public Vector2 m_velocity, m_input;

    public float m_gravity, m_jumpForce, m_velXSmoothing;

    float groundAt;

    public Vector2 GetInputs() => m_input;

    public bool GetGrounded() => m_grounded;

    /// <summary>False asks for a jump. Without ground since the last one nothing happens.</summary>
    public virtual void JumpMovement(bool shouldJump)
    {
        if (m_canJump && m_grounded) m_canJump = m_grounded = shouldJump;
    }

    protected override void OnFirstFrame()
    {
        m_controller = Get<Controller2D>();
        m_gravity = -2 * m_jumpHeight / (m_timeToJumpApex * m_timeToJumpApex);
        m_jumpForce = m_timeToJumpApex * MathF.Abs(m_gravity);
    }

    /// <summary>On the ground, or with the head at a ceiling.</summary>
    protected void StopFalling()
    {
        if (m_controller.m_collisions is { m_above: true } or { m_below: true }) m_velocity.Y = 0;
    }

    protected bool JumpIfAsked()
    {
        if (m_canJump) return false;
        m_canJump = true;
        m_velocity.Y = m_jumpForce;
        return true;
    }

    /// <summary>Where the child steers and gravity pulls, as far as there is room.</summary>
    protected void Advance()
    {
        float seconds = m_controller.m_collisions.m_below ? m_accelerationTimeGrounded : m_accelerationTimeAirBorne;
        m_velocity.X = Smooth.Damp(m_velocity.X, m_input.X * m_speed, ref m_velXSmoothing, seconds);
        m_velocity.Y += m_gravity * Time.Delta;
        m_controller.Move(m_velocity * Time.Delta + new Vector2(Along(), 0));
        if (m_controller.HasStoppedByHimself) m_velocity.X = m_velXSmoothing = 0;      // else a jump right after it would carry him over the edge
    }

    /// <summary>Who hops on a raft comes down on it again: while he is above it and nobody steers, he goes its way.</summary>
    float Along()
    {
        if (m_controller.m_ground is not Collider ground || !ground.Object.Alive()) return 0;
        Area bounds = ground.Bounds;
        float way = bounds.Middle.X - groundAt, x = Object.WorldPosition.X;
        groundAt = bounds.Middle.X;
        return m_controller.m_collisions.m_below || m_input.X != 0 || x < bounds.Least.X || x > bounds.Most.X ? 0 : way;
    }
}
