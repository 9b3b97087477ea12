using Kelmo.Utils.Localization;

namespace Kelmo.Tests.Games;

/// <summary>
/// What holds for every game on the shelf, whoever wrote it: a child who taps wildly breaks nothing, there is always a
/// way back, and every screen can be read in three languages.
/// </summary>
public sealed class EveryGameTests
{
    public static TheoryData<string> Games => [.. GameShelf.All.Select(card => card.Key)];

    public static TheoryData<string, LocalizationLanguage> GamesInAllLanguages
    {
        get
        {
            var all = new TheoryData<string, LocalizationLanguage>();
            foreach (GameCard card in GameShelf.All)
                foreach (LocalizationLanguage language in Enum.GetValues<LocalizationLanguage>()) all.Add(card.Key, language);
            return all;
        }
    }

    [Theory, MemberData(nameof(Games))]
    public void Five_wild_minutes_break_nothing_and_leave_a_way_back(string game)
    {
        using Play play = Play.Game(game);
        var child = new WildChild(seed: 7);
        for (int minute = 0; minute < 5; minute++)
        {
            for (double until = Time.RealNow + 60; Time.RealNow < until && play.Scene != "GameSelection";) child.DoSomething(play);
            Leave(play);
            Shell.Open(GameShelf.Get(game));
            play.Frame();
        }
    }

    /// <summary>Also while something is being said, a panel comes in or a scene changes.</summary>
    [Theory, MemberData(nameof(Games))]
    public void The_game_can_be_left_at_any_moment(string game)
    {
        using Play play = Play.Game(game);
        var child = new WildChild(seed: 3);
        for (float seconds = 0.1f; seconds < 20; seconds *= 1.7f)
        {
            for (double until = Time.RealNow + seconds; Time.RealNow < until && play.Scene != "GameSelection";) child.DoSomething(play);
            Leave(play);
            Shell.Open(GameShelf.Get(game));
            play.Frame();
        }
    }

    [Theory, MemberData(nameof(GamesInAllLanguages))]
    public void No_words_are_cut_off_or_lie_on_others(string game, LocalizationLanguage language)
    {
        using Play play = Play.Game(game, language);
        foreach (string scene in GameShelf.Get(game).Scenes.Names)
        {
            Scenes.Load(scene);
            play.Wait(4);                                             // panels have come in, texts are typed
            if (play.Scene == scene) Assert.Empty(Layout.Faults());
        }
    }

    /// <summary>Escape goes back one step; from wherever it is, a few steps lead out of the game.</summary>
    static void Leave(Play play)
    {
        for (int step = 0; step < 6 && play.Scene != "GameSelection"; step++)
        {
            play.Press(Key.Escape);
            play.Wait(2.5f);
        }
        if (play.Scene != "GameSelection") play.Until(() => play.Scene == "GameSelection", seconds: 15);       // an end screen leaves by itself
        Assert.Equal(1, Time.Scale);
        Assert.Equal(1, World.Current.Mixer.Volume);
    }
}
