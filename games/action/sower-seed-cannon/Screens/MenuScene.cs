/*
 * Lays out the yard with tractor, cannon and a swaying seed, and adds a start menu that leads on
 * to the Tutorial scene.
 */
namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Tractor and cannon are ready in the yard.</summary>
static class MenuScene
{
    /// <summary>
    /// GameScene plays this same clip, so a change here is heard during the levels too.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("laboratory", new Dress(Shift: 5, Pace: 1.05, Lead: "trumpet"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Afternoon),
        Pictures.Clouds(), new Prop(Pictures.Yard),
        new SceneObject("Tractor", at: (-330, -250), scale: 1.5f) { Machine.Tractor() },
        new SceneObject("Cannon", at: (40, -250), scale: 1.5f) { new Prop(Pictures.Cannon) },
        new SceneObject("Seed", at: (330, 60), scale: 1.5f) { new Sway(12), new Prop(Pictures.Flyer) },
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Music }));
}
