namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>One picture on the door.</summary>
/// <param name="Moves">So many are enough.</param>
/// <param name="Seconds">Until the candle has burnt down.</param>
/// <param name="Gap">How far the door stands open.</param>
sealed record Stage(Picture Picture, Solver Solver, int Moves, float Seconds, float Gap)
{
    public static readonly Stage[] All =
        [new(Paintings.Way, Solver.Of2, 4, 120, 9), new(Paintings.Truth, Solver.Of3, 10, 180, 26), new(Paintings.Life, Solver.Of3, 16, 240, 48)];

    /// <summary>When all three are whole.</summary>
    public const float LastGap = 80;

    public static string SceneOf(int number) => number < All.Length ? $"Stage {number + 1}" : "Victory";
}
