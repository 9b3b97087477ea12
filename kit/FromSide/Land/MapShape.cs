using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>Soft shapes in place of the squares of a level's file.</summary>
static class MapShape
{
    /// <summary>Places beyond the piece that are looked at.</summary>
    public const int Beyond = 3;

    const int Deeper = 5;

    /// <summary>Goes round all that is meant, with round corners. It looks a little further to all sides, so that pieces side by side fit.</summary>
    /// <param name="unit">How large a place is drawn. The corner of the place (from, 0) is at 0.</param>
    public static SKPath Outline(Func<int, int, bool> isMeant, int from, int wide, int high, float unit)
    {
        int left = from - Beyond, right = from + wide + Beyond;
        bool Is(int x, int y) => x >= left && x < right && y >= -Deeper && isMeant(x, y);
        var edges = new Dictionary<(int X, int Y), List<(int X, int Y)>>();
        void Edge(int x0, int y0, int x1, int y1)
        {
            if (!edges.TryGetValue((x0, y0), out var ends)) edges[(x0, y0)] = ends = [];
            ends.Add((x1, y1));
        }
        for (int x = left; x < right; x++)
            for (int y = -Deeper; y < high; y++)
            {
                if (!Is(x, y)) continue;
                if (!Is(x, y + 1)) Edge(x, y + 1, x + 1, y + 1);
                if (!Is(x + 1, y)) Edge(x + 1, y + 1, x + 1, y);
                if (!Is(x, y - 1)) Edge(x + 1, y, x, y);
                if (!Is(x - 1, y)) Edge(x, y, x, y + 1);
            }
        return Shape.Build(path =>
        {
            while (edges.Count > 0)
            {
                (int X, int Y) start = edges.Keys.First(), at = start;
                var corners = new List<float>();
                (int X, int Y) way = default;
                do
                {
                    List<(int X, int Y)> ends = edges[at];
                    int right = ends.FindIndex(end => (end.X - at.X, end.Y - at.Y) == (way.Y, -way.X));       // where two corners meet, they stay two
                    (int X, int Y) next = ends[Math.Max(right, 0)];
                    ends.Remove(next);
                    if (ends.Count == 0) edges.Remove(at);
                    (int X, int Y) onwards = (next.X - at.X, next.Y - at.Y);
                    if (onwards != way && at != start) corners.AddRange([(at.X - from) * unit, -at.Y * unit]);
                    (way, at) = (onwards, next);
                }
                while (at != start);
                corners.AddRange([(start.X - from) * unit, -start.Y * unit]);
                path.AddPath(Shape.Round(unit * 0.3f, [.. corners]), SKPathAddMode.Append);
            }
        });
    }
}
