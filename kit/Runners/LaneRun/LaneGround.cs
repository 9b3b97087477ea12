namespace Kelmo.Games.Generics;

/// <summary>
/// The ground with its three trodden lanes, as a strip without an end:
/// <code>static readonly Picture ground = LaneGround.Of(Sand, land => land.Put(Growth.Tuft, Olive, LaneGround.Borders(60, 180)));</code>
/// </summary>
public static class LaneGround
{
    const float Width = 2048, Edge = 392;

    /// <summary>Heights in the strip, counted downwards.</summary>
    static readonly float[] lanes = [.. LaneRun.Feet.Select(foot => 360 - foot / LaneRun.Pixel)];

    /// <param name="more">What grows and lies about; the lanes stay free for the game.</param>
    public static Picture Of(SKColor soil, Action<Land>? more = null, SKColor? trodden = null) => Land.Strip(land =>
    {
        land.Hill(soil, Edge, Edge - 8, Edge + 4, Edge - 6, Edge + 2);
        foreach (float foot in lanes)
            land.Pen.Mark(land.Ridge(foot - 35, foot - 40, foot - 36, foot - 41, foot - 37)
                .Minus(land.Ridge(foot + 38, foot + 33, foot + 39, foot + 34, foot + 37, foot + 33)),
                trodden ?? Clear(Light(soil), 0.75f));
        more?.Invoke(land);
        land.Grain();
    }, Width);

    /// <summary>Places on the borders between the lanes, in turn: for tufts, stones, a low hedge.</summary>
    /// <param name="first">From the left end of the strip.</param>
    public static (float X, float Y, float Size)[] Borders(float first, float apart, float size = 1) =>
        [.. Enumerable.Range(0, (int)((Width - first) / apart)).Select(i => (first + i * apart, (lanes[i % 2] + lanes[i % 2 + 1]) / 2 + i * 5 % 3 * 4 - 2, size * (0.85f + i * 7 % 4 * 0.1f)))];
}
