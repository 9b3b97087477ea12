/*
 * Fills the closing scene with the valley, the cheering crowd, a sleeping Goliath and a hopping
 * David, and lays a canvas with the final text and two buttons over them.
 */
namespace Kelmo.Games.DaviEGolias;

/// <summary>All cheer for David, and he knows who helped him.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        // Held in a variable because the same object goes into the canvas and also gives its
        // FinishGame and QuitGame to the buttons.
        var menu = new DG1_StartEndGame();
        scene.Add(
            new Prop(Pictures.Valley),
            new Person(Cast.FrightenedSoldier, at: (-430, -205), scale: 1.15f, Gesture.Cheer),
            new Person(Cast.Saul with { Mood = Mood.Laugh }, at: (-235, -195), scale: 1.25f, Gesture.Welcome),
            new Person(Cast.Eliab, at: (-40, -200), scale: 1.2f, Gesture.Cheer),
            new Person(Cast.Goliath, at: (-210, -325), scale: 2, Gesture.Sleep),
            new Person(Cast.David, at: (250, -330), scale: 1.9f, Gesture.Hop),
            new Canvas
            {
                menu,
                new SceneObject("Text", at: Place.Top(130)) { new Label(Texts.Get("final"), Ui.Title(62)), new PopIn() },
                new WayOn(menu.FinishGame, WayOn.Corner),
                TopRow.Home(menu.QuitGame),
            });
    }
}
