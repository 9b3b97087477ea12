namespace Kelmo.Utils;

/// <summary>Fixes the shape of the screen for the scene that it stands in, from here on: make it before what asks how large the screen is.</summary>
public sealed class SceneOrientation : Component
{
    public SceneOrientation() => screenOrientation = ScreenOrientation.LandscapeLeft;

    public ScreenOrientation screenOrientation
    {
        get;
        set => ScreenShape.TurnNow(field = value);
    }
}
