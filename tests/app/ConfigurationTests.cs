/*
 * Starts the app three times on the same preferences to check that a useless configuration answer
 * never displaces the last good one. The first start receives the good answer, later starts
 * receive the bad one under test, and the preferences are handed from one session to the next.
 */
using System.Text.Json.Nodes;
using Dravon.Services.Backend;

namespace Kelmo.Tests.App;

/// <summary>What a family's configuration service says, and what holds when it says nothing of use.</summary>
public sealed class ConfigurationTests : IDisposable
{
    const string Good = """{"themes-unlocked":10,"theme-games":["who-said-it"],"game_who-said-it":{"isAddressable":true,"bundleAddress":"who-said-it","mainScene":"who-said-it"}}""";

    readonly AccountServer server = new();

    [Theory]
    [InlineData(200, "{}")]
    [InlineData(200, """{"theme-games":["river-basket","nowhere"],"themes-unlocked":52}""")]
    [InlineData(200, """{"theme-games":["\ud800"],"themes-unlocked":52}""")]
    [InlineData(200, "<html>Welcome to the hotel</html>")]
    [InlineData(500, Good)]
    [InlineData(200, AccountServer.Cut)]
    [InlineData(200, AccountServer.Endless)]
    public void The_last_good_one_holds_until_there_is_another(int status, string body)
    {
        server.Answer = _ => (200, Good);
        PreferenceFile? kept = null;
        // The third start matters: it would reveal a bad answer stored during the second.
        for (int start = 0; start < 3; start++)                       // a bad answer must not take the good one's place
        {
            using Play play = Play.Start(prepare: () =>
            {
                Services.Set("configuration", server.Address);
                // Restored before the session starts, so it finds what the previous one kept.
                if (kept is not null) World.Current.Preferences = kept;
            });
            play.BeforeFrame = server.Settle;
            play.Until(() => RemoteDataService.RemoteData is not null, seconds: 6);
            Assert.Equal((10, "[\"who-said-it\"]"), Told());

            AppController.SELECTED_WEEK = AppConstants.Theme.moises;  // another question
            if (start > 0) RemoteDataService.TryGetInstance()!.Fetch();
            play.Until(() => RemoteDataService.RemoteData is not null, seconds: 6);
            Assert.Equal(10, Told().Open);
            // No good answer was kept for this theme. Even the "{}" row must list river-basket, so
            // it cannot come from the answer, and Open staying 10 shows that 52 was refused.
            Assert.Equal(start > 0, Told().Games.Contains("river-basket"));
            kept = World.Current.Preferences;
            server.Answer = _ => (status, body);
        }
    }

    public void Dispose() => server.Dispose();

    /// <summary>
    /// Call only once RemoteData is set. Games are compared as JSON text, which covers order and
    /// count.
    /// </summary>
    static (int Open, string Games) Told()
    {
        JsonObject data = RemoteDataService.RemoteData!;
        return ((int)data["themes-unlocked"]!, data["theme-games"]!.ToJsonString());
    }
}
