namespace Kelmo.Games.Generics;

/// <summary>
/// Arrows for one thumb, which may slide from one to the other, and perhaps a button for the other thumb; keys do the same.
/// Who doesn't steer for a while is shown the arrow that helps.
/// <code>new Arrows(left: kiro.GoLeft, right: kiro.GoRight, act: (Icon.Throw, kiro.Throw), helps: () => lamb.Position - kiro.Position)</code>
/// </summary>
public sealed class Arrows : SceneObject
{
    /// <summary>Between two arrows is the way of both.</summary>
    const float Towards = 0.5f;

    /// <param name="left">
    /// Done in every frame while its arrow is held, like the other ways; between two arrows both are done. Those left out have no arrow.
    /// </param>
    /// <param name="act">Done once a press, as soon as the finger comes down; the space bar does it too.</param>
    /// <param name="helps">The way to go now; nothing while the child may rest.</param>
    public Arrows(
        Action? left = null, Action? right = null, Action? up = null, Action? down = null,
        (Icon Sign, Action Do)? act = null, Func<Vector2>? helps = null) : base("Arrows")
    {
        bool isAside = left is not null || right is not null, isUpright = up is not null || down is not null;
        var cross = new SteerCross(!isUpright ? Steers.Aside : !isAside ? Steers.Upright : Steers.EightWays);
        (Vector2 Way, Action? Go)[] ways = [(-Vector2.UnitX, left), (Vector2.UnitX, right), (Vector2.UnitY, up), (-Vector2.UnitY, down)];
        var steering = new SceneObject("Cross", at: isUpright ? SteerCross.Corner : Place.BottomLeft(SteerCross.Corner.Offset.X, 92)) { cross };
        steering.Add(new EachFrame(() =>
        {
            foreach (var (way, go) in ways)
                if (Vector2.Dot(way, cross.Way) > Towards) go?.Invoke();
        }));
        Add(steering);
        if (act is var (sign, press))
            Add(new SceneObject("Act", at: Place.BottomRight(106, 100))
            {
                new RoundButton(sign, Coral, press, radius: 72) { Key = Key.Space, AtOnce = true, Sound = null },
            });
        if (helps is not null) Add(HowTo(steering, helps, [.. ways.Where(it => it.Go is not null).Select(it => it.Way)]));
    }

    /// <summary>For who doesn't steer: a hand on the arrow that leads there.</summary>
    /// <param name="cross">The object of a <see cref="SteerCross"/>.</param>
    /// <param name="ways">Those that have an arrow; left out, all four.</param>
    public static SceneObject HowTo(SceneObject cross, Func<Vector2> helps, params Vector2[] ways) => HowTo(cross, helps, patience: 6, ways);

    /// <param name="patience">Seconds without steering until the hand comes again.</param>
    public static SceneObject HowTo(SceneObject cross, Func<Vector2> helps, float patience, params Vector2[] ways)
    {
        if (ways.Length == 0) ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];
        var hand = new PressHere(patience, first: 1.5f);
        foreach (Vector2 way in ways)
        {
            var arrow = new SceneObject("Arrow", at: SteerCross.ArrowAt(way));
            cross.Add(arrow);
            hand.Add(arrow, () => helps() is { } goal && goal != default && ways.MaxBy(other => Vector2.Dot(other, goal)) == way);
        }
        return new SceneObject("Help") { hand };
    }
}
