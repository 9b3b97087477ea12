using System.Globalization;

namespace Kelmo.Games.ParesNaArca;

/// <summary>
/// Who has which stall in a level. <see cref="WayTable"/> knows the ways between them by heart, so both are changed together;
/// the tests try every order in which they can be taken.
/// </summary>
/// <param name="Rows">A sign is a stall with its couple's number, from 0 to D.</param>
/// <param name="InTheWay">
/// After a couple's number those who stand in its way, in the order in which the table asks for them: a number is anybody of
/// that couple, a dash the animal itself, which never goes away.
/// </param>
sealed record Deck(string[] Rows, params string[] InTheWay)
{
    public const int Height = 4;

    public static readonly Deck[] All =
    [
        new(["7160", "4230", "6571", "5432"]),
        new(["30051", "81268", "42379", "59467"],
            "3: 0", "4: 3 3", "5: 3 3 - 3", "6: 7 4 -", "7: 6 9", "8: 3 6", "9: 8 7"),
        new(["6BD5A97", "5323874", "B61C9A8", "0C01D42"],
            "1: 0", "2: 1", "3: 2", "4: 2 2", "5: - 3", "6: 5", "7: - - 4 4", "8: 7", "9: 8", "A: 8 0 8", "B: 5 6", "C: 1 1 0", "D: 2"),
    ];

    public int Width => Rows[0].Length;

    public int Couples => Width * Height / 2;

    public int IdAt(int column, int row) => Number(Rows[row][column]);

    /// <summary>The couples in an animal's way; its own one stands for itself.</summary>
    public int[] ObstaclesOf(int id)
    {
        string? line = InTheWay.FirstOrDefault(line => Number(line[0]) == id);
        return line is null ? [] : [.. line[3..].Split(' ').Select(sign => sign == "-" ? id : Number(sign[0]))];
    }

    static int Number(char sign) => int.Parse([sign], NumberStyles.HexNumber);
}
