namespace Kelmo.Games.DanielNaCova;

/// <summary>The buttons of the menu and of the last scene.</summary>
public sealed class DCL1_Menu : PrefixedMenu;
