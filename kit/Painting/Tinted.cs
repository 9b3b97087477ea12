using SkiaSharp;

namespace Painting;

/// <summary>Paint that is drawn white and takes the colour of the moment, within another drawing.</summary>
public static class Tinted
{
    public static void Draw(Pen pen, Picture white, SKColor colour)
    {
        using SKColorFilter filter = SKColorFilter.CreateBlendMode(colour, SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = filter };
        int saved = pen.Canvas.SaveLayer(paint);
        white.Draw(pen.Canvas);
        pen.Canvas.RestoreToCount(saved);
    }
}
