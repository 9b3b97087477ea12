namespace Kelmo.Utils.Localization;

public enum LocalizationLanguage { Portuguese = 0, English = 1, Spanish = 2 }

public static class LanguageTag
{
    /// <summary>The language of a tag such as "pt-BR" or "es_MX.UTF-8"; nothing if the program doesn't speak it.</summary>
    public static LocalizationLanguage? Read(string tag) => tag.Split('-', '_', '.')[0].ToLowerInvariant() switch
    {
        "pt" => LocalizationLanguage.Portuguese,
        "en" => LocalizationLanguage.English,
        "es" => LocalizationLanguage.Spanish,
        _ => null,
    };

    /// <summary>For who must be told if the program doesn't speak it.</summary>
    public static LocalizationLanguage Of(string tag) => Read(tag) ?? throw new FormatException($"A language is pt, en, es, not \"{tag}\"");
}
