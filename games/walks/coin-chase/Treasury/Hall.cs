namespace Kelmo.Games.ServoImpiedoso;

/// <summary>
/// Where everything is in the treasury, seen from above: three carpets, a wide one above two others, with golden hems on which
/// the Grumos go round. The arrows lie to the left of it.
/// </summary>
static class Hall
{
    public const float Left = -236, Right = 556, Low = -310, High = 120, WallFoot = 176;

    public const float MiddleX = (Left + Right) / 2, MiddleY = (Low + High) / 2;

    /// <summary>Kiro starts in the middle of the wide carpet, where no Grumo comes.</summary>
    public static readonly Vector2 Start = new(MiddleX, (MiddleY + High) / 2 - 14);

    /// <summary>Where Kiro can go: a step beyond the hems.</summary>
    public static readonly Area Walk = new(new Vector2(Left - 26, Low - 26), new Vector2(Right + 12, High + 22));

    /// <summary>Where coins come to lie.</summary>
    public static readonly Area Coins = new(new Vector2(Left + 10, Low + 6), new Vector2(Right - 10, High - 6));

    /// <summary>Beside Kiro on his carpet, well inside its hems: the first coin lies where he gets it without meeting a Grumo.</summary>
    public static readonly Area FirstCoin = new(new Vector2(Left + 70, MiddleY + 70), new Vector2(Right - 70, High - 70));

    /// <summary>The carpet of each Grumo.</summary>
    public static Area Carpet(int id) => id switch
    {
        1 => new(new Vector2(Left, MiddleY), new Vector2(Right, High)),
        2 => new(new Vector2(Left, Low), new Vector2(MiddleX, MiddleY)),
        _ => new(new Vector2(MiddleX, Low), new Vector2(Right, MiddleY)),
    };
}
