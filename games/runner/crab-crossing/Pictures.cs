namespace Kelmo.Games.RiverCrossing;

/// <summary>The riverbed in its layers, and what only this game has in it. What stands on the sand has its foot at 0.</summary>
static class Pictures
{
    const float Wide = 2048;

    /// <summary>Of a hole in the sand: what sits in it is seen inside it and above.</summary>
    public static readonly SKPath Opening = Shape.Oval(0, -2, 98, 24);

    static readonly SKColor water = Mix(Lake, Pal.Sky, 0.5f), deep = Mix(Lake, Denim, 0.25f), bright = Mix(Pal.Sky, Mint, 0.45f), sand = Mix(Pal.Sand, Sun, 0.12f), wet = Mix(Pal.Sand, Clay, 0.5f);

    public static readonly Animal Pincher = Animals.Crab with { Temper = Temper.Angry };

    public static readonly Picture
        Sky = Land.Wide(land =>
        {
            land.Sky(Mix(Pal.Sky, Milk, 0.3f), Mix(Pal.Sky, Milk, 0.7f), Milk);
            land.Sun(980, 60, 46, Milk);
            land.Grain();
        }),
        Wall = Land.Strip(DrawWall, Wide),
        /// <summary>Before the fish: they swim inside the water.</summary>
        Tint = Pen.Draw(pen => pen.Mark(Shape.Box(-1100, -260, 2200, 390, 0), Clear(water, 0.16f))),
        /// <summary>Streaks of light, bubbles, and the foam where the wall curls over.</summary>
        Film = Land.Strip(DrawFilm, Wide),
        Sand = Land.Strip(DrawSand, Wide),
        Light = Land.Strip(DrawLight, Wide),
        NearWater = Land.Strip(DrawNearWater, Wide),
        /// <summary>The way out, far ahead.</summary>
        Gap = Pen.Draw(pen => pen.At(0, 0, 1, () => pen.Gradient(Shape.Box(-360, -340, 720, 340, 0), -340, 0, Glow(0), Glow(0.25f), Glow(0.95f)), -90)),
        /// <summary>A little crater in the sand, with what was thrown out around it.</summary>
        Hole = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 2, 140, 38), Mix(sand, wet, 0.7f));
            pen.Mark(Shape.Oval(0, -4, 126, 32), Mix(sand, Milk, 0.45f));
            pen.Fill(Opening, Mix(Chestnut, Cocoa, 0.35f), 0);
            pen.Mark(Shape.Oval(0, 8, 84, 16), Mix(Chestnut, Cocoa, 0.8f), Opening);
        }),
        /// <summary>The hole's edge towards us, which hides what sits in it.</summary>
        Rim = Pen.Draw(pen =>
        {
            SKPath edge = Shape.Svg($"M-98 0C-84 15 -46 22 0 22S84 15 98 0L134 2C122 35 64 43 0 43S-122 35 -134 2Z");
            pen.Gradient(edge, 4, 43, Mix(sand, Milk, 0.4f), Mix(sand, wet, 0.4f));
            foreach (var (x, y, size) in new[] { (-70f, 30f, 7f), (-22, 35, 5), (40, 33, 8), (142, 18, 6), (-148, 14, 5) })
                pen.Mark(Shape.Oval(x, y, size, size * 0.6f), Mix(wet, sand, 0.3f));
        }),
        /// <summary>Lies on a hole: now one can walk over it.</summary>
        Stone = Pen.Draw(pen =>
        {
            SKColor stone = Mix(Lilac, Linen, 0.45f);
            pen.Fill(Shape.Svg($"M-128 -8C-128 30 -70 42 0 42S128 30 128 -8Z"), Mix(stone, Shade(stone), 0.9f), 6);
            pen.Fill(Shape.Oval(0, -6, 128, 32), stone, 6);
            pen.Mark(Shape.Oval(-46, -14, 40, 8), Light(stone));
            pen.At(52, -6, 0.3f, () => Animals.Starfish.Draw(pen));
        }),
        Crumb = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 9, 7), Mix(wet, sand, 0.5f))),
        Jet = Pen.Draw(DrawJet),
        Urchin = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Star(0, -56, 66, 0.62f, 15, 0.06f), Plum, 9);
            pen.Fill(Shape.Oval(0, -54, 42, 40), Mix(Plum, Lilac, 0.45f), 7);
            foreach (int side in new[] { -1, 1 })
            {
                pen.Mark(Shape.Oval(side * 16, -64, 12, 12), Milk);
                pen.Mark(Shape.Oval(side * 13, -62, 6, 7), Cocoa);
                pen.Stroke(Shape.Svg($"M{side * 30} -82L{side * 6} -72"), Cocoa, 5);
            }
            pen.Stroke(Shape.Curve(-14, -36, 0, -42, 14, -36), Cocoa, 5);
        }),
        /// <summary>On two long poles, on the shoulders of those who stand at its ends.</summary>
        CarriedArk = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-190, -92, 380, 13, 6), Clay, 4);
            pen.Inside(Shape.Box(-200, -260, 400, 196, 0), () => pen.At(0, -62, 1.05f, () => Things.GoldenArk(pen)));      // without its shadow
        }),
        FarBank = Pen.Draw(DrawFarBank),
        /// <summary>One of a pair.</summary>
        Sandal = Pen.Draw(pen => pen.Inside(Shape.Box(-26, -100, 70, 110, 0), () => pen.At(-26, 0, 1, () => Things.Sandals(pen)))),
        GameIcon = Pen.Draw(pen =>
        {
            SKPath window = Shape.Oval(0, 0, 100, 100);
            pen.Gradient(window, -100, 60, bright, water, deep);
            pen.Inside(window, () =>
            {
                pen.At(46, -52, 0.5f, () => Animals.OrangeFish.Draw(pen));
                pen.Mark(Shape.Oval(0, 104, 160, 62), sand);
                pen.At(0, 76, 1.08f, () => Pincher.Draw(pen));
            });
            pen.Stroke(window, Cocoa, 6);
        });

    /// <summary>How far a wavy edge rises at x: equally far at both ends of a strip, which goes on into the next one.</summary>
    static float Waves(float x, float high) => high * (MathF.Sin(x * MathF.Tau * 7 / Wide) + 0.5f * MathF.Sin(x * MathF.Tau * 17 / Wide + 1));

    static SKPath Below(float top, float high, float bottom) => Shape.Build(b =>
    {
        b.MoveTo(-20, bottom);
        for (float x = -20; x <= Wide + 20; x += 16) b.LineTo(x, top + Waves(x, high));
        b.LineTo(Wide + 20, bottom);
        b.Close();
    });

    /// <summary>All who live in it swim low: the fish that comes along has the upper half for itself.</summary>
    static void DrawWall(Land land)
    {
        const float Top = 92, Foot = 500;
        land.Pen.Gradient(Below(Top, 8, Foot), Top, Foot, bright, water, water, deep);
        for (int i = 0; i < 9; i++)
            land.Put((pen, tone) => pen.Gradient(Shape.Svg($"M-26 0H34L110 380H-60Z"), 0, 380, Clear(Milk, 0.24f), Clear(Milk, 0)), Milk,
                (i * Wide / 9 + 60 * (i % 3), Top + 6, 0.7f + 0.2f * (i % 3)));
        land.Put(Growth.Reef, Mix(Mix(Coral, Lilac, 0.4f), water, 0.35f), (380, Foot, 1.1f), (1290, Foot, 1.3f));
        land.Put(Growth.Reef, Mix(Lilac, water, 0.35f), (860, Foot, 1.3f), (1840, Foot, 1));
        land.Put(Growth.Seaweed, Mix(Meadow, water, 0.3f), (90, Foot, 1.7f), (160, Foot, 1.2f), (640, Foot, 1.5f), (1080, Foot, 1.9f), (1150, Foot, 1.3f), (1560, Foot, 1.6f), (1950, Foot, 1.3f));
        land.Put(pen => Animals.GreatFish.Draw(pen), (300, 376, 0.74f));
        land.Put(pen => Animals.Octopus.Draw(pen), (1480, 380, 0.95f));
        foreach (var (x, y) in new[] { (760f, 334f), (840, 366), (790, 402), (900, 330), (1700, 340), (1770, 380), (1830, 334) })
            land.Put(pen => Animals.YellowFish.Draw(pen), (x, y, 0.5f));
        land.Grain(0.6f);
    }

    static void DrawFilm(Land land)
    {
        const float Top = 100, Foot = 486;
        var chance = new Random(5);
        for (int i = 0; i < 26; i++)
        {
            float length = 50 + 110 * chance.NextSingle(), lean = 14 * chance.NextSingle();
            land.Put(pen => pen.Stroke(Shape.Curve(0, 0, lean, length / 2, -lean * 0.4f, length), Clear(Milk, 0.22f), 8),
                (Wide * (i + chance.NextSingle()) / 26, Top + 20 + chance.NextSingle() * (Foot - Top - length - 40), 1));
        }
        for (int i = 0; i < 18; i++)
            land.Put(pen => pen.Stroke(Shape.Oval(0, 0, 9, 9), Clear(Milk, 0.5f), 3),
                (Wide * chance.NextSingle(), Top + 40 + 320 * chance.NextSingle(), 0.6f + chance.NextSingle()));
        for (float x = 0; x < Wide; x += 64)
        {
            float y = Top - 8 + Waves(x, 8), size = 0.85f + 0.3f * ((int)(x / 64) % 3) / 2;
            land.Put(pen =>
            {
                pen.Mark(Shape.Oval(0, 9, 46, 22), Mix(bright, Milk, 0.45f));
                pen.Mark(Shape.Oval(-4, 0, 40, 16), Milk);
            }, (x, y, size));
        }
    }

    static void DrawSand(Land land)
    {
        land.Pen.Mark(Shape.Box(-20, 470, Wide + 40, 40, 0), Mix(Milk, bright, 0.5f));
        land.Hill(sand, 482, 476, 486, 478, 488, 480);
        land.Put((pen, tone) => pen.Mark(Shape.Oval(0, 0, 120, 12), tone), Clear(water, 0.35f), (220, 520, 1), (980, 690, 1.3f), (1420, 524, 1.2f), (1880, 680, 1));
        land.Stones(Mix(Mushroom, sand, 0.3f), (130, 540, 1.5f), (420, 680, 2), (700, 528, 1.3f), (905, 650, 1.6f), (1240, 545, 1.5f), (1560, 690, 1.9f), (1760, 536, 1.2f));
        land.Put(pen => Things.Shell(pen), (560, 540, 0.42f), (1330, 552, 0.45f));
        land.Put(pen => Animals.Starfish.Draw(pen), (1130, 560, 0.36f), (60, 572, 0.34f));
        land.Put(Growth.Seaweed, Mix(Olive, sand, 0.2f), (800, 520, 0.5f), (1660, 526, 0.55f));
        land.Grain();
    }

    /// <summary>Sunlight that came through the water: a net of green light on the sand.</summary>
    static void DrawLight(Land land)
    {
        var chance = new Random(11);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 16; i++)
            {
                float size = 0.55f + row * 0.16f;
                land.Put((pen, tone) => pen.Stroke(Shape.Curve(-64, 0, -30, -13, 0, -3, 34, -14, 64, 0, 30, 13, -4, 6, -36, 12, -64, 0), tone, 5),
                    Clear(Mix(Mint, Milk, 0.35f), 0.5f), ((i + 0.5f * (row % 2)) * Wide / 16 + 20 * chance.NextSingle(), 512 + row * 42 + 10 * chance.NextSingle(), size));
            }
    }

    /// <summary>The foot of the wall on our side, so near that it glides past fast.</summary>
    static void DrawNearWater(Land land)
    {
        const float Top = 662;
        land.Pen.Mark(Below(Top - 7, 11, 740), Clear(Milk, 0.9f));
        land.Pen.Gradient(Below(Top + 2, 11, 740), Top, 730, Mix(bright, water, 0.45f), water);
        for (float x = 0; x < Wide; x += 128) land.Put(pen => pen.Mark(Shape.Oval(0, 0, 30, 4), Clear(Milk, 0.5f)), (x + 40, Top + 26 + x % 3 * 7, 1));
        land.Put(pen => Animals.BlueFish.Draw(pen), (420, 712, 0.7f), (1500, 708, 0.8f));
        land.Put(Growth.Seaweed, deep, (900, 740, 1.1f), (960, 740, 0.8f), (1880, 740, 1));
    }

    /// <summary>Shoots up in the middle; its drops fall down again on both sides.</summary>
    static void DrawJet(Pen pen)
    {
        SKColor light = Mix(bright, Milk, 0.5f), blue = Mix(Lake, Pal.Sky, 0.6f);
        pen.Fill(Shape.Svg($"M-44 20C-32 -40 -36 -110 -46 -158L-28 -146L-22 -190L-6 -168L4 -214L14 -170L28 -188L30 -146L48 -156C36 -110 32 -40 44 20Z"), blue, 8);
        foreach (float x in new[] { -20f, 0, 20 }) pen.Stroke(Shape.Curve(x * 1.1f, 6, x * 0.8f, -70, x * 1.1f, -142), Clear(Milk, 0.8f), 8);
        foreach (int side in new[] { -1, 1 })
            foreach (var (x, y, size) in new[] { (62f, -182f, 15f), (92, -156, 14), (112, -118, 13), (124, -74, 11), (70, -128, 12), (84, -88, 11), (90, -46, 9), (34, -216, 11) })
                pen.Fill(Shape.Drop(side * x, y + side * 5, size), light, 3);
    }

    /// <summary>A green slope, which goes on to the right as far as one sees.</summary>
    static void DrawFarBank(Pen pen)
    {
        SKPath earth = Shape.Svg($"M-170 150C-130 60 -100 26 -60 20C20 10 40 -60 90 -110C130 -146 190 -156 260 -156H1500V150H-170Z");
        pen.Gradient(earth, -160, 130, Mix(Pal.Sand, Clay, 0.25f), Mix(Clay, Pal.Sand, 0.35f));
        pen.Mark(Shape.Svg($"M84 -104C130 -146 190 -156 260 -156H1500V-104C1300 -84 1100 -120 900 -98S500 -84 330 -106S160 -74 84 -104Z"), Meadow);
        foreach (var (x, y) in new[] { (90f, -40f), (190, -50), (300, 0), (460, -40) }) pen.Mark(Shape.Oval(x, y, 22, 11), Clear(Brick, 0.3f));
        foreach (var (x, size) in new[] { (170f, 1.1f), (320, 1.3f), (460, 1.1f), (640, 1.3f) }) pen.At(x, -140, size, () => Growth.Tuft(pen, Olive));
        pen.At(660, -150, 1.5f, () => Growth.Palm(pen, Mix(Olive, Meadow, 0.4f)));
    }
}
