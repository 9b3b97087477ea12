namespace Settings;

/// <summary>Sizes the camera so that a scene is always seen in its whole width.</summary>
public sealed class ResolutionFix : Component
{
    /// <summary>In units of the world.</summary>
    public float sceneWidth = 10;

    /// <summary>Half the height of what is seen then.</summary>
    public float MaxOrtoSize { get; private set; } = 5;

    /// <summary>Units of the screen, in which all is drawn, for each unit of this world.</summary>
    public float UnitsOfScreen => Camera.ScreenSize.X / sceneWidth;

    public void Fix() => Camera.HalfHeight = MaxOrtoSize = sceneWidth / Camera.ScreenSize.X * 0.5f * Camera.ScreenSize.Y;
}
