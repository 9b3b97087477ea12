using SkiaSharp;

namespace Engine;

/// <summary>Takes a picture of the screen, for a card or a drawing that a child has made.</summary>
public static class Photo
{
    /// <summary>How many pixels of a picture make a unit of the screen.</summary>
    public static float PixelsPerUnit => World.Current.Gallery.PixelsPerUnit is > 0 and float shown ? shown : 1;

    /// <summary>A PNG file as a picture, a unit for each pixel, around its middle.</summary>
    public static Picture Read(byte[] png) => Of(SKImage.FromEncodedData(png) ?? throw new InvalidDataException("This is no picture."));

    /// <summary>What is seen now in a part of the world, to be shown at once: a file would take longer.</summary>
    public static Picture Show(Area area) => Of(Shoot(area));

    static Picture Of(SKImage image)
    {
        SKRect room = SKRect.Create(-image.Width / 2f, -image.Height / 2f, image.Width, image.Height);
        return new Picture(canvas => canvas.DrawImage(image, room, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)), room);
    }

    /// <summary>What is seen now in a part of the world, in the size in which it is shown, as a PNG file.</summary>
    public static byte[] Take(Area area)
    {
        using SKImage image = Shoot(area);
        return Pack(image);
    }

    static SKImage Shoot(Area area)
    {
        World world = World.Current;
        Vector2 screen = Camera.ScreenSize;
        bool isUnseen = world.Gallery.PixelsPerUnit == 0;                       // a test
        if (isUnseen) world.Gallery.FitTo((int)screen.X, (int)screen.Y);
        float density = PixelsPerUnit;
        var whole = new SKImageInfo((int)(screen.X * density), (int)(screen.Y * density), SKImageInfo.PlatformColorType, SKAlphaType.Opaque);
        using SKSurface surface = (world.Gallery.GraphicsCard is GRContext card ? SKSurface.Create(card, false, whole) : null) ?? SKSurface.Create(whole);
        var painter = new Painter(world) { Sides = SKColors.White };
        painter.Compose(whole.Width, whole.Height);
        Vector2 least = Camera.ToScreen(area.Least) * density, most = Camera.ToScreen(area.Most) * density;
        SKRectI part = SKRectI.Create((int)MathF.Round(whole.Width / 2f + least.X), (int)MathF.Round(whole.Height / 2f - most.Y),
            (int)MathF.Round(most.X - least.X), (int)MathF.Round(most.Y - least.Y));
        part.Intersect(whole.Rect);
        surface.Canvas.ClipRect(part);
        painter.Draw(surface.Canvas);
        if (isUnseen) world.Gallery.FitTo(0, 0);                                // else all scenes to come would be painted for nobody
        SKImage image = surface.Snapshot(part);
        if (!image.IsTextureBacked) return image;
        using (image) return image.ToRasterImage()!;                  // else it would be gone with the window's card
    }

    /// <summary>As a PNG file, packed lightly: the child waits for it, and the smallest file would take five times as long.</summary>
    static byte[] Pack(SKImage image)
    {
        using SKPixmap pixels = image.PeekPixels()!;
        using SKData png = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 1))!;
        return png.ToArray();
    }

    /// <summary>All pictures that are seen now in a part of the screen as one, stroke by stroke: sharp in any size.</summary>
    public static Picture Sketch(Area area)
    {
        var room = new SKRect(area.Least.X, -area.Most.Y, area.Most.X, -area.Least.Y);
        using var recorder = new SKPictureRecorder();
        new Painter(World.Current).Sketch(recorder.BeginRecording(room));
        SKPicture strokes = recorder.EndRecording();
        return new Picture(canvas => canvas.DrawPicture(strokes), room);
    }
}
