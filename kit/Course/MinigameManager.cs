using Dravon.Loading;

namespace Dravon.Mekto;

/// <summary>
/// Leads through a game of steps (title, tutorial, levels, result). Its own scene stays loaded; the steps are added to it
/// one at a time. Which step is shown outlives the scene, so it can go on after the end screen.
/// </summary>
public abstract class MinigameManager : Component
{
    sealed class Course
    {
        public MinigameManager? Manager;
        public string Content = "";
        public SceneReference[] Steps = [];
        public int? Step;
        public Scene? Shown;
    }

    static readonly PerRun<Course> course = new(() => new Course());

    bool isChanging;

    /// <summary>The content key of the scene after the game.</summary>
    public string _returnScene = "GameSelection";

    /// <summary>Takes over from the manager before it, steps and all.</summary>
    public bool overwriteInstance = true;

    public static MinigameManager? instance => course.Value.Manager.Alive() ? course.Value.Manager : null;

    /// <summary>The scene that was open when the last manager came.</summary>
    public static string Content => course.Value.Content;

    public static SceneReference[] Scenes { get => course.Value.Steps; protected set => course.Value.Steps = value; }

    /// <summary>Nothing until the first step was asked for.</summary>
    public static int? CurrentScene { get => course.Value.Step; protected set => course.Value.Step = value; }

    public static Scene? CurrentSceneInstance { get => course.Value.Shown; protected set => course.Value.Shown = value; }

    /// <summary>Shows a step in place of the one before. While one is on its way, quick taps ask in vain.</summary>
    public static void GoToStep(int index)
    {
        if (instance is not MinigameManager manager || manager.isChanging) return;
        manager.isChanging = true;
        SceneReference step = Scenes[index];
        if (CurrentScene is not null) LoadingManager.Scene.Remove(CurrentSceneInstance, Add);
        else
        {
            Add();
            CurrentScene = index;
        }

        void Add() => LoadingManager.Scene.Add(step, scene =>
        {
            (CurrentScene, CurrentSceneInstance) = (index, scene);
            manager.isChanging = false;
        });
    }

    public virtual void PlayNext() => LoadNextScene();

    public virtual void Reload()
    {
        if (CurrentScene is int step) GoToStep(step);
    }

    public virtual void LeaveMinigame()
    {
        course.Value.Manager = null;
        UI.PauseModal.Steps = null;
        LoadingManager.Scene.LoadPathWithRemoteContent(_returnScene);
        (CurrentScene, Scenes) = (null, []);
    }

    /// <summary>After the last step the first one follows.</summary>
    protected static void LoadNextScene() => GoToStep(CurrentScene is int step && step + 1 < Scenes.Length ? step + 1 : 0);

    protected override void OnCreated()
    {
        if (instance is null || overwriteInstance)
        {
            course.Value.Manager = this;
            UI.PauseModal.Steps = (LeaveMinigame, Reload);
        }
        course.Value.Content = LoadingManager.Scene.ActiveScene;
    }

    protected override void OnDestroyed()
    {
        if (course.Value.Manager == this) UI.PauseModal.Steps = null;
    }

    internal void Congratulation() => LoadingManager.Scene.LoadPathWithRemoteContent(Kelmo.Games.Generics.CongratulationsController.SceneKey, showLoading: false);
}

/// <summary>The steps of a minigame in their order: <c>new BasicFlowScenes("Title", "Snakes", "Result")</c></summary>
public sealed class BasicFlowScenes(params SceneReference[] _scenes)
{
    public static implicit operator SceneReference[](BasicFlowScenes flow) => flow.Steps;

    SceneReference[] Steps => _scenes;
}

/// <summary>Stands in the scene that stays, and begins with the first step.</summary>
public sealed class BaseMinigameManager : MinigameManager
{
    public required BasicFlowScenes _scenes;

    protected override void OnCreated()
    {
        base.OnCreated();
        if (Scenes.Length == 0 || overwriteInstance) Scenes = _scenes;
    }

    protected override void OnFirstFrame() => GoToStep(0);
}
