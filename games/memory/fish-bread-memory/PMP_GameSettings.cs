namespace Kelmo.Games.LoavesAndFishes;

/// <summary>A level as it stands in the game's file.</summary>
/// <param name="Fishes">How many are sought, and with them those that are sought when it is their turn.</param>
/// <param name="Look">Seconds in which the baskets are open.</param>
/// <param name="Seconds">For finding the fish, and once more for finding the bread.</param>
public sealed record PMP_GameSettings(int Cards, int Fishes, int Breads, int Wolves, int Look, int Seconds)
{
    public static PMP_GameSettings[] Read() => GameFiles.Here.Json<PMP_GameSettings[]>("levels.json");
}
