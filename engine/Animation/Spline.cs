namespace Engine;

/// <summary>A point of a <see cref="Spline"/>, with the handles that pull the curve before and after it.</summary>
public readonly record struct Knot(Vector2 Place, Vector2 Before, Vector2 After);

/// <summary>A soft curve through points: a way to fly, a river, a rope. Its knots can be moved in play.</summary>
public sealed class Spline
{
    const int StepsBetween = 24;

    /// <summary>With it four points of a circle make a circle.</summary>
    const float Roundness = 0.39f;

    readonly Knot[] knots;
    readonly bool closed;
    readonly float[] lengths;

    /// <param name="closed">The last point leads back to the first.</param>
    /// <param name="straight">Goes from point to point without any curve.</param>
    public Spline(Vector2[] points, bool closed = false, bool straight = false)
    {
        if (points.Length < 2) throw new ArgumentException("A way has at least two points");
        this.closed = closed;
        knots = [.. points.Select((place, i) =>
        {
            Vector2 last = points[i > 0 ? i - 1 : closed ? ^1 : 0], next = points[i < points.Length - 1 ? i + 1 : closed ? 0 : i];
            Vector2 along = straight || next == last ? default : Roundness * Vector2.Normalize(next - last);
            return new Knot(place, -along * Vector2.Distance(last, place), along * Vector2.Distance(place, next));
        })];
        lengths = new float[Parts * StepsBetween + 1];
        Measure();
    }

    public float Length => lengths[^1];

    public int Count => knots.Length;

    public Knot this[int number]
    {
        get => knots[number];
        set
        {
            knots[number] = value;
            Measure();
        }
    }

    int Parts => closed ? knots.Length : knots.Length - 1;

    /// <summary>Moves a knot; its handles go along.</summary>
    public void Move(int number, Vector2 place) => this[number] = knots[number] with { Place = place };

    /// <summary>The place after a share of the whole length, from 0 to 1. Even steps are even ways.</summary>
    public Vector2 At(float share)
    {
        float way = Math.Clamp(share, 0, 1) * Length;
        int found = Array.BinarySearch(lengths, way), next = Math.Clamp(found < 0 ? ~found : found, 1, lengths.Length - 1);
        float step = lengths[next] - lengths[next - 1];
        return Curve((next - 1 + (step > 0 ? (way - lengths[next - 1]) / step : 0)) / StepsBetween);
    }

    /// <summary>How much of the way is done at a knot, from 0 to 1.</summary>
    public float ShareOf(int knot) => lengths[knot * StepsBetween] / MathF.Max(Length, 1e-6f);

    /// <summary>Degrees in which the way leads there, 0 to the right.</summary>
    public float AngleAt(float share)
    {
        Vector2 ahead = At(share + 0.002f) - At(share - 0.002f);
        return MathF.Atan2(ahead.Y, ahead.X) * 180 / MathF.PI;
    }

    void Measure()
    {
        Vector2 last = Curve(0);
        for (int i = 1; i < lengths.Length; i++)
        {
            Vector2 next = Curve(i / (float)StepsBetween);
            lengths[i] = lengths[i - 1] + Vector2.Distance(last, next);
            last = next;
        }
    }

    /// <param name="t">The number of the knot before, and how far it is to the next.</param>
    Vector2 Curve(float t)
    {
        int number = Math.Min((int)t, Parts - 1);
        float s = t - number, left = 1 - s;
        Knot from = knots[number], to = knots[(number + 1) % knots.Length];
        return left * left * left * from.Place + 3 * left * left * s * (from.Place + from.After)
            + 3 * left * s * s * (to.Place + to.Before) + s * s * s * to.Place;
    }
}

/// <summary>Leads its object along a spline, whose points count as places within the object's parent.</summary>
public sealed class SplineFollower(Spline way, float speed) : Component
{
    int direction = 1;
    float resting;
    bool isBackwards = speed < 0;

    public Spline Way { get; set; } = way;

    /// <summary>Its points count within this object; left out, within the follower's parent.</summary>
    public SceneObject? Within { get; set; }

    /// <summary>Units a second; below 0 it goes back.</summary>
    public float Speed { get; set; } = speed;

    /// <summary>How much of the way is done, from 0 to 1.</summary>
    public float Share { get; set; }

    /// <summary>Turns its object into the direction of the way.</summary>
    public bool Turns { get; init; }

    /// <summary>Begins again at the end.</summary>
    public bool Again { get; init; }

    /// <summary>Goes back from the end, and there again.</summary>
    public bool BackAndForth { get; init; }

    /// <summary>Seconds that it stays at each end before it turns back.</summary>
    public float Rest { get; init; }

    /// <summary>It stands while this isn't so: <c>Runs = () => game.IsPlaying</c></summary>
    public Func<bool>? Runs { get; init; }

    /// <summary>Where it looks: along the way, as it went last. One long; at rest it still looks where it came to.</summary>
    public Vector2 Heading
    {
        get
        {
            var (y, x) = MathF.SinCos(Way.AngleAt(Share) * MathF.PI / 180);
            return isBackwards ? new Vector2(-x, -y) : new Vector2(x, y);
        }
    }

    /// <summary>Called at each end of the way.</summary>
    public Action? OnEnd { get; set; }

    /// <summary>Called at each knot on the way with its number: look round, wait, turn.</summary>
    public Action<int>? OnKnot { get; set; }

    /// <summary>Goes another way from its start.</summary>
    public void Begin(Spline way, SceneObject? within = null)
    {
        (Way, Within, Share, direction, resting) = (way, within, 0, 1, 0);
        Place();
    }

    protected override void OnEnabled() => Place();

    protected override void OnFrame()
    {
        if (Speed == 0 || (Share == (Speed > 0 ? 1 : 0) && !Again && !BackAndForth) || Runs?.Invoke() == false) return;
        if (resting > 0)
        {
            resting -= Time.Delta;
            return;
        }
        float before = Share, speed = direction * Speed;
        isBackwards = speed < 0;
        Share += speed * Time.Delta / MathF.Max(Way.Length, 1e-6f);
        bool isEnd = speed > 0 ? Share >= 1 : Share <= 0;
        if (isEnd && BackAndForth) (direction, resting) = (-direction, Rest);
        if (isEnd && Again) Share = speed > 0 ? Share % 1 : 1 + Share % 1;
        else Share = Math.Clamp(Share, 0, 1);
        Place();
        if (isEnd && Again)
        {
            TellKnots(before, speed > 0 ? 1 : 0);
            before = speed > 0 ? -1e-6f : 1 + 1e-6f;
        }
        TellKnots(before, Share);
        if (isEnd) OnEnd?.Invoke();
    }

    void TellKnots(float from, float to)
    {
        for (int i = 0; i < Way.Count && OnKnot is not null; i++)
        {
            float knot = Way.ShareOf(i);
            if (from < to ? from < knot && knot <= to : from > knot && knot >= to) OnKnot(i);
        }
    }

    void Place()
    {
        if (Within.Alive()) Object.WorldPosition = Within.ToWorld(Way.At(Share));
        else Object.Position = Way.At(Share);
        if (Turns) Object.Angle = Way.AngleAt(Share);
    }
}
