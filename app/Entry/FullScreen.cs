namespace Kelmo.App;

/// <summary>For parents who don't know the key: their lists have a line that lets the game fill the whole screen, or leaves it again.</summary>
public static class FullScreen
{
    static readonly PerRun<(Action Switch, Func<bool> IsOn)?> window = new();

    /// <summary>The window says how, and whether it fills the screen now; where there is none, the line isn't there.</summary>
    public static ref (Action Switch, Func<bool> IsOn)? Window => ref window.Value;

    /// <param name="close">Puts the list away first: the screen is built anew in its new shape.</param>
    internal static Choice[] Line(Action close) => Window is not var (change, isOn) ? [] :
    [
        new("full-screen", Clay, Icon.Magnifier, () =>
        {
            close();
            change();
        }) { Undo = ("leave-full-screen", isOn) },
    ];
}
