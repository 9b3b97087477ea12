using System.Globalization;
using Kelmo.Games.Generics;
using Kelmo.Utils.Localization;

namespace Kelmo.Benchmarks;

/// <summary>Somebody who goes through a film, a week of the adventure, a lesson or a game to its end. Stories are heard line by line.</summary>
sealed class Audience : IDisposable
{
    public const string Film = "film", Adventure = "adventure", Lesson = "lesson", Game = "game";

    const float Hesitates = 0.4f;

    readonly string kind;
    double quiet;

    /// <param name="which">The number of the week, or the key of the game.</param>
    public Audience(string kind, string which, LocalizationLanguage language)
    {
        this.kind = kind;
        string game = kind switch { Game => which, Adventure => Adventure, _ => "lesson-platformer" };
        Play = Play.Game(game, language);
        if (kind == Game) return;
        AppController.SELECTED_WEEK = (AppConstants.Theme)int.Parse(which, CultureInfo.InvariantCulture);
        if (kind == Film) FilmScreen.Show(ThemeBook.Now.Film, Themes.Of(AppController.SELECTED_WEEK));
        else Shell.Open(GameShelf.Get(game));
        Play.Frame();
    }

    public Play Play { get; }

    /// <summary>What is said now.</summary>
    public static string? Words => World.Current.Mixer.Playing.FirstOrDefault(voice => voice.Clip.TakesTurns)?.Clip.Name;

    /// <summary>The party has begun, or what has none has been left.</summary>
    public bool IsOver => Scenes.Find<FilmPlayer>()?.IsOver == true || Scenes.Find<CongratulationsController>() is not null || Play.Scene == "GameSelection";

    public void GoOn()
    {
        if (Words is not null) quiet = Time.Now + Hesitates;
        if (kind != Film && !IsOver && (kind == Game || Time.Now >= quiet)) Play.Fairly();
        Play.Frame();
    }

    public void Dispose() => Play.Dispose();
}
