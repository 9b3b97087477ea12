/*
 * Builds the closing scene: LastPicture's image, and over it the final words with buttons that
 * finish or quit through the menu.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>In the city: "I have seen the Lord!"</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var menu = new RJ2_Menu();
        // Fetched once for both the voice and the label, so that they can't differ.
        string words = Texts.Get("final");
        LastPicture.Build(scene);
        scene.Add(
            new SceneObject("Voice") { new SpokenText(words) },
            new Canvas
            {
                menu,
                new SceneObject("Text", at: Place.Top(110)) { new Label(words, Ui.Title(66) with { Width = 900, Lines = 1 }), new PopIn() },
                new WayOn(menu.FinishGame, WayOn.Corner),
                TopRow.Home(menu.QuitGame),
            });
    }
}
