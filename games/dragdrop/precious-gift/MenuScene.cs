/*
 * Builds the menu in the stable, from which the game starts in two ways: the start menu calls
 * OnPlayClick of the controller made here, and a tap on the big present reaches its own
 * OPP_MainController, which calls the OnPlayClick it inherits. Both load "GameObjectiveOne".
 */
namespace Kelmo.Games.PreciosoPresente;

/// <summary>A big present in the straw of the stable, and who looks at it.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("lullaby", new Dress(Shift: 2, Lead: "musicbox"));

    public static void Build(Scene scene)
    {
        // Made before the scene is filled, because the start menu at the end gets methods of the
        // same two objects.
        var menu = new MainController();
        var back = new EasyBackbutton();
        scene.Add(
            new SceneObject("Menu") { menu, back, new BackgroundMusic(music) },
            Stable.Room(),
            Stable.Stands(Animals.Ox, -500, -205, 1.9f), Stable.Stands(Animals.Donkey, 510, -205, 1.9f),
            new Person(Cast.Kiro, at: (-390, -345), scale: 1.5f),
            new Person(Cast.Nuva, at: (390, -345), scale: 1.5f),
            new Prop(Pictures.TitleBoard, at: Place.Top(112), order: -1),
            new SceneObject("Present", at: (0, -215), scale: 0.8f)
            {
                new OPP_MainController(),
                new TapArea(Pictures.BoxWidth, Pictures.BoxHeight),
                new Sway(1.5f),
                new Prop(Pictures.Box),
                new Prop(Pictures.Upright),
                new Prop(Pictures.Across),
                new Prop(Pictures.Bow, at: (0, 200)),
            },
            new StartMenu(menu.OnPlayClick, back.OnBack));
    }
}
