using Sound;
using static AudioController.SoundType;

namespace Kelmo.Tests.Kit;

public sealed class AudioTests
{
    static readonly AudioClip walk = Clip("walk", 60), storm = Clip("storm", 60), bell = Clip("bell", 1), splash = Clip("splash", 2);

    static AudioController Audio => AudioController.Instance;

    static string[] Heard => [.. World.Current.Mixer.Playing.Select(voice => voice.Clip.Name)];

    [Fact]
    public void The_same_tune_goes_on_over_a_change_of_scenes_and_another_takes_its_place()
    {
        using var bench = new Engine.Bench();
        Audio.Play(walk, Music, 0.4f);
        Scenes.Load("Test");
        bench.Seconds(3);
        Audio.Play(walk, Music, 0.3f);
        Voice voice = Assert.Single(bench.World.Mixer.Playing);
        Assert.Equal((true, 0.3f), (voice.Position > 2.9, voice.Volume));
        Audio.Play(storm, Music);
        Assert.Equal(["storm"], Heard);
    }

    /// <summary>Its tune is a static field, so it was made when somebody looked at the screen ahead.</summary>
    [Fact]
    public void The_same_tune_goes_on_in_a_screen_that_was_looked_at_ahead()
    {
        string folder = Directory.CreateTempSubdirectory("kelmo-music").FullName;
        using (var bench = new Engine.Bench())
        {
            bool isSeen = false;
            UserFiles.KeepIn(folder);
            bench.World.Scenes.Shell.Add("Menu", scene => scene.Add(new SceneObject("Music") { new BackgroundMusic(Sounds.Music("lullaby", dress)) }));
            bench.World.Scenes.Shell.Add("Level", scene =>
            {
                scene.Add(new SceneObject("Music") { new BackgroundMusic(Level.Tune, 0.35f) });
                isSeen = true;
            });
            Scenes.Load("Menu");
            bench.Seconds(2);
            Scenes.PaintAhead("Level");
            bench.World.Gallery.FitTo(320, 180);
            var painter = new Painter(bench.World);
            Beside.Until(() =>
            {
                painter.Compose(320, 180);
                return isSeen;
            });
            Scenes.Load("Level");
            bench.Seconds(1);
            Voice voice = Assert.Single(bench.World.Mixer.Playing);
            Assert.Equal((true, 0.35f), (voice.Position > 2.9, voice.Volume));
            Assert.Same(voice.Clip, Level.Tune);                      // and is kept like any other
        }
        Directory.Delete(folder, recursive: true);
    }

    static readonly Dress dress = new(Shift: 4, Pace: 1.01);

    static class Level
    {
        public static readonly AudioClip Tune = Sounds.Music("lullaby", dress);
    }

    [Fact]
    public void Music_that_changes_smoothly_fades_out_and_in_to_the_stored_volume()
    {
        using var bench = new Engine.Bench();
        Audio.ChangeVolume(Music, 0.8f);
        Audio.Play(walk, Music, 0.4f, switchMusicSmooth: true);       // nothing to fade out yet
        Audio.Play(storm, Music, 0.4f, switchMusicSmooth: true);
        bench.Seconds(0.25f);
        Assert.Equal(0.2f, bench.World.Mixer.Playing.Single().Volume, 2);
        Time.Scale = 0;                                               // a pause holds the fade
        bench.Seconds(2);
        Assert.Equal(["walk"], Heard);
        Time.Scale = 1;
        bench.Seconds(0.5f);
        Assert.Equal(["storm"], Heard);
        Assert.Equal(0.16f, bench.World.Mixer.Playing.Single().Volume, 1);
        bench.Seconds(0.5f);
        Assert.Equal(0.8f * AudioController.UsualMusic, bench.World.Mixer.Playing.Single().Volume, 2);
    }

    [Fact]
    public void Exclusive_sounds_overlap_and_their_players_are_used_again()
    {
        using var bench = new Engine.Bench();
        for (int i = 0; i < 10; i++) Audio.Play(bell, SoundEffect2D);
        Assert.Equal(10, Heard.Length);
        bench.Seconds(1.1f);
        Audio.Play(splash, Narration, startFrom: 1.5f, panStereo: -1);
        Assert.Equal((10, "splash"), (Audio.Object.Children.Count, Audio.Object.Children[0].Name));
        Assert.Equal((true, 1.5f), (Audio.IsSoundPlaying(splash), Audio.GetSoundProgress(splash)));
        bench.Seconds(0.6f);
        Assert.Empty(Heard);
        RoutineHolder.Instance.Execute(Audio.ClearExclusiveSounds());
        bench.Frames(10);
        Assert.Equal(4, Audio.Object.Children.Count);
    }

    [Fact]
    public void Sounds_that_are_not_exclusive_push_out_first_what_ends_by_itself()
    {
        using var bench = new Engine.Bench(new SceneObject("Sound") { new AudioController { SoundEffectChannel = 2 } });
        void Play(AudioClip clip, bool loop) => Audio.Play(clip, SoundEffect2D, loop: loop, exclusiveSound: false);
        Play(storm, true);
        Play(bell, false);
        Play(splash, true);
        Assert.Equal(["storm", "splash"], Heard);
        Play(walk, true);                                             // only loops are left: they go in turn
        Assert.Equal(["splash", "walk"], Heard);
        Audio.StopSound(splash);
        Assert.Equal(["walk"], Heard);
    }

    [Fact]
    public void Stopping_effects_silences_narration_too_but_not_the_music()
    {
        using var bench = new Engine.Bench();
        Audio.Play(walk, Music);
        Audio.Play(storm, SoundEffect2D, loop: true);
        Audio.Play(splash, Narration);
        Audio.Play(bell, Speech);                                     // never heard
        Audio.Play(null, SoundEffect2D);
        Audio.StopSound(storm, exclusive: true);
        Assert.Equal(["walk", "splash"], Heard);
        Audio.Stop(SoundEffect2D);
        Assert.Equal(["walk"], Heard);
        Audio.Pause();
        Audio.Resume();
        Assert.Equal(["walk"], Heard);
    }

    /// <summary>Steps must not go on behind the pause, nor in the next level.</summary>
    [Fact]
    public void A_loop_waits_for_the_end_of_a_pause_and_ends_with_its_scene()
    {
        using var bench = new Engine.Bench();
        Audio.Play(storm, SoundEffect2D, loop: true);
        Audio.Play(walk, SoundEffect2D, loop: true, exclusiveSound: false);
        bench.Frames(1);
        Time.Scale = 0;
        bench.Frames(1);
        Audio.Play(bell, SoundEffect2D);                              // a button of the pause screen
        Assert.True(Audio.IsSoundPlaying(storm));                     // no game begins it a second time
        Assert.Equal(["bell"], bench.World.Mixer.Playing.Where(voice => !voice.Paused).Select(voice => voice.Clip.Name));
        Time.Scale = 1;
        bench.Frames(1);
        Assert.DoesNotContain(bench.World.Mixer.Playing, voice => voice.Paused);
        Scenes.Load("Test", () => Audio.Play(splash, SoundEffect2D, loop: true));
        bench.Frames(1);
        Assert.Equal(["bell", "splash"], Heard.Order());
    }

    [Fact]
    public void A_sound_lasts_as_long_as_something_goes_on()
    {
        bool walks = false;
        float speed = 1;
        var hero = new SceneObject("Hero") { new SoundWhile(walk, () => walks) { Volume = 0.3f, Pitch = () => speed } };
        using var bench = new Engine.Bench(hero);
        void Expect(bool isHeard)
        {
            bench.Frames(1);
            Assert.Equal(isHeard ? ["walk"] : [], Heard);
        }
        Expect(false);
        walks = true;
        Expect(true);
        speed = 2;
        bench.Frames(1);
        Assert.Equal((0.3f, 2), (bench.World.Mixer.Playing[0].Volume, bench.World.Mixer.Playing[0].Pitch));
        Time.Scale = 0;
        Expect(false);
        Time.Scale = 1;
        Expect(true);
        Audio.MuteSounds();
        Expect(false);
        Audio.UnMuteSounds();
        Expect(true);
        hero.Active = false;
        Expect(false);
    }

    [Fact]
    public void A_game_may_destroy_the_audio_manager_and_gets_a_new_one()
    {
        using var bench = new Engine.Bench();
        Audio.Play(walk, Music);
        Scenes.Find("AudioManager")!.Destroy();
        Audio.Play(storm, Music);
        bench.Frames(1);
        Assert.Equal(["storm"], Heard);
    }

    [Fact]
    public void Volumes_are_kept_for_the_next_run_but_it_never_begins_mute()
    {
        var stored = new PreferenceFile();
        using (var bench = new Engine.Bench())
        {
            bench.World.Preferences = stored;
            Audio.ChangeVolume(Music, 0.5f);
            Audio.MuteAll();
            Audio.Play(bell, SoundEffect2D);
            Assert.Empty(Heard);
            Assert.Equal(("mute", "mute"), (Preferences.GetString("musicsettings"), Preferences.GetString("soundsettings")));
        }
        using var next = new Engine.Bench();
        next.World.Preferences = stored;
        Assert.Equal((0.5f, false, false), (Audio.MusicVolume(), Audio.IsMusicMuted, Audio.IsSoundMuted));
        Assert.Equal(("unmute", "unmute"), (Preferences.GetString("musicsettings"), Preferences.GetString("soundsettings")));
    }

    [Fact]
    public void What_a_game_muted_is_heard_again_in_the_selection()
    {
        using var bench = new Engine.Bench();
        SceneKeeper scenes = bench.World.Scenes;
        scenes.Shell.Add("Selection", _ => scenes.CloseGame());
        Audio.Play(walk, Music);
        scenes.Open(new SceneList("game") { { "Menu", _ => { } } });
        bench.Frames(1);
        Audio.MuteAll();
        bench.World.Mixer.Volume = 0;
        Scenes.Load("Selection");
        bench.Frames(1);
        Assert.Equal((1, false, false), (bench.World.Mixer.Volume, Audio.IsMusicMuted, Audio.IsSoundMuted));
        Assert.Equal(["walk"], Heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Music_that_grew_quiet_under_a_clip_is_as_loud_as_before_afterwards(bool sceneEnds)
    {
        var holder = new AudioHolder { audios = [splash], UseAudioController = true, SlowMusicWhilePlaying = true };
        using var bench = new Engine.Bench(new SceneObject("Holder") { holder });
        Audio.Play(walk, Music, 0.6f);
        holder.PlayFirst("spl");
        Assert.Equal(0.2f, Audio.MusicVolume(), 3);
        if (sceneEnds) Scenes.Load("Test");
        bench.Seconds(sceneEnds ? 0.1f : 2.1f);
        Assert.Equal((1, 0.6f), (Audio.MusicVolume(), bench.World.Mixer.Playing.Single(voice => voice.Clip == walk).Volume));
    }

    [Fact]
    public void A_holder_of_praise_stays_for_a_pause_and_goes_with_the_next_scene()
    {
        var holder = new GenericAudioHolder { m_correctAudios = [bell], DestroyOnLoad = true };
        using var bench = new Engine.Bench(new SceneObject("Praise") { holder });
        bench.World.Scenes.Shell.Add("PauseModalNew", _ => { });
        bench.World.Scenes.Shell.Add("Hud", _ => { });
        GenericAudioHolder.Instance.PlayRandomWrongAudio();           // there is none
        GenericAudioHolder.Instance.PlayRandomCorrectAudio();
        Assert.Equal(["bell"], Heard);
        Scenes.Add("PauseModalNew");
        bench.Frames(2);
        Assert.True(holder.Alive());
        Scenes.Add("Hud");
        bench.Frames(2);
        Assert.False(holder.Alive());
    }

    static AudioClip Clip(string name, float seconds) => new(name, (int)(seconds * AudioClip.Rate), () => new(0));

    [Fact]
    public void Rain_is_silent_with_the_switch_for_sounds_and_behind_a_pause()
    {
        using var bench = new Engine.Bench(new SceneObject("Storm") { new WeatherSound(() => 1) });
        float Loudness() => World.Current.Mixer.Playing.Max(voice => voice.Volume);
        bench.Seconds(2);
        Assert.InRange(Loudness(), 0.3f, 1);
        Audio.MuteSounds();
        bench.Frames(1);
        Assert.Equal(0, Loudness());
        Audio.UnMuteSounds();
        bench.Seconds(2);
        Time.Scale = 0;
        bench.Frames(1);
        Assert.Equal(0, Loudness());
    }
}
