namespace Kelmo.Games.LessonPlatformer;

/// <summary>A stretch in its place on the way.</summary>
/// <param name="Number">That of the lamp at its beginning.</param>
/// <param name="From">Its first place.</param>
/// <param name="Person">Who waits in a quiet one: his place among the lesson's people.</param>
/// <param name="Land">Its place among the lesson's lands.</param>
sealed record Part(Passage Passage, int Number, int From, int? Person, int Land)
{
    /// <summary>Where it stands: at the second place, but the first one so near that all of it is seen from the beginning.</summary>
    public int Lamp => Number == 1 ? From - 1 : From + 1;
}

/// <summary>The whole way of a lesson: twelve stretches that get harder, with somebody to talk to after every third one.</summary>
sealed class Course
{
    /// <summary>Ground below each stretch, and behind it.</summary>
    const int Below = 2, Behind = 4;

    public const char Gate = 'G';

    /// <summary>So high one stands on the plain ground.</summary>
    public const int Ground = Below + 1;

    Course(List<(Passage Passage, int? Person)> way, string[] lands)
    {
        int LandAt(int i) => i * lands.Length / way.Count;
        var lines = new List<string>();
        Add("start", lands[0], ["    @", "########"]);
        foreach (var (i, (passage, _)) in way.Index()) Add(passage.Key, lands[LandAt(i)], passage.Rows);
        Add("gate", lands[^1], [$"       {Gate}", "################"]);
        Map = Sign.Read([.. lines]);
        Parts = [.. way.Select((it, i) => new Part(it.Passage, i + 1, Map.Stretches[i + 1].From, it.Person, LandAt(i)))];

        void Add(string name, string land, string[] rows)
        {
            string ground = rows[^1] + new string(Sign.Ground, Behind), deep = string.Concat(ground.Select(it => it == Sign.Ground ? it : Sign.WildWater));
            lines.Add($"[{name}: {LandOf(land)}]");
            lines.AddRange([.. rows[..^1], ground]);
            for (int i = 0; i < Below; i++) lines.Add(deep);
        }
    }

    public LevelMap Map { get; }

    public IReadOnlyList<Part> Parts { get; }

    /// <summary>Each skill begins easily; the hardest ones, at the end, ask for two things at once.</summary>
    public static Course Of(Lesson lesson, Stock stock)
    {
        var way = new List<(Passage, int?)>();
        int person = 0;
        // Whoever is left out of three people stands on the lookout.
        foreach (string step in "A1 B1 A2 quiet2 C1 B2 A3 quiet1 C2 B3 A4 quiet3 C3 B4 C4 quiet4".Split(' '))
        {
            bool isQuiet = step.StartsWith("quiet", StringComparison.Ordinal);
            if (step == "quiet3" && lesson.People.Length < 4) continue;
            Passage passage = stock[isQuiet ? "quiet" : lesson.Skills[step[0] - 'A'], step[^1] - '0'];
            if (passage.CanTurn && lesson.Number % 2 == 0) passage = passage.Turned();
            if (lesson.IsCalm) passage = passage.Calm();
            way.Add((passage, isQuiet ? person++ : null));
        }
        return new Course(way, lesson.Lands);
    }

    /// <summary>A single stretch between start and gate, to try it.</summary>
    public static Course Of(Passage passage) => new([(passage, passage.IsQuiet ? 0 : null)], ["Meadow"]);

    /// <summary>With its ground, as the headers of levels have it. Nobody lives in it: heads in the earth look like something to gather.</summary>
    public static string LandOf(string land)
    {
        string[] words = land.Split(',', 2, StringSplitOptions.TrimEntries);
        return $"{words[0]}, {(words.Length > 1 ? words[1] : grounds.GetValueOrDefault(words[0].Split(' ')[0], "lawn"))}{Turf.Empty}";
    }

    /// <summary>Where a lesson names none.</summary>
    static readonly IReadOnlyDictionary<string, string> grounds = new Dictionary<string, string>
    {
        ["Cave"] = "stone", ["Hall"] = "floor", ["Town"] = "stone", ["Athens"] = "stone", ["Judea"] = "sand", ["Sea"] = "sand", ["Ark"] = "wood", ["Clouds"] = "cloud", ["FishBelly"] = "fish",
    };
}
