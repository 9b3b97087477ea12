namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>
/// How animals pass each other. "AB.cd" is a row of stands: capitals look to the right, small letters to the left, a point is a
/// free stand.
/// </summary>
static class Hops
{
    const char Free = '.';

    public const string Goal = "def.ABC";

    /// <summary>
    /// How the rounds begin. In the first one the cat passes two others, and no hop can be wrong; in the second two pass two, and
    /// some hops are; at last all six change sides.
    /// </summary>
    public static readonly IReadOnlyList<string> Starts = ["deABf.C", "dAB.efC", "ABC.def"];

    /// <summary>How many stands on it lands: one if the next is free, two over a neighbour, none if it can't move.</summary>
    public static int Reach(int from, bool facingRight, int stands, Func<int, bool> isFree)
    {
        int way = facingRight ? 1 : -1;
        for (int reach = 1; reach <= 2; reach++)
        {
            int to = from + way * reach;
            if (to >= 0 && to < stands && isFree(to)) return reach;
        }
        return 0;
    }

    public static string[]? Way(string from, string goal) => Search.Way(from, row => row == goal, Next);

    /// <summary>Who hops between two positions.</summary>
    public static char Mover(string before, string after) => before.First(who => who != Free && before.IndexOf(who) != after.IndexOf(who));

    static IEnumerable<string> Next(string row)
    {
        for (int i = 0; i < row.Length; i++)
        {
            if (row[i] == Free) continue;
            int reach = Reach(i, char.IsUpper(row[i]), row.Length, to => row[to] == Free);
            if (reach == 0) continue;
            char[] after = row.ToCharArray();
            (after[i], after[char.IsUpper(row[i]) ? i + reach : i - reach]) = (Free, row[i]);
            yield return new string(after);
        }
    }
}
