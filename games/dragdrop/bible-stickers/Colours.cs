namespace Kelmo.Games.Biblia;

/// <summary>The colours of a drawing, seen only where somebody has brought them.</summary>
sealed class Colours : Component
{
    const float Seconds = 1.2f;

    readonly List<Clip> windows = [];
    SKPath seen = Shape.Nothing;

    /// <summary>A coloured picture over its drawing. All of one scene have the same holes.</summary>
    public SceneObject Of(Picture picture, Vector2 at = default, int order = 0)
    {
        var window = new Clip(seen);
        windows.Add(window);
        var colours = new SceneObject("Colours", order: order) { window, new Prop(picture, at) };
        colours.IsFarOff = true;
        return colours;
    }

    /// <summary>They run like water colours.</summary>
    public void Spread(Vector2 from, float radius)
    {
        SKPath before = seen;
        seen = before.Plus(Blot(from, radius));
        Object.Change(0.2f, 1, Seconds, t => Show(t < 1 ? before.Plus(Blot(from, radius * t)) : seen), Ease.OutCubic);
    }

    void Show(SKPath shape)
    {
        foreach (Clip window in windows) window.Shape = shape;
    }

    static SKPath Blot(Vector2 middle, float radius)
    {
        const int Points = 11;
        var points = new float[Points * 2];
        for (int i = 0; i < Points; i++)
        {
            float angle = i * MathF.Tau / Points, far = radius * (0.88f + 0.16f * MathF.Sin(i * 2.4f + middle.X));
            (points[2 * i], points[2 * i + 1]) = (middle.X + far * MathF.Cos(angle), far * 0.85f * MathF.Sin(angle) - middle.Y);
        }
        return Shape.Blob(points);
    }
}
