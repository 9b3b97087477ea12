/*
 * Starts the program against a content server of its own and checks what a child gets to see when
 * packages arrive, fail, are damaged or are broken off. Selection starts a run and stops at the
 * row of games; Fetch taps the game there and checks the title in its menu. The title tells the
 * source: "River basket" came with the program, "Basket 1" and "Basket 2" are the server's
 * versions. Folder and server last for a whole test, so several runs in it behave like new starts
 * of one installed program. Answers in server.Wrong replace the good ones until they are cleared.
 */
using System.Diagnostics;
using System.Text;
using System.Text.Json;
using System.Threading;
using Dravon.Loading.AssetBundles;

namespace Kelmo.Tests.App;

/// <summary>Games and films that come from a content server, on good days and on bad ones.</summary>
public sealed class PackageTests : IDisposable
{
    const float Soon = 5;
    /// <summary>
    /// Compared with the words on the screen, so the curved apostrophe has to stay as the program
    /// writes it.
    /// </summary>
    const string NotHere = "The game didn’t arrive";

    /// <summary>
    /// xUnit makes a new object for each test case, so no case finds files that another one stored.
    /// </summary>
    readonly string folder = Directory.CreateTempSubdirectory("kelmo-content").FullName;
    readonly ContentServer server = new();

    [Fact]
    public void A_game_is_fetched_once_and_again_when_there_is_a_newer_one()
    {
        using (Play play = Selection())
        {
            Assert.True(HasSign("Download"));
            Fetch(play, expect: "Basket 1");
            play.Press(Key.Escape);
            play.Until(() => play.Scene == "GameSelection", seconds: 2);
            play.Wait(0.5f);
            // The sign goes once the game is stored, without a new start.
            Assert.False(HasSign("Download"));
        }
        // Version 1 is what the folder already holds, so the package must not be asked for again;
        // version 2 is newer and must be. Asked is emptied before the start, so that it tells of
        // this run alone.
        foreach (int version in new[] { 1, 2 })
        {
            server.Version = version;
            server.Asked.Clear();
            using Play play = Selection();
            Assert.True(play.Sees("Basket 1"));                       // on the card, before it is opened
            Fetch(play, expect: $"Basket {version}");
            Assert.Equal(version == 2, server.Asked.Contains(ContentServer.Main));
        }
    }

    /// <summary>A publisher may begin with a configuration alone. Older editions then stored the program's own files, as version 29978130.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_server_that_comes_later_sends_also_a_game_that_was_played_before(bool hasOlderEdition)
    {
        using (Play before = Selection(ConfigureShortly, hasServer: false))
        {
            Assert.False(HasSign("Download"));
            Fetch(before, expect: "River basket");
            if (hasOlderEdition)
            {
                // The file and its number in the preferences together make the game look stored.
                // The number is far higher than the server's, so a plain comparison would take the
                // old copy for the newer one and keep the server's game out.
                AssetBundleController.Instance.Files.Write(ContentServer.Game, ContentServer.Pack(ContentServer.Game));
                Preferences.SetInt(ContentServer.Game + "_bundle", 29_978_130);
                Preferences.Save();
            }
        }
        server.Wrong["config.json"] = (200, JsonSerializer.SerializeToUtf8Bytes(new BundleGames(1, [new(false, $"{server.Address}/{ContentServer.Main}", ContentServer.Game, [], "", 2)])));
        using Play play = Selection(ConfigureShortly);
        // The sign must be there in both cases: what was played before or stored by an older
        // edition does not count as fetched from this server.
        Assert.True(HasSign("Download"));
        Fetch(play, expect: "Basket 1");
    }

    [Fact]
    public void Without_the_server_a_stored_game_opens_all_the_same()
    {
        using (Play play = Selection()) Fetch(play, expect: "Basket 1");
        server.Version = 2;
        // With status 200 a null body is an answer that breaks off, as in the case "cut" further
        // down; the empty array goes with 404. Both times the stored version 1 has to open
        // although version 2 is announced.
        foreach (byte[]? bad in new[] { null, Array.Empty<byte>() })             // there is a newer one, and it doesn't come
        {
            server.Wrong[ContentServer.Main] = (bad is null ? 200 : 404, bad);
            using Play today = Selection();
            Fetch(today, expect: "Basket 1");
        }
        // Now there is no connection at all, not even for the list of games. Dispose of the test
        // calls this a second time, so ContentServer has to bear that.
        server.Dispose();
        using Play offline = Selection();
        Fetch(offline, expect: "Basket 1");
    }

    /// <summary>
    /// Null means that the server falls silent. The hotel page is no JSON at all, and the last
    /// answer looks like proper JSON but holds half a surrogate pair, which fails when it is turned
    /// into a string.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData("<html>Welcome to the hotel</html>")]
    [InlineData("""{"Bundles":[{"GameName":"\ud800"}]}""")]
    public void Without_a_list_of_games_a_game_is_played_as_it_came_with_the_program(string? answer)
    {
        bool isSilent = answer is null;
        server.Wrong["config.json"] = (200, Encoding.UTF8.GetBytes(answer ?? "soon"));
        // Held up from the first portion on, so "soon" does not arrive. Selection then goes on
        // because of IsHeldUp, as the program is still looking for its list.
        if (isSilent) server.OnPortion = (_, _) => server.IsHeldUp = true;
        using Play play = Selection();
        play.Tap(ContentServer.Game);
        if (isSilent)
        {
            play.Wait(2);
            Assert.True(play.Sees("One moment"));
        }
        // Nobody taps here: the program itself has to give up waiting. Frames go on meanwhile, or
        // it could not get to the menu.
        Beside.Until(() => play.Scene == "Menu", meanwhile: play.Frame);
        Assert.True(play.Sees("River basket"));
    }

    /// <summary>A copy of the accounts that a crash left behind would keep what a parent has deleted. But the folder may be the family's own.</summary>
    [Fact]
    public void Unfinished_copies_are_gone_after_a_start()
    {
        // This name ends in ".new" too but lacks the number before it, as in
        // "accounts.json.77.new". That difference is what must save it.
        string theirs = Path.Combine(folder, "Tax 2025.new");
        string[] left = [Path.Combine(folder, "accounts.json.77.new"), Path.Combine(folder, "settings.json.77.new"), Path.Combine(folder, "EXPANSIONS", "x.77.new")];
        Directory.CreateDirectory(Path.Combine(folder, "EXPANSIONS"));
        foreach (string file in left.Append(theirs))
        {
            File.WriteAllText(file, "ana@example.org");
            // All four are made equally old, so the family's file is spared for its name and not
            // for its age.
            File.SetLastWriteTimeUtc(file, DateTime.UtcNow.AddDays(-1));
        }
        using Play play = Selection();
        Assert.Equal([theirs], left.Append(theirs).Where(File.Exists));
    }

    /// <summary>The menu opens with them, and then the child must not end up at the program's very first screen.</summary>
    [Fact]
    public void Data_that_break_a_later_scene_are_thrown_away_with_a_message()
    {
        const string Memory = "memory-cards";
        server.Wrong["config.json"] = (200, JsonSerializer.SerializeToUtf8Bytes(new BundleGames(1, [new(false, $"{server.Address}/{Memory}", Memory, [], "", 1)])));
        // The package is sound and "{}" is readable JSON, so it is stored and the menu opens. The
        // missing boards are noticed when "Play" opens the next scene.
        server.Wrong[Memory] = (200, ContentServer.Pack(Memory, [("boards.json", "{}"u8.ToArray())]));
        using Play play = Selection(() => Services.Play("configuration", _ => new WebAnswer(200, """
            { "theme-games": ["river-basket", "memory-cards"], "game_river-basket": { "bundleAddress": "river-basket" }, "game_memory-cards": { "bundleAddress": "memory-cards", "mainScene": "Menu" } }
            """)));
        play.Tap(Memory);
        play.Until(() => play.Scene == "Menu", Soon);
        play.Wait(1);
        string file = Path.Combine(folder, "EXPANSIONS", Memory);
        // Shows that the data were kept until they failed; without this the check at the end would
        // also pass if nothing had been stored.
        Assert.True(File.Exists(file));
        Assert.Throws<PlayException>(() => { play.Tap("Play"); play.Wait(1); });     // the log tells of it
        // The world is stepped directly, because the methods of Play throw when an error is
        // logged. The program needs these frames to clean up and go back.
        for (int frame = 0; frame < 60; frame++) World.Current.Step();
        Assert.Equal(("GameSelection", true, false), (play.Scene, play.Sees(NotHere), File.Exists(file)));
    }

    /// <summary>Half a game stands there: back to the others. Who plays already plays on, and gets good data the next time.</summary>
    [Theory, InlineData(true, "GameSelection"), InlineData(false, "Menu")]
    public void Data_that_fail_in_play_are_thrown_away_too(bool asTheSceneOpens, string endsAt)
    {
        using Play play = Selection();
        Fetch(play, expect: "Basket 1");
        play.Wait(1);
        string stored = Path.Combine(folder, "EXPANSIONS");
        Assert.NotEmpty(Directory.GetFiles(stored));
        if (asTheSceneOpens)
        {
            // Added after Fetch, so the menu has opened well once and the error comes with the
            // reload. In the other case it comes while the menu has been open for two seconds, and
            // the child stays there without a message.
            World.Current.Scenes.SceneLoaded += (_, _) => Fail();
            Scenes.Reload();
        }
        else Fail();
        for (int frame = 0; frame < 60; frame++) World.Current.Step();
        Assert.Equal((endsAt, asTheSceneOpens), (play.Scene, play.Sees(NotHere)));
        // The stored data go in both cases, also where the child plays on and sees nothing of it.
        Assert.Empty(Directory.GetFiles(stored));

        static void Fail() => World.Current.Log.Error("Level: a wolf without a colour");
    }

    [Fact]
    public void Texts_in_one_language_leave_the_others_as_they_came_with_the_program()
    {
        byte[] texts = [0xEF, 0xBB, 0xBF, .. """{ "title": { "pt": "Outro cesto" }, "new": { "pt": "Novo" } }"""u8];         // with an editor's mark
        // Both of the game's packages get the same texts, so it does not matter which of them is
        // read last.
        server.Wrong[ContentServer.Main] = server.Wrong[ContentServer.OfTheme] = (200, ContentServer.Pack(ContentServer.Game, [("texts.json", texts)]));
        using Play play = Selection();
        // The play runs in English, and the package brings a Portuguese title alone, so the
        // program's own title stays. "new" exists in no other language, so Get falls back to the
        // Portuguese word.
        Fetch(play, expect: "River basket");
        Assert.Equal(("Outro cesto", "Novo"), (Texts.All("title").Pt, Texts.Get("new")));
    }

    [Fact]
    public void A_game_that_the_server_lacks_is_played_as_it_came_with_the_program()
    {
        using Play play = Selection(() => Services.Play("configuration", _ => new WebAnswer(200, """
            { "theme-games": ["river-basket", "who-said-it"], "game_river-basket": { "bundleAddress": "river-basket" }, "game_who-said-it": { "bundleAddress": "who-said-it", "mainScene": "Menu" } }
            """)));
        Assert.True(HasSign("Download"));
        // The configuration names this game but the server's list does not, so there is nothing to
        // promise on its card.
        Assert.False(Scenes.Find("who-said-it")!.Child("Download")!.Active);
        play.Tap("who-said-it");
        // It is enough that the row of games is left: with nothing to fetch, the game opens within
        // two seconds and without a message.
        play.Until(() => World.Current.Scenes.All[0].Name != "GameSelection", seconds: 2);
        Assert.False(Dravon.UI.PopupModal._isOpen);
    }

    /// <summary>
    /// The title is what the second tap must show: the program's own game, the stored version 1
    /// where an update was broken off, or the program's own film.
    /// </summary>
    [Theory]
    [InlineData(ContentServer.Game, ContentServer.Main, "River basket")]
    [InlineData(ContentServer.Game, ContentServer.Main, "Basket 1", true)]
    [InlineData("Film", ContentServer.Film, "Moses")]
    public void Who_does_not_want_to_wait_goes_back_and_plays_what_is_here_at_the_next_tap(string card, string file, string title, bool isUpdate = false)
    {
        if (isUpdate)
        {
            using (Play before = Selection()) Fetch(before, expect: "Basket 1");
            server.Version = 2;
        }
        server.OnPortion = (asked, portion) =>
        {
            // By the fifth portion a part of the file has arrived, so the child leaves in the
            // middle of a download and not before it.
            if (asked == file && portion == 5) server.IsHeldUp = true;
        };
        using Play play = Selection();
        play.Tap(card);
        play.Until(() => play.CanTap("Leave"), Soon);
        play.Tap("Leave");
        // The hook goes before the server is released, or another request for the file could hold
        // it up again.
        server.OnPortion = null;
        server.IsHeldUp = false;
        play.Until(() => play.CanTap(card), Soon);
        // Time for the rest of the download to do harm: it must neither open a message nor pull
        // the child into the game.
        play.Wait(1);
        Assert.False(Dravon.UI.PopupModal._isOpen);
        Assert.Equal("GameSelection", play.Scene);

        server.Asked.Clear();
        play.Tap(card);
        play.Until(() => play.Scene == (card == "Film" ? FilmScreen.Name : "Menu") && play.Sees(title), Soon);
        // The second tap must play at once what is here and not begin the same wait again.
        Assert.DoesNotContain(file, server.Asked);
        if (!isUpdate) return;
        using Play later = Selection();
        // Leaving puts the update off for this run alone; after a new start it is fetched.
        Fetch(later, expect: "Basket 2");
    }

    /// <summary>
    /// The names are the keys of the switch in the test below. "broken level" has no arm of its own
    /// and takes the last one, a levels.json that is no JSON.
    /// </summary>
    public static TheoryData<string, string> BadDays => new()
    {
        { "no package", NotHere }, { "damaged", NotHere }, { "another game", NotHere },
        { "leaves its folder", NotHere }, { "holds code", NotHere }, { "broken level", NotHere }, { "half a letter", NotHere }, { "endless level", NotHere },
    };

    /// <summary>One message, nothing bad is kept, and the next tap fetches everything anew.</summary>
    [Theory, MemberData(nameof(BadDays))]
    public void A_bad_day_ends_in_one_message_and_a_way_on(string what, string told)
    {
        using Play play = Selection();
        // All these answers come complete and with status 200, so they fail when the package is
        // checked or opened. That ends in a message, while a package that does not arrive at all
        // lets the program's own game open, as the next test shows.
        server.Wrong[ContentServer.OfTheme] = what switch
        {
            "no package" => (200, "<html>Welcome to the hotel</html>"u8.ToArray()),
            "damaged" => (200, Damage(server.Package())),
            "another game" => (200, server.Package("who-said-it")),
            "leaves its folder" => (200, Zip("../../settings.json")),
            "holds code" => (200, Zip("game.dll")),
            "half a letter" => (200, ContentServer.Pack(ContentServer.Game, [("texts.json", """{"title":{"pt":"\ud800","en":"\ud800","es":"\ud800"}}"""u8.ToArray())])),
            "endless level" => (200, ContentServer.Pack(ContentServer.Game, [("levels.json", """[{ "wolves": 2147483647 }]"""u8.ToArray())])),
            _ => (200, Zip("levels.json")),
        };
        play.Tap(ContentServer.Game);
        play.Until(() => play.Sees(told), Soon);
        play.Tap("OK");
        // Long enough for a second message to show up, if two parts of the program reported the
        // same failure.
        play.Wait(2);
        Assert.False(play.Sees(told));
        Assert.Equal("GameSelection", play.Scene);
        Assert.False(File.Exists(Path.Combine(folder, "EXPANSIONS", ContentServer.OfTheme)));
        Assert.False(File.Exists(Path.Combine(folder, "..", "..", "settings.json")));

        // In the same run, so a failure must not be remembered in a way that blocks the next tap.
        server.Wrong.Clear();
        Fetch(play, expect: "Basket 1");
    }

    /// <summary>The child plays today all the same, and the next tap asks for the newer one again.</summary>
    [Theory]
    [InlineData("not found")]
    [InlineData("cut")]
    [InlineData("disk full")]
    [InlineData("no server")]
    public void A_game_that_does_not_arrive_is_played_as_it_came_with_the_program(string what)
    {
        using Play play = Selection();
        ContentStore good = AssetBundleController.Instance.Files;
        // The store takes a function that opens its files, which lets the disk fill up in the
        // middle of writing. The folder stays the same, so the good store later finds whatever the
        // failed one left there.
        if (what == "disk full") AssetBundleController.Instance.Files = new ContentStore(Path.Combine(folder, "EXPANSIONS"), path => new FullDisk(path));
        else if (what == "no server") server.Dispose();
        else server.Wrong[ContentServer.OfTheme] = what == "cut" ? (200, null) : (404, []);
        Fetch(play, expect: "River basket");
        Assert.False(Dravon.UI.PopupModal._isOpen);
        // A server that was disposed does not come back, so this case ends here.
        if (what == "no server") return;

        play.Press(Key.Escape);
        play.Until(() => play.CanTap(ContentServer.Game), Soon);
        server.Wrong.Clear();
        // Without the good store the second fetch would end at the full disk again.
        AssetBundleController.Instance.Files = good;
        Fetch(play, expect: "Basket 1");
    }

    /// <summary>Nothing else could be opened in its place.</summary>
    [Fact]
    public void A_game_that_the_program_lacks_tells_when_it_does_not_arrive()
    {
        const string Newer = "newer-game";
        server.Wrong["config.json"] = (200, JsonSerializer.SerializeToUtf8Bytes(new BundleGames(1, [new(false, $"{server.Address}/{Newer}", Newer, [], "", 1)])));
        server.Wrong[Newer] = (404, []);
        using Play play = Selection();
        // The game has no card in the row that could be tapped, so its download is started
        // directly.
        GameSelection.DownloadAndMoveToGame("Menu", Newer, ScreenOrientation.LandscapeLeft);
        play.Until(() => play.Sees(NotHere), Soon);
        play.Tap("OK");
        play.Wait(1);
        Assert.Equal("GameSelection", play.Scene);
    }

    /// <summary>A real process is killed while an update comes. Afterwards the game opens without the server, and with it in its newest version.</summary>
    [Fact]
    public void Killed_at_ten_moments_of_a_download_nothing_is_lost()
    {
        using (Play play = Selection())
        {
            // Stands for the child's progress: it must outlive all ten kills, though preferences
            // are stored in the same folder as the packages.
            Preferences.SetInt("stars", 3);
            Fetch(play, expect: "Basket 1");
        }
        (string File, int Portion, int Later)[] moments =
        [
            ("get-function.php", 0, 0), (ContentServer.Main, 0, 0), (ContentServer.Main, 5, 0), (ContentServer.Main, 10, 0), (ContentServer.Main, 10, 4),
            (ContentServer.OfTheme, 0, 0), (ContentServer.OfTheme, 5, 0), (ContentServer.OfTheme, 10, 0), (ContentServer.OfTheme, 10, 4), (ContentServer.OfTheme, 10, 12),
        ];
        foreach (var moment in moments)
        {
            // The server is one version ahead of the folder in each round. In the first one old is
            // 1 and the server has 2; the online start at the end stores 2, which is old in the
            // next round.
            int old = server.Version++;
            Kill(moment);
            // Selection runs this after its own settings, so the address without this server wins.
            using (Play offline = Selection(prepare: () => Services.Set("content", "http://127.0.0.1:9")))
            {
                Assert.Equal(3, Preferences.GetInt("stars"));
                offline.Tap(ContentServer.Game);
                // Either version will do, since the kill may have come before or after the update
                // was stored. What must not happen is that neither opens.
                offline.Until(() => offline.Sees($"Basket {old}") || offline.Sees($"Basket {server.Version}"), Soon);
            }
            using Play online = Selection();
            Fetch(online, expect: $"Basket {server.Version}");
        }
    }

    [Theory]
    [InlineData(404)]
    [InlineData(500)]
    [InlineData(200)]
    public void A_film_that_the_server_can_not_send_is_played_as_it_came_with_the_program(int status)
    {
        // Status 200 with a null body is a film that breaks off on its way.
        server.Wrong[ContentServer.Film] = (status, status == 200 ? null : []);
        using Play play = Selection();
        play.Tap("Film");
        play.Until(() => play.Scene == FilmScreen.Name, Soon);
        // One request and no more: the child does not wait for further attempts before the
        // program's own film begins.
        Assert.Single(server.Asked, ContentServer.Film);
    }

    [Fact]
    public void In_place_of_a_film_that_only_the_server_knows_comes_the_theme_s_own()
    {
        // Each entry names the same film, so it does not matter which one the theme picks.
        string films = string.Join(",", Enumerable.Repeat("\"grandmother\"", 52));
        using Play play = Selection(() => Services.Play("configuration", _ => new WebAnswer(200, $$"""
            { "theme-games": ["river-basket"], "game_river-basket": { "bundleAddress": "river-basket" }, "halventStories": [{{films}}] }
            """)));
        play.Tap("Film");
        play.Until(() => play.Scene == FilmScreen.Name, Soon);
        // The film screen opens either way; the request is what shows that the server's film was
        // tried first.
        Assert.Contains("grandmother.film", server.Asked);
    }

    [Fact]
    public void A_film_that_comes_drop_by_drop_is_played_as_it_came_with_the_program()
    {
        server.OnPortion = (asked, portion) =>
        {
            if (asked == ContentServer.Film && portion == 5) server.IsHeldUp = true;
        };
        using Play play = Selection();
        play.Tap("Film");
        // No tap on "Leave" here: the program has to give up by itself, and frames run on until it
        // does.
        Beside.Until(() => play.Scene == FilmScreen.Name, meanwhile: play.Frame);
    }

    [Fact]
    public void A_film_is_fetched_once_for_both_who_ask_and_a_broken_one_is_thrown_away()
    {
        // Arrives whole and with status 200, but its content cannot be played, so it is found out
        // after the download.
        server.Wrong[ContentServer.Film] = (200, "scene Moon base"u8.ToArray());
        using Play play = Selection();
        play.Tap("Film");
        play.Until(() => play.Scene == FilmScreen.Name, Soon);        // the program's own
        play.Press(Key.Escape);
        play.Until(() => play.CanTap("Film"), Soon);
        server.Wrong.Clear();
        // Now the list tells of the second tap alone. No request would mean that the broken film
        // was kept, and two would mean that both who ask fetched it separately.
        server.Asked.Clear();
        play.Tap("Film");
        play.Until(() => play.Scene == FilmScreen.Name, Soon);
        Assert.Single(server.Asked, ContentServer.Film);
    }

    [Fact]
    public void Parents_remove_a_game_and_children_do_not()
    {
        using Play play = Selection(ConfigureShortly);
        Fetch(play, expect: "Basket 1");
        play.Press(Key.Escape);
        play.Until(() => play.Scene == "GameSelection", seconds: 2);
        play.Wait(0.5f);
        play.Tap("Parents");
        play.Until(() => play.Sees("Tap the sheep"), seconds: 2);
        play.Press(Key.Escape);                                       // a child who can't read gives up
        play.Wait(1);
        // Giving up at the gate must leave the row as it was, without the button.
        Assert.False(play.CanTap("Remove"));

        play.Tap("Parents");
        play.PassGate();
        play.Until(() => play.CanTap("Remove"), seconds: 2);
        // While "Remove" is shown, a tap on the card chooses the game in place of opening it.
        play.Tap(ContentServer.Game);
        play.Tap("Remove");
        play.Until(() => play.CanTap("Yes"), seconds: 2);
        play.Tap("Yes");
        // The sign comes back in the same run, so the game can be fetched again at once.
        play.Until(() => HasSign("Download") && !play.CanTap("Remove"), seconds: 2);
        Assert.False(File.Exists(Path.Combine(folder, "EXPANSIONS", ContentServer.OfTheme)));
    }

    /// <summary>
    /// Names from the server become files in one folder, so a name may not lead out of it: both
    /// kinds of slash, a drive's colon and ".." are refused on each system. An ending of ".new" is
    /// refused because unfinished copies carry it.
    /// </summary>
    [Theory]
    [InlineData("river-basket", true)]
    [InlineData("moises.film", true)]
    [InlineData("", false)]
    [InlineData("..", false)]
    [InlineData("../settings", false)]
    [InlineData("a/b", false)]
    [InlineData("a\\b", false)]
    [InlineData("C:x", false)]
    [InlineData(" x", false)]
    [InlineData("x.new", false)]
    public void Only_plain_names_become_files(string name, bool isPlain) => Assert.Equal(isPlain, ContentStore.IsPlain(name));

    /// <summary>
    /// The plays are closed by their using statements before this runs, so no program still works
    /// in the folder when it is deleted.
    /// </summary>
    public void Dispose()
    {
        server.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The row of theme 35, with this test's server and folder.</summary>
    Play Selection(Action? prepare = null, bool hasServer = true)
    {
        Play play = Play.Start(prepare: () =>
        {
            UserFiles.KeepIn(folder);
            if (hasServer) Services.Set("content", server.Address);
            // Runs after folder and server are set, so a test can replace them, as the one with
            // the killed process does with the address.
            prepare?.Invoke();
            AppController.SELECTED_WEEK = (AppConstants.Theme)35;
        });
        play.BeforeFrame = server.Settle;
        ScreenShape.Orientation = ScreenOrientation.LandscapeLeft;
        // The list of games has to be looked for before the row is shown, as the signs on the
        // cards depend on it. A held-up server would not let that end, so this counts as well.
        play.Until(() => AssetBundleController.Instance.HasLooked || server.IsHeldUp, Soon);
        GameSelection.Show();
        play.Until(() => play.CanTap(ContentServer.Game), Soon);
        return play;
    }

    /// <summary>With no more than a server has to say of a game.</summary>
    static void ConfigureShortly() => Services.Play("configuration", _ => new WebAnswer(200, """
        { "theme-games": ["river-basket"], "game_river-basket": { "bundleAddress": "river-basket" } }
        """));

    /// <summary>On the card of the game.</summary>
    static bool HasSign(string name) => Scenes.Find(ContentServer.Game)!.Child(name)!.Active;

    /// <summary>
    /// Serves also where nothing is fetched: expect tells which copy of the game must have opened.
    /// It has to start at the row of games, and the last second lets the menu settle before the
    /// test goes on.
    /// </summary>
    static void Fetch(Play play, string expect)
    {
        play.Tap(ContentServer.Game);
        play.Until(() => play.Scene == "Menu", Soon);
        Assert.True(play.Sees(expect), expect);
        play.Wait(1);
    }

    void Kill((string File, int Portion, int Later) moment)
    {
        // The server may reach the moment before Process.Start has returned here. Result then
        // blocks the hook until the process is known, and the download stands still meanwhile.
        var started = new TaskCompletionSource<Process>();
        int killed = 0;
        server.OnPortion = (file, portion) =>
        {
            // Exchange lets one call through, even if two requests reach the same portion at once.
            if (file != moment.File || portion != moment.Portion || Interlocked.Exchange(ref killed, 1) == 1) return;
            // The milliseconds let the program go on with what it already has, so that the kill
            // falls into storing and not into receiving.
            Thread.Sleep(moment.Later);
            started.Task.Result.Kill();
        };
        using Process program = Process.Start("dotnet", ["exec", Path.Combine(AppContext.BaseDirectory, "Kelmo.Tests.dll"), ProgramToKill.Fetch, folder, server.Address]);
        started.SetResult(program);
        Beside.Until(() => program.HasExited);
        // A program that finished its download also ends the wait above. Then nothing was killed,
        // and the round would prove nothing.
        Assert.True(killed == 1, $"{moment} never came");
        server.OnPortion = null;
    }

    /// <summary>
    /// Flips some bits of a single byte and leaves the length as it was, so the size alone does not
    /// give the damage away. The array passed in is itself changed.
    /// </summary>
    static byte[] Damage(byte[] package)
    {
        package[package.Length / 4] ^= 0x55;
        return package;
    }

    /// <summary>
    /// The content is the same broken text for each name. For "game.dll" and the path the name is
    /// what must be refused; for "levels.json" it is the text.
    /// </summary>
    static byte[] Zip(string name) => ContentServer.Pack(ContentServer.Game, (name, "{ nonsense"u8.ToArray()));

    /// <summary>Takes a little and then no more.</summary>
    sealed class FullDisk(string path) : FileStream(path, FileMode.Create)
    {
        public override void Write(ReadOnlySpan<byte> buffer)
        {
            // Leaves a real piece of a file behind, as a full disk does. The buffer must hold at
            // least 1000 bytes, or the slice throws its own exception in place of the IOException.
            base.Write(buffer[..1000]);
            throw new IOException("No space left on device");
        }
    }
}
