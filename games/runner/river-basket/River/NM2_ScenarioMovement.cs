namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>A layer of the river: goes along with a part of the camera's way, and never ends, since it jumps ahead by its own height.</summary>
public sealed class NM2_ScenarioMovement : Component
{
    public required float textureUnitSizeY;

    /// <summary>0 lies on the ground, 1 goes with the camera like the sky.</summary>
    public Vector2 parallaxEffectMultiplier;

    Vector2 lastCameraPosition;

    protected override void OnEnabled()
    {
        lastCameraPosition = Camera.Position;
        World.Current.Camera.Settled += Follow;
    }

    protected override void OnDisabled() => World.Current.Camera.Settled -= Follow;

    /// <summary>After everything else in the frame, else the layer trembles.</summary>
    void Follow()
    {
        float ahead = Camera.Position.Y - Object.Y;
        if (MathF.Abs(ahead) >= textureUnitSizeY) Object.Y = Camera.Position.Y - ahead % textureUnitSizeY;
        Object.WorldPosition += (Camera.Position - lastCameraPosition) * parallaxEffectMultiplier;
        lastCameraPosition = Camera.Position;
    }
}
