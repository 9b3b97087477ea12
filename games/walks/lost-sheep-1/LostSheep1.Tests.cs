/*
 * Plays the two stages by program and checks the rules for sheep, bears, hearts, box and clock.
 * Begin opens a stage and returns a Play, which each test disposes. The tests then set positions
 * or Life directly, hold keys, let time pass with Wait or Until, and read the state back. Life is
 * static, so it is reached without the shepherd and goes along into the next scene.
 */
namespace Kelmo.Games.OvelhaPerdida1;

public sealed class LostSheep1Tests
{
    /// <summary>Who changes a stage's file is told here what went wrong.</summary>
    [Theory, InlineData("Stage_0"), InlineData("Stage_1")]
    public void Wherever_the_sheep_is_there_is_a_way_far_around_the_bears_once_the_thorns_are_open(string stage)
    {
        using Play play = Begin(stage);
        SceneObject shepherd = play.Find<OP1_PlayerController>().Object, sheep = Scenes.Find("Sheep")!;
        var ravine = play.Find<Ravine>();
        // No way is known while the box is out of its hole. Calling Solved directly opens the way
        // without the pushing, and the short wait lets that take effect.
        Assert.Null(ravine.Next(shepherd.Position));
        Scenes.FindAll<BoxYard>().Single().Solved!();
        play.Wait(0.1f);
        // The sheep is moved to each S of the field in turn, since a way to one place says nothing
        // of the others.
        foreach (Vector2 at in StageScene.ReadField(stage == "Stage_0" ? 0 : 1).PlacesOf('S'))
        {
            sheep.Position = at;
            Assert.NotNull(ravine.Next(shepherd.Position));
        }
    }

    [Fact]
    public void A_held_arrow_pushes_the_box_all_the_way_into_its_hole()
    {
        using Play play = Begin("Stage_1");
        var yard = Scenes.Find<BoxYard>()!;
        // One unit left of the box, so that the held right arrow walks him against it and on.
        play.Find<OP1_PlayerController>().Object.Position = yard.Boxes.First().Position - new Vector2(1, 0);
        play.Keep(Key.Right);
        play.Wait(4);
        Assert.True(yard.IsSolved);
    }

    /// <summary>The fold often lies below on the left, and so do the arrows.</summary>
    [Theory, InlineData(-9, -2), InlineData(-9, -4), InlineData(-5, -4)]
    public void The_sign_that_shows_where_the_sheep_calls_is_never_hidden_by_the_arrows(float aside, float up)
    {
        using Play play = Begin("Stage_0");
        Scenes.Find("Sheep")!.Position = play.Find<OP1_PlayerController>().Object.Position + new Vector2(aside, up);
        play.Until(() => Scenes.Find("Call") is not null, seconds: 5);
        play.Wait(0.6f);
        Area sign = Room.Of(Scenes.Find("Call")!), cross = Room.Of(Scenes.Find("Cross")!);
        // Two areas that are apart on one axis can't overlap, so right of the arrows or above them
        // is enough.
        Assert.True(sign.Least.X > cross.Most.X || sign.Least.Y > cross.Most.Y);
    }

    [Fact]
    public void A_bear_hits_who_stays_and_throws_him_but_not_through_a_wall()
    {
        using Play play = Begin("Stage_0");
        SceneObject shepherd = play.Find<OP1_PlayerController>().Object, bear = Scenes.Find("Bear")!;
        // These 0.8 seconds near the bear must be too short for a hit, and the 1.6 further down
        // long enough. The wait after he has gone gives a late blow time to show.
        shepherd.Position = bear.Position + new Vector2(0, -1.3f);
        play.Wait(0.8f);
        shepherd.Position = bear.Position + new Vector2(0, -3);       // he has gone in time
        play.Wait(1.5f);
        Assert.Equal(3, OP1_PlayerController.Life);
        shepherd.Position = bear.Position + new Vector2(0, -1.3f);
        play.Wait(1.6f);
        Assert.Equal(2, OP1_PlayerController.Life);
        Assert.True(Vector2.Distance(shepherd.Position, bear.Position) > 2);

        shepherd.Position = bear.Position + new Vector2(0, 1);        // rocks are behind him
        play.Wait(3);
        // The cast cuts his position down to its cell, 7.8 to 7, to ask whether the throw has put
        // him into rock.
        Assert.False(StageScene.ReadField(0).IsSolid((int)shepherd.X, (int)shepherd.Y));
    }

    /// <summary>Who is led mustn't run into the bear again by the arrow that he still holds; later an arrow does what it says.</summary>
    [Theory, InlineData("Stage_0", false), InlineData("Stage_1", true)]
    public void After_a_hit_a_held_arrow_leads_on_at_once_only_in_the_later_stage(string stage, bool leadsOn)
    {
        using Play play = Begin(stage);
        SceneObject shepherd = play.Find<OP1_PlayerController>().Object;
        play.Keep(Key.Up);
        play.Wait(0.2f);
        // Tells the collision directly, so that the hit comes at a known moment and needs no bear.
        // His height is taken only afterwards, so that the first 0.2 seconds of walking don't
        // count.
        OP1_GameManager.instance.EventDispatcher.Emit(new Events.EventCollision { SceneItem = new SceneObject("Paw", shepherd.Position, tag: "Obstacle") });
        float before = shepherd.Y;
        play.Wait(0.3f);
        // Equal checks both ways: in the first stage he must not have come more than 0.3 higher,
        // in the later one he must.
        Assert.Equal(leadsOn, shepherd.Y > before + 0.3f);
    }

    [Fact]
    public void Whoever_rests_near_a_bear_is_led_away_by_the_hand()
    {
        using Play play = Begin("Stage_0");
        Scenes.FindAll<BoxYard>().Single().Solved!();
        SceneObject shepherd = play.Find<OP1_PlayerController>().Object;
        PressHere help = play.Find<PressHere>();
        shepherd.Position = Scenes.Find("Bear")!.Position + new Vector2(-2, 0);
        // Follows at most five hints and stops once a way is known. An arrow is read by its longer
        // side: one at (-1, 0.2) means left.
        for (int step = 0; step < 5 && play.Find<Ravine>().Next(shepherd.Position) is null; step++)
        {
            play.Until(() => help.IsSeen, seconds: 7);
            Vector2 arrow = help.Shown!.Position;
            play.Press(MathF.Abs(arrow.X) > MathF.Abs(arrow.Y) ? arrow.X > 0 ? Key.Right : Key.Left : arrow.Y > 0 ? Key.Up : Key.Down, 0.5f);
        }
        Assert.NotNull(play.Find<Ravine>().Next(shepherd.Position));
        Assert.Equal(3, OP1_PlayerController.Life);
    }

    /// <summary>His head hides the stone above him.</summary>
    [Fact]
    public void Who_pushes_against_a_stone_sees_it()
    {
        using Play play = Begin("Stage_0");
        SceneObject shepherd = play.Find<OP1_PlayerController>().Object, look = shepherd.Child("Look")!;
        // A short step must not fade him; only pushing on does, and letting go, which is Keep
        // without a key, brings him back.
        play.Press(Key.Down, 0.3f);
        Assert.Equal(1, look.Alpha);
        play.Keep(Key.Down);
        play.Wait(3);
        Assert.InRange(look.Alpha, 0.3f, 0.5f);
        play.Keep();
        play.Wait(0.5f);
        Assert.Equal(1, look.Alpha);
    }

    [Fact]
    public void Only_with_the_sheep_is_he_home_and_then_no_time_runs()
    {
        using Play play = Begin("Stage_0");
        OP1_GameManager game = play.Find<OP1_GameManager>();
        SceneObject shepherd = play.Find<OP1_PlayerController>().Object, fold = Scenes.Find("Fold")!;
        Vector2 start = shepherd.Position;
        shepherd.Position = fold.Position;
        play.Wait(0.5f);
        Assert.True(game.GameRunning);
        shepherd.Position = Scenes.Find("Sheep")!.Position;
        play.Wait(7);
        Assert.True(game.isSheepFound && play.CanTap("Cross"));
        shepherd.Position = fold.Position;
        play.Wait(0.5f);
        Assert.False(game.GameRunning);
        // A tenth of a second is left and a whole one passes: a clock that still ran could add a
        // second panel to the one for winning.
        OP1_Timer.ResetTimer(0.1f);
        play.Wait(1);
        Assert.Single(Scenes.FindAll<Art.Panel>());
        play.Tap("Next");
        play.Until(() => play.Scene == "Stage_1", seconds: 3);
    }

    /// <summary>His body is seen before the planks while his feet still stand a row lower.</summary>
    [Theory, InlineData(-0.7f), InlineData(-1.2f)]
    public void From_a_little_below_he_comes_onto_the_bridge(float below)
    {
        using Play play = Begin("Stage_0");
        SceneObject shepherd = play.Find<OP1_PlayerController>().Object;
        // The leftmost piece is the end he comes to, as he starts 1.5 to the left of it and walks
        // right.
        Vector2 bridge = Scenes.Find("Bridges")!.Children.MinBy(it => it.X)!.Position;
        shepherd.Position = bridge + new Vector2(-1.5f, below);
        play.Press(Key.Right, 2.5f);
        Assert.InRange(shepherd.X - bridge.X, 2, 9);
    }

    /// <summary>The paw that was up already comes down where he was thrown to. And a small child doesn't let go at once.</summary>
    [Theory]
    [InlineData(-1.7f, 0, Key.Right, 0.5f, 2)]
    [InlineData(-1.7f, 0, Key.Right, 1, 1)]
    [InlineData(-1.7f, 0, Key.Right, 1.5f, 1)]
    [InlineData(-1.7f, 0, Key.Right, 2, 1)]
    [InlineData(0, -1.9f, Key.Up, 1, 1)]
    [InlineData(0, -1.9f, Key.Up, 2, 1)]
    public void Who_runs_into_a_bear_does_not_lose_the_game_at_once(float x, float y, Key key, float seconds, int left)
    {
        using Play play = Begin("Stage_0");
        SceneObject shepherd = play.Find<OP1_PlayerController>().Object, bear = Scenes.Find("Bear")!;
        shepherd.Position = bear.Position + new Vector2(x, y);
        play.Press(key, seconds);
        play.Wait(4);
        // At most 2 proves that he was hit at all, and left is the fewest hearts he may keep. So
        // half a second of running must cost exactly one.
        Assert.InRange(OP1_PlayerController.Life, left, 2);
    }

    [Fact]
    public void Without_a_heart_the_ravine_begins_anew_with_three()
    {
        using Play play = Begin("Stage_1");
        OP1_PlayerController.Life = 0;
        play.Until(() => play.CanTap("Again"), seconds: 4);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.CanTap("Cross"), seconds: 4);
        // Begun in the second stage, yet the new game has to start in the first.
        Assert.Equal(("Stage_0", 3), (play.Scene, OP1_PlayerController.Life));
    }

    [Fact]
    public void Who_left_without_a_heart_is_asked_at_once_to_begin_anew()
    {
        using Play play = Begin("Stage_1");
        OP1_PlayerController.Life = 0;
        play.Until(() => play.CanTap("Again"), seconds: 4);
        // Going out and into a stage again must not refill the hearts: Life is still 0, so the
        // question comes back without a new hit.
        Scenes.Load("OvelhaPerdida1Main");
        play.Wait(1);
        Scenes.Load("Stage_0");
        play.Until(() => play.CanTap("Again"), seconds: 4);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.CanTap("Cross"), seconds: 4);
        Assert.Equal((3, true), (OP1_PlayerController.Life, play.Find<OP1_GameManager>().GameRunning));
    }

    [Fact]
    public void Who_begins_anew_from_the_pause_has_all_hearts_again()
    {
        using Play play = Begin("Stage_1");
        // One heart and not zero, so that the game is still running and the pause alone begins it
        // anew.
        OP1_PlayerController.Life = 1;
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Restart");
        play.Until(() => play.CanTap("Cross"), seconds: 4);
        Assert.Equal((0, 3), (OP1_GameManager.instance.Level, OP1_PlayerController.Life));
    }

    [Fact]
    public void The_clock_shows_minutes_and_seconds()
    {
        using Play play = Begin("Stage_0");
        // Of 90.4 seconds, 30.4 remain after the minute and show as 30. Seconds below ten get a
        // leading zero, minutes don't.
        foreach (var (seconds, shown) in new[] { (90.4f, "1 : 30"), (5, "0 : 05"), (0, "0 : 00") })
        {
            OP1_Timer.ResetTimer(seconds);
            Assert.Equal(shown, OP1_Timer.GetTimeFormat());
        }
    }

    /// <summary>
    /// Returns only when the arrows can be tapped, so that a test doesn't move figures or hold keys
    /// in a stage that isn't ready. Several tests count on three hearts from here.
    /// </summary>
    static Play Begin(string stage)
    {
        Play play = Play.Game("lost-sheep-1");
        Scenes.Load(stage);
        play.Until(() => play.CanTap("Cross"), seconds: 5);
        return play;
    }
}
