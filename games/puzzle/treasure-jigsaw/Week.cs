using System.Globalization;
using System.Text.RegularExpressions;

namespace Kelmo.Games.TesouroCeu;

/// <summary>What the treasure room takes from the week's story (weeks.txt): its light, who looks on, three pictures.</summary>
sealed partial record Week(int Number, Daylight Light, string[] Guests, StoryPicture[] Pictures)
{
    static readonly PerRun<Week?> latest = new();

    /// <summary>The one that is being played. It stays the same while a child plays, and so do its pictures.</summary>
    public static Week Now
    {
        get
        {
            int number = (int)AppController.SELECTED_WEEK;
            return latest.Value is Week known && known.Number == number ? known : latest.Value = Read(number);
        }
    }

    /// <summary>The picture that is put together now.</summary>
    public StoryPicture Current => Pictures[Math.Min((int)TesouroManager.CurrentStage, Pictures.Length) - 1];

    /// <summary>One tune in the dress of the hour, and a little higher or lower from week to week.</summary>
    public AudioClip Music => Sounds.Music("calm-lake", new Dress(Shift: Number % 5 - 6, Pace: 0.96, Lead: Light switch
    {
        Daylight.Dawn => "harp",
        Daylight.Evening => "vibes",
        _ => "glock",
    }));

    static Week Read(int number)
    {
        string line = new GameFiles("treasure-jigsaw").Lines("weeks.txt").First(it => it.StartsWith($"{number} ", StringComparison.Ordinal));
        string[] parts = line[(line.IndexOf(':') + 1)..].Split('|', StringSplitOptions.TrimEntries);
        return new Week(number, Enum.Parse<Daylight>(parts[0], ignoreCase: true), parts[1].Split(", "), [.. parts[2].Split(", ").Select(ReadPicture)]);
    }

    static StoryPicture ReadPicture(string text)
    {
        Match told = PictureForm().Match(text);
        if (!told.Success) throw new FormatException($"\"{text}\": a picture is written \"5 at -60 20 x1.4\"");
        ThemeBook book = ThemeBook.Now;
        int scene = Whole(told.Groups[1]) - 1;
        float size = float.Parse(told.Groups[4].ValueSpan, CultureInfo.InvariantCulture);
        return new StoryPicture(() => book.Still(scene), new(Whole(told.Groups[2]), Whole(told.Groups[3])), size);
    }

    static int Whole(Group digits) => int.Parse(digits.ValueSpan, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture);

    [GeneratedRegex("^([0-9]+) at (-?[0-9]+) (-?[0-9]+) x([0-9.]+)$")] private static partial Regex PictureForm();
}
