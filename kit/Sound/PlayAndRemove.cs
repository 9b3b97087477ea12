/// <summary>One player of exclusive sounds. Its object bears the name of the clip that it played last.</summary>
public sealed class PlayAndRemove : Component
{
    public readonly AudioSource audioSource = new();

    public bool IsPlaying => audioSource.IsPlaying;

    public void Play(AudioClip audioClip, bool loop, float volume, float duration, float pitch, float panStereo, float startFrom, AudioMixerGroup? audioMixerGroup)
    {
        Object.Name = audioClip.Name;
        (audioSource.Clip, audioSource.Loop, audioSource.Volume, audioSource.Pan) = (audioClip, loop, volume, panStereo);
        audioSource.Pitch = pitch * (audioMixerGroup?.Pitch ?? 1);
        audioSource.PlayFrom(startFrom);
    }

    protected override void OnCreated() => Object.Add(audioSource);
}

/// <summary>Sounds that are changed together.</summary>
/// <param name="pitch">Multiplies the pitch of each.</param>
public sealed class AudioMixerGroup(float pitch = 1)
{
    public float Pitch { get; set; } = pitch;
}
