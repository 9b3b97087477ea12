namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>A layer of the river that never ends, since it jumps ahead by its own height.</summary>
public sealed class NM2_ScenarioMovement : Component
{
    /// <summary>How much of the camera's way the layer goes along: 0 lies on the ground, 1 hangs before the camera.</summary>
    public Vector2 parallaxEffectMultiplier;

    public required float textureUnitSizeY;

    Vector2 lastCameraPosition;

    protected override void OnFirstFrame() => lastCameraPosition = Camera.Position;

    protected override void OnPhysicsStep()
    {
        float ahead = Camera.Position.Y - Object.Y;
        if (MathF.Abs(ahead) >= textureUnitSizeY) Object.Y = Camera.Position.Y - ahead % textureUnitSizeY;
        Object.Position += (Camera.Position - lastCameraPosition) * parallaxEffectMultiplier;
        lastCameraPosition = Camera.Position;
    }
}
