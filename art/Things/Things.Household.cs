namespace Art;

public static partial class Things
{
    public static void FlowerPot(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 38);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(6, -32, -52, 32, -52, 24, 0, -24, 0), colour, 6);
            pen.Fill(Shape.Box(-38, -64, 76, 18, 7), colour, 4);
        });
        pen.Mark(Shape.Oval(0, -62, 28, 4), Chestnut);
    }

    /// <summary>Flowers tied with a ribbon, held at 0.</summary>
    public static void Bouquet(Pen pen)
    {
        foreach (var (x, turn, colour) in new[] { (-14f, -30f, Coral), (14f, 30f, Lilac), (-6f, -10f, Sun), (8f, 12f, Rose) }) pen.At(x * 0.3f, 8, 0.86f, () => Flower(pen, colour), turn);
        pen.Fill(Shape.Round(5, -26, -40, 26, -40, 8, 22, -8, 22), Mix(Sky, Milk, 0.4f), 5);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Blob(0, -8, side * 14, -20, side * 26, -12, side * 22, 2), Pomegranate, 3);
    }

    /// <summary>A needle with its thread: no camel gets through.</summary>
    public static void Needle(Pen pen) => pen.At(0, 0, 1, () =>
    {
        pen.Fill(Shape.Round(4, 0, 4, -9, -110, -8, -136, 0, -144, 8, -136, 9, -110).Minus(Shape.Oval(0, -122, 3.4f, 10)), Silver, 3);
        pen.Stroke(Shape.Svg($"M0 -122C30 -140 50 -100 34 -76C18 -50 60 -40 52 -10"), Pomegranate, 5);
    }, 18);

    public static void Cradle(Pen pen)
    {
        pen.Shadow(0, 0, 74);
        pen.Fill(Shape.Tube(Shape.Arc(-70, -12, 0, 12, 70, -12), 12), Chestnut, 3);
        pen.Fill(Shape.Fluff(0, -74, 60, 16, 10), Milk, 5);
        pen.Piece(() =>
        {
            SKPath cradle = Shape.Svg($"M-84 -116Q-72 -126 -62 -112L-56 -76H78L62 -12H-62Z");
            pen.Fill(cradle, Straw, 7);
            pen.Mark(Shape.Heart(4, -42, 15), Coral, cradle);
        });
    }

    /// <summary>A roll of linen for wounds.</summary>
    public static void Bandage(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Round(4, 0, -16, 78, -16, 84, 0, 0, 0), Linen, 3);
        pen.Fill(Shape.Oval(0, -34, 36, 34), Milk, 6);
        pen.Stroke(Shape.Svg($"M0 -34C8 -44 18 -34 12 -24C2 -10 -22 -18 -20 -38C-18 -58 14 -62 22 -42"), Sand, 4.5f);
    });

    /// <summary>Flowers on a string, for a feast.</summary>
    public static void Garland(Pen pen)
    {
        pen.Stroke(Shape.Arc(-120, 0, 0, 70, 120, 0), Olive, 7);
        SKColor[] colours = [Coral, Sun, Lilac];
        for (int i = 0; i <= 8; i++)
        {
            float t = i / 8f;
            pen.At(-120 + 240 * t, 140 * t * (1 - t), 1, () => pen.Piece(() =>
            {
                pen.Fill(Shape.Fluff(0, 0, 13, 13, 6), colours[i % colours.Length], 4);
                pen.Mark(Shape.Oval(0, 0, 5, 5), Milk);
            }));
        }
    }

    public static void LifeBuoy(Pen pen) => pen.Piece(() =>
    {
        SKPath ring = Shape.Tube(Shape.Oval(0, 0, 46, 46), 32);
        pen.Fill(ring, Milk, 7);
        for (int i = 0; i < 4; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Svg($"M20 -70H-20L-10 -20H10Z"), Coral, ring), i * 90 + 45);
    });

    public static void TrashCan(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 44);
        pen.Piece(() =>
        {
            SKPath can = Shape.Round(7, -38, -84, 38, -84, 30, 0, -30, 0);
            pen.Fill(can, colour, 7);
            foreach (float x in new[] { -14f, 14f }) pen.Stroke(Shape.Curve(x * 1.2f, -68, x, -14), Shade(colour), 6, can);
        });
        pen.Fill(Shape.Box(-10, -110, 20, 12, 5), colour, 3);
        pen.Fill(Shape.Box(-46, -100, 92, 19, 8), colour, 5);
    }

    public static void Hydrant(Pen pen)
    {
        pen.Shadow(0, 0, 40);
        foreach (float x in new[] { -40f, 22f }) pen.Fill(Shape.Box(x, -70, 18, 26, 6), Sun, 3);
        pen.Fill(Shape.Svg($"M-26 -8V-84Q-26 -112 0 -112Q26 -112 26 -84V-8Z"), Coral, 7);
        pen.Fill(Shape.Box(-33, -90, 66, 13, 6), Coral, 3);
        pen.Fill(Shape.Oval(0, -56, 13, 13), Sun, 3);
        pen.Fill(Shape.Box(-36, -14, 72, 14, 6), Coral, 4);
    }

    /// <summary>A die that shows one to six.</summary>
    public static void Die(Pen pen, int number)
    {
        pen.Fill(Shape.Box(-36, -72, 72, 72, 15), Milk, 7);
        bool[] shown = [number > 3, number > 1, number == 6, number == 6, number > 1, number > 3];
        var places = new[] { (-17f, -53f), (17f, -53f), (-17f, -36f), (17f, -36f), (-17f, -19f), (17f, -19f) };
        for (int i = 0; i < places.Length; i++)
            if (shown[i]) pen.Mark(Shape.Oval(places[i].Item1, places[i].Item2, 7, 7), Pomegranate);
        if (number % 2 == 1) pen.Mark(Shape.Oval(0, -36, 7, 7), Pomegranate);
    }
}
