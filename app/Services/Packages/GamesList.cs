using System.Text.Json;

namespace Dravon.Loading.AssetBundles;

/// <summary>The content server's list of games that can be fetched.</summary>
public sealed record BundleGames(int CurrentWeek, BundleInfo[] Bundles)
{
    /// <summary>Fails for everything that isn't such a list.</summary>
    public static BundleGames Read(string json)
    {
        BundleGames? list = JsonSerializer.Deserialize<BundleGames>(json, JsonSerializerOptions.Web);
        return list?.Bundles is null || list.Bundles.Any(game => game is null) ? throw new JsonException("no list of games") : list;
    }
}

/// <param name="HasExpansionPack">A main package and one for each theme, in place of a single one.</param>
/// <param name="GameName">The key of the game, which also names its files.</param>
/// <param name="Version">What is noted down when the game is saved.</param>
public sealed record BundleInfo(bool HasExpansionPack, string GameURL, string GameName, int[]? Age, string? Class, int Version)
{
    /// <summary>The endings of its packages in a theme, the main one first.</summary>
    internal string[] PartsIn(AppConstants.Theme theme) => HasExpansionPack ? [AssetBundleController.main_suffix, $".class{(int)theme}"] : [""];
}

/// <summary>What the server answers to the question for a game's newest version.</summary>
sealed record VersionReply(VersionReply.Answer? Success, VersionReply.Fault? Error)
{
    public sealed record Answer(int Version);

    public sealed record Fault(int Code, string? Message);

    /// <summary>Nothing can be told from a reply that isn't one.</summary>
    public static VersionReply? Read(string json)
    {
        try { return JsonSerializer.Deserialize<VersionReply>(json, JsonSerializerOptions.Web); }
        catch (JsonException) { return null; }
    }
}
