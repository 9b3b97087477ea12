namespace Kelmo.Games.ParesDeAnimais;

/// <summary>The buttons of the menu and of the victory.</summary>
public sealed class OD1_Menu : PrefixedMenu;
