namespace Kelmo.Games.EliasEliseu1;

/// <summary>The two lean into the wind.</summary>
static class MenuScene
{
    public static void Build(Scene scene) => scene.Add(
    [
        .. Bank.Land(),
        Bank.Whirlwind(at: (0, -240), scale: 1.05f),
        Bank.Leaves(),
        Bank.Prophet(new FigureView(Bank.Elijah), Brick, at: (-330, -310), scale: 1.85f),
        Bank.Prophet(new FigureView(Cast.Elisha, Gesture.Wave), Sun, at: (380, -310), scale: 1.85f),
        new StartMenu(new MenuController { m_nextScene = "EE1_PreLevel1", m_soundTrack = Bank.Music }),
    ]);
}
