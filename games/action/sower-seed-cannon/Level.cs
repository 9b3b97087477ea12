namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>One of the ten in <c>levels.json</c>. Its lines stand over each other like the field itself: a sign is one unit wide.</summary>
/// <param name="Things">h is a bale of hay, b a beehive, s a scarecrow, B a barn; they stand on the soil below.</param>
/// <param name="Soil">= is good soil, . grass, p the path, ~ a ditch, o stones, t thorns.</param>
/// <param name="Heights">0 is down in a ditch, 2 as high as the cannon stands.</param>
public sealed record Level(string Things, string Soil, string Heights)
{
    public static Level[] All => GameFiles.Here.Json<Level[]>("levels.json");
}
