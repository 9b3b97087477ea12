namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The friends mend the window; some of its pieces are still missing.</summary>
static class MenuScene
{
    static readonly Picture begun = Pen.Draw(Pictures.DrawBegun);

    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Room),
        new Prop(begun, at: (0, -122), scale: 0.76f),
        new Person(Hall.Peter, at: (-500, -330), scale: 1.6f, Gesture.Wave),
        new Person(Hall.James, at: (400, -320), scale: 1.5f),
        new Person(Hall.John, at: (535, -345), scale: 1.65f, Gesture.Wave),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = Hall.Music }));
}
