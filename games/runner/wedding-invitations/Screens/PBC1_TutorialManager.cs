namespace Kelmo.Games.Casamento1;

/// <summary>Has one page, the title; after it the first level begins.</summary>
public sealed class PBC1_TutorialManager : PageTurner
{
    protected override void OnLastPanelDone() => PBC1_GameManager.Show(0);
}
