namespace Kelmo.Games.MaiorDoReino2;

/// <summary>The child whom the player has chosen to be.</summary>
sealed record MRC2_PlayerInfo(Figure Figure, SKColor Colour)
{
    public static readonly IReadOnlyList<MRC2_PlayerInfo> All =
        [new(Cast.Kiro, Sky), new(Cast.Nuva, Mint), new(Cast.Children[2], Rose), new(Cast.Children[4], Straw)];

    /// <summary>The round face that is laid on an answer.</summary>
    public Picture Token { get; } = Portraits.Round(Figure, Colour, 52);
}
