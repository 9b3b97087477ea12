namespace Kelmo.Games.Semeador1;

/// <summary>One of the three in <c>levels.json</c>, easy ones first.</summary>
/// <param name="Seeds">In the bag: more than the flowers, since the very last one comes too late to count.</param>
/// <param name="Flowers">To be grown.</param>
/// <param name="BirdEvery">Whole seconds from one bird to the next, 2 or more.</param>
/// <param name="Birds">So many fly at once at most.</param>
/// <param name="Ground">From left to right, each sign 2.5 units wide: = is good soil, p the path, s stones, t thorns.</param>
public sealed record Level(int Seeds, int Flowers, int BirdEvery, int Birds, string Ground)
{
    public static Level[] All => GameFiles.Here.Json<Level[]>("levels.json");
}
