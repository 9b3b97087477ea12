using System.Text.RegularExpressions;
using Kelmo.Films;

namespace Kelmo;

/// <summary>
/// What a question speaks of, as a picture for those who can't read it: "What do we get from sheep?" shows a sheep. It is found by the
/// question's own words, and is never one of the answers.
/// </summary>
public static partial class QuestionTopic
{
    static readonly IReadOnlySet<string> small = new HashSet<string> { "the", "a", "an", "of", "and", "in", "on", "with", "good", "little", "big" };

    static readonly IReadOnlyDictionary<string, string> plurals = new Dictionary<string, string>
    {
        ["loaves"] = "loaf", ["men"] = "man", ["wolves"] = "wolf", ["women"] = "woman", ["children"] = "child", ["babies"] = "baby", ["fishes"] = "fish",
    };

    /// <summary>Nothing where the question names nothing that can be drawn.</summary>
    /// <param name="things">Of the theme: they are known to the child.</param>
    public static Picture? Of(Question question, IEnumerable<Thing> things) => DrawnIn(question, things) is string drawn ? Wardrobe.Picture(drawn) : null;

    /// <summary>The name of the drawing.</summary>
    public static string? DrawnIn(Question question, IEnumerable<Thing> things)
    {
        string[] asked = [.. WordsOf(question.Ask.En)];
        HashSet<string> told = [.. question.Answers.SelectMany(answer => WordsOf($"{answer.Text.En} {answer.Drawn?.En}"))];
        IEnumerable<(string Drawn, string[] Words)> known = things.Select(thing => (thing.Drawn, Words: WordsOf(thing.Word.En).ToArray()));
        IEnumerable<(string Drawn, string[] Words)> people = Name().Matches(question.Ask.En).Skip(1).Select(name => name.Value).Where(name => Wardrobe.Draws(name)).Select(name => (name, WordsOf(name).ToArray()));
        return known.Concat(people).Where(it => it.Words.Length > 0 && it.Words.All(asked.Contains) && !it.Words.Any(told.Contains)).OrderByDescending(it => it.Words.Length).FirstOrDefault().Drawn;
    }

    static IEnumerable<string> WordsOf(string text) => Word().Matches(text.ToLowerInvariant()).Select(word => Single(word.Value)).Where(word => !small.Contains(word));

    static string Single(string word) => plurals.TryGetValue(word, out string? one) ? one : word.Length > 3 && word.EndsWith('s') && !word.EndsWith("ss", StringComparison.Ordinal) && word != "jesus" ? word[..^1] : word;

    [GeneratedRegex(@"\p{L}+")] private static partial Regex Word();

    /// <summary>The first one begins the sentence.</summary>
    [GeneratedRegex(@"\p{Lu}\p{Ll}+")] private static partial Regex Name();
}
