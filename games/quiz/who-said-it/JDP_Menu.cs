namespace Kelmo.Games.QuemDisse;

/// <summary>The buttons of the menu.</summary>
public sealed class JDP_Menu : PrefixedMenu
{
    public void playGame() => GoToGame();

    public void quitGame() => QuitGame();
}
