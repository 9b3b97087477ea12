namespace Kelmo.Games.Videira2;

/// <summary>From top to bottom: the basin, the trellis with the board, the mole in its tub, the shelf of tubes.</summary>
static class GameScene
{
    /// <summary>Width and height of every board.</summary>
    const float Size = 630;

    static readonly Picture turn = RoundButton.Look(Icon.Turn, Apricot);

    public static void Build(Scene scene, int level)
    {
        var game = new V2_GameManager(level);
        EventDispatcher events = game.Dispatcher;
        V2_GridManager grids = null!;
        bool IsPlaying() => grids.IsPlaying;
        var tubes = new V2_TubeManager(events, IsPlaying);
        var water = new WaterWay();
        V2_LevelGrid[] levels = [.. PipePlan.Read($"game{level}.txt", source: Sides.Up, goal: Sides.Down).Select((board, number) => Grid(board, level, number, tubes, () => grids, events))];
        grids = new V2_GridManager(events, water) { m_levels = levels };
        var hand = new SceneObject("Tubes", order: 1);
        hand.Add(new EachFrame(() => hand.Alpha = grids.m_currentLevel?.Object.Alpha ?? 1));
        var garden = new Garden(events, grids);
        SceneObject shelf = Shelf.Build(events, tubes, hand, IsPlaying, V2_GameManager.SceneOf(level), out Canvas canvas, out SceneObject[] stocks);
        canvas.Add(new FirstSight(Texts.Get("turn"), turn, MustTurn));
        canvas.Add(new FirstSight(Texts.Get("all"), Pictures.DryGrapes, () => grids.IsShut));
        scene.Add(
            new SceneObject("Game") { game, grids, tubes, water, garden, new V2_AudioManager(events) },
            new Prop(Pictures.Vineyard),
            new Prop(Pictures.Trellis, at: (0, Garden.Top - Size / 2)),
            Garden.Basin(),
            new SceneObject("Boards") { levels.Select(it => it.Object) },
            new SceneObject("Open end") { new OpenEnd(grids) },
            new SceneObject("Friends", order: 1) { garden.Friends },
            shelf,
            hand,
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToDrag(stocks, levels.SelectMany(grid => grid.Way).Select(slot => slot.Object), () => IsPlaying() && !MustTurn(), fits: Fits),
            },
            new SceneObject("Turning help", order: 5) { new IdleHelp(() => new PointingHand(Shelf.Turn)) { Runs = MustTurn } },
            canvas);

        bool Fits(SceneObject tube, SceneObject place) =>
            place.Get<V2_Slot>() is { Tube: null } slot && grids.m_currentLevel?.Needs(slot) == tube.Get<V2_Tube>().Pipe.Open;

        // The water stands before a tube that belongs there and looks the wrong way.
        bool MustTurn() => IsPlaying() && grids.OpenEnd is { Place: { Tube: V2_Tube tube } place } && tube == tubes.m_selectedTube
            && V2_Tube.IsStraight(grids.m_currentLevel!.Needs(place)) == tube is V2_StraightTube;
    }

    static V2_LevelGrid Grid(PipePlan board, int level, int number, V2_TubeManager tubes, Func<V2_GridManager> grids, EventDispatcher events)
    {
        float cell = Size / board.Columns, length = Things.PipeLength;
        var slots = new V2_Slot?[board.Columns * board.Rows];
        var all = new SceneObject($"Board {3 * level + number + 1}", at: (0, Garden.Top - Size / 2), scale: cell / length, active: false);
        V2_Slot? At(int x, int y) => x >= 0 && y >= 0 && x < board.Columns && y < board.Rows ? slots[x + y * board.Columns] : null;
        Vector2 Middle(int x, int y) => new Vector2(x - (board.Columns - 1) / 2f, (board.Rows - 1) / 2f - y) * length;
        foreach (var (x, y) in board.Places)
            if (board[(x, y)] != '#') all.Add(Slot(board[(x, y)], x, y, out slots[x + y * board.Columns]));
        foreach (var (x, y) in board.Places)
        {
            bool isBush = board[(x, y)] == '#';
            all.Add(new Leaves(x * 2 + y, isBush, Middle(x, y), () => grids().IsWatered || (isBush ? IsWet(At(x - 1, y)) || IsWet(At(x + 1, y)) || IsWet(At(x, y - 1)) || IsWet(At(x, y + 1)) : IsWet(At(x, y)))));
        }
        V2_Slot first = slots.OfType<V2_Slot>().Single(slot => board[slot.Id] == 'S');
        all.Add(new Prop(Pictures.Drain, at: first.Object.Position + new Vector2(0, length / 2)));
        var grid = new V2_LevelGrid
        {
            Board = board, InitialSlot = first, m_grid = slots, CollumCount = board.Columns, StraightTubeCount = Count(isStraight: true), CurvedTubeCount = Count(isStraight: false),
        };
        all.Add(grid);
        return grid;

        static bool IsWet(V2_Slot? slot) => slot?.Tube?.Pipe.Water >= 1;

        // What is needed and two more; on the very first board nothing runs out.
        int Count(bool isStraight) => (level, number) == (0, 0) ? -1
            : board.Way.Count(place => slots[place.X + place.Y * board.Columns] is { Fixed: null } && V2_Tube.IsStraight(board.Needs(place)) == isStraight) + 2;

        SceneObject Slot(char sign, int x, int y, out V2_Slot slot)
        {
            V2_Slot own;
            SceneObject there;
            if (sign is 'S' or 'E' || (sign == 'o' && level == 0))
            {
                Sides open = board.Needs((x, y));
                V2_Tube tube = V2_Tube.Of(V2_Tube.IsStraight(open), Pictures.Stone);
                while (tube.Pipe.Open != open) tube.SetRotation(V2_Tube.Next(tube.Dir));
                own = new V2_Slot(x, y) { IsFinal = sign == 'E', HasGrape = sign == 'o', Fixed = tube };
                there = new SceneObject("Fixed", Middle(x, y)) { own, tube, tube.Pipe };
                tube.Pipe.Order = 1;                                  // in front of all leaves
            }
            else
            {
                var place = new DropPlace { takesAll = true, changes = true, onLeft = _ => events.Emit(new OnGridUpdate()) };
                own = new V2_Slot(x, y) { Place = place, HasGrape = sign == 'o', IsUnderTube = () => tubes.Under == place };
                there = new SceneObject("Slot", Middle(x, y)) { own, place, new Image(Pictures.Slot) { Touchable = true }, new Tap(() => events.Emit(new OnClickTube(null))) };
            }
            if (own.HasGrape) there.Add(Thirst.Grapes(() => own.Tube, () => grids().IsShut));
            slot = own;
            return there;
        }
    }
}
