using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Brotevo;

/// <summary>What is said in a week, from its week.json: by the doctor before and after the level, and by the people in it.</summary>
/// <param name="Music">The level's tune, and perhaps how much higher it is played and by whom: "happy-walk +3 flute".</param>
/// <param name="Signs">What letters mean in this week's level, beside those of signs.json.</param>
/// <param name="People">Who waits at 1, at 2 and so on. The last one ends the level.</param>
sealed record WeekFile(string Music, Term[] Before, Term[] After, Talker[] People)
{
    public Dictionary<char, string> Signs { get; init; } = [];

    /// <summary>What the doctor shows in weeks 3 to 8: the art kit's drawing for each of his pictures.</summary>
    public Dictionary<string, string> Pictures { get; init; } = [];

    public AudioClip Tune
    {
        get
        {
            string[] words = Music.Split(' ');
            return Sounds.Music(words[0], words.Length == 1 ? null : new Dress(Shift: int.Parse(words[1], CultureInfo.InvariantCulture), Lead: words.ElementAtOrDefault(2)));
        }
    }

    [return: NotNullIfNotNull(nameof(lines))]
    public static Conversation? Talk(Term[]? lines) => lines is null ? null : new Conversation { Dialogs = [.. lines.Select(line => line.Now)] };
}

/// <summary>Somebody in a level, and what he says and asks, in this order.</summary>
/// <param name="Figure">Who it is, by the art kit's name: "Jonah", "Four friends 2", "Snake".</param>
/// <param name="Name">As the child reads it.</param>
sealed record Talker(string Figure, Term Name, Term[]? Hello = null, Term[]? Tells = null, Asked? Asks = null, Term[]? Then = null, Asked? AsksToo = null, Term[]? Goodbye = null)
{
    /// <summary>What he does until Kiro comes, one of the art kit's gestures: "Row", "Sleep", "Pray".</summary>
    public string? Does { get; init; }

    /// <summary>Others who stand behind him and say nothing.</summary>
    public string[] With { get; init; } = [];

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
