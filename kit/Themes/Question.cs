using Kelmo.Films;

namespace Kelmo;

/// <summary>A question with its answers, the right one first. Whoever shows them mixes them.</summary>
/// <param name="About">A virtue, or a school subject such as "math".</param>
public sealed record Question(string About, Term Ask, IReadOnlyList<Answer> Answers)
{
    /// <summary>For children of which age groups it is.</summary>
    public AgeBand Ages { get; init; }

    public Answer Right => Answers[0];

    public bool IsOfSchool => Subjects.Contains(About);

    /// <summary>School questions about a foreign language are left out where there is none.</summary>
    public bool IsAskedNow => Ask.Now != "";

    public static readonly IReadOnlyList<string>
        Virtues = ["faith", "loyalty", "honesty", "gratitude", "kindness", "respect", "forgiveness", "love", "wisdom", "obedience"],
        Subjects = ["science", "history", "language", "geography", "foreign", "christian", "math"];

    /// <summary>A game's own questions, or a theme's. A mistake is told with its line, and that question left out.</summary>
    public static List<Question> Read(IEnumerable<string> lines, Action<ThemeFault> tell)
    {
        AgeBand ages = default;
        return ThemeText.Read(lines, block =>
        {
            if (block[0].Text.StartsWith("ages ", StringComparison.Ordinal))
            {
                ages = AgeBands.Read(block[0]);
                block = [.. block.Skip(1)];
            }
            return block.Count == 0 ? null : ReadOne(block) with { Ages = ages };
        }, tell);
    }

    static Question ReadOne(IReadOnlyList<ThemeLine> block)
    {
        var (about, ask) = block[0].Cut(':');
        if (ask is null || !(Virtues.Contains(about.Text) || Subjects.Contains(about.Text)))
            throw block[0].Fault($"a question begins with what it is about: {string.Join(", ", Virtues.Concat(Subjects))}");
        if (block.Count < 3) throw block[0].Fault("a question needs its answers below it, the right one first");
        var question = new Question(about.Text, ask.Words(), [.. block.Skip(1).Select(Answer.Read)]);
        foreach (Func<Term, string> language in Term.Languages)
            if (language(question.Ask) != "" && question.Answers.Select(answer => language(answer.Text)).Distinct().Count() < question.Answers.Count)
                throw block[0].Fault("two answers are equal");
        return question;
    }
}

/// <param name="Drawn">What stands beside the words for children who can't read yet: "Noah", "5 loaf".</param>
public sealed record Answer(Term Text, string? Drawn)
{
    public Picture? Picture { get; } = Drawn is null ? null : Wardrobe.Picture(Drawn);

    internal static Answer Read(ThemeLine line)
    {
        var (words, drawn) = line.Cut('=');
        if (drawn is not null && !Wardrobe.Draws(drawn.Text)) throw line.Fault($"there is no drawing \"{drawn.Text}\"");
        return new Answer(words.Words(), drawn?.Text);
    }
}
