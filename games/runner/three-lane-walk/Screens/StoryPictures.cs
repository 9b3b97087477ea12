using SkiaSharp;

namespace Kelmo.Games.CuraDeNaama1;

/// <summary>The pages that fill the screen: before each level, and at the end.</summary>
static class StoryPictures
{
    static readonly Picture orchards = Scenery(1), pass = Scenery(2, seen: new SKRect(-400, -360, 400, 90));

    static ThemeBook Book => ThemeBook.Of(AppConstants.Theme.naama);

    /// <summary>The servant girl knows who can help; they set out; behind the rocks lives Elisha.</summary>
    public static SceneObject Before(int level) => level switch
    {
        0 => Still(1),
        1 => new SceneObject("On the road")
        {
            new Prop(orchards),
            new SceneObject("Naaman", at: (-180, -310), scale: 1.6f) { new Rider(Animals.Horse, Cast.Naaman).View() },
            new Person(Cast.Kiro, at: (250, -310), scale: 1.8f, Gesture.Point),
        },
        _ => new SceneObject("Before the pass")
        {
            new Prop(pass, at: (0, -216), scale: 1.6f, name: "Rocks"),                                          // the town is seen below the words
            new Person(Cast.Naaman with { Mood = Mood.Sad }, at: (200, -310), scale: 1.7f),
            new Person(Cast.Kiro, at: (-200, -320), scale: 1.8f, Gesture.Point),
        },
    };

    /// <summary>Where a level's road has led: to the orchards, to the rocks, to the town where Elisha lives.</summary>
    public static SceneObject[] After(int level) =>
    [
        level < 2 ? Lesson.Land(level + 1) : new Prop(Art.Scenery.VillageStreet, at: (0, 60), scale: 0.5f),
        new SceneObject("Naaman", at: (-120, -96), scale: 0.64f) { new Rider(Animals.Horse, Cast.Naaman).View() },
        new Person(Cast.Kiro, at: (60, -96), scale: 1, Gesture.Cheer),
    ];

    /// <summary>Wash seven times; he does, and is healed; he thanks the girl.</summary>
    public static SceneObject[] End() => [Still(3), Still(6), LastPicture.Room()];

    /// <summary>A land with all that stands beside its road. As one picture it takes far less memory than a picture of each tree.</summary>
    /// <param name="seen">Left out, the whole screen.</param>
    public static Picture Scenery(int level, Daylight hour = Daylight.Noon, SKRect? seen = null)
    {
        Picture land = Lands.Of(level).In(hour);
        return Pen.Draw(pen =>
        {
            land.Draw(pen.Canvas);
            Roadside.Draw(pen, level, hour);
        }, seen ?? SKRect.Create(-640, -360, 1280, 720));
    }

    static SceneObject Still(int scene) => StoryPages.Shot(Book.StillAt(scene / 7f));
}
