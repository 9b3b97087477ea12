/*
 * Sets the camera's half height, then adds the wall, the vine, a swaying flag, climbing Kiro, the
 * horse and a start menu, whose controller is given "Story" as the next scene.
 */
namespace Kelmo.Games.HistoriaSauloJesus1;

/// <summary>Kiro hangs on the vine with a flag, and the horse looks on.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        Camera.HalfHeight = Wall.HalfHeight;
        scene.Add(
            Wall.Land(1), Wall.Vine(x: 6.7f),
            new Prop(Pictures.HeartFlag, at: (4.1f, Wall.Ground), scale: 1.3f * Wall.Pixel) { new Sway(3) },
            new SceneObject("Kiro", at: (6.7f, -2.6f), scale: 1.7f * Wall.Pixel) { new FigureView(Cast.Kiro, Gesture.Climb) },
            new SceneObject("Horse", at: (-5.2f, -4.4f), scale: 2.2f * Wall.Pixel) { new AnimalView(Animals.Horse) },
            new StartMenu(new MenuController { m_nextScene = "Story", m_soundTrack = Wall.Music }));
    }
}
