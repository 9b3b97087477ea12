namespace Kelmo.Games.GraoMostarda2;

/// <summary>Seven moving pages before the first level; one tap leads on, and who turns back finds them again.</summary>
static class TutorialScene
{
    public static void Build(Scene scene)
    {
        GM2_GameController.Forget();
        scene.Add(new Canvas
        {
            new StoryPages(Texts.Story("tutorial"), Lessons.All(), atEnd: () => Scenes.Load("Game"), sign: Icon.Play, isTyped: true),
            new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead("Game")) },
            new SceneObject("Music") { new BackgroundMusic(GameScene.Music) },
        });
    }
}
