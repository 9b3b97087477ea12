using System.Collections.Concurrent;
using Kelmo.Films;

namespace Kelmo;

/// <summary>A question with its answers, the right one first. Whoever shows them mixes them.</summary>
/// <param name="About">A virtue, or a school subject such as "math".</param>
public sealed record Question(string About, Term Ask, IReadOnlyList<Answer> Answers)
{
    /// <summary>For children of which age groups it is.</summary>
    public AgeBand Ages { get; init; }

    /// <summary>What stands beside the question for children who can't read yet, where its own words name nothing that can be drawn.</summary>
    public Term? Drawn { get; init; }

    public Answer Right => Answers[0];

    public bool IsOfSchool => Subjects.Contains(About);

    /// <summary>School questions about a foreign language are left out where there is none.</summary>
    public bool IsAskedNow => Ask.Now != "";

    public static readonly IReadOnlyList<string>
        Virtues = ["faith", "loyalty", "honesty", "gratitude", "kindness", "respect", "forgiveness", "love", "wisdom", "obedience"],
        Subjects = ["science", "history", "language", "geography", "foreign", "christian", "math"];

    /// <summary>
    /// A game's own questions, or a theme's. A mistake is told with its line, and that question left out; where an age can't be read,
    /// all questions up to the next one, since nobody knows for whom they are.
    /// </summary>
    public static List<Question> Read(IEnumerable<string> lines, Action<ThemeFault> tell)
    {
        AgeBand? ages = AgeBand.TwoToFive;
        return ThemeText.Read(lines, block =>
        {
            if (block[0].Text.IndexOfAny([':', '|']) < 0)
            {
                ages = null;
                ages = AgeBands.Read(block[0]);
                block = [.. block.Skip(1)];
            }
            return block.Count == 0 || ages is not AgeBand known ? null : ReadOne(block, known);
        }, tell);
    }

    static Question ReadOne(IReadOnlyList<ThemeLine> block, AgeBand ages)
    {
        var (about, ask) = block[0].Cut(':');
        if (ask is null || !(Virtues.Contains(about.Text) || Subjects.Contains(about.Text)))
            throw block[0].Fault($"a question begins with what it is about: {string.Join(", ", Virtues.Concat(Subjects))}");
        if (block.Count < 3) throw block[0].Fault("a question needs its answers below it, the right one first");
        var (words, drawing) = ask.Cut('=');
        var question = new Question(about.Text, words.Words(), [.. block.Skip(1).Select(Answer.Read)]) { Ages = ages, Drawn = drawing?.Drawing() };
        foreach (Func<Term, string> language in Term.Languages)
            if (language(question.Ask) != "" && question.Answers.Select(answer => language(answer.Text)).Distinct().Count() < question.Answers.Count)
                throw block[0].Fault("two answers are equal");
        if (ages == AgeBand.TwoToFive && question.Answers.Any(answer => answer.Drawn is null))
            throw block[0].Fault("children of 2 to 5 can't read: each answer needs a drawing");
        return question;
    }
}

/// <param name="Drawn">What stands beside the words for children who can't read yet: "Noah", "5 loaf". Rhymes need another one in each language.</param>
public sealed record Answer(Term Text, Term? Drawn)
{
    readonly ConcurrentDictionary<string, Picture> pictures = [];

    public Picture? Picture => Drawn is null ? null : pictures.GetOrAdd(Drawn.Now, Wardrobe.Picture);

    internal static Answer Read(ThemeLine line)
    {
        var (words, drawing) = line.Cut('=');
        return new Answer(words.Words(), drawing?.Drawing());
    }
}
