using System.Diagnostics.CodeAnalysis;

namespace Brotevo;

/// <summary>What is said in a week, from its week.json: by the doctor before and after the level, and by the people in it.</summary>
/// <param name="Music">The level's tune.</param>
/// <param name="Signs">What letters mean in this week's level, beside those of signs.json.</param>
/// <param name="People">Who waits at 1, at 2 and so on. The last one ends the level.</param>
sealed record WeekFile(string Music, Term[] Before, Term[] After, Talker[] People)
{
    public Dictionary<char, string> Signs { get; init; } = [];

    /// <summary>What the doctor shows in weeks 3 to 8: the art kit's drawing for each of his pictures.</summary>
    public Dictionary<string, string> Pictures { get; init; } = [];

    [return: NotNullIfNotNull(nameof(lines))]
    public static Conversation? Talk(Term[]? lines) => lines is null ? null : new Conversation { Dialogs = [.. lines.Select(line => line.Now)] };
}

/// <summary>Somebody in a level, and what he says and asks, in this order.</summary>
/// <param name="Figure">The name in the art kit.</param>
/// <param name="Name">As the child reads it.</param>
sealed record Talker(string Figure, Term Name, Term[]? Hello = null, Term[]? Tells = null, Asked? Asks = null, Term[]? Then = null, Asked? AsksToo = null, Term[]? Goodbye = null)
{
    public IEnumerable<Asked> Questions => new[] { Asks, AsksToo }.OfType<Asked>();
}

/// <summary>An answer, with a drawing of the art kit for those who can't read yet.</summary>
sealed record Reply(string Pt, string En, string Es, string Picture)
{
    public Answer Answer(bool isCorrect) => new() { Description = new Term(Pt, En, Es).Now, IsCorrect = isCorrect, Look = AnswerPicture.Of(Picture) };
}

/// <summary>A question about a virtue, with its right and its wrong answer.</summary>
sealed record Asked(Question.QuestionTheme Virtue, Term Question, Reply Right, Reply Wrong)
{
    public Quiz Quiz => new()
    {
        Questions =
        [
            new Question
            {
                questionTheme = Virtue, Description = Question.Now,
                Answers = [Right.Answer(isCorrect: true), Wrong.Answer(isCorrect: false)],
            },
        ],
    };
}
