using Kelmo.Films;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>A lesson, as its file lessons/24.txt tells it. README.md says how one is written.</summary>
/// <param name="Lands">Two or more, one after the other: "Meadow", "Town dawn", "Cave, stone". Where no hour is named it is noon.</param>
/// <param name="Skills">Three of those in stretches.txt.</param>
/// <param name="People">Three or four who stood by, in their order.</param>
sealed record Lesson(string[] Lands, string[] Skills, Bystander[] People)
{
    public int Number { get; init; }

    /// <summary>What the doctor says before and after.</summary>
    public Term[] Before { get; init; } = [];
    public Term[] After { get; init; } = [];

    /// <summary>What things look like, by the art kit's names: "spring", "roll", "hang", "fly", "prickle", "board".</summary>
    public Dictionary<string, string> Looks { get; init; } = [];

    /// <summary>What stands large beside the way, by the land in which it does; the first ones everywhere else.</summary>
    public Landmark[][] Landmarks { get; init; } = [];

    /// <summary>A landmark of which the last person speaks: it stands right beside him, and is seen whole.</summary>
    public string? Beside { get; init; }

    /// <summary>The sky's colour where day hasn't come yet.</summary>
    public string Evening { get; init; } = "Plum";

    /// <summary>What grows in front of the way, to run through.</summary>
    public string? Bush { get; init; }

    /// <summary>What plays on the way; "none" lets go on what was heard before. Left out, it is the usual tune in this lesson's own dress.</summary>
    public string? Music { get; init; }

    /// <summary>The wind is heard where there is no roof.</summary>
    public bool HasWind { get; init; } = true;

    /// <summary>What the doctor tells first is sad: neither he nor Kiro laughs until Kiro is back.</summary>
    public bool HasSadNews { get; init; }

    /// <summary>Plays from the second half on.</summary>
    public string? Tune { get; init; }

    /// <summary>Nobody under a cloud is in the way.</summary>
    public bool IsCalm { get; init; }

    /// <summary>A sound that comes nearer with each lamp: where Kiro is running to.</summary>
    public string? Nearer { get; init; }

    /// <summary>The film's scene, from 1, that the doctor shows first, the one when Kiro is back, and the one for what he takes home.</summary>
    public int? Begins { get; init; }
    public int? Ends { get; init; }
    public int? Home { get; init; }

    /// <summary>The virtue whose letters hang on the way, as <see cref="Collectables.BT_CoinsMaster"/> knows it.</summary>
    public string Word { get; init; } = "amor";

    public Landmark[] LandmarksIn(int land) => Landmarks.Length == 0 ? [] : Landmarks[Math.Min(land, Landmarks.Length - 1)];

    public bool HasShield => Skills.Contains("shield");

    public bool HasSpecialAttack => Number is 7 or 28 or 40 or 46;

    /// <summary>Those whose file is there.</summary>
    public static IReadOnlyList<int> Ready { get; } = [.. Enumerable.Range(1, 52).Where(number => Files.Has(PathOf(number)))];

    /// <summary>The one of the week on the map.</summary>
    public static int Chosen => Ready.Contains((int)AppController.SELECTED_WEEK) ? (int)AppController.SELECTED_WEEK : Ready[0];

    static GameFiles Files => new(LessonPlatformer.Folder);

    public static Lesson Read(int number)
    {
        string word = VirtueWord.Of(number);                          // looks at other themes too, so the lesson's own comes after it
        return new LessonReader(number, PathOf(number)).Read(Files.Lines(PathOf(number))) with { Word = word };
    }

    /// <summary>In one language alone, whichever the program speaks. What a question is about is still found by its own words.</summary>
    public Lesson In(Func<Term, string> language)
    {
        return this with { Before = [.. Before.Select(Only)], After = [.. After.Select(Only)], People = [.. People.Select(OfPerson)] };

        Term Only(Term all) => language(all) is var words ? new(words, words, words) : all;

        Bystander OfPerson(Bystander person) => person with { Name = Only(person.Name), Lines = [.. person.Lines.Select(Said)] };

        Sentence Said(Sentence line) => line with
        {
            Words = Only(line.Words),
            Asks = line.Asks is Question asked ? Asked(asked) : null,
            Cue = line.Cue is Cue cue ? Shown(cue) : null,
        };

        Question Asked(Question question) => question with { Answers = [.. question.Answers.Select(answer => answer with { Text = Only(answer.Text) })] };

        Cue Shown(Cue cue) => cue with { Words = cue.Words is Term words ? Only(words) : null };
    }

    static string PathOf(int number) => $"lessons/{number}.txt";
}

/// <summary>Somebody who stood by when it happened.</summary>
/// <param name="Who">By the art kit's name: "Jonah", "Four friends 2", "Snake".</param>
/// <param name="Name">As the child reads it.</param>
/// <param name="Lines">All that is said when Kiro comes, in its order.</param>
sealed record Bystander(string Who, Term Name, params Sentence[] Lines)
{
    /// <summary>A tune of his own while he talks.</summary>
    public string? Music { get; init; }

    /// <summary>He goes away when all is said.</summary>
    public bool GoesAway { get; init; }

    public bool Sits => Wardrobe.Somebody(Who) is Figure person && person.Stance == Pose.Sit;

    /// <summary>A scene is played in his talk.</summary>
    public bool Tells => Lines.Any(line => line.Cue is not null);

    /// <summary>Below 8 years answers are read aloud; others read them, or ask for it.</summary>
    public static bool IsReadTo(int age) => age <= 3;

    /// <summary>Each question stands there for one age; a child younger than 6 gets the easier ones.</summary>
    public Sentence[] For(int age)
    {
        AgeBand band = IsReadTo(age) ? AgeBand.SixAndSeven : AgeBand.EightAndNine;
        return [.. Lines.Where(line => line.Asks is null || line.Asks.Ages == band)];
    }

    /// <summary>His last line, if nothing happens with any: Kiro may run on meanwhile.</summary>
    public bool IsCalledAfter(Sentence line) => line == Lines[^1] && line.By is null && !Tells;

    /// <summary>Who neither asks nor plays a scene only calls something to Kiro: nobody has to stop, unless Kiro answers.</summary>
    public bool IsPassed(int age) => !Tells && For(age).All(line => line.Asks is null && line.By is null);

    /// <summary>After the talk Kiro is at the beginning of the next stretch, and what hangs behind this person stays out of his reach.</summary>
    public bool LeadsOn => Lines.Any(line => line.Cue?.Scene == "later");
}

/// <summary>A line of a talk.</summary>
/// <param name="By">Who says it, if not the one whose talk it is: "Kiro".</param>
/// <param name="Asks">What is asked with it; the words may be the asker's own.</param>
/// <param name="Cue">What happens meanwhile.</param>
sealed record Sentence(Term Words, string? By = null, Question? Asks = null, Cue? Cue = null)
{
    /// <summary>What the right answer and the other one look like, if both can be drawn.</summary>
    public (string Right, string Other)? Pictures { get; init; }
}

/// <summary>With a line a told scene begins, or goes on.</summary>
/// <param name="Scene">One of those in <see cref="Cinematics.CinematicHandler"/>.</param>
/// <param name="Words">What some of them write on the screen.</param>
sealed record Cue(string Scene, Term? Words = null);
