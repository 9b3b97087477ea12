/*
 * Plays the adventure through its keys and buttons and checks where Kiro ends up, what is seen and
 * what is counted. Most tests draw a level as text, and Level turns it into a scene with made-up
 * people and one question; the clock test loads real weeks instead. A sign in column n stands at x
 * = n + 0.5, and ground of n rows has its top at y = n, which is where the expected numbers come
 * from. Follow plays fixed steps, while play.Until goes on until something happens or the time is
 * up.
 */
using Brotevo;
using Engine.Physics;

namespace Kelmo.Tests.Games;

/// <summary>Small levels of a few signs, in which one thing happens.</summary>
public sealed class AdventureLevelTests
{
    /// <summary>
    /// The first answer is the right one: below, "Tom" brings up the wrong sign, and "Me", which
    /// stands in for "Ana", the right one.
    /// </summary>
    static readonly Kelmo.Question who = new("love", Same("Who?"), [new(Same("Ana"), Same("Kiro")), new(Same("Tom"), Same("Nuva"))]);
    static readonly Talker keeper = new("Gatekeeper", Same("He"), Hello: [Same("I look after the gate")], Asks: "Who?");

    /// <summary>
    /// He starts at x = 1.5. Two seconds to the right must bring him to 11.3 or further, about 4.9
    /// units a second with the start included. A jump without an arrow must leave him within 0.1 of
    /// where he was.
    /// </summary>
    [Theory]
    [InlineData("R2", 11.3f, 20, "runs over flat ground")]
    [InlineData("J0.5", 1.4f, 1.6f, "jumps on the spot")]
    public void Kiro_answers_at_once(string keys, float least, float most, string words)
    {
        using Play play = Level("[Test: Meadow, grass]\n @\n" + new string('#', 40));
        KiroController kiro = play.Find<KiroController>();
        Follow(play, keys);
        Assert.True(kiro.Object.X >= least && kiro.Object.X <= most, $"{words}: {kiro.Object.X}");
    }

    [Fact]
    public void He_jumps_over_three_places_and_up_three_but_not_four()
    {
        // Three and four are tried together, so that the test fails both when he jumps too low and
        // when he jumps too high; levels are drawn to this measure.
        Assert.True(ReachesEnd("@   ", wall: 3));
        Assert.False(ReachesEnd("@   ", wall: 4));

        static bool ReachesEnd(string start, int wall)
        {
            // The step begins in column 6. One of its rows is in Kiro's own line, so only wall - 1
            // rows are put above: for 3, two rows here and one beside him.
            string air = string.Concat(Enumerable.Repeat($"{new string(' ', 6)}#####\n", wall - 1));
            using Play play = Level($"[Test: Meadow, grass]\n{air}{start}  #####\n###########");
            // Four tries, because the first run-up may end at the step or jump too soon. An x
            // above 7 can only be reached on top of the step, whose face is at 6.
            for (int i = 0; i < 4; i++) Follow(play, "R0.5 U1");
            return play.Find<KiroController>().Object.X > 7;
        }
    }

    [Fact]
    public void A_little_late_or_early_is_soon_enough_for_a_jump()
    {
        using Play play = Level("[Test: Meadow, grass]\n\n\n\n  @\n######\n######        ##########\n######        ##########\n########################");
        // He starts on ground of height 4 that ends at x = 6. Behind it lies a pit eight columns
        // wide, and beyond that ground of height 3, so he falls long enough for two presses.
        KiroController kiro = play.Find<KiroController>();
        World.Current.Input.KeyDown(Key.Right);
        play.Until(() => !kiro.m_grounded && kiro.Object.X > 6, seconds: 3);          // already over the edge
        float edge = kiro.Object.Y;
        play.Press(Key.Space);
        play.Wait(0.3f);
        // More than one unit above where he had left the edge: the late press has become a real
        // jump and not just a slower fall.
        Assert.True(kiro.Object.Y > edge + 1);
        play.Wait(0.5f);
        // Not the peak, only his height at this moment of the flight. A second jump would lift him
        // above it; without one he has to be lower a moment later.
        float top = kiro.Object.Y;
        play.Press(Key.Space);                                        // not in the middle of the air
        play.Wait(0.1f);
        Assert.True(kiro.Object.Y < top);
    }

    /// <summary>
    /// The bank ends at x = 7 and he is set down at 5.5, one and a half columns before it. The
    /// cliff adds three rows below him, so the same bank is at height 7 instead of 4.
    /// </summary>
    [Theory]
    [InlineData("", 4)]
    [InlineData("#######\n#######\n#######\n", 7)]                     // a cliff
    public void Deep_water_carries_him_back_to_the_bank(string above, float height)
    {
        using Play play = Level($"[Test: Meadow, grass]\n   @\n{above}#######^^^^^^####\n#######^^^^^^####\n#######^^^^^^####\n#################");
        KiroController kiro = play.Find<KiroController>();
        Follow(play, "R1.5");
        // While he is carried back his state is Talking, the same as in a conversation. The half
        // second after he is free lets him settle before his place and his full visibility are
        // checked.
        Assert.Equal(KiroController.PlayerStates.Talking, kiro.m_playerState);
        play.Until(() => kiro.m_playerState == KiroController.PlayerStates.Free, seconds: 3);
        play.Wait(0.5f);
        Assert.Equal(5.5f, kiro.Object.X, 0.1f);
        Assert.Equal(height, kiro.Object.Y, 0.1f);
        Assert.Equal(1, kiro.Object.Find<Art.FigureView>()!.Object.Alpha);
    }

    /// <summary>A second hand, on the arrow, would send him in again. He struggled to the left in the water, and still jumps over it.</summary>
    [Fact]
    public void Whom_the_water_has_carried_back_is_shown_the_jump_by_one_hand_and_comes_over()
    {
        using Play play = Level("[Test: Meadow, grass]\n   @\n#######^^^###########\n#######^^^###########\n#######^^^###########\n#####################");
        // Runs into the water, pulls to the left in it, and then waits until he is back on the
        // bank.
        Follow(play, "R1.2 L0.3 W2.5");
        // Looks at each frame for twelve seconds. The comparison is with a list of exactly one
        // name, so a second hand fails the test just as a missing one does.
        for (double end = Time.Now + 12; Time.Now < end; play.Frame())
            Assert.Equal(["Jump"], Scenes.FindAll<PressHere>().Select(it => it.Shown?.Name).OfType<string>());
        // No arrow is held here: a tap on Jump alone has to bring him beyond the water, which ends
        // at x = 10.
        play.Tap("Jump");
        play.Until(() => play.Find<KiroController>() is { m_grounded: true, Object.X: > 10 }, seconds: 2);
    }

    [Fact]
    public void Who_holds_the_button_after_a_fall_stands_before_the_water_until_he_jumps()
    {
        using Play play = Level("[Test: Meadow, grass]\n   @\n#######^^^^##########\n#######^^^^##########\n#######^^^^##########\n#####################");
        KiroController kiro = play.Find<KiroController>();
        // The key is never let go in this test. After he has been carried back once, he has to
        // stop at the edge, x = 7, although the arrow is still down, and the jump then has to take
        // him on with the same key held.
        World.Current.Input.KeyDown(Key.Right);
        play.Until(() => kiro.IsCarriedBack, seconds: 3);
        play.Until(() => !kiro.IsCarriedBack, seconds: 3);
        play.Wait(2);
        Assert.Equal(7, kiro.Object.X, 0.3f);
        Assert.False(kiro.IsCarriedBack);
        play.Press(Key.Space, 0.2f);
        play.Until(() => kiro.Object.X > 13, seconds: 3);
        Assert.False(kiro.IsCarriedBack);
    }

    /// <summary>A finger that holds an arrow can't jump: it would lead him into the same water again and again.</summary>
    [Fact]
    public void With_one_finger_he_stops_before_the_water()
    {
        using Play play = Level("[Test: Meadow, grass]\n   @\n#######^^^^##########\n#######^^^^##########\n#######^^^^##########\n#####################");
        KiroController kiro = play.Find<KiroController>();
        // Holds the button on the screen, not the key as in the test above. When the two seconds
        // are over he stands at the edge and isn't being carried back.
        play.Hold(Scenes.Find("Right")!, 2);
        Assert.Equal(7, kiro.Object.X, 0.3f);
        Assert.False(kiro.IsCarriedBack);
        play.Tap("Jump");
        play.Until(() => kiro.Object.X > 11 && kiro.m_grounded, seconds: 2);
        Assert.False(kiro.IsCarriedBack);
    }

    [Fact]
    public void A_friend_waits_until_he_comes_and_hops_along_over_steps()
    {
        using Play play = Level("[Test: Meadow, grass]\n @      m      ####\n########################");
        // The lamb is in column 8, and so at 8.5. From column 15 on the ground is one row higher,
        // so its height of 2 at the end shows that it has come up the step behind him.
        SceneObject kiro = play.Find<KiroController>().Object, lamb = Scenes.Find("Lamb")!;
        play.Wait(1);
        Assert.Equal(8.5f, lamb.X);
        play.Until(() => kiro.X > 17, seconds: 10, meanwhile: play.Fairly);
        play.Wait(2);
        // Two units behind him once both have stopped. As he is beyond 17, that place is on the
        // step too.
        Assert.Equal(kiro.X - 2, lamb.X, 0.1f);
        Assert.Equal(2, lamb.Y, 0.1f);
    }

    /// <summary>They stop nobody, and what they throw lies on his way.</summary>
    [Fact]
    public void People_wave_call_and_throw_while_he_runs_by()
    {
        using Play play = Level("[Test: Meadow, grass]\n @          w     c           b        \n######################################");
        KiroController kiro = play.Find<KiroController>();
        // Short taps rather than a held key, so he goes by slowly enough for the call to be seen.
        // The words come from the sign 'c' in Level.
        play.Until(() => play.Sees("This way!"), seconds: 6, meanwhile: () => play.Press(Key.Right, 0.1f));
        play.Until(() => kiro.Object.X > 34, seconds: 8, meanwhile: () => play.Press(Key.Right, 0.1f));
        // What is thrown counts as one find and brings five points, like a star. He has to pick it
        // up just by running past, since nothing here jumps or turns back.
        Assert.Equal((5, 1), (PlayerInfo.Kiro.StarPoints.RuntimeValue, play.Find<Harvest>().Found));
        Assert.True(Harvest.IsWhole);
    }

    [Fact]
    public void Whoever_is_flung_up_is_always_seen_and_sees_in_time_where_he_comes_down()
    {
        // Tall is the room above his soles that must stay in view, InTime the seconds for which
        // the ground must be seen before he lands on it.
        const float Tall = 2, InTime = 0.3f;
        using Play play = Level("[Test: Meadow, grass]\n\n\n\n\n\n\n\n\n\n\n @    _\n" + new string('#', 40));
        KiroController kiro = play.Find<KiroController>();
        play.Wait(2);                                                 // the view has come down to him
        World.Current.Input.KeyDown(Key.Right);
        // A speed above 15 is taken as the sign that the trampoline has flung him.
        play.Until(() => kiro.m_velocity.Y > 15, seconds: 3);
        double seen = Time.Now;
        float top = 0;
        // Right after the fling he may still count as grounded, so an upward speed keeps the loop
        // going as well. Without that it could end before the flight has begun.
        while (!kiro.m_grounded || kiro.m_velocity.Y > 0)
        {
            play.Frame();
            top = MathF.Max(top, kiro.Object.Y);
            Assert.True(kiro.Object.Y + Tall < Camera.Area.Most.Y, $"his head is out of the view at {kiro.Object.Y}");
            // The ground's top is at 1. As long as the lower edge of the view is above it, the
            // moment is moved on; so in the end it holds the last time at which the ground was out
            // of sight.
            if (Camera.Area.Least.Y > 1) seen = Time.Now;
        }
        // Makes sure that the flight was high enough to prove anything: a low hop would keep both
        // him and the ground in view by itself.
        Assert.True(top > 8, $"he only flew up to {top}");
        Assert.True(Time.Now - seen > InTime, $"he saw the ground only {Time.Now - seen:0.00} s before he came down");
    }

    /// <summary>Else one would see neither of them, for half a minute.</summary>
    [Fact]
    public void From_a_high_plank_he_comes_down_to_talk()
    {
        using Play play = Level("[Test: Meadow, grass]\n     @\n   ==========\n\n\n\n            1                  2\n##################################");
        // The plank is in row 5, so he starts at height 6, while the gatekeeper stands on the
        // ground at x = 12.5. For the talk he has to be down at 1 and a little to the left of him.
        KiroController kiro = play.Find<KiroController>();
        play.Until(() => kiro.m_playerState == KiroController.PlayerStates.Talking, seconds: 4, meanwhile: () => play.Press(Key.Right, 0.1f));
        play.Until(() => play.Sees("I look after"), seconds: 6);
        Assert.Equal(1, kiro.Object.Y, 0.1f);
        Assert.InRange(kiro.Object.X, 9, 12);
    }

    [Fact]
    public void He_swims_stands_still_at_the_bottom_and_gets_out_again()
    {
        using Play play = Level("[Test: Sea, seabed]\n\n\n  @\n####~~~~~~~~~~~~####\n#####~~~~~~~~~~#####\n#####~~~~~~##~~#####\n#####~~~~~~##~~#####\n#####~~~~~~##~~#####\n####################");
        // The water is five rows deep, with its bottom at 1 and two columns of rock in the middle.
        // The far bank begins at x = 16, so an x above 16.5 means that he is out.
        KiroController kiro = play.Find<KiroController>();
        Follow(play, "R0.9 W3");
        Assert.True(kiro.OnSwimming);
        float x = kiro.Object.X;
        Assert.Equal(1, kiro.Object.Y, 0.1f);
        // The lower part of the view belongs to the buttons, so he may not be further than 3.4
        // below the camera's middle.
        Assert.True(kiro.Object.Y > Camera.Position.Y - 3.4f, "he is hidden behind the buttons");
        Follow(play, "L0.1 W1");
        Assert.Equal(x, kiro.Object.X, 1f);                        // one tap doesn't send him on for ever
        for (int i = 0; i < 12; i++) Follow(play, "U0.5 R0.7");       // a small child: one stroke in a second, over rocks as well
        Assert.True(kiro.Object.X > 16.5f);
        Assert.False(kiro.OnSwimming);
    }

    [Fact]
    public void Stars_boxes_trampolines_and_rafts_do_what_they_promise()
    {
        using Play play = Level("[Test: Meadow, grass]\n\n\n\n\n\n\n   ?\n\n\n @ *     _        <        >\n"
            + "##################^^^^^^^^^^####\n##################^^^^^^^^^^####\n################################");
        KiroController kiro = play.Find<KiroController>();
        // Runs from 1.5 over the star in column 3, which is worth five points. The box hangs three
        // rows above it, so the next steps jump below the box, turn back a little and fetch what
        // came out.
        Follow(play, "R0.4 W0.6");
        Assert.Equal(5, PlayerInfo.Kiro.StarPoints.RuntimeValue);
        Follow(play, "J2.5 L0.3 W1 R0.4");
        Assert.Equal(10, PlayerInfo.Kiro.StarPoints.RuntimeValue);    // the one that was in the box
        play.Until(() => kiro.Object.Y > 9, seconds: 6, meanwhile: () => play.Press(Key.Right, 0.1f));          // as high as no jump
        play.Until(() => kiro.Object.X > 29, seconds: 40, meanwhile: play.Fairly);
        // Whoever is carried may hang on what carries him. Ashore he has to hang on the world
        // again, or he would go on moving with the raft.
        Assert.Equal("World", kiro.Object.Parent!.Name);
    }

    /// <summary>A small child stands there for seconds until a hand shows the way on.</summary>
    [Theory]
    [InlineData('S', 12)]
    [InlineData('B', 14.5f)]
    public void Who_stands_still_is_neither_pushed_nor_thrown_back(char danger, float x)
    {
        using Play play = Level($"[Test: Meadow, grass]\n\n\n\n\n\n\n\n\n @            {danger}\n############################");
        KiroController kiro = play.Find<KiroController>();
        // The danger stands at 14.5. With 'S' he is put two and a half units before it, with 'B'
        // right at its place, and in eight seconds neither may shift him.
        kiro.Object.X = x;
        play.Wait(8);
        Assert.Equal(x, kiro.Object.X, 0.1f);
    }

    [Fact]
    public void A_raft_takes_nobody_back_who_has_one_foot_on_the_bank()
    {
        using Play play = Level("[Test: Meadow, grass]\n\n\n @    <        >       \n######^^^^^^^^^^##########\n######^^^^^^^^^^##########\n######^^^^^^^^^^##########\n##########################");
        KiroController kiro = play.Find<KiroController>();
        kiro.Object.X = 20;
        play.Wait(5);                                                 // it comes to his bank
        // The bank begins at x = 16, so his middle is just 0.05 beyond its edge and part of him is
        // over the raft. His world position is compared because his own x would be measured from
        // the raft if he hung on it.
        kiro.Object.X = 16.05f;
        play.Wait(3);
        Assert.Equal(16.05f, kiro.Object.WorldPosition.X, 0.1f);
    }

    /// <summary>Along the way he is so high, and then he has got past it.</summary>
    [Theory]
    [InlineData("huge Sheep 2.7 to bounce on", ' ', 7.5f, 10)]
    [InlineData("huge Sheep -2.7 to bounce on", ' ', 7.5f, 10)]
    [InlineData("huge Great fish 3 to climb", ' ', 3, 12)]
    [InlineData("huge Camel 2.5 to ride", ' ', 3, 7)]
    [InlineData("huge Great fish 2 to ride", '^', 1, 5)]
    [InlineData("huge Basket 3 to hide in", ' ', 1, 5)]
    public void With_what_is_huge_he_does_as_it_says(string words, char below, float least, float most)
    {
        // Sixteen columns from 14 on are water or, for a space, plain ground. With 14 before and
        // 30 behind, the row has 60, as many as the floor below.
        string water = new(below == ' ' ? '#' : below, 16), depth = new string('#', 14) + water + new string('#', 30);
        // What is ridden needs an end for its way: 'H' is in column 14 and '>' in 29, exactly the
        // two ends of the water. Anything else stands alone in column 20.
        string thing = words.EndsWith("ride", StringComparison.Ordinal) ? "H              >" : "      H";
        using Play play = Level($"[Test: Meadow, grass]\n\n\n\n\n\n\n\n\n\n\n @            {thing}\n{depth}\n{depth}\n{depth}\n{new string('#', 60)}", words);
        KiroController kiro = play.Find<KiroController>();
        float highest = 0;
        play.Until(() => kiro.Object.X > 36, seconds: 40, meanwhile: () =>
        {
            // Three rows and the floor put the ground at 4, so this is his height above it. The
            // world position counts also while he is carried.
            highest = MathF.Max(highest, kiro.Object.WorldPosition.Y - 4);
            play.Fairly();
        });
        // The lower bound has one unit to spare: for the sheep he must rise at least 6.5 and at
        // most 10. The upper one catches a throw that is far too high.
        Assert.InRange(highest, least - 1, most);
    }

    /// <summary>Small children hold the button all the way.</summary>
    [Theory]
    [InlineData("raft")]
    [InlineData("basket boat")]
    [InlineData("huge Great fish 2 to ride")]
    [InlineData("huge Elephant 2.7 to ride")]
    public void Who_only_holds_the_button_is_carried_over_the_water(string words)
    {
        // Water from column 6 to 21, between banks of 6 and 16 columns. The sign 'H' stands on the
        // last column before it and '>' on the last column of water.
        const string Depth = "\n######^^^^^^^^^^^^^^^^################";
        using Play play = Level($"[Test: Meadow, grass]\n\n\n @   H               >{Depth}{Depth}{Depth}\n{new string('#', 38)}", words);
        KiroController kiro = play.Find<KiroController>();
        World.Current.Input.KeyDown(Key.Right);
        // Checked all along the way, not only at the end: he could also fall in, be carried back
        // and get across at a second try.
        play.Until(() => kiro.Object.X > 24, seconds: 20, meanwhile: () => Assert.False(kiro.IsCarriedBack));
    }

    [Fact]
    public void A_ladder_takes_him_up_and_down_again()
    {
        using Play play = Level("[Test: Meadow, grass]\n\n       |=====\n       |\n       |\n @     |\n####################");
        // The ladder is in column 7 and the plank in row 4, so he stands at 5 above and at 1
        // below.
        KiroController kiro = play.Find<KiroController>();
        play.Until(() => kiro.OnLadder, seconds: 3, meanwhile: () => play.Press(Key.Right, 0.1f));
        // He has to be off the ladder and his controller enabled again; only then do the keys move
        // him and is his place final. The places are rounded, as it doesn't matter exactly where
        // he is let go.
        play.Until(() => !kiro.OnLadder && kiro.Enabled, seconds: 5);
        play.Wait(0.3f);
        Assert.Equal((10, 5), (MathF.Round(kiro.Object.X), MathF.Round(kiro.Object.Y)));
        play.Until(() => kiro.OnLadder, seconds: 3, meanwhile: () => play.Press(Key.Left, 0.1f));
        play.Until(() => !kiro.OnLadder && kiro.Enabled, seconds: 5);
        play.Wait(0.3f);
        Assert.Equal((5, 1), (MathF.Round(kiro.Object.X), MathF.Round(kiro.Object.Y)));
    }

    /// <summary>Signs for weeks to come: each opens, moves and hurts nobody for long.</summary>
    [Theory]
    [InlineData('!')]
    [InlineData('/')]
    [InlineData('O')]
    [InlineData('L')]
    [InlineData('S')]
    [InlineData('B')]
    [InlineData('&')]
    [InlineData('%')]
    public void Kiro_gets_past(char sign)
    {
        using Play play = Level($"[Test: Meadow, grass]\n\n\n\n\n{(sign == '!' ? "            !" : "")}\n\n\n @          {(sign == '!' ? ' ' : sign)}             \n############################");
        // The sign '!' hangs three rows above him, the others stand on his own row, all in column
        // 12. The world position is used because some of them may carry him.
        play.Until(() => play.Find<KiroController>().Object.WorldPosition.X > 22, seconds: 40, meanwhile: play.Fairly);
    }

    /// <summary>
    /// Thirty columns of water at the top, from 7 to 36, between banks of height 5. Both sea tests
    /// use it: one has to get out on the right, the other stays in the water and watches the
    /// height.
    /// </summary>
    const string Sea = "[Test: Sea, sand]\n\n\n\n    @\n"
        + "#######~~~~~~~~~~~~~~~~~~~~~~~~~~~~~~########\n"
        + "########~~~~~~~~~~~~~~~~~~~~~~~~~~~~#########\n"
        + "########~~~~~~~~~~~~~~~~~~~~~~~~~~~~#########\n"
        + "########~~~~~~~~~~~~~~~~~~~~~~~~~~~~#########\n"
        + "#############################################";

    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.5f)]
    public void Quick_and_slow_strokes_get_a_child_out_of_the_sea(float seconds)
    {
        using Play play = Level(Sea);
        KiroController kiro = play.Find<KiroController>();
        World.Current.Input.KeyDown(Key.Right);
        // Beyond 39 and at a height of 5 or more he stands on the far bank. Asking for x alone
        // wouldn't show that he has come up out of the water.
        play.Until(() => kiro.Object is { X: > 39, Y: >= 5 }, seconds: 30, meanwhile: () =>
        {
            play.Press(Key.Space);
            play.Wait(seconds);
        });
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.3f)]
    [InlineData(0.5f)]
    [InlineData(0.8f)]
    public void Nobody_flies_over_the_sea(float seconds)
    {
        // Where his soles are when he swims at the top, a little below the banks at 5. The test
        // allows 0.05 more.
        const float Surface = 4.65f;
        using Play play = Level(Sea);
        KiroController kiro = play.Find<KiroController>();
        World.Current.Input.KeyDown(Key.Right);
        play.Until(() => kiro.OnSwimming, seconds: 5);
        // Goes on frame by frame and strokes by the clock, so that his height is checked between
        // strokes too. It ends at 34, before the bank at 37, where he may of course come higher.
        for (double next = 0; kiro.Object.X < 34;)
        {
            if (Time.Now >= next)
            {
                play.Press(Key.Space);
                next = Time.Now + seconds;
            }
            play.Frame();
            Assert.True(kiro.Object.Y < Surface + 0.05f, $"soles at {kiro.Object.Y}, x {kiro.Object.X}");
        }
    }

    [Fact]
    public void A_faultless_level_fills_both_bars()
    {
        using Play play = Level("[Test: Meadow, grass]\n @ * *   ?  1    2\n##################################");
        // Two people who ask are worth ten each, which makes 20. Two stars and the one in the box
        // are worth five each, which makes 15. So nothing may be missed if the bars are to be
        // full.
        Assert.Equal((20, 15f), (PlayerInfo.Kiro.XpToUp.RuntimeValue, PlayerInfo.Kiro.StarsMaxPoints.RuntimeValue));
    }

    [Fact]
    public void Talks_go_on_tap_by_tap_and_wrong_answers_cost_nothing()
    {
        using Play play = Level("[Test: Meadow, grass]\n @      1                  2\n##################################");
        KiroController kiro = play.Find<KiroController>();
        play.Until(() => kiro.m_playerState == KiroController.PlayerStates.Talking, seconds: 4, meanwhile: () => play.Press(Key.Right, 0.1f));
        // Long enough for the line to begin and too short for it to be complete, as the next check
        // needs.
        play.Wait(0.4f);
        Assert.False(play.Sees("I look after the gate"));
        play.Tap("Next");                                             // shows the rest of the line, and stays there
        play.Wait(1.2f);                                              // the first words can't be tapped away at once
        Assert.True(play.Sees("I look after the gate"));
        play.Tap("Next");
        // The theme of the question, "love", is shown in capitals before the answers come.
        play.Until(() => play.Sees("LOVE"), seconds: 2);
        play.Until(() => play.CanTap("Tom"), seconds: 5, meanwhile: play.ReadOn);
        QuizOptionPanelBehaviour wrong = Scenes.FindAll<QuizOptionPanelBehaviour>().First(option => option.m_text.Text == "Tom");
        play.Tap(wrong.m_answerButton);
        Assert.True(wrong.m_wrongImage.Active);
        Assert.Single(Scenes.FindAll<QuizOptionPanelBehaviour>());    // the other one is gone
        play.Until(() => kiro.m_playerState == KiroController.PlayerStates.Free, seconds: 10, meanwhile: play.ReadOn);
        // A wrong answer ends the talk like a right one, but brings no experience and takes none
        // away.
        Assert.Equal(0, PlayerInfo.Kiro.CurrentXP.RuntimeValue);
        play.Until(() => kiro.Object.X > 12, seconds: 4, meanwhile: () => play.Press(Key.Right, 0.1f));            // he is not met again
    }

    [Fact]
    public void Whoever_asks_about_himself_says_I_and_the_right_answer_stays_right()
    {
        using Play play = Level(
            "[Test: Meadow, grass]\n @      1                  2\n##################################", null,
            keeper with { InOwnWords = new() { ["Who?"] = Same("Who am I?"), ["Ana"] = Same("Me") } }, keeper);
        play.Until(() => play.Sees("Who am I?"), seconds: 20, meanwhile: play.Fairly);
        play.Until(() => play.CanTap("Me"), seconds: 5, meanwhile: play.ReadOn);
        play.Tap("Me");
        play.Wait(0.2f);
        Assert.True(Scenes.FindAll<QuizOptionPanelBehaviour>().Single().m_correctImage.Active);
    }

    /// <summary>
    /// Covers three endings: people stay and keep their collider, they stay without one, or they
    /// fade and lose it. The weeks are counted from 1, the list from 0.
    /// </summary>
    [Theory]
    [InlineData(2, 1, true)]
    [InlineData(16, 1, false)]
    [InlineData(31, 0, false)]
    [InlineData(24, 0, false)]
    public void After_a_talk_people_stay_or_fade_as_their_week_wants(int week, float alpha, bool hears)
    {
        using Play play = Level(
            "[Test: Meadow, grass]\n @   1                  2\n##################################",
            () => (UpdatedBaseGameManager)Week.All[week - 1].Manager!());
        KiroController kiro = play.Find<KiroController>();
        play.Until(() => kiro.Object.X > 10, seconds: 40, meanwhile: play.Fairly);
        play.Wait(1);
        // Only the first of the two has been talked to when Kiro is past 10, so there is exactly
        // one; Single would throw if both or neither had talked.
        SceneObject keeper = Scenes.FindAll<GenericNPCBehaviour>().Single(npc => npc.PlayerAlreadyTalk).Object;
        Assert.Equal((alpha, hears), (keeper.Find<Art.FigureView>()!.Object.Alpha, keeper.Find<BoxCollider>() is not null));
    }

    [Fact]
    public void Somebody_who_sleeps_looks_up_and_may_only_tell()
    {
        // Has no question, so he only tells. The second is a copy that also sleeps and has
        // company. Kiro gets past both, and of the three only the gatekeeper counts for
        // experience: 10, not 30.
        var sleeper = new Talker("Snake", Same("It"), Hello: [Same("Hello")]);
        using Play play = Level(
            "[Test: Meadow, grass]\n @   1      2       3\n##################################",
            people: [sleeper, sleeper with { Figure = "Four friends 2", Does = "Sleep", With = ["Four friends 3"] }, keeper]);
        play.Until(() => play.Find<KiroController>().Object.X > 14, seconds: 40, meanwhile: play.Fairly);
        Assert.Equal(10, PlayerInfo.Kiro.XpToUp.RuntimeValue);
    }

    [Theory]
    [InlineData("sad Job", Art.Mood.Sad)]
    [InlineData("Job", Art.Mood.Happy)]
    public void Kiro_feels_with_who_is_sad_until_he_is_asked(string who, Art.Mood face)
    {
        using Play play = Level("[Test: Meadow, grass]\n @   1      2\n######################", people: [keeper with { Figure = who, Hello = [Same("Hello")] }, keeper]);
        var kiro = (Art.FigureView)play.Find<KiroController>().Object.Find<Art.FigureView>()!;
        NpcBehaviour job = play.Find<NpcBehaviour>();
        play.Until(() => job.State == NpcBehaviour.NPCstates.Introduction, seconds: 20, meanwhile: play.Fairly);
        // Gives the face a moment to follow the state; the same holds after the question has
        // begun.
        play.Wait(0.5f);
        Assert.Equal(face, kiro.Mood);
        play.Until(() => job.State == NpcBehaviour.NPCstates.Quiz, seconds: 20, meanwhile: play.Fairly);
        play.Wait(0.2f);
        Assert.Equal(Art.Mood.Happy, kiro.Mood);
    }

    [Theory]
    [InlineData(10, 6, KiroController.PlayerStates.Free)]
    [InlineData(11, 4, KiroController.PlayerStates.Talking)]
    [InlineData(12, 4, KiroController.PlayerStates.Talking)]
    [InlineData(17, 4, KiroController.PlayerStates.Free)]
    public void A_clock_turns_and_Kiro_stands_in_the_next_part(int week, float seconds, KiroController.PlayerStates meanwhile)
    {
        using Play play = Play.Game("adventure");
        // Has to be set before Week.Chosen is read, as the map and the scene depend on it.
        AppController.SELECTED_WEEK = (AppConstants.Theme)week;
        var map = Sign.Read(Week.Chosen.ReadLevel());
        Scenes.Load(Week.Chosen.Scene);
        play.Wait(0.5f);
        KiroController kiro = play.Find<KiroController>();
        play.Find<PartsWeekManager>().m_startScene.CallNextScene();
        // The change must fall within 0.3 seconds of the given time. For 6 he is still at his old
        // place after 5.7 seconds, and after 6.3 he stands at the '+' and is free.
        play.Wait(seconds - 0.3f);
        Assert.Equal((meanwhile, map.PlaceOf(Sign.Hero).X), (kiro.m_playerState, kiro.Object.X));
        play.Wait(0.6f);
        Assert.Equal((KiroController.PlayerStates.Free, map.PlaceOf('+').X), (kiro.m_playerState, kiro.Object.X));
        play.Wait(2);
        Assert.Null(Scenes.Find("Clock"));
        Follow(play, "L2");
        // Two seconds to the left must move him by at least one unit, so he isn't stuck, but not
        // beyond the start of the stretch in which the '+' lies.
        Assert.InRange(kiro.Object.X, map.StretchAt((int)map.PlaceOf('+').X).From, map.PlaceOf('+').X - 1);        // not back into the old time
    }

    /// <summary>
    /// The same text three times over, so that what a test looks for doesn't depend on the language
    /// in which the game is played.
    /// </summary>
    static Term Same(string text) => new(text, text, text);

    static Play Level(string text, string huge) => Level(text, null, ('H', huge));

    static Play Level(string text, Func<UpdatedBaseGameManager>? manager = null, params Talker[] people) => Level(text, manager, default, people);

    /// <summary>
    /// Builds the scene for the other two forms. Without people two gatekeepers stand in, one for
    /// the sign 1 and one for 2; without a manager that of week 24 is taken. The first line of the
    /// text describes the stretch, the rest is the map from top to bottom.
    /// </summary>
    static Play Level(string text, Func<UpdatedBaseGameManager>? manager, (char Sign, string Words) more, params Talker[] people)
    {
        Play play = Play.Game("adventure");
        var file = new WeekFile("run +2 flute", [], [], people.Length > 0 ? people : [keeper, keeper])
        {
            Questions = [who],
            Signs =
            {
                ['m'] = "friend Lamb", ['w'] = "wave Miriam", ['c'] = "call Miriam: This way! | Por aqui! | ¡Por aquí!",
                ['b'] = "throw BreadBasket from Miriam",
            },
        };
        // Left out, the pair has null for its words and no sign is added. Otherwise the sign is
        // set, also in place of one from the list above.
        if (more.Words is not null) file.Signs[more.Sign] = more.Words;
        LevelMap map = Sign.Read(text.Split('\n'));
        // The manager is made inside the builder, when the scene is loaded, so that a scene built
        // again would get a new one of its own.
        World.Current.Scenes.Shell.Add("Test", scene => LevelScene.Build(scene, map, file, manager?.Invoke() ?? new WeekTwentyFourGameManager()));
        Scenes.Load("Test");
        // Lets the level start before a test presses anything or measures a place.
        play.Wait(0.3f);
        return play;
    }

    /// <summary>R and L hold an arrow for so many seconds, J jumps, U jumps to the right, W waits.</summary>
    static void Follow(Play play, string keys)
    {
        // Steps are parted by exactly one space; two in a row would give an empty step, which
        // fails at its first letter.
        foreach (string step in keys.Split(' '))
        {
            // For "U0.5" the right arrow goes down, Space is pressed, half a second passes and the
            // arrow comes up again. J and W hold no arrow, so they only differ in the jump.
            Key way = step[0] switch { 'R' or 'U' => Key.Right, 'L' => Key.Left, _ => Key.None };
            if (way != Key.None) World.Current.Input.KeyDown(way);
            if (step[0] is 'J' or 'U') play.Press(Key.Space);
            // Read with a point whatever the machine's language is; where a comma parts the
            // decimals, "0.5" could otherwise become another number or fail.
            play.Wait(float.Parse(step[1..], System.Globalization.CultureInfo.InvariantCulture));
            // Let go after each step, so that an arrow never reaches into the next one. Tests that
            // need it held for longer press the key themselves.
            if (way != Key.None) World.Current.Input.KeyUp(way);
        }
    }
}
