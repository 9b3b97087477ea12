/*
 * Puts together the start screen, with Kiro waving before the tower, and a menu whose controller
 * names "TutorialGame1" as the next scene and the tower's tune as its music.
 */
namespace Kelmo.Games.Videira1;

/// <summary>Kiro stands before the tower; a friend looks out.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.TallHills),
        new Prop(Pictures.CoolWall, at: (0, 140)),
        new Prop(Pictures.Trunk, at: (0, 140)), new Prop(Pictures.Mound, at: (0, -500)),
        Tower.Window(1, new(-195, -90), 1.15f), Tower.Window(2, new(195, -90), 1.15f),
        new Prop(Pictures.GrapeBranch, at: (170, -270), scale: 1.1f),
        new Person(Cast.Kiro, at: (-110, -590), scale: 2.2f, Gesture.Wave),
        new StartMenu(new MenuController { m_nextScene = "TutorialGame1", m_soundTrack = Tower.Music }));
}
