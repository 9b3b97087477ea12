/*
 * Plays the game from outside, with taps, keys and waiting, and then compares what the two
 * controllers hold. Begin goes through menu and tutorial and stops before the first move, so the
 * clock still stands at zero and no snake wakes by itself. Tests that need a snake or shield fetch
 * one with Middle and place it by hand.
 */
namespace Kelmo.Games.GraoMostarda1;

public sealed class MustardSeedClimberTests
{
    static GM1_GameController Game => GM1_GameController.instance;

    static GM1_HudController Hud => GM1_HudController.instance;

    static float GrumoX => Game.m_grumo.X;

    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_climbs_well_reaches_the_top_and_has_time_to_look(int luck)
    {
        using Play play = Begin(luck);
        // The clock runs only from the first move, hence 130 seconds for 118. The win comes when
        // less than one second of the 120 is left, so within the next two.
        play.Until(() => Hud.m_time > 118, seconds: 130, meanwhile: play.Fairly);
        Assert.InRange(Hud.m_errorCounter, 0, 2);
        play.Until(() => Game.m_winGame, seconds: 2, meanwhile: play.Fairly);
        // The top has 12.9 units to come down: about 8 seconds at 1.6 a second, or 9.6 if a bite
        // has just slowed her to 1 for four seconds.
        play.Until(() => play.Scene == "Victory", seconds: 15);
        play.Wait(17);
        Assert.Equal("Victory", play.Scene);
        play.Celebrate(seconds: 4);
    }

    [Fact]
    public void Nine_pages_lead_to_the_tree_and_each_but_the_first_leads_back()
    {
        using Play play = Play.Game("mustard-seed-climber");
        play.Tap("Play");
        play.Until(() => play.CanTap("Next"), seconds: 5);
        Assert.False(play.CanTap("Back"));
        // Eight taps lead from page one to page nine; the ninth, after the loop, starts the game.
        for (int page = 1; page < 9; page++)
        {
            play.Tap("Next");
            play.Until(() => play.CanTap("Next"), seconds: 1);
            Assert.Equal(("Tutorial", true), (play.Scene, play.CanTap("Back")));
        }
        play.Tap("Next");
        play.Until(() => play.Scene == "Game", seconds: 3);
    }

    [Fact]
    public void Who_was_caught_begins_anew_with_all_hearts()
    {
        using Play play = Begin();
        play.Press(Key.Right);                                        // and there she stays
        // She has to lose her last heart before the clock runs out, since a win would never lead
        // here.
        play.Until(() => play.Scene == "GameOver", seconds: 122);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.Sees("02:00"), seconds: 3);
        Assert.Equal(0, Hud.m_errorCounter);
    }

    /// <summary>A child of four who can't read sees the hand, thinks for a second, and presses what it shows.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_follows_the_hand_slowly_reaches_the_top(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => Hud.m_time > 118, seconds: 130, meanwhile: play.PressWhatHelps(thinks: 1));
        // A fifth bite would end the climb, so four are the most she may have.
        Assert.InRange(Hud.m_errorCounter, 0, 4);
    }

    [Fact]
    public void Grumo_repeats_each_step_a_second_later()
    {
        using Play play = Begin();
        // Each step is 2.5 units. After the second press Grumo still stands at 0; 1.1 seconds
        // after the first press he has made one step, and 1.1 after the second both.
        play.Wait(1.5f);
        play.Press(Key.Left);
        play.Wait(0.4f);
        play.Press(Key.Left);
        Assert.Equal((-5, 0), (Game.m_player.X, GrumoX));
        play.Wait(0.7f);
        Assert.Equal(-2.5f, GrumoX);
        play.Wait(0.4f);
        Assert.Equal(-5, GrumoX);
        play.Press(Key.Left);                                         // there is no sixth branch
        play.Wait(1.2f);
        Assert.Equal((1, -5, -5), (Game.m_branchIndex, Game.m_player.X, GrumoX));
    }

    [Fact]
    public void The_latest_contact_decides_how_fast_she_climbs()
    {
        using Play play = Begin();
        Meet(play, "Snake");
        Assert.Equal((1, 1), (Game.GetSpeed(), Hud.m_errorCounter));
        play.Wait(2);
        // Comes while the four seconds of the bite are still running. If that wait were not
        // stopped, it would bring the usual speed back about two seconds from here, and the check
        // after 3.5 would fail.
        Meet(play, "Shield");
        Assert.Equal(5, Game.GetSpeed());
        play.Wait(3.5f);
        Assert.Equal(5, Game.GetSpeed());
        play.Wait(0.6f);
        Assert.Equal(Game.m_speedBase, Game.GetSpeed());
    }

    [Fact]
    public void A_snake_and_a_shield_that_meet_go_back_above_their_own_branch()
    {
        using Play play = Begin();
        // Their boxes are set off by 0.4 to opposite sides, so on the same spot they miss each
        // other. Moved 0.4 the other way, both boxes lie around x = 0 and touch.
        SceneObject snake = Middle("Snake"), shield = Middle("Shield");
        (snake.Position, shield.Position) = (new Vector2(0.4f, 9), new Vector2(-0.4f, 9));
        play.Wait(0.1f);
        Assert.Equal((new Vector2(0, 6), new Vector2(0, 6)), (snake.Position, shield.Position));
    }

    /// <summary>The one of the branch on which she begins, awake before its time.</summary>
    static SceneObject Middle(string name)
    {
        // Counted from 0 here, while m_branchIndex counts from 1: 2 and 3 are the same branch.
        SceneObject it = Game.m_objToSpawn.First(it => it.Name == name && it.Get<GM1_ObstaclesController>().m_index == 2);
        it.Active = true;
        return it;
    }

    static void Meet(Play play, string name)
    {
        SceneObject it = Middle(name);
        play.Frame();
        // Nuva's box reaches from 0.5 to 1.7 above her position, so one unit up a snake or shield
        // overlaps it at once. The frame before lets the piece get through its start first, so
        // that this doesn't move it away again.
        it.Position = Game.m_player.Position + new Vector2(0, 1);
        play.Wait(0.1f);
    }

    /// <summary>To the moment when Nuva climbs.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("mustard-seed-climber", luck: luck);
        play.Tap("Play");
        // The HUD is added in the first frame of the game controller, so finding it means that the
        // tutorial is over and the climb is set up.
        play.Until(() => GM1_HudController.Found is not null, seconds: 60, meanwhile: play.ReadOn);
        play.Frame();
        return play;
    }
}
