using SkiaSharp;

namespace Engine;

/// <summary>
/// A line through points, which may grow in every frame: a brush stroke, a rope, a web. It is cut into short pieces, so
/// that only its end is drawn anew while a child paints.
/// </summary>
public sealed class Line(float width, SKColor colour) : Visual
{
    const int PointsInPiece = 6;

    readonly List<Vector2> points = [];
    readonly List<SKPath> pieces = [];

    public float Width { get; set; } = width;

    public SKColor Colour { get; set; } = colour;

    /// <summary>Rounds the corners, for lines drawn by hand.</summary>
    public bool Soft { get; init; }

    /// <summary>In the object's own units, y upwards.</summary>
    public IReadOnlyList<Vector2> Points => points;

    public override IEnumerable<Picture> Pictures => [];

    public override SKRect Bounds
    {
        get
        {
            if (points.Count == 0) return default;
            Vector2 least = points[0], most = points[0];
            foreach (Vector2 point in points) (least, most) = (Vector2.Min(least, point), Vector2.Max(most, point));
            return SKRect.Inflate(new SKRect(least.X, -most.Y, most.X, -least.Y), Width / 2, Width / 2);
        }
    }

    public void Add(Vector2 point)
    {
        points.Add(point);
        Cut(from: Math.Max(0, points.Count - 3) / PointsInPiece);
    }

    /// <summary>Moves one of its points: the end of a rope.</summary>
    public void Move(int index, Vector2 point)
    {
        points[index] = point;
        Cut(from: Math.Max(0, index - 2) / PointsInPiece);
    }

    public void Clear()
    {
        points.Clear();
        pieces.Clear();
    }

    public override void Draw(Painter painter)
    {
        foreach (SKPath piece in pieces) painter.Draw(piece, Width, Colour, Object);
    }

    void Cut(int from)
    {
        pieces.RemoveRange(from, pieces.Count - from);
        for (int first = from * PointsInPiece; first == 0 || first < points.Count - 1; first += PointsInPiece)
            pieces.Add(Piece(first, Math.Min(first + PointsInPiece, points.Count - 1)));
    }

    /// <summary>A soft line runs from middle to middle between its points, and has them as its bends.</summary>
    SKPath Piece(int first, int last)
    {
        using var path = new SKPathBuilder();
        Vector2 Middle(int i) => (points[i] + points[i + 1]) / 2;
        Vector2 start = Soft && first > 0 ? Middle(first - 1) : points[first];
        path.MoveTo(start.X, -start.Y);
        for (int i = first; i < last; i++)
        {
            Vector2 middle = Middle(i), point = points[i + 1];
            if (Soft) path.QuadTo(points[i].X, -points[i].Y, middle.X, -middle.Y);
            else path.LineTo(point.X, -point.Y);
        }
        if (last == points.Count - 1) path.LineTo(points[last].X, -points[last].Y);
        return path.Detach();
    }
}
