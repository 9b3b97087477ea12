/*
 * Sets a head into the round window of a wooden disc; the overload for a person only fetches the
 * portrait and hands it on.
 */
namespace Art;

/// <summary>Heads in round windows, for profiles and for whoever speaks.</summary>
public static class Portraits
{
    /// <summary>A head in a round wooden frame.</summary>
    public static Picture Round(Figure person, SKColor colour, float radius = 60) => Round(person.Portrait(), colour, radius);

    public static Picture Round(Picture head, SKColor colour, float radius = 60) => Pen.Draw(pen =>
    {
        pen.Line = MathF.Max(3.5f, radius * 0.085f);
        Wood.Block(pen, inner => Shape.Oval(0, 0, radius - inner, radius - inner), Straw, radius * 0.1f);
        SKPath window = Shape.Oval(0, 0, radius * 0.84f, radius * 0.84f);
        pen.Inlay(window, colour, window, radius * 0.06f);
        SKRect drawn = head.Bounds;
        // The head's longer side becomes 1.46 radii, so 87.6 at radius 60, in a window 100.8 wide.
        float size = radius * 1.46f / MathF.Max(drawn.Width, drawn.Height);
        pen.Line = 4.2f;
        // Taking away the scaled middle centres the head wherever its own origin lies.
        pen.Inside(window, () => pen.At(-drawn.MidX * size, radius * 0.08f - drawn.MidY * size, size, () => head.Draw(pen.Canvas)));
    });
}
