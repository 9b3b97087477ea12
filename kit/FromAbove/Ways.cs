using Engine.Physics;

namespace Kelmo.Games.Generics;

/// <summary>
/// The shortest ways through a land seen from above, as doors, boxes and bridges stand now: for fair players, for hands that
/// show where to go, and for a test that names what nobody can reach.
/// <code>
/// ways.Walk(hand, shepherd, sheep.WorldPosition);
/// Assert.Empty(new Ways(field).Lost('@'));
/// </code>
/// </summary>
public sealed class Ways(Field field)
{
    /// <summary>So much of a place must be free: one missing plank of three bars it.</summary>
    const float Room = 0.4f;

    const float Near = 0.13f;

    static readonly (int Aside, int Up)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    /// <summary>What else can't be entered now, beside walls, water and what stands on their layer.</summary>
    public Func<int, int, bool> Bars { get; init; } = (_, _) => false;

    public static (int X, int Y) PlaceOf(Vector2 at) => ((int)MathF.Floor(at.X), (int)MathF.Floor(at.Y));

    public bool IsFree(int x, int y) => x >= 0 && x < field.Map.Width && y >= 0 && y < field.Map.Rows
        && !field.IsSolid(x, y) && !Bars(x, y) && Colliders.InCircle(Field.Middle(x, y), Room, LayerMask.Of(Field.Layer, BoxYard.Layer)).Count == 0;

    /// <summary>All places from the next one to the last; nothing if there is no way, or none left to go.</summary>
    public IReadOnlyList<(int X, int Y)> Find(Vector2 from, Vector2 to)
    {
        (int X, int Y) start = PlaceOf(from), goal = PlaceOf(to);
        Dictionary<(int X, int Y), (int X, int Y)> next = Spread(goal, until: start);
        var way = new List<(int X, int Y)>();
        for (var at = start; at != goal && next.TryGetValue(at, out at);) way.Add(at);
        return way is [.., var last] && last == goal ? way : [];
    }

    /// <summary>The next straight stretch, for a hand that shows it.</summary>
    public Vector2 Straight(Vector2 from, Vector2 goal)
    {
        IReadOnlyList<(int X, int Y)> way = Find(from, goal);
        return way.Count > 0 ? Straight(from, way) : PlaceOf(from) == PlaceOf(goal) ? goal - from : default;
    }

    /// <param name="way">All places from the next one on.</param>
    public static Vector2 Straight(Vector2 from, IReadOnlyList<(int X, int Y)> way)
    {
        (int X, int Y) at = PlaceOf(from), to = (way[0].X - at.X, way[0].Y - at.Y);
        int straight = way.TakeWhile((place, i) => place == (at.X + to.X * (i + 1), at.Y + to.Y * (i + 1))).Count();
        var side = new Vector2(to.X, to.Y);
        return straight == 0 ? default : side * Vector2.Dot(side, Field.Middle(way[straight - 1].X, way[straight - 1].Y) - from);
    }

    /// <summary>For a fair player: one straight stretch of the way with the arrow keys, at first into the middle of the row.</summary>
    /// <returns>Whether he had to go anywhere.</returns>
    public bool Walk(IHand hand, SceneObject walker, Vector2 goal)
    {
        Vector2 here = walker.WorldPosition;
        IReadOnlyList<(int X, int Y)> way = Find(here, goal);
        (int X, int Y) at = PlaceOf(here), turn = way.Count == 0 ? PlaceOf(goal) : way[0];
        if (way.Count > 0)
        {
            (int, int) side = (turn.X - at.X, turn.Y - at.Y);
            foreach (var place in way.Skip(1).TakeWhile(place => (place.X - turn.X, place.Y - turn.Y) == side)) turn = place;
        }
        Vector2 left = Field.Middle(turn.X, turn.Y) - here;
        if (way.Count == 0 && at != turn) return false;               // there is no way
        if (MathF.Abs(left.X) <= Near && MathF.Abs(left.Y) <= Near) return false;
        bool isAside = MathF.Abs(left.X) > Near && (MathF.Abs(left.X) < MathF.Abs(left.Y) || MathF.Abs(left.Y) <= Near);
        float far = isAside ? left.X : left.Y;
        hand.Press(isAside ? far > 0 ? Key.Right : Key.Left : far > 0 ? Key.Up : Key.Down, MathF.Abs(far) / walker.Find<Stroll>()!.Speed - Clock.FrameSeconds);
        return true;
    }

    /// <summary>The letters of the map that nobody can get to from there, each once.</summary>
    public IReadOnlyList<char> Lost(char from)
    {
        Dictionary<(int X, int Y), (int X, int Y)> reached = Spread(PlaceOf(field.PlaceOf(from)));
        return [.. field.Map.Signs
            .Where(it => it.Sign != from && !field.IsSolid(it.X, it.Y) && !reached.ContainsKey((it.X, it.Y)))
            .Select(it => it.Sign).Distinct()];
    }

    /// <summary>For each place that can be reached from one, the next place on the way there.</summary>
    Dictionary<(int X, int Y), (int X, int Y)> Spread((int X, int Y) from, (int X, int Y)? until = null) => Search.Spread(
        from, at => sides.Select(side => (X: at.X + side.Aside, Y: at.Y + side.Up)).Where(place => place == until || IsFree(place.X, place.Y)), at => at == until);
}
