namespace Kelmo.Games.ParesNaArca;

/// <summary>The buttons of the menu and of the victory.</summary>
public sealed class OD_Menu : PrefixedMenu;
