/*
 * Builds the start screen from the lane, two stalls and two people with a bowl of coins between
 * them. The coins are added after the inside of the bowl and before its front, so that they lie in
 * it.
 */
namespace Kelmo.Games.OJovemRico;

/// <summary>The lane, and somebody who holds out an empty bowl.</summary>
static class MenuScene
{
    /// <summary>
    /// Goes to the menu controller as its sound track; the level plays MenuScene.Music too.
    /// </summary>
    public static readonly AudioClip Music = Sounds.Music("happy-walk", new Dress(Shift: 2, Pace: 1.1, Lead: "oud"));

    public static void Build(Scene scene) => scene.Add(
        new Prop(Lane.View),
        new Prop(Pictures.Stalls[0], at: (-560, -200), scale: 1.2f), new Prop(Pictures.Stalls[2], at: (560, -200), scale: 1.2f),
        new SceneObject("Woman", at: (-300, -300), scale: 1.45f) { new FigureView(Cast.Crowd[4], Pictures.Thanks) },
        new SceneObject("Man", at: (300, -300), scale: 1.45f) { new FigureView(Cast.Crowd[7], Pictures.Asks) },
        new Prop(Pictures.BowlInside, at: (0, -286)), new Prop(Pictures.Coin, at: (-60, -268)), new Prop(Pictures.Coin, at: (50, -266)), new Prop(Pictures.Coin, at: (-5, -258)), new Prop(Pictures.BowlFront, at: (0, -286)),
        new StartMenu(new MenuController { m_nextScene = "Cutscene", m_soundTrack = Music }));
}
