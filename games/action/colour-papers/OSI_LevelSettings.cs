namespace Kelmo.Games.ServoImpiedoso;

/// <summary>
/// The colours that a level asks for; all five levels stand in <c>levels.json</c>. Blue is always among them, and each level asks
/// for the first few in this order.
/// </summary>
public sealed record OSI_LevelSettings(bool blue, bool pink = false, bool purple = false, bool red = false, bool yellow = false)
{
    /// <summary>In the order in which they are asked for.</summary>
    public static readonly IReadOnlyList<SignedColour> Colours =
    [
        SignedColour.Blue, SignedColour.Pink, SignedColour.Purple, SignedColour.Red, SignedColour.Yellow,
    ];

    public static OSI_LevelSettings[] All => GameFiles.Here.Json<OSI_LevelSettings[]>("levels.json");

    public IReadOnlyList<SignedColour> Asked => [.. Colours.Zip([blue, pink, purple, red, yellow]).Where(it => it.Second).Select(it => it.First)];
}
