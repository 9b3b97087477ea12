namespace Kelmo.Games.Casamento1;

/// <summary>The title and the explanations; after them the first level begins.</summary>
public sealed class PBC1_TutorialManager : PageTurner
{
    protected override void OnLastPanelDone() => PBC1_GameManager.Show(0);
}
