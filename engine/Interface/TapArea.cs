using SkiaSharp;

namespace Engine;

/// <summary>Can be tapped but not seen: a part of a large picture, or a place that is easier to hit than a thin thing.</summary>
public sealed class TapArea : Visual
{
    readonly float width, height;

    public TapArea(float width, float height)
    {
        (this.width, this.height) = (width, height);
        Touchable = true;
    }

    public override IEnumerable<Picture> Pictures => [];

    public override SKRect Bounds => SKRect.Create(-width / 2, -height / 2, width, height);

    public override void Draw(Painter painter) { }
}
