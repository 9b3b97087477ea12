/*
 * Plays the whole game through Play, which taps, presses keys and lets time pass until something
 * is true or the seconds run out. Most tests start with Begin, which goes from the menu to the
 * moment when Kiro can be moved, and then read the state of the running game through Game, Kiro
 * and Hud. SaveAll takes a short cut past aiming, for tests about the clock and the levels. The
 * rest lets players of different skill try, from the fair one to one who never looks, and so
 * guards how hard the game is.
 */
using Art;

namespace Kelmo.Games.OBomSamaritano;

public sealed class SamaritanBuoyTests
{
    /// <summary>
    /// A lost game is recognised by these words, so they must match what the screen shows.
    /// </summary>
    const string OutOfTime = "The time is up.";

    static GameController Game => GameController.instance;

    static KiroBehavior Kiro => Game.m_kiroScript;

    static HUDController Hud => HUDController.instance;

    /// <summary>
    /// Goes through Found, so that it is false and does not fail in scenes without a HUD, such as
    /// the menu where Begin starts.
    /// </summary>
    static bool CanPlay => HUDController.Found is { m_canTouch: true };

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_lowers_the_buoy_well_saves_sheep_and_wolves(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => Game.m_currentLevel == 2, seconds: 120, meanwhile: play.Fairly);
        // Nobody plays during this wait, so that level 2 is seen untouched: three to rescue and
        // the full 120 seconds.
        play.Until(() => CanPlay, seconds: 35);
        Assert.Equal((2, 3, 120), (Game.m_currentLevel, Game.m_charToRescue, Hud.m_timer));
        // Little more than the 120 seconds on the clock, so the fair player has to win in one go.
        play.Until(() => play.Scene == "GameEnd", seconds: 123, meanwhile: play.Fairly);
        play.Celebrate(seconds: 9);
    }

    /// <summary>Nobody touches anything: the pages turn when all has been said, and not before the time for the whole story is over.</summary>
    [Theory, InlineData(AppConstants.Theme.obomsamaritano), InlineData(AppConstants.Theme.moises)]
    public void The_story_goes_on_by_itself(AppConstants.Theme week)
    {
        using Play play = Play.Game("samaritan-buoy");
        AppController.SELECTED_WEEK = week;
        play.Tap("Play");
        play.Until(() => play.Scene == "Story", seconds: 1);
        // No page is turned by hand here. The story must still be on after 22 seconds and give way
        // to the tutorial within 15 more.
        play.Wait(22);
        Assert.Equal("Story", play.Scene);
        play.Until(() => play.Scene == "Tutorial", seconds: 15);
    }

    [Fact]
    public void When_the_time_is_up_in_level_2_all_begins_again_with_the_sheep()
    {
        using Play play = Begin();
        SaveAll(play);
        play.Until(() => CanPlay, seconds: 40);
        play.Wait(1);
        play.Press(Key.Left);
        play.Until(() => play.Sees(OutOfTime), seconds: 122);
        play.Wait(1);
        // Leads through GameOverController.ToGame, which calls TryAgain before it loads Level1;
        // hence the return to level 1 below.
        play.Tap("Again");
        play.Until(() => CanPlay, seconds: 5);                        // the sheep are there already
        Assert.Equal((1, 3), (Game.m_currentLevel, Game.m_charToRescue));
    }

    [Fact]
    public void The_last_rescue_stops_the_clock()
    {
        using Play play = Begin();
        Hud.SetTimer(3);
        SaveAll(play);
        play.Wait(0.3f);
        Assert.False(play.Sees(OutOfTime));
        // This wait may last far longer than the 3 seconds on the clock, so a clock that ran on
        // between the levels would end the game here.
        play.Until(() => CanPlay, seconds: 40);
        Hud.SetTimer(3);
        SaveAll(play);
        // Half a second more than the clock had left: if it ran on, it could reach zero before
        // GameEnd opens.
        play.Until(() => play.Scene == "GameEnd", seconds: 3.5f);
    }

    [Fact]
    public void One_throw_saves_one_animal_and_holds_Kiro()
    {
        using Play play = Begin();
        // A copy of the list, since the river's children may change while sheep are rescued; those
        // that are gone are left out below.
        SceneObject[] sheep = [.. Game.River.Children];
        float x = Kiro.Object.X;
        play.Press(Key.Space);
        play.Until(() => !Kiro.m_shootRoutine, seconds: 2, meanwhile: () =>
        {
            // All the sheep are held under the buoy in each frame, at a height where they bob, so
            // that it could touch several at once. Still one may count: 3 become 2.
            foreach (SceneObject one in sheep.Where(it => it.Alive())) one.Position = new Vector2(x, -2.2f);
            // A second throw and a step to the left are tried during the throw; neither may move
            // him from x.
            Kiro.Shoot();
            Kiro.Move(-1, false);
            Assert.Equal(x, Kiro.Object.X);
        });
        Assert.Equal(2, Game.m_charToRescue);
        play.Until(() => !CanPlay, seconds: 0.1f);
        play.Until(() => CanPlay, seconds: 9);
        // He is back near 0.75 of the screen's width, where he stands when play begins.
        Assert.InRange(Steps.Across(Kiro.Object.X), 0.7f, 0.76f);
    }

    [Fact]
    public void Behind_the_pause_nothing_is_thrown_and_no_time_passes()
    {
        using Play play = Begin();
        play.Tap("Pause");
        play.Wait(1);
        // Read after a second of pause, and compared after two more with the left key held down.
        int left = Hud.m_timer;
        play.Press(Key.Left, seconds: 2);
        Assert.Equal((left, 0.75f), (Hud.m_timer, MathF.Round(Steps.Across(Kiro.Object.X), 2)));
        play.Press(Key.Space);                                        // goes on
        play.Wait(0.1f);
        // The key that ends the pause must not throw the buoy as well.
        Assert.Equal((true, false), (play.CanTap("Pause"), Kiro.m_shootRoutine));
    }

    [Theory, InlineData(Key.Left, 0.05f), InlineData(Key.Right, 0.95f)]
    public void Nobody_walks_off_the_bridge(Key way, float end)
    {
        using Play play = Begin();
        // Held long enough to press on against the end of the bridge, where he must stay.
        play.Press(way, seconds: 5);
        Assert.Equal(end, Steps.Across(Kiro.Object.X), 0.001);
    }

    /// <summary>Half lengths from its middle: on its face or tail, just beside it, far away.</summary>
    [Theory]
    [InlineData(Pictures.Sheep, 0.9f, Pictures.Sheep), InlineData(Pictures.RedWolf, 0.9f, Pictures.RedWolf)]
    [InlineData(Pictures.Sheep, 1.7f, null), InlineData(Pictures.RedWolf, 1.5f, null)]
    [InlineData(Pictures.Sheep, 2, Pictures.Frog), InlineData(Pictures.RedWolf, 1.7f, Pictures.Frog)]
    public void A_buoy_catches_whom_it_falls_on_and_a_frog_only_far_from_everybody(string kind, float aside, string? comesUp)
    {
        using Play play = Begin();
        foreach (float side in new[] { -aside, aside })
        {
            // Leaves the new animal as the only one that can decide what the buoy brings up.
            foreach (SceneObject swimmer in Game.River.Children) swimmer.Destroy();
            int left = Game.m_charToRescue;
            SceneObject animal = Hero.Swimmer(kind).Copy(Game.River, at: new Vector2(Kiro.Object.X, -2.3f));
            // Without speed its drift stands still, so the distance set in the next line holds
            // until the buoy comes down.
            animal.Get<FloatBehavior>().m_moveSpeed = 0;
            // Half the drawn width times its scale is half the animal's length in the world. With
            // 0.9 the buoy still falls on its outer end; with 2 the nose or tail is half a length
            // away from the buoy's middle.
            animal.X += side * animal.Child("Look")!.Get<AnimalView>().Bounds.Width / 2 * animal.Child("Look")!.WorldScale;
            Kiro.Shoot();
            string? guest = null;
            // Keeps the first guest seen, even if the buoy is empty again by the end of the throw.
            play.Until(() => !Kiro.m_shootRoutine, seconds: 3, meanwhile: () => guest ??= Kiro.m_buoyAnim.Guest);
            Assert.Equal(comesUp, guest);
            // A frog or an empty buoy must leave the count as it was.
            Assert.Equal(comesUp == kind, Game.m_charToRescue < left);
            play.Until(() => CanPlay, seconds: 20);
            animal.Destroy();
        }
    }

    /// <summary>All buttons in turn, wherever somebody swims.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void Who_never_looks_saves_not_all(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => play.Sees(OutOfTime), seconds: 300, meanwhile: () =>
        {
            Assert.NotEqual("GameEnd", play.Scene);
            foreach (Key key in new[] { Key.Right, Key.Left, Key.Space })
            {
                play.Press(key);
                play.Wait(0.6f);
            }
        });
    }

    /// <summary>To and fro over the bridge, and the buoy now and then: somebody is caught by luck, but seldom all six.</summary>
    [Fact]
    public void Who_roams_and_never_looks_hardly_ever_saves_all()
    {
        int won = 0;
        for (int luck = 1; luck <= 6; luck++)
        {
            using Play play = Begin(luck);
            Key way = Key.Left;
            play.Until(() => play.Scene == "GameEnd" || play.Sees(OutOfTime), seconds: 400, meanwhile: () =>
            {
                if (!CanPlay) return;
                float across = Steps.Across(Kiro.Object.X);
                // Turns at 0.06 and 0.94, just before the ends at 0.05 and 0.95 where he is
                // stopped; in between he keeps his way.
                way = across < 0.06f ? Key.Right : across > 0.94f ? Key.Left : way;
                play.Press(way, seconds: 0.6f);
                play.Press(Key.Space);
                play.Wait(0.5f);
            });
            if (play.Scene == "GameEnd") won++;
        }
        // Luck may win two of the six games at most.
        Assert.InRange(won, 0, 2);
    }

    /// <summary>Two years old: does what the hand shows, a moment late and only now and then.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8)]
    public void A_slow_child_saves_the_sheep(int luck)
    {
        using Play play = Begin(luck);
        float rests = 3;
        play.Until(() => Game.m_currentLevel == 2 || play.Sees(OutOfTime), seconds: 140, meanwhile: () =>
        {
            rests -= Time.Delta;
            // The rest runs on while nobody can play, so this child may act as soon as play opens
            // and somebody is in reach.
            if (rests > 0 || !CanPlay || Lookout.Way is not float way) return;
            // Throws within 0.9 units of the animal. Otherwise walks for as long as the way takes
            // plus 0.15 seconds, but at most 1.5, so a long way needs several tries with a rest
            // after each.
            if (Lookout.IsAbove) play.Press(Key.Space);
            else play.Press(way < 0 ? Key.Left : Key.Right, seconds: MathF.Min(1.5f, MathF.Abs(way) / Kiro.m_moveSpeed + 0.15f));
            rests = 2.5f;
        });
        Assert.Equal(2, Game.m_currentLevel);
    }

    /// <summary>Whoever is still in the water touches the buoy, one after the other.</summary>
    static void SaveAll(Play play)
    {
        for (int i = 0; i < GameController.InLevel; i++)
        {
            // Set anew for each animal, whatever the contact before has left in it, since no frame
            // passes between them.
            Kiro.m_canCollide = true;
            // Looks for a collider that is still enabled, to pass over those already saved; First
            // throws if nobody is left.
            Kiro.OnContactBegin(Game.River.Children.First(it => it.Find<Engine.Physics.Collider>()!.Enabled).Find<Engine.Physics.Collider>()!);
        }
        play.Frame();
    }

    /// <summary>To the moment when Kiro stands on the bridge and waits for the child.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("samaritan-buoy", luck: luck);
        play.Tap("Play");
        // Turns the pages of the story on the way. The caller owns the Play and has to dispose of
        // it.
        play.Until(() => CanPlay, seconds: 60, meanwhile: play.ReadOn);
        return play;
    }
}
