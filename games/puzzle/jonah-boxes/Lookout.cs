namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Knows where everything stands now, and whether the land can still be solved.</summary>
sealed class Lookout(Field field) : Component
{
    /// <summary>So little that no frame takes longer for it.</summary>
    const int StandsAFrame = 40;

    readonly Solver solver = new(field.Map);
    (int X, int Y)[]? known;

    /// <summary>A box can't get to a hole any more.</summary>
    public bool IsStuck => solver.IsDone && Ahead is null;

    /// <summary>The pushes that are left. Nothing while it thinks, or if a box is stuck.</summary>
    public IReadOnlyList<Push>? Ahead { get; private set; }

    public static (int X, int Y) Jonah => PlaceOf(Scenes.Find<HJ2_PlayerBehaviour>()!.Object);

    public static IEnumerable<HJ2_BoxBehaviour> Boxes => Scenes.FindAll<HJ2_BoxBehaviour>();

    /// <summary>Round the boxes and the open holes.</summary>
    public Ways Ways { get; } = new(field) { Bars = (x, y) => Boxes.Any(box => PlaceOf(box.Object) == (x, y)) || OpenHoles.Contains((x, y)) };

    /// <summary>From Jonah to the nearest box: there he has something to do. At last to the way out.</summary>
    public static Vector2 WayToGo()
    {
        Vector2 jonah = Scenes.Find<HJ2_PlayerBehaviour>()!.Object.WorldPosition;
        SceneObject goal = Boxes.Select(box => box.Object).MinBy(box => Vector2.Distance(box.WorldPosition, jonah)) ?? Scenes.Find("Way out")!;
        return goal.WorldPosition - jonah;
    }

    static IEnumerable<(int X, int Y)> OpenHoles => Scenes.FindAll<HJ2_HoleBehaviour>().Where(hole => !hole.active).Select(hole => PlaceOf(hole.Object));

    static (int X, int Y) PlaceOf(SceneObject it) => Kelmo.Games.Generics.Ways.PlaceOf(it.WorldPosition);

    /// <summary>Thinks anew when a box has come to rest somewhere else than expected.</summary>
    protected override void OnFrame()
    {
        if (!solver.IsDone)
        {
            solver.Think(StandsAFrame);
            if (solver.IsDone) Ahead = solver.Way;
        }
        if (Boxes.Any(box => box.IsMoving)) return;
        (int X, int Y)[] boxes = [.. Boxes.Select(box => PlaceOf(box.Object))];
        if (known is not null && boxes.SequenceEqual(known)) return;
        bool isExpected = known is not null && Ahead is [Push next, ..] && boxes.Order().SequenceEqual(After(next));
        if (isExpected) Ahead = [.. Ahead!.Skip(1)];
        else
        {
            Ahead = null;
            solver.Begin(Jonah, boxes, OpenHoles);
        }
        known = boxes;
    }

    /// <summary>Where the boxes are then; one that has filled a hole is gone.</summary>
    IEnumerable<(int X, int Y)> After(Push push) =>
        known!.Select(box => box == (push.X, push.Y) ? push.To : box).Where(box => box != push.To || field.Map[box.X, box.Y] != 'o' || Boxes.Any(it => PlaceOf(it.Object) == box)).Order();
}
