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
            new Person(Cast.Bartimaeus, at: (-480, -320), scale: 1.2f),
            new Person(Cast.David, at: (-270, -320), scale: 1.35f),
            new Person(Cast.Peter, at: (250, -320), scale: 1.35f),
            new Person(Cast.Mary, at: (470, -320), scale: 1.2f),
            new SceneObject("Question", at: (0, -120)) { new Label("?", Ui.Title(220)), new Sway(8) },
            new StartMenu(menu.playGame, menu.quitGame) { menu });
    }
}
