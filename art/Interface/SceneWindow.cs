namespace Art;

/// <summary>
/// A framed look into a small scene of its own, whose middle is 0: what doesn't fit is cut off. A background comes first.
/// <code>new SceneWindow(600, 236, new Prop(Scenery.Market, scale: 0.6f), new Person(Cast.Kiro, at: (0, -100)))</code>
/// </summary>
public sealed class SceneWindow : SceneObject
{
    public SceneWindow(float width, float height, params SceneObject[] scene) : base("Window")
    {
        const float Corners = 24;
        Add(new SceneObject("Inside") { new Clip(width, height, Corners), scene });
        Add(new Prop(Pen.Draw(pen => pen.Stroke(Shape.Box(-width / 2, -height / 2, width, height, Corners), Mix(Straw, Clay, 0.4f), 7))));
    }
}
