/*
 * Shows the closing picture with a paper roll over it, whose text is also read aloud. One menu
 * serves the scene: it is added to the canvas, and the way on calls its FinishGame.
 */
namespace Kelmo.Games.DanielNaCova;

/// <summary>The whole story is told; then comes the party.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var menu = new DCL1_Menu();
        string text = Texts.Get("end");
        LastPicture.Build(scene);
        scene.Add(new Canvas
        {
            menu, new SpokenText(text) { Delay = 0.6f },
            new PaperRoll(Place.Top(110), scale: 0.94f) { new SceneObject("Text") { new Label(text, Ui.Reading(640, 32)) } },
            new WayOn(menu.FinishGame, WayOn.Corner),
            TopRow.Home(),
        });
    }
}
