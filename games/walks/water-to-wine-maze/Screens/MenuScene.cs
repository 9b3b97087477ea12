/*
 * Holds the two screens before the game: the start menu and the story told after it. The menu
 * leads on to "Intro", whose StoryPages show a picture for each part and then load "Game" behind
 * the blue cover. The feast picture reuses the Banquet table with empty cups, so it matches the
 * closing scene.
 */
namespace Labirinto;

/// <summary>A lane in Cana: Kiro looks round the corner, and the wolf comes along.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("calm-lake", new Dress(Shift: 1, Pace: 0.9, Lead: "clarinet"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.VillageStreet),
        new SceneObject("Wolf", at: (330, -310), scale: 1.7f) { new AnimalView(Animals.Wolf) { FacesLeft = true } },
        new Prop(Pictures.Jar, at: (-470, -300), scale: 2.2f),
        new Person(Cast.Kiro, at: (-230, -310), scale: 1.75f, Gesture.Walk, facesLeft: false),
        new SceneObject("Visit") { new WhenShown(() => Manager.FirstOfVisit = Manager.LevelToPlay) },
        new StartMenu(new MenuController { m_nextScene = "Intro", m_soundTrack = Music }));
}

/// <summary>Why Kiro fetches water.</summary>
static class IntroScene
{
    public static void Build(Scene scene)
    {
        var canvas = new Canvas();
        // The canvas is made first because the ending needs it: BlueCover loads the game only if
        // this canvas is still alive, and otherwise just opens again.
        canvas.Add(new StoryPages(Texts.Story("intro"), [Feast(), Jars()], atEnd: () => BlueCover.Close(canvas, () => Scenes.Load("Game")), Icon.Play));
        scene.Add(canvas);
    }

    static SceneObject Feast() => new("Feast") { Banquet.Table(Enumerable.Repeat(Pictures.EmptyCup, Banquet.Cups)) };

    /// <summary>
    /// The three jars stand at x 40, 205 and 370, the middle one 40 lower than its neighbours.
    /// </summary>
    static SceneObject Jars() => new("Jars")
    {
        new Prop(Scenery.VillageStreet),
        Enumerable.Range(0, 3).Select(i => new Prop(Pictures.Jar, at: (40 + i * 165, -215 - i % 2 * 40), scale: 1.7f)),
        new Person(Cast.Jesus, at: (-360, -290), scale: 1.65f, Gesture.Point), new Person(Cast.Kiro, at: (-130, -320), scale: 1.5f, Gesture.Cheer),
    };
}
