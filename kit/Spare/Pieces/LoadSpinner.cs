namespace Kelmo.UI;

/// <summary>Turns its object for ever: something is being fetched.</summary>
public sealed class LoadSpinner : Component
{
    /// <summary>Degrees a second; below 0 it turns like a clock.</summary>
    public float speed = -180;

    protected override void OnFrame() => Object.Angle += speed * Time.Delta;
}
