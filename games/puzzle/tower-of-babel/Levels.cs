namespace Kelmo.Games.TorreDeBabel1;

/// <summary>What each level asks for, one a line. A further line is a further level.</summary>
static class Levels
{
    /// <summary>How many rows are to be filled, and the seconds in which a piece falls by one.</summary>
    public static readonly (int Rows, float SecondsForRow)[] All =
    [
        (5, 2.2f),
        (10, 1.1f),
        (20, 0.55f),
    ];
}
