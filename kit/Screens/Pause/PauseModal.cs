using Dravon.Loading;
using Kelmo;
using Kelmo.Games.Generics;

namespace Dravon.Mekto.UI;

/// <summary>The pause screen of minigames. It comes and goes softly, and knows the way to the game's steps.</summary>
public sealed class PauseModal : Component
{
    public const string SceneKey = "Pause";

    const float OutSeconds = 0.5f;

    static readonly PerRun<OpenMark> opened = new(() => new OpenMark());
    static readonly PerRun<Action?> closed = new();
    static readonly PerRun<(Action Leave, Action Reload)?> steps = new();

    bool m_clicked;

    /// <summary>Holds the backdrop, which fades, and the box, which grows.</summary>
    public required PausePanel _box;

    /// <summary>The ways out of a game of steps, from whoever leads it; without one the scene itself is left or begun again.</summary>
    public static ref (Action Leave, Action Reload)? Steps => ref steps.Value;

    public static bool m_pauseOpened => opened.Value.IsSet;

    static ref Action? m_onPauseClosed => ref closed.Value;

    /// <param name="onPauseClosed">Called when the child plays on.</param>
    public static void Show(Action? onPauseClosed)
    {
        if (m_pauseOpened) return;
        m_onPauseClosed = onPauseClosed;
        opened.Value.Set();
        LoadingManager.Scene.AddPathWithRemoteContent(SceneKey);
    }

    public static void Build(Scene scene)
    {
        PauseModal pause = null!;
        var box = new PausePanel(() => pause.UnPause(), () => pause.ReloadLevel(), () => pause.QuitToMenu(), () => pause.MuteGameAudioToggle()) { Active = true };
        pause = new PauseModal { _box = box };
        scene.Add(new Canvas(order: PauseScenes.Above) { box, new SceneObject("Pause") { pause, new PlayAtStart(Sounds.Effect("panel-in")) } });
    }

    public void MuteGameAudioToggle()
    {
        Mixer ears = World.Current.Mixer;
        ears.Volume = ears.Volume == 0 ? 1 : 0;
        _box.ShowMuted(ears.Volume == 0);
    }

    public void UnPause()
    {
        if (!First()) return;
        Time.Scale = 1;
        m_onPauseClosed?.Invoke();
        _box.Deaf = true;                                             // the game goes on already, so the child can too
        Close(() => { });
    }

    public void QuitToMenu()
    {
        if (!First()) return;
        Close(() =>
        {
            Time.Scale = 1;
            if (Steps is var (leave, _)) leave();
            else WayOut.ToShelf();
        });
    }

    public void ReloadLevel()
    {
        if (!First()) return;
        Close(() =>
        {
            Time.Scale = 1;
            if (Steps is var (_, reload)) reload();
            else LoadingManager.Scene.Reload();
        });
    }

    protected override void OnCreated() => opened.Value.Set();

    protected override void OnFirstFrame()
    {
        Time.Scale = 0;
        _box.ShowMuted(World.Current.Mixer.Volume == 0);
        _box.Alpha = 0;
        _box.FadeTo(1, OutSeconds).InRealTime();
    }

    protected override void OnDestroyed()
    {
        opened.Value.Clear();
        m_onPauseClosed = null;
    }

    void Close(Action then)
    {
        _box.StopTweens();
        _box.ScaleTo(0, OutSeconds, Ease.InSine).InRealTime();
        _box.FadeTo(0, OutSeconds).InRealTime().Then(() => LoadingManager.Scene.Remove(Object.Scene, then));
    }

    bool First()
    {
        bool first = !m_clicked;
        m_clicked = true;
        return first;
    }
}

/// <summary>Opens the pause screen, and tells the game before and after.</summary>
public sealed class PauseButton : Component
{
    public Action? onPauseStart, onPauseClose;

    public void Open()
    {
        onPauseStart?.Invoke();
        PauseModal.Show(() => onPauseClose?.Invoke());
    }
}
