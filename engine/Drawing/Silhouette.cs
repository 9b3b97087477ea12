using System.Collections;
using SkiaSharp;

namespace Engine;

/// <summary>Where an image has more than a breath of colour: a bit for each pixel, a thirtieth of what the image itself takes.</summary>
internal sealed class Silhouette
{
    const int BytesPerPixel = 4, Alpha = 3, Breath = 127;

    readonly int width, height;
    readonly BitArray solid;

    public Silhouette(SKImage image)
    {
        using SKPixmap read = image.PeekPixels();
        ReadOnlySpan<byte> bytes = read.GetPixelSpan();
        (width, height) = (read.Width, read.Height);
        solid = new(width * height);
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++)
                if (bytes[y * read.RowBytes + x * BytesPerPixel + Alpha] > Breath) solid[y * width + x] = true;
    }

    /// <summary>Beyond its edge lies what lies at the edge.</summary>
    public bool IsSolidAt(int x, int y) => solid[Math.Clamp(y, 0, height - 1) * width + Math.Clamp(x, 0, width - 1)];
}
