namespace Kelmo.Games.CuraDeNaama1;

/// <summary>The pages that fill the screen: before each level, and at the end.</summary>
static class StoryPictures
{
    static ThemeBook Book => ThemeBook.Of(AppConstants.Theme.naama);

    /// <summary>The servant girl knows who can help; they set out; behind the rocks lives Elisha.</summary>
    public static SceneObject Before(int level) => level switch
    {
        0 => Still(1),
        1 => new SceneObject("On the road")
        {
            new Prop(Lands.Orchards), Roadside(1),
            new SceneObject("Naaman", at: (-180, -310), scale: 1.6f) { new Rider(Animals.Horse, Cast.Naaman).View() },
            new Person(Cast.Kiro, at: (250, -310), scale: 1.8f, Gesture.Point),
        },
        _ => new SceneObject("Before the pass")
        {
            new SceneObject("Rocks", at: (0, -216), scale: 1.6f) { new Prop(Lands.Pass), Roadside(2) },          // the town is seen below the words
            new Person(Cast.Naaman with { Mood = Mood.Sad }, at: (200, -310), scale: 1.7f),
            new Person(Cast.Kiro, at: (-200, -320), scale: 1.8f, Gesture.Point),
        },
    };

    /// <summary>Wash seven times; he does, and is healed; he thanks the girl.</summary>
    public static SceneObject[] End() => [Still(3), Still(6), LastPicture.Room()];

    /// <summary>What stands beside the road in a level, as it is for a moment.</summary>
    public static SceneObject Roadside(int level, Daylight hour = Daylight.Noon)
    {
        var all = new SceneObject("Roadside");
        float[] places = [0.17f, 0.22f, 0.3f, 0.42f, 0.62f];
        for (int i = 0; i < places.Length; i++)
            foreach (bool isRight in new[] { false, true }) all.Add(CuraDeNaama1.Roadside.Still(level, i + (isRight ? 1 : 0), isRight, places[i], hour));
        return all;
    }

    static SceneObject Still(int scene) => StoryPages.Shot(Book.StillAt(scene / 7f));
}
