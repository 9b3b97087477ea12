using System.Globalization;

namespace Kelmo.Films;

/// <summary>Reads the text of a film. Whoever wrote a word that isn't known is told in which line it stands.</summary>
public static class FilmReader
{
    const string DefaultMusic = "calm-lake";

    /// <summary>Stands in place of the narrator's words where there is only something to see.</summary>
    const string Silence = "...";

    static readonly IReadOnlyDictionary<string, Daylight> hours = new Dictionary<string, Daylight>
    {
        [" at dawn"] = Daylight.Dawn, [" in the evening"] = Daylight.Evening, [" at dusk"] = Daylight.Dusk, [" at night"] = Daylight.Night, [" in a storm"] = Daylight.Storm,
    };

    public static Film Read(string text)
    {
        var scenes = new List<FilmScene>();
        var moments = new List<FilmMoment>();
        var parts = new List<FilmPart>();
        var sounds = new List<FilmSound>();
        string music = DefaultMusic;
        Term? takeHome = null;
        bool isQuiet = false;
        int number = 0;
        foreach (string raw in text.ReplaceLineEndings("\n").Split('\n'))
        {
            number++;
            string line = raw.Trim();
            if (line == "" || line[0] == '#') continue;
            try { ReadLine(line); }
            catch (FormatException fault) { throw new FormatException($"line {number}, \"{line}\": {fault.Message}"); }
        }
        if (scenes.Count == 0) throw new FormatException("a film needs a scene");
        if (parts.Count > 0) throw new FormatException("after the last players the narrator has nothing to say");
        if (takeHome is null) throw new FormatException("\"take home\" is missing at the end");
        return new Film(music, scenes, takeHome, isQuiet);

        void ReadLine(string line)
        {
            if (After(line, "music ") is string tune) music = Tunes.Names.Contains(tune) ? tune : throw new FormatException($"there is no music \"{tune}\"");
            else if (After(line, "scene ") is string place)
            {
                if (parts.Count > 0) throw new FormatException("the scene before has players, but the narrator says nothing about them");
                (place, string view) = place.Split(',', 2, StringSplitOptions.TrimEntries) is [var name, var rest] ? (name, rest) : (place, "");
                (Picture land, Daylight hour) = ReadPlace(place);
                moments = [];
                scenes.Add(new FilmScene(land, hour, ReadView(view), moments));
            }
            else if (line == "ends quietly") isQuiet = true;
            else if (After(line, "take home ") is string sentence) takeHome = ReadTerm(sentence);
            else if (scenes.Count == 0) throw new FormatException("a film begins with a scene");
            else if (After(line, "sound ") is string sound) sounds.Add(ReadSound(sound));
            else if (line == Silence || line.Contains('|'))
            {
                moments.Add(new FilmMoment([.. parts], [.. sounds], line == Silence ? null : ReadTerm(line)));
                parts.Clear();
                sounds.Clear();
            }
            else parts.Add(ReadPart(line, number));
        }
    }

    /// <summary>Players and sounds of a single moment, for a stage in the middle of a game.</summary>
    /// <param name="lines">With their numbers in the file.</param>
    public static FilmMoment ReadMoment(IEnumerable<(int Number, string Text)> lines)
    {
        var parts = new List<FilmPart>();
        var sounds = new List<FilmSound>();
        foreach (var (number, line) in lines)
            try
            {
                if (After(line, "sound ") is string sound) sounds.Add(ReadSound(sound));
                else parts.Add(ReadPart(line, number));
            }
            catch (FormatException fault) { throw new FormatException($"line {number}, \"{line}\": {fault.Message}"); }
        return new FilmMoment([.. parts], [.. sounds], null);
    }

    static string? After(string line, string word) => line.StartsWith(word, StringComparison.OrdinalIgnoreCase) ? line[word.Length..].Trim() : null;

    static Term ReadTerm(string line) => Term.Read(line) ?? throw new FormatException("words stand in three languages: English | Portuguese | Spanish");

    /// <summary>"Hills", "Hills in the evening"</summary>
    static (Picture Land, Daylight Hour) ReadPlace(string place)
    {
        string? ending = Wardrobe.HasScenery(place) ? null : hours.Keys.FirstOrDefault(it => place.EndsWith(it, StringComparison.OrdinalIgnoreCase));
        return ending is null ? (Wardrobe.Scenery(place), Daylight.Noon) : (Wardrobe.Scenery(place[..^ending.Length]), hours[ending]);
    }

    /// <summary>"close", "close on 150", "closer on -100 to 100"</summary>
    static FilmView ReadView(string line)
    {
        var words = new FilmWords(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        float zoom = words.Take("close") ? 1.35f : words.Take("closer") ? 1.7f : 1;
        float from = words.Take("on") ? words.Number(0) : 0;
        float to = words.Take("to") ? words.Number(0) : from;
        return words.IsOver ? new FilmView(zoom, from, to) : throw new FormatException("a scene is seen \"close\" or \"closer\", \"on\" a place, and travels \"to\" another");
    }

    /// <summary>"thunder" or "thunder after 2"</summary>
    static FilmSound ReadSound(string line)
    {
        string[] words = line.Split(" after ");
        if (!Sound.Effects.All.ContainsKey(words[0])) throw new FormatException($"there is no sound \"{words[0]}\"");
        if (words.Length == 1) return new FilmSound(words[0], 0);
        return float.TryParse(words[1], CultureInfo.InvariantCulture, out float seconds) ? new FilmSound(words[0], seconds) : throw new FormatException("after how many seconds?");
    }

    /// <summary>"3 sheep at left, walk to the right, sleep": how many, who, and what they do one after the other.</summary>
    static FilmPart ReadPart(string line, int number)
    {
        string[] words = line.Replace(",", " , ").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int at = 0, count = 1;
        bool isAnother = words[0].Equals("another", StringComparison.OrdinalIgnoreCase);
        if (isAnother) at++;
        if (int.TryParse(words.ElementAtOrDefault(at), out int several)) (count, at) = (several, at + 1);
        if (count is < 1 or > 30) throw new FormatException("1 to 30 of a kind can play");
        int end = words.Length;
        while (end > at && !Wardrobe.Knows(string.Concat(words[at..end]))) end--;
        if (end == at) throw new FormatException($"nobody and nothing is called \"{string.Join(' ', words[at..]).Split(" ,")[0]}\"");
        string name = Wardrobe.Plain(string.Concat(words[at..end]));
        Act[] acts = Acts.Read(string.Join(' ', words[end..]).Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
        return new FilmPart(name, count, isAnother, acts, number);
    }
}
