using Dravon.Loading;

namespace Kelmo.Games.Generics;

/// <summary>The pause screen that many games share. It lies over the game, which stands still meanwhile.</summary>
public sealed class PauseModalController : Component
{
    sealed class Request
    {
        public string Level = "", Menu = "", Scene = "";
        public Action? OnClosed;
        public readonly OpenMark Opened = new();
    }

    static readonly PerRun<Request> request = new(() => new Request());

    bool m_clicked;

    static ref string m_levelToReload => ref request.Value.Level;
    static ref string m_menu => ref request.Value.Menu;
    static ref string pauseScene => ref request.Value.Scene;
    static ref Action? m_onPauseClosed => ref request.Value.OnClosed;

    /// <summary>A pause screen is there or on its way.</summary>
    public static bool m_pauseOpened => request.Value.Opened.IsSet;

    /// <param name="levelToReload">The scene behind the button "again".</param>
    /// <param name="menuToQuit">The scene behind the house.</param>
    public static void Show(string levelToReload, string menuToQuit)
    {
        if (m_pauseOpened) return;
        (m_levelToReload, m_menu) = (levelToReload, menuToQuit);
        request.Value.Opened.Set();
        LoadingManager.Scene.Add(PauseScenes.PauseModal, () => pauseScene = PauseScenes.PauseModal);
    }

    /// <param name="onPauseClosed">Called when the game goes on.</param>
    public static void Show(string levelToReload, string menuToQuit, Action? onPauseClosed)
    {
        m_onPauseClosed = onPauseClosed;
        Show(levelToReload, menuToQuit);
    }

    public void MuteGameAudioToggle(bool muted) => World.Current.Mixer.Volume = muted ? 0 : 1;

    public void UnPause()
    {
        if (!First()) return;
        m_onPauseClosed?.Invoke();
        LoadingManager.Scene.Remove(pauseScene);
    }

    public void ReloadLevel()
    {
        if (First()) Scenes.Load(m_levelToReload);
    }

    public void QuitToMenu()
    {
        if (First()) LoadingManager.Scene.Load(m_menu);
    }

    protected override void OnCreated() => request.Value.Opened.Set();

    protected override void OnFirstFrame()
    {
        Time.Scale = 0;
        World.Current.Mixer.Volume = World.Current.Mixer.Volume == 0 ? 0 : 1;
    }

    /// <summary>Also the callback goes: a game that was left must not be called any more.</summary>
    protected override void OnDestroyed()
    {
        (m_levelToReload, m_menu, m_onPauseClosed) = ("", "", null);
        request.Value.Opened.Clear();
    }

    /// <summary>The first button of this screen counts, and the clock goes on in every case.</summary>
    bool First()
    {
        if (m_clicked) return false;
        m_clicked = true;
        Time.Scale = 1;
        return true;
    }
}
