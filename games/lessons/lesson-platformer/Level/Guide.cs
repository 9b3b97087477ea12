using Gameplay;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Knows the way through a stretch: first to its lever, if it has one, then to the next stretch. The fair player, the helping hand and who has
/// only a mouse ask the same one, <see cref="Journey.Guide"/>.
/// </summary>
sealed class Guide(Journey journey)
{
    /// <summary>So far before the place where a jump begins it may be meant, and so far behind it: who runs into a wall looks for what leads up.</summary>
    const float Before = 4, Behind = 12;

    readonly FloatingPlataform[] boards = [.. Scenes.FindAll<FloatingPlataform>(hiddenToo: true)];
    readonly SceneObject[] levers = [.. Scenes.FindAll<WhenTouched>(hiddenToo: true).Select(it => it.Object).Where(it => it.Name == "Lever")];

    Stage? stage;

    LevelMap Map => journey.Course.Map;

    /// <summary>As the doors and boards are now.</summary>
    public Flight FlightFrom(Vector2 at) => new(Map, StageAt(at).Shut.Contains, boards);

    public Leg? Next(Vector2 at) => StageAt(at).Way(at).First;

    /// <summary>The next jump, if it begins on the same height and not far away.</summary>
    public Leg? NextJump(Vector2 at) =>
        StageAt(at).Way(at).Jump is Leg jump && MathF.Abs(jump.From.Y - at.Y) <= 1.5f && jump.Start - at.X is > -Behind and < Before ? jump : null;

    /// <summary>Goes on exploring the stretch, a little in each frame.</summary>
    public void Explore(Vector2 at) => StageAt(at).Explore();

    /// <summary>One gets on by running back.</summary>
    public bool LeadsBack(Vector2 at) => Known(at) is { Up: 0, Way: -1 };

    /// <summary>A jump leads up, from here or from near here, also where a wall is in the way.</summary>
    public bool LeadsUp(Vector2 at) => Known(at) is not null and not { Up: 0, Way: -1 } && NextJump(at) is Leg jump && jump.To.Y > jump.From.Y + 1;

    /// <summary>Here is the place to jump from.</summary>
    public bool JumpsHere(Vector2 at)
    {
        const float Close = 0.6f;
        return Known(at) is { Up: Flight.Jump } jump && MathF.Abs(jump.Start - at.X) < Close;
    }

    /// <summary>The way doesn't go on along the ground there: it leads up from here, or back to a lever.</summary>
    public bool LeadsElsewhere(Vector2 at, int side)
    {
        if (Known(at) is not Leg next || MathF.Abs(next.From.Y - at.Y) > 0.5f) return false;
        bool isHigh = at.Y > Course.Ground + 0.5f;
        if (next.Up == Flight.Jump && (next.To.Y > next.From.Y || next.Way != side)) return (at.X - next.Start) * side >= 0 && (side > 0 || isHigh);
        return side > 0 && next.Up == 0 && next.Way < 0 && (isHigh || StageAt(at).Shut.Length > 0);
    }

    /// <summary>The next step as soon as the stretch is explored: before, somebody would have to wait for it.</summary>
    Leg? Known(Vector2 at) => StageAt(at).IsExplored ? Next(at) : null;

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

        readonly float end;
        readonly WayFinder finder;
        readonly Queue<(int X, int Y)> unknown;
        readonly Dictionary<(int X, int Y), (Leg?, Leg?)> found = [];

        public Stage(LevelMap map, Part part, float end, SceneObject? lever)
        {
            (Part, this.end, Lever) = (part, end, lever);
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

        /// <summary>The next step from there, and the next jump.</summary>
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
