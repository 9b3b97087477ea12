/*
 * Fills the victory scene in one call: the garden with a cheering figure, and a canvas whose one
 * menu object serves both the button for going on and the one for going home.
 */
namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>At the open cave; what was built letter by letter is said once more.</summary>
static class VictoryScene
{
    static readonly AudioClip music = Sounds.Music("praise");

    public static void Build(Scene scene)
    {
        var menu = new RJ_Menu();
        // One string for voice and label, so ear and eye get the same; each part of the quote
        // becomes a line ending in an exclamation mark.
        string words = string.Join("\n", Texts.Story("quote").Select(text => text.Now + "!"));
        scene.Add(
            new SceneObject("Manager") { new RJ_GameManager { menuTheme = music } },
            new Prop(Scenery.EasterGarden),
            new Person(Cast.Kiro, at: (-140, -320), scale: 2f, Gesture.Cheer),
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
