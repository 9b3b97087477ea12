namespace Kelmo.Games.DaviEGolias;

/// <summary>All cheer for David, and he knows who helped him.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var menu = new DG1_StartEndGame();
        scene.Add(
            new Prop(Scenery.RockyValley),
            new Person(Cast.FrightenedSoldier, at: (-500, -300), scale: 1.2f, Gesture.Cheer),
            new Person(Cast.Saul with { Mood = Mood.Laugh }, at: (-300, -300), scale: 1.3f, Gesture.Welcome),
            new Person(Cast.Eliab, at: (240, -300), scale: 1.25f, Gesture.Cheer),
            new Person(Cast.David, at: (-40, -300), scale: 1.7f, Gesture.Hop),
            new Canvas
            {
                menu,
                new SceneObject("Text", at: Place.Top(130)) { new Label(Texts.Get("final"), Ui.Title(62)), new PopIn() },
                new WayOn(menu.FinishGame, WayOn.Corner),
                TopRow.Home(menu.QuitGame),
            });
    }
}
