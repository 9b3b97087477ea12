namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>The eight colours by their numbers: 0 to 2 are primary, 4 to 6 are mixed from two of them, 3 and 7 are neutral.</summary>
static class Dye
{
    public const int Red = 0, Yellow = 1, Blue = 2, White = 3, Orange = 4, Green = 5, Purple = 6, Black = 7;

    public static readonly SignedColour[] All =
    [
        SignedColour.Red, SignedColour.Yellow, SignedColour.Blue, SignedColour.White,
        SignedColour.Orange, SignedColour.Green, SignedColour.Purple, SignedColour.Black,
    ];

    /// <summary>What comes out of everything that doesn't go together.</summary>
    public static readonly SKColor Mud = Mix(Olive, Chestnut, 0.6f);

    public static bool IsPrimary(int dye) => dye is >= Red and <= Blue;

    public static bool IsSecondary(int dye) => dye is >= Orange and <= Purple;

    public static bool IsNeutral(int dye) => dye is White or Black;

    /// <summary>What a vat looks like after these have been stirred in it.</summary>
    public static SKColor Mixed(IReadOnlyCollection<int> dyes) => (dyes.Count, dyes.Order().ToArray()) switch
    {
        (0, _) => Mix(Sky, Milk, 0.4f),
        (1, [int only]) => All[only].Colour,
        (2, [Red, Yellow]) => All[Orange].Colour,
        (2, [Yellow, Blue]) => All[Green].Colour,
        (2, [Red, Blue]) => All[Purple].Colour,
        (2, [Red, White]) => SignedColour.Pink.Colour,
        _ => Mud,
    };
}
