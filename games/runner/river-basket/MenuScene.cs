namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The basket lies among the reeds.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: -2, Lead: "harp")), victory = Sounds.Music("praise");

    public static void Build(Scene scene)
    {
        var menu = new NM2_Menu();
        scene.Add(
            new SceneObject("Manager") { new NM2_GameManager { menuTheme = music, victoryTheme = victory } },
            new Prop(Pictures.Water),
            new Prop(Pictures.Ripples),
            new Prop(Pictures.Banks),
            new Prop(Pictures.Duck, at: (-260, -190)) { new Sway(3) },
            new Prop(Pictures.Lotus, at: (260, -120), scale: 0.9f) { new Sway(4) },
            new Prop(Pictures.Basket, at: (0, -180), scale: 2.4f) { new Sway(4, 2.4f) },
            new StartMenu(menu.GoGame, menu.QuitGame) { menu });
    }
}
