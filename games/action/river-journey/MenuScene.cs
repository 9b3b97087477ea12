/*
 * Builds the menu with Mary on the bank and a whale in the water. The order numbers make the
 * depth: the whale at -66 lies between the water at -70 and the wave at -60, so the wave covers
 * its lower part. The manager gets the menu's music and titles here.
 */
namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>Mary sets out along the river; a whale looks out of it.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("happy-walk", new Dress(Shift: 4, Pace: 1.02, Lead: "flute"));

    /// <summary>
    /// Drawn once with the class and used again each time the menu is built. Both are placed at the
    /// same x, so water and wave cover each other.
    /// </summary>
    static readonly Picture water = Riverside.Water(260), wave = Riverside.Wave(260);

    public static void Build(Scene scene)
    {
        scene.Add(
            new SceneObject("Manager") { new RJ2_GameManager { menuTheme = music, Title = Texts.All("title") } },
            new Prop(Riverside.Still, order: -100),
            new Prop(water, at: (250, 0), order: -70),
            new SceneObject("Whale", at: (250, -190), scale: 1.3f, order: -66) { Animals.Whale.View(flip: true), new Sway(3, 3) },
            new Prop(wave, at: (250, 0), order: -60),
            new Person(Cast.MaryMagdalene, at: (-330, Riverside.Ground - 60), scale: 1.7f, Gesture.Wave),
            new Prop(Pictures.Blossom, at: Place.TopRight(-16, 236), scale: 0.8f, order: -10) { new Sway(1.5f, 4) }, GameScene.Petals(),
            new StartMenu(new RJ2_Menu()));
    }
}
