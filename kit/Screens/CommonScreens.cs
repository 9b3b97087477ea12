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
        shell.Add(Dravon.Mekto.UI.PauseModal.SceneKey, Dravon.Mekto.UI.PauseModal.Build);
        shell.Add(GameOverModal.SceneKey, PauseScenes.BuildGameOver);
        shell.Add(Dravon.UI.GameOverModal.SceneName, Dravon.UI.GameOverModal.Build);
        shell.Add(Dravon.UI.PopupModal.SceneKey, Dravon.UI.PopupScene.Build);
        shell.Add(Dravon.UI.ParentalController.SceneKey, Dravon.UI.GateScene.Build);
        shell.Add(Dravon.UI.DownloadScreenController.SceneKey, Dravon.UI.DownloadScreenController.Build);
    }

    /// <summary>Over another screen it shows itself only when the wait is long, and then it can be closed.</summary>
    static void LoadingScene(Scene scene)
    {
        var controller = new LoadingController();
        bool isAlone = scene == Scenes.Active;
        LoadingScreen cover = isAlone
            ? new LoadingScreen(patience: LoadingController.GoesOnAtOnce ? LoadingScreen.Patience : 0)
            : new LoadingScreen(leave: controller.OnCloseClick);
        scene.Add(cover, new SceneObject("Loading") { controller });
    }
}
