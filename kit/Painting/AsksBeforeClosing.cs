namespace Painting;

/// <summary>
/// Whoever closes the window while there is something to lose is asked first, as at the house; who leaves then leaves the program. While
/// the question is open, the window closes at once.
/// </summary>
public sealed class AsksBeforeClosing(LeavingPanel leaving, Func<bool> isPainted) : Component
{
    protected override void OnCreated() => World.Current.Closing += HoldBack;

    protected override void OnDestroyed() => World.Current.Closing -= HoldBack;

    bool HoldBack()
    {
        if (leaving.IsOpen || !isPainted()) return false;
        leaving.Ask(World.Current.Quit);
        return true;
    }
}
