using System.Globalization;
using Kelmo.Utils.Localization;
using SkiaSharp;

namespace Kelmo.Benchmarks;

/// <summary>
/// Saves a story as somebody sees it who hears each line to its end: a picture every second or two, with what is said then below it.
/// Whoever changes a story looks whether all that the words speak of is there.
/// </summary>
static class Watching
{
    const float WhileSpoken = 1.5f, WhilePlayed = 2, Soon = 0.4f, Longest = 900, AfterTheEnd = 2;

    const int Columns = 4, Rows = 5, Width = 392, Height = 220, WordsHeight = 46, Gap = 4, Quality = 82;

    static readonly TextStyle style = new(15, Art.Pal.Cocoa, Weight.Medium) { Width = Width - 8, Height = WordsHeight, Lines = 3 };

    /// <param name="story">film, adventure or lesson</param>
    /// <param name="rest">The numbers of the weeks; before them pt or es, if it isn't to be English.</param>
    public static void Save(string story, string[] rest)
    {
        var language = LocalizationLanguage.English;
        foreach (string word in rest)
        {
            if (int.TryParse(word, CultureInfo.InvariantCulture, out int week)) SaveSheets($"{story}-{week:00}", Watch(story, week, language));
            else language = LanguageTag.Of(word);
        }
    }

    static List<(SKImage Seen, string Said)> Watch(string story, int week, LocalizationLanguage language)
    {
        var pictures = new List<(SKImage, string)>();
        using var audience = new Audience(story, $"{week}", language);
        double begin = Time.Now, next = begin, end = begin + Longest;
        while (Time.Now < end)
        {
            string? words = Audience.Words;
            if (Time.Now >= next)
            {
                pictures.Add((SKImage.FromEncodedData(audience.Play.Paint(Width, Height)), $"{Time.Now - begin:0}  {words}"));
                next = Time.Now + (words is null && story != Audience.Film ? WhilePlayed : WhileSpoken);
            }
            else if (words is not null && pictures[^1].Item2.EndsWith("  ", StringComparison.Ordinal)) next = Math.Min(next, Time.Now + Soon);
            audience.GoOn();
            if (audience.IsOver) end = Math.Min(end, Time.Now + AfterTheEnd);
        }
        return pictures;
    }

    static void SaveSheets(string name, List<(SKImage Seen, string Said)> pictures)
    {
        int number = 1;
        foreach ((SKImage Seen, string Said)[] some in pictures.Chunk(Columns * Rows))
        {
            int rows = (some.Length + Columns - 1) / Columns;
            using SKSurface surface = SKSurface.Create(new SKImageInfo(Columns * (Width + Gap), rows * (Height + WordsHeight + Gap)));
            surface.Canvas.Clear(SKColors.White);
            for (int i = 0; i < some.Length; i++)
            {
                float x = i % Columns * (Width + Gap), y = i / Columns * (Height + WordsHeight + Gap);
                surface.Canvas.DrawImage(some[i].Seen, x, y, SKSamplingOptions.Default);
                new TextBlock(some[i].Said, style).Draw(surface.Canvas, x + Width / 2f, y + Height + WordsHeight / 2f);
                some[i].Seen.Dispose();
            }
            using SKImage sheet = surface.Snapshot();
            using SKData jpeg = sheet.Encode(SKEncodedImageFormat.Jpeg, Quality);
            File.WriteAllBytes($"{name}-{number++}.jpg", jpeg.ToArray());
        }
    }
}
