/*
 * Draws a figure through a colour filter onto a block that keeps its own colours.
 */
using SkiaSharp;

namespace Kelmo.Films;

/// <summary>Somebody of the cast in pale marble, on a block.</summary>
static class Statue
{
    const float Block = 58;

    /// <summary>
    /// Each colour becomes one weighted brightness plus an offset, so black turns into 0.45, 0.42,
    /// 0.37; alpha stays.
    /// </summary>
    static readonly float[] marble = [0.16f, 0.32f, 0.06f, 0, 0.45f, 0.16f, 0.32f, 0.06f, 0, 0.42f, 0.16f, 0.32f, 0.06f, 0, 0.37f, 0, 0, 0, 1, 0];

    public static Picture Of(Figure person) => Pen.Draw(pen =>
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-54, -Block + 8, 108, Block - 8, 5), Mix(Linen, Sand, 0.5f), 6);
            pen.Fill(Shape.Box(-64, -Block, 128, 16, 5), Linen, 4);
        });
        using var stone = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(marble) };
        pen.At(0, -Block, 1, () =>
        {
            // The filter takes effect at Restore, on the whole figure at once.
            pen.Canvas.SaveLayer(new SKRect(-160, -300, 160, 60), stone);
            person.Draw(pen, person.Stance, shadow: false);
            pen.Canvas.Restore();
        });
    });
}
