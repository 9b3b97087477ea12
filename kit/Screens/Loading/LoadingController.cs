using Dravon.Loading;
using Kelmo;

/// <summary>
/// The way out of a game: the scene "Loading" takes the game's place and opens the game selection. It can also lie over
/// a screen that waits for something, until it is told to hide.
/// </summary>
public sealed class LoadingController : LoadingTwin<LoadingController>
{
    public const string SceneName = "Loading";

    internal static bool GoesOnAtOnce => m_autoChangeScene;

    /// <summary>Leaves the game. Whatever scene is named, the game selection is next.</summary>
    public static void Show(string nextSceneName, ScreenOrientation screenOrientation = ScreenOrientation.AutoRotation,
        LoadSceneMode loadSceneMode = LoadSceneMode.Single, bool autoChangeScene = true, Action? onClose = null)
    {
        if (m_isLoadingActive) return;
        (m_isLoadingActive, m_autoChangeScene, m_loadSceneMode, s_onClose) = (true, autoChangeScene, loadSceneMode, onClose);
        m_nextScene = "GameSelection";
        Open(SceneName);
    }

    /// <summary>Lies over the present screen until it is told to hide.</summary>
    public static void Show(ScreenOrientation screenOrientation)
    {
        if (m_isLoadingActive) return;
        m_isLoadingActive = true;
        Scenes.Add(SceneName);
    }

    protected override void Uncover() => Scenes.Remove(SceneName);

    /// <summary>The next scene is asked for at once, so that it follows in the same frame and this one is never seen for nothing.</summary>
    protected override void OnCreated() => Begin();
}
