namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The eleven key words of the story in seven languages, and which language is asked for.</summary>
sealed class Words
{
    /// <summary>Of the story's words, each in the language in which the mixed up sentence has it.</summary>
    static readonly string[] wanted = ["en", "al", "jp", "es", "cn", "ar", "jp", "al", "ar", "es", "en"];

    /// <summary>A child for each language, known by its cap and clothes.</summary>
    static readonly IReadOnlyDictionary<string, Figure> speakers = new Dictionary<string, Figure>
    {
        ["pt"] = Cast.Kiro with { Head = Head.Cap, HeadCloth = Meadow, Cloth = Sun, Trim = Meadow },
        ["en"] = Cast.Nuva with { Skin = Peach, Hair = Hair.Braids, HairColour = Apricot, Head = Head.Band, HeadCloth = Denim, Cloth = Rose, Trim = Denim },
        ["es"] = Cast.Kiro with { Skin = Almond, Head = Head.StrawHat, Cloth = Apricot, Trim = Pomegranate },
        ["al"] = Cast.Kiro with { Skin = Peach, HairColour = Straw, Head = Head.Cap, HeadCloth = Denim, Cloth = Sky, Trim = Denim },
        ["cn"] = Cast.Kiro with { Skin = Honey, HairColour = Night, Head = Head.Band, HeadCloth = Sun, Cloth = Coral, Trim = Sun },
        ["jp"] = Cast.Nuva with { Skin = Peach, Hair = Hair.Bun, HairColour = Night, Head = Head.None, Cloth = Lilac, Trim = Milk },
        ["ar"] = Cast.Kiro with { Skin = Walnut, Head = Head.Cloth, HeadCloth = Linen, HeadTrim = Pomegranate, Cloth = Mix(Cypress, Meadow, 0.6f), Trim = Linen },
    };

    static readonly IReadOnlyDictionary<string, Picture> faces = speakers.ToDictionary(it => it.Key, it => Ui.Centred(it.Value.Portrait(), 96));

    readonly Dictionary<string, string[]> lists;

    Words(Dictionary<string, string[]> lists) => this.lists = lists;

    /// <summary>The child's own language.</summary>
    public static string Own => LocalizationText2021.GetCorrectTextLocalized("pt", "en", "es");

    /// <summary>In the order in which the word book turns them.</summary>
    public static string[] All { get; } = ["pt", "en", "es", "al", "cn", "jp", "ar"];

    public string[] this[string language] => lists[language];

    /// <summary>As its people say it. The voices know three languages; words of the others are written for them as they sound.</summary>
    public AudioClip Said(string language, int word) => language switch
    {
        "pt" => Sounds.Speech(lists[language][word], Tongue.Portuguese),
        "en" => Sounds.Speech(lists[language][word], Tongue.English),
        "es" => Sounds.Speech(lists[language][word], Tongue.Spanish),
        _ => Texts.Speech(lists[$"{language} said"][word]),
    };

    /// <exception cref="FormatException">A language is missing, or has too few words for the whole story.</exception>
    public static Words Read()
    {
        var lists = GameFiles.Here.Json<Dictionary<string, string[]>>("words.json");
        foreach (string list in All.Concat(new[] { "al", "jp", "cn", "ar" }.Select(language => $"{language} said")))
            if (lists.GetValueOrDefault(list) is not { } words || words.Length < wanted.Length) throw new FormatException($"words.json: \"{list}\" needs {wanted.Length} words");
        return new(lists);
    }

    /// <summary>Who speaks English is asked for Portuguese where others are asked for English.</summary>
    public static string Wanted(int word) => wanted[word] == "en" && Own == "en" ? "pt" : wanted[word];

    public static Figure Speaker(string language) => speakers[language];

    public static Picture Face(string language) => faces[language];

    /// <summary>As other programs name it, for its sign.</summary>
    public static Picture Sign(string language) => Ui.Language(language switch { "al" => "de", "jp" => "ja", "cn" => "zh", _ => language });
}
