namespace Kelmo.Games.SnakeHit;

/// <param name="Colours">Those of the snakes.</param>
/// <param name="Most">So many are up together.</param>
/// <param name="Stays">Seconds that a snake stays up, from the shortest to the longest time.</param>
/// <param name="Changes">Whether another colour is called after each snake that was found.</param>
sealed record Round(string[] Colours, int Most, float[] Stays, bool Changes)
{
    public static Round[] All => GameFiles.Here.Json<Round[]>("rounds.json");
}
