// What is playing, and how far it is.
public sealed partial class AudioController
{
    /// <summary>Whether any effect channel plays; exclusive sounds don't count.</summary>
    public bool isSoundPlaying() => _soundEffectChannels.Exists(channel => channel.IsPlaying);

    public bool IsSoundPlaying(AudioClip sound) =>
        (_soundEffectChannels.Find(channel => channel.Clip?.Name == sound.Name)
        ?? _exclusiveSounds.FindLast(player => player.Object.Name == sound.Name)?.audioSource) is AudioSource source && IsTaken(source);

    /// <summary>The second of the clip that is heard now.</summary>
    public float GetSoundProgress(AudioClip sound)
    {
        if (!IsSoundPlaying(sound)) return 0;
        AudioSource? source = _soundEffectChannels.Find(channel => channel.Clip?.Name == sound.Name)
            ?? _exclusiveSounds.Find(player => player.Object.Name == sound.Name)?.audioSource;
        return source?.Position ?? 0;
    }

    /// <summary>How many seconds the clip takes at this pitch, or as it is played just now through a group.</summary>
    public float GetSoundLength(AudioClip sound, float pitch, AudioMixerGroup? group = null)
    {
        if (group is null) return sound.Seconds / pitch;
        if (_exclusiveSounds.FindLast(player => player.Object.Name == sound.Name) is not { audioSource.Clip: AudioClip playing })
            return sound.Seconds / (pitch * group.Pitch);
        World.Current.Log.Write(FormattableString.Invariant($"{playing.Seconds}"));
        return playing.Seconds;
    }

    /// <summary>Lets two thirds of the players go, the last ones first, one in a frame.</summary>
    public IEnumerator<Wait> ClearExclusiveSounds()
    {
        int kept = _exclusiveSounds.Count / 3;
        for (int i = _exclusiveSounds.Count - 1; i > kept; i--)
        {
            _exclusiveSounds[i].Object.Destroy();
            _exclusiveSounds.RemoveAt(i);
            yield return Wait.Frame;
        }
    }
}
