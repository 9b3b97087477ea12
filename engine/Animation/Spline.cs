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
    SceneObject? within;
    float share;
    int direction = 1;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = speed;

    /// <summary>Goes back from the end, and there again.</summary>
    public bool BackAndForth { get; init; }

    /// <summary>Goes another way from its start.</summary>
    /// <param name="within">Whose places its points are; left out, those of the follower's parent.</param>
    public void Begin(Spline other, SceneObject? within = null)
    {
        (way, this.within, share, direction) = (other, within, 0, 1);
        Place();
    }

    protected override void OnEnabled() => Place();

    protected override void OnFrame()
    {
        if (share == 1 && !BackAndForth) return;
        share = Math.Clamp(share + direction * Speed * Time.Delta / MathF.Max(way.Length, 1e-6f), 0, 1);
        if (BackAndForth && share == (direction > 0 ? 1 : 0)) direction = -direction;
        Place();
    }

    void Place()
    {
        if (within.Alive()) Object.WorldPosition = within.ToWorld(way.At(share));
        else Object.Position = way.At(share);
    }
}
