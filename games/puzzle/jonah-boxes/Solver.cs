namespace Kelmo.Games.HistoriaJonas2;

/// <summary>A box that is to be pushed one place.</summary>
readonly record struct Push(int X, int Y, int AsideX, int Up)
{
    /// <summary>Where Jonah stands for it.</summary>
    public (int X, int Y) From => (X - AsideX, Y - Up);

    public (int X, int Y) To => (X + AsideX, Y + Up);
}

/// <summary>
/// Finds the fewest pushes that fill all holes and lead Jonah to the gate. It thinks in small steps, beside the game. A set of
/// places is a number with a bit for each.
/// </summary>
sealed class Solver
{
    static readonly (int Aside, int Up)[] sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    readonly Dictionary<Stand, (Stand Stand, Push Push)> before = [];
    readonly Queue<Stand> waiting = [];
    readonly int wide;
    readonly UInt128 floor, goal;
    Stand start;

    public Solver(LevelMap map)
    {
        wide = map.Width;
        if (wide * map.Rows > 128) throw new FormatException("A land has at most 128 places");
        foreach (var (x, y, sign) in map.Signs)
            if (sign == 'G') goal = Bit(x - 1, y);
        for (int y = 0; y < map.Rows; y++)
            for (int x = 0; x < wide; x++)
                if (map[x, y] is LevelMap.Air or '@' or 'b' or 'o') floor |= Bit(x, y);
    }

    /// <summary>There is no more to find out.</summary>
    public bool IsDone { get; private set; } = true;

    /// <summary>Once it is done: what is to be pushed, or nothing if a box is stuck.</summary>
    public IReadOnlyList<Push>? Way { get; private set; } = [];

    public void Begin((int X, int Y) jonah, IEnumerable<(int X, int Y)> boxes, IEnumerable<(int X, int Y)> holes)
    {
        start = new Stand(Places(boxes), Places(holes), 0);
        start = start with { Jonah = Corner(start, Bit(jonah.X, jonah.Y)) };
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
            else if (now.Holes == 0 && (Reach(now, now.Jonah) & goal) != 0) (IsDone, Way) = (true, WayTo(now));
            else LookBeyond(now);
        }
    }

    void LookBeyond(Stand now)
    {
        UInt128 reached = Reach(now, now.Jonah);
        foreach (var (aside, up) in sides)
        {
            int by = aside + up * wide;
            UInt128 pushed = Move(now.Boxes & Move(reached, by), by) & floor & ~now.Boxes;
            for (; pushed != 0; pushed &= pushed - 1)
            {
                UInt128 to = pushed & (~pushed + 1), from = Move(to, -by);
                bool isFilled = (to & now.Holes) != 0;
                var next = new Stand(now.Boxes ^ from | (isFilled ? 0 : to), isFilled ? now.Holes ^ to : now.Holes, 0);
                next = next with { Jonah = Corner(next, from) };
                int place = (int)UInt128.TrailingZeroCount(from);
                if (before.TryAdd(next, (now, new Push(place % wide, place / wide, aside, up)))) waiting.Enqueue(next);
            }
        }
    }

    /// <summary>Jonah may be anywhere where he can walk to: one place stands for all.</summary>
    readonly record struct Stand(UInt128 Boxes, UInt128 Holes, UInt128 Jonah);

    List<Push> WayTo(Stand end)
    {
        var way = new List<Push>();
        for (Stand it = end; it != start; it = before[it].Stand) way.Insert(0, before[it].Push);
        return way;
    }

    UInt128 Bit(int x, int y) => UInt128.One << (y * wide + x);

    UInt128 Places(IEnumerable<(int X, int Y)> places) => places.Aggregate(UInt128.Zero, (all, it) => all | Bit(it.X, it.Y));

    /// <summary>A wall stands around the land, so nothing moves over its edge.</summary>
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
