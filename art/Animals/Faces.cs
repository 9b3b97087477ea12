/*
 * Puts eyes, cheeks, flowers and mouths on a Pen through extension methods that keep no state, so
 * a Temper reads alike on different animals. Eyes calls Eye once for either side, and the lines
 * and glint of an eye grow with its size.
 */
namespace Art;

/// <summary>Eyes, cheeks and mouths: every animal has the same ones.</summary>
static class Faces
{
    /// <summary>A pair of eyes around a point.</summary>
    public static void Eyes(this Pen pen, float x, float y, float apart, float size, Temper temper, bool blink)
    {
        foreach (int side in new[] { -1, 1 }) pen.Eye(x + side * apart, y, size, temper, blink, side);
    }

    /// <param name="side">Which way the brow of a sly or sad one runs: 1 for the right eye.</param>
    public static void Eye(this Pen pen, float x, float y, float size, Temper temper = default, bool blink = false, int side = 1)
    {
        // A closed eye is one arc bending down; returning here leaves out pupil, glint and brow,
        // whatever the temper.
        if (blink || temper == Temper.Asleep)
        {
            pen.Stroke(Shape.Arc(x - size, y, x, y + size * 1.2f, x + size, y), Cocoa, size * 0.62f);
            return;
        }
        float high = temper == Temper.Surprised ? 1.5f : 1.32f;
        pen.Mark(Shape.Oval(x, y, size, size * high), Cocoa);
        pen.Mark(Shape.Oval(x + pen.Light.X * size * 0.37f, y + pen.Light.Y * size * 0.7f, size * 0.39f, size * 0.45f), Milk);
        // Height of the brow's inner end in eye sizes; the outer end gets 3.6 minus it. Angry runs
        // from 0.9 up to 2.7, so it slants down towards the nose, Sad from 2.5 down to 1.1. At 0
        // there is no brow.
        float inner = temper switch { Temper.Sly => 1.25f, Temper.Angry => 0.9f, Temper.Sad => 2.5f, _ => 0 };
        if (inner > 0) pen.Stroke(Shape.Curve(x - side * size * 1.15f, y - size * inner, x + side * size * 1.3f, y - size * (3.6f - inner)), Cocoa, size * 0.72f);
    }

    public static void Cheek(this Pen pen, float x, float y, float size = 7) => pen.Mark(Shape.Oval(x, y, size, size * 0.72f), Clear(Coral, 0.42f));

    public static void FlowerInHair(this Pen pen, float x, float y, float size = 1) => pen.At(x, y, size, () => pen.Piece(() =>
    {
        for (int i = 0; i < 5; i++)
        {
            float angle = i * MathF.Tau / 5;
            pen.Fill(Shape.Oval(8 * MathF.Cos(angle), 8 * MathF.Sin(angle), 7, 7), Coral, 2);
        }
        pen.Mark(Shape.Oval(0, 0, 5, 5), Sun);
    }));

    /// <summary>A mouth of this width with its middle here.</summary>
    public static void Mouth(this Pen pen, float x, float y, float width, Temper temper, float line = 3.6f)
    {
        // As y grows downwards, a positive bend is a smile: at a width of 20 the middle lies 11
        // lower, and for Sad or Angry 10 higher. Surprised and Sly have shapes of their own and do
        // not use it.
        float half = width / 2, bend = temper switch { Temper.Sad or Temper.Angry => -width * 0.5f, Temper.Asleep => width * 0.2f, _ => width * 0.55f };
        if (temper == Temper.Surprised) pen.Mark(Shape.Oval(x, y + width * 0.2f, width * 0.22f, width * 0.3f), Mix(Cocoa, Pomegranate, 0.25f));
        else if (temper == Temper.Sly) pen.Stroke(Shape.Svg($"M{x - half} {y + 1}Q{x + half * 0.3f} {y + width * 0.5f} {x + half} {y - width * 0.2f}"), Cocoa, line);
        else pen.Stroke(Shape.Arc(x - half, y, x, y + bend, x + half, y), Cocoa, line);
    }
}
