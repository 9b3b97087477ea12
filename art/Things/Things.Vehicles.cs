/*
 * Draws a racing car, a bus, a cart and a chariot from the side, with the ground at y = 0. Each
 * goes from back to front: shadow, then what is partly hidden by the body, then the body, then the
 * wheels over its lower edge. Car and Bus draw plain round wheels themselves, while Cart and
 * Chariot share the spoked Wheel at different scales.
 */
namespace Art;

public static partial class Things
{
    /// <summary>A small racing car, seen from its side.</summary>
    /// <param name="driver">Draws who sits in it, with the middle of the head at (-6, -84).</param>
    public static void Car(Pen pen, SKColor colour, Action? driver)
    {
        pen.Shadow(0, 0, 96);
        // The driver comes before the body, which then hides everything below the cockpit. With
        // null the car stays empty.
        driver?.Invoke();
        pen.Piece(() =>
        {
            SKPath body = Shape.Svg($"M-92 -26C-94 -54 -76 -60 -50 -60L-38 -46H18L34 -62C64 -60 92 -48 94 -26Q94 -14 80 -14H-80Q-92 -14 -92 -26Z");
            pen.Fill(body, colour, 8);
            pen.Stroke(Shape.Curve(-100, -30, 100, -30), Light(colour), 7, body);
            pen.Fill(Shape.Oval(86, -36, 8, 9), Sun, 2);
        });
        foreach (float x in new[] { -54f, 54f })
        {
            pen.Fill(Shape.Oval(x, -20, 22, 22), Mix(Cocoa, Heather, 0.25f), 5);
            pen.Fill(Shape.Oval(x, -20, 10, 10), Linen, 3);
        }
    }

    public static void Car(Pen pen, SKColor colour) => Car(pen, colour, null);

    public static void Bus(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 122);
        pen.Piece(() =>
        {
            SKPath body = Shape.Box(-118, -128, 236, 110, 18);
            pen.Fill(body, colour, 9);
            // Windows are 38 wide and start every 46 units, which leaves 8 between them. The front
            // pane below runs to 124, past the body's edge at 118, and so needs the body path.
            foreach (float x in new[] { -100f, -54f, -8f, 38f }) pen.Mark(Shape.Box(x, -112, 38, 40, 7), Mix(Sky, Milk, 0.4f), body);
            pen.Mark(Shape.Box(84, -112, 40, 50, 7), Mix(Sky, Milk, 0.4f), body);
            pen.Stroke(Shape.Curve(-124, -52, 124, -52), Light(colour), 8, body);
        });
        foreach (float x in new[] { -66f, 66f })
        {
            pen.Fill(Shape.Oval(x, -20, 22, 22), Mix(Cocoa, Heather, 0.25f), 5);
            pen.Fill(Shape.Oval(x, -20, 10, 10), Linen, 3);
        }
    }

    public static void Cart(Pen pen)
    {
        pen.Shadow(0, 0, 100);
        // The shaft starts at x = 70, inside the body's outline, so the planks drawn next cover
        // its end.
        Rod(pen, $"M70 -56L136 -36", Chestnut, 10);
        pen.Piece(() => Planks(pen, Shape.Round(5, -96, -108, 88, -108, 76, -40, -84, -40), Clay, -86, -62));
        foreach (float x in new[] { -46f, 42f }) pen.At(x, 0, 0.76f, () => Wheel(pen));
    }

    /// <summary>A chariot; the horses go before it.</summary>
    public static void Chariot(Pen pen)
    {
        pen.Shadow(0, 0, 82);
        Rod(pen, $"M40 -50Q90 -50 128 -72", Chestnut, 9);
        pen.Piece(() =>
        {
            SKPath body = Shape.Svg($"M-72 -40C-78 -70 -60 -80 -30 -78C0 -78 20 -100 28 -142C50 -150 66 -132 64 -104C62 -66 56 -40 40 -36H-60Z");
            pen.Fill(body, Pomegranate, 8);
            pen.Stroke(Shape.Svg($"M-76 -70C-50 -88 -10 -70 14 -104Q24 -120 28 -146"), Sun, 12, body);
        });
        pen.At(-12, 0, 0.9f, () => Wheel(pen));
    }

    /// <summary>
    /// The hub is 40 above the ground and the rim's line has a radius of 34, leaving 6 for its
    /// thickness. Callers can scale the wheel around its foot and it still stands on the ground.
    /// </summary>
    public static void Wheel(Pen pen) => pen.At(0, -40, 1, () => pen.Piece(() =>
    {
        // Spokes first: the rim hides their ends and the hub their crossing. The slanting ones end
        // at (24, 24), about 33.9 from the middle, so they are as long as the straight ones.
        pen.Fill(Shape.Tube(Shape.Svg($"M-34 0H34M0 -34V34M-24 -24L24 24M-24 24L24 -24"), 6), Straw, 1.5f);
        pen.Fill(Shape.Tube(Shape.Oval(0, 0, 34, 34), 11), Clay, 3);
        pen.Fill(Shape.Oval(0, 0, 10, 10), Sun, 3);
    }));
}
