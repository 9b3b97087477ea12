/*
 * Draws musical instruments from layered shapes, with negative y going up. Hidden ends are painted
 * first: the clapper before the bell, the strings before the harp's frame, the lacing before the
 * drum's skin. Trumpet is laid out level around its own axis, then lifted and tilted by pen.At.
 */
namespace Art;

public static partial class Things
{
    public static void Bell(Pen pen)
    {
        // The clapper reaches down to y 4 and the bell's rim only to about -4, so its lower part
        // stays in sight below the bell.
        pen.Fill(Shape.Oval(0, -6, 10, 10), Clay, 3);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Oval(0, -88, 9, 9), 6), Straw, 1.5f);
            SKPath bell = Shape.Svg($"M-46 -10C-28 -24 -34 -80 0 -80C34 -80 28 -24 46 -10Q0 2 -46 -10Z");
            pen.Fill(bell, Sun, 7);
            pen.Stroke(Shape.Curve(-50, -24, 0, -16, 50, -24), Straw, 6, bell);
        });
    }

    /// <summary>A long trumpet of silver.</summary>
    public static void Trumpet(Pen pen) => pen.At(0, -30, 1, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Svg($"M-86 -5H30C54 -6 66 -18 80 -32V32C66 18 54 6 30 5H-86Z"), Sun, 5);
        pen.Fill(Shape.Box(-94, -9, 13, 18, 5), Straw, 3);
        pen.Fill(Shape.Box(20, -10, 11, 20, 4), Straw, 2);
        pen.Fill(Shape.Oval(80, 0, 9, 32), Straw, 3);
    }), -14);

    /// <summary>A ram's horn.</summary>
    public static void RamsHorn(Pen pen) => pen.Piece(() =>
    {
        SKPath horn = Shape.Svg($"M-78 -16C-30 0 20 -10 34 -50Q40 -76 30 -92L76 -98C84 -40 50 16 -20 18C-50 18 -70 8 -84 -2Z");
        pen.Fill(horn, Sand, 8);
        // Each band is given by its middle and half its length: the last one runs from (14, -34)
        // to (58, -10). The direction changes along the horn so that the bands cross it as it
        // bends.
        foreach (var (x, y, dx, dy) in new[] { (-40f, 4f, -3f, 16f), (0f, 2f, 6f, 18f), (36f, -22f, 22f, 12f) }) pen.Stroke(Shape.Curve(x - dx, y - dy, x + dx, y + dy), Clay, 6, horn);
        pen.Mark(Shape.Oval(53, -95, 19, 6), Shade(Clay));
    });

    public static void Harp(Pen pen) => pen.Piece(() =>
    {
        // Each string stands 15 further right and ends 6 higher, from y -14 to -38, following the
        // frame's rising lower edge. The frame is drawn afterwards and covers the ends.
        for (int i = 0; i < 5; i++) pen.Stroke(Shape.Curve(-32 + i * 15, -112, -32 + i * 15, -14 - i * 6), Milk, 4);
        pen.Fill(Shape.Tube(Shape.Svg($"M-50 -8C-58 -60 -58 -100 -44 -124C-24 -96 20 -120 48 -142C66 -84 40 -20 -50 -8Z"), 14), Straw, 4);
        pen.Fill(Shape.Oval(48, -144, 11, 11), Sun, 3);
    });

    /// <summary>People in crowded pictures hold it, whose lines name it.</summary>
    public static void Drum(Pen pen)
    {
        pen.Shadow(0, 0, 54);
        pen.Piece(() =>
        {
            SKPath drum = Shape.Svg($"M-52 -72Q0 -54 52 -72V-12Q0 10 -52 -12Z");
            pen.Fill(drum, Coral, 7);
            pen.Stroke(Shape.Svg($"M-52 -58L-26 -4L0 -52L26 -4L52 -58"), Sun, 7, drum);
            pen.Fill(Shape.Oval(0, -74, 54, 16), Linen, 4);
        });
    }
}
