using Kelmo;

namespace Painting;

/// <summary>
/// Whoever closes the window while there is something to lose is asked first, as at the house. Closed once more before anything else was
/// pressed, it closes.
/// </summary>
public sealed class AsksBeforeClosing(LeavingPanel leaving, Func<bool> isPainted) : Component
{
    bool isAsked;

    protected override void OnCreated() => World.Current.Closing += HoldBack;

    protected override void OnDestroyed() => World.Current.Closing -= HoldBack;

    protected override void OnFrame() => isAsked &= !Input.AnythingPressed;

    bool HoldBack()
    {
        if (isAsked || !isPainted()) return false;
        isAsked = true;
        leaving.Ask();
        return true;
    }
}
