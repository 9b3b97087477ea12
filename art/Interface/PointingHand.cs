namespace Art;

/// <summary>
/// A hand that shows a small child what to do: it comes, taps or drags from stop to stop, goes, and begins again.
/// Where it drags from one place to another, a dotted line leads the way. It never catches a tap itself.
/// </summary>
/// <param name="stops">Places within the parent where its finger goes.</param>
public sealed class PointingHand(params Vector2[] stops) : Visual
{
    const float Coming = 0.35f, Slow = 1.7f, Brisk = 0.8f, Tapping = 0.5f, Resting = 0.7f, Gone = 0.35f, Fading = 0.08f;

    static readonly Picture pointing = Pen.Draw(pen => DrawHand(pen, pressing: false)), pressing = Pen.Draw(pen => DrawHand(pen, pressing: true));

    float time;
    bool hasShown;
    Vector2 restScale;

    /// <summary>The hand as a picture; the tip of its finger is at 0.</summary>
    public static Picture Look(bool pressing) => pressing ? PointingHand.pressing : pointing;

    /// <summary>Holds something from the first stop to the last instead of tapping at each.</summary>
    public bool Drags { get; init; }

    /// <summary>What it takes along by its middle when it drags: a picture in the same parent, which lies at the first stop again each time.</summary>
    public SceneObject? Carried { get; init; }

    /// <summary>Told in every frame how far it has taken what lies at the first stop: for things that it moves themselves.</summary>
    public Action<Vector2>? Lifts { get; init; }

    /// <summary>How much larger the thing it takes along is in the hand than where it lies.</summary>
    public float CarriedSize { get; init; } = 1;

    /// <summary>Takes its time, for what is seen only once.</summary>
    public bool IsSlow { get; init; }

    /// <summary>Told once, when it has gone the whole way for the first time.</summary>
    public Action? OnShown { get; init; }

    /// <summary>Waits at the last stop, and presses as long as this is so: for games in which the moment counts.</summary>
    public Func<bool>? PressesWhile { get; init; }

    /// <summary>Where the stops are now, for goals that move. There are as many as were given at first.</summary>
    public Func<Vector2[]>? Moving { get; init; }

    public override IEnumerable<Picture> Pictures => [pointing, pressing];

    public override SKRect Bounds => pointing.Bounds;

    public override void Draw(Painter painter)
    {
        if (Drags && stops.Length == 2) DottedWay.Draw(painter, Object, RestScale, stops[0], stops[1]);
        painter.Draw(IsDown ? pressing : pointing, Object, RestScale);
    }

    protected override void OnCreated() => restScale = Carried?.Scale ?? default;

    protected override void OnEnabled() => Follow(time = 0);

    protected override void OnDisabled() => Lifts?.Invoke(default);

    protected override void OnFrame()
    {
        time = (time + Time.RealDelta) % Length;                      // also while a game waits for the child
        Follow(time);
        if (hasShown || time < Coming + Way) return;
        hasShown = true;
        OnShown?.Invoke();
    }

    float Stop => Drags ? 0.25f : Tapping;

    float Gliding => IsSlow ? Slow : Brisk;

    /// <summary>Seconds from the first stop to the end of the last one.</summary>
    float Way => (stops.Length - 1) * (Gliding + Stop) + Stop;

    float Length => Coming + Way + Resting + Gone;

    /// <summary>Its finger is on the screen.</summary>
    public bool IsDown
    {
        get
        {
            if (PressesWhile is not null) return PressesWhile();
            float since = time - Coming;
            if (since < 0 || since > Way) return false;
            return Drags ? since > Stop / 2 && since < Way - Stop / 2 : since % (Gliding + Stop) is > Tapping * 0.3f and < Tapping * 0.75f;
        }
    }

    /// <summary>It has shown everything and is away for a moment, before it begins again.</summary>
    public bool IsAway => PressesWhile is null && time > Length - Gone;

    void Follow(float now)
    {
        if (Moving is not null) stops = Moving();
        if (PressesWhile is not null)
        {
            Object.Position = stops[^1] + (PressesWhile() ? default : new Vector2(14, -22));
            return;
        }
        float since = MathF.Max(0, now - Coming), end = Length - Gone;
        int stop = Math.Min((int)(since / (Gliding + Stop)), stops.Length - 1);
        float gliding = Math.Clamp((since - stop * (Gliding + Stop) - Stop) / Gliding, 0, 1);
        Object.Position = stop + 1 < stops.Length ? Vector2.Lerp(stops[stop], stops[stop + 1], Ease.InOutSine(gliding)) : stops[^1];
        Object.Alpha = Math.Clamp(MathF.Min(now, end - now) / Fading, 0, 1);                      // nearly see-through it explains nothing
        bool isAtHome = Object.Alpha == 0 || now < Coming + Stop / 2;
        Lifts?.Invoke(isAtHome ? default : Object.Position - stops[0]);
        if (Carried is null) return;
        Carried.Scale = restScale * (isAtHome ? 1 : CarriedSize);
        Carried.Position = (isAtHome ? stops[0] : Object.Position) - MiddleOf(Carried);
    }

    /// <summary>The middle of a thing's picture, seen from where it stands.</summary>
    public static Vector2 MiddleOf(SceneObject thing)
    {
        SKRect room = thing.Get<Image>().Bounds;
        return new Vector2(room.MidX, -room.MidY) * thing.Scale;
    }

    /// <summary>The tip of the finger is at 0.</summary>
    static void DrawHand(Pen pen, bool pressing)
    {
        if (pressing)
            foreach (float radius in new[] { 34f, 22f }) pen.Stroke(Shape.Oval(0, 0, radius, radius), Clear(Sun, 0.9f), 5);
        pen.At(pressing ? 2 : 8, pressing ? 4 : 12, pressing ? 1.5f : 1.6f, () =>
        {
            pen.Piece(() =>
            {
                pen.Fill(Shape.Round(5, -14, 50, 24, 50, 27, 74, -15, 74), Lake, 5);
                pen.Fill(Shape.Svg($"M-7 7A7.5 7.5 0 0 1 8 7V27C12 22 21 23 22 28C27 25 34 28 34 35C35 50 30 60 8 60C-8 60 -13 50 -20 37C-23 30 -14 26 -9 33L-7 36Z"), Milk, 5);
            });
            pen.Stroke(Shape.Svg($"M8 27V34M22 29V36"), Pal.Line(Milk), 3.4f);
        }, -18);
    }
}

/// <summary>An arrow that hops toward what the child should touch; its tip is at the object's place.</summary>
public sealed class PointingArrow(float degrees = 0) : Visual
{
    readonly Picture[] hops = [.. Enumerable.Range(0, 6).Select(i => Pen.Draw(pen => DrawArrow(pen, i * 3.6f, degrees)))];
    float time;

    public override IEnumerable<Picture> Pictures => hops;

    public override SKRect Bounds => hops[0].Bounds;

    public override void Draw(Painter painter) => painter.Draw(hops[(int)(MathF.Abs(MathF.Sin(time * 4)) * (hops.Length - 0.01f))], Object, RestScale);

    protected override void OnFrame() => time += Time.RealDelta;

    /// <summary>Points down at 0; the degrees turn it clockwise around its tip.</summary>
    static void DrawArrow(Pen pen, float away, float degrees) => pen.At(0, 0, 1, () =>
        pen.Fill(Shape.Round(7, 0, -6 - away, -38, -46 - away, -16, -46 - away, -16, -92 - away, 16, -92 - away, 16, -46 - away, 38, -46 - away), Sun, 7), degrees);
}
