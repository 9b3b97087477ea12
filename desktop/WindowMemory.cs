namespace Kelmo.Desktop;

/// <summary>How a window looks when it opens.</summary>
/// <param name="Size">In the window's own points; none for a size that suits the screen.</param>
/// <param name="IsRemembered">Left so on another day, perhaps on a larger screen: what doesn't fit any more gets smaller.</param>
sealed record WindowLook((int Width, int Height)? Size = null, bool IsFullScreen = false, bool IsRemembered = false);

/// <summary>Opens the window as it was left.</summary>
static class WindowMemory
{
    const string Width = "WindowWidth", Height = "WindowHeight", FullScreen = "FullScreen";

    public static WindowLook Recall(Options options)
    {
        if (options.Size is not null) return new WindowLook(options.Size);
        var size = (Preferences.GetInt(Width), Preferences.GetInt(Height));
        return new WindowLook(size is ( > 0, > 0) ? size : null, Preferences.GetInt(FullScreen) == 1, IsRemembered: true);
    }

    public static void Keep(Window window)
    {
        Preferences.SetInt(Width, window.Size.Width);
        Preferences.SetInt(Height, window.Size.Height);
        Preferences.SetInt(FullScreen, window.IsFullScreen ? 1 : 0);
    }
}
