namespace Kelmo.Games.DaviEGolias;

/// <summary>All cheer for David, and he knows who helped him.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var menu = new DG1_StartEndGame();
        scene.Add(
            new Prop(Pictures.Valley),
            new Person(Cast.FrightenedSoldier, at: (-500, -310), scale: 1.45f, Gesture.Cheer),
            new Person(Cast.Saul with { Mood = Mood.Laugh }, at: (-290, -320), scale: 1.55f, Gesture.Welcome),
            new Person(Cast.Eliab, at: (255, -320), scale: 1.5f, Gesture.Cheer),
            new Person(Cast.David, at: (-20, -335), scale: 2.05f, Gesture.Hop),
            new Canvas
            {
                menu,
                new SceneObject("Text", at: Place.Top(130)) { new Label(Texts.Get("final"), Ui.Title(62)), new PopIn() },
                new WayOn(menu.FinishGame, WayOn.Corner),
                TopRow.Home(menu.QuitGame),
            });
    }
}
