using Kelmo;

namespace Dravon.Loading;

/// <summary>
/// The way to every other screen, in place of the present one or on top of it. A scene is named, or found by its content
/// key; the key of a game opens the game. The loading screen only shows when something takes long.
/// </summary>
public sealed class SceneLoader : Component
{
    /// <summary>The part of a load that must be done for it to count as loaded.</summary>
    public const float preloadPercent = 1;

    /// <summary>An opened scene is there at the end of the frame. What isn't after so many was overtaken or failed.</summary>
    const int PatientFrames = 3;

    /// <summary>Seconds that every load takes at least, in whole ones.</summary>
    public float minWait;

    /// <summary>Lies over everything while a load runs. Who waits for a server shows it directly.</summary>
    public SceneObject? loadingScreen;

    public Action? onLoadingScene, onSceneLoaded;

    /// <summary>The last scene that was opened through this loader.</summary>
    public string ActiveScene { get; private set; } = "";

    string Name => $"[{GetType().FullName}]";

    static Log Log => World.Current.Log;

    /// <param name="orientation">Left out, a game's own scene is held as the game's card says, and any other one lies on its side.</param>
    public void Load(string path, Action? loadComplete = null, bool showLoading = true, ScreenOrientation? orientation = null)
    {
        ScreenManager.AutoRotateWithScreenOrientation(orientation ?? ShapeOf(path));
        Log.Write(Name + " Start Load Scene");
        Run(LoadRoutine(path, loadComplete, showLoading));
    }

    public void LoadPathWithRemoteContent(
        string path, Action<Scene>? loadComplete = null, bool showLoading = true, ScreenOrientation? orientation = null)
    {
        ScreenManager.AutoRotateWithScreenOrientation(orientation ?? ShapeOf(path));
        Log.Write(Name + " Start Load Scene");
        Run(LoadRoutinePathWithRemoteContent(path, loadComplete, showLoading));
    }

    public void Load(SceneReference scene, Action<Scene>? loadComplete = null, bool showLoading = true, ScreenOrientation? orientation = null) =>
        LoadPathWithRemoteContent(scene.Key, loadComplete, showLoading, orientation);

    public void Add(string path, Action? loadComplete = null, bool showLoading = false)
    {
        Log.Write(Name + " Start Add Scene");
        Run(LoadRoutine(path, loadComplete, showLoading, additive: true));
    }

    public void AddPathWithRemoteContent(string path, Action<Scene>? loadComplete = null, bool showLoading = false)
    {
        Log.Write(Name + " Start Add Scene");
        Run(LoadRoutinePathWithRemoteContent(path, loadComplete, showLoading, additive: true));
    }

    public void Add(SceneReference scene, Action<Scene>? loadComplete = null, bool showLoading = false) =>
        AddPathWithRemoteContent(scene.Key, loadComplete, showLoading);

    /// <summary>Without a loaded scene of that name nothing happens, and nobody is told.</summary>
    public void Remove(string sceneName, Action? onUnloadCompleted = null)
    {
        Log.Write(Name + " Start Remove Scene");
        Scenes.Remove(sceneName, onUnloadCompleted);
    }

    /// <summary>Tells in every case, also when the scene went long ago.</summary>
    public void Remove(Scene? scene, Action? onUnloadCompleted = null, bool release = false)
    {
        Log.Write(Name + " Start Remove Scene");
        if (scene is null) onUnloadCompleted?.Invoke();
        else World.Current.Scenes.Remove(scene, onUnloadCompleted);
    }

    public void Remove(ContentHandle<Scene> scene, Action<bool>? onUnloadCompleted = null, bool release = true)
    {
        Log.Write(Name + " Start Remove Scene");
        if (!scene.IsValid)
        {
            Log.Write("Could not remove scene " + scene.Key);
            onUnloadCompleted?.Invoke(false);
            return;
        }
        World.Current.Scenes.Remove(scene.Result!, () => onUnloadCompleted?.Invoke(true));
        if (release) LoadingManager.Unload(scene);
    }

    /// <summary>The present scene once more, from its beginning.</summary>
    public void Reload() => Scenes.Reload();

    // The routines behind the operations above, for who wants to wait for them.

    public IEnumerator<Wait> LoadRoutine(string path, Action? loadComplete, bool showLoading, bool additive = false) =>
        Open(path, _ => loadComplete?.Invoke(), showLoading, additive, isNamed: true);

    public IEnumerator<Wait> LoadRoutinePathWithRemoteContent(string path, Action<Scene>? loadComplete, bool showLoading, bool additive = false) =>
        Open(path, loadComplete, showLoading, additive);

    public IEnumerator<Wait> LoadRoutine(SceneReference scene, Action<Scene>? loadComplete, bool showLoading, bool additive = false) =>
        Open(scene.Key, loadComplete, showLoading, additive);

    IEnumerator<Wait> Open(string path, Action<Scene>? loadComplete, bool showLoading, bool additive, bool isNamed = false)
    {
        if (showLoading) ShowLoading(true);
        onLoadingScene?.Invoke();
        Scene? opened = null;
        bool isDone = false;
        float seconds = 0;
        void CompleteInTime()
        {
            if (MathF.Floor(seconds) <= minWait - 1) return;
            isDone = true;
            Complete(opened!, loadComplete, isNamed);
        }
        try
        {
            Ask(path, additive, scene =>
            {
                opened = scene;
                if (!additive) Log.Write(Name + " Load Scene Completed");
                CompleteInTime();                                     // nearly always: nobody sees the loading screen
            });
        }
        catch (ArgumentException fault)
        {
            Log.Error($"Opening {path}", fault);
            ShowLoading(false);
            yield break;
        }
        for (int frames = 0; !isDone; frames++)
        {
            yield return Wait.Frame;
            seconds += Time.RealDelta;
            if (opened is not null && !isDone) CompleteInTime();
            if (opened is not null || frames < PatientFrames) continue;
            ShowLoading(false);                                       // never leave a child behind it
            yield break;
        }
    }

    static ScreenOrientation ShapeOf(string path) =>
        World.Current.Scenes.Game is SceneList game && game.Names.Contains(path) && GameShelf.Find(game.Owner) is GameCard card
            ? card.Orientation
            : ScreenOrientation.LandscapeLeft;

    static void Ask(string path, bool additive, Action<Scene> whenOpened)
    {
        SceneKeeper scenes = World.Current.Scenes;
        if (additive) scenes.Add(path, () => whenOpened(scenes.Loaded[^1]));
        else if (!scenes.Has(path) && GameShelf.Find(path) is GameCard game) game.Open(() => whenOpened(scenes.Active));
        else scenes.Load(path, () => whenOpened(scenes.Active));
    }

    /// <param name="isNamed">Who has asked for a scene by its name still finds the one before in <see cref="ActiveScene"/> when told.</param>
    void Complete(Scene scene, Action<Scene>? loadComplete, bool isNamed)
    {
        Log.Write(Name + " Load Percent Completed");
        ShowLoading(false);
        if (!isNamed) ActiveScene = scene.Name;
        loadComplete?.Invoke(scene);
        onSceneLoaded?.Invoke();
        ActiveScene = scene.Name;
    }

    void ShowLoading(bool shown)
    {
        if (loadingScreen.Alive()) loadingScreen.Active = shown;
    }
}

/// <summary>Names a scene that is found by its content key. A text will do.</summary>
public sealed record SceneReference(string Key)
{
    public static implicit operator SceneReference(string key) => new(key);
}
