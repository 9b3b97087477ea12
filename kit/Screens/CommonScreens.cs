using Kelmo.Games.Generics;

namespace Kelmo;

/// <summary>The screens that all games share, under the names by which they are asked for.</summary>
public static class CommonScreens
{
    public static void AddTo(SceneList shell)
    {
        shell.Add(LoadingController.SceneName, LoadingScene);
        shell.Add(CongratulationsController.SceneKey, CongratulationsScene.Build);
        shell.Add(CongratulationsController.ScoreScene, CongratulationsScene.BuildWithScore);
        shell.Add(PauseScenes.PauseModal, PauseScenes.BuildPause);
        shell.Add(GameOverModal.SceneKey, PauseScenes.BuildGameOver);
        shell.Add(Dravon.UI.PopupModal.SceneKey, Dravon.UI.PopupScene.Build);
        shell.Add(Dravon.UI.ParentalController.SceneKey, Dravon.UI.GateScene.Build);
        shell.Add(Dravon.UI.DownloadScreenController.SceneKey, Dravon.UI.DownloadScreenController.Build);
    }

    /// <summary>Over another screen it shows itself only when the wait is long.</summary>
    static void LoadingScene(Scene scene)
    {
        bool isAlone = scene == Scenes.Active;
        scene.Add(new LoadingScreen(isAlone && !LoadingController.GoesOnAtOnce ? 0 : LoadingScreen.Patience), new SceneObject("Loading") { new LoadingController() });
    }
}
