/*
 * Draws toys, presents and short effects such as sparkles, smoke and splashes on a pen, without
 * state between calls. Some stand on y 0 or are held there, while the kite, the heart and the
 * effects lie around the origin. Patterns are often drawn larger than the toy and held inside by
 * passing its path as the last argument.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A balloon full of water, held at its knot.</summary>
    public static void Balloon(Pen pen, SKColor colour)
    {
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(2, -6, -1, 0, -10, 6, -1), colour, 2);
            pen.Fill(Shape.Blob(0, -6, -19, -18, -23, -36, -13, -53, 0, -57, 13, -53, 23, -36, 19, -18), colour, 8);
        });
        pen.Mark(Shape.Oval(-9, -42, 4.5f, 7.5f), Clear(Milk, 0.85f));
    }

    /// <summary>A balloon on a string, which is held at 0.</summary>
    public static void PartyBalloon(Pen pen, SKColor colour)
    {
        pen.Stroke(Shape.Curve(0, 0, 6, -30, -4, -60, 0, -88), Pal.Line(colour), 3.6f);
        // The balloon comes after the string and hides its end: at scale 1.3 the knot begins near
        // y -83, and the string runs on to -88. The top of the balloon is at about -156.
        pen.At(0, -82, 1.3f, () => Balloon(pen, colour));
    }

    public static void Ball(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        SKPath ball = Shape.Oval(0, -26, 26, 26);
        pen.Fill(ball, Milk, 7);
        pen.Mark(Shape.Blob(-30, -56, -4, -52, -10, -26, -4, 0, -30, 4), colour, ball);
        pen.Mark(Shape.Blob(14, -56, 34, -52, 34, 0, 14, 4, 8, -26), colour, ball);
    });

    public static void Kite(Pen pen, SKColor colour)
    {
        pen.Stroke(Shape.Curve(0, 46, 12, 62, -6, 78, 8, 96), Cocoa, 4);
        // The outline passes through (x, y) twice, which makes two triangles that meet there, a
        // bow on the tail.
        foreach (var (x, y) in new[] { (8f, 60f), (-2f, 80f) }) pen.Fill(Shape.Round(2, x - 12, y - 7, x, y, x + 12, y - 7, x + 12, y + 7, x, y, x - 12, y + 7), Sun, 2);
        pen.Piece(() =>
        {
            SKPath kite = Shape.Round(5, 0, -62, 42, -8, 0, 48, -42, -8);
            pen.Fill(kite, colour, 7);
            pen.Mark(Shape.Svg($"M0 -70V-8H50V-70Z"), Light(colour), kite);
            pen.Mark(Shape.Svg($"M0 60V-8H-50V60Z"), Light(colour), kite);
        });
    }

    /// <summary>A wrapped present in the shape of a box with a ribbon.</summary>
    public static void Gift(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        // A ribbon of the colour Sun would vanish on a box of that colour, so it changes to
        // Pomegranate.
        SKColor ribbon = colour == Sun ? Pomegranate : Sun;
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(0, -70, side * 12, -94, side * 32, -90, side * 30, -74), ribbon, 4);
        SKPath box = Shape.Box(-40, -62, 80, 62, 6);
        pen.Fill(box, colour, 8);
        pen.Mark(Shape.Box(-8, -64, 16, 70, 0), ribbon, box);
        SKPath lid = Shape.Box(-46, -72, 92, 20, 6);
        // The lid covers the top 10 of the box together with its ribbon, so the ribbon is drawn
        // once more on the lid, at the same x.
        pen.Fill(lid, Light(colour), 4);
        pen.Mark(Shape.Box(-8, -74, 16, 24, 0), ribbon, lid);
    });

    public static void Heart(Pen pen, SKColor colour)
    {
        pen.Fill(Shape.Heart(0, 0, 44), colour, 8);
        Gleam(pen, -20, -18, 9);
    }

    /// <summary>A short gleam: something was found or won.</summary>
    public static void Sparkle(Pen pen)
    {
        foreach (var (x, y, size) in new[] { (0f, 0f, 1f), (34f, -30f, 0.5f), (-32f, 26f, 0.42f) })
            pen.At(x, y, size, () => pen.Fill(Shape.Svg($"M0 -40Q5 -5 40 0Q5 5 0 40Q-5 5 -40 0Q-5 -5 0 -40Z"), Mix(Sun, Milk, 0.45f), 4));
    }

    /// <summary>A puff of dust or smoke.</summary>
    public static void Smoke(Pen pen)
    {
        pen.Piece(() => { foreach (var (x, y, r) in new[] { (-26f, 6f, 22f), (24f, 8f, 20f), (0f, -12f, 27f) }) pen.Fill(Shape.Oval(x, y, r, r), Silver, 6); });
    }

    /// <summary>Water that bursts apart, around its middle.</summary>
    public static void Splash(Pen pen)
    {
        const int Tongues = 8;
        float[] Burst(float size) => [.. Enumerable.Range(0, 2 * Tongues).SelectMany(i =>
        {
            // Odd i are the valleys at 0.55 of size; even i are the tongues, at 0.9, 1.22 or 1.06
            // by i % 3, which makes them uneven. For size 62, i 0 reaches 55.8, i 1 34.1 and i 2
            // about 75.6. The result is a flat list of x and y in turn, 32 numbers for 8 tongues.
            float angle = i * MathF.PI / Tongues, reach = size * (i % 2 == 1 ? 0.55f : 0.9f + i % 3 * 0.16f);
            return new[] { reach * MathF.Cos(angle), reach * MathF.Sin(angle) };
        })];
        pen.Piece(() =>
        {
            pen.Fill(Shape.Blob(Burst(62)), Sky, 9);
            pen.Mark(Shape.Blob(Burst(34)), Mix(Sky, Milk, 0.7f));
        });
        for (int i = 0; i < Tongues; i++)
        {
            // The half step sets the drops over the valleys: the first is at 22.5 degrees, between
            // tongues at 0 and 45. They fly 72, 82 or 92 from the middle.
            float angle = (i + 0.5f) * MathF.Tau / Tongues, reach = 72 + i % 3 * 10;
            // The turn is the angle in degrees less 90, so a drop straight below the middle, at
            // 90, keeps the upright shape and the others turn with their direction.
            pen.At(reach * MathF.Cos(angle), reach * MathF.Sin(angle), 1, () => pen.Fill(Shape.Drop(0, 0, 6 + i % 2 * 3), Sky, 2), angle * 180 / MathF.PI - 90);
        }
    }
}
