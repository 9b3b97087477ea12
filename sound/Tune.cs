/*
 * Turns the text of a tune into a list of timed notes and knows how long the whole lasts. The
 * constructor does the work in one go: it reads the lines into players and parts, applies the
 * dress, and only then writes out the parts in the order of the "play" line. PlayPart adds to
 * Notes and moves the running sum of beats on, so the next part begins where the last one ended.
 * Share divides the bars, AddNotes and Pitch make the notes, and swing is laid over them at the
 * end. Tunes fetches the texts from the assembly.
 */
using System.Globalization;

namespace Sound;

/// <summary>A player of a tune: an instrument and how it sits in the mix.</summary>
public sealed record Player(string Name, Instrument Instrument, double Volume, double Pan, double Hall, int Octave, bool Close);

/// <summary>One sounding note: when (in beats), how long (in beats), what, how strong.</summary>
public readonly record struct Sounding(Player Player, double Beat, double Beats, int Midi, char Drum, double Force);

/// <summary>
/// Other clothes for a tune, so that a few tunes serve many games: semitones up or down, pace (1.1 is a tenth
/// faster), another instrument for the player called "tune", and how many times the whole is played in a row.
/// </summary>
public sealed record Dress(int Shift = 0, double Pace = 1, string? Lead = null, int Times = 1);

/// <summary>
/// A tune read from its text. Every bar's words share the bar evenly: "c e g -" are three notes, the last
/// one held. The README beside tells the whole notation.
/// </summary>
public sealed class Tune
{
    public string Name { get; }
    public double Tempo { get; private set; } = 110;
    public int Beats { get; private set; } = 4;
    /// <summary>How late the second half of each beat comes: 0 even, 33 like triplets.</summary>
    public double Swing { get; private set; }
    /// <summary>Seconds to ring out after a tune that is played once; none for a loop.</summary>
    public double? Once { get; private set; }
    public List<Sounding> Notes { get; } = [];
    /// <summary>
    /// Where the next part begins, counted from the start of the tune; after the last part it is
    /// the length of the whole.
    /// </summary>
    double beats;

    public bool Round => Once is null;
    /// <summary>The exact length; a loop's is a whole number of 64 samples.</summary>
    public int Length => Round ? Wave.Samples(beats * 60 / Tempo) / 64 * 64 : Wave.Samples(beats * 60 / Tempo + Once!.Value);
    public double Seconds => Length / (double)Wave.Rate;

    sealed record Line(int Number, string Who, bool Repeats, string[][] Bars);
    /// <summary>
    /// Root counts in semitones from c, 0 to 11; the others count from the root.
    /// </summary>
    sealed record Chord(int Root, int Third, int Fifth, int Seventh);

    /// <summary>
    /// Text and dress add up here. The sum must be complete before PlayPart, since AddNotes puts it
    /// on the notes as it makes them.
    /// </summary>
    int shift;
    readonly Dictionary<string, Player> players = [];
    readonly Dictionary<string, List<Line>> parts = [];

    public Tune(string name, string text, Dress? dress = null)
    {
        dress ??= new();
        Name = name;
        string[] order = [];
        List<Line>? part = null;
        int number = 0;
        foreach (string raw in text.Split('\n'))
        {
            number++;
            // Trim also takes the carriage return of Windows line ends. Blank lines have been
            // counted already, so a message gives the line as an editor shows it.
            string line = raw.Split("//")[0].Trim();
            if (line == "") continue;
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            try
            {
                switch (words[0])
                {
                    case "tempo": Tempo = Number(words[1]); break;
                    case "beats": Beats = (int)Number(words[1]); break;
                    case "swing": Swing = Number(words[1]); break;
                    case "shift": shift = (int)Number(words[1]); break;
                    case "once": Once = Number(words[1]); break;
                    // Only noted here, so parts may stand below the line that plays them. Without
                    // such a line nothing is played.
                    case "play": order = words[1..]; break;
                    // The lines that follow go into this part until the next one begins; a letter
                    // used again starts from empty.
                    case "part": parts[words[1]] = part = []; break;
                    case "use": players[words[1]] = ReadPlayer(words); break;
                    default:
                        if (part is null) throw new FormatException("notes stand in a part; write \"part A\" first");
                        part.Add(ReadLine(number, words));
                        break;
                }
            }
            catch (Exception e) when (e is FormatException or IndexOutOfRangeException or KeyNotFoundException)
            {
                // A missing word arrives as IndexOutOfRangeException, a bad number as
                // FormatException; both leave as one kind that names tune and line.
                throw new FormatException($"{name}, line {number}: {e.Message}");
            }
        }
        shift += dress.Shift;
        Tempo *= dress.Pace;
        // Only the instrument changes: volume, pan, hall and also the octave stay as "use" has set
        // them. A tune without a player called "tune" keeps its sound.
        if (dress.Lead is not null && players.TryGetValue("tune", out Player? lead))
            players["tune"] = lead with { Instrument = Instruments.All[dress.Lead] };
        for (int i = 0; i < dress.Times; i++)
            foreach (string letter in order)
                PlayPart(parts.GetValueOrDefault(letter) ?? throw new FormatException($"{name}: \"play\" asks for part {letter}, which is not there"));
        // Swing comes last because force and chord are found by the even beats.
        if (Swing > 0) for (int i = 0; i < Notes.Count; i++) Notes[i] = Swung(Notes[i]);
    }

    /// <summary>
    /// The decimal sign is a point whatever the computer's language; under Portuguese settings
    /// "1.5" would otherwise be read as 15.
    /// </summary>
    static double Number(string word) => double.Parse(word, CultureInfo.InvariantCulture);

    /// <summary>
    /// Each setting is looked up by its word, so their order is free. They are written in percent:
    /// "left 30" gives a pan of -0.3, and no volume at all gives 0.7.
    /// </summary>
    static Player ReadPlayer(string[] words)
    {
        Instrument instrument = Instruments.All.GetValueOrDefault(words[2]) ?? throw new FormatException($"there is no instrument \"{words[2]}\"");
        double Get(string what, double otherwise)
        {
            int at = Array.IndexOf(words, what);
            return at < 0 ? otherwise : Number(words[at + 1]);
        }
        return new(words[1], instrument, Get("volume", 70) / 100, (Get("right", 0) - Get("left", 0)) / 100, Get("hall", 20) / 100,
            (int)Get("octave", instrument.Octave), words.Contains("close"));
    }

    Line ReadLine(int number, string[] words)
    {
        // A player must be named by "use" above his first notes; "chords" is nobody's name and
        // needs none.
        if (words[0] != "chords" && !players.ContainsKey(words[0])) throw new FormatException($"nobody is called \"{words[0]}\"");
        string rest = string.Join(' ', words[1..]);
        if (rest == "" || rest[0] is not ('|' or ':')) throw new FormatException("after the player comes | (bars in a row) or : (bars that repeat)");
        // Brackets get blanks around them so that "(c" falls into two words. Bars without a word
        // are dropped, so a | at the end of a line adds none.
        string[][] bars = rest[1..].Split('|').Select(b => b.Replace("(", " ( ").Replace(")", " ) ").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .Where(b => b.Length > 0).ToArray();
        return new(number, words[0], rest[0] == ':', bars);
    }

    void PlayPart(List<Line> lines)
    {
        // The longest row of | bars sets the length of the part, and : lines fill it. A part needs
        // at least one | line, since Max throws when there is nothing to compare.
        int bars = lines.Where(l => !l.Repeats).GroupBy(l => l.Who).Max(g => g.Sum(l => l.Bars.Length));
        var chords = new List<(double Beat, Chord Chord)>();
        // False sorts before true, so the chords are read first; the notes of the others look them
        // up while they are made.
        foreach (var group in lines.GroupBy(l => l.Who).OrderBy(g => g.Key != "chords"))
        {
            string[][] row = group.SelectMany(l => l.Bars).ToArray();
            Line first = group.First();
            if (!first.Repeats && row.Length != bars)
                throw new FormatException($"{Name}, line {first.Number}: {group.Key} has {row.Length} bars, the part has {bars}");
            int held = -1;                                         // the first note that a "-" makes longer
            void Put(string word, double at, double length)
            {
                if (group.Key == "chords")
                {
                    // A "-" needs no entry: a note takes the last chord at or before its beat, so
                    // the old one simply goes on.
                    if (word != "-") chords.Add((at, ReadChord(word)));
                }
                else if (word == "-") Lengthen(held, length);
                else
                {
                    // A word such as "c+e+g" adds three notes from this number on, and a later "-"
                    // lengthens all three. After a "." there is nothing to hold.
                    held = word == "." ? -1 : Notes.Count;
                    if (word != ".") AddNotes(players[group.Key], word, at, length, chords.LastOrDefault(c => c.Beat <= at + 1e-6).Chord);
                }
            }
            for (int bar = 0; bar < bars; bar++)
            {
                // A repeating line of 2 bars in a part of 4 plays its bars 0, 1, 0, 1. What is
                // held lasts from bar to bar, so a "-" may open a bar.
                try { Share(row[bar % row.Length], bar * Beats, Beats, Put); }
                catch (FormatException e) { throw new FormatException($"{Name}, line {first.Number}, bar {bar + 1}: {e.Message}"); }
            }
        }
        beats += bars * Beats;
    }

    /// <summary>Holds the notes from that number on; below 0 there is silence to go on with.</summary>
    void Lengthen(int from, double more)
    {
        // Players are written one after the other, so all that stands from this number on belongs
        // to the last word of the same player.
        for (int i = from; i >= 0 && i < Notes.Count; i++) Notes[i] = Notes[i] with { Beats = Notes[i].Beats + more };
    }

    /// <summary>Gives each word of a bar, or of a bracket in it, an even share of the time.</summary>
    static void Share(ReadOnlySpan<string> words, double at, double length, Action<string, double, double> put)
    {
        var shares = new List<(int First, int End)>();
        for (int i = 0; i < words.Length; i++)
        {
            // One share is a single word or a whole bracket with what is nested in it; the inner
            // loop stops on its last word.
            int first = i, open = 0;
            for (; i < words.Length; i++)
            {
                if (words[i] == "(") open++;
                else if (words[i] == ")") open--;
                if (open <= 0) break;
            }
            if (open != 0) throw new FormatException("a bracket is left open, or closed twice");
            shares.Add((first, i + 1));
        }
        // In a bar of 4 beats "c ( d e ) f g" makes four shares of 1 beat: d begins at 1 and e at
        // 1.5, half a beat each.
        double share = length / shares.Count;
        for (int s = 0; s < shares.Count; s++)
        {
            var (first, end) = shares[s];
            if (end - first == 1) put(words[first], at + s * share, share);
            else Share(words[(first + 1)..(end - 1)], at + s * share, share, put);
        }
    }

    void AddNotes(Player player, string word, double at, double length, Chord? chord)
    {
        double force = at % Beats < 0.01 ? 0.85 : at % 1 < 0.01 ? 0.7 : 0.55;      // first beat, other beats, between
        if (word.EndsWith('!')) (word, force) = (word[..^1], 1);
        if (word.EndsWith('?')) (word, force) = (word[..^1], 0.3);
        foreach (string tone in word.Split('+'))
        {
            // A drum has no pitch: its letter goes into Drum, and the shift leaves it alone.
            if (player.Instrument.Name == "drums") { Notes.Add(new(player, beats + at, length, 0, tone[0], force)); continue; }
            Notes.Add(new(player, beats + at, length, Pitch(player, tone, chord) + shift, ' ', force));
        }
    }

    static readonly int[] White = [9, 11, 0, 2, 4, 5, 7];                  // a b c d e f g

    static int Pitch(Player player, string tone, Chord? chord)
    {
        int octave = 12 * (tone.Count(c => c == '\'') - tone.Count(c => c == ','));
        tone = tone.TrimEnd('\'', ',');
        // Octave 4 gives 60, the MIDI number of middle c.
        int c = 12 * (player.Octave + 1);
        if (char.IsDigit(tone[0]))
        {
            if (chord is null) throw new FormatException($"\"{tone}\" counts from a chord, and there is none");
            // With c at 60, a root of g (7) becomes 55 and f sharp (6) becomes 66.
            int root = c - 5 + (chord.Root + 5) % 12;                      // g below to f sharp above the c
            int step = tone[0] switch
            {
                '1' => 0,
                '2' => 2,
                '3' => chord.Third,
                '4' => 5,
                '5' => chord.Fifth,
                '6' => 9,
                '7' => chord.Seventh,
                '8' => 12,
                _ => throw new FormatException($"\"{tone}\" is no step of a chord"),
            };
            // A close player has each step folded into the same twelve semitones as the root: the
            // fifth of C is 55 instead of 67, and step 8 falls on the root.
            return (player.Close ? c - 5 + (chord.Root + step + 5) % 12 : root + step) + octave;
        }
        return c + Letter(tone, tone[1..]) + octave;
    }

    static int Letter(string tone, string sign)
    {
        int place = char.ToLowerInvariant(tone[0]) - 'a';
        if (place is < 0 or > 6 || sign is not ("" or "#" or "b")) throw new FormatException($"\"{tone}\" is no note");
        return White[place] + (sign == "#" ? 1 : sign == "b" ? -1 : 0);
    }

    static Chord ReadChord(string word)
    {
        int signs = word.Length > 1 && word[1] is '#' or 'b' ? 1 : 0;
        // Letter gives -1 for "Cb" and 12 for "B#"; this brings them to 11 and 0.
        int root = (Letter(word, word.Substring(1, signs)) + 12) % 12;
        // The last number answers step 7. A plain chord has no seventh and gives the octave, 12,
        // so a figure written with 7 fits it too.
        return word[(1 + signs)..] switch
        {
            "" => new(root, 4, 7, 12),
            "7" => new(root, 4, 7, 10),
            "maj7" => new(root, 4, 7, 11),
            "6" => new(root, 4, 7, 9),
            "m" => new(root, 3, 7, 12),
            "m7" => new(root, 3, 7, 10),
            "m6" => new(root, 3, 7, 9),
            "dim" => new(root, 3, 6, 9),
            "sus" => new(root, 5, 7, 12),
            "5" => new(root, 7, 7, 12),
            string kind => throw new FormatException($"\"{kind}\" is no kind of chord"),
        };
    }

    Sounding Swung(Sounding note)
    {
        // Stretches the first half of a beat and squeezes the second; whole beats stay. With a
        // swing of 33 the middle lies at 0.665, so 0.5 moves there and 0.75 to 0.8325.
        double Late(double beat)
        {
            double whole = Math.Floor(beat), part = beat - whole, middle = 0.5 + Swing / 200;
            return whole + (part < 0.5 ? part * 2 * middle : middle + (part - 0.5) * 2 * (1 - middle));
        }
        double at = Late(note.Beat + 1e-9);
        // The end is moved like the beginning, so a note still stops where the next one starts.
        return note with { Beat = at, Beats = Late(note.Beat + note.Beats + 1e-9) - at };
    }
}

/// <summary>The tunes that come with the program (the files in the folder tunes).</summary>
public static class Tunes
{
    /// <summary>
    /// Ordinal order doesn't depend on the computer's language. The five characters cut off are the
    /// ending ".tune".
    /// </summary>
    public static readonly string[] Names = typeof(Tunes).Assembly.GetManifestResourceNames()
        .Where(n => n.EndsWith(".tune")).Select(n => n[..^5]).Order(StringComparer.Ordinal).ToArray();

    public static Tune Get(string name, Dress? dress = null)
    {
        using var text = new StreamReader(typeof(Tunes).Assembly.GetManifestResourceStream(name + ".tune") ?? throw new KeyNotFoundException($"There is no tune \"{name}\"."));
        return new Tune(name, text.ReadToEnd(), dress);
    }
}
