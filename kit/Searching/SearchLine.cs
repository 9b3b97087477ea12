using System.Globalization;
using System.Text.RegularExpressions;

namespace Kelmo.Games.Generics;

/// <summary>One line of a <see cref="SearchPicture"/>: who or what, where, how large, what it does, and after a colon how it answers a tap.</summary>
/// <param name="Size">How high a grown-up is there, so that all who stand at one depth have the same number.</param>
sealed partial record SearchLine(bool IsSought, string Name, Vector2 Foot, float Size, string[] Does, string[] Answers)
{
    /// <summary>Empty lines and those with a # at their beginning are for people.</summary>
    public static IEnumerable<SearchLine> ReadAll(IEnumerable<string> lines) =>
        lines.Select(line => line.Trim()).Where(line => line is not "" and not ['#', ..]).Select(Read);

    static SearchLine Read(string line)
    {
        Match it = Form().Match(line);
        if (!it.Success) throw new FormatException($"\"{line}\" isn't written as \"Martha -230 40 180 left wave : pop hops\"");
        float Number(string group) => float.Parse(it.Groups[group].Value, CultureInfo.InvariantCulture);
        string[] Words(string group) => it.Groups[group].Value.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        Vector2 foot = new(Number("x"), Number("y"));
        return new SearchLine(it.Groups["find"].Success, it.Groups["name"].Value, foot, Number("size"), Words("does"), Words("answers"));
    }

    [GeneratedRegex(@"^(?<find>find )?\s*(?<name>.+?)\s+(?<x>-?\d+)\s+(?<y>-?\d+)\s+(?<size>\d+)(?<does>[^:]*)(:(?<answers>.*))?$")]
    private static partial Regex Form();
}
