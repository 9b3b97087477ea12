using System.Globalization;

namespace Kelmo.Films;

/// <summary>A place on the stage, from the middle; or beside somebody.</summary>
/// <param name="Depth">-1 further back, 1 in front.</param>
public sealed record FilmSpot(float? X, float? Y, int Depth = 0, string? Beside = null);

/// <summary>The words of a phrase, one after the other.</summary>
sealed class FilmWords(IEnumerable<string> words)
{
    readonly List<string> rest = [.. words];

    public bool IsOver => rest.Count == 0;

    public bool IsNumber => !IsOver && float.TryParse(rest[0], CultureInfo.InvariantCulture, out _);

    public string Next()
    {
        if (IsOver) throw new FormatException("a word is missing");
        string word = rest[0];
        rest.RemoveAt(0);
        return word.ToLowerInvariant();
    }

    public bool Take(string word)
    {
        if (IsOver || !rest[0].Equals(word, StringComparison.OrdinalIgnoreCase)) return false;
        rest.RemoveAt(0);
        return true;
    }

    public float Number(float otherwise) => IsNumber ? float.Parse(Next(), CultureInfo.InvariantCulture) : otherwise;

    /// <summary>The longest name that begins here.</summary>
    public string Name()
    {
        for (int count = rest.Count; count > 0; count--)
        {
            string name = string.Concat(rest.Take(count));
            if (!Wardrobe.Knows(name)) continue;
            rest.RemoveRange(0, count);
            return Wardrobe.Plain(name);
        }
        throw new FormatException(IsOver ? "a name is missing" : $"nobody and nothing is called \"{string.Join(' ', rest)}\"");
    }

    /// <summary>"far left", "middle back", "sky", "200", "200 -50", "Mary"</summary>
    public FilmSpot Spot()
    {
        float far = Take("far") ? Stage.Far : Take("near") ? Stage.Near : Stage.Side;
        float? x = Take("left") ? -far : Take("right") ? far : Take("middle") || Take("center") ? 0 : null, y = null;
        if (x is null && IsNumber) x = Number(0);
        if (Take("sky")) y = Stage.Sky;
        else if (IsNumber) y = Number(0);
        int depth = Take("back") ? -1 : Take("front") ? 1 : 0;
        return x is null && y is null && depth == 0 ? new FilmSpot(null, null, Beside: Name()) : new FilmSpot(x, y, depth);
    }
}
