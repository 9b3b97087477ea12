namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>The bouquets that people dream of: wrapper, five flowers from left to right, lace.</summary>
static class PTB_FlowerSorter
{
    public static readonly IReadOnlyList<string> Codes = ["pttmttx", "wmrmrmy", "soottrz", "prroorz", "wtototy", "smmrttx"];

    public static (int Index, string Code) Draw()
    {
        int index = Chance.Whole(0, Codes.Count);
        return (index, Codes[index]);
    }
}
