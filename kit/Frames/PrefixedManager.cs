namespace Kelmo.Games.Generics;

/// <summary>
/// Leads a game of three scenes: menu, game and victory. It is made with the menu, lives on through the others, plays
/// the game's own music and keeps what a restart must not forget. The newest one takes the place of any other, so a game
/// that is entered again begins afresh.
/// <code>public sealed class NM2_GameManager : PrefixedManager { public static NM2_GameManager instance => Running&lt;NM2_GameManager&gt;(); }</code>
/// </summary>
public abstract class PrefixedManager : Component
{
    static readonly PerRun<PrefixedManager?> running = new();

    public string menuScene = "Menu", gameScene = "Game", victoryScene = "Victory";

    /// <summary>Where <see cref="changeScene"/> leads.</summary>
    public string proxScene = "Game";

    public AudioClip? menuTheme, victoryTheme, click;

    /// <summary>Said when the menu opens.</summary>
    public AudioClip? title;

    /// <summary>The child is playing: clocks and actors move only then.</summary>
    public bool isPlaying;

    protected AudioSource audioS = null!;

    public static T Running<T>() where T : PrefixedManager =>
        running.Value is T manager && manager.Alive() ? manager : throw new InvalidOperationException($"No {typeof(T).Name}: the game begins with its menu");

    /// <summary>The manager of the running game, whichever it is.</summary>
    internal static PrefixedManager Any => Running<PrefixedManager>();

    public void changeScene() => Scenes.Load(proxScene);

    public virtual void GoToGame() => GoTo(gameScene);

    public virtual void GoToMenu() => GoTo(menuScene);

    public virtual void GoToVictory()
    {
        PlayMusic(victoryTheme);
        GoTo(victoryScene);
    }

    /// <summary>The scene that was loaded last, once more.</summary>
    public virtual void RestartGame() => changeScene();

    public virtual void FinishGame()
    {
        audioS.Stop();
        CongratulationsController.Show("GameSelection");
    }

    public void QuitToSelection()
    {
        audioS.Stop();
        Dravon.Loading.LoadingManager.Scene.Load("GameSelection");
    }

    public void Click() => AudioController.Instance.Play(click, AudioController.SoundType.SoundEffect2D);

    public void SetGameState(bool playing) => isPlaying = playing;

    public bool GetGameState() => isPlaying;

    /// <summary>Goes on when the same tune already plays.</summary>
    public void PlayMusic(AudioClip? tune, float volume = 0.4f)
    {
        audioS.Volume = volume;
        if (tune is null || (audioS.Clip == tune && audioS.IsPlaying)) return;
        audioS.Play(tune);
    }

    protected sealed override void OnCreated()
    {
        if (running.Value is PrefixedManager before && before != this && before.Alive()) before.Object.Destroy();
        running.Value = this;
        World.Current.Scenes.Keep(Object);
        audioS = Object.Find<AudioSource>() ?? AddSource();
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        PlayMusic(menuTheme);
        if (title is not null) AudioController.Instance.Play(title, AudioController.SoundType.Narration);
        OnStart();
    }

    /// <summary>The menu has opened: sets back what a game counts.</summary>
    protected virtual void OnStart() { }

    AudioSource AddSource()
    {
        var source = new AudioSource();
        Object.Add(source);
        return source;
    }

    void GoTo(string scene)
    {
        proxScene = scene;
        changeScene();
    }
}
