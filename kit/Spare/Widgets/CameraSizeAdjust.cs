namespace Dravon.UI;

/// <summary>Shows more of the world on a narrow screen, so that its width stays in sight.</summary>
public sealed class CameraSizeAdjust : Component
{
    /// <summary>Half the height that is seen on a square screen, and its limits.</summary>
    public float baseSize = 5, minSize = 2, maxSize = 8;

    protected override void OnFrame() =>
        Camera.HalfHeight = Math.Clamp(baseSize / (Camera.ScreenSize.X / Camera.ScreenSize.Y), minSize, maxSize);
}
