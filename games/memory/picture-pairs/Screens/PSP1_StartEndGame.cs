namespace Kelmo.Games.MesaPosta;

/// <summary>The buttons of the menu.</summary>
public sealed class PSP1_StartEndGame : PrefixedMenu;
