using Dravon.Mekto;

namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The child stretches at the post, and Grumo stands on his first boxes.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Music") { new BackgroundMusic(Yard.Music) },
        new Prop(Pictures.Post, at: (Yard.Post, Yard.Ground)),
        new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead("Game")) },
        new Person(Cast.Kiro, at: (Yard.Child, Yard.Ground), scale: 2, Gesture.Cheer),
        new Prop(Pictures.Stack(4), at: (330, Yard.Ground - 20)),
        new SceneObject("Grumo", at: (330, Yard.Ground - 20 + 4 * BoxTower.BoxHeight), scale: 1.9f) { Animals.Grumo.View(flip: true) },
        new StartMenu(play: () => MinigameManager.instance?.PlayNext(), leave: WayOut.ToShelf));
}
