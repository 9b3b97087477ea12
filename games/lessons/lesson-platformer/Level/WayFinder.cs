namespace Kelmo.Games.LessonPlatformer;

/// <summary>A step on the way: run, jump or be flung.</summary>
/// <param name="Way">-1 or 1.</param>
/// <param name="Far">How long he holds on to it in the air; 0 for a step on the ground.</param>
readonly record struct Leg((int X, int Y) From, (int X, int Y) To, int Way, float Far, float Up)
{
    /// <summary>Where he really jumps off.</summary>
    public float Start { get; init; } = From.X + 0.5f;
}

/// <summary>Finds the quickest way over ground and boards.</summary>
sealed class WayFinder(LevelMap map, Flight flight)
{
    const int Furthest = 7, FurthestFling = 11;

    /// <summary>He rather runs than jumps, jumps no further than he has to, and not onto an edge.</summary>
    const float StepSeconds = 0.133f, Effort = 0.25f, Further = 0.002f, OnEdge = 0.03f;

    readonly Dictionary<(int X, int Y), (Leg Leg, float Seconds)[]> legs = [];

    /// <summary>Works out where one gets from a place, which takes long, and remembers it.</summary>
    public void Explore(int x, int y)
    {
        if (CanStand(x, y)) LegsFrom((x, y));
    }

    /// <summary>The first step from one place to another, and the first jump; nothing if there is no way.</summary>
    public (Leg? First, Leg? Jump) Way((int X, int Y) from, Func<(int X, int Y), bool> isGoal)
    {
        var known = new Dictionary<(int, int), (float Cost, Leg? First, Leg? Jump)> { [from] = (0, null, null) };
        var done = new HashSet<(int, int)>();
        var next = new PriorityQueue<(int X, int Y), float>();
        next.Enqueue(from, 0);
        while (next.TryDequeue(out var at, out float cost))
        {
            if (!done.Add(at)) continue;
            var (_, first, jump) = known[at];
            if (isGoal(at)) return (first, jump);
            foreach (var (leg, seconds) in LegsFrom(at))
            {
                float sum = cost + seconds;
                if (known.TryGetValue(leg.To, out var other) && other.Cost <= sum) continue;
                known[leg.To] = (sum, first ?? leg, jump ?? (leg.Up == Flight.Jump ? leg : null));
                next.Enqueue(leg.To, sum);
            }
        }
        return default;
    }

    /// <summary>Not among prickles, nor beside what flings him up.</summary>
    public bool CanStand(int x, int y)
    {
        bool isFree = !flight.IsWall(x, y) && !flight.IsWall(x, y + 1), isFlung = map[x, y] == '_' || map[x - 1, y] == '_' || map[x + 1, y] == '_';
        return x >= 0 && x < map.Width && flight.Bears(x, y - 1) && isFree && !isFlung && map[x, y] != '&';
    }

    (Leg Leg, float Seconds)[] LegsFrom((int X, int Y) at) => legs.TryGetValue(at, out var known) ? known : legs[at] = [.. Legs(at)];

    IEnumerable<(Leg, float)> Legs((int X, int Y) at)
    {
        var start = new Vector2(at.X + 0.5f, at.Y);
        foreach (int way in (int[])[1, -1])
        {
            bool isSpring = map[at.X + 2 * way, at.Y] == '_';
            float touches = at.X + 0.5f + 1.1f * way;
            if (CanStand(at.X + way, at.Y)) yield return (new Leg(at, (at.X + way, at.Y), way, 0, 0), StepSeconds);
            for (int far = 1; far <= FurthestFling; far++)
            {
                if (isSpring && Land(new Vector2(touches, at.Y), Flight.Fling, way, far) is var (flung, late))
                    yield return (new Leg(at, flung, way, far, Flight.Fling) { Start = touches }, late + Effort);
                if (far <= Furthest && Land(start, Flight.Jump, way, far) is var (place, seconds) && place != at)
                    yield return (new Leg(at, place, way, far, Flight.Jump), seconds + Effort + Further * far + (IsEdge(place) ? OnEdge : 0));
            }
            if (!isSpring && !CanStand(at.X + way, at.Y) && Land(start, 0, way, 1.5f) is var (below, time) && below != at)
                yield return (new Leg(at, below, way, 1.5f, 0), time + Effort);
        }
    }

    bool IsEdge((int X, int Y) at) => !CanStand(at.X - 1, at.Y) || !CanStand(at.X + 1, at.Y);

    ((int X, int Y) Place, float Seconds)? Land(Vector2 start, float up, int way, float far)
    {
        if (flight.From(start, up, way, far) is not var (place, seconds)) return null;
        var cell = ((int)MathF.Floor(place.X), (int)place.Y);
        return CanStand(cell.Item1, cell.Item2) ? (cell, seconds) : null;       // not with one foot on the edge
    }
}
