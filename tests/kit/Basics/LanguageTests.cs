using System.Text.Json.Nodes;
using Dravon.Services.Backend;
using Dravon.UI;
using SkiaSharp;
using static Kelmo.Utils.Localization.LocalizationLanguage;

namespace Kelmo.Tests.Kit;

public sealed class LanguageTests
{
    static readonly TextStyle plain = new(30, SKColors.Black);

    static LocalizationManager Manager => LocalizationManager.Instance;

    [Theory]
    [InlineData("es_MX.UTF-8", Spanish)]
    [InlineData("pt-BR", Portuguese)]
    [InlineData("de-DE", English)]
    public void The_first_start_takes_the_language_of_the_device_and_keeps_it(string device, LocalizationLanguage expected)
    {
        var stored = new PreferenceFile();
        using (var first = new Engine.Bench(new SceneObject("Service") { new Configuration() }))
        {
            first.World.Preferences = stored;
            Texts.SystemLanguage = device;
            Assert.Equal((expected, 1), (Manager.CurrentLanguage, Scenes.Find<Configuration>()!.Fetched));
        }
        using var second = new Engine.Bench(new SceneObject("Service") { new Configuration() });
        second.World.Preferences = stored;
        Assert.Equal((expected, 0), (Manager.CurrentLanguage, Scenes.Find<Configuration>()!.Fetched));
    }

    [Fact]
    public void A_damaged_choice_counts_as_English_and_a_forced_language_is_not_stored()
    {
        using var bench = new Engine.Bench(new SceneObject("Languages") { new LocalizationManager { forceLanguage = true, forcedLanguage = Spanish } });
        Preferences.SetInt("LanguageID", 7);
        Assert.Equal((Spanish, 7), (Manager.CurrentLanguage, Preferences.GetInt("LanguageID")));
        Manager.Load();
        Assert.Equal(English, Manager.CurrentLanguage);
    }

    [Fact]
    public void Everything_on_the_screen_follows_a_new_language()
    {
        SceneObject porta = new("Porta"), door = new("Door"), puerta = new("Puerta");
        Label label = new("", plain), sum = new("", plain);
        int rang = 0;
        using var bench = new Engine.Bench(
            new SceneObject("Doors")
            {
                porta, door, puerta,
                new LocalizationSceneItem { Map = { [Portuguese] = porta, [English] = door, [Spanish] = puerta } },
                new LocalizedCustomEvents { m_values = [null, null, () => rang++], loadOnEnable = false },
            },
            new SceneObject("Label") { label, new LocalizedRichTextLabel { Map = { [Portuguese] = "porta", [English] = "door" } } },
            new SceneObject("Combo") { sum, new LocalizationCombo { terms = [new("play", "<"), new("leave", suffix: ">")], inBetween = ", ", end = "!" } });
        Assert.Equal(("door", "<Play, Leave>!"), (label.Text, sum.Text));
        Assert.Equal([door], new[] { porta, door, puerta }.Where(it => it.Active));

        Manager.SetLanguage(Spanish);
        Manager.UpdateComponents();

        Assert.Equal(("door", "<Jugar, Salir>!", 1), (label.Text, sum.Text, rang));          // no Spanish word: better an English one than none
        Assert.Equal([puerta], new[] { porta, door, puerta }.Where(it => it.Active));
    }

    [Fact]
    public void A_screen_is_looked_at_ahead_in_the_language_that_is_spoken()
    {
        string? heard = null;
        using var bench = new Engine.Bench();
        bench.World.Scenes.Shell.Add("Next", _ => heard = Texts.Get("play"));
        Manager.CurrentLanguage = Spanish;
        Scenes.PaintAhead("Next");
        bench.World.Gallery.FitTo(1280, 720);
        var painter = new Painter(bench.World);
        Beside.Until(() =>
        {
            painter.Compose(1280, 720);
            return heard is not null;
        });
        Assert.Equal("Jugar", heard);
    }

    [Fact]
    public void The_right_one_of_three_is_picked()
    {
        using var world = new World();
        List<string> pt = ["um"], en = ["one"], es = ["uno"];
        Manager.CurrentLanguage = Spanish;
        Assert.Equal("uno", LocalizationText2021.GetCorrectTextLocalized("um", "one", "uno"));
        Assert.Same(es, LocalizationText2021.GetCorrectListTextLocalized(pt, en, es));
        AudioClip said = Texts.Speech("uno");
        Assert.Same(said, LocalizationAudio2021.GetCorrectAudioClipLocalized(null, null, said));
        Assert.Equal("door_Spanish", LocalizationAudio2021.GetCorrectAudioNameLocalized("door"));
        Assert.Null(LocalizationAudio2021.GetRandomAudioLocalizedFromList([], [], []));
        Manager.CurrentLanguage = (LocalizationLanguage)7;
        Assert.Null(LocalizationText2021.GetCorrectTextLocalized("um", "one", "uno"));
    }

    [Theory]
    [InlineData("203.0.113.7", """{ "country_name": "Brasil", "languages": "pt-BR,es" }""", Portuguese, "Brasil")]
    [InlineData("203.0.113.7", """{ "country_name": "France", "languages": "fr-FR" }""", English, "France")]
    [InlineData("203.0.113.7", """{ "country_name": "Nowhere" }""", Spanish, "Nowhere")]
    [InlineData("203.0.113.7", "<html>busy</html>", Spanish, null)]
    [InlineData("../other?", """{ "country_name": "Brasil", "languages": "pt-BR" }""", Spanish, null)]
    public void The_place_of_the_device_tells_its_language(string address, string reply, LocalizationLanguage expected, string? country)
    {
        using var bench = new Engine.Bench();
        Manager.SetLanguage(Spanish);
        Services.Play("public-ip", _ => new WebAnswer(200, address + "\n"));
        Services.Play("geolocation", ask => new WebAnswer(ask.Address.AbsolutePath == "/203.0.113.7/json/" ? 200 : 404, reply));
        RoutineHolder.Instance.Execute(GeoAddressData.SetCountry());
        bench.Frames(3);
        Assert.Equal((expected, country), (Manager.CurrentLanguage, GeoAddressData.CountryName));
        Assert.Empty(bench.World.Log.Errors);
    }

    [Fact]
    public void Fields_for_testers_change_language_and_week_and_ignore_the_rest()
    {
        Field language = new(), week = new();
        var words = new Label("", plain);
        using var bench = new Engine.Bench(
            new SceneObject("Language") { language, new ForceLanguageMenu() },
            new SceneObject("Week") { week, new ForceThemeMenu() },
            new SceneObject("Words") { words, new DropDown(), new LocalizationDropdown { englishValues = ["boy", "girl"] } });
        words.Object.Get<DropDown>().Next();
        Assert.Equal("girl", words.Text);
        foreach (string written in new[] { "Span", "Spanish", "Spanish!" }) language.Text = written;
        foreach (string written in new[] { "2", "24", "240", "two" }) week.Text = written;
        Assert.Equal((Spanish, AppConstants.Theme.obompastor), (Manager.CurrentLanguage, AppController.SELECTED_WEEK));
    }

    sealed class Field() : InputField(plain, 200)
    {
        public override IEnumerable<Picture> Pictures => [];

        public override SKRect Bounds => new(-100, -20, 100, 20);

        public override void Draw(Painter painter) { }
    }

    [Fact]
    public void A_term_without_a_text_is_shown_as_it_is_and_told_once()
    {
        using var world = new World();
        Assert.Equal("no-such-term", Texts.Get("no-such-term"));
        Texts.Get("no-such-term");
        Assert.Contains("no-such-term", Assert.Single(world.Log.Errors));
    }

    [Fact]
    public void Every_error_has_a_message_for_parents_in_three_languages()
    {
        string[] terms = [.. AppConstants.ERROR_DICTIONARY.Select(row => row.Value), AppConstants.WARN_DELETE_ACC, AppConstants.FAIL_TO_LOAD_VIDEO,
            AppConstants.FAIL_TO_DOWNLOAD_BUNDLE, AppConstants.FAIL_TO_SAVE_BUNDLE, AppConstants.OFFLINE_WARNING, AppConstants.CONTENTS_MISSION_OFFLINE,
            AppConstants.MANAGEMENT, AppConstants.SERVER_UNDER_MAINTANANCE, AppConstants.REMOVE_SELECTED_ITEMS];
        Assert.Empty(terms.Except(TextTable.Of("shell").Terms.Keys));
        Assert.Empty(TextTable.Of("shell").Terms.Where(t => new[] { t.Value.Pt, t.Value.En, t.Value.Es }.Any(string.IsNullOrWhiteSpace)).Select(t => t.Key));
    }

    [Fact]
    public void The_configuration_is_there_only_after_a_fetch_and_reading_it_makes_no_service()
    {
        using var bench = new Engine.Bench();
        Assert.Null(RemoteDataService.RemoteData);
        Assert.False(RemoteDataService.HasInstance);
        var service = new Configuration();
        Scenes.Active.Add(new SceneObject("Service") { service });
        bench.Frames(2);
        Assert.True(RemoteDataService.Initialized);
        service.Answer();
        Assert.Equal(52, (int?)RemoteDataService.RemoteData?["themes-unlocked"]);
        RemoteDataService.Instance.Fetch();
        Assert.Null(RemoteDataService.RemoteData);
    }

    sealed class Configuration : RemoteDataService
    {
        public int Fetched;

        public override void Fetch()
        {
            _remoteData = null;
            Fetched++;
        }

        public void Answer() => _remoteData = new JsonObject { ["themes-unlocked"] = 52 };

        protected override IEnumerator<Wait> Initialize()
        {
            yield return Wait.Frame;
            Initialized = true;
        }
    }
}
