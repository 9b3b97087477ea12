namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>Lies over a board that has ended, and knows which one it was.</summary>
public sealed class SM1_ResultController : FoundSingleton<SM1_ResultController>
{
    string m_sceneToReload = "Game1";

    public void SetSceneName(string scene) => m_sceneToReload = scene;

    /// <summary>The board that has ended begins again, newly dealt.</summary>
    public void ReloadGame() => Scenes.Load(m_sceneToReload);

    public void LoadNextScene() => Scenes.Load("Game2");

    protected override void OnFirstFrame()
    {
        if (SM1_GameController.Found is SM1_GameController board) SetSceneName(board.GetSceneName());
    }
}
