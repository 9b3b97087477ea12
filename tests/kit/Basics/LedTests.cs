/*
 * Checks when a child counts as led (Led.Now) and what the help on the screen makes of it. Some
 * tests set Led.Level and tell Led of losses and successes themselves; the others put a Stuck or a
 * PressHere into the scene and let the bench pass time and keys. Led, Scenes and AppController are
 * reached through static members, so the tests count on starting in level 0 with nothing lost.
 * xUnit builds the class anew for each case, which gives it a bench of its own, and Dispose ends
 * that bench.
 */
using Art;

namespace Kelmo.Tests.Kit;

public sealed class LedTests : IDisposable
{
    readonly Engine.Bench bench = new();

    [Fact]
    public void A_child_is_led_in_the_first_level_and_in_a_lost_one_until_it_is_won()
    {
        Assert.Equal((true, false), (Led.Now, Led.HasLost));
        Led.Level = 1;
        Assert.False(Led.Now);
        // The loss sticks to level 1: level 0 reads as not lost in between, and level 1 reads as
        // lost again on the return.
        Led.Loses();
        Assert.Equal((true, true), (Led.Now, Led.HasLost));
        Led.Level = 0;                                                // some games begin anew from there
        Assert.Equal((true, false), (Led.Now, Led.HasLost));
        Led.Level = 1;
        Assert.True(Led.HasLost);
        // Going on to a higher level counts as winning level 1 and wipes out its loss, which going
        // back to 0 did not.
        Led.Level = 2;
        Assert.False(Led.Now);
        Led.Level = 1;                                                // won meanwhile
        Assert.False(Led.Now);
    }

    [Fact]
    public void Whoever_has_done_it_once_in_a_long_first_level_is_led_again_only_after_a_loss()
    {
        // The level is still 0, where a child is led without further cause, so it is this call
        // that turns Led.Now off.
        Led.Manages();
        Assert.False(Led.Now);
        Led.Loses();
        Assert.True(Led.Now);
    }

    [Fact]
    public void Whoever_has_to_begin_anew_is_led_through_all_that_he_had_won()
    {
        Led.Level = 2;
        Led.LosesAll();
        // The levels go upwards because leaving one for a higher one wins it; each is looked at
        // before that happens. Level 3 had not been reached at the time of the loss, so it stays
        // free.
        foreach (int level in new[] { 0, 1, 2 })
        {
            Led.Level = level;
            Assert.True(Led.HasLost);
        }
        Led.Level = 3;
        Assert.False(Led.Now);
    }

    /// <summary>What passes while something is told doesn't count.</summary>
    [Fact]
    public void Where_nothing_can_be_lost_whoever_has_not_got_on_for_long_is_led()
    {
        int done = 0;
        bool isPlaying = true;
        Led.Level = 1;
        // Both values are handed over as functions, so that Stuck sees later changes of the two
        // locals.
        Scenes.Active.Add(new SceneObject("Help") { new Stuck(() => done, () => isPlaying) });
        bench.Seconds(20);
        // Progress starts the count afresh. After it come 20 seconds of play, 20 that don't count
        // and 2 more of play: 22 in a row without progress, where 20 were not yet enough.
        done++;
        bench.Seconds(20);
        isPlaying = false;
        bench.Seconds(20);
        Assert.False(Led.HasLost);
        isPlaying = true;
        bench.Seconds(2);
        Assert.True(Led.HasLost);
    }

    /// <summary>Neither which nor when: only after a long rest, and all buttons together.</summary>
    [Theory, InlineData(AppConstants.Age.six_seven, 7), InlineData(AppConstants.Age.eight_nine, 20)]
    public void In_later_levels_buttons_hop_for_who_rests_and_no_hand_comes(AppConstants.Age age, float rest)
    {
        AppController.USER_AGE = (int)age;
        // Level 1 without a loss is not led, which is why the buttons hop here and the hand stays
        // away.
        Led.Level = 1;
        HeldButton left = new("Left", (-200, 0), Icon.Left, () => { }, Key.Left), right = new("Right", (200, 0), Icon.Right, () => { }, Key.Right);
        var hand = new PressHere { { left, () => false }, { right, () => true } };
        Scenes.Active.Add(new Canvas { left, right, new SceneObject("Help") { hand } });
        // Stops a tenth of a second short of the rest and then goes a tenth beyond it: 6.9 and 7.1
        // seconds for the younger age.
        bench.Seconds(rest - 0.1f);
        Assert.Null(Scenes.Find<Hops>());
        bench.Seconds(0.2f);
        Assert.Equal([left, right], Scenes.Find<Hops>()!.Things);
        Assert.Null(hand.Shown);
        bench.World.Input.KeyDown(Key.Left);
        bench.Frames(2);
        Assert.Null(Scenes.Find<Hops>());
    }

    /// <summary>A small child taps twice. The second tap is no plan of its own, after which it would be left alone.</summary>
    [Theory, InlineData(1), InlineData(2)]
    public void Who_follows_the_hand_is_shown_the_next_step_soon_however_often_he_taps(int taps)
    {
        HeldButton left = new("Left", (-200, 0), Icon.Left, () => { }, Key.Left), right = new("Right", (200, 0), Icon.Right, () => { }, Key.Right);
        var hand = new PressHere(patience: 1, rests: 6) { { left, () => false }, { right, () => true } };
        Scenes.Active.Add(new Canvas { left, right, new SceneObject("Help") { hand } });
        bench.Seconds(1.5f);
        Assert.Equal(right, hand.Shown);
        for (int i = 0; i < taps; i++)
        {
            Tap(Key.Right);
            bench.Seconds(0.3f);
        }
        bench.Seconds(1.2f);
        Assert.Equal(right, hand.Shown);
        Tap(Key.Left);                                                // he has a plan of his own
        // Two seconds are more than the patience of 1 and less than the rests of 6, so the hand
        // would be back if this tap had counted as following it.
        bench.Seconds(2);
        Assert.Null(hand.Shown);

        void Tap(Key key)
        {
            bench.World.Input.KeyDown(key);
            bench.Frames(5);
            bench.World.Input.KeyUp(key);
        }
    }

    /// <summary>Who only obeys, and quickly, would be lost without the hand.</summary>
    [Theory, InlineData(0.1f, false), InlineData(0.4f, true)]
    public void At_eight_the_hand_leaves_who_would_have_steered_away_without_it_not_who_soon_does_what_it_shows(float thinks, bool isLed)
    {
        AppController.USER_AGE = (int)AppConstants.Age.eight_nine;
        HeldButton up = new("Up", (200, 0), Icon.Up, () => { }, Key.Up);
        // The two cases lie on either side of notices: a press 0.1 seconds after the hand appears
        // is too early to be an answer to it, one after 0.4 seconds counts as obeying.
        var hand = new PressHere(patience: 1, notices: 0.4f) { { up, () => true } };
        Scenes.Active.Add(new Canvas { up, new SceneObject("Help") { hand } });
        for (int i = 0; i < 5; i++)
        {
            // Waits at most 90 frames, 1.5 seconds, for a hand whose patience is 1. The bound
            // keeps the loop from hanging once the hand stays away for good.
            for (int frames = 0; hand.Shown is null && frames < 90; frames++) bench.Frames(1);
            bench.Seconds(thinks);
            bench.World.Input.KeyDown(Key.Up);
            bench.Frames(5);
            bench.World.Input.KeyUp(Key.Up);
            bench.Frames(1);
        }
        Assert.Equal(isLed, Led.Now);
    }

    public void Dispose() => bench.Dispose();
}
