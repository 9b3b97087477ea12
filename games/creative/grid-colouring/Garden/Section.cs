namespace Kelmo.Games.JardimDeSalomao;

/// <summary>The part of the hundred beds in which a drawing lies, as large as the whole garden: small fingers need large beds.</summary>
/// <param name="Side">So many beds are seen in a row.</param>
public readonly record struct Section(int Left, int Top, int Side)
{
    const int Least = 6, Usual = 8;

    public float Scale => SS1_DrawInfos.Side / (float)Side;

    /// <summary>Where the middle of the whole garden comes to lie.</summary>
    public Vector2 Offset => new Vector2(SS1_DrawInfos.Side / 2f - Left - Side / 2f, Top + Side / 2f - SS1_DrawInfos.Side / 2f) * Pictures.Bed * Scale;

    public bool Contains(int column, int row) => column >= Left && column < Left + Side && row >= Top && row < Top + Side;

    public static Section Around(string beds)
    {
        int[] planted = [.. Enumerable.Range(0, beds.Length).Where(i => beds[i] != '0')];
        if (planted.Length == 0) return new Section(0, 0, SS1_DrawInfos.Side);
        int[] columns = [.. planted.Select(i => i % SS1_DrawInfos.Side)], rows = [.. planted.Select(i => i / SS1_DrawInfos.Side)];
        int longest = Math.Max(columns.Max() - columns.Min(), rows.Max() - rows.Min()) + 1;
        int side = longest <= Least - 2 ? Least : longest <= Usual ? Usual : SS1_DrawInfos.Side;
        int From(int[] places) => Math.Clamp((places.Min() + places.Max() + 1 - side) / 2, 0, SS1_DrawInfos.Side - side);
        return new Section(From(columns), From(rows), side);
    }
}
