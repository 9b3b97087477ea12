using SkiaSharp;

namespace Engine;

/// <summary>
/// A picture repeated over an area, which can run on for ever: waves, clouds, a road.
/// <code>new Wallpaper(new Picture(DrawWave, frame: new SKRect(0, 0, 200, 60)) { Repeats = true }, 1280, 60) { Speed = new(-40, 0) }</code>
/// </summary>
public sealed class Wallpaper(Picture picture, float width, float height) : Visual
{
    readonly Stencil stencil = new();
    readonly SKPath area = Area(width, height);

    /// <summary>How far the picture is moved within its area.</summary>
    public Vector2 Offset { get; set; }

    /// <summary>Units a second, in the time of the game.</summary>
    public Vector2 Speed { get; set; }

    public override IEnumerable<Picture> Pictures => [picture];

    public override SKRect Bounds => SKRect.Create(-width / 2, -height / 2, width, height);

    public override void Draw(Painter painter)
    {
        painter.Cut(stencil, area, Object);
        painter.DrawRepeated(picture, Object, RestScale, Offset);
    }

    protected override void OnFrame()
    {
        Offset += Speed * Time.Delta;
        Offset = new Vector2(Offset.X % picture.Size.X, Offset.Y % picture.Size.Y);     // large numbers would lose their fractions
    }

    static SKPath Area(float width, float height)
    {
        using var builder = new SKPathBuilder();
        builder.AddRect(SKRect.Create(-width / 2, -height / 2, width, height));
        return builder.Detach();
    }
}
