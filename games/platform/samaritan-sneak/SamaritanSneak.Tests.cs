/*
 * Plays the real game by its keys and buttons and then reads the controller, the robbers and the
 * clock. Begin loads the road and goes through the tutorial until the child can steer; all tests
 * but that of the clock's text start with it. Some then set a field directly, such as m_time or
 * the Samaritan's place, to be spared a long wait. Times given to Until are upper limits: it goes
 * on as soon as its condition holds.
 */
using Kelmo.Tests.Games;

namespace Kelmo.Games.OBomSamaritano2;

public sealed class SamaritanSneakTests
{
    const string Game = "samaritan-sneak";

    /// <summary>Who changes road.txt is told here what went wrong.</summary>
    [Fact]
    public void From_each_shadow_the_next_one_is_near_and_the_way_leads_to_the_inn()
    {
        using Play play = Begin();
        var road = new Road();
        // Signs run from left to right, so the zip below pairs each shadow with its next
        // neighbour. Places are whole steps plus a half, and so gaps of 5, 6 and 7 pass, while 4
        // and 8 fail.
        float[] shadows = [.. road.Signs.Where(it => Pictures.Hides.ContainsKey(it.Sign)).Select(it => it.X)];
        foreach (var (from, to) in shadows.Zip(shadows.Skip(1))) Assert.True(to - from is > 4 and < 7.1f, $"From {from} to {to} is no good run");
        // The last screen is left out. In the first, whose middle is 8, a shadow must lie between
        // 0 and 3, which means at 0.5, 1.5 or 2.5.
        Assert.All(Enumerable.Range(1, road.Areas - 1), area => Assert.True(
            shadows.Any(x => x > Road.MiddleOf(area) - 8 && x < Road.MiddleOf(area) - 5),
            $"Screen {area} has no shadow right behind its wall"));
        // Less than the 180 seconds of the clock, so a fair player has some time to spare.
        play.Until(() => Scenes.Find<OBS2_GameController>()!.m_finished, seconds: 170, play.Fairly);
    }

    [Fact]
    public void Who_is_caught_begins_at_his_last_shadow_and_so_do_the_robbers()
    {
        using Play play = Begin();
        OBS2_GameController game = OBS2_GameController.Instance;
        OBS2_BadGuyBehaviour robber = play.Find<OBS2_BadGuyBehaviour>();
        float start = robber.Object.X;
        // Twice, because being caught must also work after the game has been taken up again.
        for (int time = 0; time < 2; time++)
        {
            play.Press(Key.Right, 1);                                 // he looks that way
            Assert.True(game.m_caught);
            play.Until(() => play.CanTap("Again"), seconds: 2);
            string clock = play.Find<OBS2_Timer>().m_text.Text;
            play.Until(() => Scenes.FindAll<PressHere>().Any(it => it.Shown is { Name: "Again" }), seconds: 12);        // who can't read
            // The hand that points to the button took its time to come, and the clock must have
            // stood still meanwhile.
            Assert.Equal(clock, play.Find<OBS2_Timer>().m_text.Text);
            play.Tap("Again");
            play.Until(() => play.CanTap("Right"), seconds: 2);
            Assert.Equal(game.m_lastCheckPoint.X, game.m_samaritan.X);
            // Not quite equal, as the robber may already have set out again when the button can be
            // tapped.
            Assert.Equal(start, robber.Object.X, 0.5f);
        }
    }

    [Fact]
    public void Behind_his_back_one_may_run_and_in_the_shadow_nobody_is_seen()
    {
        using Play play = Begin();
        OBS2_GameController game = OBS2_GameController.Instance;
        OBS2_BadGuyBehaviour robber = play.Find<OBS2_BadGuyBehaviour>();
        play.Press(Key.Left);
        // He needs about 0.7 seconds to come within 1 of a goal 4 away, ln(4) / 2, and then stands
        // for 3; so he turns after some 3.7 seconds.
        play.Until(() => robber.m_HorizontalDirection > 0, seconds: 6);
        play.Press(Key.Right, 1.2f);
        Assert.True(game.m_hidden);
        play.Until(() => robber.m_HorizontalDirection < 0, seconds: 6);
        play.Wait(1);
        Assert.False(game.m_caught);
        // The end of his light must lie more than 2 beyond the shadow, so the child can see the
        // danger.
        Assert.True(robber.Object.X - robber.Gaze.Reach < game.m_lastCheckPoint.X - 2, "Nothing shows that a robber right beside him looks this way");
    }

    [Theory, InlineData(-1.5f), InlineData(1.5f)]
    public void Also_at_the_edge_of_a_shadow_nobody_is_seen(float aside)
    {
        using Play play = Begin();
        OBS2_GameController game = OBS2_GameController.Instance;
        play.Press(Key.Left);
        game.m_samaritan.X = game.m_lastCheckPoint.X + aside;
        // With a turn about every 3.7 seconds, 7 seconds hold a look to the left and one to the
        // right.
        play.Wait(7);                                                 // a robber has looked both ways
        Assert.Equal((true, false), (game.m_hidden, game.m_caught));
    }

    /// <summary>Who listens knows when he turns round.</summary>
    [Fact]
    public void A_robber_is_heard_as_long_as_he_walks()
    {
        using Play play = Begin();
        OBS2_BadGuyBehaviour robber = play.Find<OBS2_BadGuyBehaviour>();
        play.Until(() => Steps == 1, seconds: 6);
        float from = robber.Object.X;
        play.Until(() => Steps == 0, seconds: 2);
        // More than 1 away from where he was: the steps were heard while he really moved.
        Assert.NotEqual(from, robber.Object.X, 1f);
        from = robber.Object.X;
        play.Wait(1);
        Assert.Equal((0, from), (Steps, robber.Object.X));
    }

    [Fact]
    public void When_time_is_up_nobody_is_caught_any_more_and_the_game_begins_anew()
    {
        using Play play = Begin();
        OBS2_GameController game = OBS2_GameController.Instance;
        play.Press(Key.Left);
        play.Find<OBS2_Timer>().m_time = 179.5f;
        play.Until(() => play.Sees("Time is up") && play.CanTap("Again"), seconds: 4);
        Assert.Equal("00:00", play.Find<OBS2_Timer>().m_text.Text);
        // Out of the shadow, so that only the end of time can keep him from being caught; the 5
        // seconds that follow are long enough for a robber to turn.
        game.m_hidden = false;
        play.Wait(5);
        Assert.False(game.m_caught);
        play.Tap("Again");
        play.Until(() => play.Sees("03:00") && !play.Sees("Time is up"), seconds: 3);
    }

    [Theory, InlineData(180, "03:00"), InlineData(179.5f, "02:59"), InlineData(61, "01:01"), InlineData(0.4f, "00:00"), InlineData(-0.1f, "00:00")]
    public void The_clock_reads_whole_seconds(float left, string text) => Assert.Equal(text, OBS2_Timer.Format(left));

    /// <summary>They are about to say that he was caught, and he leaves by the pause.</summary>
    [Fact]
    public void Nothing_of_the_road_lies_over_the_menu()
    {
        // Four runs, each leaving one frame later, since the screen comes only a moment after he
        // is caught and the leaving has to meet that moment.
        for (int frame = 30; frame < 34; frame++)
        {
            using Play play = Begin();
            OBS2_GameController game = OBS2_GameController.Instance;
            play.Keep(Key.Right);
            play.Until(() => game.m_caught, seconds: 8);
            play.Keep();
            for (int i = 0; i < frame; i++) play.Frame();
            play.Tap("Pause");
            play.Wait(0.5f);
            play.Tap("Leave");
            play.Until(() => play.Scene == "Menu", seconds: 2);
            play.Wait(1);
            Assert.DoesNotContain(World.Current.Scenes.Loaded, scene => scene.Name == OBS2_GameController.Caught);
        }
    }

    /// <summary>Back and forth: he is helped once, and the buttons are there once.</summary>
    [Fact]
    public void The_hurt_man_is_found_a_single_time()
    {
        using Play play = Begin();
        OBS2_GameController game = OBS2_GameController.Instance;
        play.Until(() => Scenes.Find("Riding home") is { IsActive: true }, seconds: 170, play.Fairly);
        play.Until(() => play.CanTap("Right"), seconds: 3);
        // He crosses the place of the meeting again and again; neither the talk nor a second set
        // of buttons may come.
        foreach (Key key in new[] { Key.Left, Key.Right, Key.Left })
        {
            play.Press(key, 0.8f);
            Assert.True(game.m_OnBattle);
            Assert.Single(Scenes.FindAll<OBS2_HudBehaviour>());
        }
    }

    [Fact]
    public void A_slow_child_gets_past_the_first_robber()
    {
        using Play play = Begin();
        var child = new SlowChild(play, new FairPlayer());
        // The number begins at 1 and grows on entering each later screen, so 3 means that the
        // third one is reached.
        play.Until(() => OBS2_GameController.Instance.m_ChallengeNumber == 3, seconds: 100, child.Play);
    }

    /// <summary>
    /// Counts the voices now playing whose clip is named after steps, whoever makes them.
    /// </summary>
    static int Steps => World.Current.Mixer.Playing.Count(voice => voice.Clip.Name.Contains("step"));

    static Play Begin()
    {
        Play play = Play.Game(Game);
        Scenes.Load("Game");
        // The action runs while it waits and taps each page of the tutorial away; "Right" can be
        // tapped only after that.
        play.Until(() => play.CanTap("Right"), seconds: 10, () =>
        {
            if (play.CanTap("Next")) play.Tap("Next");
        });
        return play;
    }
}
