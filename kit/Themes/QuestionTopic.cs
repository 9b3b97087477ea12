using System.Text.RegularExpressions;
using Kelmo.Films;

namespace Kelmo;

/// <summary>
/// What a question speaks of, as a picture for those who can't read it: "What do we get from sheep?" shows a sheep. It is found by the
/// question's own words where its theme doesn't say what to draw, and is never one of the answers. A question about words speaks of
/// another thing in each language, and who learns an English word sees what it means.
/// </summary>
public static partial class QuestionTopic
{
    static readonly IReadOnlySet<string> small = new HashSet<string>
    {
        "the", "a", "an", "of", "and", "in", "on", "with", "good", "little", "big",
        "o", "os", "as", "um", "uma", "de", "do", "da", "dos", "das", "com", "bom", "boa", "el", "la", "los", "las", "un", "una", "del", "con", "buen", "buena",
    };

    /// <summary>They often mean something else than what is drawn: "what does", "to cross the sea", "a capital letter", "to bear fruit".</summary>
    static readonly IReadOnlySet<string> ambiguous = new HashSet<string> { "doe", "cross", "letter", "well", "rock", "bear", "ark" };

    static readonly IReadOnlyDictionary<string, string> plurals = new Dictionary<string, string>
    {
        ["loaves"] = "loaf", ["men"] = "man", ["wolves"] = "wolf", ["women"] = "woman", ["children"] = "child", ["babies"] = "baby", ["fishes"] = "fish",
    };

    /// <summary>A picture of what a question speaks of; nothing where it names nothing that can be drawn.</summary>
    /// <param name="things">Of the theme: they are known to the child.</param>
    public static Picture? Of(Question question, IEnumerable<Thing> things) => DrawnIn(question, things) is string drawn ? Wardrobe.Picture(drawn) : null;

    /// <summary>The name of the drawing.</summary>
    public static string? DrawnIn(Question question, IEnumerable<Thing> things)
    {
        if ((question.Drawn ?? (question.About == "foreign" ? question.Right.Drawn : null)) is Term chosen) return chosen.Now;
        Func<Term, string> language = question.About is "language" or "foreign" ? term => term.Now : term => term.En;
        string ask = language(question.Ask);
        string[] asked = [.. WordsOf(ask)];
        HashSet<string> told = [.. question.Answers.SelectMany(answer => WordsOf($"{language(answer.Text)} {answer.Drawn?.En}"))];
        HashSet<string> shown = [.. question.Answers.Select(answer => answer.Drawn).OfType<Term>().Select(language)];

        var known = things.Where(thing => !shown.Contains(thing.Drawn)).Select(thing => (thing.Drawn, Name: language(thing.Word)));
        var people = Name().Matches(ask).Skip(1).Select(name => name.Value).Where(name => Wardrobe.Draws(name))
            .Select(name => (Drawn: Namesake(name, things) ?? name, Name: name))
            .Where(person => !shown.Contains(person.Drawn));
        string? named = known.Concat(people)
            .Select(it => (it.Drawn, Words: WordsOf(it.Name).ToArray()))
            .Where(it => it.Words.Length > 0 && it.Words.All(asked.Contains) && !it.Words.Any(told.Contains))
            .OrderByDescending(it => it.Words.Length).FirstOrDefault().Drawn;      // "lost sheep" says more than "sheep"
        if (named is not null) return named;

        bool isEnglish = ask == question.Ask.En;                      // as are the drawings' names
        return isEnglish ? asked.FirstOrDefault(word => !told.Contains(word) && IsThing(word)) : null;
    }

    /// <summary>Whom a theme means by a name that others bear too: its "John" is John the Baptist, its "Mary" Mary Magdalene.</summary>
    static string? Namesake(string name, IEnumerable<Thing> things) =>
        things.FirstOrDefault(thing => thing.Person is not null && thing.Word.En.Split(' ').Contains(name))?.Drawn;

    /// <summary>An animal or a thing that can be drawn, also if the theme doesn't have it: rabbits that are counted.</summary>
    static bool IsThing(string word) =>
        !ambiguous.Contains(word) && Wardrobe.Pen(word) is not null && !(Wardrobe.Knows(word) && Wardrobe.Role(word, 0) is Figure);

    static IEnumerable<string> WordsOf(string text) => Word().Matches(text.ToLowerInvariant()).Select(word => Single(word.Value)).Where(word => !small.Contains(word));

    static string Single(string word)
    {
        if (plurals.TryGetValue(word, out string? one)) return one;
        bool isPlural = word.Length > 3 && word.EndsWith('s') && !word.EndsWith("ss", StringComparison.Ordinal) && word != "jesus";
        return isPlural ? word[..^1] : word;
    }

    [GeneratedRegex(@"\p{L}+")] private static partial Regex Word();

    /// <summary>The first one begins the sentence.</summary>
    [GeneratedRegex(@"\p{Lu}\p{Ll}+")] private static partial Regex Name();
}
