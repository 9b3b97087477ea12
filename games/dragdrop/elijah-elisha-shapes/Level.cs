namespace Kelmo.Games.EliasEliseu1;

/// <summary>What <c>levels.json</c> says of a level: its time, and the outlines along the road from left to right.</summary>
sealed record Level(float Seconds, string[] Forms)
{
    public static Level Read(int number) => GameFiles.Here.Json<Level[]>("levels.json")[number - 1];
}
