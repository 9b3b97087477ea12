namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The week's film gives the five pictures that are uncovered, with the words that belong to them.</summary>
static class Story
{
    /// <summary>Scenes of the film.</summary>
    static readonly int[] chosen = [0, 1, 3, 4, 6];

    const int Last = 6;

    static ThemeBook Book => ThemeBook.Of(AppConstants.Theme.ravevod);

    public static Picture[] Pictures => [.. chosen.Select(scene => Book.StillAt(scene / (float)Last))];

    /// <summary>Each fills the screen.</summary>
    public static SceneObject[] Pages(Action goOn) =>
    [
        .. chosen.Select(scene => new StoryPages([Words(scene)], [Shot(scene)], goOn) { Active = false, IsFarOff = true }),
    ];

    /// <summary>What comes before the game.</summary>
    public static StoryPages Before(Action goOn) => new(Texts.Story("story"), [KingInHisGarden()], goOn);

    static SceneObject KingInHisGarden() => new("Garden")
    {
        new Prop(Scenery.PalaceGarden),
        new SceneObject("Bird", at: (150, -250), scale: 1.5f) { new AnimalView(Animals.Peacock) },
        new Person(Cast.Solomon with { InRight = null }, at: (-160, -335), scale: 1.8f, Gesture.Welcome),
        new Foreground(Front.Pillar, Corner.Left),
    };

    static Prop Shot(int scene) => StoryPages.Shot(Book.StillAt(scene / (float)Last));

    static Term Words(int scene) => Book.Film.Scenes[scene].Moments.First(moment => moment.Words is not null).Words!;
}
