/*
 * Gives the buttons their actions: restart and exit go to the shared MPP_GameManager, the others
 * to the methods inherited from PrefixedMenu.
 */
namespace Kelmo.Games.MultiplicacaoDosPaes;

/// <summary>What the buttons of the three scenes do.</summary>
public sealed class MPP_Buttons : PrefixedMenu
{
    static MPP_GameManager Game => MPP_GameManager.Instance;

    public void playGame() => GoToGame();

    public static void restartGame() => Game.restartScene();

    public static void exitGame() => Game.exitGame();

    public void congratsScene() => FinishGame();

    public void quitGame() => QuitGame();
}
