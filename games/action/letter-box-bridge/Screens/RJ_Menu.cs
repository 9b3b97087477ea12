namespace Kelmo.Games.RessurreicaoDeJesus;

/// <summary>The buttons of the menu and of the last scene.</summary>
public sealed class RJ_Menu : PrefixedMenu;
