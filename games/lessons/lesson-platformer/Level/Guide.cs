using Engine.Physics;
using Gameplay;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Knows the next step through a stretch: first to its lever, if it has one, then to the next stretch. For the fair player, for the helping
/// hand, and for who has only a mouse: a jump that is tapped alone leads there, and at the right moment.
/// </summary>
sealed class Guide(Journey journey)
{
    /// <summary>So far before the best place a jump may begin, and so near its goal it may end.</summary>
    const float Near = 4, There = 0.9f, StandsAfterwards = 0.35f;

    /// <summary>So much later he may be off the ground.</summary>
    const float Late = 0.07f;

    /// <summary>So far behind him may be what leads up where he runs into a wall.</summary>
    const float Behind = 12;

    /// <summary>So long an arrow may be held in the air.</summary>
    static readonly float[] ways = [.. Enumerable.Range(1, 30).Select(i => i * 0.25f)];

    readonly Dangers dangers = new();
    readonly FloatingPlataform[] boards = [.. Scenes.FindAll<FloatingPlataform>(hiddenToo: true)];
    readonly SceneObject[] levers = [.. Scenes.FindAll<WhenTouched>(hiddenToo: true).Select(it => it.Object).Where(it => it.Name == "Lever")];

    Stage? stage;
    Plan? plan;
    float chosen;
    double chosenAt = -1;

    LevelMap Map => journey.Course.Map;

    /// <summary>As the doors and boards are now.</summary>
    public Flight FlightFrom(Vector2 at) => new(Map, StageAt(at).Shut.Contains, boards);

    public Leg? Next(Vector2 at) => Way(at).First;

    /// <summary>Before asking whether something is safe.</summary>
    public void Watch(Vector2 kiro) => dangers.Watch(kiro);

    /// <summary>
    /// Over or onto what comes next on that side, or over something that comes from there. Who stands too far off comes near; who has nothing
    /// to jump for comes down where he was.
    /// </summary>
    public Crossing Leap(Collider kiro, float side)
    {
        Vector2 start = FootOf(kiro);
        if (chosenAt != Time.Now) IsFree(kiro, side);
        float way = chosen;
        return Crossing.Until(() => (FootOf(kiro).X - start.X) * side >= way);
    }

    /// <summary>To which side a jump from here leads on, whichever way he looks; the same side if it leads nowhere.</summary>
    public float Turned(Collider kiro, float side)
    {
        ThinkAhead(kiro);
        return plan is { Side: not 0 } ? plan.Side : side;
    }

    /// <summary>Whether a jump to that side meets nothing now, and ends where it leads on; it is remembered how far it goes.</summary>
    public bool IsFree(Collider kiro, float side)
    {
        Vector2 at = FootOf(kiro);
        Watch(at);
        if (boards.Any(it => MathF.Abs(it.Object.X - at.X) < BoardNear)) plan = Think(at);
        else ThinkAhead(kiro);
        float? far = HowFar(at, (int)side);
        (chosen, chosenAt) = (far ?? plan?.Usual(side) ?? 0, Time.Now);
        return far is not null;
    }

    /// <summary>The way of the last jump that was asked for leads back along the ground, so far.</summary>
    public float RunsBack => plan is { IsRun: true } ? plan.ToStart : 0;

    /// <summary>Finds out where a jump leads while he stands: that takes too long for the frame in which the button is pressed.</summary>
    public void ThinkAhead(Collider kiro)
    {
        const float Same = 0.3f, Fresh = 1;
        Vector2 at = FootOf(kiro);
        bool isFresh = plan is not null && (Time.Now - plan.Since < Fresh || !boards.Any(it => MathF.Abs(it.Object.X - at.X) < BoardNear));
        if (!isFresh || Vector2.Distance(plan!.From, at) > Same) plan = Think(at);
    }

    /// <summary>Goes on exploring the stretch, a little in each frame.</summary>
    public void Explore(Vector2 at) => StageAt(at).Explore();

    /// <summary>
    /// The way doesn't go on along the ground there: it leads up from here, or back to a lever. Not asked before the stretch is explored.
    /// </summary>
    public bool LeadsElsewhere(Vector2 at, int side)
    {
        const float Close = 0.1f;
        Stage here = StageAt(at);
        if (!here.IsExplored || Way(at).First is not Leg next || MathF.Abs(next.From.Y - at.Y) > 0.5f) return false;
        bool isHigh = at.Y > Course.Ground + 0.5f;
        if (next.Up == Flight.Jump && (next.To.Y > next.From.Y || next.Way != side)) return (at.X - next.Start) * side >= -Close && (side > 0 || isHigh);
        return side > 0 && next.Up == 0 && next.Way < 0 && (isHigh || here.Shut.Length > 0);
    }

    /// <summary>Whoever runs on there for a moment meets something.</summary>
    public bool MeetsSomething(Vector2 at, int side)
    {
        const float Soon = 0.35f, Speed = 7.5f;
        Watch(at);
        for (float time = 0; time <= Soon; time += 0.05f)
            if (dangers.Hit(at + new Vector2(side * Speed * time, 0), time)) return true;
        return false;
    }

    /// <summary>In the air: whoever flies on falls into the water, and whoever doesn't comes down on the ground.</summary>
    public bool FliesTooFar(Vector2 at, float up, int side)
    {
        const float Next = 0.3f, Step = 0.5f, Furthest = 8;
        Flight flight = FlightFrom(at);
        if (!Lands(0)) return false;
        for (float far = Next; far < Furthest; far += Step)
            if (Lands(far)) return false;
        return true;

        bool Lands(float far) => flight.From(at, up, side, far) is var (place, _) && flight.IsFirm(place) && !IsAmongPrickles(place);
    }

    /// <summary>Where what flings him up leads to, and how far.</summary>
    public (int Way, float Far)? Flung(Vector2 at)
    {
        const int Beside = 2;
        int y = (int)MathF.Round(at.Y);
        for (int x = (int)MathF.Floor(at.X) - Beside; x <= at.X + Beside; x++)
        {
            if (Map[x, y] != '_') continue;
            Flight flight = FlightFrom(at);
            foreach (int from in (int[])[x - Beside, x + Beside])
                if (Way(new(from + 0.5f, y)).First is { Up: Flight.Fling } leg) return Exactly(leg);

            (int, float)? Exactly(Leg leg)
            {
                float[] all = [.. ways.Select(far => far * 1.5f).Where(far => flight.From(at, Flight.Fling, leg.Way, far) is var (place, _) && IsAt(place, leg.To))];
                return all.Length > 0 ? (leg.Way, all[all.Length / 2]) : (leg.Way, leg.Far);
            }
        }
        return null;
    }

    /// <summary>A jump from here leads up, or to where one does, also where a wall is in the way.</summary>
    public bool LeadsUp(Collider kiro) => plan is { Side: not 0, IsUp: true } && Vector2.Distance(plan.From, FootOf(kiro)) < 1 && !LeadsBack(kiro);

    /// <summary>Here is the place to jump from.</summary>
    public bool JumpsHere(Collider kiro)
    {
        const float Close = 0.6f;
        Vector2 at = FootOf(kiro);
        return StageAt(at).IsExplored && Way(at).First is { Up: Flight.Jump } jump && MathF.Abs(jump.Start - at.X) < Close;
    }

    /// <summary>One gets on by running back.</summary>
    public bool LeadsBack(Collider kiro) => FootOf(kiro) is var at && StageAt(at).IsExplored && Way(at).First is { Up: 0, Way: -1 };

    const float BoardNear = 9;

    static Vector2 FootOf(Collider kiro) => new(kiro.Bounds.Middle.X, kiro.Bounds.Least.Y);

    /// <summary>What a jump from a place is for.</summary>
    /// <param name="Side">0 if there is nothing near.</param>
    /// <param name="Flights">So long the arrow may be held; none if he has to come near first.</param>
    /// <param name="Waits">He is there, but what he jumps onto isn't yet.</param>
    sealed record Plan(Vector2 From, double Since, int Side, float[] Flights, float ToStart, bool IsUp, bool Waits = false, bool IsRun = false, (int X, int Y) Goal = default)
    {
        public float Usual(float side) => Side != side ? 0 : Flights.Length > 0 ? Flights[Flights.Length / 2] : ToStart;
    }

    Plan Think(Vector2 at)
    {
        var none = new Plan(at, Time.Now, 0, [], 0, false);
        var (first, next) = Way(at);
        if (first is { Up: 0, Way: -1 } && (next is null || at.X - next.Value.Start > Near)) return none with { Side = -1, ToStart = Near, IsRun = true };
        if (next is not Leg jump || MathF.Abs(jump.From.Y - at.Y) > 1.5f || jump.From.X + 0.5f - at.X is not (> -Behind and < Near and float off)) return none;
        bool isUp = jump.To.Y > jump.From.Y + 1;
        Flight flight = FlightFrom(at);
        float[] all = [.. ways.Where(far => flight.From(at, Flight.Jump, jump.Way, far) is var (place, _) && IsAt(place, jump.To) && flight.IsFirm(place))];
        if (all.Length > 0) return none with { Side = jump.Way, Flights = all, IsUp = isUp, Goal = jump.To };
        const float Here = 0.6f;
        return MathF.Abs(off) < Here ? none with { Side = jump.Way, ToStart = jump.Far, IsUp = isUp, Waits = true } : none with { Side = off < 0 ? -1 : 1, ToStart = MathF.Abs(off), IsUp = isUp };
    }

    /// <summary>So long he has to fly to that side; nothing if he had better wait.</summary>
    float? HowFar(Vector2 at, int side)
    {
        Flight flight = FlightFrom(at);
        bool IsGood(float far) => IsSafe(flight, at, Flight.Jump, side, far, rests: 0);
        bool LeadsOn(float far) => flight.From(at, Flight.Jump, side, far) is var (place, _) && (place.X - plan.Goal.X - 0.5f) * side > -There && place.Y > plan.Goal.Y - 0.5f;
        if (plan is { Flights: { Length: > 0 } all } && plan.Side == side)
            return all.Where(IsGood).OrderBy(far => MathF.Abs(far - all[all.Length / 2])).Concat(ways.Where(far => IsGood(far) && LeadsOn(far))).Select(far => (float?)far).FirstOrDefault();
        if (plan is { Waits: true }) return null;
        if (plan is { ToStart: > 0 } && plan.Side == side) return IsGood(plan.ToStart) ? plan.ToStart : null;
        if (!dangers.IsAhead(at, side) && !HasPricklesAhead(at, side)) return IsGood(0) ? 0 : null;
        const float Past = 3;                                         // a hop on the spot would meet the same thing again
        return ways.Where(far => far >= Past && IsGood(far)).Select(far => (float?)far).LastOrDefault();
    }

    /// <summary>A board may be higher or lower by then.</summary>
    static bool IsAt(Vector2 place, (int X, int Y) goal) => MathF.Abs(place.X - goal.X - 0.5f) < There && MathF.Abs(place.Y - goal.Y) < 2;

    /// <summary>Neither the way nor a moment after it meets anything, and it doesn't end in the water.</summary>
    /// <param name="rests">Seconds after it. Who has only a mouse is left alone on the ground.</param>
    public bool IsSafe(Flight flight, Vector2 at, float up, int way, float far, float rests = StandsAfterwards)
    {
        float time = 0;
        Vector2 last = at;
        if (up == 0 && far > 0)
            for (float gone = 0; gone < far; gone += 7.5f * Flight.Step, time += Flight.Step)
            {
                last = at + new Vector2(way * gone, 0);
                if (dangers.Hit(last, time)) return false;
            }
        else if (up > 0)
        {
            bool hasLanded = false;
            foreach (var (place, stands) in flight.Path(at, up, way, far))
            {
                bool falls = place.Y < last.Y;
                (last, hasLanded) = (place, stands);
                time += Flight.Step;
                if ((falls && IsAmongPrickles(place)) || dangers.Hit(place, time) || dangers.Hit(place, time + Late)) return false;
            }
            if (!hasLanded || !flight.IsFirm(last)) return false;
        }
        for (float after = 0; after < rests; after += 2 * Flight.Step)
            if (dangers.Hit(last, time + after)) return false;
        return true;
    }

    bool HasPricklesAhead(Vector2 at, int side)
    {
        for (int far = 0; far <= Near; far++)
            if (Map[(int)MathF.Floor(at.X) + side * far, (int)MathF.Round(at.Y)] == '&') return true;
        return false;
    }

    bool IsAmongPrickles(Vector2 soles)
    {
        const float High = 0.6f, Half = 0.5f;
        int y = (int)MathF.Floor(soles.Y);
        return soles.Y - y < High && (Map[(int)MathF.Floor(soles.X - Half), y] == '&' || Map[(int)MathF.Floor(soles.X + Half), y] == '&');
    }

    (Leg? First, Leg? Jump) Way(Vector2 at) => StageAt(at).Way(at);

    /// <summary>A stretch with its door as it is now.</summary>
    Stage StageAt(Vector2 at)
    {
        Part part = journey.PartAt(at.X);
        float end = journey.Course.Parts.FirstOrDefault(it => it.From > part.From)?.From + 1 ?? Map.Width - 2;
        SceneObject? lever = levers.FirstOrDefault(it => it.X > part.From && it.X < end && !it.Find<Image>()!.Flip);
        if (stage is null || stage.Part != part || stage.Lever != lever) stage = new Stage(Map, part, end, lever);
        return stage;
    }

    /// <summary>Remembers all ways through it.</summary>
    sealed class Stage
    {
        const int Before = 2, AtOnce = 2;

        readonly LevelMap map;
        readonly float end;
        readonly WayFinder finder;
        readonly Queue<(int X, int Y)> unknown;
        readonly Dictionary<(int X, int Y), (Leg?, Leg?)> found = [];

        public Stage(LevelMap map, Part part, float end, SceneObject? lever)
        {
            (this.map, Part, this.end, Lever) = (map, part, end, lever);
            Shut = lever is null ? [] : [map.Signs.First(it => it.Sign == 'D' && it.X > part.From).X];
            finder = new WayFinder(map, new Flight(map, Shut.Contains));
            unknown = new(from x in Enumerable.Range(part.From - Before, (int)end - part.From + 2 * Before)
                          from y in Enumerable.Range(Course.Ground, map.Height - Course.Ground)
                          where finder.CanStand(x, y)
                          select (x, y));
        }

        public Part Part { get; }

        /// <summary>As long as nobody has pulled it.</summary>
        public SceneObject? Lever { get; }

        /// <summary>The columns of a shut door.</summary>
        public int[] Shut { get; }

        public bool IsExplored => unknown.Count == 0;

        public void Explore()
        {
            for (int i = 0; i < AtOnce && unknown.TryDequeue(out var at); i++) finder.Explore(at.X, at.Y);
        }

        public (Leg? First, Leg? Jump) Way(Vector2 at)
        {
            var from = (X: (int)MathF.Floor(at.X), Y: (int)MathF.Round(at.Y));
            foreach (var (side, down) in new[] { (0, 0), (1, 0), (-1, 0), (0, 1), (0, -1), (0, 2) })          // on an edge, or on a board that has moved
                if (finder.CanStand(from.X + side, from.Y - down))
                {
                    from = (from.X + side, from.Y - down);
                    break;
                }
            if (!found.TryGetValue(from, out var way))
                found[from] = way = finder.Way(from, it => Lever is null ? it.X >= end : it.X == (int)Lever.X && it.Y == (int)Lever.Y);
            return way;
        }
    }
}
