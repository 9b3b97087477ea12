namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>The friends have found the window in pieces.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Room),
        new StartMenu(new MenuController { m_nextScene = "Game", m_soundTrack = Hut.Music }));
}
