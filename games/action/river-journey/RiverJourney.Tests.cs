/*
 * Plays the river journey through taps, drags and keys, and judges it by what the child would see
 * and by the state of the obstacle controller. Begin goes from the menu through the explanation
 * until play has started; Meet does the same with a single obstacle left in the list and runs on
 * until Mary stops before it. From there a test acts and asks whether the journey Waits or Goes.
 * The waits between the acts give movements time to end, so they belong to what is tested.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

public sealed class RiverJourneyTests
{
    /// <summary>As they stand in the list.</summary>
    enum Obstacle { Boxes, Rocks, Bridge, Logs, Drawbridge, Ferry }

    /// <summary>
    /// Asked anew at each use, because one test restarts the game and must then see the new
    /// journey.
    /// </summary>
    static RJ2_ObstacleController Journey => RJ2_ObstacleController.instance;

    static RJ2_UIController Ui => RJ2_UIController.Instance;

    /// <summary>He looks for three seconds before each thing he does, and turns the wheel only half of the time.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_slow_child_reaches_the_city(int luck)
    {
        using Play play = Begin(luck);
        play.Until(() => play.Sees("Mary Magdalene is here!"), seconds: 400, meanwhile: () =>
        {
            // Three seconds suit obstacles where he makes one choice at a time. The wheel, the
            // boat and the rocks want repeated moves or the right moment, so there he pauses only
            // 0.4 seconds.
            if (Journey.Waits)
                play.Wait(Scenes.Find<RJ2_HandCrank>() is null && Scenes.Find<RJ2_Boat>() is null && Scenes.Find<RJ2_BreakRock>() is null ? 3 : 0.4f);
            play.Fairly();
        });
    }

    [Fact]
    public void Who_does_nothing_more_is_late_once_and_begins_anew()
    {
        using Play play = Begin();
        play.Wait(60);
        Assert.Equal((1, 30), (Ui.min, Ui.sec));                      // the clock waits for the first move
        play.Press(Key.Space);
        // The clock holds 90 seconds; the other three leave room for the box, which shows 0.6
        // seconds after the end.
        play.Until(() => play.Sees("Time is up"), seconds: 93);
        // The first end has already been taken, so this second one must return without effect. The
        // second of waiting after it is longer than the 0.6 a victory box would need to appear.
        Ui.victory();
        play.Wait(1);
        Assert.False(play.Sees("Mary Magdalene is here!"));
        play.Tap("Again");
        play.Until(() => play.Scene == "Game" && play.CanTap("Next"), seconds: 5);
        // Six are still in the list because the explanation is open again; closing it draws the
        // first one and would leave five.
        Assert.Equal((1, 30, 6), (Ui.min, Ui.sec, Journey.obstacles.Count));
        play.Until(() => RJ2_GameManager.Instance.isPlaying, seconds: 20, meanwhile: play.ReadOn);
        play.Press(Key.Space);
        play.Wait(20);
        // Of 20 seconds only one to three may be gone from the 90, since a loss makes ClockWaits
        // true.
        Assert.InRange(Ui.min * 60 + Ui.sec, 87, 89);                 // now it waits whenever nobody touches anything
    }

    [Fact]
    public void Three_crates_are_broken_one_by_one_and_a_clock_gives_time()
    {
        using Play play = Meet(Obstacle.Boxes);
        RJ2_BreakBox[] boxes = [.. Scenes.FindAll<RJ2_BreakBox>()];
        // Tapped out of their order on purpose: any crate may go first, but two of three don't
        // open the way.
        play.Tap(boxes[2].Object);
        play.Tap(boxes[0].Object);
        play.Wait(1.5f);
        Assert.True(Journey.Waits);
        play.Tap(boxes[1].Object);
        play.Wait(1.2f);
        Assert.True(Journey.Goes);
        int before = Ui.min * 60 + Ui.sec;
        // The clock gives 15 seconds, and at most three tick away meanwhile. From 70 it therefore
        // still reaches 82, above the 80 asked for.
        play.Until(() => Ui.min * 60 + Ui.sec > before + 10, seconds: 3);
    }

    [Fact]
    public void A_rock_breaks_only_under_the_hammer_and_both_must_go()
    {
        using Play play = Meet(Obstacle.Rocks);
        RJ2_BreakRock[] rocks = [.. Scenes.FindAll<RJ2_BreakRock>()];
        // Waits for a moment when the hammer is off the rock, so that the tap has to fail and
        // leave the rock whole.
        play.Until(() => !rocks[1].OnPoint, seconds: 20);
        play.Tap(rocks[1].Object);
        play.Wait(1.5f);
        Assert.True(rocks[1].Object.Alive());
        // On the second pass the check for Waits also proves that one broken rock isn't enough.
        for (int i = 1; i >= 0; i--)
        {
            Assert.True(Journey.Waits);
            play.Until(() => rocks[i].OnPoint, seconds: 20);
            play.Tap(rocks[i].Object);
            play.Wait(1.2f);
        }
        Assert.True(Journey.Goes);
    }

    [Fact]
    public void A_stone_comes_back_from_the_wrong_gap_and_two_right_ones_open_the_way()
    {
        using Play play = Meet(Obstacle.Bridge);
        // The second after the drag lets the stone settle or return before anything is compared.
        void Bring(int stone, int gap)
        {
            play.Drag(Scenes.Find($"Stone {stone}")!, Scenes.Find($"Gap {gap}")!);
            play.Wait(1);
        }
        Vector2 home = Scenes.Find("Stone 1")!.Position;
        Bring(1, gap: 2);
        Assert.Equal(home, Scenes.Find("Stone 1")!.Position);
        Bring(1, gap: 1);
        Assert.True(Journey.Waits);
        Bring(2, gap: 2);
        Assert.True(Journey.Goes);
    }

    /// <summary>
    /// 4, 2, 1, 3 is the only order here that opens the way. In the second case 3 comes before 1,
    /// in the third 1 comes first; both must bring all logs back to the ground, even those that
    /// were already up.
    /// </summary>
    [Theory]
    [InlineData(true, 4, 2, 1, 3)]
    [InlineData(false, 4, 2, 3)]
    [InlineData(false, 1)]
    public void Logs_go_up_in_their_order_only(bool opens, params int[] order)
    {
        using Play play = Meet(Obstacle.Logs);
        foreach (int log in order)
        {
            play.Tap(Scenes.Find($"Log {log}")!);
            play.Wait(1.1f);
        }
        Assert.Equal(opens, Journey.Goes);
        play.Wait(1);
        if (!opens) Assert.All(Scenes.Find<RJ2_UpDown>()!.logs, log => Assert.Equal(Riverside.Ground, log.Y, 0.1f));
    }

    [Fact]
    public void Logs_tapped_quickly_go_up_one_after_the_other()
    {
        using Play play = Meet(Obstacle.Logs);
        // Log 4 is tapped twice and the taps are 0.1 seconds apart, yet the result must be that of
        // the slow, right order: neither the repeated tap nor the haste counts as an error.
        foreach (int log in new[] { 4, 4, 2, 1, 3 })
        {
            play.Tap(Scenes.Find($"Log {log}")!);
            play.Wait(0.1f);
        }
        play.Until(() => Journey.Goes, seconds: 5);
    }

    [Fact]
    public void Turning_while_the_whale_is_there_opens_the_bridge_again()
    {
        using Play play = Meet(Obstacle.Drawbridge);
        var crank = play.Find<RJ2_HandCrank>();
        // Pulls down along the right side of the wheel, from about 63 degrees above its middle to
        // 48 below, so some 111 degrees clockwise.
        void Turn(float seconds) => play.Drag(crank.Object.WorldPosition + new Vector2(50, 100), crank.Object.WorldPosition + new Vector2(90, -100), seconds);
        Turn(2);
        float before = crank.leftBridge.Angle;
        // The bridge stands open at 45, and turning lowers the angle; this range means begun but
        // not finished.
        Assert.InRange(before, 20, 40);
        // The finger stays down without moving while the whale comes, which must not count as
        // turning.
        play.Down(crank.Object.WorldPosition + new Vector2(50, 100));
        play.Until(Journey.getWhaleShowingState, seconds: 16);
        play.Wait(2);
        play.Up();
        Assert.Equal(before, crank.leftBridge.Angle);                 // who stops turning loses nothing, even with the finger on the wheel
        // Even a turn of 0.2 seconds while the whale is there costs all that was gained: 0.6
        // seconds later the angle is 45 again.
        Turn(0.2f);
        play.Wait(0.6f);
        Assert.Equal(45, crank.leftBridge.Angle);
        Assert.Equal((true, false), (crank.red.Active, Scenes.Find("Halt")!.Child("Sign")!.Active));      // one stop sign, not two
        play.Until(() => Journey.Goes, seconds: 30, meanwhile: play.Fairly);
    }

    [Fact]
    public void Who_turns_the_wheel_well_meets_the_whale_before_the_bridge_is_down()
    {
        using Play play = Meet(Obstacle.Drawbridge);
        bool isMet = false;
        play.Until(() => Journey.Goes, seconds: 30, meanwhile: () =>
        {
            play.Fairly();
            // Remembers a meeting once seen, since the whale may be gone by the time the way
            // opens.
            isMet |= Journey.getWhaleShowingState();
        });
        Assert.True(isMet);
    }

    [Fact]
    public void A_hand_that_moves_only_now_and_then_turns_the_wheel_all_the_same()
    {
        using Play play = Meet(Obstacle.Drawbridge);
        var crank = play.Find<RJ2_HandCrank>();
        Vector2 finger = crank.Object.WorldPosition + new Vector2(60, 80);
        play.Down(finger);
        // Forty small moves with pauses between them, two seconds in all, take the finger from
        // (60, 80) to (80, 20) beside the wheel, about 39 degrees. The angle must have dropped by
        // at least 9 from 45.
        for (int i = 0; i < 40; i++)
        {
            finger += i % 2 == 0 ? new Vector2(0, -3) : new Vector2(1, 0);
            play.Move(finger);
            play.Wait(0.05f);
        }
        Assert.InRange(crank.leftBridge.Angle, 0, 36);
    }

    [Fact]
    public void The_boat_waits_while_Mary_walks_to_it()
    {
        using Play play = Meet(Obstacle.Ferry);
        SceneObject boat = play.Find<RJ2_Boat>().Object, mary = Journey.maria.Object;
        // The wrong direction first: it must not open the way. Left then brings the boat to her.
        play.Press(Key.Right, 0.5f);
        Assert.True(Journey.Waits);
        play.Until(() => Journey.Goes, seconds: 10, meanwhile: () => play.Press(Key.Left, 0.1f));
        float bank = boat.X;
        // The key for the crossing is already pressed while she walks to the boat; it may drift at
        // most 12 units until she stops again.
        play.Until(() => Journey.Waits, seconds: 5, meanwhile: () => play.Press(Key.Right, 0.02f));
        Assert.Equal(bank, boat.X, 12f);
        play.Until(() => Journey.Goes, seconds: 10, meanwhile: () => play.Press(Key.Right, 0.1f));
        Assert.True(mary.X > 200);
        // After the crossing she falls back at 150 units a second, so 200 units take about 1.3
        // seconds. X is held at 0 from below, which allows the exact comparison.
        play.Until(() => mary.X == 0, seconds: 5);
        Assert.True(Journey.Goes);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_child_who_only_taps_gets_across(bool tapsTheBoat)
    {
        using Play play = Meet(Obstacle.Ferry);
        // With one obstacle, Done is 1 - 1/1 = 0 when it is drawn and 1 - 0/1 = 1 when the castle
        // follows it.
        play.Until(() => Journey.Done == 1 && Scenes.Find<RJ2_Boat>() is null, seconds: 30, meanwhile: () =>
        {
            // Without a boat, or while its Way is 0, he does nothing in this round.
            if (Scenes.Find<RJ2_Boat>() is not { Way: not 0 } boat) { }
            else if (tapsTheBoat) play.Tap(boat.Object.WorldPosition + new Vector2(-60, 0));
            else play.Press(boat.Way < 0 ? Key.Left : Key.Right, 0.05f);
            play.Wait(0.6f);
        });
    }

    /// <summary>
    /// The caller owns the Play and must dispose of it.
    /// </summary>
    static Play Meet(Obstacle obstacle)
    {
        Play play = Begin(only: obstacle);
        play.Until(() => Journey.Waits, seconds: 10);
        return play;
    }

    static Play Begin(int luck = 1, Obstacle? only = null)
    {
        Play play = Play.Game("river-journey", luck: luck);
        play.Tap("Play");
        play.Until(() => play.Scene == "Game", seconds: 5);
        // Must happen before the explanation closes, for then the controller counts the list and
        // draws from it. The enum's value is the index, so its order has to match the list's.
        if (only is Obstacle one) Journey.obstacles = [Journey.obstacles[(int)one]];
        play.Until(() => RJ2_GameManager.Instance.isPlaying, seconds: 20, meanwhile: play.ReadOn);
        return play;
    }
}
