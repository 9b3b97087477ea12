namespace Kelmo.Games.OJovemRico;

/// <summary>
/// The lane seen in depth: x to the right, y up, z away from the child. People are drawn 200 high; this says where on the
/// screen something stands, and how large.
/// </summary>
static class Depth
{
    /// <summary>Where the child's eyes are.</summary>
    public static readonly Vector3 Eye = new(0, 2.6f, -16.8f);

    /// <summary>Of a grown-up.</summary>
    public const float PersonHigh = 4.4f;

    /// <summary>The street is seen wider than it is, so that people stand beside each other.</summary>
    const float Wide = 1.6f;

    const float Focus = 872, DrawnHigh = 200, Nearest = 0.5f;

    public static bool IsBehindUs(Vector3 place) => place.Z < Eye.Z + Nearest;

    public static Vector2 Place(Vector3 place)
    {
        Vector3 from = place - Eye;
        return new Vector2(from.X * Wide, from.Y) * Focus / MathF.Max(Nearest, from.Z);
    }

    /// <summary>The scale of a drawing at this distance.</summary>
    public static float Size(float z) => PersonHigh / DrawnHigh * Focus / MathF.Max(Nearest, z - Eye.Z);

    /// <summary>What is nearer is drawn later.</summary>
    public static int Order(float z) => (int)(10 * (20 - z));

    /// <summary>The point that is seen there, at a certain distance.</summary>
    public static Vector3 PointOnPlane(Vector2 screen, float z) =>
        new(new Vector2(Eye.X, Eye.Y) + new Vector2(screen.X / Wide, screen.Y) * (z - Eye.Z) / Focus, z);
}
