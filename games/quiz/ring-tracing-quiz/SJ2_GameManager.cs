namespace Kelmo.Games.SonhosDeJose2;

/// <summary>Leads from the menu to the game and to the party.</summary>
public sealed class SJ2_GameManager : PrefixedManager
{
    public static SJ2_GameManager instance => Running<SJ2_GameManager>();
}

/// <summary>The buttons of the menu.</summary>
public sealed class SJ2_Menu : PrefixedMenu;
