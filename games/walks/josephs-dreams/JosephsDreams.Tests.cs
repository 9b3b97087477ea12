/*
 * Plays the dreams in their loaded scene and reads the managers' state, to check mazes,
 * differences, hearts and clock. Each test gets its game from Begin, which sets the level, loads
 * the scene and taps the lesson away, and disposes of it at the end. Taps find objects by name or
 * buttons by their words, so a renamed object or a changed text breaks them. The maze texts are
 * checked with the same Field, Ways and WaysOf that the game uses, so a badly drawn maze is
 * reported by column and row.
 */
namespace Kelmo.Games.SonhosDeJose1;

public sealed class JosephsDreamsTests
{
    static VJ_GameManager Game => Scenes.Find<VJ_GameManager>()!;

    /// <summary>Who changes a maze is told here what went wrong. Without forks nobody would have to look.</summary>
    [Theory, InlineData(1, 1), InlineData(3, 2), InlineData(5, 2), InlineData(7, 2)]
    public void One_stripe_leads_to_the_tent_past_forks_and_each_end_can_be_reached(int level, int forks)
    {
        using Play play = Begin(level);
        Field field = MazeLevel.ReadField(level);
        var ways = new Ways(field);
        Vector2[] starts = [.. "1234".SelectMany(field.PlacesOf)];
        Vector2 right = Assert.Single(starts, start => ways.Find(start, field.PlaceOf('E')).Count > 0);
        // WaysOf gives the main way and one more for each fork, so two forks make three ways. The
        // index in starts serves as the colour, which holds only while each digit from 1 on stands
        // once in the text.
        Assert.Equal(1 + forks, MazeLevel.WaysOf(field.Map, Array.IndexOf(starts, right)).Count);
        // A start counts as reached without a search. Y grows upwards while the lines of the text
        // are counted from the top, so with 10 rows y = 9 is reported as row 1.
        foreach (var (x, y, sign) in field.Map.Signs.Where(it => !field.IsSolid(it.X, it.Y)))
            Assert.True(starts.Any(start => start == Field.Middle(x, y) || ways.Find(start, Field.Middle(x, y)).Count > 0), $"Nobody gets to '{sign}' in column {x + 1}, row {field.Map.Rows - y}");
        foreach (var (x, y) in starts.SelectMany((_, colour) => MazeLevel.WaysOf(field.Map, colour)).Select(way => way[^1]))
            Assert.True(field.Map[x, y] is 'x' or 'E', $"A stripe ends at nothing in column {x + 1}, row {field.Map.Rows - y}");
    }

    /// <summary>Later the child has to look for himself, until he has lost. And to a thin cow no hand leads.</summary>
    [Theory, InlineData(1, false, true), InlineData(3, false, false), InlineData(3, true, true)]
    public void A_hand_shows_the_way_through_the_first_maze_and_through_one_that_was_lost(int level, bool hasLost, bool helps)
    {
        using Play play = Begin(level);
        if (hasLost) Led.Loses();
        play.Tap(level == 1 ? "Start 2" : "Start 3");
        play.Wait(2.5f);
        Assert.Equal(helps, Scenes.FindAll<PressHere>().Any(help => help.Shown is not null));
        // Both starts used here go straight up by more than one place, so the hint has to point to
        // the corner and not just to the next place.
        Assert.True(play.Find<VJ_PlayerMovement>().NextStep.Y > 1);
        play.Press(Key.Up, 3);                                        // as far as it goes
        // At the corner the hint must go on. Even a way shown only in part holds one place beyond
        // its first corner, so NextStep is not yet default there.
        Assert.NotEqual(default, play.Find<VJ_PlayerMovement>().NextStep);
    }

    [Theory, InlineData(2), InlineData(4), InlineData(6), InlineData(8)]
    public void Seven_things_have_changed_and_each_can_be_tapped_in_both_pictures(int level)
    {
        using Play play = Begin(level);
        IReadOnlyList<VJ_ErrorManager> errors = Game.currentSeteErrosManager!.errors;
        // Each difference has two errors with the same number, one in either picture.
        Assert.Equal(2 * VJ_SeteErrosManager.All, errors.Count);
        Assert.All(errors, error => Assert.True(play.CanTap(error.Object), $"Difference {error.number + 1} lies behind another one"));
    }

    [Fact]
    public void A_dead_end_costs_a_heart_and_after_the_last_one_the_same_dream_begins_with_three()
    {
        using Play play = Begin(3);
        foreach (int left in new[] { 2, 1, 0 })
        {
            play.Tap("Start 1");
            // ChoosePath returns at once while a hero is alive, so this second choice must not
            // make another Joseph.
            Game.currentLabirintoManager!.ChoosePath(2);
            Assert.Single(Scenes.FindAll<VJ_PlayerMovement>());
            // Setting him down on the cow begins the contact that costs the heart, without
            // steering him through the maze.
            Game.currentLabirintoManager!.currentKiro!.WorldPosition = Scenes.Find("Thin cow")!.WorldPosition;
            play.Until(() => play.CanTap("Again"), seconds: 2);
            // The round that leaves 0 hearts shows "Out of bed!", and the two before it show "Dead
            // end!" instead.
            Assert.Equal((left, left == 0), (Game.vidas, play.Sees("Out of bed!")));
            Assert.Equal(left > 0, play.Sees("Dead end!"));
            play.Wait(1);
            play.Tap("Again");
            play.Wait(1);
            play.Tap("Next");
            play.Wait(0.5f);
        }
        Assert.Equal((3, 3), (Game.vidas, VJ_GameManager.currentLevel));
    }

    [Fact]
    public void A_difference_counts_once_and_a_tap_beside_brings_a_cloud()
    {
        using Play play = Begin(2);
        VJ_SeteErrosManager dream = Game.currentSeteErrosManager!;
        VJ_ErrorManager[] brothers = [.. dream.errors.Where(error => error.number == 0)];
        // Three taps, two on one picture and one on its counterpart, are all the same difference:
        // place 0 of the row is filled, place 1 stays empty, and no cloud comes.
        foreach (VJ_ErrorManager tapped in new[] { brothers[1], brothers[1], brothers[0] }) play.Tap(tapped.Object);
        play.Wait(1.5f);
        Assert.True(dream.row.Has(0) && !dream.row.Has(1));
        Assert.False(dream.cloud.Active);
        play.Tap(new Vector2(-313, 80));
        play.Wait(1.5f);
        // While the cloud is there it keeps every difference from being tapped. It is gone 3.1
        // seconds after the tap, and no heart is lost.
        Assert.DoesNotContain(dream.errors, error => play.CanTap(error.Object));
        play.Wait(1.6f);
        Assert.False(dream.cloud.Active);
        Assert.Equal(3, Game.vidas);
    }

    [Fact]
    public void The_seventh_difference_wins_also_in_the_last_moment()
    {
        using Play play = Begin(2);
        Game.timer = 0.2f;
        // The list holds both errors of each difference, so FoundError is also called for those
        // already found. The wait is longer than the 0.2 seconds left, so a clock still running
        // would bring up the other panel.
        foreach (VJ_ErrorManager error in Game.currentSeteErrosManager!.errors) Game.currentSeteErrosManager.FoundError(error);
        play.Wait(1.5f);
        Assert.True(play.Sees("Sharp eyes!") && !play.Sees("Joseph woke up!"));
    }

    [Fact]
    public void When_time_is_up_all_is_to_be_found_again()
    {
        using Play play = Begin(2);
        // Kept from before the loss on purpose: the same manager and the same errors must be fresh
        // again after the restart.
        VJ_SeteErrosManager dream = Game.currentSeteErrosManager!;
        play.Tap(dream.errors[0].Object);
        Game.timer = 0.2f;
        play.Until(() => play.Sees("Joseph woke up!"), seconds: 2);
        play.Wait(1);
        play.Tap("Again");
        play.Wait(1);
        play.Tap("Next");
        play.Wait(0.3f);
        Assert.True(play.CanTap(dream.errors[0].Object));
        Assert.False(dream.row.Has(0));
        Assert.Equal(2, Game.vidas);
    }

    [Fact]
    public void Each_dream_may_be_looked_at_before_its_clock_runs()
    {
        using Play play = Begin(2);
        play.Tap(Game.currentSeteErrosManager!.errors[0].Object);
        play.Wait(1);
        Assert.True(Game.timer < Game.seconds[1]);
        Game.YouWin();
        play.Wait(1);
        play.Tap("Next");
        play.Wait(2.5f);
        play.Tap("Next");
        play.Wait(2);
        Assert.True(Game.shouldStartTimer);
        // Two seconds have passed and nothing in the dream was touched, so the time must still be
        // exactly full. The third dream has index 2.
        Assert.Equal(Game.seconds[2], Game.timer);
    }

    /// <summary>There is no ninth dream, but the pause can still be pressed for a moment.</summary>
    [Fact]
    public void Who_begins_anew_after_the_last_dream_dreams_it_again()
    {
        using Play play = Begin(8);
        Game.YouWin();
        play.Wait(1);
        play.Tap("Next");
        play.Wait(0.3f);
        play.Tap("Pause");
        play.Wait(1);
        play.Tap("Restart");
        play.Until(() => play.CanTap("Next"), seconds: 3);
        // GameScene.Build limits the level to the last one when the scene is loaded again.
        Assert.Equal(8, VJ_GameManager.currentLevel);
    }

    static Play Begin(int level)
    {
        Play play = Play.Game("josephs-dreams");
        // Must be set before the scene is loaded, since GameScene reads it while it builds the
        // dreams.
        VJ_GameManager.currentLevel = level;
        Scenes.Load("VidaDeJose_Gameplay");
        play.Wait(1);
        play.Tap("Next");
        play.Wait(0.5f);
        return play;
    }
}
