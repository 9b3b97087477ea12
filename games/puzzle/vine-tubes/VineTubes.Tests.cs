/*
 * Plays the tube game through drags, taps and keys, and checks its boards, water, stocks, clock
 * and second try. Begin opens a level without its tutorial and returns once a board can be played;
 * the test of a tube's neighbours does without it and builds its own slot. The others then find
 * the running managers and compare their state before and after a move. Lay and OnScreen turn a
 * slot and the wanted openings into drags and key presses.
 */
using Art;
using Kelmo.GamesCommon.Utils;
using static Kelmo.Games.Videira2.V2_Tube;

namespace Kelmo.Games.Videira2;

public sealed class VineTubesTests
{
    const string Game = "vine-tubes";

    /// <summary>Who changes game0.txt or game1.txt is told here what went wrong.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 6)]
    public void One_way_leads_past_all_grapes_and_each_board_asks_for_more_tubes(int level, int first)
    {
        using Play play = Begin(level);
        IReadOnlyList<V2_LevelGrid> boards = play.Find<V2_GridManager>().m_levels;
        Assert.All(boards, board => Assert.Single(board.Board.Ways));
        int[] tubes = [.. boards.Select(board => board.Way.Count())];
        Assert.Equal(first, tubes[0]);
        // Holds only if the counts rise strictly: 1, 3, 3 would be compared with 1, 3, and 3, 1
        // with 1, 3.
        Assert.Equal(tubes.Distinct().Order(), tubes);
    }

    /// <summary>
    /// Down adds 1 to y. A straight tube's previous place lies opposite its next one; a curved
    /// tube's lies a quarter turn anticlockwise from it, so with its head down at (1, 1) it joins
    /// (1, 2) and (2, 1). Ids aren't cut off at the edge: the last case gives (0, -1).
    /// </summary>
    [Theory]
    [InlineData(true, Direction.Down, 2, 3, 2, 4, 2, 2)]
    [InlineData(true, Direction.Left, 2, 3, 1, 3, 3, 3)]
    [InlineData(false, Direction.Down, 1, 1, 1, 2, 2, 1)]
    [InlineData(false, Direction.Left, 1, 1, 0, 1, 1, 2)]
    [InlineData(false, Direction.Up, 1, 1, 1, 0, 0, 1)]
    [InlineData(false, Direction.Right, 0, 0, 1, 0, 0, -1)]
    public void A_tube_leads_to_two_neighbours(bool isStraight, Direction dir, int x, int y, int nextX, int nextY, int previousX, int previousY)
    {
        using Play play = Play.Game(Game);
        V2_Tube tube = Of(isStraight, Pal.Linen);
        tube.SetRotation(dir);
        var slot = new V2_Slot(x, y) { Fixed = tube };
        Assert.Equal(((nextX, nextY), (previousX, previousY)), (slot.GetNextId(), slot.GetPreviousId()));
        // The sides that the pipe shows as open must be those of head and tail, or the picture and
        // the way of the water would differ.
        Assert.Equal(PipePlan.Towards(default, tube.GetHead()) | PipePlan.Towards(default, tube.GetTail()), tube.Pipe.Open);
    }

    /// <summary>The short way leads to the tub, and its last tube stays shut as long as a bunch is thirsty.</summary>
    [Fact]
    public void Water_that_misses_a_bunch_is_not_enough()
    {
        using Play play = Begin(level: 1);
        V2_GridManager grids = play.Find<V2_GridManager>();
        V2_LevelGrid grid = grids.m_currentLevel!;
        // Four tubes, while the first test counts 6 for this level's first board. The one at (2,
        // 0) comes last and joins (1, 0) to (2, 1), so the way is whole only then.
        foreach (var (x, y, open) in new[]
        {
            (2, 2, Sides.Up | Sides.Down), (2, 1, Sides.Up | Sides.Down), (1, 0, Sides.Left | Sides.Right), (2, 0, Sides.Left | Sides.Down),
        }) Lay(play, grid[(x, y)]!, open);
        play.Wait(4);
        // Water in (2, 2) proves that the way is joined that far, so a gap further up can't be why
        // the final tube is dry.
        Assert.Equal((1, 0), (grid[(2, 2)]!.Tube!.Pipe.Water, grid.Slots.Single(slot => slot.IsFinal).Tube!.Pipe.Water));
        Assert.True(grids is { IsPlaying: true, IsShut: true } && grids.m_currentLevel == grid);
    }

    [Fact]
    public void What_is_replaced_or_taken_out_again_goes_back_to_its_stock()
    {
        using Play play = Begin(level: 1);
        V2_UIManager ui = play.Find<V2_UIManager>();
        V2_Slot slot = play.Find<V2_GridManager>().m_currentLevel![(2, 1)]!;
        (int, int) Left()
        {
            // Both counts are read only after a pause, so that a tube on its way back has time to
            // arrive.
            play.Wait(0.6f);
            return (ui.m_straightTubes.Left, ui.m_curvedTubes.Left);
        }
        (int straight, int curved) = Left();
        // With 5 straight and 4 curved tubes the counts go to (4, 4), then (5, 3) when the curved
        // one takes its place, then (5, 4) when that is taken off.
        play.Drag(play.PlaceOf("Straight tubes"), OnScreen(slot));
        Assert.Equal((straight - 1, curved), Left());
        play.Drag(play.PlaceOf("Curved tubes"), OnScreen(slot));
        Assert.Equal((straight, curved - 1), Left());
        play.Drag(OnScreen(slot), new Vector2(0, 440));               // beside the board
        Assert.Equal((straight, curved), Left());
        play.Drag(play.PlaceOf("Curved tubes"), OnScreen(play.Find<V2_GridManager>().m_currentLevel!.InitialSlot));
        Assert.Equal((straight, curved), Left());                     // a fixed tube stays
    }

    /// <summary>Else a second success would skip a board, or the clock would run out over the next one.</summary>
    [Fact]
    public void From_a_solved_board_to_the_next_one_nothing_counts()
    {
        using Play play = Begin(level: 0);
        V2_GridManager grids = play.Find<V2_GridManager>();
        V2_LevelGrid first = grids.m_currentLevel!;
        // The fair player solves the board; the wait ends as soon as playing stops, before the
        // next board is open.
        play.Until(() => !grids.IsPlaying, seconds: 30, meanwhile: play.Fairly);
        Timer clock = play.Find<Timer>();
        float left = clock.RemainingTime;
        string before = Shown();
        play.Press(Key.Space);
        play.Press(Key.Space);
        play.Drag(OnScreen(first.Way.First()), OnScreen(first.InitialSlot));
        // A turned tube would change the text, and one dragged away would leave its slot without a
        // tube, on which Shown fails.
        Assert.Equal((left, before), (clock.RemainingTime, Shown()));
        play.Until(() => grids.IsPlaying, seconds: 12);
        Assert.Equal("Board 2", grids.m_currentLevel!.Object.Name);
        play.Wait(3);                                                 // nor until the child has looked at it
        // Compared without rounding, because the clock must not have started at all.
        Assert.Equal(V2_UIManager.m_timePerPuzzle, clock.RemainingTime);

        string Shown() => string.Join(", ", first.Way.Select(slot => slot.Tube!.Pipe.Open));
    }

    [Fact]
    public void When_time_is_up_the_same_board_can_be_tried_again()
    {
        using Play play = Begin(level: 1);
        V2_GridManager grids = play.Find<V2_GridManager>();
        V2_Slot slot = grids.m_currentLevel![(2, 1)]!;
        play.Drag(play.PlaceOf("Curved tubes"), OnScreen(slot));
        // One second is left on the clock, so time runs out within the 3 seconds waited for below.
        play.Find<Timer>().Reset(1);
        play.Until(() => play.CanTap("Again"), seconds: 3);
        play.Wait(1);
        Assert.False(grids.IsPlaying);
        play.Tap("Again");
        play.Until(() => grids.IsPlaying, seconds: 4);
        // The slot was taken from the board before time ran out, so its missing tube shows that
        // this same board was emptied. Rounding allows for a clock that already runs again.
        Assert.Equal(("Board 4", null, V2_UIManager.m_timePerPuzzle), (grids.m_currentLevel!.Object.Name, slot.Tube, MathF.Round(play.Find<Timer>().RemainingTime)));
        Assert.All(grids.m_currentLevel.Slots, it => Assert.True(it.Alive()));                // the fixed tubes too
    }

    /// <summary>
    /// Needs a slot that accepts the tube, and two open sides. The kind must be right from the
    /// start, as turning never makes a straight tube curved and the loop would not end.
    /// </summary>
    static void Lay(Play play, V2_Slot slot, Sides open)
    {
        play.Drag(play.PlaceOf(IsStraight(open) ? "Straight tubes" : "Curved tubes"), OnScreen(slot));
        while (slot.Tube!.Pipe.Open != open) play.Press(Key.Space);
    }

    static Vector2 OnScreen(V2_Slot slot) => Camera.ToScreen(slot.Object.WorldPosition);

    /// <summary>
    /// The manager may still be missing while the scene loads, so the pattern waits for it as well
    /// as for play to begin. The caller disposes of the result.
    /// </summary>
    static Play Begin(int level)
    {
        Play play = Play.Game(Game);
        V2_GameManager.Show(level, showTutorial: false);
        play.Until(() => Scenes.Find<V2_GridManager>() is { IsPlaying: true }, seconds: 5);
        play.Wait(0.1f);
        return play;
    }
}
