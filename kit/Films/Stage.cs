namespace Kelmo.Films;

/// <summary>One scene of a film with all who play in it. Those who come later wait behind the curtain.</summary>
public sealed class Stage : Component
{
    /// <summary>Where feet stand, over the page with the words.</summary>
    public const float Ground = -190;

    /// <summary>A person is 200 high in the art kit, and 260 here.</summary>
    public const float Scale = 1.3f;

    internal const float Far = 470, Side = 290, Near = 140, Sky = 190;

    /// <summary>Every scenery is shown so much higher, since the page covers its foot.</summary>
    public const float Raised = 108;

    const float HalfWidth = 640, TravelSeconds = 7;

    const float BetweenPeople = 105, BetweenRows = 90, Uneven = 15, Tall = 260, BehindOthers = 8, BehindPeople = 45;

    const int InARow = 6, Layer = 1000, InLine = 4;

    static readonly IReadOnlySet<string> inTheSky = new HashSet<string>
    {
        "sun", "sunwithrays", "moon", "star", "guidingstar", "cloud", "raincloud", "thundercloud", "lightning", "rainbow", "sparkle",
    };

    readonly FilmScene scene;
    readonly bool isLine;
    readonly Dictionary<string, List<FilmActor>> actors = [];
    readonly Dictionary<FilmPart, List<FilmActor>> cast = [];
    readonly Func<bool> isSpoken;

    Stage(FilmScene scene, Func<bool> isSpoken, bool isLine = false)
    {
        this.scene = scene;
        this.isSpoken = isSpoken;
        this.isLine = isLine;
    }

    /// <summary>
    /// Players without scenery, for the middle of a game: <code>new SceneObject("Gate", foot, scale) { Stage.Of(moments) }</code> Their feet are at 0.
    /// </summary>
    /// <param name="isLine">All stand on one line, as in a level that is seen from the side; "back" and "front" only say who covers whom.</param>
    public static SceneObject Of(IReadOnlyList<FilmMoment> moments, bool isLine)
    {
        var stage = new Stage(new FilmScene(new Picture(_ => { }, default), Daylight.Noon, new FilmView(1, 0, 0), moments), () => false, isLine);
        var place = new SceneObject("Stage", at: (0, -Ground)) { stage };
        stage.HireAll(place);
        return place;
    }

    public static SceneObject Build(FilmScene scene, Func<bool> isSpoken)
    {
        var stage = new Stage(scene, isSpoken);
        var place = new SceneObject("Stage", at: stage.View(scene.View.From), scale: scene.View.Zoom, active: false)
        {
            stage, new SceneObject("Place", at: (0, Raised), order: -5000) { new Image(scene.Land) },
        };
        stage.HireAll(place);
        return place;
    }

    void HireAll(SceneObject place)
    {
        foreach (FilmMoment moment in scene.Moments)
        {
            FilmPart[] free = [.. moment.Parts.Where(part => !actors.ContainsKey(part.Name) && !part.Acts.Any(act => act.Places))];
            foreach (FilmPart part in moment.Parts)
            {
                bool isNew = !actors.ContainsKey(part.Role) || (part.IsAnother && part.Acts.Any(act => act.Places));
                if (isNew) place.Add(Hire(part, Array.IndexOf(free, part), free.Length));
                else cast[part] = actors[part.Role];
            }
        }
    }

    /// <summary>Lets everybody do what the moment tells.</summary>
    /// <returns>They are over when all have done it.</returns>
    public Routine[] Play(FilmMoment moment)
    {
        if (moment == scene.Moments[0] && scene.View.To != scene.View.From) Object.SlideTo(View(scene.View.To), TravelSeconds, Ease.InOutSine);
        foreach (FilmPart part in moment.Parts) actors[part.Role] = cast[part];             // not those who only come later
        return [.. from part in moment.Parts from actor in cast[part] select Begin(actor, part)];
    }

    /// <summary>A place on the stage, whoever carries the object.</summary>
    internal Vector2 PlaceOf(SceneObject it) => Object.ToOwn(it.WorldPosition);

    /// <summary>
    /// Where the stage lies when the picture looks at so many units from its middle. Feet stay where they are, and the scenery fills
    /// the picture.
    /// </summary>
    Vector2 View(float x)
    {
        float most = HalfWidth * (scene.View.Zoom - 1);
        return new Vector2(Math.Clamp(-x * scene.View.Zoom, -most, most), Ground * (1 - scene.View.Zoom));
    }

    public void Hurry()
    {
        foreach (FilmActor actor in cast.Values.SelectMany(all => all)) actor.Hurry();
    }

    /// <summary>The view is where it gets to in the scene.</summary>
    public void Arrive()
    {
        Object.StopTweens();
        Object.Position = View(scene.View.To);
    }

    /// <summary>What glittered all over the scene has been seen: now somebody talks.</summary>
    public void EndSparkling()
    {
        const float Seconds = 0.6f;
        foreach (FilmActor actor in cast.Values.SelectMany(all => all))
            if (actor.Look is Particles) actor.Object.FadeTo(0, Seconds);
    }

    /// <param name="name">"sheep" is the first one, "anothersheep" the last one who has come by then.</param>
    public FilmActor Find(string name) =>
        actors.TryGetValue(name, out List<FilmActor>? all) ? all[^1] : throw new FormatException($"there is no \"{name}\" in this scene");

    /// <summary>Where somebody so wide isn't seen any more.</summary>
    /// <param name="side">Without one, the nearer one.</param>
    internal Vector2 Outside(string side, Vector2 from, float width)
    {
        const float Left = -860, Right = 860, High = 560;
        Area seen = isLine
            ? new(Object.ToOwn(Camera.Area.Least) - new Vector2(width), Object.ToOwn(Camera.Area.Most) + new Vector2(width))
            : new(new(Left, 0), new(Right, High));
        return side switch
        {
            "sky" => new(from.X, seen.Most.Y),
            "left" => new(seen.Least.X, from.Y),
            "right" => new(seen.Most.X, from.Y),
            _ => new(from.X < seen.Middle.X ? seen.Least.X : seen.Most.X, from.Y),
        };
    }

    /// <summary>How much higher something small has to lie in front, so that the page with the words hides none of it.</summary>
    /// <param name="below">So far it reaches below its own place.</param>
    internal float OverPage(float ground, float below)
    {
        const float PageTop = -242, Small = 110;
        float seen = Ground + (PageTop - Ground) / scene.View.Zoom;
        return isLine || below <= 0 || below > Small ? 0 : MathF.Max(0, seen - (ground - below));
    }

    internal float GroundAt(int depth) => isLine ? Ground : Ground + (depth < 0 ? 50 : depth > 0 ? -30 : 0);

    /// <summary>Who stands lower is in front. Who is in the air can be in front of those below.</summary>
    /// <param name="depth">-1 further back, 1 in front.</param>
    internal int OrderAt(float y, int depth, bool isHigh) => isLine ? depth * InLine : (int)(400 - y) + (isHigh ? depth * Layer : 0);

    internal static Visual Look(object role, Gesture[] gestures, Func<bool>? talks = null) => role switch
    {
        Figure figure => new FigureView(figure) { Also = gestures, TalksWhile = talks },
        Animal animal => new AnimalView(animal),
        Picture picture => new Image(picture),
        Visual ready => ready,
        _ => throw new NotSupportedException(role.GetType().Name),
    };

    Routine Begin(FilmActor actor, FilmPart part)
    {
        bool isNew = !actor.Object.IsActive;
        actor.Object.Active = true;
        return actor.Run(actor.Play(part.Acts, isNew));
    }

    IEnumerable<SceneObject> Hire(FilmPart part, int number, int count)
    {
        Act[] all = [.. scene.Moments.SelectMany(moment => moment.Parts).Where(other => other.Name == part.Name).SelectMany(other => other.Acts)];
        Gesture[] gestures = [.. all.SelectMany(act => act.Shows).Distinct()];
        FilmSpot? at = part.Acts.Select(act => act.Starts).FirstOrDefault(spot => spot is not null);
        float size = part.Acts.Select(act => act.Size).FirstOrDefault(it => it > 0) is > 0 and float told ? told : 1;
        float spread = count > 1 && number >= 0 ? (number / (count - 1f) - 0.5f) * 2 * (count > 3 ? 430 : 300) : 0;
        Vector2 start = at is { Beside: null }
            ? new(at.X ?? 0, at.Y ?? GroundAt(at.Depth))
            : new(spread, inTheSky.Contains(part.Name) ? Sky : Effects.PlaceOf(part.Name)?.Y ?? Ground);
        var hired = new List<FilmActor>();
        for (int i = 0; i < part.Count; i++)
        {
            FilmActor? actor = null;
            Visual look = Look(Wardrobe.Role(part.Name, i), gestures, all.Any(act => act.Talks) ? () => actor!.Talks && isSpoken() : null);
            int row = i / InARow, inRow = Math.Min(InARow, part.Count - row * InARow);
            float back = part.Name is Effects.LightName or Effects.GreatLightName ? BehindPeople : part.Count > 1 ? BehindOthers : 0;
            float between = row % 2 / 2f;                             // who stands behind looks between two heads
            if (row > 0 && Wardrobe.Role(part.Name, i) is Figure { Size: < 1 } small) back += (1 - small.Size) * Tall;      // however small he is
            var apart = new Vector2((i % InARow - (inRow - 1) / 2f + between) * BetweenPeople * size, isLine ? 0 : back + row * BetweenRows + i % 2 * Uneven);
            hired.Add(actor = new FilmActor(this, look, start, apart));
        }
        actors[part.Role] = cast[part] = hired;
        float seen = Scale * size * (at?.Depth < 0 ? 0.82f : 1);
        return [.. hired.Select(actor => new SceneObject(part.Name, at: start, seen, active: false) { actor.Look, actor })];
    }
}
