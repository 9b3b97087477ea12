namespace Managers;

/// <summary>
/// The lesson's own sounds. Each of its five channels plays one clip at a time: the next one takes its place. The first handler goes on from
/// the menu into the lesson, so that the tune does, too; it ends with the lesson, or when the child leaves the game.
/// </summary>
public sealed class BT_AudioHandler : Component
{
    /// <summary>The name of its object.</summary>
    public const string Holder = "Audio Handler";

    /// <summary>The shared effects. A star opens a question, and is heard when the answer is right.</summary>
    public const int Begin = 0, Type = 1, Star = 2, Wrong = 3, Jump = 4, Shot = 5, Death = 6, Water = 7, Coin = 8;

    /// <summary>Letters tick below the voice that reads them aloud.</summary>
    const float Tick = 0.5f;

    static readonly PerRun<BT_AudioHandler?> first = new();

    readonly AudioClip[] sharedSfx = [.. new[] { "harp-up", "type", "star", "wrong", "jump", "sling", "heart-lost", "splash", "coin" }.Select(Sounds.Effect)];

    readonly AudioSource
        musicAudioSource = new() { Volume = AudioController.UsualMusic },
        ambienceAudioSource = new() { Volume = 0.25f },
        sfxAudioSource = new() { Loop = false },
        sfx2AudioSource = new() { Loop = false },
        movementAudioSource = new() { Loop = false, Volume = 0.3f, Clip = Sounds.Effect("step") };

    SceneList? game;

    public static BT_AudioHandler? instance => first.Value.Alive() ? first.Value : null;

    public static void Play(int Id, bool SecondaryAudioSource = false) => instance?.PlaySfx(Id, SecondaryAudioSource);

    /// <summary>Changes the music. The tune that plays already goes on, and doesn't begin anew.</summary>
    public void PlayMusic(AudioClip Music, bool Loop)
    {
        const float FadeSeconds = 0.5f;
        if (musicAudioSource.IsPlaying && musicAudioSource.Clip?.Name == Music.Name) return;
        musicAudioSource.Loop = Loop;
        bool isStillMade = World.Current.Mixer.IsHeard && !Music.IsReady;
        if (isStillMade) musicAudioSource.FadeTo(Music, AudioController.UsualMusic, FadeSeconds);              // no silence until then
        else musicAudioSource.Play(Music);
    }

    public void StopMusc() => musicAudioSource.Stop();

    public void PlayAmbience(AudioClip Music, bool Loop)
    {
        ambienceAudioSource.Loop = Loop;
        ambienceAudioSource.Play(Music);
    }

    public void StopAmbience() => ambienceAudioSource.Stop();

    /// <param name="SecondaryAudioSource">Over what the first effect channel plays.</param>
    public void PlaySfx(int Id, bool SecondaryAudioSource = false)
    {
        AudioSource channel = SecondaryAudioSource ? sfx2AudioSource : sfxAudioSource;
        channel.Volume = Id == Type ? Tick : 1;
        channel.Play(sharedSfx[Id]);
    }

    public void PlaySfx(AudioClip Clip)
    {
        sfxAudioSource.Volume = 1;
        sfxAudioSource.Play(Clip);
    }

    /// <summary>A step.</summary>
    public void PlayMovementSfx() => movementAudioSource.Play();

    protected override void OnCreated()
    {
        AudioSource[] channels = [musicAudioSource, ambienceAudioSource, sfxAudioSource, sfx2AudioSource, movementAudioSource];
        foreach (AudioSource channel in channels) Object.Add(channel);
        if (instance is not null) return;
        first.Value = this;
        game = World.Current.Scenes.Game;
        Scenes.Keep(Object);
        Scenes.Loaded += ChangeScene;
        Run(TakeOver());
    }

    /// <summary>The wind waits for the end of a pause.</summary>
    protected override void OnFrame() => ambienceAudioSource.Pause(Time.Scale == 0);

    protected override void OnDestroyed() => Scenes.Loaded -= ChangeScene;

    /// <summary>What the game selection played is heard until the first tune is there.</summary>
    IEnumerator<Wait> TakeOver()
    {
        yield return Wait.Until(() => musicAudioSource.Clip is AudioClip tune && (tune.IsReady || !World.Current.Mixer.IsHeard));
        AudioController.Instance.Stop();
    }

    /// <summary>The wind stays in the lesson where it blew.</summary>
    void ChangeScene(Scene scene, bool added)
    {
        if (World.Current.Scenes.Game != game) Object.Destroy();
        else if (!added) StopAmbience();
    }
}
