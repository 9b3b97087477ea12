namespace Kelmo.Games.ParabolaDosTalentos1;

/// <summary>A colour with its seed, vase and flower. Sign, petals and the vase's shape tell it from the others too.</summary>
sealed record Kind(SignedColour Colour, int Index)
{
    public static readonly IReadOnlyList<Kind> All =
    [
        new(SignedColour.Red, 0), new(SignedColour.Blue, 1), new(SignedColour.Orange, 2), new(SignedColour.Purple, 3),
    ];

    public string VaseName => $"{Colour.Name} Vase";

    public Picture Seed { get; } = Pictures.Seed(Colour);

    public Picture Vase { get; } = Pictures.Vase(Colour, Index);

    /// <summary>Stands on its stem.</summary>
    public Picture Flower { get; } = Pictures.Flower(Colour, Index);

    public Picture Head { get; } = Pictures.Head(Colour, Index);

    public Picture Jar { get; } = Pictures.Jar(Colour, Index);

    public Picture Box { get; } = Pictures.Box(Colour);
}
