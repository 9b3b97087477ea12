namespace Kelmo.Games.ParesNaArca;

/// <summary>Leads from the menu through the three decks to the sleeping ark, and keeps the music.</summary>
public sealed class OD_GameManager : PrefixedManager;
