namespace Kelmo.Games.PreciosoPresente;

/// <summary>Somebody who comes to the stable (guests.json).</summary>
/// <param name="Look">The name of a drawing.</param>
/// <param name="At">Where they stand, from the middle; everybody looks there.</param>
/// <param name="Near">So much closer to us. Who is nearer comes later in the file.</param>
/// <param name="Sound">The name of an effect, heard when they arrive.</param>
/// <param name="Ask">Said when they are wanted.</param>
sealed record Guest(string Look, float At, string Sound, Term Name, Term Ask, float Near = 0)
{
    public bool FacesLeft => At > 0;
}

/// <summary>What the present is decorated with (stickers.json), with its places from the middle of the box.</summary>
sealed record Sticker(string Look, float[][] Places)
{
    public Picture Picture { get; } = Pictures.Decoration(Look);
}
