namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The buttons of the menu.</summary>
public sealed class NM2_Menu : PrefixedMenu
{
    public void GoGame() => GoToGame();
}
