using System.Runtime.InteropServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Most scenery leaves half of its frame empty: hills have air above them. An image without that air takes half the memory, and
/// is drawn faster.
/// </summary>
internal static class Margins
{
    /// <summary>Cuts off what is empty around a drawing.</summary>
    /// <param name="pixels">Where the image lies; it goes along.</param>
    /// <returns>The image itself if there is little to cut off.</returns>
    public static SKImage CutOff(SKImage image, ref SKRectI pixels)
    {
        using SKPixmap all = image.PeekPixels();
        SKRectI painted = Painted(all);
        if (painted.Width * painted.Height > all.Width * all.Height * 0.9f) return image;
        using SKBitmap cut = SystemMemory.Bitmap(painted.Width, painted.Height);
        image.ReadPixels(cut.Info, cut.GetPixels(), cut.RowBytes, painted.Left, painted.Top);
        cut.SetImmutable();
        image.Dispose();
        painted.Offset(pixels.Location);
        pixels = painted;
        return SKImage.FromBitmap(cut);
    }

    /// <summary>All that isn't empty, with an empty rim: an image that is stretched or turned needs it for a soft edge.</summary>
    static SKRectI Painted(SKPixmap all)
    {
        int width = all.Width, top = 0, bottom = all.Height, left = width, right = 0;
        while (top < bottom && !Row(top).ContainsAnyExcept(0u)) top++;
        while (bottom > top && !Row(bottom - 1).ContainsAnyExcept(0u)) bottom--;
        for (int y = top; y < bottom; y++)
        {
            int first = Row(y)[..left].IndexOfAnyExcept(0u), last = Row(y)[right..].LastIndexOfAnyExcept(0u);
            if (first >= 0) left = first;
            if (last >= 0) right += last + 1;
        }
        if (top == bottom) return SKRectI.Create(1, 1);
        return SKRectI.Intersect(SKRectI.Create(width, all.Height), new SKRectI(left - 1, top - 1, right + 1, bottom + 1));

        ReadOnlySpan<uint> Row(int y) => MemoryMarshal.Cast<byte, uint>(all.GetPixelSpan()).Slice(y * all.RowBytes / sizeof(uint), width);
    }
}
