/*
 * Checks the grid, sets and groups of bubbles by moving real scene objects on a small board inside
 * an Engine.Bench. The constructor opens the board, the helpers Pair and Bubble fill it, and the
 * tests ask the grid for moves, turns, equality and cells. Frames have to run after a change
 * before world positions are read. Dispose runs after each test and also fails it when the world
 * has logged an error.
 */
using Dravon.Mekto;
using global::Engine.Physics;

namespace Kelmo.Tests.Kit;

/// <summary>Bubbles on a board of 4 x 5 cells, 10 units each; cell (0, 0) is at the top left, in the middle of the screen.</summary>
public sealed class ActorTests : IDisposable
{
    /// <summary>
    /// A cell of 8 and a spacing of 2 make the step of 10 units on which the positions in these
    /// tests rest.
    /// </summary>
    readonly ActorGrid grid = new() { gridCell = (0, 0, 8, 8), spacing = new(2), columns = 4, rows = 5 };
    readonly SceneObject board;
    readonly Engine.Bench bench;

    public ActorTests()
    {
        board = new SceneObject("Board") { grid };
        bench = new Engine.Bench(board);
    }

    [Fact]
    public void A_cell_is_free_for_the_set_that_lies_on_it()
    {
        ActorSet set = Pair(x: 1, y: 1);
        Bubble(3, 3);
        Assert.True(grid.CanMoveToCell(0, 0, null));
        Assert.False(grid.CanMoveToCell(1, 1, null));
        // Columns run from 0 to 3, so 4 and -1 are both outside, even for a bubble of the set.
        Assert.False(grid.CanMoveToCell(4, 0, set.actors[0]) || grid.CanMoveToCell(-1, 0, set.actors[0]));
        Assert.False(grid.CanMoveToCell(3, 3, set.actors[0]));
        Assert.True(grid.TryMoveToCell(set, 1, 2));                   // onto the cell that its own lower bubble holds
        bench.Frames(1);
        Assert.Equal((1, 3), grid.GetNearGridIndex(set.actors[1].Object.WorldPosition));
        Assert.False(grid.TryMoveToCell(set, 1, 4));                  // the lower one would leave the board
        Assert.Equal((1, 2), grid.GetNearGridIndex(set.Object.WorldPosition));
    }

    [Fact]
    public void A_set_turns_only_when_all_of_it_fits()
    {
        ActorSet set = Pair(x: 0, y: 0);
        // The second bubble hangs at (0, 1). Clockwise it would swing to (-1, 0), against the
        // clock to (1, 0).
        Assert.False(grid.TryRotateCellTowards(set, antiClockwise: false));      // to the left there is no cell
        Assert.Equal(0, set.Object.Angle);
        Assert.True(grid.TryRotateCellTowards(set, antiClockwise: true));
        bench.Frames(1);
        Assert.Equal((1, 0), grid.GetNearGridIndex(set.actors[1].Object.WorldPosition));
    }

    [Fact]
    public void Equal_bubbles_are_told_apart_when_one_of_them_goes()
    {
        ActorGridPiece[] red = [Bubble(0, 0, hue: 0), Bubble(1, 0, hue: 0)];
        ActorGridPiece blue = Bubble(2, 0, hue: 0.6f);
        Assert.True(red[0] == red[1] && red[0] != blue);
        // The two reds are equal by ==, so Assert.Same compares references to tell which of them
        // the grid holds.
        Assert.Same(red[1], grid.GetGrid()[1, 0]);
        grid.actorHideHandle(red[1]);
        Assert.Same(red[0], grid.GetActor(0));
        Assert.True(red[0].Object.Active && !red[1].Object.Active && !red[1].IsVisible);
        grid.Clear();
        Assert.Empty(grid._actors);
    }

    [Theory]
    [InlineData(2.5f, 2)]           // halves go to the even cell
    [InlineData(3.5f, 4)]
    public void Ways_become_cells(float cells, int whole) => Assert.Equal((whole, -whole), grid.ConvertToCells(new(cells * 10, cells * 10)));

    [Fact]
    public void Of_hidden_actors_any_is_shown_until_none_is_left()
    {
        var tiles = new ActorGroup { _actors = [.. Enumerable.Range(0, 3).Select(_ => new Actor { startAvailable = false })] };
        board.Add(new SceneObject("Tiles") { tiles, tiles._actors.Select(tile => new SceneObject("Tile") { tile }) });
        bench.Frames(1);
        for (int shown = 1; shown <= 3; shown++)
        {
            // Three tiles start hidden and each call must show a new one, so the count rises by
            // one until nothing is left to choose.
            tiles.SelectRandomAvailable();
            Assert.Equal(shown, tiles.GetActors(tile => tile.IsVisible).Count());
        }
        Assert.True(tiles.GetRandomAvailable() is null);
    }

    public void Dispose()
    {
        Assert.Empty(bench.World.Log.Errors);
        bench.Dispose();
    }

    /// <summary>Two bubbles, one below the other.</summary>
    ActorSet Pair(int x, int y)
    {
        var set = new ActorSet();
        // The spline is 10 units long and goes straight down, one step of the grid, so the second
        // bubble lies in the cell below the first.
        board.Add(new SceneObject("Set", at: grid.GetCellPosition(x, y)) { new SplineContainer(new Spline([new(0, 0), new(0, -10)], straight: true)), set });
        foreach (int _ in new[] { 0, 1 }) NewBubble().AddToSet(set);
        bench.Frames(2);
        return set;
    }

    ActorGridPiece Bubble(int x, int y, float hue = 0)
    {
        ActorGridPiece bubble = NewBubble();
        var colour = new HueShifter();
        colour.SetMaterialHue(hue);
        bubble.Object.Add(colour);
        // Equality of pieces goes by this component: the same hue makes two bubbles equal.
        bubble.componentToCompare = colour;
        bubble.SetGrid(grid);
        grid.AddToCell(bubble, x, y);
        bench.Frames(1);
        return bubble;
    }

    ActorGridPiece NewBubble()
    {
        var bubble = new ActorGridPiece();
        // Starts far outside the board, which is 40 by 50 units, so a new bubble lies on no cell
        // until it is placed.
        board.Add(new SceneObject("Bubble", at: (500, 500)) { bubble, new CircleCollider(3) });
        return bubble;
    }
}
