namespace Brotevo;

/// <summary>Water carries Kiro a little: one stroke in a second is enough to stay up, which small fingers can do.</summary>
sealed class Buoyancy : Component
{
    /// <summary>Units a second, each second.</summary>
    const float Force = 19;

    KiroController kiro = null!;

    protected override void OnFirstFrame() => kiro = Get<KiroController>();

    protected override void OnPhysicsStep()
    {
        if (kiro is { OnSwimming: true, m_grounded: false }) kiro.AddForce(new Vector2(0, Force * Time.Delta));
    }
}
