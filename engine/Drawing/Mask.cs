using SkiaSharp;

namespace Engine;

/// <summary>What a shape leaves free in the window, in pixels.</summary>
/// <param name="Path">Nothing for a plain rectangle.</param>
internal sealed record Mask(SKRectI Area, SKPath? Path = null)
{
    public void Apply(SKCanvas canvas)
    {
        canvas.ClipRect(Area);
        if (Path is not null) canvas.ClipPath(Path, SKClipOperation.Intersect, true);
    }

    public static Mask Of(SKPath shape, Matrix3x2 place, Mask? outer)
    {
        using SKPath moved = Moved(shape, place);
        SKRectI area = SKRectI.Round(moved.Bounds);
        if (moved.IsRect)
        {
            if (outer is not null) area.Intersect(outer.Area);
            return new Mask(area, outer?.Path);
        }
        area.Inflate(1, 1);                                           // its rim is soft
        if (outer is not null) area.Intersect(outer.Area);
        return new Mask(area, outer?.Path is SKPath other ? moved.Op(other, SKPathOp.Intersect) : Moved(shape, place));
    }

    static SKPath Moved(SKPath shape, Matrix3x2 m)
    {
        var moved = new SKPath();
        shape.Transform(new SKMatrix(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1), moved);
        return moved;
    }
}

/// <summary>Remembers how a shape lies in the window: one that rests makes no work, and is seen to be the same.</summary>
internal sealed class Stencil
{
    SKPath? shape;
    Matrix3x2 place;
    Mask? outer, mask;

    public Mask Lay(SKPath newShape, Matrix3x2 newPlace, Mask? newOuter)
    {
        if (mask is not null && shape == newShape && place == newPlace && outer == newOuter) return mask;
        (shape, place, outer) = (newShape, newPlace, newOuter);
        return mask = Mask.Of(newShape, newPlace, newOuter);
    }
}
