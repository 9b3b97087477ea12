namespace Kelmo.Games.GraoMostarda2;

public sealed class MustardSeedLogsTests
{
    static GM2_GameController Game => GM2_GameController.instance;

    static GM2_HudController Hud => GM2_HudController.instance;

    /// <summary>Who changes levels.txt is told here what went wrong.</summary>
    [Fact]
    public void Each_level_has_three_birds_and_can_be_won()
    {
        using Play play = Begin();
        Assert.All(Game.Levels, level => Assert.Equal(3, level.Count(log => log.HasBird)));
        play.Until(() => play.Scene == "Victory", seconds: 400, meanwhile: play.Fairly);
    }

    /// <summary>A log that asks for two leaves can't be reached with one, and he lands on it from above only.</summary>
    [Theory, InlineData(0.3f, 1, 2.75f), InlineData(1.5f, 2, 6.5f), InlineData(2.6f, 3, 12.7f), InlineData(4.6f, 2, 6.5f)]
    public void The_longer_the_button_is_held_the_higher_he_jumps(float seconds, int power, float height)
    {
        using Play play = Begin();
        foreach (GM2_LogScript log in Game.m_logs.Skip(1)) log.Object.X = 50;
        float Height() => Game.m_player.Object.Y - Game.Scrolls.Y - Gorge.Lowest;
        play.Press(Key.Space, seconds);
        play.Wait(0.1f);
        float highest = 0;
        play.Until(() => Game.m_player.m_onGround, seconds: 5, () => highest = MathF.Max(highest, Height()));
        Assert.Equal((power, 0), (Game.m_index, MathF.Round(Height(), 2)));
        Assert.Equal(height, highest, 0.25f);
    }

    [Fact]
    public void In_the_air_the_button_does_nothing_and_he_passes_a_log_from_below()
    {
        using Play play = Begin();
        play.Press(Key.Space, 0.1f);
        play.Wait(0.2f);
        play.Press(Key.Space, 0.2f);
        float speed = Game.m_player.GetSpeed().Y;
        play.Wait(0.1f);
        Assert.True(Game.m_player.GetSpeed().Y < speed);
        play.Until(() => Game.m_player.m_onGround, seconds: 2);
        Assert.Same(Game.m_logs[1], Game.m_player.Log);
    }

    [Fact]
    public void Who_falls_into_the_water_begins_below_and_keeps_his_birds_and_the_clock()
    {
        using Play play = Begin();
        play.Until(() => Hud.m_birdCount == 1, seconds: 30, meanwhile: play.Fairly);
        float time = Hud.m_time;
        play.Keep();
        Game.m_player.Object.Y = Gorge.Pool + Game.Scrolls.Y - 1;
        Game.m_player.Push(1);
        play.Wait(0.2f);
        Assert.Equal((1, 0, Gorge.Lowest), (Hud.m_birdCount, Game.Scrolls.Y, Game.m_player.Object.Y));
        Assert.True(Hud.m_time > time);
    }

    [Fact]
    public void When_time_is_up_the_level_begins_anew_and_nobody_wins_it_any_more()
    {
        using Play play = Begin();
        play.Until(() => Hud.m_birdCount == 2, seconds: 60, meanwhile: play.Fairly);
        play.Keep();
        Hud.m_time = Hud.m_startTime - 1.1f;
        play.Until(() => Hud.Lost.Active, seconds: 3);
        Assert.False(Game.m_playable);
        play.Wait(1);
        play.Tap("Again");
        play.Wait(1);
        play.Tap("Go");
        play.Wait(1);
        Assert.Equal((1, 0, 0f), (Game.m_level, Hud.m_birdCount, Hud.m_time));
    }

    [Fact]
    public void Who_begins_anew_from_the_pause_stays_in_his_level_and_who_comes_again_begins_with_the_first()
    {
        using Play play = Begin();
        play.Until(() => Hud.Won.Active, seconds: 100, meanwhile: play.Fairly);
        play.Keep();
        play.Wait(1);
        play.Tap("Next");
        play.Wait(1);
        play.Tap("Go");
        play.Wait(0.5f);
        LeavePause("Restart");
        Assert.Equal((2, 0), (Game.m_level, Hud.m_birdCount));
        play.Tap("Go");
        play.Wait(0.5f);
        LeavePause("Leave");
        play.Until(() => play.CanTap("Go"), seconds: 60, meanwhile: play.Fairly);
        Assert.Equal(1, Game.m_level);

        void LeavePause(string way)
        {
            play.Tap("Pause");
            play.Wait(1);
            play.Tap(way);
            play.Wait(2);
        }
    }

    [Fact]
    public void Who_cant_read_what_a_level_brings_gets_a_hand_to_go_on()
    {
        using Play play = Begin();
        play.Until(() => play.CanTap("Next"), seconds: 200, meanwhile: play.Fairly);
        play.Tap("Next");
        play.Until(() => Scenes.FindAll<PressHere>().Any(it => it.Shown is { Name: "Go" }), seconds: 13);
    }

    static Play Begin()
    {
        Play play = Play.Game("mustard-seed-logs");
        play.Tap("Play");
        play.Until(() => play.CanTap("Go"), seconds: 60, meanwhile: play.ReadOn);
        play.Wait(1);
        play.Tap("Go");
        play.Wait(0.5f);
        return play;
    }
}
