namespace Kelmo.Games.NaufragioDePaulo2;

public sealed class ShipwreckPlanksTests
{
    static NP2_GameManager Game => NP2_GameManager.instance;

    static NP2_PlayerBehaviour Paul => Game.Paul;

    [Fact]
    public void From_each_plank_one_slides_into_the_water_and_every_gap_of_the_way_can_be_jumped()
    {
        using Play play = Begin();
        const float Far = NP2_PlayerBehaviour.speed * NP2_PlayerBehaviour.timeJump * Wreck.Unit;
        foreach (NP2_TabuaBehaviour plank in Game.AllPlanks)
            foreach (Vector2 corner in new[] { plank.Board.Least, plank.Middle, plank.Board.Most })
                Assert.True(plank.Beside(corner).X < Wreck.Shore * Wreck.Unit && !Game.AllPlanks.Any(other => other.Board.Contains(plank.Beside(corner))), $"Off {plank.Object.Name}");
        foreach (NP2_TabuaBehaviour plank in Game.AllPlanks.Take(Wreck.Way.Length - 1))
        {
            NP2_TabuaBehaviour next = NextJump.After(plank)!;
            var (from, way) = NextJump.OffFrom(plank);
            Assert.True(plank.Board.Contains(from) && next.Board.Contains(from + way * Far), $"From {plank.Object.Name}");
        }
    }

    /// <summary>There is always a plank beside it on which one can wait.</summary>
    [Fact]
    public void Each_route_of_the_main_shark_goes_under_a_single_plank_of_its_letter()
    {
        using Play play = Begin();
        foreach (var (letter, routes) in NP2_PositionsManager.All)
            foreach (Vector2[] route in routes)
            {
                Vector2[] way = [.. route.Append(route[0]).Select(point => point * Wreck.Unit)];
                IEnumerable<Vector2> swum = way.Zip(way.Skip(1)).SelectMany(leg => Enumerable.Range(0, 100).Select(i => Vector2.Lerp(leg.First, leg.Second, i / 100f)));
                NP2_TabuaBehaviour[] under = [.. swum.SelectMany(place => Game.AllPlanks.Where(plank => plank.Board.Contains(place))).Distinct()];
                Assert.Equal(letter, Assert.Single(under).myLetter);
            }
    }

    [Fact]
    public void A_jump_goes_straight_on_and_ends_in_the_water_beside_a_plank()
    {
        using Play play = Begin();
        NP2_TabuaBehaviour next = NextJump.After(Paul.boardImIn!)!;
        Area goal = NextJump.After(next)!.Board;
        var (edge, way) = NextJump.OffFrom(next);
        Paul.Object.Position = edge with { Y = goal.Least.Y - 0.4f * Wreck.Unit };
        Paul.sideToMove = way;
        Paul.Jump();
        play.Wait(NP2_PlayerBehaviour.timeJump - 0.1f);
        Assert.Equal(3, Paul.lifes);
        play.Wait(0.2f);
        Assert.Equal(2, Paul.lifes);
    }

    /// <summary>The large jump button is what a child tries first.</summary>
    [Fact]
    public void Who_jumps_before_steering_stays_dry_and_comes_to_the_next_plank()
    {
        using Play play = Begin();
        for (int jump = 0; jump < 2; jump++)
        {
            play.Press(Key.Space);
            play.Wait(NP2_PlayerBehaviour.timeJump + 0.2f);
        }
        Assert.Equal((3, Game.AllPlanks[1]), (Paul.lifes, Paul.boardImIn));
    }

    [Fact]
    public void Three_falls_end_the_game_and_the_next_try_begins_without_the_tutorial()
    {
        using Play play = Begin();
        foreach (int left in new[] { 2, 1, 0 })
        {
            play.Press(Key.Left, 1);                                  // who walks off a plank falls in, though the next one is near
            play.Until(() => Paul.untouchabel, seconds: 1);
            play.Wait(0.1f);
            Assert.False(Paul.jumpButton.Interactable);
            Paul.Drowning(shouldMove: true);                          // who is in the water doesn't fall
            Assert.Equal(left, Paul.lifes);
            if (left == 0) break;
            play.Wait(1.8f);
            Assert.Equal(Game.AllPlanks[0].Middle, Paul.Object.Position);
        }
        play.Until(() => play.CanTap("Again"), seconds: 3);
        play.Wait(1);
        play.Tap("Again");
        play.Until(() => Game.IsPlaying, seconds: 3);
        Assert.Equal((3, "J"), (Paul.lifes, Game.currentLetter));
    }

    [Fact]
    public void A_bitten_plank_only_shakes_and_one_above_the_main_shark_throws_him_off_for_a_moment()
    {
        using Play play = Begin();
        NP2_TabuaBehaviour plank = Paul.boardImIn!;
        plank.Shake();
        play.Wait(0.1f);
        Assert.Equal(3, Paul.lifes);
        Game.mainShark.Object.Position = plank.Middle;
        play.Wait(0.1f);
        Assert.True(Paul is { untouchabel: true, lifes: 2 });
        play.Wait(2.5f);
        Assert.True(Paul is { untouchabel: false, lifes: 2 } && !plank.shaking);
    }

    static Play Begin()
    {
        Play play = Play.Game("shipwreck-planks");
        play.Tap("Play");
        for (int page = 0; page < 5; page++)
        {
            play.Tap("Next");
            play.Wait(0.5f);
        }
        play.Until(() => Paul.boardImIn is not null, seconds: 1.2f);
        return play;
    }
}
