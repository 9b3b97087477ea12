using System.Text.Json.Nodes;
using System.Web;

namespace Kelmo.App;

/// <summary>
/// What the program answers when it asks itself for a theme's configuration: the games that are installed, in the order of
/// the shelf, and the story films that lie beside it.
/// </summary>
static class OwnConfiguration
{
    /// <param name="question">The query that a server would get: language, age and theme.</param>
    public static string Answer(string question)
    {
        var asked = HttpUtility.ParseQueryString(question);
        int theme = int.TryParse(asked["theme"], out int number) ? Math.Clamp(number, 1, Themes.All.Count) : 1;
        AppConstants.Age age = Enum.TryParse(asked["age"], out AppConstants.Age group) ? group : 0;
        GameCard[] games = [.. GameShelf.For((AppConstants.Theme)theme, age)];

        var answer = new JsonObject
        {
            ["themes-unlocked"] = Themes.All.Count,
            ["emailVerification"] = false,
            ["theme-games"] = new JsonArray([.. games.Select(game => JsonValue.Create(game.Key))]),
            ["halventStories"] = new JsonArray([.. Themes.All.Select(row => JsonValue.Create(row.Name))]),
        };
        bool isAtHand = Services.Setting("content") is null;          // else the games' newest data come as packages
        foreach (GameCard game in games)
        {
            answer["game_" + game.Key] = new JsonObject
            {
                ["isAddressable"] = isAtHand,
                ["bundleAddress"] = game.Key,
                ["mainScene"] = isAtHand ? game.Key : game.Scenes.First,
                ["orientation"] = game.Orientation == ScreenOrientation.Portrait ? "portrait" : "landscape",
            };
        }
        return answer.ToJsonString();
    }
}
