using Kelmo;

/// <summary>Turns the screen for the next scene, and slides one full-screen panel out while another comes in.</summary>
public static class ScreenManager
{
    const float SlideSeconds = 0.25f;

    sealed class Panels
    {
        public string Scene = "", NextScene = "";
        public SceneObject? Rect, NextRect;
        public bool Loading;
        public ScreenOrientation PrevOrientation;
        public Action<ScreenOrientation>? OrientationChanged;
    }

    static readonly PerRun<Panels> run = new(() => new Panels());

    static ref string s_currentScene => ref run.Value.Scene;
    static ref string s_nextScene => ref run.Value.NextScene;
    static ref SceneObject? s_currentRect => ref run.Value.Rect;
    static ref SceneObject? s_nextRect => ref run.Value.NextRect;
    static ref bool s_loading => ref run.Value.Loading;

    /// <summary>What was asked for last.</summary>
    public static ref ScreenOrientation prevScreenOrientation => ref run.Value.PrevOrientation;

    /// <summary>Told the orientation that the screen really takes.</summary>
    public static ref Action<ScreenOrientation>? onScreenOrientationChangeEvent => ref run.Value.OrientationChanged;

    /// <summary>Wide for the two landscape orientations, upright for every other one.</summary>
    public static void AutoRotateWithScreenOrientation(ScreenOrientation screenOrientationToSetRotate)
    {
        bool isWide = screenOrientationToSetRotate is ScreenOrientation.LandscapeLeft or ScreenOrientation.LandscapeRight;
        ScreenShape.Orientation = isWide ? ScreenOrientation.LandscapeLeft : ScreenOrientation.Portrait;
        prevScreenOrientation = screenOrientationToSetRotate;
        World.Current.Log.Write("OrientationChange: " + ScreenShape.Orientation);
        onScreenOrientationChangeEvent?.Invoke(ScreenShape.Orientation);
    }

    /// <summary>Adds the scene of the next panel, which slides in by itself. Nothing happens while another one is on its way.</summary>
    public static SceneLoad? Load(string sceneName, ScreenOrientation screenOrientation)
    {
        if (s_loading)
        {
            World.Current.Log.Write($"Chamada de load enquanto carrega outra tela: tela sendo carregada: {s_nextScene} tela que tentaram carregar: {sceneName}");
            return null;
        }
        s_nextScene = sceneName;
        s_loading = true;
        AutoRotateWithScreenOrientation(screenOrientation);
        return World.Current.Scenes.Add(sceneName);
    }

    /// <summary>The old panel leaves to the left, and the new one, if there is one, comes from the right.</summary>
    public static void ExecuteTransition(SceneObject? screenRect = null)
    {
        s_nextRect = screenRect;
        if (!s_currentRect.Alive())
        {
            s_currentScene = s_nextScene;
            s_currentRect = screenRect;
            if (screenRect is not null) screenRect.Position = Vector2.Zero;
            s_loading = false;
            return;
        }
        float width = Camera.ScreenSize.X;
        s_currentRect.SlideTo(s_currentRect.Position with { X = -width }, SlideSeconds).Then(() =>
        {
            if (s_currentScene != "") Scenes.Remove(s_currentScene);
            s_currentScene = s_nextScene;
            s_loading = false;
        });
        if (screenRect is null) return;
        screenRect.Position = new Vector2(width, 0);
        screenRect.SlideTo(Vector2.Zero, SlideSeconds).Then(() => s_currentRect = screenRect);
    }
}

/// <summary>A screen of the shell whose full-screen panel slides in each time it is shown.</summary>
public abstract class BaseScreenBehaviour : Component
{
    public required SceneObject m_screen;

    protected override void OnEnabled() => ScreenManager.ExecuteTransition(m_screen);
}
