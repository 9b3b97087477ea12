/*
 * Builds the closing scene, with the same final text both spoken and written over the garden. One
 * menu object serves both ways out: going on finishes the game, the home button quits it.
 */
namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>At the open cave; what was built letter by letter is said once more.</summary>
static class VictoryScene
{
    static readonly AudioClip music = Sounds.Music("praise");

    public static void Build(Scene scene)
    {
        var menu = new RJ_Menu();
        // Read once, so that the voice and the label can't differ.
        string words = Texts.Get("final");
        scene.Add(
            new SceneObject("Manager") { new RJ_GameManager { menuTheme = music } },
            new Prop(Scenery.EasterGarden),
            new Person(Cast.Jesus, at: (30, -300), scale: 1.6f, Gesture.Welcome),
            new Person(Cast.Kiro, at: (-240, -325), scale: 1.75f, Gesture.Cheer),
            new Canvas
            {
                menu,
                new SceneObject("Voice") { new SpokenText(words) },
                new SceneObject("Words", at: Place.Top(120)) { new Label(words, Ui.Title(62)), new PopIn() },
                new WayOn(menu.FinishGame, WayOn.Corner),
                TopRow.Home(menu.QuitGame),
            });
    }
}
