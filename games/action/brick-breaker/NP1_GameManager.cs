namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Outlives the screens, and knows whether the pages were read.</summary>
public sealed class NP1_GameManager : PrefixedManager
{
    public required AudioClip gameTheme;

    /// <summary>Who tries again isn't told everything again.</summary>
    public bool tutorialDone;

    public static NP1_GameManager instance => Running<NP1_GameManager>();
}

/// <summary>The buttons of the menu and of the victory.</summary>
public sealed class NP1_StartEndGame : PrefixedMenu;
