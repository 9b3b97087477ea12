
namespace Kelmo.Games.Generics;

/// <summary>
/// Leads a game of three scenes: menu, game and victory. It is made with the menu, lives on through the others, plays
/// the game's own music and keeps what a restart must not forget. The newest one takes the place of any other, so a game
/// that is entered again begins afresh. What a game does differently it overrides.
/// <code>public sealed class NM2_GameManager : PrefixedManager { public static NM2_GameManager instance => Running&lt;NM2_GameManager&gt;(); }</code>
/// </summary>
public abstract class PrefixedManager : Component
{
    static readonly PerRun<PrefixedManager?> running = new();

    public string menuScene = "Menu", gameScene = "Game", victoryScene = "Victory";

    /// <summary>Where <see cref="changeScene"/> leads.</summary>
    public string proxScene = "Game";

    /// <summary>Without a theme, the menu plays the clip that lies on the manager's own <see cref="AudioSource"/>.</summary>
    public AudioClip? menuTheme, victoryTheme;

    /// <summary>How loud the game's tunes are.</summary>
    public float musicVolume = 0.4f;

    /// <summary>Said when the menu opens.</summary>
    public Term? Title { get; init; }

    /// <summary>The child is playing: clocks and actors move only then.</summary>
    public bool isPlaying;

    protected AudioSource audioS = null!;

    AudioClip? said;
    SceneList? game;

    public static T Running<T>() where T : PrefixedManager =>
        running.Value is T manager && manager.Alive() ? manager : throw new InvalidOperationException($"No {typeof(T).Name}: the game begins with its menu");

    /// <summary>The manager of the running game, whichever it is.</summary>
    internal static PrefixedManager Any => Running<PrefixedManager>();

    /// <summary>Off for a game whose scenes have a manager each.</summary>
    protected virtual bool OutlivesScenes => true;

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

    /// <summary>Out of the game. Its music and voices end with it.</summary>
    public void QuitToSelection()
    {
        audioS.Stop();
        Hush();
        Leave();
    }

    /// <summary>Says words in the child's language. Who spoke before falls silent.</summary>
    public void Say(Term? words)
    {
        Hush();
        said = words?.Voice;
        said.Play();
    }

    public void Hush()
    {
        if (said is not null) AudioController.Instance.StopSound(said, exclusive: true);
        said = null;
    }

    public void SetGameState(bool playing) => isPlaying = playing;

    public bool GetGameState() => isPlaying;

    /// <summary>Goes on when the same tune already plays.</summary>
    /// <param name="anew">The same tune begins again too.</param>
    public void PlayMusic(AudioClip? tune, bool anew = false)
    {
        audioS.Volume = musicVolume;
        if (tune is null || (audioS.Clip == tune && audioS.IsPlaying && !anew)) return;
        audioS.Play(tune);
    }

    protected sealed override void OnCreated()
    {
        if (running.Value is PrefixedManager before && before != this && before.Alive()) before.Object.Destroy();
        running.Value = this;
        if (OutlivesScenes) World.Current.Scenes.Keep(Object);
        game = World.Current.Scenes.Game;
        World.Current.Scenes.SceneLoaded += EndWithGame;
        Scenes.Find("AudioManager")?.Destroy();                       // whatever the shell played; the next sound makes a new one
        audioS = Object.Find<AudioSource>() ?? AddSource();
        PlayMusic(menuTheme ?? audioS.Clip);
        Say(Title);
        OnStart();
        if (OutlivesScenes) Scenes.PaintAhead(gameScene);
    }

    protected override void OnDestroyed() => World.Current.Scenes.SceneLoaded -= EndWithGame;

    /// <summary>The menu has opened: sets back what a game counts.</summary>
    protected virtual void OnStart() { }

    /// <summary>The way to the game selection.</summary>
    protected virtual void Leave() => WayOut.ToShelf();

    /// <summary>Whatever way led out of the game, its music doesn't go on behind the next one.</summary>
    void EndWithGame(Scene scene, bool added)
    {
        if (World.Current.Scenes.Game != game) Object.Destroy();
    }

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
