/*
 * Checks the mosaics themselves and plays real levels with a simulated hand. One test compares
 * each square with its own turns; the other three call Begin, which goes through menu and tutorial
 * to a running level, and then tap squares and buttons. They look at the manager's state between
 * waits, so their seconds are tied to the delays of the game.
 */
using Art;
using SkiaSharp;

namespace Kelmo.Games.DeusDesconhecido1;

public sealed class RotateThePiecesTests
{
    /// <summary>Who draws a new mosaic is told here which square looks the same when it is turned.</summary>
    [Fact]
    public void Every_square_has_a_top()
    {
        // Failing squares are collected and not asserted one by one, so that a single run names
        // them all.
        var without = new List<string>();
        foreach (Mosaic mosaic in Mosaic.All)
        {
            Picture[] squares = PictureParts.Cut(mosaic.Whole, mosaic.Columns, mosaic.Rows);
            // The four turns are numbered as one strip. A 0 after the first entry means that a
            // turned square counts as the same picture as the unturned one.
            for (int i = 0; i < squares.Length; i++)
                if (PictureParts.Numbers(InAllTurns(squares[i]), columns: 4, rows: 1).Skip(1).Contains(0))
                    without.Add($"mosaic {Mosaic.All.ToList().IndexOf(mosaic) + 1}, square {i + 1}");
        }
        Assert.Empty(without);
    }

    [Fact]
    public void All_squares_begin_turned_and_the_taps_that_the_solver_counts_are_enough()
    {
        using Play play = Begin();
        DD1_GameManager game = play.Find<DD1_GameManager>();
        Assert.Equal(game.allPieces, game.Wrong);
        // TapsFor is asked once, before the first tap: with Turns at 1 it gives (4 - 1) % 4 = 3.
        // As the piece must still be wrong before each tap, a count that is too high fails as
        // well.
        foreach (DD1_PieceBehaviour piece in game.allPieces)
            for (int taps = Solver.TapsFor(piece); taps > 0; taps--)
            {
                Assert.True(piece.imWrong);
                play.Tap(piece.Object);
            }
        Assert.Empty(game.Wrong);
        play.Tap("Press");
        play.Wait(3);
        Assert.False(play.CanTap("Next"));
        play.Wait(1.5f);
        play.Tap("Next");
        // The solved level's manager could still be found, so another instance is awaited.
        play.Until(() => Scenes.Find<DD1_GameManager>() is { IsPlaying: true } next && next != game, seconds: 5);
    }

    [Fact]
    public void A_double_tap_of_the_smallest_turns_a_square_once()
    {
        using Play play = Begin();
        AppController.USER_AGE = (int)AppConstants.Age.two_three;
        DD1_PieceBehaviour piece = play.Find<DD1_GameManager>().allPieces[0];
        int before = piece.turn.Turns;
        play.Tap(piece.Object);
        // Follows without any wait, so it must be ignored.
        play.Tap(piece.Object);
        // The remainder is for a square that stands at 3: its next turn is 0.
        Assert.Equal((before + 1) % 4, piece.turn.Turns);
    }

    [Fact]
    public void After_a_wrong_check_squares_can_be_turned_after_three_seconds_and_checked_after_four()
    {
        using Play play = Begin();
        DD1_GameManager game = play.Find<DD1_GameManager>();
        DD1_PieceBehaviour right = game.allPieces[0];
        Assert.False(play.CanTap("Press"));                           // there is nothing to ask about yet
        while (right.imWrong) play.Tap(right.Object);
        play.Wait(0.3f);
        play.Tap("Press");
        // Just one square was put right, so all the others must be outlined.
        Assert.Equal(game.allPieces.Skip(1), game.allPieces.Where(piece => piece.redOutline.Active));
        // Counted from the check, the looks are at 2.8, 3.2 and 4.1 seconds: locked, then free to
        // turn but not to check, then both.
        play.Wait(2.8f);
        Assert.False(play.CanTap(right.Object));
        play.Wait(0.4f);
        Assert.Equal((true, false), (play.CanTap(right.Object), game.CanCheck));
        // Comes while checking is still locked, so Mistakes must stay at 1.
        play.Tap("Press");
        play.Wait(0.9f);
        Assert.Equal((1, true), (game.Mistakes, game.CanCheck));
    }

    /// <summary>As it is, and after one, two and three quarters.</summary>
    static Picture InAllTurns(Picture square)
    {
        float side = square.Bounds.Width;
        return Pen.Draw(pen =>
        {
            // Each turn gets the middle of its own cell: with a side of 230 they are at 115, 345,
            // 575 and 805.
            for (int turn = 0; turn < 4; turn++) pen.At((turn + 0.5f) * side, side / 2, 1, () => square.Draw(pen.Canvas), turn * 90);
        }, SKRect.Create(0, 0, 4 * side, side));
    }

    static Play Begin()
    {
        Play play = Play.Game("rotate-the-pieces");
        play.Tap("Play");
        play.Until(() => play.CanTap("Next"), seconds: 5);
        play.Tap("Next");
        play.Until(() => Scenes.Find<DD1_GameManager>() is { IsPlaying: true }, seconds: 5);
        play.Wait(1.2f);
        return play;
    }
}
