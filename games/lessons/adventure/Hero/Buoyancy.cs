namespace Brotevo;

/// <summary>
/// Water carries Kiro a little: one stroke in a second is enough to stay up, which small fingers can do. Who swims against a bank gets up
/// at it, also without a stroke: one finger can't do both.
/// </summary>
sealed class Buoyancy : Component
{
    /// <summary>Units a second, each second.</summary>
    const float Force = 19;

    const float Climbs = 6;

    KiroController kiro = null!;
    Controller2D feet = null!;

    protected override void OnFirstFrame() => (kiro, feet) = (Get<KiroController>(), Get<Controller2D>());

    protected override void OnPhysicsStep()
    {
        if (!kiro.OnSwimming) return;
        if (feet.m_collisions is { m_right: true } or { m_left: true }) kiro.m_velocity.Y = MathF.Max(kiro.m_velocity.Y, Climbs);
        else if (!kiro.m_grounded) kiro.AddForce(new Vector2(0, Force * Time.Delta));
    }
}
