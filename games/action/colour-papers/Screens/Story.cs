namespace Kelmo.Games.ServoImpiedoso;

/// <summary>What Jesus told: the theme's film has some of its words and pictures, the rest happens only in this game.</summary>
static class Story
{
    /// <summary>Scenes of the film; the last one is its end.</summary>
    const int Owes = 1, IsForgiven = 3, Meets = 4, End = 7;

    static ThemeBook Book => ThemeBook.Of(AppConstants.Theme.impiedoso);

    public static Term[] Before() => [Words(Owes), Words(IsForgiven), Texts.All("blown")];

    public static Term[] After() => [Texts.All("torn"), Texts.All("other"), Book.Film.TakeHome];

    /// <summary>Outside he meets somebody who owes him a few coins.</summary>
    public static Prop Outside() => StoryPages.Shot(Book.StillAt(Meets / (float)End));

    static Term Words(int scene) => Book.Film.Scenes[scene].Moments.First(moment => moment.Words is not null).Words!;
}
