using System.Diagnostics;

namespace Art.Gallery;

/// <summary>Something that the gallery saves. Every static field of such a type is found by itself.</summary>
public interface IPage
{
    string Name { get; }

    void Save(string folder);
}

static class Page
{
    /// <summary>Saves a drawing as PNG and tells how long it took.</summary>
    public static void Save(string path, float width, float height, SKColor background, Action<SKCanvas> draw)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)width, (int)height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        surface.Canvas.Clear(background);
        long begin = Stopwatch.GetTimestamp();
        draw(surface.Canvas);
        double milliseconds = Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
        using SKImage image = surface.Snapshot();
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(path, png.ToArray());
        Console.WriteLine($"{milliseconds,6:0} ms  {path}");
    }
}
