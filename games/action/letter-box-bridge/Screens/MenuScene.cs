/*
 * Sets up the menu as a look at the valley before any bridge: the gap is drawn without ropes, and
 * a built share fixed at 0.2 brings the clouds towards x = 120 - 1450 * 0.2 = -170.
 */
namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>Grey weather here, sunshine there, and no bridge yet.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Manager") { new RJ_GameManager { menuTheme = GameScene.Music } },
        new Prop(Scenery.Jerusalem),
        Gorge.Gap(-180, 300, hasRopes: false, at: new(0, -40)),
        new GreyWeather(() => 0.2f),
        StoryPictures.Falling("A", 50, -130), StoryPictures.Falling("B", 440, -20),
        new Person(Cast.Kiro, at: (-380, Valley.Ground - 40), scale: 1.7f, Gesture.Wave),
        new StartMenu(new RJ_Menu()));
}
