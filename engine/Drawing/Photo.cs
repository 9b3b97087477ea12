using SkiaSharp;

namespace Engine;

/// <summary>Takes a picture of the screen, for a card or a drawing that a child has made.</summary>
public static class Photo
{
    /// <summary>What is seen now in a part of the world, in the size in which it is shown, as a PNG file.</summary>
    public static byte[] Take(Area area)
    {
        World world = World.Current;
        Vector2 screen = Camera.ScreenSize;
        float density = world.Gallery.PixelsPerUnit is > 0 and float shown ? shown : 1;
        var whole = new SKImageInfo((int)(screen.X * density), (int)(screen.Y * density), SKImageInfo.PlatformColorType, SKAlphaType.Opaque);
        using SKSurface surface = world.Gallery.GraphicsCard is GRContext card ? SKSurface.Create(card, false, whole) : SKSurface.Create(whole);
        var painter = new Painter(world) { Sides = SKColors.White };
        painter.Compose(whole.Width, whole.Height);
        painter.Draw(surface.Canvas);
        Vector2 least = Camera.ToScreen(area.Least) * density, most = Camera.ToScreen(area.Most) * density;
        SKRectI part = SKRectI.Create((int)MathF.Round(whole.Width / 2f + least.X), (int)MathF.Round(whole.Height / 2f - most.Y),
            (int)MathF.Round(most.X - least.X), (int)MathF.Round(most.Y - least.Y));
        part.Intersect(whole.Rect);
        using SKImage image = surface.Snapshot(part);
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }
}
