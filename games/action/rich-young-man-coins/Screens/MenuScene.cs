/*
 * Builds the start screen: one woman gives thanks under a heart and a man still asks, with the
 * bowl between them. The start button leads to the scene "Cutscene".
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>The lane, and somebody who holds out an empty bowl.</summary>
static class MenuScene
{
    /// <summary>
    /// One clip for two places: GameScene plays it as well, so a change here is heard in the level.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: 2, Pace: 1.1, Lead: "oud"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Lane.View),
        new Prop(Pictures.Stalls[0], at: (-560, -200), scale: 1.2f), new Prop(Pictures.Stalls[2], at: (560, -200), scale: 1.2f),
        new SceneObject("Woman", at: (-300, -300), scale: 1.45f) { new FigureView(Cast.Crowd[1], Pictures.Thanks), new Prop(Ui.Heart, at: (0, 224)) },
        new SceneObject("Man", at: (300, -300), scale: 1.45f) { new FigureView(Cast.Crowd[9], Pictures.Asks) },
        Bowl.Picture(at: (0, -280)),
        new StartMenu(new MenuController { m_nextScene = "Cutscene", m_soundTrack = Music }));
}
