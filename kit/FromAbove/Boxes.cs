using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// A yard in a land seen from above, whose boxes the "Player" pushes into holes: one place for each press. A hole bars the way
/// until it has its box. No box leaves the yard, which is all ground of one kind around its first box.
/// <code>
/// var yard = new BoxYard(field) { Solved = Open };                    // 'b' is a box, 'o' a hole
/// new SceneObject("Yard") { yard };
/// if (yard.IsStuck) yard.Again();
/// </code>
/// </summary>
/// <param name="inside">Any place in it, where a land has several.</param>
public sealed class BoxYard(Field field, Vector2? inside = null) : Component
{
    /// <summary>Boxes lie on this layer.</summary>
    public const int Layer = 9;

    /// <summary>So little that no frame takes longer for it.</summary>
    const int StandsAFrame = 40;

    /// <summary>Between the middles of who pushes and his box, along the way and across it.</summary>
    const float Reach = 0.88f, Aside = 0.36f;

    const float Pushing = 0.25f, Falling = 0.2f, Resisting = 0.1f;

    static readonly (int X, int Y)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    readonly AudioClip pushed = Sounds.Effect("stone-slide"), filled = Sounds.Effect("drop");
    readonly List<(SceneObject Box, Vector2 Start)> boxes = [];
    readonly List<Hole> holes = [];
    HashSet<(int X, int Y)> places = [];
    BoxSolver solver = null!;
    (int X, int Y) entrance;
    (int X, int Y)[]? known;
    SceneObject? pushes, leansOn;
    Vector2 way;

    /// <summary>The letters of the map on which boxes can be pushed, beside boxes and holes.</summary>
    public string Ground { get; init; } = $"{LevelMap.Air}@";

    /// <summary>All holes are full.</summary>
    public Action? Solved { get; set; }

    /// <summary>One more hole is full.</summary>
    public Action? Stored { get; set; }

    public bool IsSolved => holes.TrueForAll(hole => hole.IsFull);

    /// <summary>A box can't get to a hole any more.</summary>
    public bool IsStuck => solver.IsDone && Ahead is null;

    /// <summary>Something has been pushed since the beginning.</summary>
    public bool IsTouched => boxes.Exists(it => !it.Box.Active || it.Box.WorldPosition != it.Start);

    /// <summary>The pushes that are left. Nothing while it thinks, or if a box is stuck.</summary>
    public IReadOnlyList<BoxPush>? Ahead { get; private set; }

    /// <summary>The boxes that are in no hole.</summary>
    public IEnumerable<SceneObject> Boxes => boxes.Where(it => it.Box.Active).Select(it => it.Box);

    public bool IsMoving { get; private set; }

    /// <summary>Round boxes and open holes.</summary>
    public Ways Ways { get; } = new(field);

    /// <summary>For a view that shows all of it.</summary>
    public Vector2 Middle => new((places.Min(it => it.X) + places.Max(it => it.X) + 1) / 2f, (places.Min(it => it.Y) + places.Max(it => it.Y) + 1) / 2f);

    public bool Contains(Vector2 place) => places.Contains(Generics.Ways.PlaceOf(place));

    /// <summary>Everything as it was at first.</summary>
    public void Again()
    {
        foreach (var (box, start) in boxes)
        {
            box.StopTweens();
            (box.Active, box.WorldPosition) = (true, start);
        }
        foreach (Hole hole in holes) hole.IsFull = false;
        (IsMoving, known) = (false, null);
    }

    /// <summary>For a hand that shows the arrows: to the place behind the next box that must move, or the way it is pushed.</summary>
    public Vector2 WayToPush(Vector2 from)
    {
        if (IsSolved || Ahead is not [BoxPush next, ..]) return default;
        return Ways.Find(from, Field.Middle(next.From.X, next.From.Y)) is [var step, ..]
            ? Field.Middle(step.X, step.Y) - from
            : new Vector2(next.AsideX, next.Up);
    }

    /// <summary>For a fair player: walks behind the next box that must move, and pushes it.</summary>
    /// <returns>Whether there is anything left to do.</returns>
    public bool Play(IHand hand)
    {
        if (IsSolved) return false;
        if (IsMoving || Ahead is not [BoxPush next, ..] || Pusher is not SceneObject pusher) return true;
        if (!Ways.Walk(hand, pusher, Field.Middle(next.From.X, next.From.Y)))
            hand.Press(next.AsideX > 0 ? Key.Right : next.AsideX < 0 ? Key.Left : next.Up > 0 ? Key.Up : Key.Down, 0.2f);
        return true;
    }

    protected override void OnCreated()
    {
        places = [.. Search.Spread(Generics.Ways.PlaceOf(inside ?? field.PlacesOf('b').First()), Beside).Keys];
        solver = new BoxSolver(places);
        entrance = places.FirstOrDefault(it => field.Map[it.X, it.Y] != 'o' && Array.Exists(sides, side => IsOutside(it.X + side.X, it.Y + side.Y)));
        foreach (var (x, y) in places.OrderBy(it => it))
            if (field.Map[x, y] == 'o') holes.Add(new Hole(Field.Middle(x, y)));
            else if (field.Map[x, y] == 'b') boxes.Add((Box(Field.Middle(x, y)), Field.Middle(x, y)));
        Object.Add(holes);
        Object.Add(boxes.Select(it => it.Box));
    }

    protected override void OnFrame()
    {
        Think();
        Vector2 to = Pusher?.Find<Stroll>()?.Way ?? default;
        if (to != way) (way, leansOn) = (to, null);                   // another press
        if (IsMoving || (to.X == 0) == (to.Y == 0)) return;           // he stands, or goes slanting
        to = Vector2.Normalize(to);
        Vector2 here = Pusher!.WorldPosition, across = new(to.Y, to.X);
        SceneObject? box = Boxes.FirstOrDefault(IsAhead);
        if (box is null || box == leansOn) return;
        leansOn = box;
        Push(box, to);

        bool IsAhead(SceneObject it)
        {
            Vector2 away = it.WorldPosition - here;
            return Vector2.Dot(away, to) is > 0 and < Reach && MathF.Abs(Vector2.Dot(away, across)) < Aside;
        }
    }

    SceneObject? Pusher => pushes ??= Scenes.Tagged("Player").FirstOrDefault(it => it.Find<Stroll>() is not null);

    IEnumerable<(int X, int Y)> OpenHoles => holes.Where(hole => !hole.IsFull).Select(hole => Generics.Ways.PlaceOf(hole.WorldPosition));

    /// <summary>The places beside one that belong to the yard.</summary>
    IEnumerable<(int X, int Y)> Beside((int X, int Y) at) => sides.Select(side => (X: at.X + side.X, Y: at.Y + side.Y)).Where(it => IsYard(it.X, it.Y));

    bool IsYard(int x, int y) => IsInMap(x, y) && (Ground + "bo").Contains(field.Map[x, y]);

    bool IsInMap(int x, int y) => x >= 0 && x < field.Map.Width && y >= 0 && y < field.Map.Rows;

    bool IsOutside(int x, int y) => IsInMap(x, y) && !places.Contains((x, y)) && !field.IsSolid(x, y);

    SceneObject Box(Vector2 at) => new("Box", at, layer: Layer)
    {
        new BoxCollider(new Vector2(0.96f)), new Body(Moved.ByHand) { Friction = 0 }, new ByHeight(), new Prop(Above.Crate, scale: Field.Pixel),
    };

    /// <summary>One place on. From what doesn't give way it comes back.</summary>
    void Push(SceneObject box, Vector2 to)
    {
        Vector2 from = box.WorldPosition, goal = from + to;
        (int X, int Y) place = Generics.Ways.PlaceOf(goal);
        IsMoving = true;
        if (!places.Contains(place) || Boxes.Any(other => Generics.Ways.PlaceOf(other.WorldPosition) == place))
        {
            box.SlideTo(from + to * Resisting, Resisting).Then(() => box.SlideTo(from, Resisting).Then(() => IsMoving = false));
            return;
        }
        Hole? hole = holes.Find(it => !it.IsFull && Generics.Ways.PlaceOf(it.WorldPosition) == place);
        if (hole is null) pushed.Play(0.25f);
        box.SlideTo(goal, hole is null ? Pushing : Falling, Ease.Linear).Then(() =>
        {
            (box.WorldPosition, IsMoving) = (goal, false);
            if (hole is not null) Store(box, hole);
        });
    }

    void Store(SceneObject box, Hole hole)
    {
        (box.Active, hole.IsFull) = (false, true);
        hole.PunchScale(new Vector2(0.15f), 0.3f);
        filled.Play();
        Stored?.Invoke();
        if (IsSolved) Solved?.Invoke();
    }

    /// <summary>Thinks anew when a box has come to rest somewhere else than expected.</summary>
    void Think()
    {
        if (!solver.IsDone)
        {
            solver.Think(StandsAFrame);
            if (solver.IsDone) Ahead = solver.Way;
        }
        if (IsMoving || Pusher is null) return;
        (int X, int Y)[] now = [.. Boxes.Select(box => Generics.Ways.PlaceOf(box.WorldPosition))];
        if (known is not null && now.SequenceEqual(known)) return;
        bool isExpected = known is not null && Ahead is [BoxPush next, ..] && now.Order().SequenceEqual(After(next));
        if (isExpected) Ahead = [.. Ahead!.Skip(1)];
        else
        {
            Ahead = null;
            solver.Begin(Contains(Pusher.WorldPosition) ? Generics.Ways.PlaceOf(Pusher.WorldPosition) : entrance, now, OpenHoles);
        }
        known = now;
    }

    /// <summary>Where the boxes are then; one that has filled a hole is gone.</summary>
    IEnumerable<(int X, int Y)> After(BoxPush push) =>
        known!.Select(box => box == (push.X, push.Y) ? push.To : box)
            .Where(box => box != push.To || field.Map[box.X, box.Y] != 'o' || Boxes.Any(it => Generics.Ways.PlaceOf(it.WorldPosition) == box))
            .Order();

    /// <summary>Takes one box. Then one can walk over it.</summary>
    sealed class Hole : SceneObject
    {
        readonly Image look = new(Above.Hole);
        readonly SceneObject edge = new("Edge", layer: Field.Layer) { new CircleCollider(0.42f), new Body(Moved.ByHand) };

        public Hole(Vector2 at) : base("Hole", at, order: Field.Flat) => Add([new SceneObject("Look", scale: Field.Pixel) { look }, edge]);

        public bool IsFull
        {
            get => !edge.Active;
            set => (edge.Active, look.Picture) = (!value, value ? Above.FilledHole : Above.Hole);
        }
    }
}
