namespace Kelmo.Games.CardGridPairs;

/// <summary>A level as it stands in the game's file.</summary>
/// <param name="Columns">How many cards lie in a row.</param>
/// <param name="Special">1 feeds the torch, 2 is Grumo, 3 is the wind.</param>
public sealed record JPP_GameSettings(int Columns, int Pairs, int[] Special)
{
    public int Count => 2 * Pairs + Special.Length;

    public static JPP_GameSettings[] Read() => GameFiles.Here.Json<JPP_GameSettings[]>("levels.json");
}
