// What is stored: volumes, and whether music and sounds are mute. Each sound is played as loud as its game says.
public sealed partial class AudioController
{
    const string musicSettings = "musicsettings", soundSettings = "soundsettings";
    /// <summary>
    /// These words are themselves stored. A value that doesn't read as the first one counts as not
    /// muted, so renaming it would drop the mutes stored so far.
    /// </summary>
    const string muteLabel = "mute", unMuteLabel = "unmute";
    const string soundVolume = "soundVolume", musicVolume = "musicVolume", narrationVolume = "narrationVolume";

    /// <summary>
    /// Copies of the stored volumes: filled by LoadGameSettings, then kept in step by ChangeVolume.
    /// </summary>
    float m_soundVolume, m_narrationVolume, m_musicVolume;
    /// <summary>
    /// The last one holds what EndMuteOfGame saw at its previous call, so that leaving a game can
    /// be told from being outside one.
    /// </summary>
    bool _muteMusic, _muteAudio, wasInGame;

    public bool IsMusicMuted => _muteMusic;

    /// <summary>Effects and narration are not heard.</summary>
    public bool IsSoundMuted => _muteAudio;

    /// <summary>How loud the music channel is now.</summary>
    internal float LoudnessOfMusic { get => _musicChannel.Volume; set => _musicChannel.Volume = value; }

    public float MusicVolume() => Preferences.GetFloat(musicVolume, 1);

    public float SoundVolume() => Preferences.GetFloat(soundVolume, 1);

    public float NarrationVolume() => Preferences.GetFloat(narrationVolume, 1);

    /// <summary>Stores a volume; the music takes it at once.</summary>
    public void ChangeVolume(SoundType currentType, float volume)
    {
        switch (currentType)
        {
            case SoundType.Music:
                _musicChannel.Volume = m_musicVolume = volume;
                Preferences.SetFloat(musicVolume, volume);
                break;
            case SoundType.SoundEffect2D:
                m_soundVolume = volume;
                // Without its clip a channel is no longer found by name in IsSoundPlaying and
                // GetSoundProgress.
                foreach (AudioSource channel in _soundEffectChannels) channel.Clip = null;
                Preferences.SetFloat(soundVolume, volume);
                break;
            case SoundType.Narration:
                m_narrationVolume = volume;
                Preferences.SetFloat(narrationVolume, volume);
                break;
        }
    }

    public void MuteMusic()
    {
        _muteMusic = true;
        ChangeMusicState(muteLabel);
        _musicChannel.Pause();
    }

    public void UnMuteMusic()
    {
        ChangeMusicState(unMuteLabel);
        _muteMusic = false;
        _musicChannel.Resume();
    }

    public void MuteSounds()
    {
        // Only the flag and the stored word change here; whoever plays asks for the flag, as
        // SoundWhile does in every frame.
        ChangeSoundState(muteLabel);
        _muteAudio = true;
    }

    public void UnMuteSounds()
    {
        ChangeSoundState(unMuteLabel);
        _muteAudio = false;
    }

    public void MuteAll()
    {
        MuteSounds();
        MuteMusic();
    }

    public void UnMuteAll()
    {
        UnMuteMusic();
        UnMuteSounds();
    }

    /// <summary>
    /// Both words are written each time, the unchanged one taken from its flag: muting the music
    /// while sounds are on stores "mute" and "unmute".
    /// </summary>
    void ChangeMusicState(string newState) => Store(newState, StateOf(_muteAudio));

    void ChangeSoundState(string newState) => Store(StateOf(_muteMusic), newState);

    static string StateOf(bool muted) => muted ? muteLabel : unMuteLabel;

    static void Store(string music, string sound)
    {
        Preferences.SetString(musicSettings, music);
        Preferences.SetString(soundSettings, sound);
    }

    void LoadGameSettings()
    {
        (m_soundVolume, m_musicVolume, m_narrationVolume) = (SoundVolume(), MusicVolume(), NarrationVolume());
        // Both are read before either is applied, because applying one stores both. With sounds
        // stored as "mute" and the flag still false, UnMuteMusic would write "unmute" over it, and
        // a later read would lose the mute.
        bool music = IsStoredAsMute(musicSettings), sound = IsStoredAsMute(soundSettings);
        if (music) MuteMusic();
        else UnMuteMusic();
        if (sound) MuteSounds();
        else UnMuteSounds();
    }

    static bool IsStoredAsMute(string key) => Preferences.GetString(key, unMuteLabel).Equals(muteLabel, StringComparison.OrdinalIgnoreCase);

    /// <summary>A child who muted a game would find the selection silent, and no button there to change it.</summary>
    void EndMuteOfGame(Scene scene, bool added)
    {
        bool isInGame = World.Current.Scenes.Game is not null;
        // Acts only on the step from a game to none, and overwrites the stored mutes too. From one
        // game straight to another, a mute stays.
        if (wasInGame && !isInGame && (_muteMusic || _muteAudio)) UnMuteAll();
        wasInGame = isInGame;
    }
}
