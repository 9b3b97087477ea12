namespace Kelmo.Games.SansaoEDalila;

/// <summary>The buttons of the menu and of the victory.</summary>
public sealed class SD1_Menu : PrefixedMenu;
