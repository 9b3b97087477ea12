namespace Kelmo.Games.Generics;

/// <summary>
/// In a land seen from above: a hand on the arrow that leads on. It comes at the beginning and whenever the child rests. Who follows it is
/// shown the next step soon, and so gets through; who steers by himself is left alone.
/// <code>new ShownWay(cross, () => ShownWay.Along(ways, kiro.Position, jar.Position))</code>
/// </summary>
public sealed class ShownWay : SceneObject
{
    /// <summary>Seconds without a press until the hand comes: for the first time, and after a step that it has shown.</summary>
    const float First = 1.5f, Soon = 0.4f;

    /// <summary>So near to a corner a <see cref="Stroll"/> that is sent round it finds it by himself.</summary>
    const float RoundsCorner = 0.85f;

    static readonly Vector2[] sides = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    readonly PressHere hand = new(patience: 0);
    readonly Func<Vector2> way;
    Vector2 next;
    readonly float rests;
    float idle, patience;
    bool wasHeld;

    /// <param name="cross">The object of a <see cref="SteerCross"/>.</param>
    /// <param name="way">The way to go now; nothing while the child may rest, or had better wait.</param>
    /// <param name="rests">Seconds in which nobody who steers by himself sees the hand; few where something comes that must be avoided.</param>
    public ShownWay(SceneObject cross, Func<Vector2> way, float rests = 6) : base("Help")
    {
        (this.way, this.rests, patience) = (way, rests, MathF.Min(First, rests));
        foreach (Vector2 side in sides)
        {
            var arrow = new SceneObject("Arrow", at: SteerCross.ArrowAt(side));
            cross.Add(arrow);
            hand.Add(arrow, () => Leads(side));
        }
        Add(new EachFrame(Count));                                    // before the press takes the hand away
        Add(hand);
    }

    /// <summary>The side of the next step. Shortly before a corner, or shortly after it, it is the one that leads round it: no child stops just there.</summary>
    public static Vector2 Along(Ways ways, Vector2 from, Vector2 goal)
    {
        IReadOnlyList<(int X, int Y)> way = ways.Find(from, goal);
        return way.Count > 0 ? Along(ways, from, way) : Ways.PlaceOf(from) == Ways.PlaceOf(goal) ? goal - from : default;
    }

    /// <param name="way">All places from the next one on.</param>
    public static Vector2 Along(Ways ways, Vector2 from, IReadOnlyList<(int X, int Y)> way)
    {
        (int X, int Y) at = Ways.PlaceOf(from);
        Vector2 corner = Field.Middle(way[0].X, way[0].Y), to = corner - Field.Middle(at.X, at.Y);
        if (way.Count == 1) return to;
        Vector2 then = Field.Middle(way[1].X, way[1].Y) - corner;
        bool turns = Vector2.Dot(to, then) == 0 && !ways.IsFree(at.X + (int)then.X, at.Y + (int)then.Y);
        return turns && Vector2.Dot(corner - from, to) < RoundsCorner ? then : to;
    }

    void Count()
    {
        bool isHeld = Input.AnythingHeld;
        if (isHeld && !wasHeld) patience = hand.Shown is null ? rests : MathF.Min(Soon, rests);
        (wasHeld, idle) = (isHeld, isHeld ? 0 : idle + Time.Delta);
    }

    /// <summary>All four are asked one after the other, and the way is looked for once.</summary>
    bool Leads(Vector2 side)
    {
        if (side == sides[0]) next = idle >= patience ? way() : default;
        return next != default && sides.MaxBy(other => Vector2.Dot(other, next)) == side;
    }
}
