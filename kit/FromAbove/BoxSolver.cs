namespace Kelmo.Games.Generics;

/// <summary>A box that is to be pushed one place.</summary>
public readonly record struct BoxPush(int X, int Y, int AsideX, int Up)
{
    /// <summary>Where one stands for it.</summary>
    public (int X, int Y) From => (X - AsideX, Y - Up);

    public (int X, int Y) To => (X + AsideX, Y + Up);
}

/// <summary>
/// Finds the fewest pushes that fill all holes of a yard. It thinks in small steps, beside the game. A set of places is a
/// number with a bit for each.
/// </summary>
sealed class BoxSolver
{
    static readonly (int Aside, int Up)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    readonly Dictionary<Stand, (Stand Stand, BoxPush Push)> before = [];
    readonly Queue<Stand> waiting = [];
    readonly int wide, left, bottom;
    readonly UInt128 floor;
    Stand start;

    public BoxSolver(IReadOnlyCollection<(int X, int Y)> yard)
    {
        (left, bottom) = (yard.Min(it => it.X), yard.Min(it => it.Y));
        wide = yard.Max(it => it.X) - left + 2;                       // an empty column: nothing moves over the edge
        if (wide * (yard.Max(it => it.Y) - bottom + 1) > 128) throw new FormatException("A yard for boxes has at most 128 places");
        floor = Places(yard);
    }

    /// <summary>There is no more to find out.</summary>
    public bool IsDone { get; private set; } = true;

    /// <summary>Once it is done: what is to be pushed, or nothing if a box is stuck.</summary>
    public IReadOnlyList<BoxPush>? Way { get; private set; } = [];

    public void Begin((int X, int Y) pusher, IEnumerable<(int X, int Y)> boxes, IEnumerable<(int X, int Y)> holes)
    {
        start = new Stand(Places(boxes), Places(holes), 0);
        start = start with { Pusher = Corner(start, Bit(pusher.X, pusher.Y)) };
        before.Clear();
        before[start] = default;
        waiting.Clear();
        waiting.Enqueue(start);
        (IsDone, Way) = (false, null);
    }

    /// <summary>Looks at so many more stands.</summary>
    public void Think(int stands)
    {
        for (; stands > 0 && !IsDone; stands--)
        {
            if (!waiting.TryDequeue(out Stand now)) IsDone = true;
            else if (now.Holes == 0) (IsDone, Way) = (true, WayTo(now));
            else LookBeyond(now);
        }
    }

    void LookBeyond(Stand now)
    {
        UInt128 reached = Reach(now, now.Pusher);
        foreach (var (aside, up) in sides)
        {
            int by = aside + up * wide;
            UInt128 pushed = Move(now.Boxes & Move(reached, by), by) & floor & ~now.Boxes;
            for (; pushed != 0; pushed &= pushed - 1)
            {
                UInt128 to = pushed & (~pushed + 1), from = Move(to, -by);
                bool isFilled = (to & now.Holes) != 0;
                var next = new Stand(now.Boxes ^ from | (isFilled ? 0 : to), isFilled ? now.Holes ^ to : now.Holes, 0);
                next = next with { Pusher = Corner(next, from) };
                int place = (int)UInt128.TrailingZeroCount(from);
                if (before.TryAdd(next, (now, new BoxPush(left + place % wide, bottom + place / wide, aside, up)))) waiting.Enqueue(next);
            }
        }
    }

    /// <summary>Who pushes may be anywhere where he can walk to: one place stands for all.</summary>
    readonly record struct Stand(UInt128 Boxes, UInt128 Holes, UInt128 Pusher);

    List<BoxPush> WayTo(Stand end)
    {
        var way = new List<BoxPush>();
        for (Stand it = end; it != start; it = before[it].Stand) way.Insert(0, before[it].Push);
        return way;
    }

    UInt128 Bit(int x, int y) => UInt128.One << ((y - bottom) * wide + x - left);

    UInt128 Places(IEnumerable<(int X, int Y)> places) => places.Aggregate(UInt128.Zero, (all, it) => all | Bit(it.X, it.Y));

    static UInt128 Move(UInt128 places, int by) => by > 0 ? places << by : places >> -by;

    UInt128 Corner(Stand stand, UInt128 from)
    {
        UInt128 all = Reach(stand, from);
        return all & (~all + 1);
    }

    UInt128 Reach(Stand stand, UInt128 from)
    {
        UInt128 free = floor & ~stand.Boxes & ~stand.Holes;
        while (true)
        {
            UInt128 next = (from | from << 1 | from >> 1 | from << wide | from >> wide) & free;
            if (next == from) return from;
            from = next;
        }
    }
}
