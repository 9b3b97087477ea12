/*
 * Plays the closing story over its own music and, when the pages are through, shows the
 * congratulations, which are given "GameSelection".
 */
namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>How the night went on for the jailer.</summary>
static class VictoryScene
{
    static readonly AudioClip music = Sounds.Music("praise");

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(music) },
        new Canvas { new StoryPages(Texts.Story("end"), LastPicture.Story(), atEnd: () => CongratulationsController.Show("GameSelection")) });
}
