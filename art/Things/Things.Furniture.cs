namespace Art;

public static partial class Things
{
    /// <summary>The crib in the stable, full of hay.</summary>
    public static void Manger(Pen pen) => Manger(pen, null);

    /// <param name="inside">Draws who lies on the hay, around (0, -80).</param>
    public static void Manger(Pen pen, Action? inside)
    {
        pen.Shadow(0, 0, 82);
        foreach (int side in new[] { -1, 1 }) Rod(pen, $"M{side * 58} -4L{side * -30} -60", Chestnut, 12);
        pen.Fill(Shape.Fluff(0, -72, 72, 17, 12), Sun, 5);
        inside?.Invoke();
        pen.Piece(() => Planks(pen, Shape.Round(6, -84, -72, 84, -72, 64, -26, -64, -26), Clay, -50));
    }

    /// <summary>The child in the manger.</summary>
    public static void ChildInManger(Pen pen) => Manger(pen, () =>
    {
        pen.Mark(Shape.Oval(-22, -92, 44, 40), Glow(0.6f));
        pen.Fill(Shape.Blob(-16, -70, -12, -92, 20, -98, 52, -86, 58, -68), Milk, 6);
        pen.Fill(Shape.Oval(-24, -90, 21, 20), Honey, 5);
        pen.Cheek(-34, -84, 4.5f);
        pen.Cheek(-14, -84, 4.5f);
        pen.Eyes(-24, -91, 8, 4, Temper.Asleep, false);
        pen.Mouth(-24, -82, 9, Temper.Happy, 3.4f);
    });

    public static void Table(Pen pen)
    {
        pen.Shadow(0, 0, 100);
        foreach (float x in new[] { -78f, 64f }) pen.Fill(Shape.Box(x, -66, 14, 66, 5), Chestnut, 3);
        pen.Piece(() => Planks(pen, Shape.Box(-104, -82, 208, 22, 8), Clay));
    }

    /// <summary>A long table with a white cloth, set for a feast.</summary>
    public static void FeastTable(Pen pen)
    {
        pen.Shadow(0, 0, 170);
        pen.At(-112, -84, 0.62f, () => Goblet(pen));
        pen.At(-58, -84, 0.8f, () => Loaf(pen));
        pen.At(6, -84, 0.56f, () => Cake(pen));
        pen.At(66, -84, 0.62f, () => Fruit(pen, Apricot));
        pen.At(114, -84, 0.62f, () => Goblet(pen));
        pen.Piece(() =>
        {
            SKPath cloth = Shape.Svg($"M-160 -88H160L166 -6Q145 8 124 -6Q104 8 83 -6Q62 8 41 -6Q20 8 0 -6Q-20 8 -41 -6Q-62 8 -83 -6Q-104 8 -124 -6Q-145 8 -166 -6Z");
            pen.Fill(cloth, Milk, 8);
            pen.Stroke(Shape.Curve(-170, -26, 170, -26), Coral, 8, cloth);
        });
    }

    public static void Chair(Pen pen)
    {
        pen.Shadow(0, 0, 40);
        pen.Fill(Shape.Box(-34, -124, 14, 122, 6), Clay, 3);
        pen.Fill(Shape.Box(24, -52, 12, 52, 5), Clay, 3);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Box(-38, -128, 22, 52, 8), Straw, 4);
            pen.Fill(Shape.Box(-40, -62, 82, 17, 7), Straw, 4);
        });
    }

    public static void Throne(Pen pen)
    {
        pen.Shadow(0, 0, 76);
        pen.Piece(() =>
        {
            SKPath back = Shape.Svg($"M-50 -40V-150Q-50 -186 0 -198Q50 -186 50 -150V-40Z");
            pen.Fill(back, Sun, 8);
            pen.Inlay(Shape.Svg($"M-34 -40V-144Q-34 -168 0 -176Q34 -168 34 -144V-40Z"), Pomegranate, back, 6);
        });
        pen.Fill(Shape.Star(0, -204, 20), Sun, 3);
        pen.Fill(Shape.Box(-56, -78, 112, 26, 10), Pomegranate, 5);
        pen.Fill(Shape.Box(-60, -56, 120, 56, 7), Sun, 7);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Fill(Shape.Box(side * 62 - 12, -104, 24, 104, 8), Sun, 5);
            pen.At(side * 62, -110, 0.42f, () => Animals.Lion.DrawHead(pen));
        }
    }

    public static void Bed(Pen pen)
    {
        pen.Shadow(0, 0, 124);
        foreach (float x in new[] { -116f, 102f }) pen.Fill(Shape.Box(x, x < 0 ? -92 : -64, 15, x < 0 ? 92 : 64, 6), Chestnut, 3);
        pen.Fill(Shape.Box(-106, -44, 212, 24, 6), Clay, 4);
        pen.Fill(Shape.Box(-100, -70, 58, 30, 13), Milk, 5);
        pen.Piece(() =>
        {
            SKPath blanket = Shape.Svg($"M-52 -64Q20 -76 104 -62V-24Q20 -16 -52 -24Z");
            pen.Fill(blanket, Denim, 7);
            foreach (float x in new[] { -26f, 14f, 54f }) pen.Stroke(Shape.Curve(x, -80, x + 4, -10), Sky, 8, blanket);
        });
    }

    /// <summary>A sleeping mat, as the man had whom four friends carried.</summary>
    public static void Mat(Pen pen) => pen.Piece(() =>
    {
        SKPath mat = Shape.Round(6, -104, -4, -76, -38, 104, -38, 84, -4);
        pen.Fill(mat, Straw, 5);
        foreach (float x in new[] { -70f, -34f, 2f, 38f, 74f }) pen.Stroke(Shape.Curve(x - 8, 0, x + 14, -42), x % 4 == 2 ? Coral : Clay, 7, mat);
        pen.Fill(Shape.Tube(Shape.Curve(80, -2, 106, -38), 15), Sand, 4);
    });

    public static void Ladder(Pen pen) => pen.Piece(() =>
    {
        for (int i = 0; i < 6; i++) pen.Fill(Shape.Box(-24, -24 - i * 31, 48, 9, 3), Straw, 2);
        foreach (float x in new[] { -30f, 20f }) pen.Fill(Shape.Box(x, -200, 11, 200, 5), Clay, 3);
    });

    public static void Cart(Pen pen)
    {
        pen.Shadow(0, 0, 100);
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

    public static void Wheel(Pen pen) => pen.At(0, -40, 1, () => pen.Piece(() =>
    {
        pen.Fill(Shape.Tube(Shape.Svg($"M-34 0H34M0 -34V34M-24 -24L24 24M-24 24L24 -24"), 6), Straw, 1.5f);
        pen.Fill(Shape.Tube(Shape.Oval(0, 0, 34, 34), 11), Clay, 3);
        pen.Fill(Shape.Oval(0, 0, 10, 10), Sun, 3);
    }));

    public static void Rope(Pen pen) => pen.Piece(() =>
    {
        foreach (var (y, w) in new[] { (-10f, 46f), (-24f, 43f), (-38f, 39f) }) pen.Fill(Shape.Tube(Shape.Oval(0, y, w, 12), 12), y == -24 ? Sand : Straw, 3);
        pen.Fill(Shape.Tube(Shape.Svg($"M40 -8Q64 -2 76 -12"), 11), Straw, 3);
    });

    public static void Cushion(Pen pen, SKColor colour)
    {
        pen.Piece(() =>
        {
            SKPath cushion = Shape.Svg($"M-50 -46Q0 -58 50 -46Q58 -24 50 0Q0 10 -50 0Q-58 -24 -50 -46Z");
            pen.Fill(cushion, colour, 8);
            pen.Stroke(Shape.Curve(-60, -22, 60, -22), Light(colour), 9, cushion);
        });
        foreach (var (x, y) in new[] { (-52f, -48f), (52f, -48f), (-52f, 2f), (52f, 2f) }) pen.Fill(Shape.Oval(x, y, 6.5f, 6.5f), Sun, 2);
    }

    public static void Blanket(Pen pen, SKColor colour) => pen.Piece(() =>
    {
        for (int i = 0; i < 3; i++)
        {
            SKPath fold = Shape.Box(-48, -20 - i * 17, 96, 20, 9);
            pen.Fill(fold, i == 1 ? Light(colour) : colour, 4);
        }
    });

    /// <summary>A pair of scales on a foot.</summary>
    public static void Balance(Pen pen)
    {
        pen.Shadow(0, 0, 44);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M0 -8V-130M-66 -118Q0 -142 66 -118"), 9), Straw, 2.5f);
            pen.Fill(Shape.Svg($"M-38 0Q0 -30 38 0Z"), Straw, 4);
        });
        foreach (int side in new[] { -1, 1 })
        {
            pen.Stroke(Shape.Svg($"M{side * 66} -118L{side * 66 - 28} -58M{side * 66} -118L{side * 66 + 28} -58"), Cocoa, 3.6f);
            pen.Fill(Shape.Svg($"M{side * 66 - 34} -60H{side * 66 + 34}Q{side * 66 + 22} -34 {side * 66} -34Q{side * 66 - 22} -34 {side * 66 - 34} -60Z"), Sun, 5);
        }
    }
}
