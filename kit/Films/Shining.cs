using SkiaSharp;

namespace Kelmo.Films;

/// <summary>Light around people and lamps, in films and in levels.</summary>
static class Shining
{
    /// <summary>So bright that land and sky vanish in it; who stands before it is seen all the better.</summary>
    public static void Radiance(Pen pen) => Glow(pen, 100, 500, [Milk, Clear(Mix(Milk, Pal.Sun, 0.12f), 0.9f), Clear(Mix(Milk, Pal.Sun, 0.3f), 0)]);

    public static void Glow(Pen pen, float up, float radius, SKColor[] colours)
    {
        using SKShader light = SKShader.CreateRadialGradient(new SKPoint(0, -up), radius, colours, [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = light, IsAntialias = true };
        pen.Canvas.DrawCircle(0, -up, radius, paint);
    }
}
