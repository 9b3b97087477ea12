/*
 * Plays the whole game through Play, with simulated taps and keys, and checks its rules by the
 * managers' state: goals, pace, lives, pushes and which button is lit. Most tests call Begin,
 * which brings a level to the point where it runs, and then tap by the clock or let play.Fairly do
 * it. Times are the game's own, so a change to the ring's timing in SD1_ButtonBehaviour also
 * touches the numbers here.
 */
namespace Kelmo.Games.SansaoEDalila;

public sealed class LitButtonColumnsTests
{
    const string Game = "lit-button-columns";

    static SD1_GameManager Manager => SD1_GameManager.instance;

    static SD1_UIManager Ui => SD1_UIManager.instance;

    static SD1_LevelController Lights => SD1_LevelController.instance;

    /// <summary>
    /// Looked up at each use, so it moves on to another button as soon as lastIndex does; keep a
    /// copy to follow one button.
    /// </summary>
    static SD1_ButtonBehaviour Last => Lights.gameButtons[Lights.lastIndex];

    [Fact]
    public void Played_straight_through_the_levels_ask_for_ten_twenty_and_thirty_pushes_ever_faster()
    {
        using Play play = Play.Game(Game);
        foreach (var (level, pushes, pace) in new[] { (0, 10, 2.4f), (1, 20, 1.7f), (2, 30, 1.3f) })
        {
            // Fairly plays on while waiting, so it also carries the game from one level to the
            // next.
            play.Until(() => Running(level), seconds: 30, meanwhile: play.Fairly);
            Assert.Equal((pushes, pace, 3), (Ui.GetTotalButtonsToPress(), Lights.timeButtonActive, Ui.lives));
            play.Until(() => !Manager.isPlaying, seconds: 90, meanwhile: play.Fairly);
            Assert.Equal((pushes, 3), (Ui.buttonsPressed, Ui.lives));
        }
        play.Until(() => play.Sees("ALL LEVELS"), seconds: 1);
        play.Celebrate(seconds: 20);
    }

    /// <summary>Seconds after a button was lit at which it is tapped, and what that costs or brings.</summary>
    [Theory]
    [InlineData(2, 0)]                                                // not at all
    [InlineData(2, 0, 0.5f)]                                          // too early
    [InlineData(2, 0, 0.5f, 0.7f)]                                    // too early, twice
    [InlineData(2, 1, 0.5f, 1.2f)]                                    // too early, then in time
    [InlineData(3, 1, 1.2f)]                                          // in time
    [InlineData(3, 1, 1.2f, 1.35f)]                                   // in time, with a double tap
    [InlineData(2, 1, 1.2f, 1.8f)]                                    // in time, and once more
    [InlineData(1, 0, 1.7f)]                                          // too late
    public void A_tap_out_of_the_moment_costs_a_life_and_so_does_a_ring_left_alone(int lives, int pushed, params float[] taps)
    {
        using Play play = Begin(level: 1);
        // Counts as the first move. Without one, a ring that runs out takes no life, and the case
        // without taps would end with 3.
        play.Press(Key.Space);
        play.Until(() => Last.circleBorder.Active, seconds: 3);
        double lit = Time.Now;
        foreach (float tap in taps)
        {
            // Each tap is timed from the lighting, not from the tap before. The moment lasts from
            // 1 to 1.5 seconds here, so 1.2 hits, and 1.7 pays twice: for the ring that ran out
            // and for the tap.
            play.Until(() => Time.Now >= lit + tap, seconds: 2);
            play.Tap(Last.Object);
        }
        // Late enough for the ring to have run out at 1.5 and taken its life, if it was going to.
        play.Until(() => Time.Now >= lit + 2, seconds: 2);
        Assert.Equal((lives, pushed), (Ui.lives, Ui.buttonsPressed));
    }

    /// <summary>Most of a second after the ring has turned golden.</summary>
    [Fact]
    public void In_the_first_level_the_golden_ring_waits_for_a_small_finger()
    {
        using Play play = Begin();
        play.Press(Key.Space);
        play.Until(() => Last.canClick, seconds: 4);
        // Passes only with the longer moment of 1.2 seconds for a led child; the usual 0.5 would
        // be over.
        play.Wait(0.9f);
        play.Tap(Last.Object);
        Assert.Equal((3, 1), (Ui.lives, Ui.buttonsPressed));
    }

    [Fact]
    public void A_tap_before_the_first_ring_costs_a_life_too()
    {
        using Play play = Begin();
        // A wrong tap costs its life at once; only a ring left alone asks whether a first move was
        // made.
        play.Tap(Lights.gameButtons[0].Object);
        Assert.Equal(2, Ui.lives);
    }

    [Fact]
    public void Each_good_tap_fills_a_tenth_of_the_crack()
    {
        using Play play = Begin();
        for (int pushes = 1; pushes <= 3; pushes++)
        {
            play.Until(() => Ui.buttonsPressed == pushes, seconds: 5, meanwhile: play.Fairly);
            Assert.Equal(pushes / 10f, Ui.barCount.Fill, 0.001f);
        }
    }

    /// <summary>
    /// Offsets from the button's middle; the last is about 71 away. The golden ring brings a tap
    /// area of its own, which makes such taps count.
    /// </summary>
    [Theory, InlineData(68, 0), InlineData(0, 66), InlineData(-50, -50)]
    public void A_tap_on_the_golden_ring_counts(float x, float y)
    {
        using Play play = Begin();
        play.Press(Key.Space);
        play.Until(() => Last.canClick, seconds: 5);
        play.Tap(Last.Object.WorldPosition + new Vector2(x, y));
        Assert.Equal((3, 1), (Ui.lives, Ui.buttonsPressed));
    }

    [Fact]
    public void Who_taps_no_more_loses_after_three_lightings_and_a_later_level_begins_again_with_ten_pushes()
    {
        using Play play = Begin(level: 1);
        // Level 1 was entered by a restart here, so it has the first level's 10 pushes at 2.4.
        // Reached by winning, it would ask for 20 at 1.7.
        Assert.Equal((10, 2.4f), (Ui.GetTotalButtonsToPress(), Lights.timeButtonActive));
        play.Wait(60);
        Assert.Equal(3, Ui.lives);                                    // who only looks on loses nothing
        play.Press(Key.Space);
        play.Until(() => play.Sees("Almost!"), seconds: 10);
        Assert.Equal(0, Ui.lives);
        play.Wait(3);
        play.Tap("Again");
        play.Until(() => play.Sees("LEVEL 2"), seconds: 2);
        play.Until(() => Running(1), seconds: 5, meanwhile: play.Fairly);
        Assert.Equal((1, 3, 10), (Manager.levelIndex, Ui.lives, Ui.GetTotalButtonsToPress()));
    }

    [Fact]
    public void The_next_level_too_waits_for_the_first_tap()
    {
        using Play play = Begin();
        play.Until(() => Running(1), seconds: 60, meanwhile: play.Fairly);
        play.Wait(15);
        Assert.Equal((1, 3), (Manager.levelIndex, Ui.lives));
    }

    [Fact]
    public void No_button_is_lit_twice_in_a_row()
    {
        using Play play = Begin();
        // Raised from 10, so that the level lasts long enough for repeats to show.
        Ui.totalButtonsToPress = 60;
        List<SD1_ButtonBehaviour> lit = [];
        bool isDark = true;
        play.Until(() => !Manager.isPlaying, seconds: 200, meanwhile: () =>
        {
            // Notes a button only when its ring goes from hidden to active. The ring stays active,
            // though transparent, while the golden one shines, so a lighting is noted once.
            // Looking comes before Fairly, whose tap may hide the ring.
            if (isDark && Last.circleBorder.Active) lit.Add(Last);
            isDark = !Last.circleBorder.Active;
            play.Fairly();
        });
        // One note for each of the 60 pushes shows that no lighting was overlooked; the second
        // number, that every button had its turn.
        Assert.Equal((60, Lights.gameButtons.Count), (lit.Count, lit.Distinct().Count()));
        // Pairs each lighting with the next: a, b, c gives (a, b) and (b, c).
        Assert.DoesNotContain(lit.Zip(lit.Skip(1)), pair => pair.First == pair.Second);
    }

    [Fact]
    public void A_level_left_in_its_middle_does_not_go_on_behind_the_next_try()
    {
        using Play play = Begin(level: 1);
        play.Wait(2);
        play.Tap("Pause");
        play.Wait(5);
        Assert.Equal(3, Ui.lives);                                    // nothing runs meanwhile
        play.Tap("Restart");
        play.Until(() => Running(1), seconds: 5, meanwhile: play.Fairly);
        play.Wait(8);
        Assert.Equal((3, 10), (Ui.lives, Ui.GetTotalButtonsToPress()));
    }

    /// <summary>Taps with the fourth beat, more or less: sometimes too early, sometimes too late.</summary>
    [Fact]
    public void A_slow_child_gets_through_the_first_level()
    {
        int won = Enumerable.Range(1, 10).Count(luck =>
        {
            var child = new Random(luck);
            using Play play = Begin(luck: luck);
            double tap = 0;
            bool waits = true;
            play.Until(() => !Manager.isPlaying, seconds: 60, meanwhile: () =>
            {
                // Plans one tap for each ring, spread like a bell curve around the fourth beat at
                // 1.2 seconds, with a deviation of 0.13. Two deviations early is 0.94, before the
                // ring closes at 1, and costs a life. The 1 - NextDouble() keeps the logarithm
                // away from 0.
                if (!Last.circleBorder.Active) waits = true;
                else if (waits) (tap, waits) = (Time.Now + 1.2 + 0.13 * Math.Sqrt(-2 * Math.Log(1 - child.NextDouble())) * Math.Cos(Math.Tau * child.NextDouble()), false);
                // Zero means that no tap is planned; it is set back before tapping, so a ring gets
                // no second one.
                if (tap == 0 || Time.Now < tap) return;
                tap = 0;
                play.Tap(Last.Object);
            });
            return Ui.lives > 0;
        });
        // The luck is seeded from 1 to 10, which keeps the chances the same from run to run; up to
        // two lost games are allowed.
        Assert.InRange(won, 8, 10);
    }

    /// <summary>
    /// The scene's name is asked first: in another scene &amp;&amp; stops there and the manager
    /// isn't read.
    /// </summary>
    static bool Running(int level) => Scenes.Active.Name == "Game" && Manager.levelIndex == level && Manager.isPlaying;

    /// <summary>To the beginning of a level.</summary>
    static Play Begin(int level = 0, int luck = 1)
    {
        // Handed to the caller, who disposes it with using.
        Play play = Play.Game(Game, luck: luck);
        if (level > 0)
        {
            play.Tap("Play");
            // Set before the restart, which begins whichever level stands here.
            Manager.levelIndex = level;
            Ui.RestartGame();
            play.Frame();
        }
        play.Until(() => Running(level), seconds: 30, meanwhile: play.Fairly);
        return play;
    }
}
