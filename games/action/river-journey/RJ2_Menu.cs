namespace Kelmo.Games.RessurreicaoDeJesus2;

/// <summary>The buttons of the menu and of the victory.</summary>
public sealed class RJ2_Menu : PrefixedMenu;
