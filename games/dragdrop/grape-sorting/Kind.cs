namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>A kind of grapes. Its sign tells it from the others too.</summary>
sealed record Kind(SignedColour Colour)
{
    public static readonly IReadOnlyList<Kind> All = [new(SignedColour.Purple), new(SignedColour.Green), new(SignedColour.Red)];

    public Picture Good { get; } = Pictures.Bunch(Colour);

    public Picture Spoiled { get; } = Pictures.SpoiledBunch(Colour);

    /// <summary>For the sign of what is wanted.</summary>
    public Picture Called { get; } = Ui.Centred(Pictures.Bunch(Colour), 104);

    public Template Splash { get; } = Bursts.Of(16, 400, scale: 1, Pictures.JuiceDrop(Colour));

    public Picture Barrel { get; } = Pictures.Barrel(Colour);
}
