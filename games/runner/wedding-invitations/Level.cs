namespace Kelmo.Games.Casamento1;

/// <summary>A line of levels.json.</summary>
/// <param name="Invitations">So many people must get theirs.</param>
/// <param name="FinalSpeed">How fast Kiro is when the time is nearly up; he begins at 5.</param>
/// <param name="Tricksters">So many goats and Grumos live there for every eight people.</param>
public sealed record Level(int Invitations, int Lives, float FinalSpeed, int Tricksters, int HousesBetweenObstacles)
{
    public static Level[] All => GameFiles.Here.Json<Level[]>("levels.json");
}
