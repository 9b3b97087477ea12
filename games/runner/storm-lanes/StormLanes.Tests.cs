/*
 * Plays the game from the menu on, with a hand that presses keys, taps and drags, and checks
 * hearts, lanes and the calm at the end. Begin leads to the running storm, and a test then goes on
 * until something holds or the seconds given are over. Hud and Boat look up the instance at each
 * use, so they don't hold on to an old one after a new try.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

public sealed class StormLanesTests
{
    static JAT1_HudController Hud => JAT1_HudController.instance;

    static JAT1_PlayerController Boat => JAT1_PlayerController.instance;

    [Fact]
    public void Who_steers_well_sees_the_sea_lie_down()
    {
        using Play play = Begin();
        // The spawner stops at ten seconds, so the last thing has six more, or 2100 units at its
        // speed of 350, to get out of the way.
        play.Until(() => Hud.GetTime() < 4, seconds: 90, meanwhile: play.Fairly);
        Assert.Equal(3, Hud.GetLife());
        Assert.Empty(Dangers());                                      // nothing new in the last ten seconds
        float[] waves = Waves();
        play.Until(() => play.Sees("Be still, sea!"), seconds: 6);
        play.Wait(6);
        Assert.False(JAT1_GameController.instance.IsStormy());
        Assert.Equal(1, JAT1_Jesus.instance.Object.Alpha);
        // First is the place now, Second the one before the calm.
        Assert.All(Waves().Zip(waves), it => Assert.True(it.First < it.Second - 100));
        play.Celebrate(seconds: 6);
    }

    [Fact]
    public void Who_stays_in_one_lane_loses_three_hearts_and_tries_again()
    {
        using Play play = Begin();
        play.Press(Key.Down);
        play.Until(() => play.Scene == "GameOverModal", seconds: 90);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => play.Sees("01:30"), seconds: 2);
        Assert.Equal(3, Hud.GetLife());
    }

    /// <summary>A child of four who can't read sees the hand, thinks for a second, and presses what it shows.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void Who_follows_the_hand_slowly_comes_through(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => Hud.GetTime() < 2, seconds: 95, meanwhile: play.PressWhatHelps(thinks: 1));
        Assert.InRange(Hud.GetLife(), 2, 3);
    }

    [Fact]
    public void Almost_there_is_said_only_to_who_has_rowed_for_a_while()
    {
        using Play play = Begin();
        play.Wait(80);
        Assert.Equal(1, Hud.m_textIndex);
        play.Press(Key.Up);
        play.Until(() => Hud.m_textIndex == 2, seconds: 60, meanwhile: play.Fairly);
        // The clock starts at 90: had it run during the wait of 80 seconds, at most 10 would be
        // left here.
        Assert.InRange(Hud.GetTime(), 30, 42);
    }

    [Fact]
    public void Only_what_is_in_the_boats_own_lane_hurts()
    {
        using Play play = Begin();
        play.Press(Key.Up);
        play.Until(() => Dangers().Any(), seconds: 30);
        JAT1_ObstacleScript it = Dangers().First();
        // A neighbour of the danger's lane, and the step from there into it: a danger in 2 gives
        // beside 1 and way 1, one in 1 gives 2 and -1.
        int beside = it.GetLaneIndex() == 1 ? 2 : 1, way = it.GetLaneIndex() - beside;
        while (Boat.m_laneIndex != beside) play.Press(Boat.m_laneIndex < beside ? Key.Up : Key.Down);
        play.Until(() => MathF.Abs(it.Object.WorldPosition.X - Boat.Object.WorldPosition.X) < 40, seconds: 9);
        Assert.Equal(3, Hud.GetLife());
        play.Press(way > 0 ? Key.Up : Key.Down);
        // In 0.1 seconds it moves only 35 units, so it is still at the boat.
        play.Wait(0.1f);
        Assert.Equal(2, Hud.GetLife());
        Assert.False(it.Alive());
    }

    [Fact]
    public void Strokes_up_and_down_change_lanes_and_slips_on_a_button_do_not()
    {
        using Play play = Begin();
        // The boat stays where a stroke has sent it, so each check below starts from the lane of
        // the one before.
        int Lane(Vector2 from, Vector2 to)
        {
            play.Drag(from, to);
            return Boat.m_laneIndex;
        }
        Assert.Equal(1, Lane(new(100, 0), new(220, 60)));             // more aside than up
        Assert.Equal(0, Lane(new(100, 0), new(100, -30)));
        Assert.Equal(2, Lane(new(100, 0), new(110, 200)));            // a long one goes all the way
        Vector2 down = play.PlaceOf("Down");
        // The stroke goes up, but begins on the button and so counts as a press of it: from 2 down
        // to 1.
        Assert.Equal(1, Lane(down, down + new Vector2(0, 60)));
    }

    static float[] Waves() => [.. JAT1_Jesus.instance.m_waves.Select(it => it.WorldPosition.X)];

    static IEnumerable<JAT1_ObstacleScript> Dangers() => Scenes.FindAll<JAT1_ObstacleScript>().Where(it => it.IsDangerous);

    /// <summary>To the moment when the storm and its buttons are there.</summary>
    static Play Begin(int luck = 1)
    {
        Play play = Play.Game("storm-lanes", luck: luck);
        play.Tap("Play");
        play.Until(() => JAT1_HudController.Found is not null, seconds: 30, meanwhile: play.ReadOn);
        play.Frame();
        return play;
    }
}
