using Kelmo;

namespace Dravon.Loading;

/// <summary>A twin of the global loading screen, which shows the scene loader's own cover in place of a scene.</summary>
public sealed class LoadingController : LoadingTwin<LoadingController>
{
    /// <summary>Covers the screen; a controller that wakes up then leads to the game selection, whatever scene is named.</summary>
    public static void Show(string nextSceneName, ScreenOrientation screenOrientation, LoadSceneMode loadSceneMode = LoadSceneMode.Single, bool autoChangeScene = true, Action? onClose = null)
    {
        if (m_isLoadingActive) return;
        (m_loadSceneMode, m_autoChangeScene, s_onClose, m_nextScene) = (loadSceneMode, autoChangeScene, onClose, "GameSelection");
        Show(screenOrientation);
    }

    public static void Show(ScreenOrientation screenOrientation)
    {
        if (m_isLoadingActive) return;
        m_isLoadingActive = true;
        Cover(true);
    }

    public static void UnloadScene()
    {
        try { Cover(false); }
        catch (Exception fault) { World.Current.Log.Write("fail to hide loading: " + fault.Message); }
    }

    protected override void Uncover() => UnloadScene();

    protected override void OnFirstFrame() => Begin();

    static void Cover(bool shown)
    {
        if (LoadingManager.Scene.loadingScreen is SceneObject cover && cover.Alive()) cover.Active = shown;
    }
}
