namespace Kelmo.Games.GreetingCards;

/// <summary>
/// Plays sounds by name, and a theme that goes on and on. Each game has its own type and with it its own sounds and
/// volumes, which last as long as the program runs.
/// </summary>
public abstract class CardSounds<T> : Component where T : CardSounds<T>
{
    public readonly record struct SOUND(string name, AudioClip audio);

    sealed class Shared
    {
        public T? Instance;
        public Dictionary<string, AudioClip> Clips = [];
        public float Effects = 1, Music = 1;
    }

    static readonly PerRun<Shared> shared = new(() => new Shared());

    readonly Dictionary<AudioSource, Voice> passing = [];             // sounds on channels that were made for them

    public SOUND[] sounds = [];

    /// <summary>It stays when other screens are opened.</summary>
    public bool persist;

    public AudioSource themeSource = null!;
    public List<AudioSource> soundSources = [];

    public static T? instance => shared.Value.Instance.Alive() ? shared.Value.Instance : null;

    public static float sfxVolume
    {
        get => shared.Value.Effects;
        set
        {
            shared.Value.Effects = value;
            foreach (AudioSource channel in instance?.soundSources ?? []) channel.Volume = value;
        }
    }

    public static float musicVolume
    {
        get => shared.Value.Music;
        set
        {
            shared.Value.Music = value;
            if (instance is T live) live.themeSource.Volume = value * AudioController.UsualMusic;
        }
    }

    /// <summary>A name without a sound stays silent.</summary>
    public static void PlaySound(string name, bool loop = false, float volume = 1)
    {
        if (shared.Value.Clips.TryGetValue(name, out AudioClip? clip)) PlaySound(clip, loop, volume, name);
    }

    public static void PlaySound(AudioClip clip, bool loop = false, float volume = 1, string name = "Sound")
    {
        if (instance is not T live) return;
        if (live.soundSources.Find(live.IsIdle) is AudioSource free)
        {
            free.Object.Name = name;
            (free.Loop, free.Clip, free.Volume) = (loop, clip, sfxVolume * volume);
            free.Play();
            return;
        }
        AudioSource channel = CreateNewSource(name);
        (channel.Loop, channel.Volume) = (loop, sfxVolume * volume);
        live.passing[channel] = World.Current.Mixer.Play(clip, channel.Volume);
    }

    /// <summary>A text, in the language of the program.</summary>
    public static void Say(string text) => PlaySound(Texts.Speech(text));

    public static void PlayTheme(string name)
    {
        if (shared.Value.Clips.TryGetValue(name, out AudioClip? clip)) PlayTheme(clip);
    }

    /// <summary>The music of the rest of the program falls silent.</summary>
    public static void PlayTheme(AudioClip clip)
    {
        if (instance is not T live) return;
        AudioController.Instance.Stop(AudioController.SoundType.Music);
        (live.themeSource.Loop, live.themeSource.Volume) = (true, musicVolume * AudioController.UsualMusic);
        live.themeSource.Play(clip);
    }

    public static void StopSound(string name)
    {
        foreach (AudioSource channel in Playing(name)) channel.Stop();
    }

    public static bool IsPlaying(string name) => Playing(name).Any();

    public static AudioSource CreateNewSource(string name)
    {
        var channel = new AudioSource { Loop = false };
        instance!.Object.Add(new SceneObject(name) { channel });
        instance.soundSources.Add(channel);
        return channel;
    }

    /// <summary>Whether the theme begins with the manager; else a menu starts it.</summary>
    protected virtual bool StartsTheme => true;

    protected override void OnCreated()
    {
        if (instance is null) shared.Value.Instance = (T)this;
        else Object.Destroy();
        soundSources = [.. Object.Children.Select(child => child.Get<AudioSource>())];
        themeSource = Get<AudioSource>();
        shared.Value.Clips = sounds.ToDictionary(sound => sound.name, sound => sound.audio);
        if (StartsTheme) PlayTheme("theme");
        if (!persist) return;
        Scenes.Keep(Object);
        SceneList? game = World.Current.Scenes.Game;
        Scenes.Loaded += (_, _) =>
        {
            if (World.Current.Scenes.Game != game && Object.Alive()) Object.Destroy();       // its theme doesn't play on behind other games
        };
    }

    static IEnumerable<AudioSource> Playing(string name) =>
        shared.Value.Clips.TryGetValue(name, out AudioClip? clip) ? instance?.soundSources.Where(channel => channel.IsPlaying && channel.Clip == clip) ?? [] : [];

    bool IsIdle(AudioSource channel) => !channel.IsPlaying && passing.GetValueOrDefault(channel) is not { IsPlaying: true };
}

/// <summary>On means that the game is silent. Like the other buttons it swings when a finger comes over it.</summary>
public abstract class CardSoundToggle<T>(Action<bool> onChange) : ToyToggle(onChange, false, DrawSign), IHoverable where T : CardSounds<T>
{
    const float Radius = 40;

    void IHoverable.OnEnter(Pointer pointer)
    {
        Object.FinishTweens(callBack: false);
        Object.PunchScale(new Vector2(0.1f), 0.25f).InRealTime();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (CardSounds<T>.instance is null) return;
        bool isMuted = CardSounds<T>.sfxVolume == 0;
        IsOn = isMuted;
        World.Current.Mixer.Volume = isMuted ? 0 : 1;
        (CardSounds<T>.sfxVolume, CardSounds<T>.musicVolume) = isMuted ? (0, 0) : (1, 1);
    }

    static void DrawSign(Pen pen, bool isMuted) =>
        new RoundButton(isMuted ? Icon.SoundOff : Icon.Sound, isMuted ? Mix(Plum, Mushroom, 0.55f) : Plum, () => { }, Radius).Pictures.First().Draw(pen.Canvas);
}
