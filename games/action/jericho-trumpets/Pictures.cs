namespace Kelmo.Games.MurosDeJerico;

/// <summary>The wall from close by, what the trumpets do to it, and the plain when it has fallen.</summary>
static class Pictures
{
    /// <summary>From one gap in the battlements to the next; there is one on either side of the middle.</summary>
    public const float Gap = 172;

    public const float GroundHeight = 196;

    const float HalfWidth = 660, WallHeight = 440;

    static readonly SKColor stone = Mix(Mix(Sand, Clay, 0.3f), Lilac, 0.28f);

    /// <summary>Where a stone falls out at each right answer, from the middle of the upper edge; the later, the larger.</summary>
    static readonly (float X, float Y)[] holes = [(-258, 76), (260, 66), (-86, 92), (430, 84), (-434, 70), (88, 62)];

    public static readonly Picture
        /// <summary>The sun stands behind the wall.</summary>
        Morning = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lilac, 0.25f), Mix(Apricot, Milk, 0.55f), Mix(Sun, Milk, 0.5f), Linen);
            land.Rays(640, 250, 760, -170, -10, 11, Milk);
            land.Glow(640, 240, 420, Sun, 0.7f);
            land.Grain();
        }),
        /// <summary>In front of the wall, so that it can sink.</summary>
        Ground = Land.Sized(1280, GroundHeight, land =>
        {
            land.Backdrop(Mix(Sand, Clay, 0.12f), Mix(Sand, Linen, 0.25f));
            land.Stones(Mix(Sand, Clay, 0.3f), (20, 96, 1.3f), (1262, 92, 1.4f), (214, 44, 0.7f), (728, 36, 0.6f), (1068, 46, 0.8f));
            land.Grain();
        }),
        Wall = Pen.Draw(DrawWall),
        Pebble = Pen.Draw(pen => pen.Fill(Shape.Round(3, -9, -6, 4, -9, 10, 2, 2, 9, -8, 6), Mix(stone, Linen, 0.3f), 3)),
        /// <summary>A heap of what was the wall.</summary>
        Rubble = Pen.Draw(pen =>
        {
            pen.Shadow(0, 2, 150);
            foreach (var (x, y, width, turn) in new[] { (-96f, -18f, 84f, -9f), (90f, -20f, 92f, 12f), (-2f, -22f, 88f, 3f), (-48f, -56f, 80f, 14f), (44f, -58f, 74f, -16f), (2f, -90f, 66f, 8f) })
                pen.At(x, y, 1, () => pen.Fill(Shape.Box(-width / 2, -20, width, 40, 9), Mix(stone, Linen, 0.12f + 0.002f * (x + 100)), 6), turn);
        }),
        Puff = Pen.Draw(pen =>
        {
            SKPath cloud = Shape.Fluff(0, 0, 120, 96, 9);
            pen.Mark(cloud, Mix(Sand, Clay, 0.35f));
            pen.Mark(cloud.Move(-7, -10).And(cloud), Mix(Sand, Rose, 0.25f));
            pen.Mark(cloud.Move(-22, -30).And(cloud), Mix(Linen, Sand, 0.3f));
        }),
        /// <summary>Where the wall stood, with a wide view and the sun of noon.</summary>
        Plain = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(980, 130, 52);
            land.Clouds(Milk, (250, 110, 0.8f), (640, 90, 0.6f));
            land.Hill(Mix(Lilac, Sky, 0.35f), 350, 310, 340, 300, 330, 350, 330);
            land.Hill(Mix(Meadow, Sand, 0.45f), 420, 400, 410, 396, 404, 412, 400);
            land.Put(Growth.Palm, Olive, (560, 424, 0.8f), (660, 416, 0.6f), (1010, 418, 0.75f), (1100, 424, 1));
            land.Hill(Mix(Sand, Linen, 0.25f), 476, 470, 480, 474, 476, 470, 478);
            land.Stones(Mix(stone, Linen, 0.2f),
                (40, 500, 2), (130, 512, 1.4f), (470, 500, 1.7f), (560, 516, 2.3f), (650, 502, 1.5f),
                (740, 514, 2), (850, 500, 1.8f), (950, 516, 2.4f), (1060, 502, 1.6f), (1150, 516, 2.2f), (1240, 502, 1.8f));
            land.Grain();
        }),
        /// <summary>The only piece of the wall that stands: a house with a red cord in its window.</summary>
        House = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Shadow(0, 0, 160);
            pen.Piece(() =>
            {
                SKPath ruin = Shape.Svg($"M-186 0V-70L-160 -92V-128L-130 -140V-300H130V-170L150 -150V-104L182 -80V0Z");
                pen.Fill(ruin, stone, 9);
                pen.Fill(Shape.Box(-118, -292, 236, 292, 6), Mix(Linen, Sand, 0.3f), 9);
                pen.Fill(Shape.Box(-136, -316, 272, 34, 9), Mix(Clay, Linen, 0.3f), 6);
                foreach (var (x, y) in new[] { (-172f, -44f), (-160f, -20f), (138f, -60f), (146f, -26f), (-84f, -250f), (60f, -120f), (-96f, -110f) })
                    pen.Mark(Shape.Box(x, y, 30, 15, 6), Clear(Shade(stone), 0.5f));
            });
            pen.Fill(Shape.Svg($"M-76 0V-84C-76 -122 -14 -122 -14 -84V0Z"), Chestnut, 5);
            pen.Fill(Shape.Svg($"M16 -156V-214C16 -246 84 -246 84 -214V-156Z"), Mix(Cocoa, Plum, 0.35f), 0);
            pen.Fill(Shape.Box(6, -160, 88, 16, 6), Clay, 3);
            pen.Fill(Shape.Tube(Shape.Curve(50, -158, 40, -130, 58, -100, 42, -70, 54, -42), 11), Pomegranate, 3);
            pen.Fill(Shape.Oval(54, -36, 11, 14), Pomegranate, 3);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(6, 84, 0.9f, () => Priest(SignedColour.Red).Draw(pen, Pose.Carry));
            pen.At(18, -8, 0.62f, () => Horns.Draw(pen, 0));
            pen.At(-74, -14, 0.62f, () => Horns.Note(2).Draw(pen.Canvas), -10);
            pen.At(-70, 66, 0.5f, () => Horns.Note(4).Draw(pen.Canvas), 8);
        });

    /// <summary>From whole to nearly fallen.</summary>
    public static readonly Picture[] Cracks = [.. Enumerable.Range(0, holes.Length + 1).Select(count => Pen.Draw(pen => DrawHoles(pen, count)))];

    /// <summary>Light breaks out around a stone that has taken a note.</summary>
    public static readonly Picture Bright = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 190, Sun);
        pen.Mark(Shape.Box(-97, -65, 194, 130, 24), Mix(Sun, Milk, 0.6f));
    }, SkiaSharp.SKRect.Create(-190, -190, 380, 380));

    /// <summary>A large stone of the wall, in which a note can stay.</summary>
    public static Picture Stone(SKColor? colour = null, Action<Pen>? sign = null) => Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-91, -59, 182, 118, 18), Clear(Cocoa, 0.35f));
        pen.Fill(Shape.Box(-83, -52, 166, 104, 16), colour ?? Mix(stone, Linen, 0.6f), 8);
        sign?.Invoke(pen);
    });

    /// <summary>All that he wears has the colour of his trumpet: seven men who can be told apart.</summary>
    public static Figure Priest(SignedColour sign)
    {
        SKColor own = sign.Colour;
        return Cast.Priest with { HeadCloth = Mix(own, Milk, 0.68f), Cloth = Mix(own, Milk, 0.55f), HeadTrim = own, Trim = own, Belt = own, Stance = Pose.Carry };
    }

    /// <summary>For somebody who is seen from the chest up.</summary>
    public static Picture HandsOnEars(SKColor skin) => Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 })
            pen.Piece(() =>
            {
                pen.Fill(Shape.Limb(side * 50, -76, side * 68, -96, side * 52, -122, 17, 15), skin, 3);
                pen.Fill(Shape.Oval(side * 49, -126, 13, 16), skin, 3);
            });
    });

    /// <summary>The upper edge is at 0, with battlements above.</summary>
    static void DrawWall(Pen pen)
    {
        pen.Line = 5;
        SKPath wall = Shape.Box(-HalfWidth, 0, 2 * HalfWidth, WallHeight, 0);
        pen.Piece(() =>
        {
            for (int i = -4; i <= 4; i++) pen.Fill(Shape.Box(i * Gap - 27, -46, 54, 70, 8), Mix(stone, Sun, 0.16f), 6);
            pen.Fill(wall, stone, 0);
        });
        var chance = new Random(7);
        for (int row = 0; row < 8; row++)
        {
            float y = 6 + row * 56;
            for (float x = -HalfWidth - row % 2 * 60; x < HalfWidth;)
            {
                float width = 96 + chance.Next(5) * 12;
                SKPath block = Shape.Box(x + 3, y + 3, width - 6, 50, 12);
                pen.Mark(block, Mix(stone, Shade(stone), 0.55f), wall);
                pen.Mark(block.Move(-3, -4).And(block), Mix(stone, Linen, 0.1f + 0.08f * chance.Next(4)), wall);
                x += width;
            }
        }
        DrawRahabsWindow(pen, 594, 78);
        foreach (var (x, size) in new[] { (-610f, 1.5f), (-350f, 1f), (-170f, 1.2f), (178f, 1.1f), (350f, 1.3f), (610f, 1.6f) }) pen.At(x, 410, size, () => Growth.Tuft(pen, Mix(Olive, Sand, 0.25f)));
        pen.Mark(Shape.Box(-HalfWidth, 0, 2 * HalfWidth, 7, 3), Clear(Sun, 0.55f));
    }

    /// <summary>The red cord hangs out already: this house will stand.</summary>
    static void DrawRahabsWindow(Pen pen, float x, float y)
    {
        pen.Mark(Shape.Svg($"M-36 42V-14C-36 -56 36 -56 36 -14V42Z").Move(x, y), Mix(stone, Linen, 0.55f));
        pen.Mark(Shape.Svg($"M-26 36V-12C-26 -44 26 -44 26 -12V36Z").Move(x, y), Mix(Cocoa, Plum, 0.4f));
        pen.Mark(Shape.Box(x - 42, y + 34, 84, 13, 5), Mix(stone, Linen, 0.65f));
        pen.Stroke(Shape.Curve(x + 4, y + 36, x - 6, y + 62, x + 10, y + 88, x - 2, y + 116), Pomegranate, 9);
    }

    /// <summary>The morning sun shoots through them, in thin rays that spread to all sides.</summary>
    static void DrawHoles(Pen pen, int count)
    {
        pen.Inside(Shape.Box(-HalfWidth, 8, 2 * HalfWidth, WallHeight, 0), () =>
        {
            for (int i = 0; i < count; i++)
                for (int ray = 0; ray < 9; ray++)
                    pen.At(holes[i].X, holes[i].Y, 1, () => pen.Gradient(Shape.Svg($"M-5 30H5L17 128H-17Z"), 40, 128, Clear(Sun, 0.6f), Clear(Sun, 0)), ray * 40 + i * 13);
        });
        for (int i = 0; i < count; i++) pen.At(holes[i].X, holes[i].Y, 0.95f + 0.08f * i, () => DrawHole(pen), flip: i % 2 == 1);
    }

    static void DrawHole(Pen pen)
    {
        SKColor dark = Mix(Cocoa, stone, 0.25f);
        foreach (float[] crack in new float[][]
        {
            [-40, -14, -66, -30, -78, -58], [36, -20, 56, -44, 50, -66], [44, 14, 74, 22, 88, 52], [-24, 28, -40, 52, -30, 84],
            [-66, -30, -92, -26], [74, 22, 100, 12], [-40, 52, -62, 64],
        })
        {
            SKPath line = Shape.Svg($"M{crack[0]} {crack[1]}L{crack[2]} {crack[3]}");
            if (crack.Length > 4) line = Shape.Svg($"M{crack[0]} {crack[1]}L{crack[2]} {crack[3]}L{crack[4]} {crack[5]}");
            pen.Stroke(line, dark, 6);
            pen.Stroke(line, Mix(Sun, Milk, 0.4f), 2.2f);
        }
        SKPath hole = Shape.Round(5, -46, -10, -26, -32, 6, -24, 36, -34, 48, -4, 38, 24, 8, 22, -16, 36, -38, 22);
        pen.Fill(hole, Mix(stone, Cocoa, 0.45f), 0);
        SKPath far = hole.Move(6, 8).And(hole);                       // the wall is thick: one sees its inside at the upper left
        pen.Gradient(far, -30, 40, Mix(Sun, Milk, 0.25f), Mix(Sun, Milk, 0.7f));         // the morning shines through
        pen.Mark(Shape.Blob(-34, 40, -14, 18, 10, 26, 30, 14, 56, 40), Mix(Meadow, Mint, 0.3f), far);                // the land behind it
    }
}
