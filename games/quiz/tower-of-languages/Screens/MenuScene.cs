/*
 * Builds the first screen: music, upright orientation, clouds, the top of the tower with two
 * builders, and the start buttons. The buttons call the menu object, which also sits in the scene
 * as a component of StartMenu.
 */
namespace Kelmo.Games.TorreDeBabel2;

/// <summary>Two builders on the highest floor, each with a greeting that the other doesn't understand.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        var menu = new TB2_Menu();
        // The second section begins two floors higher, at -470 - 492 = -962. Its third floor
        // therefore lies at -470, just under the builders' feet at -462.
        scene.Add(
            new SceneObject("Manager") { new TB2_GameManager { menuTheme = Heights.Music, victoryTheme = Sounds.Music("victory") } },
            new SceneObject("Orientation") { new SceneOrientation { screenOrientation = ScreenOrientation.Portrait } },
            Heights.Build(),
            new Prop(Pictures.Section, at: (0, -470 - Pictures.SectionHeight)),
            new Prop(Pictures.Section, at: (0, -470 - Pictures.SectionHeight / 3 * 2)),
            new Person(Cast.BrickMaker, at: (-180, -462), scale: 1.75f, Gesture.Wave),
            new Person(Cast.MasterBuilder with { InRight = null }, at: (180, -462), scale: 1.75f, Gesture.Think),
            new Prop(Ui.Language("ja"), at: (-190, -50), scale: 1.5f) { new Sway(3) },
            new Prop(Ui.Language("ar"), at: (190, -36), scale: 1.5f) { new Sway(3, 2.3f) },
            Heights.NearClouds(y: -566),
            new StartMenu(menu.GoGame, menu.QuitGame) { menu });
    }
}
