namespace Kelmo.Games.RiverCrossing;

/// <summary>The buttons of the menu and of the victory scene.</summary>
public sealed class TRJ2_Menu : PrefixedMenu;
