namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>
/// A whole bouquet, drawn from its code: as it is wished for, and as it is given. Its middle is where the flowers come out of the paper.
/// </summary>
sealed class Bouquet : SceneObject
{
    public const int Flowers = 5;

    /// <summary>The sign of each part; no two parts share one.</summary>
    public const string Wrappers = "pws", FlowerKinds = "tmro", Laces = "xyz", Cards = "dcb";

    /// <summary>Of the heads, from the left.</summary>
    public static readonly IReadOnlyList<Vector2> Heads = [new(-130, 92), new(-74, 152), new(0, 176), new(74, 152), new(130, 92)];

    public static readonly Vector2 LaceAt = new(0, -76), CardAt = new(0, 4);

    /// <param name="code">Wrapper, five flowers, lace, and the card if there is one.</param>
    public Bouquet(string code, Place at = default, float scale = 1) : base("Bouquet", at, scale)
    {
        for (int i = 0; i < Flowers; i++) Add(new Prop(Pictures.Stems[i]));
        for (int i = 0; i < Flowers; i++) Add(Prop(Pictures.Flowers[code[i + 1]], Heads[i]));
        Add(new Prop(Pictures.Wrappers[code[0]]));
        Add(Prop(Pictures.Laces[code[6]], LaceAt));
        if (code.Length > 7) Add(Prop(Pictures.Cards[code[7]], CardAt));
    }

    static Prop Prop(Picture picture, Vector2 at) => new(picture, at: (at.X, at.Y));
}
