using SkiaSharp;

namespace Engine;

/// <summary>A plain upright rectangle, whose size may change in every frame.</summary>
public sealed class Bar(float width, float height, SKColor colour) : Visual
{
    public float Width { get; set; } = width;

    public float Height { get; set; } = height;

    public override IEnumerable<Picture> Pictures => [];

    public override SKRect Bounds => SKRect.Create(-Width / 2, -Height / 2, Width, Height);

    public override void Draw(Painter painter) => painter.Fill(Bounds, Object, colour);
}
