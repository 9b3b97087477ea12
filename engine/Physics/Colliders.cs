namespace Engine.Physics;

/// <summary>Where a ray met something.</summary>
/// <param name="Distance">From the start of the ray.</param>
/// <param name="Normal">Away from the surface.</param>
public readonly record struct Hit(Collider Collider, Vector2 Point, float Distance, Vector2 Normal);

/// <summary>
/// Which layers a question is about. Each object has one, by number: <c>new SceneObject("Ground", layer: 8)</c>, and
/// <c>LayerMask.Of(8, 9)</c> finds it.
/// </summary>
public readonly record struct LayerMask(uint Bits)
{
    public static LayerMask All { get; } = new(uint.MaxValue);

    public static LayerMask Of(params ReadOnlySpan<int> layers)
    {
        uint bits = 0;
        foreach (int layer in layers) bits |= 1u << layer;
        return new LayerMask(bits);
    }

    public bool Has(int layer) => (Bits >> layer & 1) != 0;
}

/// <summary>Asks what lies where. Finds all colliders that are switched on, as their objects stand now.</summary>
public static class Colliders
{
    /// <summary>The first thing that a ray meets.</summary>
    /// <param name="startInside">Whether what the ray starts in counts, at distance 0. Mostly that is who asks.</param>
    public static Hit? Ray(Vector2 from, Vector2 direction, float length, LayerMask? layers = null, bool startInside = false)
    {
        direction = direction == Vector2.Zero ? direction : Vector2.Normalize(direction);
        Vector2 to = from + direction * length;
        var way = new Area(Vector2.Min(from, to), Vector2.Max(from, to));
        Hit? nearest = null;
        foreach (Collider it in World.Current.Contacts.Colliders)
        {
            if (!IsMeant(it, layers, way)) continue;
            if (Shapes.IsDeepIn(it, from))
            {
                if (startInside) return new Hit(it, from, 0, -direction);
            }
            else if (Shapes.Meet(it, from, direction, nearest?.Distance ?? length) is var (distance, normal))
            {
                nearest = new Hit(it, from + direction * distance, distance, normal);
            }
        }
        return nearest;
    }

    /// <summary>The first collider at a point of the world, if there is one.</summary>
    public static Collider? At(Vector2 point, LayerMask? layers = null) => InCircle(point, 0, layers) is [Collider first, ..] ? first : null;

    /// <summary>All colliders at a point of the world.</summary>
    public static IReadOnlyList<Collider> AllAt(Vector2 point, LayerMask? layers = null) => InCircle(point, 0, layers);

    public static IReadOnlyList<Collider> InCircle(Vector2 middle, float radius, LayerMask? layers = null)
    {
        List<Collider>? found = null;
        var area = new Area(middle - new Vector2(radius), middle + new Vector2(radius));
        foreach (Collider it in World.Current.Contacts.Colliders)
            if (IsMeant(it, layers, area) && Shapes.IsNear(it, middle, radius + Shapes.Hair)) (found ??= []).Add(it);
        return found ?? (IReadOnlyList<Collider>)[];
    }

    public static IReadOnlyList<Collider> InBox(Vector2 middle, Vector2 size, LayerMask? layers = null)
    {
        var box = new BoxCollider(size) { Object = new SceneObject("Box", at: middle) };
        List<Collider>? found = null;
        foreach (Collider it in World.Current.Contacts.Colliders)
            if (IsMeant(it, layers, box.Bounds) && box.Touches(it)) (found ??= []).Add(it);
        return found ?? (IReadOnlyList<Collider>)[];
    }

    static bool IsMeant(Collider it, LayerMask? layers, Area area)
    {
        if (layers?.Has(it.Object.Layer) == false) return false;
        it.Look();
        return it.Around.Touches(area, Shapes.Hair) && !it.Object.IsDoomed;        // takes longest, so it is asked last
    }
}
