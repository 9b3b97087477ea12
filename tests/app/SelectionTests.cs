/*
 * Checks the row of slots that a theme offers, and how fingers, arrows and keys move it and open
 * its games. Row and Game build the configuration as JSON; Selection starts a Play that gets it as
 * the service's answer, opens the row and waits until it stands. Answer and theme are set in
 * prepare, before the row is opened. The test of a late list does these steps itself, since it
 * must hold the answer back, and the test of orientations reads GameProperties without any Play.
 */
using System.Text.Json.Nodes;

namespace Kelmo.Tests.App;

/// <summary>The row of a theme, as the configuration lists it.</summary>
public sealed class SelectionTests
{
    const string Balloons = "shepherd-water-balloons", Basket = "river-basket", Quiz = "who-said-it";

    /// <summary>
    /// The quiz is named three times, twice in the group and once by itself, and gets one slot,
    /// behind the balloons. "gone" has no description and "nowhere" describes no game that gets a
    /// slot, so both drop out without disturbing the others.
    /// </summary>
    [Fact]
    public void Slots_stand_in_the_order_of_the_configuration_after_the_film()
    {
        using Play play = Selection(3, new()
        {
            ["halventStories"] = new JsonArray("criancao"),
            ["theme-games"] = new JsonArray("halventGames", "gone", Quiz, "nowhere", "water"),
            ["game_halventGames"] = new JsonArray(Game(Quiz), Game(Quiz), Game(Balloons)),
            ["game_" + Quiz] = Game(Quiz),
            ["game_nowhere"] = Game("nowhere"),
            ["game_water"] = Game(Basket),                            // what is in a slot says its description, not its name
        });
        Assert.Equal(["Film", Balloons, Quiz, Basket], Scenes.FindAll<ClassSlot>().Select(slot => slot.Object.Name));
    }

    /// <summary>
    /// The answer does arrive, but has no "theme-games" in it. That is a failure to report, whereas
    /// an empty list is a valid answer and brings no message.
    /// </summary>
    [Fact]
    public void Without_a_list_of_games_a_message_says_so_and_the_film_is_still_there()
    {
        using Play play = Selection(3, new() { ["halventStories"] = null });
        play.Until(() => play.Sees("Something went wrong"), seconds: 2);
        play.Tap("OK");
        play.Wait(1);
        play.Tap("Film");
        play.Until(() => play.Scene == FilmScreen.Name, seconds: 2);
    }

    [Fact]
    public void A_theme_without_games_still_has_its_film()
    {
        using Play play = Selection(3, new() { ["theme-games"] = new JsonArray() });
        // Time enough for a message to come up, so that its absence below means something.
        play.Wait(1);
        Assert.Equal("Film", Assert.Single(Scenes.FindAll<ClassSlot>()).Object.Name);
        Assert.False(play.Sees("Something went wrong"));
    }

    [Fact]
    public void A_long_row_is_pushed_by_a_finger_which_opens_nothing_on_its_way()
    {
        string[] games = [.. GameShelf.All.Take(8).Select(card => card.Key)];
        using Play play = Selection(1, Row(games));
        // Eight games must really reach beyond the edge, or the pushes would prove nothing.
        Assert.False(play.CanTap(games[^1]));
        // The finger goes down and up over the row each time. If one of these pushes were taken
        // for a tap, a game would open and the scene below would be another.
        for (int i = 0; i < 4; i++) play.Drag(new Vector2(500, 0), new Vector2(-500, 0), 0.3f);
        play.Wait(1);
        Assert.Equal("GameSelection", play.Scene);
        play.Tap(games[^1]);
        play.Until(() => World.Current.Scenes.Game?.Owner == games[^1], seconds: 2);
        // The selection is loaded directly and not reached by the back key, so the row has to find
        // its old place by itself.
        Dravon.Loading.LoadingManager.Scene.Load("GameSelection");
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
        play.Until(() => play.CanTap(games[^1]), seconds: 1);         // who comes back finds the game where it was
    }

    [Fact]
    public void Arrows_and_their_keys_lead_to_the_end_of_a_long_row_and_back()
    {
        string[] games = [.. GameShelf.All.Take(8).Select(card => card.Key)];
        using Play play = Selection(1, Row(games));
        Assert.False(play.CanTap("Left"));
        play.Tap("Right");
        play.Wait(0.31f);
        play.Tap("Right");                                            // small hands tap twice
        play.Wait(1);
        // Either game will do: how far two quick taps carry the row is left open, only not that
        // they run past both.
        Assert.True(play.CanTap(games[1]) || play.CanTap(games[2]));
        for (int i = 0; i < 9; i++)                                   // and go on when the end is there: that opens no game
        {
            play.Tap("Right");
            play.Wait(1.7f);
        }
        Assert.True(play.CanTap(games[^1]) && play.Scene == "GameSelection");
        play.Wait(2);
        // The loop still taps the arrow when the end is reached, so it may stay for a moment;
        // after two quiet seconds it must be gone.
        Assert.False(play.CanTap("Right"));
        play.Press(Key.Left, seconds: 5);
        Assert.True(play.CanTap("Film") && !play.CanTap("Left"));
    }

    [Fact]
    public void Keys_alone_open_also_a_game_beyond_the_edge()
    {
        string[] games = [.. GameShelf.All.Take(8).Select(card => card.Key)];
        using Play play = Selection(1, Row(games));
        play.Wait(1);
        // Tab moves the focus on, and Enter on the right arrow moves the row, until the last game
        // has the focus. The limit of 60 ends a search that gets nowhere; the wait for the game
        // then fails.
        for (int i = 0; i < 60 && Scenes.Find<KeyFocus>()!.Now?.Name != games[^1]; i++)
        {
            play.Press(Key.Tab);
            if (Scenes.Find<KeyFocus>()!.Now?.Name == "Right") play.Press(Key.Enter);
            play.Wait(0.6f);
        }
        play.Press(Key.Enter);
        play.Until(() => World.Current.Scenes.Game?.Owner == games[^1], seconds: 2);
    }

    /// <summary>A shelf that was thrown comes to rest a hair before its end, and who sways there makes it a little longer.</summary>
    [Fact]
    public void A_few_units_before_the_end_no_arrow_covers_the_last_game()
    {
        using Play play = Selection(1, Row(GameShelf.All.Take(8).Select(card => card.Key)));
        play.Press(Key.Right, seconds: 5);
        // The row is now eight units short of its end, and the arrow to the right has to stay away
        // all the same.
        Scenes.Find<ScrollView>()!.Push(new Vector2(8, 0));
        play.Wait(0.2f);
        Assert.True(play.CanTap("Left") && !play.CanTap("Right"));
    }

    [Fact]
    public void A_row_stays_where_it_was_in_a_window_of_another_shape()
    {
        using Play play = Selection(1, Row(GameShelf.All.Take(8).Select(card => card.Key)));
        play.Press(Key.Right, seconds: 5);
        // One Play goes through both shapes in turn, so the row has to keep its end from wide to
        // nearly square and from there to upright.
        foreach (var (width, height) in new[] { (1024, 768), (720, 1280) })
        {
            play.Resize(width, height);
            play.Wait(1);
            Assert.True(play.CanTap("Left") && !play.CanTap("Right"));
            Assert.Equal(width < height, Camera.IsUpright);
        }
    }

    /// <summary>A child who can't read doesn't look to the left for the first ones.</summary>
    [Fact]
    public void A_row_whose_list_comes_late_begins_at_its_film_too()
    {
        using var known = new System.Threading.ManualResetEventSlim();
        string answer = Row(GameShelf.All.Take(8).Select(card => card.Key)).ToJsonString();
        using Play play = Play.Start(prepare: () =>
        {
            AppController.SELECTED_WEEK = AppConstants.Theme.moises;
            // The answer blocks until known is set, and only this test sets it, further down. The
            // request must run beside the test, or the two would wait for each other for ever.
            Services.WorkBeside = true;
            Services.PlaySlowly("configuration", _ => () =>
            {
                known.Wait();
                return new WebAnswer(200, answer);
            });
        });
        play.Wait(0.5f);
        ScreenShape.Orientation = ScreenOrientation.LandscapeLeft;
        GameSelection.Show();
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
        play.Wait(0.5f);
        // Proves that the list is still on its way, so that what follows is a late arrival indeed.
        Assert.False(play.CanTap("Film"));
        known.Set();
        // Another thread brings the answer, so the number of frames until the slots appear isn't
        // fixed. Frames are run until they are there.
        Beside.Until(() => Scenes.FindAll<ClassSlot>().Any(), meanwhile: play.Frame);
        play.Wait(0.5f);
        Assert.True(play.CanTap("Film"));
    }

    /// <summary>
    /// The word is compared with its capitals: "Portrait" falls back to landscape just as
    /// "landscape" does. A key that isn't known does no harm, and JSON that is no object gives
    /// null.
    /// </summary>
    [Fact]
    public void Only_the_exact_word_opens_a_game_upright()
    {
        foreach (var (word, orientation) in new[] { ("portrait", ScreenOrientation.Portrait), ("Portrait", ScreenOrientation.LandscapeLeft), ("landscape", ScreenOrientation.LandscapeLeft) })
            Assert.Equal(orientation, GameProperties.Read(new JsonObject { ["ORIENTATION"] = word, ["more"] = 1 })!.Orientation);
        Assert.Null(GameProperties.Read(JsonValue.Create("a game")));
    }

    /// <summary>What stands beside an upright game in a wide window is its own place, and afterwards the week's land again.</summary>
    [Fact]
    public void Beside_a_game_its_own_place_goes_on()
    {
        using Play play = Selection(26, Row(["vine-tubes"]));
        // Kept to compare by identity: after the game the very same picture must be back.
        Picture? land = World.Current.Camera.Surroundings;
        play.Tap("vine-tubes");
        play.Until(() => World.Current.Scenes.Game is not null, seconds: 2);
        GameCard game = GameShelf.Find("vine-tubes")!;
        // The second part makes sure that the surroundings did change, which the first alone
        // wouldn't show if the game's place and the week's land were one picture.
        Assert.Equal((game.Beside(game.Scenes.First), false), (World.Current.Camera.Surroundings, land == World.Current.Camera.Surroundings));
        play.Press(Key.Escape);
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
        Assert.Same(land, World.Current.Camera.Surroundings);
    }

    /// <summary>
    /// Lists the keys and describes each under "game_" and its key: "vine-tubes" gives an entry in
    /// "theme-games" and an object "game_vine-tubes".
    /// </summary>
    static JsonObject Row(IEnumerable<string> games)
    {
        var data = new JsonObject { ["theme-games"] = new JsonArray([.. games.Select(key => JsonValue.Create(key))]) };
        foreach (string key in games) data["game_" + key] = Game(key);
        return data;
    }

    /// <summary>
    /// Makes a new object at each call, since a JSON node can have only one parent and couldn't
    /// stand in two places.
    /// </summary>
    static JsonObject Game(string key) => new() { ["isAddressable"] = true, ["bundleAddress"] = key, ["mainScene"] = key };

    /// <summary>
    /// The caller owns the Play and has to dispose it. It is handed over with the row open and half
    /// a second old.
    /// </summary>
    static Play Selection(int theme, JsonObject configuration)
    {
        Play play = Play.Start(prepare: () =>
        {
            Services.Play("configuration", _ => new WebAnswer(200, configuration.ToJsonString()));
            AppController.SELECTED_WEEK = (AppConstants.Theme)theme;
        });
        play.Wait(0.5f);
        ScreenShape.Orientation = ScreenOrientation.LandscapeLeft;
        GameSelection.Show();
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
        play.Wait(0.5f);
        return play;
    }
}
