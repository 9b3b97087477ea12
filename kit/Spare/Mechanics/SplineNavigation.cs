using Engine.Physics;

namespace Dravon.Mekto.Mechanics;

/// <summary>Moves its body along a way, as fast as the game pushes; a push lasts until another one takes it back.</summary>
public sealed class SplineNavigation : Component
{
    public required SplineContainer splineContainer;

    /// <summary>How much of the way is done, from 0 to 1.</summary>
    public float percentage;

    public float speedMultiplier = 1;

    /// <summary>Units a second; below 0 it goes back.</summary>
    public float incrementForce;

    public void IncrementInput(float amount) => incrementForce += amount;

    protected override void OnPhysicsStep()
    {
        percentage = Math.Clamp(percentage + incrementForce * speedMultiplier * Clock.PhysicsSeconds / splineContainer.Length, 0, 1);
        Get<Body>().MoveTo(splineContainer.EvaluatePosition(percentage));
    }
}
