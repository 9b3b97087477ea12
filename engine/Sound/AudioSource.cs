namespace Engine;

/// <summary>A loudspeaker of an object's own. It plays one clip at a time and falls silent with its object.</summary>
public sealed class AudioSource : Component
{
    AudioClip? clip;
    Voice? voice;
    float volume = 1, pitch = 1;

    /// <summary>Another clip ends the one that plays; it begins with the next <see cref="Play"/>.</summary>
    public AudioClip? Clip
    {
        get => clip;
        set
        {
            if (clip == value) return;
            Stop();
            clip = value;
        }
    }

    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            if (voice is not null) voice.Volume = value;
        }
    }

    public float Pitch
    {
        get => pitch;
        set
        {
            pitch = value;
            if (voice is not null) voice.Pitch = value;
        }
    }

    public bool Loop { get; set; } = true;

    public bool IsPlaying => voice is { IsPlaying: true, Paused: false };

    /// <summary>Begins the clip anew.</summary>
    public void Play()
    {
        voice?.Stop();
        voice = clip is null ? null : World.Current.Mixer.Play(clip, volume, Loop);
        if (voice is not null) voice.Pitch = pitch;
    }

    public void Play(AudioClip? tune)
    {
        Clip = tune;
        Play();
    }

    public void Pause(bool paused = true)
    {
        if (voice is not null) voice.Paused = paused;
    }

    public void Stop()
    {
        voice?.Stop();
        voice = null;
    }

    protected override void OnDisabled() => Stop();
}
