namespace Kelmo.Games.OBomSamaritano2;

/// <summary>What road.txt shows.</summary>
sealed class Road
{
    /// <summary>So wide is what the camera rests on.</summary>
    public const int AreaWidth = 16;

    /// <summary>The road lies so far below the middle of the screen.</summary>
    public const float Ground = -1.95f;

    readonly string[] areas = [.. GameFiles.Here.Lines("road.txt").Where(line => line != "" && !line.StartsWith("//", StringComparison.Ordinal))];

    public int Areas => areas.Length;

    public float End => areas.Length * AreaWidth;

    /// <summary>Everything on it from left to right, with the number of its screen, from 1 on.</summary>
    public IEnumerable<(char Sign, float X, int Area)> Signs =>
        from area in Enumerable.Range(0, areas.Length)
        from step in Enumerable.Range(0, areas[area].Length)
        where areas[area][step] != '.'
        select (areas[area][step], area * AreaWidth + step + 0.5f, area + 1);

    public float PlaceOf(char sign) => Signs.First(it => it.Sign == sign).X;

    public static float MiddleOf(int area) => (area - 0.5f) * AreaWidth;
}
