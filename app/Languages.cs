/*
 * Looks a language up by its code in a short table and refuses codes that aren't in it.
 */
using Kelmo.Utils.Localization;

namespace Kelmo.App;

/// <summary>The program's languages by their codes.</summary>
public static class Languages
{
    static readonly (string Code, LocalizationLanguage Language)[] all =
    [
        ("pt", LocalizationLanguage.Portuguese),
        ("en", LocalizationLanguage.English),
        ("es", LocalizationLanguage.Spanish),
    ];

    /// <summary>
    /// Without a match FirstOrDefault gives a pair whose Code is null, hence the test. "PT" fails,
    /// since case counts.
    /// </summary>
    public static LocalizationLanguage Of(string code) => all.FirstOrDefault(l => l.Code == code) is { Code: not null } found
        ? found.Language : throw new FormatException($"A language is {string.Join(", ", all.Select(l => l.Code))}, not \"{code}\"");
}
