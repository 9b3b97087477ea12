namespace Kelmo.Tests.Games;

/// <summary>
/// What holds for every game on the shelf, whoever wrote it: a child who taps wildly breaks nothing, there is always a
/// way back, and every screen can be read in three languages. The classes in here run side by side.
/// </summary>
public static partial class EveryGameTests
{
    /// <summary>A row for each game that a rule concerns.</summary>
    abstract class Rows : TheoryData<string>
    {
        protected Rows(Func<GameCard, bool> concerns)
        {
            foreach (GameCard card in GameShelf.All.Where(concerns)) Add(card.Key);
        }
    }

    sealed class Games() : Rows(_ => true);

    sealed class PlayableGames() : Rows(IsPlayable);

    /// <summary>In which it matters where one taps.</summary>
    sealed class GamesToLookAt() : Rows(card => IsPlayable(card) && !card.TakesAnyTap);

    /// <summary>Three rows for each game that a rule concerns: other lots are drawn in each.</summary>
    abstract class RowsOfLuck : TheoryData<string, int>
    {
        protected RowsOfLuck(Func<GameCard, bool> concerns)
        {
            foreach (GameCard card in GameShelf.All.Where(concerns))
                for (int luck = 1; luck <= 3; luck++) Add(card.Key, luck);
        }
    }

    sealed class GamesOfLuck() : RowsOfLuck(_ => true);

    sealed class PlayableGamesOfLuck() : RowsOfLuck(IsPlayable);

    abstract class RowsInAllLanguages : TheoryData<string, LocalizationLanguage>
    {
        protected RowsInAllLanguages(Func<GameCard, bool> concerns)
        {
            foreach (GameCard card in GameShelf.All.Where(concerns))
                foreach (LocalizationLanguage language in Enum.GetValues<LocalizationLanguage>()) Add(card.Key, language);
        }
    }

    sealed class GamesInAllLanguages() : RowsInAllLanguages(_ => true);

    sealed class PlayableGamesInAllLanguages() : RowsInAllLanguages(IsPlayable);

    /// <summary>Else it is a demonstration, which nobody can win.</summary>
    static bool IsPlayable(GameCard card) => card.NewPlayer() is not null;

    /// <summary>Effects that loop and can be heard, not the music.</summary>
    static Voice[] Loops() => [.. World.Current.Mixer.Playing.Where(voice => voice is { Loop: true, Paused: false } && global::Sound.Effects.All.ContainsKey(voice.Clip.Name))];

    static bool HasEnded() => HasWon() || Panel() is not null;

    /// <summary>Where a card is made, it ends when the family has it.</summary>
    static bool HasWon() => Scenes.Find<CongratulationsController>() is not null || Scenes.Find("Share") is not null;

    /// <summary>The end of a round. Some games have their own name for it.</summary>
    static EndPanel? Panel() => Scenes.Objects().OfType<EndPanel>().FirstOrDefault();

    /// <summary>Such a game has nothing that could run away. Told, so that one sees when a game loses its pause.</summary>
    const string NoPause = "It has no pause.";

    /// <summary>Goes to where the game can be paused, a little into its play.</summary>
    static bool ReachPause(Play play)
    {
        PlayOn(play, seconds: 60, () => play.CanTap("Pause"));
        return play.CanTap("Pause");
    }

    static void PlayOn(Play play, float seconds, Func<bool> isThere)
    {
        for (double until = Time.RealNow + seconds; Time.RealNow < until && !isThere();)
        {
            PlayOn(play);
            play.Frame();
        }
    }

    /// <summary>A demonstration, which nobody can win, is at least looked at.</summary>
    static void PlayOn(Play play)
    {
        if (World.Current.Scenes.Game is not SceneList game || GameShelf.Get(game.Owner).NewPlayer() is not null) play.Fairly();
        else if (play.CanTap("Play")) play.Tap("Play");
        else play.ReadOn();
    }

    /// <summary>
    /// Escape goes back one step; from wherever it is, a few steps lead out of the game. Only where something would be lost, in a pause
    /// or before a painting, a button has to be pressed.
    /// </summary>
    static void Leave(Play play)
    {
        for (int step = 0; step < 6 && play.Scene != "GameSelection"; step++)
        {
            if (Scenes.Find("Pause panel") is { IsActive: true } && play.CanTap("Leave")) play.Tap("Leave");      // else it is just closing
            else if (Scenes.Find("Leaving") is { IsActive: true }) play.Tap("Go");
            else play.Press(Key.Escape);
            play.Wait(2.5f);
        }
        if (play.Scene != "GameSelection") play.Until(() => play.Scene == "GameSelection", seconds: 15);       // an end screen leaves by itself
        Assert.Equal(1, Time.Scale);
        Assert.Equal(1, World.Current.Mixer.Volume);
        play.Wait(1);
        Assert.Single(World.Current.Mixer.Playing, voice => voice.Loop);      // the tune of the selection, and none of the game
    }

    static void LeaveAndReturn(Play play, string game)
    {
        Leave(play);
        Shell.Open(GameShelf.Get(game));
        play.Frame();
    }
}
