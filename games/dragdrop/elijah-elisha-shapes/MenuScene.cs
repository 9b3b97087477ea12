namespace Kelmo.Games.EliasEliseu1;

/// <summary>The two friends, and the horse of fire that waits for one of them.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
    [
        .. Bank.Land(Pictures.Lawn),
        Bank.Team(at: (20, -150), scale: 0.85f),
        Bank.Prophet(new FigureView(Bank.Elijah), Brick, at: (-400, -250), scale: 1.7f),
        Bank.Prophet(new FigureView(Cast.Elisha, Gesture.Wave), Sun, at: (400, -250), scale: 1.7f),
        new StartMenu(new MenuController { m_nextScene = "EE1_PreLevel1", m_soundTrack = Bank.Music }),
    ]);
}
