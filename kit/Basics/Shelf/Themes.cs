namespace Kelmo;

/// <summary>A week: its story's name and the games that are offered in it.</summary>
/// <param name="Games">Keys in the order of the shelf, the theme's own games first. Some may not be installed.</param>
public sealed record ThemeRow(int Number, string Name, Term Title, string[] Games)
{
    public AppConstants.Theme Theme => (AppConstants.Theme)Number;
}

/// <summary>The 52 weeks from themes.json, and from ages.json for whom a game is.</summary>
public static class Themes
{
    static readonly Lazy<ThemeRow[]> all = new(() => KelmoFiles.Json<ThemeRow[]>("shell/themes.json"));
    static readonly Lazy<Dictionary<string, string>> ages = new(() => KelmoFiles.Json<Dictionary<string, string>>("shell/ages.json"));

    public static IReadOnlyList<ThemeRow> All => all.Value;

    public static ThemeRow Of(AppConstants.Theme theme) => All[(int)theme - 1];

    /// <summary>Whether a game is for children of this group. It is, while no group has been chosen.</summary>
    public static bool IsFor(string game, AppConstants.Age age) =>
        age == 0 || !ages.Value.TryGetValue(game, out string? span) || ((int)age >= span[0] - '0' && (int)age <= span[^1] - '0');
}
