namespace Kelmo.Games.TorreDeBabel2;

/// <summary>The buttons of the menu.</summary>
public sealed class TB2_Menu : PrefixedMenu
{
    public void GoGame() => GoToGame();
}
