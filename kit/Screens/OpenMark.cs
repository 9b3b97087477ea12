namespace Kelmo;

/// <summary>
/// Remembers that a screen lies over the present one, so that there is only one of its kind. The screen goes with the
/// scene that it was opened over, and the mark goes with it: nothing can leave it set for good.
/// </summary>
internal sealed class OpenMark
{
    Scene? over;

    public bool IsSet => over is not null && over == Scenes.Active;

    public void Set() => over = Scenes.Active;

    public void Clear() => over = null;
}
