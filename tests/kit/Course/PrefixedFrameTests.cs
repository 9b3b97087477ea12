/*
 * Runs the shared manager, menu and hud through small subclasses in a world with three scenes, and
 * checks what outlives a change of scene. The constructor prepares the shell, registers the scenes
 * and loads "Menu", so each test begins there with its music playing. A load is followed by a few
 * frames before anything is looked up, and objects must then be fetched anew, since a reference
 * from before may belong to the old scene. Two further tests cover one-of-a-kind components and
 * scenery that moves with the hero.
 */
namespace Kelmo.Tests.Kit;

/// <summary>The frame of menu, game and victory that some twenty games stand in.</summary>
public sealed class PrefixedFrameTests : WorldTests
{
    /// <summary>
    /// Each clip is sixty seconds long, far more than the few frames of a test, so none drops out
    /// of Heard by running to its end.
    /// </summary>
    static readonly AudioClip theme = new("theme", 60 * AudioClip.Rate, () => new(0)), shellMusic = new("shell", 60 * AudioClip.Rate, () => new(0));

    public PrefixedFrameTests()
    {
        Shell.Prepare(world);
        SceneList game = world.Scenes.Shell;
        game.Add("Menu", scene => scene.Add(
            new SceneObject("Manager") { new Manager { menuTheme = theme, Title = new("título", "title", "título") } },
            new SceneObject("Buttons") { new Menu() }));
        // This manager has no menuTheme; its music is the clip of the AudioSource on the same
        // object.
        game.Add("Quiet menu", scene => scene.Add(new SceneObject("Manager") { new AudioSource { Clip = shellMusic }, new Manager { musicVolume = 1 } }));
        game.Add("Game", scene => scene.Add(new Canvas { new Hud() }));
        Scenes.Load("Menu");
        Frames(2);
    }

    [Fact]
    public void A_restart_keeps_what_was_reached_and_the_menu_begins_afresh()
    {
        Scenes.Find<Menu>()!.GoToGame();
        Frames(2);
        Manager first = PrefixedManager.Running<Manager>();
        // The level lives on the manager, which a restart keeps, while the hud is built anew. Only
        // the way back to the menu replaces the manager and so returns the level to 0.
        first.level = 2;
        Hud hud = PrefixedHud.Running<Hud>();
        hud.PauseGame();
        hud.RestartGame();
        Frames(2);
        // The hud paused the game before it restarted, so a scale of 1 shows that the restart also
        // lets time run again.
        Assert.Equal((2, 1), (PrefixedManager.Running<Manager>().level, Time.Scale));
        Assert.NotSame(hud, PrefixedHud.Running<Hud>());
        PrefixedHud.Running<Hud>().PauseGame();
        PrefixedHud.Running<Hud>().QuitGame();
        Frames(2);
        Assert.Equal(("Menu", 0, 1), (Scenes.Active.Name, PrefixedManager.Running<Manager>().level, Time.Scale));
        Assert.False(first.Alive());
        Assert.Single(Scenes.FindAll<Manager>());
    }

    [Fact]
    public void The_menu_has_its_own_music_and_takes_it_along()
    {
        Assert.Equal(["theme", "title"], Heard);
        // Puts other music in place of the theme, so that the next load of the menu has something
        // to replace.
        AudioController.Instance.Play(shellMusic, AudioController.SoundType.Music);
        Scenes.Load("Menu");
        Frames(2);
        Assert.Equal(["theme", "title"], Heard);
        Scenes.Load("Quiet menu");                                    // its tune lies on the manager's own loudspeaker
        Frames(2);
        // Single does a second job here: it throws if the theme or the title of the former menu is
        // still playing.
        Assert.Equal(("shell", 1), (world.Mixer.Playing.Single().Clip.Name, world.Mixer.Playing.Single().Volume));
        Scenes.Load("Menu");
        Frames(2);
        Scenes.Find<Menu>()!.QuitGame();
        Frames(1);
        Assert.DoesNotContain("theme", Heard);
        Assert.DoesNotContain("title", Heard);
    }

    /// <summary>A game that was left in silence goes on in silence; the first press must bring the sound back.</summary>
    [Fact]
    public void The_mute_button_knows_what_an_earlier_scene_did()
    {
        Scenes.Find<Menu>()!.GoToGame();
        Frames(2);
        PrefixedHud.Running<Hud>().MuteGame();
        PrefixedHud.Running<Hud>().RestartGame();
        Frames(2);
        Assert.True(PrefixedHud.Running<Hud>().muted);
        // The new hud has to start with muted set. If it started with false, this press would
        // silence the game once more instead of bringing the volume back to 1.
        PrefixedHud.Running<Hud>().MuteGame();
        Assert.Equal(1, world.Mixer.Volume);
    }

    [Fact]
    public void One_of_a_kind_is_found_again_after_a_change_of_scenes_and_a_lasting_one_stays_alone()
    {
        Assert.Null(Lasting.Found);
        world.Scenes.Shell.Add("Town", scene => scene.Add(new SceneObject("One") { new Lasting { m_doNotDestroy = true } }, new SceneObject("Other") { new Passing() }));
        Scenes.Load("Town");
        Frames(2);
        (Lasting lasting, Passing passing) = (Lasting.instance, Passing.instance);
        // The second load builds another Lasting, which has to give way to the one that survived.
        // The Passing of the first load goes with its scene, so instance must find the new one and
        // not hold on to the old.
        Scenes.Load("Town");
        Frames(2);
        Assert.Same(lasting, Assert.Single(Scenes.FindAll<Lasting>()));
        Assert.Same(lasting, Lasting.instance);
        Assert.NotSame(passing, Passing.instance);
    }

    [Theory]
    [InlineData(10, 0, 0)]       // only the hero moves
    [InlineData(0, 10, 0)]       // only the camera moves
    [InlineData(10, 10, 5)]
    public void Scenery_follows_a_hero_whom_the_camera_follows(float heroWay, float cameraWay, float layerWay)
    {
        var hero = new SceneObject("Hero");
        var layer = new SceneObject("Hills") { new PlayerParallax { m_player = hero, m_parallaxSpeed = 0.5f } };
        Scenes.Active.Add(hero);
        Scenes.Active.Add(layer);
        // These frames pass before anything moves, so the way is measured from the starting
        // places. With hero and camera both 10 further on, the layer goes 10 * 0.5 = 5; if only
        // one of them moves, it stays.
        Frames(2);
        hero.X += heroWay;
        Camera.Position += new Vector2(cameraWay, 0);
        Frames(2);
        Assert.Equal(layerWay, layer.X);
    }

    /// <summary>
    /// Sorted by name, so the order in which the voices began doesn't matter.
    /// </summary>
    static string[] Heard => [.. World.Current.Mixer.Playing.Select(voice => voice.Clip.Name).Order()];

    sealed class Manager : PrefixedManager { public int level; }

    sealed class Menu : PrefixedMenu;

    sealed class Hud : PrefixedHud;

    sealed class Lasting : FoundSingleton<Lasting>;

    sealed class Passing : FoundSingleton<Passing>;
}
