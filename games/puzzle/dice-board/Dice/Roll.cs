namespace Kelmo.Games.EliasEliseu2;

/// <summary>What the dice show, and what has to be worked out.</summary>
/// <param name="Third">0 where only two dice are thrown.</param>
/// <param name="AsksThird">The result lies there already, and the third die is looked for.</param>
readonly record struct Roll(int Larger, int Smaller, int Third, int Result, bool AsksThird)
{
    const int MostTogether = 9;

    /// <param name="level">0: together; 1: how many more; 2: together, less a third die.</param>
    public static Roll Throw(int level)
    {
        int a = Chance.Whole(1, 7), b = Chance.Whole(1, 7);
        if (a + b > MostTogether) b = MostTogether - a;
        var (larger, smaller) = (Math.Max(a, b), Math.Min(a, b));
        int third = level < 2 ? 0 : larger == 1 ? 1 : Chance.Whole(1, larger);
        return new(larger, smaller, third, level == 1 ? larger - smaller : a + b - third, AsksThird: level == 2 && Chance.Whole(0, 2) == 0);
    }

    /// <summary>Slot by slot.</summary>
    public int[] Answers => Third == 0 ? [Larger, Smaller, Result] : [Larger, Smaller, Third, Result];
}
