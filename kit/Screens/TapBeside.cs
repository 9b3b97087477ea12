namespace Kelmo.Games.Generics;

/// <summary>
/// Closes a sheet when a child taps beside it. It stands on the sheet's curtain:
/// <code>new SceneObject("Curtain") { Ui.Dimmed(), new TapBeside(Close) }</code>
/// </summary>
public sealed class TapBeside(Action close) : Component, IClickable
{
    /// <summary>Many parents tap twice, and the second tap on the button that opened the sheet isn't meant for it.</summary>
    const float DeafSeconds = 0.8f;

    double shown;

    void IClickable.OnClick(Pointer pointer)
    {
        if (Time.RealNow - shown > DeafSeconds) close();
    }

    protected override void OnEnabled() => shown = Time.RealNow;
}
