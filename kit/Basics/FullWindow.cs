namespace Kelmo;

/// <summary>
/// For the shell's own screens. They are asked for upright, since a telephone can be turned; a window can't, so where it is wider
/// than high they fill it. Make it first in the scene, before what asks how large the screen is. When the window has got another
/// shape, the screen is opened once more.
/// </summary>
public sealed class FullWindow : Component
{
    /// <summary>Who pulls at the window's edge is still at it.</summary>
    const float Calm = 0.3f;

    float age;
    Vector2 last;

    /// <param name="always">Fills the window even if the screen was asked for lying on its side.</param>
    public FullWindow(bool always = false)
    {
        if (always || ScreenShape.Orientation is ScreenOrientation.Portrait) World.Current.Camera.Fill(ScreenShape.InWindow(World.Current.Camera.Window));
    }

    /// <summary>Something would be lost: a form is being filled in. While somebody writes, or a message is open, the screen stays in any case.</summary>
    public Func<bool> IsBusy { get; init; } = () => false;

    /// <summary>Opens the same screen, for who has more to keep than its name.</summary>
    public Action Reopen { get; init; } = () => Scenes.Reload();

    /// <summary>Whether the screen has the window's shape, but for a few pixels.</summary>
    static bool Fits(Vector2 window) => Vector2.Distance(ScreenShape.InWindow(window), Camera.ScreenSize) < 4;

    protected override void OnFrame()
    {
        Vector2 window = World.Current.Camera.Window;
        age = window == last ? age + Time.RealDelta : 0;
        last = window;
        SceneKeeper scenes = World.Current.Scenes;
        bool isFree = World.Current.Input.Writer is null && scenes.Loaded[^1] == Object.Scene && !scenes.IsLeaving && !IsBusy();
        if (age > Calm && isFree && !Fits(window)) Reopen();
    }
}
