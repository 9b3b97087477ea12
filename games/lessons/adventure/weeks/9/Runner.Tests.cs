using Brotevo;
using static Brotevo.BrotevoPlayer;

namespace Kelmo.Tests.Games;

/// <summary>The week in which Kiro runs by himself.</summary>
public sealed class AdventureRunnerTests
{
    static readonly Talker keeper = new("Jesus", new Term("J", "J", "J"), Hello: [new Term("Oi", "Hi", "Hola")]);

    [Fact]
    public void One_press_lets_him_run_the_next_one_jump_and_before_a_brook_he_waits()
    {
        using Play play = Level(" @             ^^^               1\n###############^^^##################\n###############^^^##################");
        BrotevoPlayer kiro = play.Find<BrotevoPlayer>();
        Assert.Equal(PlayerStates.None, kiro.m_playerState);
        play.Press(Key.Space);
        play.Wait(0.4f);
        Assert.Equal(PlayerStates.Running, kiro.m_playerState);
        play.Press(Key.Space);
        play.Wait(0.3f);
        Assert.Equal(PlayerStates.Jumping, kiro.m_playerState);
        Assert.InRange(kiro.Object.Y, 4, 5.5f);
        play.Wait(4);
        Assert.True(kiro.IsAtEdge);
        Assert.InRange(kiro.Object.X, 13, 15);
        play.Press(Key.Space);
        play.Wait(1.3f);
        Assert.Equal((PlayerStates.Running, true), (kiro.m_playerState, kiro.Object.X > 18));
    }

    [Fact]
    public void A_stone_knocks_him_back_unless_he_jumps()
    {
        using Play play = Level(" @        R                    1\n################################\n################################");
        BrotevoPlayer kiro = play.Find<BrotevoPlayer>();
        int bumps = 0;
        kiro.OnObstacleCollision += () => bumps++;
        play.Press(Key.Space);
        play.Wait(3);
        Assert.Equal((1, PlayerStates.None), (bumps, kiro.m_playerState));
        Assert.InRange(kiro.Object.X, 7.6f, 8.8f);
        play.Press(Key.Space);                                        // one press is enough to get over it now
        play.Until(() => kiro.Object.X > 14, seconds: 3);
        Assert.Equal(1, bumps);
    }

    [Fact]
    public void Who_jumps_a_little_too_late_gets_over_it_after_the_bump()
    {
        using Play play = Level(" @        R                    1\n################################\n################################");
        BrotevoPlayer kiro = play.Find<BrotevoPlayer>();
        bool isBumped = false;
        kiro.OnObstacleCollision += () => isBumped = true;
        play.Press(Key.Space);
        play.Until(() => isBumped, seconds: 3);
        play.Press(Key.Space);
        play.Until(() => kiro.Object.X > 14, seconds: 3);
    }

    [Fact]
    public void Who_only_jumps_before_a_bird_is_shown_how_to_drive_it_away()
    {
        using Play play = Level(" @             v               1\n################################\n################################");
        play.Until(() => Scenes.FindAll<PressHere>().Any(it => it.Shown?.Name == "Attack"), seconds: 10, meanwhile: () => play.Press(Key.Space, 0.1f));
    }

    [Fact]
    public void The_shield_keeps_pebbles_off_and_a_strike_drives_the_bird_away()
    {
        using Play play = Level(" @             v               1\n################################\n################################");
        BrotevoPlayer kiro = play.Find<BrotevoPlayer>();
        int bumps = 0;
        kiro.OnObstacleCollision += () => bumps++;
        play.Press(Key.Space);
        play.Until(() => kiro.Object.X > 8, seconds: 3);
        play.Press(Key.Down);
        Assert.Equal(PlayerStates.Defending, kiro.m_playerState);
        kiro.Damage();
        Assert.Equal(0, bumps);
        play.Until(() => kiro.m_playerState == PlayerStates.None, seconds: 1);
        play.Until(() => bumps == 1, seconds: 6);                     // without a shield a pebble pushes him
        play.Until(() => Scenes.Find<ArcherEnemyBehaviour>() is null, seconds: 10, meanwhile: play.Fairly);
        play.Until(() => kiro.Object.X > 18, seconds: 6, meanwhile: play.Fairly);
    }

    [Fact]
    public void Grumo_pushes_whoever_comes_too_near_and_nobody_gets_past_him()
    {
        using Play play = Level(" @             g               1\n################################\n################################");
        BrotevoPlayer kiro = play.Find<BrotevoPlayer>();
        for (int i = 0; i < 40; i++) play.Press(Key.Space, 0.2f);
        Assert.InRange(kiro.Object.X, 5, 15);
        play.Until(() => Scenes.Find<WarriorEnemyBehaviour>() is null, seconds: 5, meanwhile: () => play.Press(Key.Right, 0.3f));
    }

    /// <summary>Whoever presses just anything comes to the end as well, and is never in the ground or lost in the water.</summary>
    [Theory, InlineData(1), InlineData(2)]
    public void Keys_at_random_lead_to_the_boat(int seed)
    {
        using Play play = Play.Game("adventure");
        AppController.SELECTED_WEEK = (AppConstants.Theme)9;
        Scenes.Load(Week.Chosen.Scene);
        play.Wait(0.5f);
        var luck = new Random(seed);
        LevelMap map = Sign.Read(Week.Chosen.ReadLevel());
        play.Until(() => play.Scene != Week.Chosen.Scene, seconds: 900, meanwhile: () =>
        {
            BrotevoPlayer kiro = play.Find<BrotevoPlayer>();
            Assert.InRange(kiro.Object.X, 0, map.Width);
            Assert.InRange(kiro.Object.Y, 0, map.Height + 5);
            if (kiro.m_playerState == PlayerStates.Talking) play.Fairly();
            else play.Press(luck.Next(6) switch { 0 => Key.Right, 1 => Key.Down, _ => Key.Space }, luck.NextSingle() * 0.5f);
        });
    }

    static Play Level(string text)
    {
        Play play = Play.Game("adventure");
        var file = new WeekFile("run", [], [], [keeper]) { Signs = { ['R'] = "obstacle Rock", ['v'] = "stone thrower", ['g'] = "thorn keeper" } };
        LevelMap map = Sign.Read(("[Test: Meadow, grass]\n" + text).Split('\n'));
        World.Current.Scenes.Shell.Add("Test", scene => RunnerScene.Build(scene, map, file, new WeekNineGameManager()));
        Scenes.Load("Test");
        play.Wait(0.3f);
        return play;
    }
}
