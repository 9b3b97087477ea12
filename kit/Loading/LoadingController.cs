using Dravon.Loading;
using Kelmo;

/// <summary>
/// The way out of a game: the scene "Loading" takes the game's place and opens the game selection. It can also lie over
/// a screen that waits for something, until <see cref="Hide"/>.
/// </summary>
public sealed class LoadingController : SingletonBehaviour<LoadingController>
{
    public const string SceneName = "Loading";

    sealed class Wish
    {
        public string NextScene = "";
        public bool IsActive, AutoChange, Unload, Added;
        public Action? OnClose;
    }

    static readonly PerRun<Wish> wish = new(() => new Wish());

    static ref string m_nextScene => ref wish.Value.NextScene;
    static ref bool m_isLoadingActive => ref wish.Value.IsActive;
    static ref bool m_autoChangeScene => ref wish.Value.AutoChange;
    static ref bool m_unloadSceneRequest => ref wish.Value.Unload;
    static ref bool m_isAdditive => ref wish.Value.Added;
    static ref Action? s_onClose => ref wish.Value.OnClose;

    internal static bool GoesOnAtOnce => m_autoChangeScene;

    /// <summary>Leaves the game. Whatever scene is named, the game selection is next.</summary>
    public static void Show(string nextSceneName, ScreenOrientation screenOrientation = ScreenOrientation.AutoRotation,
        LoadSceneMode loadSceneMode = LoadSceneMode.Single, bool autoChangeScene = true, Action? onClose = null)
    {
        if (m_isLoadingActive) return;
        (m_isLoadingActive, m_autoChangeScene, m_isAdditive, s_onClose) = (true, autoChangeScene, loadSceneMode == LoadSceneMode.Additive, onClose);
        m_nextScene = "GameSelection";
        Open(SceneName);
    }

    /// <summary>Lies over the present screen until <see cref="Hide"/>.</summary>
    public static void Show(ScreenOrientation screenOrientation)
    {
        if (m_isLoadingActive) return;
        m_isLoadingActive = true;
        Scenes.Add(SceneName);
    }

    /// <summary>With no loading screen there, the next one goes at once.</summary>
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
        Unload();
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

    /// <summary>The next scene is asked for at once, so that it follows in the same frame and this one is never seen for nothing.</summary>
    protected override void OnCreated()
    {
        World.Current.Mixer.Volume = 1;                               // a game was hushed, not the program
        ScreenShape.Orientation = ScreenOrientation.AutoRotation;
        if (m_isAdditive) World.Current.Scenes.SceneLoaded += OnSceneLoaded;
        if (m_autoChangeScene) AllowChangeScene();
    }

    protected override void OnFrame()
    {
        if (!m_unloadSceneRequest) return;
        m_unloadSceneRequest = false;
        Unload();
    }

    protected override void OnDestroyed()
    {
        (m_isLoadingActive, m_autoChangeScene, m_nextScene, s_onClose) = (false, false, "", null);
        World.Current.Scenes.SceneLoaded -= OnSceneLoaded;
    }

    static void Open(string scene)
    {
        if (m_isAdditive) Scenes.Add(scene);
        else Scenes.Load(scene);
    }

    static void Unload() => Scenes.Remove(SceneName);

    static void OnSceneLoaded(Scene scene, bool added)
    {
        if (scene.Name.Contains(m_nextScene)) Unload();
    }
}
