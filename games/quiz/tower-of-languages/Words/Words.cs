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

    public static int Count => wanted.Length;

    public static string[] All { get; } = ["en", "pt", "es", "al", "cn", "jp", "ar"];

    /// <summary>Those that the word book turns, in this order.</summary>
    public static string[] Others => [.. All.Where(language => language != Own)];

    public string[] this[string language] => lists[language];

    /// <exception cref="FormatException">A language is missing, or has too few words for the whole story.</exception>
    public static Words Read()
    {
        var lists = GameFiles.Here.Json<Dictionary<string, string[]>>("words.json");
        foreach (string list in All)
            if (lists.GetValueOrDefault(list) is not { } words || words.Length < wanted.Length) throw new FormatException($"words.json: \"{list}\" needs {wanted.Length} words");
        return new(lists);
    }

    /// <summary>Who speaks English is asked for Portuguese where others are asked for English.</summary>
    public static string Wanted(int word) => wanted[word] == "en" && Own == "en" ? "pt" : wanted[word];

    public static Figure Speaker(string language) => speakers[language];

    public static Picture Face(string language) => faces[language];
}
