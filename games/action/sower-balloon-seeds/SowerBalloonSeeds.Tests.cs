namespace Kelmo.Games.Semeador1;

public sealed class SowerBalloonSeedsTests
{
    const string OutOfTime = "The time is up.", OutOfSeeds = "The seeds are all gone.", OutOfBalloons = "All the balloons have popped.";

    static OS1_GameController Game => OS1_GameController.instance;

    static OS1_HudController Hud => OS1_HudController.instance;

    static OS1_NuvaMovement Nuva => Game.Nuva;

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_sows_well_makes_three_fields_bloom(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => play.Scene == "OS1_Conclusion", seconds: 200, meanwhile: play.Fairly);
        play.Wait(14);
        Assert.Equal("OS1_Conclusion", play.Scene);
        play.Celebrate(seconds: 3);
    }

    [Fact]
    public void Without_flowers_the_time_runs_out_and_the_same_level_begins_afresh()
    {
        using Play play = Begin();
        play.Press(Key.Up);
        play.Until(() => play.Sees(OutOfTime), seconds: 92);
        Assert.Equal((1, "00:00"), (Game.m_level, Hud.m_timerText.Text));
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.Sees("OBJECTIVE 1"), seconds: 1);
        play.Until(() => Game.IsPlaying, seconds: 5, meanwhile: play.ReadOn);
        Assert.Equal((15, 0, 3), (Hud.m_seedsInBag.Count, Hud.m_seedsPlanted.Count, Nuva.m_balloonCount));
        play.Wait(5);
        Assert.Equal(Hud.m_beginningTime, Hud.m_timer);               // she only looks on
    }

    /// <summary>The last seed falls on good soil, but the bag was empty before it came down.</summary>
    [Fact]
    public void An_empty_bag_loses_once_and_its_last_seed_comes_too_late()
    {
        using Play play = Begin();
        Hud.m_seedsInBag.Count = 2;
        Hud.m_seedsPlanted.Count = Hud.m_seedsPlanted.Goal - 1;
        play.Until(() => !Aim.IsGood, seconds: 5);
        play.Wait(0.2f);
        play.Press(Key.Space);
        play.Until(() => Aim.IsGood, seconds: 5);
        play.Wait(0.1f);
        play.Press(Key.Space);
        play.Until(() => play.Sees(OutOfSeeds), seconds: 2);
        play.Wait(3);
        Assert.Equal((1, 9), (Game.m_level, Hud.m_seedsPlanted.Count));
        play.Tap("Leave");
        play.Until(() => play.Scene == "Menu", seconds: 1);
    }

    [Fact]
    public void Each_bird_pops_one_balloon_and_the_third_ends_the_flight()
    {
        using Play play = Begin();
        for (int left = 2; left >= 0; left--)
        {
            SceneObject touched = Nuva.m_balloons[2];
            Game.m_birdSpawners[1].SpawnNewBirb(-1);
            SceneObject bird = Game.Loose.Children[^1];
            play.Until(() => Nuva.m_balloonCount == left, seconds: 2, meanwhile: () => bird.Position = touched.WorldPosition);
            play.Wait(0.3f);
            Assert.Equal((left, false), (Nuva.m_balloonCount, touched.Active));
        }
        play.Until(() => play.Sees(OutOfBalloons), seconds: 2);
        Nuva.LoseBalloon(Nuva.m_balloons[0]);                         // another bird, while she lies there
        Assert.Equal(0, Nuva.m_balloonCount);
        play.Wait(1);
        play.Tap("Again");
        play.Wait(0.2f);
        Assert.True(Nuva.m_balloons.TrueForAll(balloon => balloon.Active));
    }

    /// <summary>A slow computer takes her far beyond the end of the field in a single frame.</summary>
    [Theory, InlineData(1), InlineData(-1)]
    public void She_comes_back_from_beyond_the_end(int direction)
    {
        using Play play = Begin();
        (Nuva.Object.X, Nuva.m_direction) = (direction > 0 ? 33 : -9, direction);
        play.Wait(0.2f);
        Assert.Equal(-direction, Nuva.m_direction);
        play.Wait(1);
        Assert.InRange(Nuva.Object.X, -6.5f, 31);
    }

    [Fact]
    public void Levels_grow_faster_and_a_retry_changes_nothing()
    {
        using Play play = Begin();
        foreach (var (level, speed, birds, pitch) in new[] { (1, 5f, 0f, 1f), (2, 6, 0, 1.1f), (3, 7, 0.5f, 1.2f) })
        {
            for (int attempt = 0; attempt < 2; attempt++)
            {
                play.Until(() => Game.IsPlaying, seconds: 5, meanwhile: play.ReadOn);
                Assert.Equal((level, speed, birds, pitch), (Game.m_level, Nuva.m_hSpeed, Game.m_birdSpawners[0].m_speed, Game.m_music.Pitch));
                if (attempt == 0) Game.ReloadGame();
            }
            Hud.m_seedsPlanted.Count = Hud.m_seedsPlanted.Goal;
            play.Until(() => !Game.IsPlaying, seconds: 1);
        }
        play.Until(() => play.Scene == "OS1_Conclusion", seconds: 3);
    }

    /// <summary>Waits for a while, and then ten presses a second wherever she is.</summary>
    [Theory, InlineData(0.6f), InlineData(3), InlineData(5.4f), InlineData(7.8f), InlineData(10.2f), InlineData(12.6f)]
    public void Who_hammers_the_seed_button_wins_nothing(float waits)
    {
        using Play play = Begin();
        play.Press(Key.Up);
        play.Wait(waits);
        play.Until(() => play.Sees(OutOfSeeds), seconds: 20, meanwhile: () =>
        {
            play.Press(Key.Space);
            play.Wait(0.08f);
        });
        Assert.Equal(1, Game.m_level);
    }

    /// <summary>Again and again the same button, wherever Nuva is.</summary>
    [Theory, InlineData(0.1f), InlineData(0.3f), InlineData(0.6f), InlineData(1.2f)]
    public void Who_sows_without_looking_empties_the_bag(float pause)
    {
        using Play play = Begin();
        play.Until(() => play.Sees(OutOfSeeds), seconds: 40, meanwhile: () =>
        {
            play.Press(Key.Space);
            play.Wait(pause);
        });
        Assert.Equal(1, Game.m_level);
    }

    [Fact]
    public void Before_the_first_move_no_time_runs_out_and_no_bird_comes()
    {
        using Play play = Begin();
        play.Wait(60);
        Assert.Equal((Hud.m_beginningTime, 0), (Hud.m_timer, Game.m_birdCount));
        play.Press(Key.Space);
        play.Wait(20);
        Assert.InRange(Hud.m_timer, 69, 71);
        Assert.Equal(1, Game.m_birdCount);
    }

    /// <summary>A child who can't read needs most of a second to press when the ring has come, and does what the hand shows.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void A_slow_child_gets_through(int luck)
    {
        using Play play = Begin(luck);
        float seen = 0, rests = 0;
        PressHere help = play.Find<PressHere>();
        play.Until(() => Game.m_level == 2 || play.Sees("Almost!"), seconds: 92, meanwhile: () =>
        {
            seen = Aim.IsGood ? seen + Time.Delta : 0;
            rests -= Time.Delta;
            if (rests > 0) return;
            if (help.Shown is { Name: "Arrow" } arrow) play.Press(arrow.Y > 0 ? Key.Up : Key.Down);
            else if (seen > 0.7f) play.Press(Key.Space);
            else return;
            rests = 2.5f;
        });
        Assert.Equal(2, Game.m_level);
    }

    /// <summary>To the moment when Nuva flies.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("sower-balloon-seeds", luck: luck);
        play.Tap("Play");
        play.Until(() => OS1_GameController.Found?.IsPlaying == true, seconds: 60, meanwhile: play.ReadOn);
        return play;
    }
}
