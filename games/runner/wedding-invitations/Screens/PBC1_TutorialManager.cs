namespace Kelmo.Games.Casamento1;

/// <summary>Turns from the title to the pages that explain; after them the first level begins.</summary>
public sealed class PBC1_TutorialManager : PageTurner
{
    protected override void OnLastPanelDone() => PBC1_GameManager.Show(0);
}
