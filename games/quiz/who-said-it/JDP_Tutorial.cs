namespace Kelmo.Games.QuemDisse;

/// <summary>Listen, tap, skip: then the first line is said.</summary>
public sealed class JDP_Tutorial : PageTurner
{
    public void nextTutorialBox() => NextPanel();

    protected override void OnLastPanelDone() => JDP_UIController.Instance.StartPlay();
}
