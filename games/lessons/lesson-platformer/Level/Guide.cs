using Engine.Physics;
using Gameplay;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Knows the next step through a stretch: first to its lever, if it has one, then to the next stretch. For the fair player, and for who has
/// only a mouse: a jump that is tapped alone leads there.
/// </summary>
sealed class Guide(Journey journey)
{
    /// <summary>So far before the best place a jump may begin, and so near its goal it may end.</summary>
    const float Near = 4, There = 0.9f, StandsAfterwards = 0.35f;

    /// <summary>So far behind him may be what leads up where he runs into a wall.</summary>
    const float Behind = 12;

    /// <summary>So long an arrow may be held in the air.</summary>
    static readonly float[] ways = [.. Enumerable.Range(1, 30).Select(i => i * 0.25f)];

    readonly Dangers dangers = new();
    readonly FloatingPlataform[] boards = [.. Scenes.FindAll<FloatingPlataform>()];

    Plan? plan;

    LevelMap Map => journey.Course.Map;

    /// <summary>As the doors and boards are now.</summary>
    public Flight FlightFrom(Vector2 at) => new(Map, Shut(at).Contains, boards);

    public Leg? Next(Vector2 at) => Way(at).First;

    /// <summary>Once in a frame, by who asks whether something is safe: it has to be seen where things go.</summary>
    public void Watch(Vector2 kiro) => dangers.Watch(kiro);

    /// <summary>
    /// Over or onto what comes next on that side, or over something that comes from there. Who stands too far off comes near; who has nothing
    /// to jump for comes down where he was.
    /// </summary>
    public Crossing Leap(Collider kiro, float side)
    {
        Vector2 start = FootOf(kiro);
        double since = Time.Now;
        float? way = null;
        Watch(start);
        return Crossing.Until(() =>
        {
            if (Time.Now == since) return false;                      // only from one frame to the next it is seen where things go
            if (way is null) Watch(FootOf(kiro));
            way ??= HowFar(start, (int)side);
            return (FootOf(kiro).X - start.X) * side >= way;
        });
    }

    /// <summary>To which side a jump from here leads on, whichever way he looks; the same side if it leads nowhere.</summary>
    public float Turned(Collider kiro, float side)
    {
        ThinkAhead(kiro);
        return plan is { Side: not 0 } ? plan.Side : side;
    }

    /// <summary>Finds out where a jump leads while he stands: that takes too long for the frame in which the button is pressed.</summary>
    public void ThinkAhead(Collider kiro)
    {
        const float Same = 0.3f, BoardNear = 9, Fresh = 1;
        Vector2 at = FootOf(kiro);
        bool isFresh = plan is not null && (Time.Now - plan.Since < Fresh || !boards.Any(it => MathF.Abs(it.Object.X - at.X) < BoardNear));
        if (!isFresh || Vector2.Distance(plan!.From, at) > Same) plan = Think(at);
    }

    /// <summary>A jump from here leads up, or to where one does, also where a wall is in the way.</summary>
    public bool LeadsUp(Collider kiro) => plan is { Side: not 0, IsUp: true } && Vector2.Distance(plan.From, FootOf(kiro)) < 1;

    static Vector2 FootOf(Collider kiro) => new(kiro.Bounds.Middle.X, kiro.Bounds.Least.Y);

    /// <summary>What a jump from a place is for.</summary>
    /// <param name="Side">0 if there is nothing near.</param>
    /// <param name="Flights">So long the arrow may be held; none if he has to come near first.</param>
    sealed record Plan(Vector2 From, double Since, int Side, float[] Flights, float ToStart, bool IsUp);

    Plan Think(Vector2 at)
    {
        var none = new Plan(at, Time.Now, 0, [], 0, false);
        if (Way(at).Jump is not Leg jump || MathF.Abs(jump.From.Y - at.Y) > 1.5f || jump.From.X + 0.5f - at.X is not (> -Behind and < Near and float off)) return none;
        bool isUp = jump.To.Y > jump.From.Y + 1;
        Flight flight = FlightFrom(at);
        float[] all = Reaching(_ => true), firm = Reaching(place => flight.HasRoom(place, jump.Way));
        if (firm.Length > 0) all = firm;
        return all.Length > 0 ? none with { Side = jump.Way, Flights = all, IsUp = isUp } : none with { Side = off < 0 ? -1 : 1, ToStart = MathF.Abs(off), IsUp = isUp };

        float[] Reaching(Func<Vector2, bool> isGood) =>
            [.. ways.Where(far => flight.From(at, Flight.Jump, jump.Way, far) is var (place, _) && IsAt(place, jump.To) && isGood(place))];
    }

    /// <summary>So long he has to fly to that side.</summary>
    float HowFar(Vector2 at, int side)
    {
        Flight flight = FlightFrom(at);
        if (plan is { Flights: { Length: > 0 } all } && plan.Side == side)
            return all.OrderBy(far => IsSafe(flight, at, Flight.Jump, side, far) ? 0 : 1).ThenBy(far => MathF.Abs(far - all[all.Length / 2])).First();
        if (plan is { ToStart: > 0 } && plan.Side == side) return plan.ToStart;
        return IsSafe(flight, at, 0, side, Near) ? 0 : ways.LastOrDefault(far => EndsWell(far) && IsSafe(flight, at, Flight.Jump, side, far));

        bool EndsWell(float far) => flight.From(at, Flight.Jump, side, far) is var (place, _) && flight.HasRoom(place, side);
    }

    /// <summary>A board may be higher or lower by then.</summary>
    static bool IsAt(Vector2 place, (int X, int Y) goal) => MathF.Abs(place.X - goal.X - 0.5f) < There && MathF.Abs(place.Y - goal.Y) < 2;

    /// <summary>Neither the way nor a moment after it meets anything, and it doesn't end in the water.</summary>
    public bool IsSafe(Flight flight, Vector2 at, float up, int way, float far)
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
                (last, hasLanded) = (place, stands);
                if (dangers.Hit(place, time += Flight.Step)) return false;
            }
            if (!hasLanded) return false;
        }
        for (float after = 0; after < StandsAfterwards; after += 2 * Flight.Step)
            if (dangers.Hit(last, time + after)) return false;
        return true;
    }

    (Leg? First, Leg? Jump) Way(Vector2 at)
    {
        Part part = journey.PartAt(at.X);
        float end = EndOf(part);
        SceneObject? lever = LeverOf(part, end);
        var finder = new WayFinder(Map, new Flight(Map, Shut(at).Contains));
        var from = (X: (int)MathF.Floor(at.X), Y: (int)MathF.Round(at.Y));
        foreach (var (side, down) in new[] { (0, 0), (1, 0), (-1, 0), (0, 1), (0, -1), (0, 2) })          // on an edge, or on a board that has moved
            if (finder.CanStand(from.X + side, from.Y - down))
            {
                from = (from.X + side, from.Y - down);
                break;
            }
        return finder.Way(from, it => lever is null ? it.X >= end : it.X == (int)lever.X && it.Y == (int)lever.Y);
    }

    /// <summary>The lever of a stretch, as long as nobody has pulled it.</summary>
    static SceneObject? LeverOf(Part part, float end) => Scenes.FindAll<WhenTouched>().Select(it => it.Object)
        .FirstOrDefault(it => it.Name == "Lever" && it.X > part.From && it.X < end && !it.Find<Image>()!.Flip);

    float EndOf(Part part) => journey.Course.Parts.FirstOrDefault(it => it.From > part.From)?.From + 1 ?? Map.Width - 2;

    /// <summary>The columns of a shut door.</summary>
    int[] Shut(Vector2 at)
    {
        Part part = journey.PartAt(at.X);
        return LeverOf(part, EndOf(part)) is null ? [] : [Map.Signs.First(it => it.Sign == 'D' && it.X > part.From).X];
    }
}
