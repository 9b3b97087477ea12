namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>The ways of the tower. "012" says on which peg each disc lies, the smallest one first.</summary>
static class Tower
{
    public const int MostDiscs = 4, Pegs = 3;

    /// <summary>How the rounds begin. In the first one the largest lies there already.</summary>
    public static readonly IReadOnlyList<string> Starts = ["002", "000", "0000"];

    public static bool IsMoved(string discs) => discs == Goal(discs);

    /// <summary>How many lie under this one.</summary>
    public static int Under(string discs, int disc) => discs[(disc + 1)..].Count(peg => peg == discs[disc]);

    public static string[] Way(string from) => Search.Way(from, IsMoved, Next)!;

    static string Goal(string discs) => new('2', discs.Length);

    static IEnumerable<string> Next(string discs)
    {
        for (char peg = '0'; peg < '0' + Pegs; peg++)
        {
            int top = discs.IndexOf(peg);
            if (top < 0) continue;
            for (char to = '0'; to < '0' + Pegs; to++)
                if (to != peg && (discs.IndexOf(to) is var under && (under < 0 || under > top))) yield return $"{discs[..top]}{to}{discs[(top + 1)..]}";
        }
    }
}
