/*
 * Builds the title picture from the parts that Pergola makes, with the cheering worker, and sets a
 * start menu that leads to Tutorial.
 */
namespace Kelmo.Games.TrabalhadoresVinha1;

static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        Pergola.Land(), Pergola.Frame(),
        new Prop(Pictures.Cloths.Map[GrapeColor.Purple], at: (-330, Pergola.Mat), scale: 1),
        new Person(Pergola.Worker, at: (0, Pergola.Mat), scale: 1.1f, Gesture.Cheer),
        Pergola.Leaves(), Pergola.Spots(),
        new StartMenu(new MenuController { m_nextScene = "Tutorial", m_soundTrack = Pergola.Music }));
}
