namespace Kelmo.Games.SansaoEDalila;

/// <summary>The theme's film tells what comes before the game and after it; the last picture is always the game's own.</summary>
static class Story
{
    /// <summary>Scenes of the film; the last one is its end.</summary>
    const int Strong = 1, Shorn = 4, Feast = 6, Pushes = 7;

    static ThemeBook Book => ThemeBook.Of(AppConstants.Theme.sansaodalila);

    /// <summary>Behind the last words is the hall itself.</summary>
    public static StoryPages Before(Action atEnd) =>
        new([Words(Strong), Words(Shorn), Words(Feast)], [Young(), Later(Asleep()), new SceneObject("Hall")], atEnd);

    public static StoryPages After(Action atEnd) => new([Words(Pushes), Book.Film.TakeHome], [Fallen(), Later(LastPicture.Morning())], atEnd);

    static Term Words(int scene) => Book.Film.Scenes[scene].Moments.First(moment => moment.Words is not null).Words!;

    /// <summary>He lies there, but he only sleeps.</summary>
    static SceneObject Asleep() => new("Asleep") { Shot(Shorn), new Prop(Pictures.Snore, at: (-130, -96)) { new Sway(3, 2.4f) } };

    static Prop Shot(int scene) => StoryPages.Shot(Book.StillAt(scene / (float)Pushes));

    /// <summary>In the vineyards a lion came; now it would rather be his friend. A film's scene would take longer to open.</summary>
    public static SceneObject Young() => new("Young")
    {
        new Prop(Scenery.Vineyard),
        new Person(Cast.Samson, at: (-110, -330), scale: 1.75f, Gesture.Cheer),
        new SceneObject("Lion", at: (240, -330), scale: 1.7f) { Animals.Lion.View(flip: true) },
    };

    /// <summary>In the evening: what is left of the hall.</summary>
    static SceneObject Fallen() => new("Fallen")
    {
        new Prop(Pictures.Ruins.In(Daylight.Evening)),
        new Prop(Pictures.Stump, at: (-400, -270), scale: 1.1f), new Prop(Pictures.Stump, at: (400, -270), scale: 1.1f, flip: true),
        new Prop(Pictures.Pillars[2], at: (-200, -230), scale: 0.8f) { Angle = -68 },
        new Prop(Pictures.Stones[0], at: (-200, -250), scale: 0.9f), new Prop(Pictures.Stones[1], at: (235, -260), scale: 0.85f), new Prop(Pictures.Stones[2], at: (20, -290), scale: 0.8f),
    };

    static SceneObject Later(SceneObject page)
    {
        page.IsFarOff = true;
        return page;
    }
}
