namespace Kelmo.Games.Generics;

/// <summary>
/// Brings things at a beat, all at one pace, and lets them go at its end. What is in a hand doesn't ride; let go beside
/// every place, it rides on from where it was picked up.
/// <code>
/// var belt = new Belt(from: (-700, -60), to: (700, -60)) { Seconds = 10, Every = 2, Next = () => Chance.Whole(0, 2) == 0 ? wheat : tares };
/// belt.Haste = 2;                                           // with all that lies on it
/// </code>
/// Things that are carried have a <see cref="DragPiece"/> with <c>missed = LetGo.Stays</c>.
/// </summary>
public sealed class Belt : SceneObject
{
    /// <summary>How fast a thing that was let go comes back onto the belt, in units a second.</summary>
    const float BackOnto = 1400;

    readonly Vector2 from, to;

    /// <summary>How far each thing has come, from 0 to 1.</summary>
    readonly Dictionary<SceneObject, float> ways = [];

    float wait;

    public Belt(Vector2 from, Vector2 to) : base("Belt")
    {
        (this.from, this.to) = (from, to);
        Add(new EachFrame(Run));
    }

    /// <summary>From one end to the other.</summary>
    public float Seconds { get; set; } = 10;

    /// <summary>Seconds between two things.</summary>
    public float Every { get; set; } = 2;

    /// <summary>How much faster than usual it runs; 0 holds it.</summary>
    public float Haste { get; set; } = 1;

    public required Func<Template> Next { get; init; }

    /// <summary>Its look, which runs as fast as its things.</summary>
    public Wallpaper? Look { get; init; }

    /// <summary>What rides now.</summary>
    public IEnumerable<SceneObject> Things => ways.Keys.Where(Rides);

    void Run()
    {
        float step = Time.Delta * Haste;
        Look?.Speed = (to - from) / Seconds * Haste;
        wait -= step;
        if (wait <= 0) Bring();
        foreach (SceneObject it in ways.Keys.ToArray())
        {
            if (!it.Alive()) ways.Remove(it);
            else if (Rides(it)) Ride(it, ways[it] + step / Seconds);
        }
    }

    void Bring()
    {
        wait += Every;
        SceneObject it = Next().Copy(this);
        it.Position = from;
        ways[it] = 0;
    }

    void Ride(SceneObject it, float way)
    {
        if (way >= 1)
        {
            ways.Remove(it);
            it.Destroy();
            return;
        }
        ways[it] = way;
        Vector2 goal = Vector2.Lerp(from, to, way), apart = goal - it.Position;
        float most = MathF.Max(BackOnto * Time.Delta, Vector2.Distance(from, to) / Seconds * Haste * Time.Delta);
        it.Position = apart.Length() <= most ? goal : it.Position + Vector2.Normalize(apart) * most;
    }

    static bool Rides(SceneObject it) => it.Alive() && it.Find<DragPiece>() is null or { IsHeld: false, Place: null };
}
