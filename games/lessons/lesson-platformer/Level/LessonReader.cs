using System.Globalization;
using Cinematics;
using Kelmo.Films;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>Reads a lesson's file. All mistakes in it are told at once, each with file and line.</summary>
sealed class LessonReader(int number, string file)
{
    /// <summary>A lesson's results have room for ten.</summary>
    public const int MostQuestions = 10;

    const int FewestQuestions = 2;

    const int LongestLine = 50, LongestQuestion = 70;

    static readonly string[] known = ["lands", "skills", "looks", "helpers", "nearer", "landmarks", "beside", "evening", "bush", "tune", "music", "wind", "doctor", "begins", "ends", "home"];

    readonly List<string> faults = [];
    readonly Dictionary<string, ThemeLine> heads = [];
    readonly List<Term> before = [], after = [];
    readonly List<(ThemeLine Head, Bystander Person, List<(ThemeLine At, Sentence Line)> Said)> people = [];
    readonly IReadOnlyList<Question> questions = ThemeBook.Of((AppConstants.Theme)number).Questions;

    /// <summary>Where a line belongs that isn't said by one of the people.</summary>
    List<Term>? doctor;

    public Lesson Read(IEnumerable<string> lines)
    {
        int count = 0;
        foreach (string text in lines)
        {
            var line = new ThemeLine(++count, text.Trim());
            if (line.Text != "" && line.Text[0] != '#') Try(line, () => Read(line));
        }
        var lesson = new Lesson(Lands(), Skills(), [.. people.Select(it => it.Person with { Lines = [.. it.Said.Select(said => said.Line)] })])
        {
            Number = number, Before = [.. before], After = [.. after], Looks = Looks(), IsCalm = IsNone("helpers"), Nearer = Nearer(), Landmarks = Landmarks(),
            Evening = One("evening", colour => Named.Colour(colour)) ?? "Plum",
            Beside = One("beside", it => Landmark.Read(it)),
            Bush = One("bush", what => new Sights().Make(what, default)),
            Tune = One("tune", tune => Sounds.Music(tune)),
            Music = One("music", tune => _ = tune == "none" ? null : Sounds.Music(tune)),
            HasWind = !IsNone("wind"),
            HasSadNews = Is("doctor", "sad"),
            Begins = Scene("begins"),
            Ends = Scene("ends"),
            Home = Scene("home"),
        };
        CheckPeople();
        CheckScenes();
        if (before.Count != 2 || after.Count != 1) Tell(null, "the doctor says two lines \"before\", and one \"after\"");
        return faults.Count == 0 ? lesson : throw new FormatException(string.Join('\n', faults));
    }

    void Read(ThemeLine line)
    {
        var (words, rest) = line.Cut('=');
        if (line.Text is "before" or "after") doctor = line.Text == "before" ? before : after;
        else if (line.Text[0] == '>') Happen(line, words, rest);
        else if (line.Text[0] == '?') Ask(line);
        else if (line.Text[0] == '=') InOwnWords(line, rest!);
        else if (line.Text[0] == '+') Picture(line);
        else if (line.Text[0] == '~') Special(line);
        else if (rest is not null && !words.Text.Contains('|')) Meet(line, words.Text, rest.Words());
        else if (doctor is not null) doctor.Add(Short(line, line.Words(), LongestLine));
        else if (people.Count > 0) Say(line);
        else if (line.Cut(':') is (var head, { } value) && known.Contains(head.Text)) heads[head.Text] = value;
        else
        {
            throw line.Fault(
                "a lesson begins with \"lands: ...\", \"skills: ...\" and perhaps \"landmarks: ...\", \"looks: ...\" and others that README.md tells");
        }
    }

    void Meet(ThemeLine line, string who, Term name)
    {
        doctor = null;
        people.Add((line, new Bystander(who, name), []));
        try { Wardrobe.Somebody(who); }
        catch (FormatException fault) { throw line.Fault(fault.Message); }
    }

    /// <summary>"~ goes away", or "~ music lullaby", anywhere below somebody's name.</summary>
    void Special(ThemeLine line)
    {
        const string Music = "music ";
        if (doctor is not null || people.Count == 0) throw line.Fault("what is special about somebody stands below his name");
        var (head, person, said) = people[^1];
        string what = line.Text[1..].Trim();
        if (what == "goes away") person = person with { GoesAway = true };
        else if (what.StartsWith(Music, StringComparison.Ordinal) && Sounds.Music(what[Music.Length..]) is not null) person = person with { Music = what[Music.Length..] };
        else throw line.Fault("somebody \"goes away\", or has his \"music\"");
        people[^1] = (head, person, said);
    }

    /// <summary>"Kiro: ..." is said by Kiro. Other sentences may have a colon too, but then they have one in every language.</summary>
    void Say(ThemeLine line)
    {
        string[] words = line.Text.Split('|');
        string by = words[0].Split(':')[0];
        bool isNamed = by != words[0] && (Wardrobe.Knows(by) || !words[^1].Contains(':'));
        if (isNamed && !Wardrobe.Knows(by)) Tell(line, $"nobody is called {by}");
        people[^1].Said.Add((line, new Sentence(Short(line, (isNamed ? line.Cut(':').After! : line).Words(), LongestLine), isNamed ? by : null)));
    }

    void Ask(ThemeLine line)
    {
        if (doctor is not null || people.Count == 0) throw line.Fault("only the people ask");
        string words = line.Text[1..].Trim();
        Question asked = questions.FirstOrDefault(it => it.Ask.En == words)
            ?? throw line.Fault("questions.txt of the theme doesn't ask that. The English words must be the same");
        if (asked.Ages == AgeBand.TwoToFive || asked.IsOfSchool) throw line.Fault("take a question about the story, for 6 and 7 or for 8 and 9 years");
        if (people.Exists(it => it.Said.Exists(said => said.Line.Asks == asked))) throw line.Fault("it is asked twice");
        if (people[^1].Said.Count == 0) throw line.Fault("somebody says a line before he asks");
        people[^1].Said.Add((line, new Sentence(asked.Ask, Asks: asked)));
    }

    void InOwnWords(ThemeLine line, ThemeLine words)
    {
        if (doctor is not null || people.Count == 0 || people[^1].Said is not [.., ({ } at, { Asks: not null } question)])
            throw line.Fault("own words stand below a question");
        people[^1].Said[^1] = (at, question with { Words = Short(line, words.Words(), LongestQuestion) });
    }

    /// <summary>"+ Shepherd &amp; 3 Sheep | Wall": the right answer and the other one.</summary>
    void Picture(ThemeLine line)
    {
        if (doctor is not null || people.Count == 0 || people[^1].Said is not [.., ({ } at, { Asks: not null } question)])
            throw line.Fault("pictures of answers stand below a question");
        if (line.Text[1..].Split('|', StringSplitOptions.TrimEntries) is not [var right, var other])
            throw line.Fault("the right answer's picture comes first, then | and the other one's");
        AnswerPicture.Of(right);
        AnswerPicture.Of(other);
        people[^1].Said[^1] = (at, question with { Pictures = (right, other) });
    }

    /// <summary>"> baptism", or "> baptism = A voice | Uma voz | Una voz", below the line with which it goes on.</summary>
    void Happen(ThemeLine line, ThemeLine scene, ThemeLine? words)
    {
        if (doctor is not null || people.Count == 0 || people[^1].Said is not [.., ({ } at, { Asks: null, Cue: null } said)])
            throw line.Fault("a told scene goes on with a line that somebody says, and not with a question");
        string name = scene.Text[1..].Trim();
        if (!CinematicHandler.Moments.ContainsKey(name))
            throw line.Fault($"nobody tells \"{name}\". There are: {string.Join(", ", CinematicHandler.Moments.Keys)}");
        people[^1].Said[^1] = (at, said with { Cue = new Cue(name, words?.Words()) });
    }

    /// <summary>A scene that stops in the middle would leave people in the water.</summary>
    void CheckScenes()
    {
        foreach (var (head, _, said) in people)
            foreach (var scene in said.Select(it => it.Line.Cue).OfType<Cue>().GroupBy(it => it.Scene))
                if (CinematicHandler.Moments[scene.Key] is var moments && scene.Count() != moments)
                    Tell(head, $"\"{scene.Key}\" goes on {scene.Count()} times, and should {moments} times");
    }

    void CheckPeople()
    {
        if (people.Count is not (3 or 4)) Tell(null, $"three or four people stand on the way, not {people.Count}");
        foreach (var (head, person, said) in people)
        {
            int easy = said.Count(it => it.Line.Asks?.Ages == AgeBand.SixAndSeven), hard = said.Count(it => it.Line.Asks?.Ages == AgeBand.EightAndNine);
            if (easy > 1 || hard > 2 || easy > hard)
                Tell(head, $"asks {easy} for 6 and 7 years, and {hard} for 8 and 9: it should be one of each, or another one for those who read quickly");
            if (said.Count > 0 && said[^1].Line.Asks is not null) Tell(head, "says something after the last question");
            foreach (var (line, it) in said.Where(it => it.Line.By is null)) CheckSelf(line, person, it);
        }
        foreach (AgeBand ages in new[] { AgeBand.SixAndSeven, AgeBand.EightAndNine })
        {
            int asked = people.Sum(it => it.Said.Count(said => said.Line.Asks?.Ages == ages));
            if (asked is < FewestQuestions or > MostQuestions) Tell(null, $"{FewestQuestions} to {MostQuestions} questions for each age");
        }
    }

    /// <summary>Nobody speaks of himself by his name, or asks who he is.</summary>
    void CheckSelf(ThemeLine line, Bystander person, Sentence said)
    {
        string name = person.Name.En.Replace("A ", "The ", StringComparison.Ordinal);
        bool IsNamed(Term words) => words.En.Contains(name, StringComparison.OrdinalIgnoreCase);
        string inOwnWords = said.Asks is null ? "" : ". Put the question in his own words below it: \"= English | Portuguese | Spanish\"";
        if (IsNamed(said.Words)) Tell(line, $"{person.Name.En} would say \"I\"{inOwnWords}");
        if (said.Asks?.Answers.Take(2).Any(answer => IsNamed(answer.Text)) == true)
            Tell(line, $"{person.Name.En} is one of its answers: let somebody else ask it");
    }

    string[] Lands()
    {
        string[] lands = Several("lands", atLeast: 2);
        foreach (string land in lands)
            Try(heads["lands"], () =>
            {
                Stretch stretch = Sign.Read([$"[test: {Course.LandOf(land)}]", "#"]).Stretches[0];
                Outlook.Land(stretch.Vista);
                Turf.Of(stretch.Soil);
            });
        return lands;
    }

    string[] Skills()
    {
        string[] skills = Several("skills", atLeast: 3), all = [.. Stock.Read().Skills];
        foreach (string skill in skills.Except(all)) Tell(heads["skills"], $"nobody can \"{skill}\". There are: {string.Join(", ", all)}");
        return skills;
    }

    Dictionary<string, string> Looks()
    {
        var all = new Dictionary<string, string>();
        if (!heads.TryGetValue("looks", out ThemeLine? line)) return all;
        foreach (string look in line.Text.Split(',', StringSplitOptions.TrimEntries))
        {
            string thing = look.Split(' ')[0];
            all[thing] = look[thing.Length..].Trim();
            var looks = new Looks(new Lesson([], [], []) { Looks = all });
            Try(line, () => _ = thing == "board" ? looks.Board(1) as object : looks.Of(thing, 1));
            try { new Looks(new Lesson([], [], [])).NameOf(thing); }
            catch (KeyNotFoundException) { Tell(line, $"there is no \"{thing}\" that could look like something"); }
        }
        return all;
    }

    /// <summary>"helpers: none" leaves them out.</summary>
    bool IsNone(string head) => Is(head, "none");

    /// <summary>For lines that can only say one thing.</summary>
    bool Is(string head, string word)
    {
        if (!heads.TryGetValue(head, out ThemeLine? line)) return false;
        if (line.Text != word) Tell(line, $"there is only \"{head}: {word}\"; nobody knows \"{line.Text}\"");
        return true;
    }

    string? Nearer() => One("nearer", sound => Sounds.Effect(sound));

    /// <summary>A single name, tried at once.</summary>
    string? One(string head, Action<string> find)
    {
        if (!heads.TryGetValue(head, out ThemeLine? line)) return null;
        Try(line, () => find(line.Text));
        return line.Text;
    }

    /// <summary>One of the film's, counted from 1.</summary>
    int? Scene(string head) =>
        int.TryParse(One(head, it => _ = int.Parse(it, CultureInfo.InvariantCulture)), CultureInfo.InvariantCulture, out int scene) ? scene : null;

    /// <summary>A semicolon stands between those of two lands.</summary>
    Landmark[][] Landmarks()
    {
        if (!heads.TryGetValue("landmarks", out ThemeLine? line)) return [];
        var all = new List<Landmark[]>();
        Try(line, () => all.AddRange(line.Text.Split(';').Select(land => land.Split(',', StringSplitOptions.TrimEntries).Select(Landmark.Read).ToArray())));
        return [.. all];
    }

    /// <summary>"Meadow, Town night": a ground stands in brackets, "Cave (stone)".</summary>
    string[] Several(string head, int atLeast)
    {
        string[] all = heads.TryGetValue(head, out ThemeLine? line) ? line.Text.Split(',', StringSplitOptions.TrimEntries) : [];
        all = [.. all.Select(it => it.Replace(" (", ", ", StringComparison.Ordinal).TrimEnd(')'))];
        if (head == "skills" ? all.Distinct().Count() != atLeast : all.Length < atLeast) Tell(line, $"a lesson has {atLeast} {head}");
        return all;
    }

    Term Short(ThemeLine line, Term words, int most)
    {
        foreach (Func<Term, string> language in Term.Languages)
            if (language(words).Length > most) Tell(line, $"\"{language(words)}\" has {language(words).Length} letters, and {most} are the most");
        return words;
    }

    void Try(ThemeLine line, Action read)
    {
        try { read(); }
        catch (ThemeFault fault) { faults.Add($"{file}, {fault.Message}"); }
        catch (Exception fault) when (fault is FormatException or ArgumentException) { Tell(line, fault.Message); }
    }

    void Tell(ThemeLine? line, string message) => faults.Add(line is null ? $"{file}: {message}" : $"{file}, {line.Fault(message).Message}");
}
