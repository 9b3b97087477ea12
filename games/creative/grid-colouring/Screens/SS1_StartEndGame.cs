namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The buttons of the menu and of the victory.</summary>
public sealed class SS1_StartEndGame : PrefixedMenu;
