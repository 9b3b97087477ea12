namespace Kelmo.Games.SansaoEDalila;

/// <summary>The theme's film tells what comes before the game and after it; the last picture is always the game's own.</summary>
static class Story
{
    /// <summary>Scenes of the film; the last one is its end.</summary>
    const int Strong = 1, Shorn = 4, Prison = 5, Feast = 6, Pushes = 7;

    static ThemeBook Book => ThemeBook.Of(AppConstants.Theme.sansaodalila);

    /// <summary>Behind the last words is the hall itself.</summary>
    public static StoryPages Before(Action atEnd) =>
        new([Words(Strong), Words(Shorn), Words(Prison), Words(Feast)], [Young(), Later(Shot(Shorn)), Later(Shot(Prison)), new SceneObject("Hall")], atEnd);

    public static StoryPages After(Action atEnd) => new([Words(Pushes), Book.Film.TakeHome], [Falling(), Later(LastPicture.Morning())], atEnd);

    static Term Words(int scene) => Book.Film.Scenes[scene].Moments.First(moment => moment.Words is not null).Words!;

    static Prop Shot(int scene) => StoryPages.Shot(Book.StillAt(scene / (float)Pushes));

    /// <summary>In the vineyards a lion came; now it would rather be his friend. A film's scene would take longer to open.</summary>
    public static SceneObject Young() => new("Young")
    {
        new Prop(Scenery.Vineyard),
        new Person(Cast.Samson, at: (-110, -330), scale: 1.75f, Gesture.Cheer),
        new SceneObject("Lion", at: (240, -330), scale: 1.7f) { Animals.Lion.View(flip: true) },
    };

    static SceneObject Falling() => new("Falling")
    {
        new Prop(Pictures.Room), new Prop(Hall.Guests.Picture(Stir.Cheer), at: (0, 44)),
        new Prop(Pictures.Pillars[2], at: (-270, -338)) { Angle = 9 }, new Prop(Pictures.Pillars[2], at: (270, -338), flip: true) { Angle = -9 },
        new Person(Cast.Samson, at: (0, -338), scale: 1.8f, Pushing.Hold),
        new[] { -560f, -420, -170, 170, 330 }.Select(x => new Prop(Pictures.Dust, at: (x, -345), scale: 1.5f, flip: x > 0)),
        new Prop(Pictures.Stones[0], at: (-530, -300), scale: 0.7f), new Prop(Pictures.Stones[2], at: (400, -330), scale: 0.5f),
    };

    static SceneObject Later(SceneObject page)
    {
        page.IsFarOff = true;
        return page;
    }
}
