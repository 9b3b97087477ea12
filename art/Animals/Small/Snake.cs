/*
 * Draws the snake as one thick tube along a curve, with spots cut to its outline and the head set
 * on its upper end by DrawFace. The coils stay still while the neck sways.
 */
namespace Art;

/// <summary>A sly snake that raises its head.</summary>
public sealed record Snake(SKColor Colour) : Animal
{
    protected override void DrawBody(Pen pen, Moment at)
    {
        // The neck's end and the head must share this value, or they would come apart.
        float sway = at.Swing(6);
        pen.Shadow(-6, 0, 78);
        pen.Piece(() =>
        {
            SKPath body = Shape.Tube(Shape.Svg($"M-84 -12C-60 0 -56 -34 -32 -30S-10 -8 10 -12S36 -34 30 -56S{40 + sway} -88 {54 + sway} -84"), 23);
            pen.Fill(body, Colour, 7);
            foreach (var (x, y) in new[] { (-62f, -17f), (-36f, -30f), (-10f, -18f), (18f, -16f), (32f, -46f) })
                pen.Mark(Shape.Oval(x, y, 6, 6), Sun, body);
        });
        pen.At(58 + sway, -92, 1.15f, () => DrawFace(pen, at));
    }

    protected override void DrawFace(Pen pen, Moment at)
    {
        // The tongue starts at 24, inside the head that is drawn over it next.
        pen.Stroke(Shape.Svg($"M24 6L36 10M36 10L42 6M36 10L41 15"), Pomegranate, 4);
        pen.Fill(Shape.Blob(-24, 0, -12, -17, 10, -16, 27, 0, 12, 14, -12, 15), Colour, 6);
        pen.Cheek(-9, 7, 5);
        pen.Eyes(5, -3, 9, 4.6f, Temper, at.Blink);
        // Temper reaches the eyes only; this smile is fixed.
        pen.Stroke(Shape.Svg($"M2 8Q12 12 19 5"), Cocoa, 3.4f);
    }
}
