namespace Kelmo.Games.OJovemRico;

/// <param name="Coins">In the bowl.</param>
/// <param name="Hearts">To be won: five coins may miss.</param>
/// <param name="Seconds">On the clock.</param>
public sealed record Level(int Coins, int Hearts, int Seconds)
{
    public static readonly Level[] All = [new(20, 15, 60), new(35, 30, 120)];
}
