namespace Kelmo.Games.PauloESilaoNaPrisao2;

/// <summary>From the back to the front.</summary>
public enum Lane { Top, Middle, Bottom }

/// <summary>Where everything stands on the board: the middle of a box's lid.</summary>
static class Board
{
    /// <summary>How many boxes of a lane lie ahead. The first is the one that the next jump lands on.</summary>
    public const int Columns = 4;

    /// <summary>The column where Nuva stands between two jumps.</summary>
    public const int Nuva = -1;

    public const float Apart = 236;

    const float First = -212, Back = 46, Rows = 146;

    public static readonly Lane[] Lanes = Enum.GetValues<Lane>();

    public static Vector2 At(Lane lane, int column) => new(First + column * Apart, Back - (int)lane * Rows);

    /// <summary>What stands in front hides what is behind it.</summary>
    public static int OrderOf(Lane lane) => ((int)lane + 1) * 10;

    /// <summary>Below the last comes the first again.</summary>
    public static Lane Below(Lane lane) => Lanes[((int)lane + 1) % Lanes.Length];
}
