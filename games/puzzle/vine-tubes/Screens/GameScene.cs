/*
 * Puts a level together: the constructor makes the managers, which talk through the game's
 * dispatcher, and the boards from the level's text file; All then places everything in the scene.
 * It also decides which help the child sees. A tube that lies right but is turned wrong comes
 * first, and as long as there is one the help for laying keeps quiet.
 */
namespace Kelmo.Games.Videira2;

/// <summary>From top to bottom: the basin, the trellis with the board, the mole in its tub, the shelf of tubes.</summary>
sealed class GameScene
{
    readonly int level;
    readonly V2_GameManager game;
    readonly V2_TubeManager tubes;
    readonly V2_GridManager grids;
    readonly WaterWay water = new();
    readonly SceneObject hand = new("Tubes", order: 1);
    readonly Garden garden;
    readonly Shelf shelf;

    /// <summary>
    /// The order counts: the dispatcher comes from game, the boards need tubes, and the garden
    /// reads the first board at once.
    /// </summary>
    GameScene(int level)
    {
        this.level = level;
        game = new(level);
        tubes = new(game.Dispatcher, IsPlaying);
        // Grid runs while this field is still null, because the boards are made before the
        // assignment. They therefore get a function that reads it later.
        grids = new(game.Dispatcher, water) { m_levels = [.. PipePlan.Read($"game{level}.txt", source: Sides.Up, goal: Sides.Down).Select(Grid)] };
        garden = new(game.Dispatcher, grids);
        shelf = new(game.Dispatcher, tubes, hand, IsPlaying);
        // The laid tubes don't belong to the board's object, so they have to follow its fading
        // themselves.
        hand.Add(new EachFrame(() => hand.Alpha = grids.m_currentLevel?.Object.Alpha ?? 1));
    }

    public static void Build(Scene scene, int level) => scene.Add(new GameScene(level).All());

    SceneObject[] All() =>
    [
        new("Game") { game, grids, tubes, water, garden, new V2_AudioManager(game.Dispatcher) },
        new Prop(Pictures.Vineyard),
        new Prop(Pictures.Trellis, at: (0, Garden.Top - Board.Size / 2)),
        Garden.Basin(),
        new("Boards") { grids.m_levels.Select(it => it.Object) },
        new("Open end") { new OpenEnd(grids) },
        new("Friends", order: 1) { garden.Friends },
        shelf.All(),
        hand,
        HowToLay(), HowToTurn(),
        new Canvas
        {
            shelf.Above(V2_GameManager.SceneOf(level)),
            new FirstSight(Texts.Get("turn"), Shelf.TurnLook, MustTurn),
        },
    ];

    V2_LevelGrid Grid(PipePlan plan, int number) => new Board(plan, level, number, tubes, () => grids, game.Dispatcher).Grid();

    SceneObject HowToLay()
    {
        return new("Help", order: 5) { IdleHelp.HowToDrag(shelf.Crates, Places(), () => IsPlaying() && !MustTurn(), fits: Fits, leads: true) };

        IEnumerable<SceneObject> Places() => grids.m_levels.SelectMany(grid => grid.Way).Select(slot => slot.Object);

        // Only an empty slot that needs this kind of tube fits; the way it is turned doesn't
        // matter yet.
        bool Fits(SceneObject tube, SceneObject place) =>
            place.Get<V2_Slot>() is { Tube: null } slot && IsOfKind(tube.Get<V2_Tube>(), slot);
    }

    /// <summary>
    /// Points at the tube until it is selected, then at the button. Runs lets this happen only
    /// while ToTurn finds a tube.
    /// </summary>
    SceneObject HowToTurn() => new("Turning help", order: 5)
    {
        new IdleHelp(() => new PointingHand(ToTurn() == tubes.m_selectedTube ? Shelf.Turn : ToTurn()!.Object.WorldPosition), patience: 3) { Runs = MustTurn },
    };

    bool IsPlaying() => grids.IsPlaying;

    bool MustTurn() => Led.Now && ToTurn() is not null;

    /// <summary>Belongs where it lies, but looks the wrong way.</summary>
    V2_Tube? ToTurn()
    {
        if (!IsPlaying() || grids.m_currentLevel is not V2_LevelGrid grid) return null;
        // Takes the first along the water's way, such as a straight tube lying flat where the
        // water has to go down. One of the wrong kind doesn't count, as turning can't help it.
        return grid.Way.FirstOrDefault(slot => slot.Tube is V2_Tube tube && tube.Pipe.Open != grid.Needs(slot) && IsOfKind(tube, slot))?.Tube;
    }

    /// <summary>
    /// Needs a current level; compares whether a straight tube is needed with whether this is one.
    /// </summary>
    bool IsOfKind(V2_Tube tube, V2_Slot slot) => V2_Tube.IsStraight(grids.m_currentLevel!.Needs(slot)) == tube is V2_StraightTube;
}
