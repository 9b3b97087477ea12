using Kelmo;

namespace Dravon.Loading;

/// <summary>
/// What both loading controllers do: they remember where to go next, cover the screen until somebody says so, and lead on.
/// Each has a wish of its own; how it covers and uncovers the screen is its own too.
/// </summary>
public abstract class LoadingTwin<T> : SingletonBehaviour<T> where T : LoadingTwin<T>
{
    sealed class Wish
    {
        public string NextScene = "";
        public bool IsActive, AutoChange, Unload;
        public LoadSceneMode Mode;
        public Action? OnClose;
    }

    static readonly PerRun<Wish> wish = new(() => new Wish());

    protected static ref string m_nextScene => ref wish.Value.NextScene;
    protected static ref bool m_isLoadingActive => ref wish.Value.IsActive;
    protected static ref bool m_autoChangeScene => ref wish.Value.AutoChange;
    protected static ref bool m_unloadSceneRequest => ref wish.Value.Unload;
    protected static ref LoadSceneMode m_loadSceneMode => ref wish.Value.Mode;
    protected static ref Action? s_onClose => ref wish.Value.OnClose;

    /// <summary>With nothing covered, the next cover goes at once.</summary>
    public static void Hide()
    {
        m_isLoadingActive = false;
        m_unloadSceneRequest = true;
    }

    public static void ChangeNextScene(string nextScene, ScreenOrientation screenOrientation)
    {
        m_nextScene = nextScene;
        ScreenShape.Orientation = screenOrientation;
    }

    public static void AllowChangeScene() => Open(m_nextScene);

    public void OnCloseClick()
    {
        s_onClose?.Invoke();
        Uncover();
    }

    public void ShowGameLoading()
    {
        if (m_isLoadingActive) return;
        m_isLoadingActive = true;
        Object.Active = true;
    }

    public void HideGameLoading()
    {
        m_isLoadingActive = false;
        Object.Active = false;
    }

    protected abstract void Uncover();

    protected static void Open(string scene)
    {
        if (m_loadSceneMode == LoadSceneMode.Additive) Scenes.Add(scene);
        else Scenes.Load(scene);
    }

    /// <summary>Leads on, unless somebody wants to say when. A mere cover leaves the shape of the screen below it alone.</summary>
    protected void Begin()
    {
        World.Current.Mixer.Volume = 1;                               // a game was hushed, not the program
        if (m_loadSceneMode == LoadSceneMode.Additive) World.Current.Scenes.SceneLoaded += OnSceneLoaded;
        if (!m_autoChangeScene) return;
        ScreenShape.Orientation = ScreenOrientation.AutoRotation;
        m_unloadSceneRequest = false;                                 // it hides nothing here, and must not wait for the next cover
        AllowChangeScene();
    }

    protected override void OnFrame()
    {
        if (!m_unloadSceneRequest) return;
        m_unloadSceneRequest = false;
        Uncover();
    }

    protected override void OnDestroyed()
    {
        World.Current.Scenes.SceneLoaded -= OnSceneLoaded;
        (m_isLoadingActive, m_autoChangeScene, m_nextScene, s_onClose) = (false, false, "", null);
    }

    void OnSceneLoaded(Scene scene, bool added)
    {
        if (scene.Name.Contains(m_nextScene)) Uncover();
    }
}
