namespace Kelmo.Games.Generics;

/// <summary>
/// A hand on the arrow that leads on. It comes at the beginning and whenever the child rests. Who follows it is shown the next step soon,
/// and so gets through; who steers by himself is left alone.
/// <code>new ShownWay(cross, () => ShownWay.Along(ways, kiro.Position, jar.Position)) { Walker = () => kiro }</code>
/// </summary>
public sealed class ShownWay : SceneObject
{
    /// <summary>Seconds without a press until the hand comes: for the first time, and after a step that it has shown.</summary>
    const float First = 1.5f, Soon = 0.4f;

    static readonly Vector2[] sides = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    readonly PressHere hand = new(patience: 0);
    readonly SceneObject cross;
    readonly Func<Vector2> way;
    readonly float rests;
    Vector2 next, goal, side;
    float idle, patience;
    bool wasHeld = true;                                              // what is still held when it comes was pressed for something else

    /// <param name="cross">The object of a <see cref="SteerCross"/>.</param>
    /// <param name="way">The way to go now, with its length; nothing while the child may rest, or had better wait.</param>
    /// <param name="rests">Seconds in which nobody who steers by himself sees the hand; few where something comes that must be avoided.</param>
    public ShownWay(SceneObject cross, Func<Vector2> way, float rests = 6) : base("Help")
    {
        (this.cross, this.way, this.rests, patience) = (cross, way, rests, MathF.Min(First, rests));
        foreach (Vector2 one in sides)
        {
            var arrow = new SceneObject("Arrow", at: SteerCross.ArrowAt(one));
            cross.Add(arrow);
            hand.Add(arrow, () => Leads(one));
        }
        Add(new EachFrame(Watch));                                    // before the press takes the hand away
        Add(hand);
    }

    /// <summary>
    /// Who goes there. An arrow that the hand has shown leads him just so far as it was meant: no small child lets go at the right moment, and
    /// then it would be sent to and fro.
    /// </summary>
    public Func<SceneObject?>? Walker { get; init; }

    /// <summary>Goes on in every frame for who lets go before he is there, in games in which that would be too late.</summary>
    public Action<Vector2>? GoesOn { get; init; }

    /// <summary>Another button that leads on, and when: a jump at the edge. Meanwhile there is no way to go.</summary>
    public (SceneObject Button, Func<bool> Helps) Act { init => hand.Add(value.Button, () => idle >= patience && value.Helps()); }

    /// <summary>The next straight stretch.</summary>
    public static Vector2 Along(Ways ways, Vector2 from, Vector2 goal)
    {
        IReadOnlyList<(int X, int Y)> way = ways.Find(from, goal);
        return way.Count > 0 ? Along(from, way) : Ways.PlaceOf(from) == Ways.PlaceOf(goal) ? goal - from : default;
    }

    /// <param name="way">All places from the next one on.</param>
    /// <param name="most">So many of them at once.</param>
    public static Vector2 Along(Vector2 from, IReadOnlyList<(int X, int Y)> way, int most = int.MaxValue)
    {
        (int X, int Y) at = Ways.PlaceOf(from), to = (way[0].X - at.X, way[0].Y - at.Y);
        int straight = way.Take(most).TakeWhile((place, i) => place == (at.X + to.X * (i + 1), at.Y + to.Y * (i + 1))).Count();
        var side = new Vector2(to.X, to.Y);
        return straight == 0 ? default : side * Vector2.Dot(side, Field.Middle(way[straight - 1].X, way[straight - 1].Y) - from);
    }

    void Watch()
    {
        bool isHeld = Input.AnythingHeld, isLed = hand.Shown is not null;
        if (isHeld && !wasHeld && cross.Find<SteerCross>()!.IsFree)   // else a page was turned, and nobody has steered yet
        {
            patience = isLed ? MathF.Min(Soon, rests) : rests;
            (side, goal) = isLed && Walker?.Invoke() is SceneObject walker ? (SideOf(next), walker.WorldPosition + next) : default;
        }
        (wasHeld, idle) = (isHeld, isHeld ? 0 : idle + Time.Delta);
        if (side == default || Walker?.Invoke() is not SceneObject now) return;
        bool isThere = Vector2.Dot(goal - now.WorldPosition, side) <= 0;
        if (isThere && isHeld) cross.Find<SteerCross>()!.OnRelease(Input.Pointer);
        else if (!isThere && !isHeld) GoesOn?.Invoke(side);
        if (isThere) side = default;
    }

    /// <summary>All four are asked one after the other, and the way is looked for once.</summary>
    bool Leads(Vector2 one)
    {
        if (one == sides[0]) next = idle >= patience ? way() : default;
        return next != default && SideOf(next) == one;
    }

    static Vector2 SideOf(Vector2 way) => sides.MaxBy(side => Vector2.Dot(side, way));
}
