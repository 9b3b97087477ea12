/*
 * Stacks the ride's landscape, farthest layer first, sets the star and two riders before it and
 * adds the start menu, which leads to "Game", the name under which NativityRunner2 lists the ride.
 */
namespace Kelmo.Games.Nascimento.WiseMen;

/// <summary>The camel is saddled, the star waits.</summary>
static class MenuScene
{
    static readonly AudioClip music = Sounds.Music("calm-lake", new Dress(Shift: 4, Lead: "ney"));

    public static void Build(Scene scene) => scene.Add(
        new SceneObject("Dunes") { Pictures.Layers.Select(layer => new Prop(layer)) },
        new Prop(Pictures.Star, at: (505, 140), scale: 1.6f) { new Sway(2, 4) },
        new SceneObject("Wise man", at: (400, -260), scale: 1.2f) { new Rider(Animals.Camel, Cast.SecondWiseMan).View() },
        new SceneObject("Kiro", at: (-360, -320), scale: 1.9f) { Pictures.Kiro.View() },
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = music }));
}
