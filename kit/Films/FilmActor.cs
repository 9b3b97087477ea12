namespace Kelmo.Films;

/// <summary>A person, an animal or a thing that plays in a film, and everything it can be told to do.</summary>
/// <param name="start">Where it is at first.</param>
/// <param name="apart">How it stands apart from others of its group.</param>
public sealed class FilmActor(Stage stage, Visual look, Vector2 start, Vector2 apart) : Component
{
    /// <summary>Nobody watches somebody walk for longer.</summary>
    const float LongestWay = 4.5f;

    const float GlideSpeed = 190, Reach = 125, JumpHeight = 120, Perch = 20;

    const float Arms = 78;                                            // so wide can be what somebody holds

    /// <summary>Both arms around something.</summary>
    public static readonly Gesture Carrying = Gesture.Carry with { EmptyHands = true };

    readonly FigureView? person = look as FigureView;
    Gesture? feeling;
    bool hurries, isAboard, isHigh, hasLeft;
    int depth;
    float raised;                                                     // so that the page doesn't hide its foot

    public Visual Look => look;

    /// <summary>The mouth moves while the narrator speaks.</summary>
    public bool Talks { get; set; }

    public bool FacesLeft
    {
        set
        {
            if (person is not null) person.FacesLeft = value;
            if (look is AnimalView animal) animal.FacesLeft = value;
            if (look is Image image) image.Flip = value;
        }
    }

    /// <summary>Does one thing after the other. The routine is over when the last one is.</summary>
    /// <param name="isNew">Nobody has seen it yet. Who appears or grows after a while isn't there before.</param>
    public IEnumerator<Wait> Play(IReadOnlyList<Act> acts, bool isNew)
    {
        hurries = false;
        if (isNew && acts.SkipWhile(act => act.IsSilent).FirstOrDefault() is { Brings: true }) Object.Alpha = 0;
        foreach (Act act in acts)
        {
            feeling = act.Feeling;
            Wait? wait = act.Do(this);
            if (wait is null) continue;
            Routine way = Run(Until(wait));
            if (!hurries) yield return Wait.Until(() => hurries || way.IsDone);
            if (hurries) (wait as Tween)?.Finish();
        }
    }

    /// <summary>Jumps to the end of everything that was begun: the child doesn't want to wait.</summary>
    public void Hurry() => hurries = true;

    /// <summary>Whoever is tapped hops, and goes on with what he was doing. Houses, ships and clouds of light stay where they are.</summary>
    public void LetTap()
    {
        const float Largest = 330, Height = 30, Seconds = 0.4f;
        if (look is Image image)
        {
            if (MathF.Max(image.Bounds.Width, image.Bounds.Height) > Largest) return;
            image.ByShape = true;
        }
        look.Touchable = true;
        Object.Add(new Tap(() => Object.Change(0, 1, Seconds, t => Object.Nudge = new Vector2(0, 4 * Height * t * (1 - t)))));
    }

    public void Stand(FilmSpot spot) => Put(Find(spot));

    public void Resize(float factor) => Object.Scale = new Vector2(Stage.Scale * factor);

    public Wait Do(Gesture gesture, float seconds)
    {
        Move(gesture);
        return Wait.Seconds(gesture.Loop ? seconds : gesture.Seconds);
    }

    public Wait Enter(string side, FilmSpot? goal, Gesture? gait)
    {
        Vector2 to = goal is null ? Place : Find(goal);
        Put(Edge(side, to));
        return Go(to, gait, null);
    }

    /// <summary>Whoever looks there later doesn't find him standing around.</summary>
    public Wait Leave(string side, Gesture? gait) => Go(Edge(side, Place), gait, null).Then(() => (Object.Alpha, hasLeft) = (0, true));

    /// <param name="flies">A bird that doesn't come down to the ground goes on beating its wings there, until it is told to stand.</param>
    public Wait Go(FilmSpot goal, Gesture? gait, float? seconds, bool flies = false)
    {
        Vector2 to = Find(goal);
        if (look is LivingView bird) bird.Hovers = flies && to.Y > Stage.Ground + Perch;
        return Go(to, gait, seconds);
    }

    public Wait Jump(FilmSpot goal)
    {
        Vector2 to = Find(goal);
        GetOff();
        Move(Gesture.Jump);
        Vector2 from = Place;
        return Object.Change(0, 1, 0.8f, Fly, Ease.Linear).Then(Land);

        void Fly(float way) => Object.Position = Vector2.Lerp(from, to, way) + new Vector2(0, JumpHeight * 4 * way * (1 - way));
    }

    public Wait Roll(FilmSpot goal)
    {
        Vector2 to = Find(goal);
        GetOff();
        Object.TurnTo(Object.Angle - (to.X - Place.X), 2);
        return Object.SlideTo(to, 2);
    }

    public Wait Drift(float height) =>
        Object.SlideTo(Object.Position + new Vector2(0, height), MathF.Max(1, MathF.Abs(height) / GlideSpeed), Ease.InOutSine);

    public Wait FallDown()
    {
        if (person is null) return Object.TurnTo(-86, 0.8f, Ease.InQuad);
        person.Do(Gesture.Lie);
        return Object.ShakePosition(6, 0.4f);
    }

    public Wait Fade(float from, float to)
    {
        Object.Alpha = from;
        return Object.FadeTo(to, 0.9f);
    }

    public Wait Grow(float from, float to)
    {
        Vector2 whole = Object.Scale;
        if (to > from) Object.Alpha = 1;
        Object.Scale = whole * from;
        return Object.ScaleTo(whole * to, 1.6f);
    }

    /// <summary>Gets into a boat or onto an animal, and goes with it from then on.</summary>
    /// <param name="x">From the foot of what carries it, as is <paramref name="y"/>; a good place if left out.</param>
    public void Board(string carrier, bool inside, float? x, float? y)
    {
        SceneObject below = stage.Find(carrier).Object;
        GetOff();
        Vector2 seat = new(x ?? 0, y ?? below.Get<FilmActor>().Seat(inside));
        Object.Position = stage.PlaceOf(below) + seat + apart;
        Object.MoveUnder(below);
        Object.Order = inside ? -1 : 1;                                // counted from what carries it
        isAboard = true;
    }

    public void Hold(string thing)
    {
        Drop();
        Visual held = Stage.Look(Wardrobe.Role(thing, 0), []);
        person?.Do(Carrying);
        float size = person is null ? 1 : MathF.Min(0.8f, Arms / MathF.Max(held.Bounds.Width, held.Bounds.Height));
        Hand.Add(new SceneObject("Held", at: (person is null ? 0 : -Arms / 2.4f, held.Bounds.MidY * size), scale: size, order: 1) { held });
    }

    public void Drop() => Hand.Child("Held")?.Destroy();

    /// <summary>Only what is seen rises and falls, so that a boat can bob and sail at once.</summary>
    public void Bob() => Object.Change(0, 9, 1.1f, height => Object.Nudge = new Vector2(0, height), Ease.InOutSine).Again(back: true);

    protected override void OnCreated()
    {
        Put(start + apart);
        if (look is not Image) FacesLeft = start.X > 60;              // toward the others
    }

    /// <summary>On the stage, also for who sits in a boat.</summary>
    Vector2 Place => stage.PlaceOf(Object);

    SceneObject Hand => person?.RightHand ?? Object;

    static IEnumerator<Wait> Until(Wait wait)
    {
        yield return wait;
    }

    Tween Go(Vector2 to, Gesture? gait, float? seconds)
    {
        ComeBack();
        GetOff();
        Vector2 way = to - Place;
        float inTime = seconds ?? Math.Clamp(way.Length() / ((gait?.Speed ?? GlideSpeed) * Stage.Scale), 0.4f, LongestWay);
        if (MathF.Abs(way.X) > 1 && look is not Image) FacesLeft = way.X < 0;
        if (person is null || gait is null) return Object.SlideTo(to, inTime, person is null ? Ease.Linear : Ease.InOutSine).Then(Arrange);
        Move(gait);
        return Object.SlideTo(to, inTime, Ease.Linear).Then(Land);
    }

    void Move(Gesture gesture)
    {
        if (look is LivingView bird) bird.Hovers = false;
        person?.Do(feeling is null ? gesture : gesture with { Mood = feeling.Mood });
    }

    void Land()
    {
        person?.Do(feeling ?? Gesture.Idle);
        Arrange();
    }

    void Put(Vector2 at)
    {
        ComeBack();
        GetOff();
        Object.Position = at;
        Arrange();
    }

    void Arrange()
    {
        if (!isAboard) Object.Order = stage.OrderAt(Object.Position.Y - raised, depth, isHigh);
    }

    void ComeBack()
    {
        if (hasLeft) (Object.Alpha, hasLeft) = (1, false);
    }

    void GetOff()
    {
        if (!isAboard) return;
        isAboard = false;
        Object.MoveUnder(stage.Object);
        Arrange();
    }

    Vector2 Find(FilmSpot spot)
    {
        Vector2 now = Place;
        if (spot.Beside is string other)
        {
            Vector2 there = stage.PlaceOf(stage.Find(other).Object);
            return there + new Vector2(now.X < there.X ? -Reach : Reach, 0) + apart;
        }
        (depth, isHigh) = (spot.Depth, spot.Y is not null);
        float y = spot.Y ?? (spot.Depth != 0 || isAboard ? stage.GroundAt(spot.Depth) : now.Y - apart.Y);
        raised = spot is { Y: null, Depth: > 0 } ? stage.OverPage(y, look.Bounds.Bottom * Object.Scale.Y) : 0;
        return new Vector2(spot.X ?? now.X - apart.X, y + raised) + apart;
    }

    Vector2 Edge(string side, Vector2 from) => stage.Outside(side, from, look.Bounds.Width * Object.Scale.X);

    float Seat(bool inside)
    {
        const float InWater = -75;
        float size = Object.Scale.X;
        if (look.Bounds.Bottom > 100) return InWater * size;          // it reaches far below its place
        return size * (inside ? -look.Bounds.Bottom + look.Bounds.Height * 0.3f : -look.Bounds.Top * 0.42f);
    }
}
