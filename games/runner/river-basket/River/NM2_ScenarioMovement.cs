namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>A layer of the river that never ends, since it jumps ahead by its own height.</summary>
public sealed class NM2_ScenarioMovement : CameraParallax
{
    public required float textureUnitSizeY;

    protected override void Follow()
    {
        float ahead = Camera.Position.Y - Object.Y;
        if (MathF.Abs(ahead) >= textureUnitSizeY) Object.Y = Camera.Position.Y - ahead % textureUnitSizeY;
        base.Follow();
    }
}
