/*
 * Fills the menu with the shore, the start menu and four figures that walk on the spot. Mist and
 * boats get constant answers here, so the mist stays at 0.8 and no boat rises in front of anybody.
 */
namespace Kelmo.Games.DiscipulosDeJesusEigthNine;

/// <summary>Jesus and the first friends walk along the lake.</summary>
static class MenuScene
{
    public static void Build(Scene scene)
    {
        scene.Add(
        [
            .. Shore.Build(mist: () => 0.8f, passes: () => false),
            new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = GameScene.Music }),
        ]);
        foreach (var (who, x) in new[] { (Cast.John, -480f), (Cast.Andrew, -310), (Cast.Peter, 270), (Cast.Jesus, 440) })
            scene.Add(new Person(who, at: (x, -250), scale: 1.7f, Gesture.Walk, facesLeft: false));
    }
}
