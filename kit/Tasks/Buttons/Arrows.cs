namespace Kelmo.Games.Generics;

/// <summary>
/// Arrows for one thumb, which may slide from one to the other, and perhaps a button for the other thumb; keys do the same.
/// Which one helps is shown by a <see cref="ShownWay"/> on its child "Cross".
/// <code>new Arrows(left: kiro.GoLeft, right: kiro.GoRight, act: (Icon.Throw, kiro.Throw))</code>
/// </summary>
public sealed class Arrows : SceneObject
{
    /// <summary>Between two arrows is the way of both.</summary>
    const float Towards = 0.5f;

    /// <param name="left">
    /// Done in every frame while its arrow is held, like the other ways; between two arrows both are done. Those left out have no arrow.
    /// </param>
    /// <param name="act">Done once a press, as soon as the finger comes down; the space bar does it too.</param>
    public Arrows(
        Action? left = null, Action? right = null, Action? up = null, Action? down = null, (Icon Sign, Action Do)? act = null) : base("Arrows")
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
    }
}
