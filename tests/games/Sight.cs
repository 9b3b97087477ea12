namespace Kelmo.Tests.Games;

/// <summary>What a screen shows at one moment, for comparing it with another: where everything is, and all words.</summary>
static class Sight
{
    public static string[] Everything() =>
        [.. Shown().Where(visual => visual.Object.FindAbove<Beckon>() is null).Select(visual => $"{visual.Object.Path} at {visual.Object.WorldPosition:0.0}: {Words(visual)}")];

    /// <summary>Points, hearts, seconds: whatever a game counts.</summary>
    public static string[] Numbers() => [.. Shown().Select(Words).Where(words => words.Any(char.IsDigit))];

    public static IEnumerable<string> WordsWithoutClocks() => Shown().Select(Words).Where(words => !words.Contains(':'));

    /// <summary>Each number by its place in the tree, and the hearts that are left: for seeing what has got less.</summary>
    public static Dictionary<string, int> Counts()
    {
        var counts = new Dictionary<string, int>();
        foreach (Visual visual in Shown())
            if (int.TryParse(string.Concat(Words(visual).Where(char.IsDigit)), out int number)) counts[visual.Object.Path] = number;
        foreach (Art.HeartRow hearts in Scenes.Objects().OfType<Art.HeartRow>()) counts[hearts.Path] = hearts.Left;
        return counts;
    }

    static IEnumerable<Visual> Shown() => Visual.InDrawingOrder().Where(visual => visual.VisibleAlpha > 0);

    static string Words(Visual visual) => visual is IReadable readable ? readable.Text : "";
}
