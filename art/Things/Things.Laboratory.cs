/*
 * Draws instruments and machines, mostly standing on y 0 with negative y going up. They are built
 * in layers: pipes, levers and legs come first, then the casing that covers their ends, then
 * dials, lamps and highlights. Liquid, sand and screen lines are drawn larger than needed or as
 * loose lines, and handed the glass or screen that bounds them. Rings of marks come from loops
 * over an angle.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A glass with a coloured liquid.</summary>
    public static void Flask(Pen pen, SKColor liquid)
    {
        pen.Piece(() =>
        {
            SKPath flask = Shape.Svg($"M-13 -98H13V-62L42 -14Q48 0 32 0H-32Q-48 0 -42 -14L-13 -62Z");
            pen.Fill(flask, Mix(Sky, Milk, 0.6f), 0);
            // Only the wavy upper edge is meant to be seen. The sides at x -60 and 60 and the
            // bottom at y 10 lie outside the flask, so the liquid fills it to the wall.
            pen.Inlay(Shape.Svg($"M-60 -36Q-26 -46 0 -36T60 -36V10H-60Z"), liquid, flask, 6);
            foreach (var (x, y, r) in new[] { (-12f, -18f, 6f), (12f, -24f, 4.5f), (4f, -52f, 4f) }) pen.Mark(Shape.Oval(x, y, r, r), Light(liquid), flask);
            pen.Fill(Shape.Box(-19, -106, 38, 13, 6), Milk, 3);
        });
        pen.Stroke(Shape.Curve(-12, -58, -24, -38), Clear(Milk, 0.8f), 5);
    }

    public static void Computer(Pen pen)
    {
        pen.Shadow(0, 0, 74);
        pen.Fill(Shape.Round(3, -14, -40, 14, -40, 22, -12, -22, -12), Heather, 3);
        pen.Fill(Shape.Box(-76, -138, 152, 102, 12), Linen, 7);
        pen.Piece(() =>
        {
            SKPath screen = Shape.Box(-64, -126, 128, 78, 7);
            pen.Fill(screen, Lake, 0);
            // Starts and ends at y -86, so the line enters and leaves the peak at the same level.
            pen.Stroke(Shape.Svg($"M-50 -86H-26L-14 -108L4 -66L18 -92L26 -86H50"), Mint, 6, screen);
        });
        pen.Fill(Shape.Box(-66, -16, 132, 16, 7), Linen, 4);
        for (int i = 0; i < 6; i++) pen.Mark(Shape.Box(-54 + i * 19, -12, 12, 7, 2), Heather);
    }

    /// <summary>A great machine with a dial, lamps and a lever.</summary>
    public static void Machine(Pen pen)
    {
        pen.Shadow(0, 0, 98);
        // Pipe and lever come before the casing, which hides their ends: the pipe stops at y -150,
        // below the casing's top at -156, and the lever at x 84, inside its side at 90.
        Rod(pen, $"M-46 -150V-176Q-46 -192 -28 -192H30Q48 -192 48 -174V-150", Straw, 14);
        Rod(pen, $"M84 -70L112 -108", Heather, 9);
        pen.Fill(Shape.Oval(113, -112, 12, 12), Pomegranate, 3);
        pen.Fill(Shape.Box(-90, -156, 180, 146, 16), Lake, 9);
        pen.Fill(Shape.Oval(-34, -98, 34, 34), Milk, 5);
        pen.Stroke(Shape.Svg($"M-34 -98L-16 -114"), Pomegranate, 6);
        // Five ticks from -90 to 90 degrees about the dial's centre, (-34, -98), which the dial
        // and the start of its needle share.
        for (int i = 0; i < 5; i++) pen.At(-34, -98, 1, () => pen.Mark(Shape.Box(-2, -28, 4, 8, 2), Cocoa), i * 45 - 90);
        foreach (var (x, y, colour) in new[] { (30f, -124f, Coral), (60f, -124f, Sun), (30f, -96f, Meadow), (60f, -96f, Sky) }) pen.Fill(Shape.Oval(x, y, 10, 10), colour, 3);
        pen.Fill(Shape.Box(16, -72, 60, 38, 6), Night, 0);
        pen.Stroke(Shape.Svg($"M24 -52Q33 -68 42 -52T60 -52L68 -56"), Mint, 5);
        foreach (float x in new[] { -72f, 48f }) pen.Fill(Shape.Box(x, -14, 26, 14, 5), Heather, 3);
    }

    /// <summary>The gate through which one travels to another time.</summary>
    public static void TimeGate(Pen pen)
    {
        pen.Shadow(0, 0, 104);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Oval(0, -112, 88, 98), 26), Straw, 7);
            // The ring's inner edge is 75 by 85 from the centre, so this oval of 76 by 86 overlaps
            // it by 1 and leaves no gap.
            SKPath inside = Shape.Oval(0, -112, 76, 86);
            pen.Mark(inside, Plum);
            // From large to small, since each oval would hide a smaller one drawn before it. The
            // factor 1.12 keeps them nearly in the proportion of the opening: 60 wide gives 67.2
            // high.
            foreach (var (r, colour) in new[] { (60f, Denim), (42f, Lake), (25f, Sky), (11f, Milk) }) pen.Mark(Shape.Oval(0, -112, r, r * 1.12f), colour, inside);
            pen.Stroke(Shape.Svg($"M4 -112C14 -126 -16 -136 -24 -112C-30 -80 24 -70 40 -102C54 -150 -14 -180 -48 -146"), Clear(Milk, 0.75f), 6, inside);
            foreach (var (x, y) in new[] { (-46f, -84f), (50f, -144f), (22f, -52f) }) pen.Mark(Shape.Star(x, y, 9), Sun, inside);
        });
        // Steps of 3 out of 12 give four knobs, at the top, right, bottom and left. Sine for x and
        // minus cosine for y put i = 0 at the top, (0, -210). The radii 88 and 98 are those of the
        // ring.
        for (int i = 0; i < 12; i += 3) pen.Fill(Shape.Oval(88 * MathF.Sin(i * MathF.Tau / 12), -112 - 98 * MathF.Cos(i * MathF.Tau / 12), 10, 10), Coral, 3);
        pen.Fill(Shape.Box(-74, -20, 148, 20, 9), Clay, 5);
    }

    public static void Telescope(Pen pen)
    {
        pen.Shadow(0, 0, 50);
        Rod(pen, $"M0 -78L-36 -4M0 -78L36 -4M0 -78V-4", Chestnut, 8);
        // The tube is laid out level around 0 and then tilted as a whole. Its parts overlap by 6
        // to 8, so no gap shows between them.
        pen.At(0, -92, 1, () =>
        {
            pen.Fill(Shape.Box(-76, -10, 40, 20, 5), Straw, 4);
            pen.Fill(Shape.Box(-42, -15, 62, 30, 5), Denim, 5);
            pen.Fill(Shape.Box(14, -21, 62, 42, 7), Denim, 6);
            pen.Fill(Shape.Box(68, -25, 15, 50, 6), Straw, 4);
        }, -24);
    }

    public static void Hourglass(Pen pen)
    {
        pen.Piece(() =>
        {
            SKPath glass = Shape.Svg($"M-32 -112H32C34 -80 12 -70 8 -58C12 -46 34 -36 32 -4H-32C-34 -36 -12 -46 -8 -58C-12 -70 -34 -80 -32 -112Z");
            pen.Fill(glass, Mix(Sky, Milk, 0.65f), 0);
            pen.Inlay(Shape.Svg($"M-40 -88Q0 -80 40 -88L6 -58H-6Z"), Sun, glass, 3);
            pen.Inlay(Shape.Svg($"M-40 0Q-20 -34 0 -36Q20 -34 40 0Z"), Sun, glass, 4);
            // The falling sand joins the two heaps through the neck, which is narrowest at y -58,
            // and therefore has to follow both.
            pen.Stroke(Shape.Curve(0, -60, 0, -30), Sun, 4, glass);
            foreach (float y in new[] { -122f, -10f }) pen.Fill(Shape.Box(-44, y, 88, 15, 7), Clay, 4);
        });
    }
}
