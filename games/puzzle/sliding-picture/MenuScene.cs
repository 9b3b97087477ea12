/*
 * Sets up the menu: a manager that plays the music and whose two methods serve the start menu, and
 * around it the door, a painting, a lantern and Kiro.
 */
namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>Kiro stands before the great door, and light falls through its gap.</summary>
static class MenuScene
{
    public static readonly AudioClip Music = Sounds.Music("praise", new Dress(Shift: -1, Pace: 0.88, Lead: "guitar"));

    public static void Build(Scene scene)
    {
        var menu = new CVV1_MenuManager { music = Music };
        // Nothing changes with time here: the lantern is told 1 in every frame, and the action
        // that would open the door further is dropped.
        scene.Add(
            new SceneObject("Menu") { menu },
            Door.Build(Stage.All[1].Gap, out _),
            new Prop(Paintings.Way, at: (Door.Middle.X, -168), scale: 0.62f, name: "Picture"),
            new Prop(Pictures.Handle, at: (Pictures.DoorRight - 30, -10), name: "Handle") { new Sway(4, 3.4f) },
            new Lantern(() => 1, at: new(-494, -352)),
            new Person(Cast.Kiro, at: (516, -322), scale: 1.7f, Gesture.Wave),
            new StartMenu(menu.GoToTutorial, menu.GoToExit));
    }
}
