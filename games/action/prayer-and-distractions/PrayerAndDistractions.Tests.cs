/*
 * Plays whole rounds through Play and checks who wins, how fast the needle turns, when visitors
 * come and that only one end counts. Begin goes through menu and tutorial into the "Game" scene;
 * from there the tests read, and partly set, the fields of the running JEO1_GameController. AtWork
 * tells who disturbs at this moment, and SendAllAway taps until nobody does.
 */
namespace Kelmo.Games.JesusEnsinaOrar1;

public sealed class PrayerAndDistractionsTests
{
    static JEO1_GameController Game => JEO1_GameController.instance;

    /// <summary>
    /// A lazy query: each use looks at the flags again, which the waiting conditions and the loop
    /// in SendAllAway depend on.
    /// </summary>
    static IEnumerable<JEO1_DistractionBehav> AtWork => Game.m_allDistractions.Where(it => it.m_isDistracting);

    /// <summary>A child of three finds one after the other and needs more than two seconds for each.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void A_slow_child_prays_to_the_end(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => play.Scene != "Game", seconds: 130, meanwhile: () =>
        {
            if (AtWork.FirstOrDefault() is not JEO1_DistractionBehav next) return;
            play.Wait(2.2f);
            // The game may have ended during the wait, so the scene is asked again before the tap.
            if (play.Scene == "Game") play.Tap(next.m_highlight);
        });
        Assert.Equal("Victory", play.Scene);
        play.Wait(1);
        play.Tap("Pray");
        play.Until(() => play.Sees(Texts.Get("congratulations")), seconds: 40);
    }

    /// <summary>The more disturb, the faster the needle; quiet hides the last countdown at once, and it begins anew.</summary>
    [Fact]
    public void Quiet_brings_the_needle_back()
    {
        using Play play = Begin();
        play.Press(Key.Up);
        play.Until(() => AtWork.Count() == 3, seconds: 30);
        // Puts the needle at a known start, so that the measured stretch doesn't run into the
        // upper limit.
        Game.m_spinner.Angle = Game.m_minRotation;
        play.Frame();
        float before = Game.m_spinner.Angle, time = Game.m_time;
        play.Wait(0.3f);
        // Degrees per second of game time with three visitors at work: 0.3 seconds should turn it
        // by about 4.8.
        Assert.Equal(16, (Game.m_spinner.Angle - before) / (Game.m_time - time), 0.1f);
        SceneObject countdown = Game.m_finalTime.Object;
        play.Until(() => countdown.IsActive, seconds: 20);
        play.Wait(3);
        SendAllAway(play);
        Assert.False(countdown.IsActive);
        // The needle has to get clearly below its limit, or the countdown could come back at once;
        // newcomers are sent away meanwhile.
        play.Until(() => Game.m_spinner.Angle < Game.m_maxRotation - 5, seconds: 10, meanwhile: () => SendAllAway(play));
        play.Until(() => countdown.IsActive, seconds: 20);
        // Three of the 15 seconds had run before, so a countdown that merely went on would stand
        // near 12 here.
        Assert.Equal(Game.m_finalTime.m_amount, Game.m_finalTime.m_time, 0.1f);
        play.Until(() => play.Scene == "GameOver", seconds: Game.m_finalTime.m_amount + 0.2f);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.Scene == "Game", seconds: 2);
    }

    [Fact]
    public void They_come_faster_after_each_half_minute_and_not_at_the_end()
    {
        using Play play = Begin();
        play.Wait(60);
        // The first guest waits for the first move.
        Assert.Equal((0, 1, false), (Game.m_time, AtWork.Count(), Game.m_finalTime.Object.IsActive));
        play.Press(Key.Up);
        float start = Game.m_offset;
        // Pairs of game time and expected steps of m_offset since the start, taken two seconds
        // before and after 30, 60 and 90; the last one shows that no fourth step has come by
        // 112.1.
        foreach (var (until, harder) in new[] { (28f, 0), (32f, 1), (58f, 1), (62f, 2), (88f, 2), (92f, 3), (112.1f, 3) })
        {
            play.Until(() => Game.m_time > until, seconds: 40, meanwhile: play.Fairly);
            Assert.Equal(harder, Game.m_offset - start);
        }
        SendAllAway(play);
        // Stops at a newcomer too, so the next line fails if anybody still appears.
        play.Until(() => play.Scene == "Victory" || AtWork.Any(), seconds: 8);
        Assert.Equal("Victory", play.Scene);
    }

    /// <summary>The countdown runs out in the prayer's last second: whichever end comes first is the only one.</summary>
    [Theory, InlineData(0.1f, "Victory"), InlineData(1, "GameOver")]
    public void Only_the_first_end_counts(float left, string scene)
    {
        using Play play = Begin();
        play.Press(Key.Up);
        play.Until(() => Game.m_finalTime.Object.IsActive && Game.m_finalTime.m_time < 0.2f, seconds: 60);
        // With 0.1 left the prayer ends before the countdown, which has just under 0.2; with 1
        // left the countdown is first.
        Game.m_time = Game.m_startTime - 1 - left;
        // Longer than both remainders, so the later end has its chance to replace the scene
        // wrongly.
        play.Wait(1.5f);
        Assert.Equal(scene, play.Scene);
    }

    /// <summary>
    /// Fractions are cut off, not rounded: 119.5 gives 01:59.
    /// </summary>
    [Theory, InlineData(119.5f, "01:59"), InlineData(60, "01:00"), InlineData(5.5f, "00:05")]
    public void The_clock_has_two_digits_each(float seconds, string text) => Assert.Equal(text, JEO1_GameController.CalculatesTime(seconds));

    /// <summary>The pictures follow the words: whoever changes the prayer in one language changes them too.</summary>
    [Fact]
    public void Each_sentence_of_the_prayer_has_its_picture_in_every_language()
    {
        using Play play = Begin();
        Term prayer = Texts.All("prayer");
        Assert.All(new[] { prayer.Pt, prayer.En, prayer.Es }, text => Assert.Equal(Prayer.Pictures, Prayer.Sentences(text).Length));
    }

    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("prayer-and-distractions", luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game", seconds: 10, meanwhile: play.ReadOn);
        play.Frame();
        return play;
    }

    /// <summary>
    /// The loop ends only because a tap clears m_isDistracting; the frame after it lets the game
    /// react to the quiet.
    /// </summary>
    static void SendAllAway(Play play)
    {
        while (AtWork.FirstOrDefault() is JEO1_DistractionBehav next) play.Tap(next.m_highlight);
        play.Frame();
    }
}
