/*
 * Plays the game through a simulated hand and checks its rules, its chances and how hard it is.
 * Begin starts a chosen level with a chosen luck, Release and Flying supply something to tap, and
 * CountOf reaches a colour's tally. Ui and Manager are looked up anew at each use, so they follow
 * the game from scene to scene. The tests on difficulty play ten games with luck 1 to 10 and bound
 * the number won, so changes to pace or chances can break them.
 */
using Art;

namespace Kelmo.Games.ServoImpiedoso;

public sealed class ColourPapersTests
{
    const int Needed = OSI_UIController.quantityToBeCollected;

    static OSI_UIController Ui => OSI_UIController.Instance;

    static OSI_GameManager Manager => OSI_GameManager.Instance;

    [Fact]
    public void Each_level_asks_for_one_colour_more_and_the_fifth_leads_to_the_end_of_the_story()
    {
        using Play play = Play.Game("colour-papers");
        for (int level = 0; level < 5; level++)
        {
            play.Until(() => IsRunning(level), seconds: 40, meanwhile: play.Fairly);
            Assert.Equal((level + 1, 5), (Manager.getLevel().Asked.Count, Manager.life));
            Assert.InRange(Ui.min * 60 + Ui.sec, 119, 120);           // a second that began in the level before may end at once
            // The limit is below the 120 seconds on the clock, so the level has to end by being
            // won; the two checks after it confirm that.
            play.Until(() => !Manager.isPlaying, seconds: 119, meanwhile: play.Fairly);
            Assert.Equal(5, Manager.life);
            Assert.All(Manager.getLevel().Asked, colour => Assert.True(Ui.isComplete(colour)));
        }
        play.Until(() => play.Scene == "Final", seconds: 10, meanwhile: play.Fairly);
        play.Celebrate(seconds: 30);
    }

    /// <summary>In the second level, which asks for blue and pink.</summary>
    [Theory]
    [InlineData("Blue", 0, 1, 5)]
    [InlineData("Pink", 3, 4, 5)]
    [InlineData("Blue", 4, 4, 4)]                                     // still in the air when its colour was completed
    [InlineData("Red", 0, 0, 4)]
    public void A_paper_counts_only_while_its_colour_is_wanted(string name, int before, int after, int chances)
    {
        using Play play = Begin(level: 1);
        SignedColour colour = SignedColour.Of(name);
        Tally count = CountOf(colour);
        // Set directly, so that one tap is enough to test the step from this count.
        count.Count = before;
        play.Tap(Release(play, colour));
        Assert.Equal((after, chances), (count.Count, Manager.life));
    }

    [Fact]
    public void The_fifth_wrong_tap_ends_the_level_and_the_next_try_begins_with_all_chances()
    {
        using Play play = Begin(level: 1);
        // One short of complete: a single right tap would finish this colour, which is what the
        // late click further down tries.
        CountOf(SignedColour.Pink).Count = Needed - 1;
        for (int chances = 4; chances >= 0; chances--)
        {
            Assert.True(Manager.isPlaying);
            // Each butterfly costs one chance, so five taps lead from 5 to 0.
            play.Tap(Flying<OSI_Butterfly>(play));
            Assert.Equal(chances, Manager.life);
        }
        OSI_Paper last = Release(play, SignedColour.Pink).Get<OSI_Paper>();
        // Called directly rather than tapped. clicked() must return at once because play is over;
        // otherwise this paper would still be counted after the defeat.
        last.clicked();                                               // would have won
        play.Wait(2);
        Assert.Equal((0, true), (Manager.life, play.Sees("No hearts left!")));
        play.Tap("Again");
        play.Until(() => IsRunning(1), seconds: 10, meanwhile: play.Fairly);
        Assert.Equal((5, 0), (Manager.life, CountOf(SignedColour.Pink).Count));
    }

    [Fact]
    public void Time_is_up_a_second_after_the_clock_has_run_down()
    {
        using Play play = Begin(level: 1);
        play.Press(Key.Up);
        play.Until(() => Ui.timer.Text == "0:00", seconds: 121);
        // Brackets the delay: at 0.9 seconds after 0:00 play still goes on, at 2.9 it must have
        // ended.
        play.Wait(0.9f);
        Assert.True(Manager.isPlaying);
        play.Wait(2);
        Assert.Equal((false, true, "0:00"), (Manager.isPlaying, play.Sees("Time is up!"), Ui.timer.Text));
    }

    /// <summary>A child taps where two papers meet.</summary>
    [Fact]
    public void What_is_asked_for_flies_in_front_of_everything_else()
    {
        using Play play = Begin();
        // Makes sure that the comparison has really taken place; without it the test could pass
        // without ever seeing both sorts at once.
        bool haveMet = false;
        play.Until(() => haveMet && Scenes.FindAll<OSI_Butterfly>().Any(), seconds: 60, meanwhile: () =>
        {
            int[] wanted = [.. Scenes.FindAll<OSI_Paper>().Where(paper => paper.IsWanted).Select(paper => paper.Object.Index)];
            int[] others =
            [
                .. Scenes.FindAll<OSI_Paper>().Where(paper => !paper.IsWanted).Select(paper => paper.Object.Index),
                .. Scenes.FindAll<OSI_Butterfly>().Select(it => it.Object.Index),
            ];
            if (wanted.Length == 0 || others.Length == 0) return;
            haveMet = true;
            // A higher index lies in front, so even the rearmost wanted paper must be ahead of the
            // foremost other flyer.
            Assert.True(wanted.Min() > others.Max());
        });
    }

    /// <summary>Only in the first level there are papers that nobody asks for.</summary>
    [Theory, InlineData(0, 3), InlineData(1, 2), InlineData(3, 4), InlineData(4, 5)]
    public void The_level_says_which_papers_fly_and_a_complete_colour_stays_away(int level, int colours)
    {
        using Play play = Begin(level);
        HashSet<string> seen = [];
        // Waits until every expected colour has flown by. In level 0 that is three, since the
        // spawner adds unasked colours up to that number.
        play.Until(() => seen.Count == colours, seconds: 60, meanwhile: Look);
        CountOf(SignedColour.Blue).Count = Needed;
        play.Wait(11);                                                // the last ones are gone
        seen.Clear();
        for (int i = 0; i < 40; i++)
        {
            play.Wait(1);
            Look();
        }
        // Skip(1) leaves out blue, which was completed above, so blue has to be the first of
        // Colours. Sorting both sides makes the order of appearance irrelevant.
        Assert.Equal(OSI_LevelSettings.Colours.Take(colours).Skip(1).Select(it => it.Name).Order(), seen.Order());

        void Look() => seen.UnionWith(Scenes.FindAll<OSI_Paper>().Select(paper => paper.Colour.Name));
    }

    [Fact]
    public void The_sky_does_not_stay_empty_when_a_level_begins()
    {
        // The first wait is drawn by chance, so ten different draws are tried, not one lucky one.
        for (int luck = 1; luck <= 10; luck++)
        {
            using Play play = Begin(luck: luck);
            play.Until(() => Scenes.FindAll<OSI_Paper>().Any() || Scenes.FindAll<OSI_Butterfly>().Any(), seconds: 3);
        }
    }

    /// <summary>Needs two seconds to find a paper and three from tap to tap; every sixth tap goes to whatever is nearest the middle.</summary>
    [Theory, InlineData(0, 10), InlineData(4, 8)]
    public void A_slow_child_gets_through(int level, int atLeast)
    {
        int won = Enumerable.Range(1, 10).Count(luck =>
        {
            using Play play = Begin(level, luck);
            Dictionary<OSI_Paper, double> seen = [];
            double tapped = 0;
            int taps = 0;
            play.Until(() => !Manager.isPlaying, seconds: 125, meanwhile: () =>
            {
                OSI_Paper[] papers = [.. Scenes.FindAll<OSI_Paper>().Where(it => MathF.Abs(it.Object.X) < 400)];
                // TryAdd keeps the moment of first sight; overwriting it each frame would mean
                // that the two seconds never pass.
                foreach (OSI_Paper paper in papers) seen.TryAdd(paper, Time.Now);
                // True at taps 5, 11 and so on, counted from 0. On those turns any paper will do,
                // even one just seen or not asked for.
                bool errs = taps % 6 == 5;
                OSI_Paper? next = papers.Where(it => errs || (it.IsWanted && Time.Now > seen[it] + 2)).MinBy(it => MathF.Abs(it.Object.X));
                // Time and count change only when a tap is made, so a turn without a suitable
                // paper is tried again in the next frame.
                if (next is null || Time.Now < tapped + 3) return;
                (tapped, taps) = (Time.Now, taps + 1);
                play.Tap(next.Object.Position);
            });
            // Chances left are not enough, for time may have run out: the colours must be complete
            // too.
            return Manager.life > 0 && Manager.getLevel().Asked.All(Ui.isComplete);
        });
        Assert.InRange(won, atLeast, 10);
    }

    [Theory, InlineData(0), InlineData(1), InlineData(2), InlineData(3)]
    public void Who_taps_whatever_flies_loses_most_of_the_time(int level)
    {
        int won = Enumerable.Range(1, 10).Count(luck =>
        {
            using Play play = Begin(level, luck);
            // Taps twice a second at the reachable flyer nearest the middle, without regard to
            // colour or kind.
            for (; Manager.isPlaying; play.Wait(0.5f))
            {
                IEnumerable<SceneObject> flying =
                [
                    .. Scenes.FindAll<OSI_Paper>().Select(it => it.Object),
                    .. Scenes.FindAll<OSI_Butterfly>().Select(it => it.Object),
                ];
                if (flying.Where(play.CanTap).MinBy(it => MathF.Abs(it.X)) is SceneObject next) play.Tap(next);
            }
            // Counts whoever has chances left, even with colours missing, so the bound of two in
            // ten is stricter than one on levels won.
            return Manager.life > 0;
        });
        Assert.InRange(won, 0, 2);
    }

    /// <summary>
    /// The scene is asked first, so Manager is consulted only inside the game scene.
    /// </summary>
    static bool IsRunning(int level) => Scenes.Active.Name == "Game" && Manager.index_ == level && Manager.isPlaying;

    /// <summary>
    /// The displays stand in the order of Colours, so a colour's place there finds its tally.
    /// </summary>
    static Tally CountOf(SignedColour colour) => Ui.objectiveDisplay[OSI_LevelSettings.Colours.ToList().IndexOf(colour)];

    static Play Begin(int level = 0, int luck = 1)
    {
        Play play = Play.Game("colour-papers", luck: luck);
        play.Wait(1);
        // Chosen before play begins, because the spawners read the level when it starts. The fair
        // hand then leads on until the level runs, and stops there.
        Manager.index_ = level;
        play.Until(() => IsRunning(level), seconds: 40, meanwhile: play.Fairly);
        return play;
    }

    /// <summary>A paper in the middle of the screen, where nothing else is.</summary>
    static SceneObject Release(Play play, SignedColour colour)
    {
        OSI_PaperSpawner spawner = play.Find<OSI_PaperSpawner>();
        // Two looks stand side by side for each colour, so twice its place gives the first: place
        // 3 leads to paper 6. Copied without the spawner's Release, it gets no flight and stays
        // where it is put.
        SceneObject paper = spawner.papers[2 * OSI_LevelSettings.Colours.ToList().IndexOf(colour)].Copy(spawner.parent, new Vector2(0, 60));
        play.Frame();
        return paper;
    }

    static SceneObject Flying<T>(Play play) where T : Component
    {
        // Waits until one can be tapped, since flyers start beside the screen; the search is then
        // repeated to fetch it.
        play.Until(() => Scenes.FindAll<T>().Any(it => play.CanTap(it.Object)), seconds: 20);
        return Scenes.FindAll<T>().First(it => play.CanTap(it.Object)).Object;
    }
}
