namespace Art;

/// <summary>
/// Shows any picture in another material: <c>Material.Cloth.Of(Scenery.Galilee)</c>. What has no background keeps its
/// outline, so a cat can be woven and get up. Keep the result in a static field, as with all pictures.
/// </summary>
public sealed partial class Material
{
    readonly Action<SKCanvas, Picture, SKRect> draw;

    Material(Action<SKCanvas, Picture, SKRect> draw) => this.draw = draw;

    /// <summary>Woven of wool.</summary>
    public static readonly Material Cloth = new(DrawCloth);

    /// <summary>Built of sand on the beach.</summary>
    public static readonly Material WetSand = new(DrawSand);

    /// <summary>Drawn with chalk: only the outlines, in white.</summary>
    public static readonly Material Chalk = new(DrawChalk);

    public Picture Of(Picture picture) => new(canvas =>
    {
        SKRect room = picture.Bounds;
        int saved = canvas.SaveLayer(room, null);                     // so that all that follows stays on what is painted
        draw(canvas, picture, room);
        canvas.RestoreToCount(saved);
    }, picture.Bounds);

    /// <summary>What shows in the joints between many small pieces: the small picture is fine enough for it, and quick.</summary>
    static void DrawJoints(SKCanvas canvas, SKBitmap pixels, SKRect room, SKColorFilter filter)
    {
        using SKImage image = SKImage.FromBitmap(pixels);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.DrawImage(image, room, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    static void DrawThrough(SKCanvas canvas, Picture picture, SKColorFilter filter)
    {
        using var paint = new SKPaint { ColorFilter = filter };
        int saved = canvas.SaveLayer(paint);
        picture.Draw(canvas);
        canvas.RestoreToCount(saved);
    }

    /// <summary>Nearer to grey at 0, stronger colours above 1; then lighter or darker.</summary>
    static SKColorFilter Colours(float strength, float light = 1, float more = 0)
    {
        float r = 0.3f * (1 - strength) * light, g = 0.59f * (1 - strength) * light, b = 0.11f * (1 - strength) * light, own = strength * light;
        return SKColorFilter.CreateColorMatrix([r + own, g, b, 0, more, r, g + own, b, 0, more, r, g, b + own, 0, more, 0, 0, 0, 1, 0]);
    }

    static SKPaint Over(SKColor colour, float width = 0) => new()
    {
        IsAntialias = true,
        Color = colour,
        BlendMode = SKBlendMode.SrcATop,
        Style = width > 0 ? SKPaintStyle.Stroke : SKPaintStyle.Fill,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    static SKColor ColourAt(SKBitmap pixels, SKRect room, float x, float y) => pixels.GetPixel(
        Math.Clamp((int)((x - room.Left) / room.Width * pixels.Width), 0, pixels.Width - 1), Math.Clamp((int)((y - room.Top) / room.Height * pixels.Height), 0, pixels.Height - 1));

    static SKBitmap Small(Picture picture, SKRect room, float scale)
    {
        var pixels = new SKBitmap(new SKImageInfo((int)(room.Width * scale) + 1, (int)(room.Height * scale) + 1, SKColorType.Rgba8888, SKAlphaType.Premul));
        pixels.Erase(SKColors.Empty);
        using var canvas = new SKCanvas(pixels);
        canvas.Scale(pixels.Width / room.Width, pixels.Height / room.Height);
        canvas.Translate(-room.Left, -room.Top);
        picture.Draw(canvas);
        return pixels;
    }
}
