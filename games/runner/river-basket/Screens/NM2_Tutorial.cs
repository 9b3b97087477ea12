namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>Steering, bumps and flowers, one page each.</summary>
public sealed class NM2_Tutorial : PageTurner
{
    public void NextTutorial() => NextPanel();

    protected override void OnLastPanelDone() => NM2_UIController.instance.CloseTutorial();
}
