using System.Text.RegularExpressions;

namespace Kelmo.Games.JesusEnsinaOrar2;

/// <summary>A verse of the prayer; in the texts its missing words stand in curly brackets.</summary>
sealed partial class Verse(string text, int number)
{
    /// <summary>All of them, in the child's language.</summary>
    public static IReadOnlyList<Verse> All => [.. Texts.Story("verse").Select((text, i) => new Verse(text.Now, i + 1))];

    /// <summary>The first one is 1.</summary>
    public int Number => number;

    /// <summary>Line by line, what stands there and what is missing.</summary>
    public IReadOnlyList<IReadOnlyList<(string Text, bool IsMissing)>> Lines { get; } =
        [.. text.Split('\n').Select(line => Gaps().Split(line).Where(part => part != "").Select(part => (part.Trim('{', '}'), part[0] == '{')).ToArray())];

    public IReadOnlyList<string> Missing => [.. Lines.SelectMany(line => line).Where(part => part.IsMissing).Select(part => part.Text)];

    /// <summary>In its lines.</summary>
    public string Written => text.Replace("{", "").Replace("}", "");

    public string Whole => Written.Replace('\n', ' ');

    /// <summary>With a pause for each missing word.</summary>
    public string WithPauses => Gaps().Replace(text, "…").Replace('\n', ' ');

    [GeneratedRegex(@"(\{[^}]+\})")] private static partial Regex Gaps();
}
