namespace Kelmo.Utils;

/// <summary>Fixes the shape of the screen for the scene that it stands in.</summary>
public sealed class SceneOrientation : Component
{
    public ScreenOrientation screenOrientation = ScreenOrientation.LandscapeLeft;

    protected override void OnCreated() => ScreenShape.TurnNow(screenOrientation);
}
