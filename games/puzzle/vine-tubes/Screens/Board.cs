/*
 * Turns one PipePlan into a playable board. Grid makes a slot for each place but '#', with a fixed
 * tube or open for the child's, and lays leaves on all places; then it gives the slots to a
 * V2_LevelGrid. In the plan 'S' is the first place, 'E' the last, 'o' has grapes and '#' is a
 * bush. The leaves and grapes get functions instead of values and ask later, while the game runs,
 * where water is.
 */
namespace Kelmo.Games.Videira2;

/// <summary>A board of the trellis: the places for tubes, those that lie there already, grapes beside them, and leaves around.</summary>
sealed class Board(PipePlan plan, int level, int number, V2_TubeManager tubes, Func<V2_GridManager> grids, EventDispatcher events)
{
    /// <summary>Width and height of every board.</summary>
    public const float Size = 630;

    const float Length = Things.PipeLength;

    /// <summary>More tubes of each kind than are needed.</summary>
    const int Spare = 2;

    /// <summary>
    /// Row by row: place (x, y) is at x + y * Columns. Bushes have no slot, so their entries stay
    /// null.
    /// </summary>
    readonly V2_Slot?[] slots = new V2_Slot?[plan.Columns * plan.Rows];

    /// <summary>
    /// The slots have to be filled before the first one is looked up and before Count, which reads
    /// from them which places are fixed.
    /// </summary>
    public V2_LevelGrid Grid()
    {
        // The scale makes a row of tubes exactly as wide as the board: with 5 columns each takes
        // 126 of the 630. The board starts inactive.
        var all = new SceneObject($"Board {3 * level + number + 1}", at: (0, Garden.Top - Size / 2), scale: Size / plan.Columns / Length, active: false);
        foreach (var (x, y) in plan.Places.Where(place => plan[place] != '#')) all.Add((slots[x + y * plan.Columns] = Slot(x, y)).Object);
        foreach (var (x, y) in plan.Places) all.Add(LeavesAt(x, y));
        // Single throws unless the plan has exactly one 'S'.
        V2_Slot first = slots.OfType<V2_Slot>().Single(slot => plan[slot.Id] == 'S');
        all.Add(new Prop(Pictures.Drain, at: first.Object.Position + new Vector2(0, Length / 2)));
        var grid = new V2_LevelGrid
        {
            Board = plan, InitialSlot = first, m_grid = slots, CollumCount = plan.Columns,
            StraightTubeCount = Count(isStraight: true), CurvedTubeCount = Count(isStraight: false),
        };
        all.Add(grid);
        return grid;
    }

    V2_Slot Slot(int x, int y)
    {
        // On level 0 the tubes beside grapes are given too, so fewer are left to lay.
        bool isFixed = plan[(x, y)] is 'S' or 'E' || (plan[(x, y)] == 'o' && level == 0);
        V2_Slot slot = isFixed ? WithTube(x, y) : Empty(x, y);
        if (slot.HasGrape) slot.Object.Add(Thirst.Grapes(() => slot.Tube, () => grids().IsShut));
        return slot;
    }

    /// <summary>Its tube stays as it is, in front of all leaves.</summary>
    V2_Slot WithTube(int x, int y)
    {
        // The kind of tube is chosen from the same sides that the loop waits for; with sides that
        // no turn of that tube shows, it would not end.
        Sides open = plan.Needs((x, y));
        V2_Tube tube = V2_Tube.Of(V2_Tube.IsStraight(open), Pictures.Stone);
        while (tube.Pipe.Open != open) tube.SetRotation(V2_Tube.Next(tube.Dir));
        tube.Pipe.Order = 1;
        var slot = new V2_Slot(x, y) { IsFinal = plan[(x, y)] == 'E', HasGrape = plan[(x, y)] == 'o', Fixed = tube };
        _ = new SceneObject("Fixed", Middle(x, y)) { slot, tube, tube.Pipe };
        return slot;
    }

    V2_Slot Empty(int x, int y)
    {
        // Taking a tube away has to be announced, as the water's way changes with it.
        var place = new DropPlace { takesAll = true, changes = true, onLeft = _ => events.Emit(new OnGridUpdate()) };
        var slot = new V2_Slot(x, y) { Place = place, HasGrape = plan[(x, y)] == 'o', IsUnderTube = () => tubes.Under == place };
        _ = new SceneObject("Slot", Middle(x, y))
        {
            slot, place, new Image(Pictures.Slot) { Touchable = true }, new Tap(() => events.Emit(new OnClickTube(null))),
        };
        return slot;
    }

    /// <summary>They drink from the tube that they surround; a bush, from any beside it.</summary>
    Leaves LeavesAt(int x, int y)
    {
        bool isBush = plan[(x, y)] == '#';
        (int, int)[] drinksFrom = isBush ? [(x - 1, y), (x + 1, y), (x, y - 1), (x, y + 1)] : [(x, y)];
        // One step right adds 2 and one step down adds 1, so with three looks direct neighbours
        // differ.
        return new(x * 2 + y, isBush, Middle(x, y), () => grids().IsWatered || drinksFrom.Any(HasWater));
    }

    /// <summary>
    /// The check of the columns matters as much as that of the rows: with x = Columns and y = 0 the
    /// index would hit place (0, 1). Without a slot or tube the comparison with null gives false.
    /// </summary>
    bool HasWater((int X, int Y) place) =>
        place.X >= 0 && place.Y >= 0 && place.X < plan.Columns && place.Y < plan.Rows && slots[place.X + place.Y * plan.Columns]?.Tube?.Pipe.Water >= 1;

    /// <summary>On the very first board nothing runs out.</summary>
    int Count(bool isStraight) => (level, number) == (0, 0) ? -1 : Spare + plan.Way.Count(place =>
        slots[place.X + place.Y * plan.Columns] is { Fixed: null } && V2_Tube.IsStraight(plan.Needs(place)) == isStraight);

    /// <summary>
    /// Counts from the board's middle and turns y round, as the plan's rows go down: in a plan of 3
    /// by 3, (0, 0) lies one length left and one up.
    /// </summary>
    Vector2 Middle(int x, int y) => new Vector2(x - (plan.Columns - 1) / 2f, (plan.Rows - 1) / 2f - y) * Length;
}
