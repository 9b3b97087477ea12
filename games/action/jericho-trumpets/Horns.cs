namespace Kelmo.Games.MurosDeJerico;

/// <summary>
/// Seven trumpets, each with a size, a shape, a colour and a sign of its own: the deeper, the larger. The mouthpiece is at 0,
/// and they hang down to the right.
/// </summary>
static class Horns
{
    /// <param name="Way">From the mouthpiece to the bell.</param>
    /// <param name="Bell">How wide it is there.</param>
    /// <param name="Flare">1 widens evenly, more keeps the tube thin until shortly before the bell.</param>
    readonly record struct Shaped(float[] Way, float Bell, float Flare, SKColor Colour);

    static readonly SKColor horn = Mix(Sand, Linen, 0.3f), dark = Mix(Clay, Sand, 0.35f), gold = Mix(Sun, Straw, 0.25f), silver = Mix(Silver, Sky, 0.35f);

    /// <summary>In the order of the rainbow, from do to si.</summary>
    static readonly SignedColour[] colours =
        [SignedColour.Red, SignedColour.Orange, SignedColour.Yellow, SignedColour.Green, SignedColour.Blue, SignedColour.Purple, SignedColour.Pink];

    static readonly Shaped[] shapes =
    [
        new([0, 0, -20, 40, -34, 84, -30, 130, -2, 160, 34, 154, 54, 124, 58, 92], 62, 1.2f, horn),
        new([0, 0, 14, 54, 28, 106, 40, 150], 74, 3.4f, gold),
        new([0, 0, 20, 14, 24, 34, 6, 56, 8, 78, 30, 94, 32, 116, 22, 134, 36, 160], 50, 1.5f, dark),
        new([0, 0, 8, 36, 18, 70, 8, 102, -22, 112, -46, 92, -42, 62, -16, 48, 14, 60, 32, 92, 36, 128], 52, 3.2f, gold),
        new([0, 0, -12, 36, -10, 76, 12, 102, 38, 96, 50, 66], 48, 1.2f, horn),
        new([0, 0, 24, 30, 50, 62, 72, 90], 54, 3, silver),
        new([0, 0, 24, 14, 50, 8, 62, -18], 44, 1.3f, dark),
    ];

    public static int Count => shapes.Length;

    public static SignedColour ColourOf(int note) => colours[note];

    /// <summary>The last three are mirrored: all look to the middle.</summary>
    public static bool IsMirrored(int note) => note > 3;

    public static Picture Picture(int note) => Pen.Draw(pen => pen.At(0, 0, 1, () => Draw(pen, note), flip: IsMirrored(note)));

    /// <summary>A note as it flies out of the trumpet, with the trumpet's colour and sign.</summary>
    public static Picture Note(int note) => Pen.Draw(pen =>
    {
        SignedColour own = colours[note];
        pen.Line = 5;
        pen.Piece(() =>
        {
            pen.Fill(Shape.Svg($"M26 -4V-92C34 -74 64 -70 58 -34C54 -50 42 -54 37 -54V-4Z"), own.Colour, 4);
            pen.Fill(Shape.Oval(0, 0, 38, 31), own.Colour, 6);
        });
        pen.Draw(own.Sign, 0, 0, 18, own.Ink);
    });

    public static void Draw(Pen pen, int note)
    {
        Shaped it = shapes[note];
        using var measure = new SkiaSharp.SKPathMeasure(Shape.Curve(it.Way));
        float Width(float t) => float.Lerp(9, it.Bell, MathF.Pow(t, it.Flare));
        SKPath tube = Tube(measure, Width, 0, 1);
        pen.Piece(() =>
        {
            pen.Fill(tube, it.Colour, 7);
            foreach (float at in new[] { 0.3f, 0.74f }) pen.Inlay(Tube(measure, Width, at, at + 0.09f), colours[note].Colour, tube, 3);
            pen.Fill(Tube(measure, _ => 17, 0, 0.045f), gold, 2);
        });
        measure.GetPositionAndTangent(measure.Length, out SkiaSharp.SKPoint end, out SkiaSharp.SKPoint way);
        pen.At(end.X, end.Y, 1, () =>
        {
            pen.Fill(Shape.Oval(0, 0, 11, it.Bell / 2 + 4), colours[note].Colour, 3);
            pen.Mark(Shape.Oval(1, 0, 6, it.Bell / 2 - 4), Mix(Cocoa, Chestnut, 0.4f));
        }, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }

    /// <summary>A stretch of the tube, from 0 to 1 of its length.</summary>
    static SKPath Tube(SkiaSharp.SKPathMeasure measure, Func<float, float> width, float from, float to)
    {
        const int Steps = 64;
        var left = new List<float>();
        var right = new List<float>();
        for (int i = 0; i <= Steps; i++)
        {
            float t = float.Lerp(from, to, i / (float)Steps);
            measure.GetPositionAndTangent(t * measure.Length, out SkiaSharp.SKPoint at, out SkiaSharp.SKPoint way);
            float half = width(t) / 2;
            left.AddRange([at.X + way.Y * half, at.Y - way.X * half]);
            right.InsertRange(0, [at.X - way.Y * half, at.Y + way.X * half]);
        }
        return Shape.Round(1, [.. left, .. right]);
    }
}
