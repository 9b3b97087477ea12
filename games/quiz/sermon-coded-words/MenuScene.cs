namespace Kelmo.Games.SermaoDaMontanha;

/// <summary>Two children with a lamp look up to the dark town. Its lamps would lie behind the title and the button.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Sky), new Town(at: (0, -150), isLit: number => number % 4 == 1) { HasLamps = false }, new Prop(Pictures.Ground, at: (0, -150)),
        new Person(Cast.WomanWithLamp, at: (-186, -580), scale: 2.4f),
        new Person(Cast.Children[0], at: (214, -590), scale: 2.1f, Gesture.Point),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = GameScene.Music }));
}
