// An effect that loops belongs to the scene that began it and to its time. Nobody has to end it for a pause or the next level.
public sealed partial class AudioController
{
    readonly Dictionary<AudioSource, Scene> _loops = [];
    List<AudioSource> _waiting = [];
    bool _timeStands;

    IEnumerable<AudioSource> Effects => _soundEffectChannels.Concat(_exclusiveSounds.Select(player => player.audioSource));

    /// <summary>What waits for the end of a pause still has its player.</summary>
    bool IsTaken(AudioSource source) => source.IsPlaying || _waiting.Contains(source);

    protected override void OnFrame()
    {
        if (_timeStands == (Time.Scale == 0)) return;
        _timeStands = !_timeStands;
        foreach (AudioSource source in _waiting) source.Pause(false);
        _waiting = _timeStands ? [.. Effects.Where(source => source is { Loop: true, IsPlaying: true })] : [];
        foreach (AudioSource source in _waiting) source.Pause();
    }

    void Silence(AudioSource? source)
    {
        if (source is null) return;
        source.Stop();
        _waiting.Remove(source);
    }

    void EndLoopsOfOtherScenes(Scene scene, bool added)
    {
        if (added) return;
        foreach (AudioSource source in Effects.Where(source => source.Loop && _loops.GetValueOrDefault(source) != scene)) Silence(source);
    }
}
