namespace Kelmo.Games.OBomSamaritano;

/// <summary>Five pictures that go on by themselves.</summary>
sealed class CutsceneController(Term[] story, SceneObject[] m_scenes) : StoryPages(story, m_scenes, atEnd: () => Scenes.Load("Tutorial"), sign: Icon.Play, seconds: Together / 5)
{
    const float Together = 22.5f;
}

static class StoryScene
{
    public static void Build(Scene scene)
    {
        ThemeBook book = ThemeBook.Now;
        scene.Add(new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) }, new Canvas
        {
            new CutsceneController(Texts.Story("story"), [Shot(1), Shot(2), Shot(4), Shot(7), new Prop(River.Land.In(Daylight.Storm), active: false)]),
        });

        SceneObject Shot(int number)
        {
            SceneObject shot = StoryPages.Shot(book.Still(number));
            shot.Active = false;
            return shot;
        }
    }
}
