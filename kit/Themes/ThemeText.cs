using System.Text.RegularExpressions;
using Kelmo.Films;

namespace Kelmo;

/// <summary>A mistake in a text that somebody has written, with its line.</summary>
public sealed class ThemeFault(int line, string message) : FormatException($"line {line}: {message}");

/// <summary>A line of a theme's text.</summary>
public sealed record ThemeLine(int Number, string Text)
{
    /// <summary>"English | Portuguese | Spanish". A "-" stands for a language that has nothing here.</summary>
    public Term Words() => Term.Read(Text) is Term words
        ? new Term(Said(words.Pt), Said(words.En), Said(words.Es))
        : throw Fault("words stand in three languages: English | Portuguese | Spanish");

    /// <summary>"Noah", or one for each language: "Ship | Moon | Moon".</summary>
    public Term Drawing()
    {
        Term drawn = Text.Contains('|') ? Words() : new Term(Text, Text, Text);
        foreach (Func<Term, string> language in Term.Languages)
            if (!Wardrobe.Draws(language(drawn))) throw Fault($"there is no drawing \"{language(drawn)}\"");
        return drawn;
    }

    static string Said(string words) => words == "-" ? "" : words;

    /// <summary>What stands before and after a sign, such as "=" or ":"; the whole line and nothing without it.</summary>
    public (ThemeLine Before, ThemeLine? After) Cut(char sign) => Text.IndexOf(sign) is >= 0 and int at
        ? (this with { Text = Text[..at].Trim() }, this with { Text = Text[(at + 1)..].Trim() })
        : (this, null);

    public ThemeFault Fault(string message) => new(Number, $"\"{Text}\": {message}");
}

/// <summary>The plain texts of a theme: lines that belong together, parted by empty ones. What begins with # is for people.</summary>
static partial class ThemeText
{
    /// <summary>Reads one piece after the other. A piece with a mistake is left out and told of; the others stay.</summary>
    public static List<T> Read<T>(IEnumerable<string> lines, Func<IReadOnlyList<ThemeLine>, T?> read, Action<ThemeFault> tell) where T : class
    {
        var pieces = new List<T>();
        foreach (List<ThemeLine> block in Blocks(lines))
        {
            try
            {
                if (read(block) is T piece) pieces.Add(piece);
            }
            catch (ThemeFault fault) { tell(fault); }
        }
        return pieces;
    }

    static IEnumerable<List<ThemeLine>> Blocks(IEnumerable<string> lines)
    {
        var block = new List<ThemeLine>();
        int number = 0;
        foreach (string line in lines)
        {
            number++;
            if (line.StartsWith('#')) continue;
            if (line.Trim() != "") block.Add(new ThemeLine(number, Blanks().Replace(line.Trim(), " ")));
            else if (block.Count > 0)
            {
                yield return block;
                block = [];
            }
        }
        if (block.Count > 0) yield return block;
    }

    [GeneratedRegex(@"\s+")] private static partial Regex Blanks();
}
