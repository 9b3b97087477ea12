/*
 * Fills the start screen in a single call: the gate picture as the backdrop, then two rope pullers
 * with their camels, mirrored left and right of the middle, then the sleepers, the searcher and
 * the dog. The StartMenu comes last and brings the controller with the song. Positions are fitted
 * by hand to Jericho.Gate, so check them when that picture changes.
 */
namespace Kelmo.Games.DodeViziVidudade1;

/// <summary>First sun at the gate. Kiro looks for the little dog, which looks for somebody else.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Jericho.Gate),
        new Person(Cast.RopePuller, at: (-300, -186), scale: 1.15f, Gesture.Pull),
        new Person(Cast.Trader, at: (312, -186), scale: 1.15f, Gesture.Pull, facesLeft: true),
        new SceneObject("Camel", at: (-160, -244), scale: 1.3f) { Animals.Camel.View() },
        new SceneObject("Camel", at: (160, -244), scale: 1.3f) { Animals.Camel.View(flip: true) },
        new SceneObject("Shepherd", at: (470, -110), scale: 1.05f) { new FigureView(Cast.Shepherd, Gesture.Sleep) },
        new SceneObject("Sheep", at: (570, -160)) { Animals.Sheep.View(flip: true) },
        new Prop(Pictures.Jar, at: (-590, -376), scale: 2.1f),
        new Person(Cast.Kiro, at: (-390, -335), scale: 1.9f, Gesture.Think),
        new SceneObject("Dog", at: (430, -325), scale: 2) { new AnimalView(Animals.Dog) },
        new Prop(Pictures.Sack, at: (580, -350), scale: 1.9f),
        new StartMenu(new MenuController { m_soundTrack = Pictures.Song }));
}
