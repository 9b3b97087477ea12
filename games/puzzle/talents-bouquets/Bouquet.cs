namespace Kelmo.Games.ParabolaTalentosKiro;

/// <summary>
/// A whole bouquet, drawn from its code: as it is wished for, and as it is given. The flowers are counted by dots, from the
/// left. Its middle is where the flowers come out of the paper.
/// </summary>
sealed class Bouquet : SceneObject
{
    public const int Flowers = 5;

    /// <summary>The sign of each part; no two parts share one.</summary>
    public const string Wrappers = "pws", FlowerKinds = "tmro", Laces = "xyz", Cards = "dcb";

    /// <summary>Of the heads, from the left.</summary>
    public static readonly IReadOnlyList<Vector2> Heads = [new(-130, 92), new(-74, 152), new(0, 176), new(74, 152), new(130, 92)];

    /// <summary>The dots that count the flowers stand around them.</summary>
    public static readonly IReadOnlyList<Vector2> Dots = [.. Heads.Select(head => head + Vector2.Normalize(head - new Vector2(0, 20)) * 62)];

    public static readonly Vector2 LaceAt = new(0, -76), CardAt = new(0, 4);

    /// <param name="code">Wrapper, five flowers, lace, and the card if there is one.</param>
    /// <param name="counts">Off for one that is given: it has been made.</param>
    public Bouquet(string code, Place at = default, float scale = 1, bool counts = true) : base("Bouquet", at, scale)
    {
        for (int i = 0; i < Flowers; i++) Add(new Prop(Pictures.Stems[i]));
        for (int i = 0; i < Flowers; i++) Add(Prop(Pictures.Flowers[code[i + 1]], Heads[i]));
        Add(new Prop(Pictures.Wrappers[code[0]]));
        Add(Prop(Pictures.Laces[code[6]], LaceAt));
        if (code.Length > 7) Add(Prop(Pictures.Cards[code[7]], CardAt));
        for (int i = 0; counts && i < Flowers; i++) Add(Prop(Pictures.Dots[i], Dots[i]));
    }

    static Prop Prop(Picture picture, Vector2 at) => new(picture, at: (at.X, at.Y));
}
