namespace Brotevo;

/// <summary>Turns as something else goes round.</summary>
public sealed class RotateSprite : Component
{
    public required Oscilate Oscilate;

    /// <summary>Degrees.</summary>
    public float AngleOffset;

    protected override void OnAfterFrame() => Object.Angle = float.RadiansToDegrees(Oscilate.Angle) + AngleOffset;
}
