using SkiaSharp;

namespace Engine;

/// <summary>
/// A window: of its object and everything below it only what lies inside the shape is seen and can be tapped.
/// <code>new SceneObject("Tank") { new Clip(300, 200, radius: 20), new Prop(Pictures.Fish) }</code>
/// </summary>
public sealed class Clip(SKPath shape) : Component
{
    readonly Stencil stencil = new();
    SKPath? found = shape;
    Func<SKPath>? finder;

    public Clip(float width, float height, float radius = 0) : this(Box(width, height, radius)) { }

    /// <summary>Around the object's place, with y downwards. Another shape is another path: an iris that closes.</summary>
    public SKPath Shape
    {
        get => found ??= finder!();
        set => (found, finder) = (value, null);
    }

    /// <summary>For a shape that takes long to find, and another one in each frame: found only when somebody looks.</summary>
    public void FindShape(Func<SKPath> finder) => (found, this.finder) = (null, finder);

    internal Area Extent => Visual.Placed(Shape.Bounds, Object.WorldMatrix);

    internal Clip? Outer { get; set; }

    protected override void OnEnabled() => Object.Clip = this;

    protected override void OnDisabled()
    {
        if (Object.Clip == this) Object.Clip = null;
    }

    /// <param name="screen">What hangs out of it is never seen, however large the window is.</param>
    internal Mask In(Matrix3x2 toPixels, Mask screen) =>
        stencil.Lay(Shape, Matrix3x2.CreateScale(1, -1) * Object.DrawnMatrix * toPixels, Outer?.In(toPixels, screen) ?? screen);

    internal bool Contains(Vector2 point)
    {
        if (!Matrix3x2.Invert(Object.WorldMatrix, out Matrix3x2 inverse)) return false;
        Vector2 own = Vector2.Transform(point, inverse);
        return Shape.Contains(own.X, -own.Y) && (Outer?.Contains(point) ?? true);
    }

    static SKPath Box(float width, float height, float radius)
    {
        using var builder = new SKPathBuilder();
        SKRect area = SKRect.Create(-width / 2, -height / 2, width, height);
        if (radius > 0) builder.AddRoundRect(new SKRoundRect(area, radius));
        else builder.AddRect(area);
        return builder.Detach();
    }
}
