using Kelmo.Films;

namespace Brotevo;

/// <summary>
/// What everybody remembers of a story, as it is seen in the level: moment.txt in the week's folder. Players and what they do are written as in films;
/// lines such as "tap Goliath" tell what the child does to let it go on. What follows happens each time; after "then" it happens once.
/// </summary>
/// <param name="Opening">How everybody stands before it begins.</param>
sealed record MomentFile(FilmMoment Opening, IReadOnlyList<MomentStep> Steps)
{
    const string Pause = "...", Nearer = "near";

    static readonly FilmMoment nothing = new([], [], null);

    /// <summary>The view comes nearer for it: nobody is further than 520 from its middle.</summary>
    public bool IsNear { get; init; }

    /// <summary>Everybody who plays in it, by plain names.</summary>
    public IReadOnlySet<string> Players { get; } =
        Steps.SelectMany(step => step.Beats).Select(beat => beat.Moment).Prepend(Opening)
            .SelectMany(moment => moment.Parts).Select(part => part.Role).ToHashSet();

    /// <summary>Those whose mouths move.</summary>
    public IReadOnlySet<string> Speakers { get; } = Steps.SelectMany(step => step.Beats).Select(beat => Wardrobe.Plain(beat.Speaker ?? "")).ToHashSet();

    public IReadOnlyList<FilmMoment> Moments => [Opening, .. Steps.SelectMany(step => step.Beats).Select(beat => beat.Moment)];

    /// <param name="name">Of the file, for messages.</param>
    public static MomentFile Read(string name, string text)
    {
        var steps = new List<(Cause? Cause, List<Beat> Beats)> { (null, []) };
        var lines = new List<(int, string)>();
        string opens = "";
        bool isNear = false;
        FilmMoment? opening = null;
        int number = 0;
        try
        {
            foreach (string raw in text.ReplaceLineEndings("\n").Split('\n').Append(Pause))
            {
                number++;
                string line = raw.Trim();
                if (line == "" || line[0] == '#') continue;
                try { Take(line); }
                catch (FormatException fault) when (!fault.Message.StartsWith("line ", StringComparison.Ordinal))
                {
                    throw new FormatException($"line {number}, \"{line}\": {fault.Message}");
                }
            }
        }
        catch (FormatException fault) { throw new FormatException($"{name}, {fault.Message}"); }
        if (opening is null) throw new FormatException($"{name} tells nothing");
        MomentStep[] told = [.. steps.Where(step => step.Cause is not null || step.Beats.Count > 0).Select(step => new MomentStep(step.Cause, step.Beats))];
        var file = new MomentFile(opening, told) { IsNear = isNear };
        foreach (Cause cause in file.Steps.Select(step => step.Cause).OfType<Cause>())
            if (cause.On != "" && !file.Players.Contains(cause.On))
                throw new FormatException($"{name}, line {cause.Line}: nobody called \"{cause.On}\" plays in it");
        if (file.Speakers.FirstOrDefault(it => it != "" && !file.Players.Contains(it)) is string absent)
            throw new FormatException($"{name}: \"{absent}\" speaks, but doesn't play in it");
        return file;

        void Take(string line)
        {
            if (Cause.Read(line, number) is Cause cause)
            {
                End(null, null);
                opening ??= nothing;
                steps.Add((cause, []));
            }
            else if (line == "then")
            {
                End(null, null);
                steps.Add((null, []));
            }
            else if (line == Pause) End(null, null);
            else if (line == Nearer) isNear = true;
            else if (line.Contains('|')) Speak(line);
            else if (line.StartsWith("open ", StringComparison.Ordinal)) opens += line[5..].Replace(" ", "");
            else lines.Add((number, line));
        }

        void Speak(string line)
        {
            if (line.Split(':', 2, StringSplitOptions.TrimEntries) is not [string speaker, string words] || speaker.Contains('|'))
                throw new FormatException("who says it? \"David: Now! | Agora! | ¡Ahora!\"");
            Wardrobe.Somebody(speaker);
            End(speaker, Term.Read(words) ?? throw new FormatException("words stand in three languages: English | Portuguese | Spanish"));
        }

        void End(string? speaker, Term? words)
        {
            if (lines.Count == 0 && words is null && opens == "") return;
            FilmMoment moment = FilmReader.ReadMoment(lines);
            lines.Clear();
            if (opening is null) (opening, moment) = (moment, nothing);
            if (moment != nothing || words is not null || opens != "") steps[^1].Beats.Add(new Beat(moment, opens, speaker, words));
            opens = "";
        }
    }
}

/// <summary>What the child does, and what comes of it, each time.</summary>
sealed record MomentStep(Cause? Cause, IReadOnlyList<Beat> Beats);

/// <summary>What is seen at one go, and perhaps somebody's words at its end.</summary>
/// <param name="Opens">Signs of the level that vanish in dust.</param>
sealed record Beat(FilmMoment Moment, string Opens, string? Speaker, Term? Words);

/// <summary>"tap Goliath", "tap Naaman 7 times", "throw RoundStone at Goliath", "jump"</summary>
/// <param name="On">Who or what is tapped; nobody for a jump.</param>
/// <param name="Thrown">What flies there from Kiro's hand.</param>
sealed record Cause(string On, string? Thrown, int Times, int Line)
{
    public static Cause? Read(string line, int number)
    {
        string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int times = 1;
        if (words is [.., var many, "times"] && int.TryParse(many, out times)) words = words[..^2];
        if (times is < 1 or > 12) throw new FormatException("1 to 12 times");
        int at = Array.IndexOf(words, "at");
        return words switch
        {
            ["jump"] => new Cause("", null, times, number),
            ["tap", _, ..] => new Cause(Wardrobe.Plain(string.Concat(words[1..])), null, times, number),
            ["throw", ..] when at < 2 || at == words.Length - 1 => throw new FormatException("throw what at whom? \"throw RoundStone at Goliath\""),
            ["throw", ..] => new Cause(Wardrobe.Plain(string.Concat(words[(at + 1)..])), Drawn(string.Join(' ', words[1..at])), times, number),
            _ => null,
        };
    }

    static string Drawn(string thing) => Wardrobe.Draws(thing) ? thing : throw new FormatException($"there is no drawing \"{thing}\"");
}
