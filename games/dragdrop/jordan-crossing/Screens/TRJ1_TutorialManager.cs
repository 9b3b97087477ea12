namespace Kelmo.Games.TravessiaDoJordao1;

/// <summary>Leads from the explanation into the game.</summary>
public sealed class TRJ1_TutorialManager : Component
{
    public required string sceneToGo;

    public void GoToScene() => Scenes.Load(sceneToGo);

    protected override void OnFirstFrame() => TRJ1_GameManager.HasErred = false;
}
