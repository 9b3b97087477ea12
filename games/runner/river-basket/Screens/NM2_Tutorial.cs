namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>How to steer. Bumps and flowers are told when the first ones come.</summary>
public sealed class NM2_Tutorial : PageTurner
{
    public void NextTutorial() => NextPanel();

    protected override void OnLastPanelDone() => NM2_UIController.instance.CloseTutorial();
}
