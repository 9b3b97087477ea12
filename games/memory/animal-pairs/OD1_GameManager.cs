namespace Kelmo.Games.ParesDeAnimais;

/// <summary>Leads from the menu through the game to the evening at the water, and keeps the music.</summary>
public sealed class OD1_GameManager : PrefixedManager
{
}
