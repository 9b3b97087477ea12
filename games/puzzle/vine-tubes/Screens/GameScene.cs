namespace Kelmo.Games.Videira2;

/// <summary>From top to bottom: the vine, the board in the earth, the spring with the shelf of tubes.</summary>
static class GameScene
{
    /// <summary>Room for the boards, between the roots and the spring.</summary>
    const float Wide = 700, High = 800, Middle = -4, LargestCell = 212;

    public static void Build(Scene scene, int level)
    {
        var game = new V2_GameManager(level);
        EventDispatcher events = game.Dispatcher;
        V2_GridManager grids = null!;
        bool IsPlaying() => grids.IsPlaying;
        var tubes = new V2_TubeManager(events, IsPlaying);
        var water = new WaterWay();
        V2_LevelGrid[] levels = [.. PipePlan.Read($"game{level}.txt", source: Sides.Down, goal: Sides.Up).Select((board, number) => Grid(board, $"Board {3 * level + number + 1}", tubes, events))];
        grids = new V2_GridManager(events, water) { m_levels = levels };
        var hand = new SceneObject("Tubes", order: 1);
        hand.Add(new EachFrame(() => hand.Alpha = grids.m_currentLevel?.Object.Alpha ?? 1));
        var vine = new Vine(at: (0, Pictures.Grass));
        events.Subscribe<OnGridComplete>(_ => vine.Bloom());
        events.Subscribe<OnBeginLevel>(_ => vine.Wait());
        SceneObject shelf = Shelf.Build(events, tubes, hand, IsPlaying, V2_GameManager.SceneOf(level), out Canvas canvas, out SceneObject[] stocks);
        scene.Add(
            new SceneObject("Game") { game, grids, tubes, water, new V2_AudioManager(events) },
            new Prop(Pictures.Earth),
            new SceneObject("Worm", at: (0, Pictures.Grass - 12)) { new AnimalView(Animals.Worm), new Swing { Horizontal = 420, Frequency = 0.07f } },
            vine,
            Pictures.Roots(),
            new SceneObject("Boards") { levels.Select(it => it.Object) },
            shelf,
            hand,
            new SceneObject("Help", order: 5)
            {
                IdleHelp.HowToDrag(stocks, levels.SelectMany(grid => grid.Way).Select(slot => slot.Object), IsPlaying, fits: Fits),
            },
            canvas);

        bool Fits(SceneObject tube, SceneObject place) =>
            place.Get<V2_Slot>() is { Tube: null } slot && grids.m_currentLevel?.Needs(slot) == tube.Get<V2_Tube>().Pipe.Open;
    }

    static V2_LevelGrid Grid(PipePlan board, string name, V2_TubeManager tubes, EventDispatcher events)
    {
        float cell = MathF.Min(LargestCell, MathF.Min(Wide / board.Columns, High / board.Rows)), length = Things.PipeLength;
        var slots = new V2_Slot?[board.Columns * board.Rows];
        var all = new SceneObject(name, at: (0, Middle), scale: cell / length, active: false);
        int moles = 0;
        for (int i = 0; i < slots.Length; i++)
        {
            int x = i % board.Columns, y = i / board.Columns;
            Vector2 at = new Vector2(x - (board.Columns - 1) / 2f, (board.Rows - 1) / 2f - y) * length;
            char sign = board[(x, y)];
            if (sign == '#') all.Add(Moles.Room(moles++, at, events));
            else all.Add(Slot(sign, x, y, at, out slots[i]));
            if (sign == 'S') all.Add(new Pipe(Sides.Up | Sides.Down, Pictures.Stone, at - new Vector2(0, length)) { Water = 1 });
            if (sign == 'E') all.Add(new Prop(Pictures.Trunk(Pictures.Grass + 80 - Middle - board.Rows * cell / 2), at + new Vector2(0, length / 2), scale: length / cell));
        }
        var grid = new V2_LevelGrid
        {
            Board = board, InitialSlot = slots.OfType<V2_Slot>().Single(slot => board[slot.Id] == 'S'), m_grid = slots, CollumCount = board.Columns,
            StraightTubeCount = Count(isStraight: true), CurvedTubeCount = Count(isStraight: false),
        };
        all.Add(grid);
        return grid;

        // What is needed and one more; on the very first board nothing runs out.
        int Count(bool isStraight) => name == "Board 1" ? -1 : board.Way[1..^1].Count(place => V2_Tube.IsStraight(board.Needs(place)) == isStraight) + 1;

        SceneObject Slot(char sign, int x, int y, Vector2 at, out V2_Slot slot)
        {
            if (sign is 'S' or 'E')
            {
                Sides open = board.Needs((x, y));
                V2_Tube tube = V2_Tube.Of(V2_Tube.IsStraight(open), Pictures.Stone);
                while (tube.Pipe.Open != open) tube.SetRotation(V2_Tube.Next(tube.Dir));
                slot = new V2_Slot(x, y) { IsFinal = sign == 'E', Fixed = tube };
                return new SceneObject("Fixed", at) { slot, tube, tube.Pipe };
            }
            var place = new DropPlace { takesAll = true, changes = true, onLeft = _ => events.Emit(new OnGridUpdate()) };
            V2_Slot own = slot = new V2_Slot(x, y) { Place = place, HasGrape = sign == 'o', IsUnderTube = () => tubes.Under == place };
            var there = new SceneObject("Slot", at) { slot, place, new Image(Pictures.Slot) { Touchable = true }, new Tap(() => events.Emit(new OnClickTube(null))) };
            if (sign == 'o') there.Add(new SceneObject("Grapes", order: 2) { new Image(Pictures.DryGrapes), new Thirst(() => own.Tube is not null, () => own.Tube?.Pipe.Water >= 1) });
            return there;
        }
    }
}

/// <summary>Grapes that are pale as long as no water runs past them. Beside a tube they make room: one sees which way it bends.</summary>
sealed class Thirst(Func<bool> hasTube, Func<bool> isWet) : Component
{
    const float Small = 0.56f;

    static readonly Vector2 corner = new(46, -44);

    bool hasDrunk, isAside;

    protected override void OnFrame()
    {
        if (hasTube() != isAside)
        {
            isAside = !isAside;
            (Object.Position, Object.Scale) = isAside ? (corner, new Vector2(Small)) : (Vector2.Zero, Vector2.One);
        }
        if (isWet() == hasDrunk) return;
        hasDrunk = !hasDrunk;
        Get<Image>().Picture = hasDrunk ? Pictures.Grapes : Pictures.DryGrapes;
        if (hasDrunk) Object.PunchScale(new Vector2(0.3f), 0.4f);
    }
}
