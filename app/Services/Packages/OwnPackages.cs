using System.Text.Json;
using System.Web;
using Dravon.Loading.AssetBundles;
using Kelmo.Content;

namespace Kelmo.App;

/// <summary>
/// What the program answers when there is no content server: the list of games, their versions, and packages made of the data
/// files in the games' folders.
/// </summary>
static class OwnPackages
{
    const string Packages = "/packages/";

    /// <summary>Begins to answer, and has the list fetched from whoever answers.</summary>
    public static void Begin()
    {
        Services.Play("content", Answer);
        _ = AssetBundleController.Instance;
    }

    static WebAnswer Answer(WebAsk ask) => ask.Address.AbsolutePath switch
    {
        "/games/assets/games/android/config.json" => Json(new BundleGames(1, [.. GameShelf.All.Select(Describe)])),
        "/games/assets/upload/get-function.php" when GameShelf.Find(HttpUtility.ParseQueryString(ask.Address.Query)["gameName"] ?? "") is GameCard game
            => Json(new VersionReply(new VersionReply.Answer(VersionOf(game)), null)),
        string path when path.StartsWith(Packages, StringComparison.Ordinal) && GameShelf.Find(path[Packages.Length..]) is GameCard game
            => new WebAnswer(200, Pack(game)),
        _ => new WebAnswer(404),
    };

    static BundleInfo Describe(GameCard game) => new(false, Services.Address("content") + Packages + game.Key, game.Key, [], "", VersionOf(game));

    /// <summary>Grows with every new build of the game: minutes.</summary>
    static int VersionOf(GameCard game) => (int)(File.GetLastWriteTimeUtc(game.GetType().Assembly.Location) - DateTime.UnixEpoch).TotalMinutes;

    static byte[] Pack(GameCard game)
    {
        var files = new ContentLibrary(new OwnContent()).ReadAll(game.Key).Result;
        return GamePackage.Pack(game.Key, files.Select(file => (file.Key, file.Value)));
    }

    static WebAnswer Json<T>(T answer) => new(200, JsonSerializer.SerializeToUtf8Bytes(answer, JsonSerializerOptions.Web));
}
