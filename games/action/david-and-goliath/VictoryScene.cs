namespace Kelmo.Games.DaviEGolias;

/// <summary>All cheer for David, and he knows who helped him.</summary>
static class VictoryScene
{
    public static void Build(Scene scene)
    {
        var menu = new DG1_StartEndGame();
        scene.Add(
            new Prop(Scenery.RockyValley),
            Person(Cast.FrightenedSoldier, -500, 1.2f, Gesture.Cheer),
            Person(Cast.Saul with { Mood = Mood.Laugh }, -300, 1.3f, Gesture.Welcome),
            Person(Cast.Eliab, 240, 1.25f, Gesture.Cheer),
            Person(Cast.David, -40, 1.7f, Gesture.Hop),
            new Canvas
            {
                menu,
                new SceneObject("Text", at: Place.Top(130)) { new Label(Texts.Get("final"), Ui.Title(62)), new PopIn() },
                new SceneObject("Next", at: Place.BottomRight(110, 110)) { new Beckon(), new RoundButton(Icon.Next, Olive, menu.FinishGame, radius: 70) { Key = Key.Enter, Once = true } },
                new SceneObject("Leave", at: Place.TopLeft(60, 60)) { new RoundButton(Icon.Home, Lake, menu.QuitGame) { Key = Key.Escape, Once = true } },
            });
    }

    static SceneObject Person(Figure figure, float x, float size, Gesture gesture) => new("Person", at: (x, -300), scale: size) { new FigureView(figure, gesture) { FacesLeft = x > 0 } };
}
