namespace Kelmo.App;

/// <summary>Moves a form so that the keyboard on the screen doesn't hide the line that is written into.</summary>
public sealed class VirtualKeyboardTranslationFocus : Component
{
    static readonly PerRun<bool> keyboard = new();

    public required SceneObject screenRect;

    /// <summary>The device has no keys of its own. Computers do.</summary>
    public static ref bool IsOnScreen => ref keyboard.Value;

    public void FocusScreenOnSelected(bool selected)
    {
        World.Current.Log.Write("Focus on Selected");
        if (!IsOnScreen) return;
        World.Current.Log.Write("[UI] Adjust screen");
        screenRect.StopTweens();
        if (!selected) screenRect.SlideTo(Vector2.Zero, 0.5f, Ease.OutCubic);
        else if (World.Current.Input.Writer is Component written)
            screenRect.SlideTo(new(0, screenRect.Y - Camera.ToScreen(written.Object.WorldPosition).Y), 1, Ease.InOutCubic).After(0.5f);
    }
}
