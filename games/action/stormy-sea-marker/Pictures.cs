/*
 * Draws the pictures of this sea: water, moon and moonlight, frightened waves, and small signs
 * such as the footprint and the icon. They are static fields, built once and shared by the
 * screens, which place, scale and fade them. Those that vary come from DrawSea, DrawMoonlight and
 * Fright, which take a moon, a layer, or a colour and side. In the drawings y grows downwards and
 * later calls cover earlier ones, so the order of calls matters.
 */
namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>What only this sea has.</summary>
static class Pictures
{
    /// <summary>
    /// Static fields get their values in the order they are written, so these two must stay above
    /// GameIcon and Moonlight, which use them. A drawing made before they are set would find the
    /// default colour, which is transparent.
    /// </summary>
    static readonly SKColor black = Mix(Night, Cocoa, 0.6f), moonlight = Mix(Silver, Milk, 0.5f);

    public static readonly Picture
        /// <summary>Dusk over the waves. Where the moon itself is the child's tool, the sky has none.</summary>
        Sea = DrawSea(hasMoon: true), SeaOfPlay = DrawSea(hasMoon: false),
        Bolt = Pen.Draw(pen =>
        {
            SKPath bolt = Shape.Round(3, -18, -150, 22, -150, 6, -66, 38, -70, -2, 20, 22, 16, -34, 128, -18, 40, -42, 44, -14, -36, -42, -32);
            // The broad pale line goes first: the bolt then covers its inner half, and about 8
            // units of glow remain outside.
            pen.Stroke(bolt, Clear(Milk, 0.3f), 16);
            pen.Mark(bolt, Milk);
        }),
        /// <summary>Close in front of somebody who sinks, in small pictures.</summary>
        Wave = Pen.Draw(pen =>
        {
            SKPath water = Shape.Blob(-420, 160, -420, 6, -330, 14, -240, 0, -150, 14, -60, 0, 30, 14, 120, 0, 210, 14, 300, 0, 420, 12, 420, 160);
            pen.Mark(water, Mix(Night, Denim, 0.4f));
            pen.Stroke(water, Clear(Silver, 0.7f), 4);
        }),
        /// <summary>The moon and its light, which falls on whoever stands below it; the water is at 0.</summary>
        Marker = Pen.Draw(pen =>
        {
            SKPath ray = Shape.Svg($"M-40 -306H40L124 6Q0 34 -124 6Z");
            // The gradient ends at 20 because the ray does: its lower edge runs from 6 to 6 with
            // the control point at 34, so its middle reaches only 6 / 4 + 34 / 2 + 6 / 4 = 20.
            pen.Gradient(ray, -306, 20, Clear(Sun, 0.65f), Clear(Mix(Sun, Milk, 0.5f), 0.55f));
            pen.Mark(Shape.Oval(0, 8, 132, 26), Clear(Mix(Sun, Milk, 0.4f), 0.8f));
            pen.Mark(Shape.Oval(0, -314, 78, 78), Clear(Milk, 0.2f));
            pen.Fill(Shape.Oval(0, -314, 54, 54), Mix(Linen, Milk, 0.5f), 7);
            foreach (var (x, y, size) in new[] { (18f, -332f, 10f), (-16, -300, 13), (20, -292, 7) }) pen.Mark(Shape.Oval(x, y, size, size), Clear(Straw, 0.5f));
        }),
        /// <summary>Its light on whoever stands there.</summary>
        Shine = Pen.Draw(pen => pen.Gradient(Shape.Svg($"M-26 -258H26L92 10Q0 30 -92 10Z"), -258, 20, Clear(Milk, 0.1f), Clear(Mix(Sun, Milk, 0.6f), 0.6f))),
        /// <summary>A footprint in the moonlight, for each step on the way to Jesus.</summary>
        Step = Pen.Draw(pen =>
        {
            pen.Line = 4;
            pen.Fill(Shape.Oval(0, 0, 29, 29), Mix(Silver, Sky, 0.3f), 6);
            pen.At(-1, 3, 0.9f, () =>
            {
                pen.Mark(Shape.Blob(-8, -8, 0, -11, 8, -8, 8, 2, 5, 12, 0, 18, -6, 14, -5, 4), Night);
                foreach (var (x, y, size) in new[] { (-11f, -16f, 3.2f), (-4, -19.5f, 3.4f), (3, -19.5f, 3.6f), (10.5f, -16, 4.4f) }) pen.Mark(Shape.Oval(x, y, size, size), Night);
            }, 12);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, black, Mix(Night, Heather, 0.6f));
            pen.Inside(window, () =>
            {
                pen.Mark(Shape.Oval(0, -30, 76, 76), Clear(Milk, 0.25f));
                pen.Mark(Shape.Oval(0, -30, 62, 62), Mix(Linen, Milk, 0.5f));
                pen.At(0, 84, 0.86f, () => Cast.Jesus.Draw(pen, Pose.Welcome, shadow: false));
                // Both waves come after Jesus, who is placed at 84, and cover him from below. They
                // reach far beyond the window, so the second can shift by 46 without a gap: its
                // left end moves from -220 to -174, still outside -100.
                foreach (var (x, y, colour) in new[] { (0f, 0f, Mix(Night, Denim, 0.5f)), (46, 24, Denim) })
                {
                    SKPath wave = Shape.Blob(-220, 170, -220, 54, -150, 40, -92, 58, -34, 40, 24, 58, 82, 40, 160, 58, 160, 170).Move(x, y);
                    pen.Mark(wave, colour);
                    pen.Stroke(wave, Clear(Silver, 0.8f), 5);
                }
            });
            pen.Stroke(window, Cocoa, 6);
        }, SkiaSharp.SKRect.Create(-104, -104, 208, 208));

    /// <summary>The moon's way on each layer of the water, the farthest first: broader the nearer it comes.</summary>
    public static readonly Picture[] Moonlight = [.. Enumerable.Range(0, Water.Layers).Select(DrawMoonlight)];

    /// <summary>High waves that are afraid of themselves.</summary>
    public static readonly Picture[] Frights = [Fright(Denim, 1), Fright(Lake, -1), Fright(Mix(Plum, Denim, 0.5f), 1), Fright(Mix(Lake, Night, 0.3f), -1)];

    /// <summary>Drops that fly around those who are glad.</summary>
    public static readonly Picture Spray = Pen.Draw(pen =>
    {
        foreach (var (x, y, size, turn) in new[] { (-470f, 60f, 30f, 40f), (-380, 190, 22, 30), (-250, 250, 30, 12), (-90, 286, 18, 4),
            (150, -230, 26, 150), (300, -190, 34, 120), (430, -60, 24, 100), (520, -210, 18, 120) })
            pen.At(x, y, 1, () => pen.Fill(Shape.Drop(0, 0, size), Mix(Sky, Milk, 0.35f), 5), turn);
    });

    /// <summary>Round Jesus as long as the moon shines on him; the water is at 0.</summary>
    public static readonly Picture Rings = Pen.Draw(pen =>
    {
        // These are full discs, the largest first, so their strengths build up inwards: 0.28 at
        // the rim, 1 - 0.72 * 0.6 = 0.57 in the next ring, and 1 - 0.72 * 0.6 * 0.4 = 0.83 in the
        // middle.
        foreach (var (size, strength) in new[] { (136f, 0.28f), (108, 0.4f), (82, 0.6f) }) pen.Mark(Shape.Oval(0, -120, size, size), Clear(Mix(Sun, Milk, 0.2f), strength));
    });

    /// <summary>Round him it is light.</summary>
    public static readonly Picture Halo = Pen.Draw(pen => pen.Glow(0, 0, 330, Mix(Sun, Milk, 0.5f)), SkiaSharp.SKRect.Create(-330, -330, 660, 660));

    /// <summary>The sign of the button: press when it looks like this.</summary>
    public static void DrawMoment(Pen pen)
    {
        pen.Mark(Shape.Svg($"M-8 -29H8L34 32Q0 43 -34 32Z"), Clear(Mix(Sun, Milk, 0.4f), 0.9f));
        pen.Fill(Shape.Oval(0, -29, 10.5f, 10.5f), Mix(Linen, Milk, 0.5f), 2.5f);
        pen.At(0, 11, 0.5f, () => Cast.Jesus.DrawPortrait(pen));
    }

    static Picture DrawSea(bool hasMoon) => Land.Wide(land =>
    {
        land.Sky(Mix(Night, Denim, 0.45f), Mix(Denim, Lilac, 0.3f), Mix(Lilac, Denim, 0.25f), Mix(Lilac, Rose, 0.6f));
        land.Stars(22, 220, pattern: 9);
        if (hasMoon) land.Moon(905, 236, 66);
        land.Clouds(Mix(Lilac, Denim, 0.35f), (560, 300, 1.1f), (1190, 286, 1.3f), (80, 250, 1.3f), (730, 190, 0.6f));
        land.Hill(Mix(Denim, Cypress, 0.45f), 360, 344, 366, 384, 392, 398, 392, 376, 350);
        land.Put(pen => Buildings.House(pen, Mix(Sand, Lilac, 0.5f), Mix(Clay, Lilac, 0.4f), lit: true), (1130, 376, 0.5f), (1196, 366, 0.6f));
        // The water follows the hill and the houses because it covers their foot; the hill's line
        // comes down to 398, just above the surface at 400.
        land.Water(400, Mix(Sky, Denim, 0.5f), Mix(Denim, Lake, 0.5f), Mix(Night, Denim, 0.5f));
        land.Grain(0.7f);
    });

    static Picture DrawMoonlight(int layer) => Pen.Draw(pen =>
    {
        float width = 90 + 46 * layer;
        // The division drops the remainder: layers 0 and 1 get 5 patches, 2 and 3 get 4, 4 and 5
        // get 3.
        for (int i = 0; i < 5 - layer / 2; i++)
        {
            // A remainder scatters the patches instead of chance, so they lie the same in each
            // run. For layer 1 and i = 2, (74 + 23) % 50 = 47 gives side 0.44 and wide 136 * 0.8 =
            // 108.8; x is then 17.6 and y is -24.
            float side = (i * 37 + layer * 23) % 50 / 50f - 0.5f, wide = width * (1 - 0.1f * i);
            float x = side * 40, y = -i * (8 + 4 * layer);
            pen.Mark(Shape.Blob(x - wide / 2, y - 7, x, y - 11 - layer, x + wide / 2, y - 6, side * 46, y - 3), Clear(moonlight, 0.75f - 0.08f * i));
        }
    });

    /// <param name="side">Where its crest falls over: 1 is to the right.</param>
    static Picture Fright(SKColor colour, int side) => Pen.Draw(pen => pen.At(0, -26, 1.15f, () => pen.Piece(() =>
    {
        // After the scale and shift above, the base at 60 lies at 60 * 1.15 - 26 = 43, below the
        // picture's zero line.
        SKPath body = Shape.Svg($"M-128 60C-104 10 -104 -60 -84 -110C-62 -170 20 -190 60 -150C90 -120 92 -86 76 -66C60 -92 34 -84 36 -44C38 -4 78 20 128 60Z");
        pen.Fill(body, colour, 12);
        foreach (float x in new[] { -84f, -62 }) pen.Stroke(Shape.Curve(x, 40, x + 8, -10, x + 16, -60), Clear(Milk, 0.35f), 7, body);
        // The balls of foam are joined into one path, so that the outline runs round the whole
        // crest and not between them.
        SKPath crest = Shape.Fluff(-66, -128, 34, 30, 7).Plus(Shape.Fluff(-22, -166, 42, 32, 8)).Plus(Shape.Fluff(36, -164, 42, 32, 8))
            .Plus(Shape.Fluff(76, -126, 32, 32, 7)).Plus(Shape.Fluff(82, -86, 22, 22, 6));
        pen.Fill(crest, Mix(Sky, Milk, 0.8f), 8);
        foreach (int eye in new[] { -1, 1 })
        {
            float x = -24 + eye * 25;
            pen.Mark(Shape.Oval(x, -72, 10, 13), Cocoa);
            pen.Mark(Shape.Oval(x + 3, -77, 3.6f, 4.4f), Milk);
            // The sign of eye mirrors the brows: outer ends at -99, inner ends at -93.
            pen.Stroke(Shape.Curve(x - 12, -96 + eye * 3, x, -101, x + 12, -96 - eye * 3), Cocoa, 5);
            pen.Mark(Shape.Oval(-24 + eye * 40, -50, 11, 7), Clear(Rose, 0.75f));
        }
        pen.Mark(Shape.Oval(-24, -34, 11, 14), Cocoa);
    }), flip: side < 0));
}
