namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>One picture on the door.</summary>
/// <param name="Moves">So many are enough.</param>
/// <param name="Seconds">Until the candle has burnt down.</param>
/// <param name="Gap">How far the door stands open.</param>
sealed record Stage(Picture Picture, int Moves, float Seconds, float Gap)
{
    public static readonly Stage[] All = [new(Carvings.Way, 6, 120, 9), new(Carvings.Truth, 10, 180, 26), new(Carvings.Life, 16, 240, 48)];

    /// <summary>When all three are whole.</summary>
    public const float LastGap = 80;

    public static string SceneOf(int number) => number < All.Length ? $"Stage {number + 1}" : "Victory";
}
