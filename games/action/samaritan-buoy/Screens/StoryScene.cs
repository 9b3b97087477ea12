namespace Kelmo.Games.OBomSamaritano;

/// <summary>Five pictures that go on by themselves.</summary>
sealed class CutsceneController(Term[] story, SceneObject[] m_scenes)
    : StoryPages(story, m_scenes, atEnd: () => Scenes.Load("Tutorial"), seconds: Together / m_scenes.Length)
{
    const float Together = 22.5f;
}

/// <summary>Somebody needed help, somebody helped; and now it is Kiro's turn. The week says who it was.</summary>
static class StoryScene
{
    public static void Build(Scene scene)
    {
        bool isMoses = AppController.SELECTED_WEEK == AppConstants.Theme.moises;
        ThemeBook book = ThemeBook.Of(isMoses ? AppConstants.Theme.moises : AppConstants.Theme.obomsamaritano);
        Term[] story = [.. Texts.Story("story"), Texts.All("river")];
        SceneObject[] pictures =
        [
            .. isMoses ? [Shot(2), Shot(3), Shot(4), Shot(5)] : new[] { Shot(1), WalkPast(), Shot(4), JesusTells() },
            River.Still(1, [Hero.Floating(Pictures.Sheep, -4), Hero.Floating(Pictures.Sheep, 0.5f), Hero.Floating(Pictures.Sheep, 4.5f)]),
        ];
        foreach (SceneObject later in pictures.Skip(1)) (later.Active, later.IsFarOff) = (false, true);
        scene.Add(new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) }, new Canvas { new CutsceneController(story, pictures) });

        SceneObject Shot(int number) => StoryPages.Shot(book.Still(number));
    }

    /// <summary>The priest and the Levite hurry on, with the hurt man behind them.</summary>
    static SceneObject WalkPast() => new("They walk past")
    {
        new Prop(Scenery.RockyValley, scale: 1.2f), new Person(Cast.HurtManWithoutBandage, at: (-360, -250), scale: 1.5f, Gesture.Sit),
        Hurries(Cast.Priest, -60), Hurries(Cast.Levite, 150),
    };

    static Person Hurries(Figure who, float x)
    {
        var person = new Person(who, at: (x, -280), scale: 1.6f, Gesture.Walk, facesLeft: false);
        person.Add(new WhenShown(() => (person.X, _) = (x, person.MoveTo(new Vector2(x + 230, person.Y), 5, Ease.Linear))));
        return person;
    }

    static SceneObject JesusTells() => new("Jesus tells")
    {
        new Prop(Scenery.Galilee),
        new Person(Cast.Jesus, at: (-210, -270), scale: 1.75f, Gesture.Welcome, facesLeft: false),
        new Person(Cast.Kiro, at: (70, -280), scale: 1.6f, Gesture.Glad, facesLeft: true),
    };
}
