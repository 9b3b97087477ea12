using static Art.Pal;

namespace Kelmo.Desktop;

/// <summary>A sunrise that shows as soon as there is a window, until the first screen is painted. It is the program's icon too.</summary>
static class Greeting
{
    public static void Show(IScreen screen)
    {
        screen.Draw(canvas => Draw(canvas, screen.Width, screen.Height), []);
        screen.Present([new SKRectI(0, 0, screen.Width, screen.Height)]);
    }

    public static void Draw(SKCanvas canvas, int width, int height)
    {
        float unit = MathF.Max(width, height) / 100f;
        using var paint = new SKPaint { IsAntialias = true };
        void Circle(float x, float y, float radius, SKColor colour)
        {
            paint.Color = colour;
            canvas.DrawCircle(width / 2f + x * unit, height + y * unit, radius * unit, paint);
        }
        canvas.ResetMatrix();
        canvas.Clear(Sky);
        Circle(0, -17, 22, Glow(0.35f));
        Circle(0, -17, 16, Glow(0.5f));
        Circle(0, -17, 10, Sun);
        Circle(-45, 52, 66, Leaf(Meadow));
        Circle(40, 75, 90, Meadow);
    }
}
