using Kelmo;

namespace Settings.Audio;

/// <summary>Music and sounds of a drawing game. While a child draws, one tune follows another, with a breath between them.</summary>
public sealed class AudioHandler : Component
{
    const float Breath = 1;

    static readonly PerRun<AudioHandler?> first = new();

    public required AudioSource musicAudioSource;

    /// <summary>By their numbers: 1 opens and closes, 3 brings a sticker.</summary>
    public required AudioClip[] sfx;

    public required AudioClip mainMenuMusic;
    public required AudioClip[] musics;

    /// <summary>The menu is shown, whose tune goes on and on.</summary>
    public bool onMainMenu = true;

    float musicLength, elapsedTime;

    public static AudioHandler? instance => first.Value.Alive() ? first.Value : null;

    public void PlayMusicList()
    {
        AudioClip track = musics[Chance.Whole(0, musics.Length)];
        if (!musicAudioSource.IsPlaying)
        {
            musicAudioSource.Loop = false;
            musicAudioSource.Play(track);
        }
        (musicLength, elapsedTime) = (track.Seconds, 0);
    }

    /// <summary>Its tune begins, or goes on if the screen before has it too.</summary>
    public void OpenMenu()
    {
        if (onMainMenu && musicAudioSource.IsPlaying) return;
        onMainMenu = true;
        ClearMusicSource();
        PlayMainMenuMusic();
    }

    public void PlayMainMenuMusic()
    {
        musicAudioSource.Loop = true;
        musicAudioSource.Play(mainMenuMusic);
    }

    public void ClearMusicSource() => musicAudioSource.Clip = null;

    public void StopMusic() => musicAudioSource.Stop();

    public void PlaySfx(int ClipId) => sfx[ClipId].Play();

    protected override void OnCreated()
    {
        if (instance is not null) return;
        first.Value = this;
        AudioController.Instance.Stop(AudioController.SoundType.Music);       // what the shell plays
    }

    protected override void OnFrame()
    {
        if (onMainMenu) return;
        elapsedTime += Time.Delta;
        if (elapsedTime >= musicLength + Breath) PlayMusicList();
    }
}
