namespace Kelmo.Games.ZOzizozOzAziradev1;

/// <summary>
/// A board of cards as it stands in a game's file:
/// <code>{ "cards": 8, "pairs": [ { "look": "Lily Milk", "colour": "Mint", "sound": "star", "text": { "pt": ..., "en": ..., "es": ... } }, ... ] }</code>
/// </summary>
/// <param name="Cards">Two for each pair.</param>
/// <param name="Pairs">At least as many as the cards need; with more, each deal has others.</param>
public sealed record MemoryBoard(int Cards, MemoryPair[] Pairs)
{
    /// <summary>The pairs of one deal.</summary>
    public MemoryPair[] Draw()
    {
        MemoryPair[] all = [.. Pairs];
        all.Shuffle();
        return all[..(Cards / 2)];
    }
}

/// <summary>Two equal cards.</summary>
/// <param name="Look">The name of a drawing.</param>
/// <param name="Colour">The name of a colour, for the field behind it.</param>
/// <param name="Sound">The name of an effect, heard whenever one of them is turned up.</param>
/// <param name="Text">What the pair tells when it is found.</param>
public sealed record MemoryPair(string Look, string Colour, string Sound, Term Text)
{
    public Picture Face() => Cards.Face(Named.Picture(Look), colour: Named.Colour(Colour));
}
