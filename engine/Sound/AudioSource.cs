namespace Engine;

/// <summary>A loudspeaker of an object's own. It plays one clip at a time and falls silent with its object.</summary>
public sealed class AudioSource : Component
{
    AudioClip? clip;
    Voice? voice;
    float volume = 1, pitch = 1, pan;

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

    /// <summary>-1 is left, 1 is right.</summary>
    public float Pan
    {
        get => pan;
        set
        {
            pan = value;
            if (voice is not null) voice.Pan = value;
        }
    }

    /// <summary>Holds from the next <see cref="Play()"/> on.</summary>
    public bool Loop { get; set; } = true;

    public bool IsPlaying => voice is { IsPlaying: true, Paused: false };

    /// <summary>The second of the clip that is heard now.</summary>
    public float Position => IsPlaying ? (float)(voice!.Position % clip!.Seconds) : 0;

    /// <summary>Begins the clip anew.</summary>
    public void Play() => PlayFrom(0);

    /// <summary>Begins at a later second of the clip.</summary>
    public void PlayFrom(float second)
    {
        voice?.Stop();
        voice = clip is null ? null : World.Current.Mixer.Play(clip, volume, Loop, second, pitch);
        if (voice is not null) voice.Pan = pan;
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

    /// <summary>Goes on after a pause; what doesn't play at all begins.</summary>
    public void Resume()
    {
        if (voice is { IsPlaying: true }) Pause(false);
        else Play();
    }

    /// <summary>Lets what plays now fade into another clip.</summary>
    public void FadeTo(AudioClip next, float loudness, float seconds)
    {
        voice = World.Current.Mixer.CrossFade(voice, next, loudness, seconds);
        (clip, volume, Loop) = (next, loudness, true);
        (voice.Pitch, voice.Pan) = (pitch, pan);
    }

    public void Stop()
    {
        voice?.Stop();
        voice = null;
    }

    protected override void OnDisabled() => Stop();
}
