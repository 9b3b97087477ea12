namespace Kelmo;

/// <summary>How a screen is held. A window on a desk knows two: wide, and upright in its middle.</summary>
public enum ScreenOrientation { None = 0, Portrait = 1, PortraitUpsideDown = 2, LandscapeLeft = 3, LandscapeRight = 4, AutoRotation = 5 }

/// <summary>The shape of the screen. An open scene keeps its own; the next one that takes its place gets the new one.</summary>
public static class ScreenShape
{
    static readonly Vector2 wide = new(1280, 720), upright = new(720, 1280);

    /// <summary>What the next scene will find. What may turn freely lies on its side, like a window.</summary>
    public static ScreenOrientation Orientation
    {
        get => (World.Current.Camera.NextScreenSize ?? World.Current.Camera.AskedSize) == upright ? ScreenOrientation.Portrait : ScreenOrientation.LandscapeLeft;
        set => World.Current.Camera.NextScreenSize = IsUpright(value) ? upright : wide;
    }

    /// <summary>A screen that lies on its side, as the one at the end of each game does.</summary>
    internal static Vector2 Wide => wide;

    /// <summary>Gives the scene that is just being made its shape.</summary>
    internal static void TurnNow(ScreenOrientation orientation)
    {
        Orientation = orientation;
        CameraView camera = World.Current.Camera;
        bool showsAll = camera.HalfHeight == camera.ScreenSize.Y / 2;
        camera.ScreenSize = IsUpright(orientation) ? upright : wide;
        if (showsAll) camera.HalfHeight = camera.ScreenSize.Y / 2;
    }

    /// <summary>
    /// What a screen that is asked for upright has in this window. Where the window is wider than high it has the window's shape, and
    /// at least 1280 x 720 units of room.
    /// </summary>
    internal static Vector2 InWindow(Vector2 window) =>
        window.X <= window.Y ? upright : window * MathF.Max(wide.X / window.X, wide.Y / window.Y);

    static bool IsUpright(ScreenOrientation orientation) => orientation is ScreenOrientation.Portrait or ScreenOrientation.PortraitUpsideDown;
}

public enum LoadSceneMode { Single = 0, Additive = 1 }
