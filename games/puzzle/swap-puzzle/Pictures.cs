/*
 * Holds the drawings shared by the game's scenes: the wall frame, the marker for a chosen piece,
 * the swap arrows, the icon, and the painter's hand, print and brush. The pictures are static
 * fields, while the painter's things are methods that draw with whatever pen they are given. Frame
 * and marker take their sizes from Painting, so they follow a change of its measures.
 */
namespace Kelmo.Games.DeusDesconhecido2;

/// <summary>What a painter needs, and the frames around his pictures.</summary>
static class Pictures
{
    /// <summary>
    /// Keep these above the pictures: static fields are set in the order of the text, and Frame
    /// uses gold.
    /// </summary>
    static readonly SKColor paint = Mix(Denim, Lake, 0.3f), gold = Mix(Sun, Straw, 0.35f);

    public static readonly Picture
        /// <summary>Painted around a picture on the wall.</summary>
        Frame = Pen.Draw(pen =>
        {
            // Largest first, as each box is filled and covers the middle of the last. What stays
            // visible is 5 dark, 8 gold and 4 dark; the painting has to lie on top.
            Border(pen, 17, Mix(Brick, Plum, 0.3f));
            Border(pen, 12, gold);
            Border(pen, 4, Mix(Brick, Plum, 0.3f));
        }),
        /// <summary>Around the piece that waits for its partner.</summary>
        Chosen = Pen.Draw(pen =>
        {
            // A piece in three columns and two rows is 260 by 282; 4 less on every side leaves 252
            // by 274 around the centre.
            SKPath rim = Shape.Box(4 - Painting.Width / 6, 4 - Painting.Height / 4, Painting.Width / 3 - 8, Painting.Height / 2 - 8, 8);
            pen.Stroke(rim, Cocoa, 15);
            pen.Stroke(rim, Sun, 9);
        }),
        Swap = Pen.Draw(DrawSwap),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Line = 5;
            int[] parts = [3, 1, 2, 0];                               // of a sun, two of them mixed up
            for (int i = 0; i < 4; i++)
                pen.At(i % 2 * 96 - 48, i / 2 * 96 - 48, 1, () =>
                {
                    SKPath piece = Shape.Box(-44, -44, 88, 88, 8);
                    pen.Fill(piece, Mix(Lake, Sky, 0.5f), 5);
                    // Moves the sun so that the right quarter shows through the piece. Part 3
                    // gives -44, -44: the sun's middle sits in the upper left corner, and its
                    // lower right quarter is seen.
                    pen.Inside(piece, () => pen.At(44 - parts[i] % 2 * 88, 44 - parts[i] / 2 * 88, 1, () => Things.SunWithRays(pen)));
                });
            DrawSwap(pen);
        }, SkiaSharp.SKRect.Create(-102, -102, 204, 204));

    /// <summary>One hand goes up to the sky.</summary>
    public static readonly Gesture PointUp = Gesture.Point with { PoseAt = (t, _) => Pose.Point with { Right = new(58, -152), Tilt = -5, Bob = MathF.Round(2 * MathF.Sin(t * MathF.Tau)) / 2 } };

    /// <summary>Blue to the wrist.</summary>
    public static void BlueHand(Pen pen) => pen.Mark(Shape.Oval(0, 0, 10, 10), paint);

    public static void PrintOfHand(Pen pen) => pen.At(5, -13, 0.95f, () =>
    {
        pen.Mark(Shape.Oval(0, 4, 10, 9), paint);
        // Fingers stand at -8.4, -2.8, 2.8 and 8.4, fanned from -12 to 12; the inner two reach 2
        // higher than the outer ones.
        for (int finger = 0; finger < 4; finger++)
            pen.At(finger * 5.6f - 8.4f, 0, 1, () => pen.Mark(Shape.Box(-2.4f, -19 + MathF.Abs(finger - 1.5f) * 2, 4.8f, 20, 2.4f), paint), (finger - 1.5f) * 8);
        pen.At(9, 4, 1, () => pen.Mark(Shape.Box(-2.4f, -12, 4.8f, 13, 2.4f), paint), 58);
    });

    public static void Brush(Pen pen) => pen.At(0, 0, 1, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Box(-3.5f, -40, 7, 70, 3), Clay, 2);
        pen.Fill(Shape.Box(-7, -52, 14, 14, 2), Silver, 2);
        pen.Fill(Shape.Svg($"M-8 -52Q-10 -68 0 -80Q10 -68 8 -52Z"), paint, 3);
    }), -12);

    /// <summary>One goes there, the other comes here.</summary>
    static void DrawSwap(Pen pen)
    {
        // Multiplying every coordinate by -1 turns the arrow half round, so one set of numbers
        // draws both.
        foreach (int side in new[] { -1, 1 })
            pen.Fill(
                Shape.Tube(Shape.Arc(side * 52, side * -58, side * 4, side * -104, side * -40, side * -64), 15)
                    .Plus(Shape.Round(2, side * -64, side * -74, side * -22, side * -80, side * -42, side * -40)), Sun, 4);
    }

    static void Border(Pen pen, float outside, SKColor colour) =>
        pen.Mark(Shape.Box(-Painting.Width / 2 - outside, -Painting.Height / 2 - outside, Painting.Width + 2 * outside, Painting.Height + 2 * outside, 6), colour);
}
