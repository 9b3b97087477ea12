using Kelmo.Utils;

namespace Kelmo.Games.Generics;

/// <summary>
/// A board of cards as it stands in a game's file:
/// <code>{ "rows": [4, 4], "pairs": [ { "look": "Lily Milk", "colour": "Mint", "sound": "star", "text": { "pt": ..., "en": ..., "es": ... } }, ... ] }</code>
/// </summary>
/// <param name="Rows">How many cards lie in each row, the upper one first.</param>
/// <param name="Pairs">At least as many as the rows have room for; with more, each deal has others.</param>
public sealed record MemoryBoard(int[] Rows, MemoryPair[] Pairs)
{
    const float Width = 142, Height = 190, Gap = 16, Below = 24;

    /// <summary>The pairs of one deal.</summary>
    public MemoryPair[] Draw()
    {
        MemoryPair[] all = [.. Pairs];
        all.Shuffle();
        return all[..(Rows.Sum() / 2)];
    }

    /// <summary>Where the cards lie around the middle of a room, and how large they can be there.</summary>
    public (Vector2[] Places, float Size) Lay(float width, float height) => CardRows.Lay(Rows, new Vector2(Width + Gap, Height + Below), new Vector2(width, height));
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
