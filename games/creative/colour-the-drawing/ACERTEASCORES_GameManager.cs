namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Leads from the menu to the game and has its music.</summary>
public sealed class ACERTEASCORES_GameManager : PrefixedManager
{
    /// <summary>The child has seen how it goes.</summary>
    public bool KnowsHow { get; set; }

    public static ACERTEASCORES_GameManager instance => Running<ACERTEASCORES_GameManager>();
}

/// <summary>The button of the menu.</summary>
sealed class ACERTEASCORES_StartEndGame : PrefixedMenu;

/// <summary>Pause, and what it opens. A new try begins with the first level.</summary>
sealed class ACERTEASCORES_UIController : PrefixedHud;
