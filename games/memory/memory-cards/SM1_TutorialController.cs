namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Turns the pages that explain the game, and leads to the first board.</summary>
public sealed class SM1_TutorialController : PageTurner
{
    public void LoadScene() => Scenes.Load("Game1");

    public void LoadPanel(SceneObject panel) => panel.Active = true;

    public void UnloadPanel(SceneObject panel) => panel.Active = false;

    protected override void OnLastPanelDone() => LoadScene();
}
