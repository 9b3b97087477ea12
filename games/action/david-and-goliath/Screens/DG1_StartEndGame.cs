namespace Kelmo.Games.DaviEGolias;

/// <summary>The buttons of the menu and of the victory.</summary>
public sealed class DG1_StartEndGame : PrefixedMenu;
