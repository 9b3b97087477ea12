using Kelmo.Tests.Games;

namespace Kelmo.Games.ACriacao2;

public sealed class CreationDaysTests
{
    public static TheoryData<int> Days => [.. Enumerable.Range(1, Day.Last)];

    /// <summary>Whoever changes a day's text learns here which coin nobody can reach any more.</summary>
    [Theory, MemberData(nameof(Days))]
    public void Each_day_can_be_walked_to_its_end_and_back_for_the_coin_that_was_left_behind(int day)
    {
        using Play play = Start(day);
        AC2_GameController game = AC2_GameController.Instance!;
        Assert.Equal(AC2_GameController.m_maxCoins, Scenes.Objects().Count(it => it.Name == LevelScene.Coin));
        SceneObject first = LevelScene.NextCoin()!;
        first.Name = "Left behind";
        var fair = new FairPlayer();
        while (!game.IsDone)
        {
            if (LevelScene.NextCoin() is null) first.Name = LevelScene.Coin;
            Vector2 next = LevelScene.NextCoin()!.WorldPosition;
            int coins = game.m_coinCount;
            for (double until = Time.RealNow + 60; game.m_coinCount == coins;)
            {
                Assert.True(Time.RealNow < until, $"day{day}.txt: from {game.m_player.Object.Position:0} nobody reaches the coin at {next:0}");
                Assert.True(game.m_canPlay, $"day{day}.txt: who wants the coin at {next:0} falls at {game.m_player.Object.Position:0}");
                fair.Play(play);
                play.Frame();
            }
        }
        play.Until(() => play.CanTap("Next"), seconds: 5);
    }

    /// <summary>The first day's coins bring light.</summary>
    [Theory, InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void Each_coin_brings_something_that_lies_before_who_runs_on(int day)
    {
        const float HalfScreen = 8;
        using Play play = Start(day);
        var seen = new HashSet<SceneObject>();
        while (LevelScene.NextCoin() is SceneObject coin)
        {
            float here = coin.X;
            AC2_GameController.Instance!.m_player.Object.WorldPosition = coin.WorldPosition;
            play.Until(() => !coin.Alive(), seconds: 1);
            Assert.Contains(Scenes.Objects().Where(it => it is { Name: "Gift", IsActive: true } && seen.Add(it)).ToArray(), gift => gift.X - here is > 0 and < HalfScreen);
        }
    }

    [Theory]
    [InlineData(4, "SunWithRays", "Moon", "Star")]
    [InlineData(5, "GreatFish", "Dove")]
    [InlineData(6, "Lion", "Adam", "Eve")]
    public void What_is_told_of_a_day_comes_on_it(int day, params string[] made)
    {
        using Play play = Play.Game("creation-days");
        LevelMap map = LevelScene.Map(day, out var legend);
        Assert.Empty(made.Except(map.Signs.Select(it => legend.GetValueOrDefault(it.Sign, "").Split(' ')[0])));
    }

    /// <summary>Sees everything late, and stops at each edge before it jumps.</summary>
    [Fact]
    public void A_slow_child_brings_light_into_the_first_day()
    {
        using Play play = Start(1);
        var child = new SlowChild(play, new FairPlayer());
        play.Until(() => AC2_GameController.Instance!.IsDone, seconds: 150, meanwhile: child.Play);
    }

    [Theory, MemberData(nameof(Days))]
    public void Who_never_goes_back_misses_a_coin(int day)
    {
        using Play play = Start(day);
        AC2_GameController game = AC2_GameController.Instance!;
        float end = LevelScene.Map(day, out _).Width;
        play.Until(() => game.m_player.Object.X > end - 2 || !game.m_canPlay, seconds: 120,
            meanwhile: () => play.Keep(FairRunner.Steer(game.m_player, new Vector2(end, 0), lowest: 0.5f)));
        Assert.InRange(game.m_coinCount, 0, AC2_GameController.m_maxCoins - 1);
    }

    /// <summary>There he loses his coins.</summary>
    [Theory, MemberData(nameof(Days))]
    public void The_hand_sends_nobody_into_the_sea(int day)
    {
        using Play play = Start(day);
        AC2_GameController game = AC2_GameController.Instance!;
        if (Scenes.Find("Ferry") is SceneObject ferry) game.m_player.Object.WorldPosition = ferry.WorldPosition + new Vector2(0, 1.5f);
        for (double end = Time.Now + 60; Time.Now < end;)
        {
            if (Scenes.FindAll<PressHere>().Any(it => it.Shown is { Name: "Middle" })) play.Press(Key.Right, 0.1f);
            play.Frame();
            Assert.True(game.m_canPlay, $"day{day}.txt: falls at {game.m_player.Object.Position:0}");
        }
    }

    [Fact]
    public void Who_falls_into_the_sea_begins_the_same_day_without_its_message_and_without_coins()
    {
        using Play play = Start(2);
        AC2_GameController game = AC2_GameController.Instance!;
        play.Until(() => game.m_coinCount == 2, seconds: 30, meanwhile: play.Fairly);
        play.Keep();
        (game.m_player.Object.Position, game.m_player.m_velocity) = (new Vector2(23, 1), Vector2.Zero);
        play.Until(() => AC2_GameController.Instance is { m_coinCount: 0, m_canPlay: true }, seconds: 4);
        Assert.Equal("Level2", play.Scene);
        play.Until(() => play.CanTap("Jump"), seconds: 2);
        Assert.Equal(AC2_GameController.m_maxCoins, Scenes.Objects().Count(it => it.Name == LevelScene.Coin));
        play.Hold(Scenes.Find("Right")!, 6);                          // a finger that holds the arrow can't jump: now he is careful
        Assert.True(AC2_GameController.Instance!.m_canPlay);
    }

    /// <summary>From one button to the other in no time, and the rock is far away.</summary>
    [Fact]
    public void Who_taps_jump_right_after_he_has_stopped_at_the_edge_comes_down_on_the_bank()
    {
        using Play play = Start(3);
        SceneObject rock = Scenes.Find("Ferry")!, run = Scenes.Find("Right")!;
        play.Hold(run, 4);
        play.Until(() => rock.X < 25, seconds: 20);
        play.Until(() => rock.X > 28, seconds: 20);                   // it goes away from him
        play.Hold(run, 0.3f);
        play.Tap("Jump");
        play.Wait(1.5f);
        Assert.True(AC2_GameController.Instance!.m_canPlay);
    }

    [Fact]
    public void Who_still_holds_the_arrow_where_the_world_ends_is_seen_whole_and_shown_the_other_one()
    {
        const float HalfOfHim = 0.8f;
        using Play play = Start(2);
        Led.Loses();
        play.Down(play.PlaceOf("Left"));
        play.Wait(4);
        Assert.Contains(Scenes.FindAll<PressHere>(), it => it.Shown?.Name == "Right");
        Assert.True(AC2_GameController.Instance!.m_player.Object.X > HalfOfHim);
    }

    [Fact]
    public void With_the_seventh_coin_nobody_steers_any_more()
    {
        using Play play = Start(1);
        AC2_GameController game = AC2_GameController.Instance!;
        play.Keep(Key.Left);
        play.Wait(0.2f);
        for (int coin = 0; coin < AC2_GameController.m_maxCoins; coin++) game.AddCoins(Vector2.Zero);
        play.Wait(0.5f);
        Assert.Equal(0, game.m_player.m_velocity.X, 0.1f);
        Assert.NotNull(Scenes.Find("Good"));
    }

    [Fact]
    public void A_fall_with_all_coins_takes_nothing_away()
    {
        using Play play = Start(1);
        AC2_GameController game = AC2_GameController.Instance!;
        for (int coin = 0; coin < AC2_GameController.m_maxCoins; coin++) game.AddCoins(Vector2.Zero);
        game.m_player.Object.Position = new Vector2(30, 1);
        play.Wait(4);
        Assert.True(AC2_GameController.Instance == game && game.IsDone);
        play.Tap("Next");
        play.Until(() => play.Scene == "Level2", seconds: 3);
    }

    [Fact]
    public void A_star_that_has_faded_lets_fall_who_stands_on_it()
    {
        using Play play = Start(4);
        AC2_PlatformerController star = play.Find<AC2_PlatformerController>();
        AC2_KiroMovement kiro = AC2_GameController.Instance!.m_player;
        play.Until(() => star.Alpha == 1, seconds: 20);
        kiro.Object.Position = star.Object.Position;
        play.Until(() => star.Alpha < AC2_PlatformerController.Solid, seconds: 20, meanwhile: () => Assert.Equal(star.Object.Y, kiro.Object.Y, 0.05f));
        play.Until(() => !AC2_GameController.Instance!.m_canPlay, seconds: 2);
    }

    static Play Start(int day)
    {
        Play play = Play.Game("creation-days");
        Scenes.Load($"Level{day}");
        play.Until(() => play.CanTap("Next"), seconds: 5);
        play.Wait(1);                                                 // the message has come in
        play.Tap("Next");
        play.Until(() => play.CanTap("Jump"), seconds: 5);
        return play;
    }
}
