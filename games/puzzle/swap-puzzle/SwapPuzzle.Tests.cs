/*
 * Plays the swap puzzle by taps, drags and keys in simulated time, and checks what the level and
 * UI controllers report afterwards. Begin leads a fresh game past the menu and the tutorial; the
 * tests that use it then lay the pieces in a known order, except the one that plays on to the
 * party. The first test needs no running game: it lets Solver mend a bare TileBoard for each
 * painting.
 */
namespace Kelmo.Games.DeusDesconhecido2;

public sealed class SwapPuzzleTests
{
    /// <summary>
    /// Asked for at each use and not kept, so no test holds on to an earlier instance after a
    /// restart.
    /// </summary>
    static DD2_LevelController Level => DD2_LevelController.instance;

    static DD2_UIController Ui => DD2_UIController.instance;

    /// <summary>Who changes the film is told here when two pieces of a painting have become twins.</summary>
    [Fact]
    public void In_each_painting_all_pieces_look_different_and_a_swap_for_each_is_enough()
    {
        foreach (Painting painting in Painting.All)
        {
            var board = new TileBoard(painting.Whole, Painting.Columns, painting.Rows);
            board.Lay([.. Enumerable.Range(1, board.Tiles.Count - 1), 0]);       // the worst order there is
            Assert.Equal(board.Tiles.Count, board.Wrong.Count());
            int swaps = 0;
            for (; Solver.Next(board) is var (lost, other); swaps++) board.Exchange(lost, other);
            // The order laid above is one single ring, so each exchange brings home one piece and
            // the last brings home two: six pieces need five swaps.
            Assert.Equal(board.Tiles.Count - 1, swaps);
        }
    }

    [Fact]
    public void A_check_marks_what_is_wrong_for_two_seconds_and_only_then_one_can_go_on()
    {
        using Play play = Begin();
        Level.Board.Lay([1, 0, 2, 3, 4, 5]);
        play.Tap("Press");
        play.Wait(0.1f);
        Assert.Equal((1, false), (Level.Mistakes, Level.CanVerify));
        // The marks hang on the pieces as children, so having a child means being marked as wrong.
        Assert.Equal([0, 1], Level.Board.Wrong.Where(piece => piece.Object.Children.Count > 0).Select(piece => piece.Part));
        play.Wait(1.7f);
        // 1.8 seconds after the press the marks still hold the board; the next wait goes to 2.2,
        // just past the two seconds.
        Assert.False(play.CanTap(Level.Board.Tiles[4].Object));
        play.Wait(0.4f);
        Assert.True(Level.CanVerify);
        Assert.All(Level.Board.Tiles, piece => Assert.Empty(piece.Object.Children));
    }

    [Fact]
    public void Nothing_is_judged_while_a_piece_waits_for_its_partner()
    {
        using Play play = Begin();
        Level.Board.Lay([1, 0, 2, 3, 4, 5]);
        play.Tap(Level.Board.Tiles[0].Object);
        play.Tap(Level.Board.Tiles[0].Object);                        // it is chosen already
        play.Tap("Press");
        play.Wait(1);
        Assert.Equal(0, Level.Mistakes);
        play.Tap(Level.Board.Tiles[1].Object);
        play.Tap(Level.Board.Tiles[5].Object);                        // a third one, while they change places
        play.Wait(1.5f);
        // Had the second tap on the first piece let it go, the later taps would have exchanged two
        // others, and something would still be wrong.
        Assert.Empty(Level.Board.Wrong);
        play.Tap("Press");
        play.Wait(1);
        Assert.True(Ui.victoryGO[0].Active);
    }

    [Fact]
    public void The_way_on_is_seen_as_soon_as_it_can_be_pressed()
    {
        using Play play = Begin();
        Level.Board.Lay([0, 1, 2, 3, 4, 5]);
        play.Tap("Press");
        // While no "Next" exists the comparison with null is false, so the wait goes on. The tap
        // is tried at the first sight of it, with no frame between.
        play.Until(() => Scenes.Find("Next")?.WorldScale > 0.1f, seconds: 4);
        Assert.True(play.CanTap("Next"));
    }

    [Fact]
    public void A_piece_that_is_drawn_onto_another_one_changes_places_with_it()
    {
        using Play play = Begin();
        Level.Board.Lay([1, 0, 2, 3, 4, 5]);
        play.Drag(Level.Board.Tiles[0].Object, Level.Board.Tiles[1].Object);
        play.Wait(1.5f);
        Assert.Empty(Level.Board.Wrong);
        Assert.True(Level.CanVerify);
        // Whatever a drag has shifted must be taken back once the pieces have changed places.
        Assert.All(Level.Board.Tiles, piece => Assert.Equal(default, piece.Object.Nudge));
    }

    [Fact]
    public void The_painting_stays_when_it_is_begun_again_and_after_the_fifth_comes_the_party()
    {
        using Play play = Begin();
        play.Until(() => DD2_GameManager.instance.GetLevelIndex() == 1, seconds: 60, meanwhile: play.Fairly);
        Ui.RestartGame();
        play.Wait(1);
        Assert.Equal(Level.levels[1], Level.Board);
        Assert.True(Ui.tutorialGO.Active);
        play.Tap("Next");
        play.Until(() => Scenes.Find<CongratulationsController>() is not null, seconds: 240, meanwhile: play.Fairly);
    }

    /// <summary>What is judged then would lie under its cover until the game goes on, and the pause with it.</summary>
    [Fact]
    public void Enter_in_the_moment_of_the_pause_judges_nothing()
    {
        using Play play = Begin();
        Level.Board.Lay([1, 0, 2, 3, 4, 5]);
        // Both keys are held through one single frame, so that pause and check meet in it; the
        // empty Keep lets them go.
        play.Keep(Key.Escape, Key.Enter);
        play.Frame();
        play.Keep();
        play.Wait(1);
        Assert.Equal((0f, 0), (Time.Scale, Level.Mistakes));
        play.Tap("Resume");
        play.Wait(1);
        Assert.True(Level.CanVerify);
    }

    /// <summary>
    /// The caller owns the game and must dispose of it. The tap on "Next" closes the tutorial.
    /// </summary>
    static Play Begin()
    {
        Play play = Play.Game("swap-puzzle");
        play.Tap("Play");
        play.Wait(1);
        play.Tap("Next");
        play.Wait(0.5f);
        return play;
    }
}
