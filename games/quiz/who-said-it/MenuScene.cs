namespace Kelmo.Games.QuemDisse;

/// <summary>People of the Bible on the road, who all have said something.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("quiz-show", new Dress(Shift: 2, Lead: "clarinet"));

    public static void Build(Scene scene)
    {
        var menu = new JDP_Menu();
        scene.Add(
            new SceneObject("Manager") { new JDP_GameManager { menuTheme = music } },
            new Prop(Scenery.Hills),
            Person(Cast.Bartimaeus, -480, 1.2f),
            Person(Cast.David, -270, 1.35f),
            Person(Cast.Peter, 250, 1.35f),
            Person(Cast.Mary, 470, 1.2f),
            new SceneObject("Question", at: (0, -120)) { new Label("?", Ui.Title(220)), new Sway(8) },
            new StartMenu(menu.playGame, menu.quitGame) { menu });
    }

    static SceneObject Person(Figure figure, float x, float size) => new("Person", at: (x, -320), scale: size) { new FigureView(figure) { FacesLeft = x > 0 } };
}
