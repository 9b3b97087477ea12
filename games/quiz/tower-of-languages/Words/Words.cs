namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The eleven key words of the story in seven languages, and which language is asked for.</summary>
sealed class Words
{
    /// <summary>Of the story's words, each in the language in which the mixed up sentence has it.</summary>
    static readonly string[] wanted = ["en", "al", "jp", "es", "cn", "ar", "jp", "al", "ar", "es", "en"];

    readonly Dictionary<string, string[]> lists;

    Words(Dictionary<string, string[]> lists) => this.lists = lists;

    /// <summary>The child's own language.</summary>
    public static string Own => LocalizationText2021.GetCorrectTextLocalized("pt", "en", "es");

    public string[] this[string language] => lists[language];

    /// <exception cref="FormatException">A language is missing, or has too few words for the whole story.</exception>
    public static Words Read()
    {
        var lists = GameFiles.Here.Json<Dictionary<string, string[]>>("words.json");
        foreach (string language in wanted.Append("pt").Distinct())
            if (lists.GetValueOrDefault(language) is not { } words || words.Length < wanted.Length) throw new FormatException($"words.json: \"{language}\" needs {wanted.Length} words");
        return new(lists);
    }

    /// <summary>Who speaks English is asked for Portuguese where others are asked for English.</summary>
    public static string Wanted(int word) => wanted[word] == "en" && Own == "en" ? "pt" : wanted[word];

    /// <summary>As other programs name it, for its sign.</summary>
    public static Picture Sign(string language) => Ui.Language(language switch { "al" => "de", "jp" => "ja", "cn" => "zh", _ => language });
}
