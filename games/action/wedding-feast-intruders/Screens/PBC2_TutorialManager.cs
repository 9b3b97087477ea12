namespace Kelmo.Games.Casamento2;

/// <summary>The explanations; after them the feast begins.</summary>
public sealed class PBC2_TutorialManager : PageTurner
{
    protected override void OnLastPanelDone() => Scenes.Load(WeddingFeastIntruders.Game);
}
