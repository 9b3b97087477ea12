namespace Kelmo.Games.Generics;

/// <summary>
/// A hand on the arrow that leads on. It comes at the beginning and whenever the child rests, as long as it is <see cref="Led"/>. Who follows it
/// is shown the next step soon, and so gets through; who steers by himself is left alone.
/// <code>new ShownWay(cross, () => ways.Straight(kiro.Position, jar.Position)) { Walker = () => kiro }</code>
/// </summary>
public sealed class ShownWay : SceneObject
{
    /// <summary>
    /// Seconds without a press until the hand comes: for the first time, and after a step that it has shown. Who knows the way is quicker, also with
    /// a mouse, which needs a while from one arrow to the next.
    /// </summary>
    const float First = 1.5f, Soon = 1;

    /// <summary>By then a slow child has pressed it. Whoever hasn't has a plan of his own.</summary>
    const float Slow = 2.5f;

    static readonly Vector2[] sides = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    readonly PressHere hand;
    readonly SteerCross cross;
    readonly Func<Vector2> way;
    Vector2 next;

    /// <param name="steering">The object of a <see cref="SteerCross"/>.</param>
    /// <param name="way">The way to go now, with its length; nothing while the child may rest, or had better wait.</param>
    /// <param name="rests">Seconds in which nobody who steers by himself sees the hand; few where something comes that must be avoided.</param>
    public ShownWay(SceneObject steering, Func<Vector2> way, float rests = 6) : base("Help")
    {
        this.way = way;
        cross = steering.Find<SteerCross>()!;
        hand = new(MathF.Min(Soon, rests), MathF.Min(First, rests), rests);
        foreach (Vector2 one in sides)
        {
            var arrow = new SceneObject("Arrow", at: SteerCross.ArrowAt(one));
            steering.Add(arrow);
            hand.Add(arrow, () => Leads(one), () => cross.Way != default && SideOf(cross.Way) == one);
        }
        Add(hand);
    }

    /// <summary>
    /// Who goes there. The arrow that the hand has shown leads him just so far as it was meant: no small child lets go at the right moment, and
    /// then it would be sent to and fro.
    /// </summary>
    public Func<SceneObject?> Walker { init => Lead(value, null); }

    /// <summary>Who goes there, and how he goes on by himself when the child lets go too early: for games in which the next press would be too late.</summary>
    public (Func<SceneObject?> Who, Action<Vector2> Goes) Carried { init => Lead(value.Who, value.Goes); }

    /// <summary>What is pressed now because the hand had shown it.</summary>
    public SceneObject? Followed => hand.Followed;

    /// <summary>A hand has come to an arrow. What moves may wait so long: then what is shown is still right when a slow child presses it.</summary>
    public bool IsNew => hand.ShownFor is > 0 and < Slow;

    /// <summary>Another button that leads on, and when: a jump at the edge. Meanwhile there is no way to go.</summary>
    public (SceneObject Button, Func<bool> Helps) Act { init => hand.Add(value.Button, value.Helps); }

    internal static Vector2 SideOf(Vector2 way) => sides.MaxBy(side => Vector2.Dot(side, way));

    void Lead(Func<SceneObject?> walker, Action<Vector2>? goes) => Add(new LedStep(cross, () => hand.Followed is null ? default : next, walker, goes));

    /// <summary>All four are asked one after the other, and the way is looked for once.</summary>
    bool Leads(Vector2 one)
    {
        if (one == sides[0]) next = way();
        return next != default && SideOf(next) == one;
    }
}
