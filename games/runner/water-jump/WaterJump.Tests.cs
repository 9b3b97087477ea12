/*
 * Plays the whole game through simulated hands and checks that it can be won, lost and tried
 * again. Most tests start with Begin, which goes through menu, talk and start panel until the HUD
 * is there, and then press keys or let a helper play. Progress is read from the HUD's clock and
 * hearts and from the name of the scene.
 */
namespace Kelmo.Games.JesusAndaSobreAguas;

public sealed class WaterJumpTests
{
    /// <summary>
    /// Looked up at each use, because a new try brings a new HUD.
    /// </summary>
    static JAA1_HudController Hud => JAA1_HudController.instance;

    static JAA1_PlayerScript Kiro => JAA1_PlayerScript.instance;

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void Who_jumps_in_time_meets_Jesus_and_hears_of_Peter(int luck)
    {
        using Play play = Begin(luck);
        // Stops just above one second, since below that the HUD starts the end. The clock needs
        // 118.5 seconds to get here, so 125 leaves little room for standing still.
        play.Until(() => Hud.GetTime() < 1.5f, seconds: 125, meanwhile: play.Fairly);
        Assert.Equal(3, Hud.GetLife());
        Assert.Empty(Scenes.FindAll<JAA1_ObstacleScript>());          // nothing new in the last ten seconds
        play.Until(() => play.Scene == "Drowning", seconds: 9);
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 60, meanwhile: play.ReadOn);
    }

    /// <summary>Somebody who has heard it all ten times.</summary>
    [Fact]
    public void Nobody_has_to_wait_for_the_voices_before_he_can_play()
    {
        using Play play = Play.Game("water-jump");
        play.Tap("Play");
        play.Until(() => JAA1_HudController.Found is not null, seconds: 11, meanwhile: () =>
        {
            play.ReadOn();
            play.Press(Key.Space);                                    // while Kiro asks there is no arrow, but any tap leads on
        });
    }

    /// <summary>A small child presses first and looks afterwards.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void After_the_first_jump_the_next_thing_is_still_harmless(int luck)
    {
        using Play play = Begin(luck);
        play.Press(Key.Space);
        // The jump has set the clock and the dangers going, so these eight seconds are played
        // without any further help.
        play.Wait(8);
        Assert.Equal(3, Hud.GetLife());
    }

    [Fact]
    public void Who_jumps_only_once_loses_three_hearts_and_tries_again()
    {
        using Play play = Begin();
        play.Press(Key.Space);
        // Far less than the 120 seconds on the clock, so only lost hearts can lead here.
        play.Until(() => play.Scene == "GameOverModal", seconds: 30);
        play.Wait(1);
        play.Tap("Again");
        play.Wait(2);
        Assert.Null(JAA1_HudController.Found);                        // the start panel comes first, each time
        play.Until(() => JAA1_HudController.Found is not null, seconds: 10, meanwhile: play.ReadOn);
        Assert.Equal(3, Hud.GetLife());
    }

    /// <summary>A child of four who can't read sees the hand, and presses after some time.</summary>
    [Theory, InlineData(1, 0.2f), InlineData(2, 0.5f), InlineData(3, 0.8f), InlineData(4, 0.8f)]
    public void Who_has_lost_and_follows_the_hand_slowly_comes_through(int luck, float thinks)
    {
        using Play play = Begin(luck);
        Led.Loses();
        // Ends before the final scene begins, while the hearts can still be read.
        play.Until(() => Hud.GetTime() < 2, seconds: 125, meanwhile: play.PressWhatHelps(thinks));
        // Being hit once or twice is allowed, losing is not.
        Assert.InRange(Hud.GetLife(), 1, 3);
    }

    [Fact]
    public void A_jump_is_equally_long_and_high_on_each_wave()
    {
        using Play play = Begin();
        for (int wave = 0; wave < 6; wave++)
        {
            float seconds = 0, highest = 0;
            play.Press(Key.Space);
            // Counts only frames in the air. Had the press not started a jump, seconds would stay
            // 0 and the range below would fail.
            while (Kiro.m_jumping)
            {
                play.Frame();
                seconds += Time.Delta;
                // Measured from the water as it is now, so that a rising or sinking wave doesn't
                // count as part of the jump.
                highest = MathF.Max(highest, Kiro.Object.WorldPosition.Y - Swell.Now);
            }
            Assert.InRange(seconds, 1.55f, 1.67f);
            Assert.InRange(highest, 3.2f, 3.3f);
            // Lets each jump start at another point of the swell; with about 1.6 seconds in the
            // air, the starts lie some two seconds apart.
            play.Wait(0.4f);
        }
    }

    /// <summary>To the moment when the first thing comes.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("water-jump", luck: luck);
        play.Tap("Play");
        // ReadOn leads through the talk and the start panel; the HUD's presence is the sign that
        // play has begun.
        play.Until(() => JAA1_HudController.Found is not null, seconds: 60, meanwhile: play.ReadOn);
        play.Frame();
        return play;
    }
}
