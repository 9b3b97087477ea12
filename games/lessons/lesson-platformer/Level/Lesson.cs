namespace Kelmo.Games.LessonPlatformer;

/// <summary>A lesson, as its file lessons/24.json tells it. README.md says how one is written.</summary>
/// <param name="Lands">The first half's land and the second one's: "Meadow", "Town night", "Cave, stone". Where no hour is named it is dusk.</param>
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

    public bool HasShield => Skills.Contains("shield");

    public bool HasSpecialAttack => Number is 7 or 28 or 40 or 46;

    /// <summary>Those whose file is there.</summary>
    public static IReadOnlyList<int> Ready { get; } = [.. Enumerable.Range(1, 52).Where(number => Files.Has(PathOf(number)))];

    /// <summary>The one of the week on the map.</summary>
    public static int Chosen => Ready.Contains((int)AppController.SELECTED_WEEK) ? (int)AppController.SELECTED_WEEK : Ready[0];

    static GameFiles Files => new(LessonPlatformer.Folder);

    public static Lesson Read(int number)
    {
        Lesson lesson = Files.Json<Lesson>(PathOf(number)) with { Number = number };
        if (lesson is not { Lands.Length: 2, Skills.Length: 3, People.Length: 3 or 4 }) throw new FormatException($"{PathOf(number)}: a lesson has two lands, three skills, and three or four people");
        return lesson;
    }

    static string PathOf(int number) => $"lessons/{number}.json";
}

/// <summary>Somebody who stood by when it happened, and what he says: a line, a question, a line.</summary>
/// <param name="Who">By the art kit's name: "Jonah", "Four friends 2", "Snake".</param>
sealed record Bystander(string Who)
{
    public Term? Says { get; init; }

    /// <summary>The theme's questions for 6 and 7 years and for 8 and 9, by their English words; who asks twice has four.</summary>
    public string[] Asks { get; init; } = [];

    public Term? Then { get; init; }
}
