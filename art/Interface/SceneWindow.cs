using System.Collections.Concurrent;

namespace Art;

/// <summary>
/// A framed look into a small scene of its own, whose middle is 0: what doesn't fit is cut off. A background comes first.
/// <code>new SceneWindow(600, 236, new Prop(Scenery.Market, scale: 0.6f), new Person(Cast.Kiro, at: (0, -100)))</code>
/// </summary>
public sealed class SceneWindow : SceneObject
{
    const float Corners = 24;

    static readonly ConcurrentDictionary<(float Width, float Height), Picture> frames = new();

    public SceneWindow(float width, float height, params SceneObject[] scene) : base("Window")
    {
        Add(new SceneObject("Inside") { new Clip(width, height, Corners), scene });
        Add(new Prop(frames.GetOrAdd((width, height), Frame)));
    }

    static Picture Frame((float Width, float Height) size) =>
        Pen.Draw(pen => pen.Stroke(Shape.Box(-size.Width / 2, -size.Height / 2, size.Width, size.Height, Corners), Mix(Straw, Clay, 0.4f), 7));
}
