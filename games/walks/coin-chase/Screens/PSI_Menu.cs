namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The buttons of the menu.</summary>
public sealed class PSI_Menu : PrefixedMenu;
