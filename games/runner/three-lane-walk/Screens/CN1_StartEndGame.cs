namespace Kelmo.Games.CuraDeNaama1;

/// <summary>The buttons of the menu.</summary>
public sealed class CN1_StartEndGame : PrefixedMenu;
