/*
 * Tests the hopping animals and the tower of discs, partly by calling the rules in Hops and Tower
 * directly, partly by playing the real scenes. The played tests go through Begin, which sets the
 * static round and tutorial flags before it loads a scene. Then they tap, drag and wait in game
 * time, or let play.Fairly make the moves until a condition holds. Positions are compared as
 * strings: a row of stands for the animals, the peg of each disc for the tower.
 */
namespace Kelmo.Games.SabedoriaRavevod2;

public sealed class WisdomOfSolomonTests
{
    /// <summary>
    /// A whole tower of n discs takes 2^n - 1 moves, so 7 for three and 15 for four. "002" needs 3,
    /// because its largest disc is already at the goal. The limit of moves has to lie above the
    /// longest of these ways.
    /// </summary>
    [Fact]
    public void Both_riddles_can_be_solved_and_the_tower_leaves_moves_to_spare()
    {
        Assert.Equal([4, 8, 15], Hops.Starts.Select(start => Hops.Way(start, Hops.Goal)!.Length));
        Assert.Equal([3, 7, 15], Tower.Starts.Select(start => Tower.Way(start).Length));
        Assert.True(SS2_HanoiManager.Steps > 15);
    }

    /// <summary>The peacock spreads its tail before the panel comes.</summary>
    [Fact]
    public void What_is_solved_cannot_be_thrown_away_any_more()
    {
        using Play play = Begin(SS2_CharacterManager.SceneName);
        var game = play.Find<SS2_CharacterManager>();
        play.Until(() => game.Row == Hops.Goal && !game.IsPlaying, seconds: 90, meanwhile: play.Fairly);
        play.Frame();
        Assert.False(play.CanTap("Again"));
        play.Until(() => play.CanTap("Next"), seconds: 6);
        Assert.Equal(Hops.Goal, game.Row);
    }

    /// <summary>Who already stands where it belongs shows what the pictures on the stands mean.</summary>
    [Fact]
    public void One_passes_two_others_then_two_pass_two_then_all_change_sides()
    {
        using Play play = Begin(SS2_CharacterManager.SceneName, round: 0);
        Assert.Equal((Hops.Starts[0], 3), (play.Find<SS2_CharacterManager>().Row, play.Find<SS2_CharacterManager>().checkList.Count));
        // Winning a round has to bring up the next start row. The last win stands after the loop,
        // because it leads to the tower instead of another row.
        foreach (string next in Hops.Starts.Skip(1))
        {
            Win();
            play.Until(() => play.Find<SS2_CharacterManager>() is { IsPlaying: true } game && game.Row == next, seconds: 3);
        }
        Win();
        play.Until(() => play.Scene == SS2_HanoiManager.SceneName, seconds: 3);

        void Win()
        {
            play.Until(() => play.CanTap("Next"), seconds: 60, meanwhile: play.Fairly);
            play.Wait(1);
            play.Tap("Next");
        }
    }

    /// <summary>
    /// Capitals hop to the right, small letters to the left, and reach is the number of stands
    /// covered. In "..Ab." stand 3 is taken and 4 is free, so A reaches 2; in "..Abc" both are
    /// taken, so it is 0. In "Ab..." the b would have to land left of the row. Whether the
    /// neighbour faces the same way makes no difference.
    /// </summary>
    [Theory]
    [InlineData("..A..", 2, 1)]                                       // never over a free stand
    [InlineData("..Ab.", 2, 2)]
    [InlineData("..AB.", 2, 2)]
    [InlineData("..Abc", 2, 0)]
    [InlineData("Ab...", 1, 0)]                                       // there is nothing to land on
    [InlineData(".Ab..", 2, 2)]
    [InlineData("....A", 4, 0)]
    public void An_animal_hops_onto_the_next_stand_or_over_one_neighbour(string row, int from, int reach) =>
        Assert.Equal(reach, Hops.Reach(from, char.IsUpper(row[from]), row.Length, stand => row[stand] == '.'));

    [Fact]
    public void While_one_is_in_the_air_nobody_else_hops_and_who_gets_stuck_is_shown_how_to_begin_again()
    {
        using Play play = Begin(SS2_CharacterManager.SceneName);
        var game = play.Find<SS2_CharacterManager>();
        play.Tap("Animal B");
        play.Wait(0.2f);
        // B is still in its hop, so this tap must be lost: the row below shows that B alone has
        // moved.
        play.Tap("Animal A");
        play.Wait(1.6f);
        Assert.Equal("dA.BefC", game.Row);
        play.Tap("Animal A");                                         // now all stand in each other's way
        play.Wait(1.6f);
        // The free stand is 1. The d is already at the left end, A and B have two taken stands
        // before them, e and f likewise, and C is at the right end, so nobody can hop.
        Assert.Equal("d.ABefC", game.Row);
        play.Until(() => Scenes.FindAll<PressHere>().Any(help => help.Shown?.Name == "Again"), seconds: 3);
        play.Tap("Again");
        play.Wait(0.5f);
        Assert.Equal(Hops.Starts[1], play.Find<SS2_CharacterManager>().Row);
        Assert.True(play.Find<SS2_CharacterManager>().IsPlaying);     // without the tutorial
    }

    /// <summary>Small children pull what shall go somewhere.</summary>
    [Fact]
    public void An_animal_that_is_dragged_hops_once()
    {
        using Play play = Begin(SS2_CharacterManager.SceneName, round: 0);
        // C stands on 6, but B passes f and comes down on 5: the drag starts one hop and doesn't
        // carry the animal to where it is dropped.
        play.Drag(Scenes.Find("Animal B")!, Scenes.Find("Animal C")!);
        play.Wait(1.6f);
        Assert.Equal("deA.fBC", play.Find<SS2_CharacterManager>().Row);
    }

    [Fact]
    public void Only_what_lies_on_top_can_be_taken_and_a_large_disc_comes_back_from_a_small_one()
    {
        using Play play = Begin(SS2_HanoiManager.SceneName);
        var game = play.Find<SS2_HanoiManager>();
        // Disc and peg are counted from 0, with 0 the smallest disc. The position and the count of
        // moves are checked after the disc has had time to settle, and no disc may be left in the
        // air.
        void Drag(int disc, int peg, string after, int moves)
        {
            play.Drag(game.discs[disc].Object, game.pegs[peg].Object);
            play.Wait(2);
            Assert.Equal((after, moves), (game.Discs, game.numberOfMoves));
            Assert.All(game.discs, it => Assert.True(it.IsResting));
        }
        // Disc 0 lies on disc 1, so nothing moves and nothing is counted.
        Drag(1, 1, "000", 0);
        Drag(0, 0, "000", 0);                                        // set down where it was
        Drag(0, 1, "100", 1);
        Drag(1, 1, "100", 2);                                        // it counts, and it flies back
        Drag(1, 2, "120", 3);
        // Three moves are taken back one at a time. The refused one has a step of its own, which
        // is why "100" comes twice; in the fourth turn the count is 0, so nothing is tapped and
        // the position stays.
        foreach (string before in new[] { "100", "100", "000", "000" })
        {
            if (game.numberOfMoves > 0) play.Tap("Undo");
            play.Wait(2);
            Assert.Equal(before, game.Discs);
        }
        Assert.Equal(0, game.numberOfMoves);
        Assert.False(game.rewindButton.Interactable);
    }

    /// <summary>
    /// The round begins with "000", which takes exactly 7 moves. With 7 allowed, the last move both
    /// completes the tower and uses up the limit, and winning has to come first; with 6 the tower
    /// is one move short.
    /// </summary>
    [Theory]
    [InlineData(7, true)]                                            // the last move completes the tower
    [InlineData(6, false)]
    public void Who_has_no_moves_left_has_lost_unless_the_tower_stands(int most, bool wins)
    {
        using Play play = Begin(SS2_HanoiManager.SceneName);
        var game = play.Find<SS2_HanoiManager>();
        game.maxNumberofMoves = most;
        play.Until(() => Scenes.Find("End panel") is not null, seconds: 120, play.Fairly);
        play.Wait(3);
        // Exactly one of the three panels may be open, and never the one for the time.
        Assert.Equal((wins, !wins, false), (game.youWinPanel.Active, game.noMovesPanel.Active, game.youLosePanel.Active));
    }

    [Fact]
    public void The_clock_waits_while_the_tutorial_is_open_again_and_time_can_end_the_game_once()
    {
        using Play play = Begin(SS2_CharacterManager.SceneName);
        var game = play.Find<SS2_CharacterManager>();
        play.Tap("Animal C");
        play.Wait(2);
        play.Tap("Explain");
        play.Wait(0.5f);
        // Read after the tutorial has opened, so the seconds before it don't disturb the
        // comparison.
        float left = game.timer;
        play.Wait(5);
        Assert.Equal(left, game.timer);
        play.Tap("Close");
        play.Wait(0.5f);
        // Sets the clock close to its end instead of waiting for it.
        game.timer = 0.5f;
        play.Until(() => game.youLosePanel.Active && play.CanTap(game.youLosePanel.Child("Again")!), seconds: 3);
        // Begin has set this to true, so it must have been cleared since then.
        Assert.False(SS2_CharacterManager.shouldDestroyTutorial);
        play.Wait(0.7f);                                              // the panel has come in
        play.Tap(game.youLosePanel.Child("Again")!);
        // A timer above 200 can't be the old one, which was set to half a second.
        play.Until(() => play.Find<SS2_CharacterManager>() is { IsPlaying: true, timer: > 200 }, seconds: 2);
    }

    /// <summary>Ten seconds for each hop and each disc.</summary>
    [Fact]
    public void A_slow_child_has_time_enough()
    {
        using Play play = Begin(SS2_CharacterManager.SceneName);
        play.Until(() => play.Scene == "SabedoriaRavevod2_Victory", seconds: 600, meanwhile: () =>
        {
            // Reads whichever puzzle is open and gives null when there is neither, so one loop can
            // follow the game through both scenes.
            string? Position() => Scenes.Find<SS2_CharacterManager>()?.Row ?? Scenes.Find<SS2_HanoiManager>()?.Discs;
            string? before = Position();
            play.Fairly();
            // The pause comes only after a turn that changed the position; turns spent on panels
            // or animations cost no extra time.
            if (Position() != before) play.Wait(10);
        });
    }

    /// <summary>Who begins again in the same round doesn't need it, but the next child does.</summary>
    [Fact]
    public void Each_game_from_the_menu_has_the_tutorial_of_both_riddles()
    {
        using Play play = Begin(SS2_HanoiManager.SceneName);
        // Begin has switched the tutorial off, so at first there is none. Loading the menu has to
        // switch it on again for both puzzles.
        Assert.Null(Scenes.Find<SS2_CanvasController>());
        foreach (string riddle in new[] { SS2_CharacterManager.SceneName, SS2_HanoiManager.SceneName })
        {
            Scenes.Load("SabedoriaRavevod2Main");
            play.Wait(0.5f);
            Scenes.Load(riddle);
            play.Wait(0.5f);
            Assert.NotNull(Scenes.Find<SS2_CanvasController>());
        }
    }

    /// <summary>
    /// The rounds and flags are static and outlast a scene and a test, so they are set each time,
    /// and before Load, because the scene reads them while it is built.
    /// </summary>
    static Play Begin(string scene, int round = 1)
    {
        Play play = Play.Game("wisdom-of-solomon");
        SS2_CharacterManager.Round = SS2_HanoiManager.Round = round;
        SS2_CharacterManager.shouldDestroyTutorial = SS2_HanoiManager.shouldDestroyTutorialCanvas = true;
        Scenes.Load(scene);
        play.Wait(0.3f);
        return play;
    }
}
