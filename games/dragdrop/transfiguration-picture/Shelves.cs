namespace Kelmo.Games.TransfiguracaoJesus1;

/// <summary>On both sides of the window lie the loose pieces, each on the side and about at the height of its own place.</summary>
static class Shelves
{
    public const int Rows = 8;

    /// <summary>From the screen's middle to that of a shelf.</summary>
    public const float Middle = 508;

    const int Columns = 3;
    const float Highest = 214, Apart = 73, Beside = 76;

    /// <summary>So many rows a piece may lie higher or lower than where it belongs.</summary>
    const float Disorder = 1.6f;

    public static float At(int row) => Highest - row * Apart;

    /// <summary>A place on the shelves for each of these parts of the window.</summary>
    public static Dictionary<int, Vector2> Lay(IEnumerable<int> parts)
    {
        var places = new Dictionary<int, Vector2>();
        foreach (var half in parts.GroupBy(part => part % StainedGlass.Columns < StainedGlass.Columns / 2 ? -1 : 1))
            foreach (var (i, part) in half.OrderBy(part => part / StainedGlass.Columns + Chance.Between(0, Disorder)).Index())
                places[part] = new Vector2(half.Key * Middle + (i % Columns - 1) * Beside, At(i / Columns));
        return places;
    }
}
