namespace Kelmo.Games.EliasEliseu2;

/// <summary>A stone of the path. The numbers are those of other stones, the first is 1; 0 means that nothing leads away from here.</summary>
readonly record struct EE2_TileInfo(Vector2 At, int SliderInfo, int StairInfo);

/// <summary>A board as "boards.json" tells it: the path runs to and fro up the mountain, row above row.</summary>
/// <param name="Rows">How many stones each row has, the lowest first.</param>
/// <param name="Apart">From one stone to the next.</param>
/// <param name="Stairs">From a stone to a higher one, both counted from 1.</param>
/// <param name="Slides">Through the mountain, down to another cave.</param>
sealed record Board(int[] Rows, float Apart, Dictionary<int, int> Stairs, Dictionary<int, int> Slides)
{
    public const float Lowest = -84, RowHigh = 142;

    EE2_TileInfo[]? tiles;

    public IReadOnlyList<EE2_TileInfo> Tiles => tiles ??= [.. Places().Select((at, i) => new EE2_TileInfo(at, Slides.GetValueOrDefault(i + 1), Stairs.GetValueOrDefault(i + 1)))];

    public int Last => Tiles.Count - 1;

    public static Board[] Read() => GameFiles.Here.Json<Board[]>("boards.json");

    /// <summary>Where a walk ends: it takes one step at least, and the last stone is the end.</summary>
    public int Stop(int from, int target) => Math.Min(Math.Max(from + 1, target), Last);

    /// <summary>Where somebody stands who has come to this stone.</summary>
    public int Lands(int tile) => Tiles[tile] switch
    {
        { SliderInfo: > 0 and int cave } => cave - 1,
        { StairInfo: > 0 and int top } => top - 1,
        _ => tile,
    };

    IEnumerable<Vector2> Places() => Rows.SelectMany((count, row) => Enumerable.Range(0, count).Select(i =>
        new Vector2((i - (count - 1) / 2f) * Apart * (row % 2 == 0 ? 1 : -1), Lowest + row * RowHigh)));
}
