namespace Kelmo.Games.HistoriaJonas2;

/// <summary>Knows where everything stands now, and whether the land can still be solved.</summary>
sealed class Lookout(LevelMap map) : Component
{
    readonly Solver solver = new(map);
    (int, int)[] known = [];

    /// <summary>A box can't get to a hole any more.</summary>
    public bool IsStuck { get; private set; }

    /// <summary>The pushes that are left, as long as nothing is pushed; nothing once the gate is open, or if a box is stuck.</summary>
    public IReadOnlyList<Push> Ahead { get; private set; } = [];

    public static (int X, int Y) Jonah => PlaceOf(Scenes.Find<HJ2_PlayerBehaviour>()!.Object);

    public static IEnumerable<HJ2_BoxBehaviour> Boxes => Scenes.FindAll<HJ2_BoxBehaviour>();

    public bool IsFree(int x, int y) => map[x, y] is not ('#' or 't' or '~') && !Boxes.Any(box => PlaceOf(box.Object) == (x, y)) && !OpenHoles.Contains((x, y));

    /// <summary>From Jonah to the nearest box: there he has something to do.</summary>
    public static Vector2 ToNearestBox()
    {
        Vector2 jonah = Scenes.Find<HJ2_PlayerBehaviour>()!.Object.WorldPosition;
        return Boxes.Select(box => box.Object.WorldPosition - jonah).OrderBy(way => way.Length()).FirstOrDefault();
    }

    static IEnumerable<(int X, int Y)> OpenHoles => Scenes.FindAll<HJ2_HoleBehaviour>().Where(hole => !hole.active).Select(hole => PlaceOf(hole.Object));

    static (int X, int Y) PlaceOf(SceneObject it) => ((int)MathF.Floor(it.WorldPosition.X), (int)MathF.Floor(it.WorldPosition.Y));

    /// <summary>Thinks only when a box has come to rest at another place.</summary>
    protected override void OnFrame()
    {
        if (Boxes.Any(box => box.IsMoving)) return;
        (int X, int Y)[] boxes = [.. Boxes.Select(box => PlaceOf(box.Object))];
        if (known.Length > 0 && boxes.SequenceEqual(known)) return;
        known = boxes;
        IReadOnlyList<Push>? ahead = solver.Solve(Jonah, boxes, OpenHoles);
        (IsStuck, Ahead) = (ahead is null, ahead ?? []);
    }
}
