namespace Art;

public static partial class Things
{
    /// <summary>A small racing car, seen from its side.</summary>
    /// <param name="driver">Draws who sits in it, with the middle of the head at (-6, -84).</param>
    public static void Car(Pen pen, SKColor colour, Action? driver)
    {
        pen.Shadow(0, 0, 96);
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

    /// <summary>Shoots seeds or flowers over the field. It is aimed by turning the barrel around (0, -52).</summary>
    public static void SeedCannon(Pen pen, float degrees = -28)
    {
        pen.Shadow(0, 0, 66);
        pen.At(0, -52, 1, () => pen.Piece(() =>
        {
            SKPath barrel = Shape.Svg($"M-44 -22Q-58 0 -44 22L74 26V-26Z");
            pen.Fill(barrel, Olive, 7);
            pen.Stroke(Shape.Curve(-10, -40, -10, 40), Sun, 9, barrel);
            pen.Fill(Shape.Box(66, -32, 19, 64, 8), Sun, 4);
        }), degrees);
        pen.At(-8, 0, 0.86f, () => Wheel(pen));
    }

    public static void WateringCan(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 50);
        Rod(pen, $"M-30 -66C-76 -80 -76 -10 -32 -14", colour, 10);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Limb(26, -18, 54, -24, 74, -74, 18, 11), colour, 4);
            pen.Fill(Shape.Round(4, 58, -72, 84, -92, 92, -72, 78, -62), Light(colour), 3);
            pen.Fill(Shape.Box(-36, -72, 72, 72, 12), colour, 7);
        });
        pen.Mark(Shape.Heart(0, -34, 13), Light(colour));
    }

    public static void Backpack(Pen pen, SKColor colour)
    {
        pen.Shadow(0, 0, 50);
        Rod(pen, $"M-14 -104Q-14 -122 0 -122Q14 -122 14 -104", Shade(colour), 8);
        pen.Fill(Shape.Svg($"M-44 -8V-64Q-44 -108 0 -108Q44 -108 44 -64V-8Q44 0 34 0H-34Q-44 0 -44 -8Z"), colour, 8);
        pen.Fill(Shape.Box(-30, -46, 60, 38, 9), Light(colour), 5);
        pen.Fill(Shape.Svg($"M-44 -62Q-44 -108 0 -108Q44 -108 44 -62Q0 -48 -44 -62Z"), Shade(colour), 4);
        pen.Fill(Shape.Box(-7, -64, 14, 19, 5), Sun, 3);
    }

    public static void Mushroom(Pen pen)
    {
        pen.Shadow(0, 0, 34);
        pen.Fill(Shape.Svg($"M-17 -40C-14 -20 -24 0 -14 0H14C24 0 14 -20 17 -40Z"), Linen, 6);
        pen.Piece(() =>
        {
            SKPath cap = Shape.Svg($"M-48 -36C-50 -70 -26 -88 0 -88C26 -88 50 -70 48 -36Q0 -24 -48 -36Z");
            pen.Fill(cap, Pomegranate, 8);
            foreach (var (x, y, r) in new[] { (-24f, -58f, 8f), (4f, -72f, 7f), (26f, -50f, 9f), (-2f, -42f, 6f) }) pen.Mark(Shape.Oval(x, y, r, r), Milk, cap);
        });
    }

    /// <summary>A hole in the ground.</summary>
    public static void Hole(Pen pen)
    {
        pen.Fill(Shape.Oval(0, 0, 66, 19), Clay, 0);
        pen.Mark(Shape.Oval(0, 3, 54, 13), Mix(Cocoa, Chestnut, 0.3f));
    }

    /// <summary>Chains that lie open on the floor.</summary>
    public static void OpenChains(Pen pen)
    {
        foreach (float x in new[] { -66f, 66f }) pen.Fill(Shape.Tube(Shape.Svg($"M{x - 10} -40A19 19 0 1 0 {x + 10} -40"), 10), Heather, 3);
        for (int i = -2; i <= 2; i++) pen.At(i * 18, -8 - i % 2 * 3, 1, () => pen.Fill(Shape.Tube(Shape.Oval(0, 0, 12, 7), 7), Heather, 2), i % 2 == 0 ? 14 : -14);
    }

    public static void Scissors(Pen pen)
    {
        foreach (int side in new[] { -1, 1 })
            pen.At(0, -56, 1, () => pen.Piece(() =>
            {
                pen.Fill(Shape.Round(4, -8, 14, -4, -66, 8, 14), Silver, 4);
                pen.Fill(Shape.Tube(Shape.Oval(side * -7, 32, 13, 18), 10), Coral, 3);
            }), side * 20);
        pen.Mark(Shape.Oval(0, -56, 4.5f, 4.5f), Chestnut);
    }

    public static void Feather(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        SKPath feather = Shape.Svg($"M0 0C-4 -24 -36 -50 -20 -96C-10 -116 12 -128 26 -126C36 -90 30 -40 4 -18Z");
        pen.Fill(feather, colour, 6);
        pen.Stroke(Shape.Curve(0, 4, 0, -50, 18, -110), Light(colour), 4.5f);
    });

    /// <summary>A sundial: the clock of the vineyard.</summary>
    public static void Sundial(Pen pen)
    {
        pen.Shadow(0, 0, 50);
        pen.Fill(Shape.Round(6, -34, 0, -16, -60, 16, -60, 34, 0), Linen, 5);
        pen.Fill(Shape.Oval(0, -94, 54, 54), Sand, 7);
        for (int i = 0; i < 7; i++) pen.At(0, -94, 1, () => pen.Mark(Shape.Box(-2.5f, -44, 5, 13, 2), Brick), i * 30 - 90);
        pen.Stroke(Shape.Svg($"M0 -88L24 -74"), Clear(Plum, 0.45f), 9);
        pen.Fill(Shape.Round(3, -20, -84, 6, -126, 8, -84), Straw, 4);
    }
}
