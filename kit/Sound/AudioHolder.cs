namespace Kelmo.App;

/// <summary>Clips that a scene plays by number or by name. The music can grow quiet meanwhile.</summary>
public sealed class AudioHolder : SingletonBehaviour<AudioHolder>
{
    /// <summary>What is left of the music's loudness under a clip.</summary>
    const float Quiet = 0.2f;

    public List<AudioClip> audios = [];
    public bool AutoPlayFirst;
    public AudioSource? mainAudioSource;
    public bool SlowMusicWhilePlaying;

    /// <summary>Play through the audio controller instead of a loudspeaker of its own.</summary>
    public bool UseAudioController;

    public bool DestroyOnLoad;

    readonly List<(float Stored, float Heard)> dimmed = [];

    static AudioController Audio => AudioController.Instance;

    AudioSource Source => mainAudioSource ??= Object.OwnSource();

    public void Play(int id)
    {
        if (id >= 0 && id < audios.Count) PlayClip(audios[id]);
    }

    public void Play(string name) => PlayClip(GetClip(name));

    /// <summary>The first clip with this text in its name.</summary>
    public void PlayFirst(string name) => PlayClip(audios.Find(clip => clip.Name.Contains(name, StringComparison.Ordinal)));

    public void PlayRandom()
    {
        if (audios.Count > 0) Play(Chance.Whole(0, audios.Count));
    }

    public void PlayClip(AudioClip? clip)
    {
        if (clip is null) return;
        if (!UseAudioController)
        {
            Source.Clip = clip;
            Play();
            return;
        }
        if (SlowMusicWhilePlaying) Run(SlowMusic(clip));
        Audio.Play(clip, AudioController.SoundType.SoundEffect2D);
    }

    /// <summary>Plays the clip that its own loudspeaker holds.</summary>
    public void Play()
    {
        if (SlowMusicWhilePlaying && Source.Clip is AudioClip clip) Run(SlowMusic(clip));
        if (!UseAudioController) Source.Play();
    }

    /// <summary>With the audio controller this ends all effects and narration of the program.</summary>
    public void StopAudio()
    {
        if (UseAudioController) Audio.Stop(AudioController.SoundType.SoundEffect2D);
        else Source.Stop();
    }

    public AudioClip? GetClip(string name) => audios.Find(clip => clip.Name == name);

    public string GetName(int index) => audios[index].Name;

    /// <summary>Makes the music quiet for as long as a clip takes.</summary>
    public IEnumerator<Wait> SlowMusic(AudioClip currenClip)
    {
        var before = (Stored: Audio.MusicVolume(), Heard: Audio.LoudnessOfMusic);
        dimmed.Add(before);
        if (before.Stored > 0) Audio.ChangeVolume(AudioController.SoundType.Music, before.Stored * Quiet);
        yield return Wait.RealSeconds(currenClip.Seconds);
        dimmed.Remove(before);
        PutBack(before);
    }

    protected override void OnFirstFrame()
    {
        if (DestroyOnLoad) SetToDestroOnLoad();
        if (AutoPlayFirst) Play(0);
        if (Object.Parent is not null || Object.Scene != Scenes.Active) Scenes.Active.Add(Object);
    }

    /// <summary>The volume is stored: left as it is, the music would stay quiet in all later runs.</summary>
    protected override void OnDisabled()
    {
        if (dimmed.Count > 0) PutBack(dimmed[0]);
        dimmed.Clear();
    }

    static void PutBack((float Stored, float Heard) volume)
    {
        Audio.ChangeVolume(AudioController.SoundType.Music, volume.Stored);
        Audio.LoudnessOfMusic = volume.Heard;
    }
}
