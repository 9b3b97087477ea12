using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Brotevo;

/// <summary>What is said in a week, from its week.json: by the doctor before and after the level, and by the people in it.</summary>
/// <param name="Music">The level's tune, and perhaps how much higher it is played and by whom: "happy-walk +3 flute".</param>
/// <param name="People">Who waits at 1, at 2 and so on. The last one ends the level.</param>
sealed record WeekFile(string Music, Term[] Before, Term[] After, Talker[] People)
{
    /// <summary>Half the height of the view, in places: 6.5 for a week in which much is to be seen high up.</summary>
    public float View { get; init; } = CameraFollow.Near;

    /// <summary>In a quiet week he doesn't laugh: "sad Kiro".</summary>
    public string Kiro { get; init; } = "Kiro";

    /// <summary>The doctor begins with bad news, at which nobody smiles. After the level all are glad.</summary>
    public bool BeginsSadly { get; init; }

    /// <summary>What letters mean in this week's level only.</summary>
    public Dictionary<char, string> Signs { get; init; } = [];

    /// <summary>Who looks out of the earth in this week, by the art kit's names for animals; else those of the ground.</summary>
    public string[]? Dwellers { get; init; }

    /// <summary>What is seen in the level and not only told, by the names of its files.</summary>
    public IReadOnlyDictionary<string, MomentFile> Moments { get; init; } = new Dictionary<string, MomentFile>();

    /// <summary>Those of the week's theme; its people ask some of them.</summary>
    public IReadOnlyList<Kelmo.Question> Questions { get; init; } = [];

    /// <summary>The theme's things, which its questions speak of.</summary>
    public IReadOnlyList<Thing> Things { get; init; } = [];

    /// <summary>The picture after the level. Without it, all whom Kiro has met wave.</summary>
    public LastScene? Last { get; init; }

    /// <summary>What the doctor says after his last words to who has found all of <see cref="Harvest"/>.</summary>
    public Term? FoundAll { get; init; }

    /// <summary>What the doctor shows in weeks 3 to 8: the art kit's drawing for each of his pictures.</summary>
    public Dictionary<string, string> Pictures { get; init; } = [];

    /// <summary>What all letters mean: those of signs.json, and the week's own.</summary>
    public Dictionary<char, string> Meanings
    {
        get
        {
            Dictionary<char, string> all = new GameFiles(Adventure.Folder).Json<Dictionary<char, string>>("signs.json");
            foreach (var (sign, meaning) in Signs) all[sign] = meaning;
            return all;
        }
    }

    public AudioClip Tune
    {
        get
        {
            string[] words = Music.Split(' ');
            if (words.Length == 1) return Sounds.Music(words[0]);
            return Sounds.Music(words[0], new Dress(Shift: int.Parse(words[1], CultureInfo.InvariantCulture), Lead: words.ElementAtOrDefault(2)));
        }
    }

    [return: NotNullIfNotNull(nameof(lines))]
    public static Conversation? Talk(Term[]? lines) => lines is null ? null : new Conversation { Dialogs = [.. lines.Select(line => line.Now)] };

    public Kelmo.Question Asked(string words) => Questions.FirstOrDefault(it => it.Ask.En == words)
        ?? throw new FormatException($"The week's theme has no question \"{words}\"");

    /// <summary>The right answer and the first wrong one, each with its picture, as this person says them.</summary>
    [return: NotNullIfNotNull(nameof(words))]
    public Quiz? Quiz(Talker person, string? words)
    {
        if (words is null) return null;
        Kelmo.Question asked = Asked(words);
        return new Quiz
        {
            Questions =
            [
                new Question
                {
                    questionTheme = VirtueOf(asked), Description = person.Says(asked.Ask).Now, About = QuestionTopic.Of(asked, Things),
                    Answers =
                    [
                        .. from answer in asked.Answers.Take(2)
                           select new Answer { Description = person.Says(answer.Text).Now, IsCorrect = answer == asked.Right, Look = AnswerPicture.Of(answer) },
                    ],
                },
            ],
        };
    }

    /// <summary>Both lists of virtues have the same order.</summary>
    public static Question.QuestionTheme VirtueOf(Kelmo.Question asked) =>
        (Question.QuestionTheme)Kelmo.Question.Virtues.Index().First(it => it.Item == asked.About).Index;
}

/// <summary>
/// Somebody in a level, and what he says and asks, in this order. A question is named by its English words in the theme's
/// questions.txt.
/// </summary>
/// <param name="Figure">Who it is, by the art kit's name: "Jonah", "Four friends 2", "Snake".</param>
/// <param name="Name">As the child reads it.</param>
sealed record Talker(
    string Figure, Term Name, Term[]? Hello = null, Term[]? Tells = null, string? Asks = null, Term[]? Then = null,
    string? AsksToo = null, Term[]? Goodbye = null)
{
    /// <summary>After which part of his talk the moment beside him is seen: "hello", "tells", "then", "goodbye", or one of <see cref="More"/>.</summary>
    public string? Moment { get; init; }

    /// <summary>What he does until Kiro comes, one of the art kit's gestures: "Row", "Sleep", "Pray".</summary>
    public string? Does { get; init; }

    /// <summary>He does it while he talks, too: who prays aloud doesn't look up.</summary>
    public bool GoesOn { get; init; }

    /// <summary>What he is, if he does more than talk and ask: a class that the week's manager knows.</summary>
    public string? Is { get; init; }

    /// <summary>Further talks of such a class, by their names there.</summary>
    public Dictionary<string, Term[]> More { get; init; } = [];

    /// <summary>Further questions of such a class, by their names there.</summary>
    public Dictionary<string, string> AsksMore { get; init; } = [];

    /// <summary>
    /// How he says a question of the theme or an answer to it, by its English words there: Eve doesn't ask what Eve ate, but
    /// "What did I eat?" It stays the theme's question, with its virtue and its right answer.
    /// </summary>
    public Dictionary<string, Term> InOwnWords { get; init; } = [];

    /// <summary>1.6 for a giant. His head stays below the words up to that.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Who of them, this one or one of those with him, stands in front and is larger: who shines, or whom the others follow.</summary>
    public string? Leads { get; init; }

    /// <summary>Others who stand behind him and say nothing.</summary>
    public string[] With { get; init; } = [];

    public IEnumerable<string> Questions => new[] { Asks, AsksToo }.OfType<string>().Concat(AsksMore.Values);

    public Term Says(Term words) => InOwnWords.GetValueOrDefault(words.En, words);

    public IEnumerable<Term[]> Talks => new[] { Hello, Tells, Then, Goodbye }.OfType<Term[]>().Concat(More.Values);
}
