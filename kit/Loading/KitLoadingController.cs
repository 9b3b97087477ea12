/*
 * Switches the scene loader's cover on and off and leads on to the next scene. The static calls
 * leave their wishes in one shared object, on which a controller in a scene then acts: its first
 * frame may start the scene change, and a frame after Hide takes the cover away. What Show or
 * ChangeNextScene sets must therefore be there before that first frame, unless the change waits
 * for AllowChangeScene.
 */
using Kelmo;

namespace Dravon.Loading;

/// <summary>A twin of the global loading screen, which shows the scene loader's own cover in place of a scene.</summary>
public sealed class LoadingController : SingletonBehaviour<LoadingController>
{
    sealed class Wish
    {
        public string NextScene = "";
        public bool IsActive, AutoChange, Unload;
        public LoadSceneMode Mode;
        public Action? OnClose;
    }

    /// <summary>
    /// The properties below are references into this object, so assigning to one changes the wish
    /// that all calls share.
    /// </summary>
    static readonly PerRun<Wish> wish = new(() => new Wish());

    static ref string m_nextScene => ref wish.Value.NextScene;
    static ref bool m_isLoadingActive => ref wish.Value.IsActive;
    static ref LoadSceneMode m_loadSceneMode => ref wish.Value.Mode;
    static ref bool m_autoChangeScene => ref wish.Value.AutoChange;
    static ref bool m_unloadSceneRequest => ref wish.Value.Unload;
    static ref Action? s_onClose => ref wish.Value.OnClose;

    /// <summary>Covers the screen; a controller that wakes up then leads to the game selection, whatever scene is named.</summary>
    public static void Show(string nextSceneName, ScreenOrientation screenOrientation, LoadSceneMode loadSceneMode = LoadSceneMode.Single, bool autoChangeScene = true, Action? onClose = null)
    {
        if (m_isLoadingActive) return;
        (m_loadSceneMode, m_autoChangeScene, s_onClose, m_nextScene) = (loadSceneMode, autoChangeScene, onClose, "GameSelection");
        // Sets the active flag itself; were it set here already, this call would return without
        // covering anything.
        Show(screenOrientation);
    }

    public static void Show(ScreenOrientation screenOrientation)
    {
        if (m_isLoadingActive) return;
        m_isLoadingActive = true;
        Cover(true);
    }

    /// <summary>
    /// Only asks: the cover stays until a controller's next OnFrame takes up the request.
    /// </summary>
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

    public static void AllowChangeScene()
    {
        if (m_loadSceneMode == LoadSceneMode.Additive) Scenes.Add(m_nextScene);
        else Scenes.Load(m_nextScene);
    }

    public static void UnloadScene()
    {
        try { Cover(false); }
        catch (Exception fault) { World.Current.Log.Write("fail to hide loading: " + fault.Message); }
    }

    /// <summary>
    /// Shows this controller's own object, not the cover, but shares the active flag: while either
    /// is up, a further Show does nothing.
    /// </summary>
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

    public void OnCloseClick()
    {
        s_onClose?.Invoke();
        UnloadScene();
    }

    protected override void OnFirstFrame()
    {
        World.Current.Mixer.Volume = 1;
        ScreenShape.Orientation = ScreenOrientation.AutoRotation;
        // Has to listen before the change is asked for below, or it could miss the scene's
        // arrival.
        if (m_loadSceneMode == LoadSceneMode.Additive) World.Current.Scenes.SceneLoaded += OnSceneLoaded;
        if (m_autoChangeScene) AllowChangeScene();
    }

    protected override void OnFrame()
    {
        if (!m_unloadSceneRequest) return;
        m_unloadSceneRequest = false;
        UnloadScene();
    }

    protected override void OnDestroyed()
    {
        // Removing a handler that was never added does nothing, so this needs no check of the
        // mode.
        World.Current.Scenes.SceneLoaded -= OnSceneLoaded;
        (m_isLoadingActive, m_nextScene, s_onClose, m_autoChangeScene) = (false, "", null, false);
    }

    static void OnSceneLoaded(Scene scene, bool added)
    {
        // A part of the name is enough: "GameSelection2" would count as "GameSelection" too.
        if (scene.Name.Contains(m_nextScene)) UnloadScene();
    }

    /// <summary>
    /// Does nothing when the loader has no cover or it is no longer alive.
    /// </summary>
    static void Cover(bool shown)
    {
        if (LoadingManager.Scene.loadingScreen is SceneObject cover && cover.Alive()) cover.Active = shown;
    }
}
