namespace Kelmo.Games.Marnova;

/// <summary>The week's people sit at the long desk, and the lesson is about to begin.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        StoryLook look = StoryLook.Now;
        scene.Add(
            new SceneObject("Music") { new BackgroundMusic(Pictures.Music(look)), new RemembersMute() },
            new Prop(Pictures.Front),
            new SceneObject("Drawings") { Pictures.ChalkDrawings(look).Select(OnTheBoard) },
            new Person(Pictures.Doctor, at: (430, -240), scale: 1.8f, Gesture.Welcome),
            new SceneObject("Pupils", at: (0, -356), scale: 1.3f) { new CrowdView(new Crowd(Seating.School, look.People.Count) { Who = look.People }) },
            new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead(new SceneObject("Class") { new Prop(Pictures.Room(look)), new ChalkyDoctor() })) },
            new StartMenu(MV_Menu.StartGame, MV_Menu.Exit));
    }

    /// <summary>Two on the left, and one on the right.</summary>
    static Prop OnTheBoard(Picture drawing, int i) => new(drawing, at: (i * 190 - 440 + i / 2 * 290, 10 + i % 2 * 20));
}
