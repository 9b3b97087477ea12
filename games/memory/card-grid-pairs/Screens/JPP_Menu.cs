namespace Kelmo.Games.CardGridPairs;

/// <summary>The buttons of the menu.</summary>
public sealed class JPP_Menu : PrefixedMenu;
