namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The friends have found the window in pieces.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Room),
        new Prop(Pictures.Plan, at: (0, Pictures.WindowY)),
        new SceneObject("Pieces") { Enumerable.Range(0, Pictures.Pieces.Length).Where(i => i % 5 == 0).Select(i => new Prop(Pictures.Pieces[i], at: (-560 + i * 24, -300 + i % 3 * 22), scale: TJ1_PieceScript.m_oldScale)) },
        new Person(Hut.Peter, at: (-330, -330), scale: 1.6f, Gesture.Wave),
        new Person(Hut.James, at: (0, -340), scale: 1.55f),
        new Person(Hut.John, at: (330, -330), scale: 1.65f, Gesture.Wave),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = Hut.Music }));
}
