namespace Art.Gallery;

/// <summary>Screens of the program side by side in one small file, to be seen before anybody reads.</summary>
static class Poster
{
    const int Columns = 4, Width = 312, Gap = 6, Quality = 84;

    /// <param name="pictures">All of one size.</param>
    public static void Save(string file, IReadOnlyList<string> pictures)
    {
        SKImage[] screens = [.. pictures.Select(picture => SKImage.FromEncodedData(picture) ?? throw new InvalidDataException($"{picture} is no picture"))];
        int height = Width * screens[0].Height / screens[0].Width, rows = (screens.Length + Columns - 1) / Columns;
        using SKSurface surface = SKSurface.Create(new SKImageInfo(Columns * (Width + Gap) - Gap, rows * (height + Gap) - Gap));
        surface.Canvas.Clear(SKColors.White);
        for (int i = 0; i < screens.Length; i++)
        {
            SKRect place = SKRect.Create(i % Columns * (Width + Gap), i / Columns * (height + Gap), Width, height);
            surface.Canvas.DrawImage(screens[i], place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        using SKImage poster = surface.Snapshot();
        using SKData jpeg = poster.Encode(SKEncodedImageFormat.Jpeg, Quality);
        File.WriteAllBytes(file, jpeg.ToArray());
    }
}
