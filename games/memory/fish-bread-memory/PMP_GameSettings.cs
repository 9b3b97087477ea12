namespace Kelmo.Games.LoavesAndFishes;

/// <summary>A level as it stands in the game's file.</summary>
/// <param name="Fishes">How many are sought, and with them those that are sought when it is their turn.</param>
/// <param name="Look">Seconds in which the baskets are open.</param>
/// <param name="Seconds">For finding the fish, and once more for finding the bread.</param>
public sealed record PMP_GameSettings(int Cards, int Fishes, int Breads, int Wolves, int Look, int Seconds)
{
    /// <summary>More baskets than this aren't drawn, and have no room in the grass.</summary>
    public const int Most = 14;

    /// <exception cref="FormatException">A level can't be laid out or played.</exception>
    public static PMP_GameSettings[] Read()
    {
        PMP_GameSettings[] levels = GameFiles.Here.Json<PMP_GameSettings[]>("levels.json");
        for (int i = 0; i < levels.Length; i++)
            if (!levels[i].CanBePlayed(i)) throw new FormatException($"levels.json: level {i + 1} can't be played with these numbers");
        return levels;
    }

    /// <param name="level">From 0 on: later ones have more of what isn't sought.</param>
    bool CanBePlayed(int level) =>
        Cards <= Most && Fishes > 0 && Breads > 0 && Wolves >= 0 && Look > 0 && Seconds > 0
        && Wolves + Math.Max(Fishes + Breads + 3 + level, Fishes + 3 * level + Breads) <= Cards;
}
