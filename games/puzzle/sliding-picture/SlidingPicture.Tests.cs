/*
 * Plays the real game through Play and checks its rules by looking into the running
 * CVV1_GameManager and its board. Begin loads one stage and waits until it can be played; tests
 * then drag, tap or call Push, let game time pass, and compare cells, positions, or what is left
 * of the candle. The first test checks the data of all stages against PictureParts and Solver.
 */
using Art;

namespace Kelmo.Games.CaminhoVerdadeVida1;

public sealed class SlidingPictureTests
{
    /// <summary>Who changes a picture is told here when two of its panels look the same.</summary>
    [Fact]
    public void Each_stage_is_as_far_away_as_it_says_and_none_of_its_panels_has_a_twin()
    {
        using Play play = Play.Game("sliding-picture");
        foreach (Stage stage in Stage.All)
        {
            // For two by two the numbers must be 0, 1, 2, 3; panels that look alike would break
            // this run.
            Assert.Equal(Enumerable.Range(0, stage.Solver.Missing + 1), PictureParts.Numbers(stage.Picture, stage.Solver.Side, stage.Solver.Side));
            // Mix wanders at random, so twenty tries meet different orders. The way back has one
            // gap for each push, which must give 4, 10 and 16.
            for (int luck = 0; luck < 20; luck++) Assert.Equal(stage.Moves, stage.Solver.GapsOnTheWayTo(stage.Solver.Mix(stage.Moves)).Count);
        }
    }

    [Theory]
    [InlineData(60, 12, true)]                                        // a little aslant
    [InlineData(3, 0, true)]                                          // hardly pushed at all
    [InlineData(60, 60, false)]                                       // neither up nor to the side
    [InlineData(-60, 0, false)]                                       // away from the light
    [InlineData(0, 0, false)]
    public void A_panel_goes_where_it_is_pushed_if_the_light_is_there(float x, float y, bool moves)
    {
        using Play play = Begin(1);
        CVV1_GameManager game = play.Find<CVV1_GameManager>();
        // Cell 5 holds part 8, the missing one, and part 5 has gone to cell 8. So the panel in
        // cell 4 is free to the right only.
        game.board.Lay([0, 1, 2, 3, 4, 8, 6, 7, 5]);                  // the light is at the right of the middle
        Tile middle = game.board.Tiles[4];
        Vector2 from = Camera.ToScreen(middle.Object.WorldPosition);
        play.Drag(from, from + new Vector2(x, y), seconds: 1.5f);     // as slowly as a small finger
        play.Wait(0.3f);
        Assert.Equal(moves ? 5 : 4, middle.Cell);
        // The sum is compared, so a panel that keeps a leftover nudge fails even if its cell is
        // right.
        Assert.Equal(game.board.PlaceOf(middle.Cell), middle.Object.Position + middle.Object.Nudge);
    }

    /// <summary>How far panels follow it: a right push is long, while it only loosens others.</summary>
    [Fact]
    public void The_hand_shows_right_pushes_at_the_first_picture_and_to_who_has_lost()
    {
        // HowToPush moves the hand by 0.6 of a panel for a right push and 0.14 for loosening: 158
        // for panels of 264, and 106 or 25 for panels of 176. The limits lie between these.
        Assert.True(FarthestNudge(0, hasLost: false) > 80);
        Assert.InRange(FarthestNudge(1, hasLost: false), 5, 40);
        Assert.True(FarthestNudge(1, hasLost: true) > 80);

        static float FarthestNudge(int number, bool hasLost)
        {
            using Play play = Begin(number);
            // The loss has to be told before the watch begins, as the hand asks Led when it is
            // made.
            if (hasLost) Led.Loses();
            float farthest = 0;
            // A nudge goes back again, so every frame is looked at and the largest is kept; 25
            // seconds leave room for the hint's patience of 3.
            for (double end = Time.Now + 25; Time.Now < end; play.Frame())
                farthest = MathF.Max(farthest, play.Find<CVV1_GameManager>().board.Tiles.Max(panel => panel.Object.Nudge.Length()));
            return farthest;
        }
    }

    [Fact]
    public void Quick_fingers_leave_every_panel_in_its_cell()
    {
        using Play play = Begin(1);
        CVV1_GameManager game = play.Find<CVV1_GameManager>();
        for (int push = 0; push < 60; push++)
        {
            // Any panel but the missing one, often one that can't move, so refused pushes are
            // mixed with good ones.
            game.Push(game.board.Tiles[Chance.Whole(0, game.Solver.Missing)], Chance.Whole(0, 2) == 0 ? Vector2.UnitX : -Vector2.UnitY);
            // The gap is looked up anew, since the push before may have moved it. This one follows
            // a free way, and with one frame between rounds slides overlap.
            game.Push(game.board.At(game.Solver.Beside(game.Missing.Cell).First()), game.FreeWay(game.board.At(game.Solver.Beside(game.Missing.Cell).First())));
            play.Frame();
        }
        play.Wait(0.5f);
        Assert.All(game.board.Tiles, panel => Assert.Equal(game.board.PlaceOf(panel.Cell), panel.Object.Position));
    }

    /// <summary>
    /// Follows one candle from its waiting through burning and loss to a new beginning.
    /// </summary>
    [Fact]
    public void The_candle_waits_for_the_first_move_and_a_lost_picture_stays_as_it_is()
    {
        using Play play = Begin(0);
        CVV1_GameManager game = play.Find<CVV1_GameManager>();
        play.Wait(20);
        Assert.Equal(1, game.Left);
        play.Tap(Vector2.Zero);
        play.Keep(Key.Tab);                                           // for who does nothing the first candle waits
        play.Wait(60);
        play.Keep();
        // 60 of the first stage's 120 seconds are gone; 0.02 allows for 2.4 seconds.
        Assert.Equal(0.5f, game.Left, 0.02f);
        game.timer = 0.1f;
        play.Until(() => play.CanTap("Again"), seconds: 3);
        int[] order = game.Order;
        // Every panel is pushed in all four directions, so a push that still counted after the
        // loss would change the order.
        foreach (Tile panel in game.board.Tiles)
            foreach (Vector2 way in new[] { Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY }) game.Push(panel, way);
        Assert.Equal(order, game.Order);
        play.Wait(1);                                                 // the panel has come in
        play.Tap("Again");
        // Again loads the scene anew, so the manager must be looked up again; the variable above
        // still holds the old one.
        play.Until(() => Scenes.Find<CVV1_GameManager>() is { IsPlaying: true }, seconds: 3);
        Assert.Equal(1, play.Find<CVV1_GameManager>().Left);
    }

    [Fact]
    public void A_picture_that_is_whole_can_not_be_lost_any_more()
    {
        using Play play = Begin(2);
        CVV1_GameManager game = play.Find<CVV1_GameManager>();
        play.Until(() => !game.IsPlaying, seconds: 60, meanwhile: play.Fairly);
        // With the candle nearly out after the win, a timer that still ran would bring up the
        // losing panel during the waits below.
        game.timer = 0.1f;
        play.Wait(2);
        // The way on must be absent after 2 seconds and there after 2.7, so changed delays at the
        // end of a stage show here.
        Assert.False(play.CanTap("Next"));
        play.Wait(0.7f);
        Assert.False(game.youLosePanel.IsActive);
        play.Tap("Next");
        play.Until(() => play.Scene == "Victory", seconds: 3);
    }

    /// <summary>
    /// Stages count from 0. The caller owns the Play and has to dispose of it.
    /// </summary>
    static Play Begin(int stage)
    {
        Play play = Play.Game("sliding-picture");
        Scenes.Load(Stage.SceneOf(stage));
        play.Until(() => Scenes.Find<CVV1_GameManager>() is { IsPlaying: true }, seconds: 8);
        play.Wait(0.3f);
        return play;
    }
}
