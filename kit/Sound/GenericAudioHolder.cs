using Kelmo;

/// <summary>Praise and "try again" sounds of a game; each time another one.</summary>
public sealed class GenericAudioHolder : SingletonBehaviour<GenericAudioHolder>
{
    public List<AudioClip> m_correctAudios = [];
    public List<AudioClip> m_wrongAudios = [];

    /// <summary>The one on its object; without one it gets its own.</summary>
    public AudioSource? mainAudioSource;

    /// <summary>It goes with the next scene, but stays for a pause screen. Off, it outlives all scenes.</summary>
    public bool DestroyOnLoad;

    public void PlayRandomCorrectAudio() => PlayOneOf(m_correctAudios);

    public void PlayRandomWrongAudio() => PlayOneOf(m_wrongAudios);

    /// <summary>Without a clip the last one is played again.</summary>
    public void PlayClip(AudioClip? clip)
    {
        AudioSource source = mainAudioSource ??= Object.OwnSource();
        if (clip is not null) source.Clip = clip;
        source.Play();
    }

    protected override void OnFirstFrame()
    {
        if (DestroyOnLoad) World.Current.Scenes.SceneLoaded += GoWithScene;
        else World.Current.Scenes.Keep(Object);
        mainAudioSource = Object.OwnSource();
    }

    void GoWithScene(Scene scene, bool added)
    {
        if (scene.Name.Contains("PauseModal", StringComparison.OrdinalIgnoreCase)) return;
        World.Current.Scenes.SceneLoaded -= GoWithScene;
        Object.Destroy();
    }

    void PlayOneOf(List<AudioClip> clips)
    {
        if (clips.Count > 0) PlayClip(clips[Chance.Whole(0, clips.Count)]);
    }
}
