namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>The seed with its helmet, cannon and tractor, and what stands on the fields.</summary>
static class Pictures
{
    public static readonly Picture
        Seed = Pen.Draw(pen => DrawSeed(pen)),
        /// <summary>Where it can't grow.</summary>
        SadSeed = Pen.Draw(pen =>
        {
            DrawSeed(pen, isSad: true);
            pen.At(5, -3, 0.94f, () => DrawHelmet(pen), 14);           // it has slipped
        }),
        Helmet = Pen.Draw(DrawHelmet),
        Flyer = Pen.Draw(pen =>
        {
            DrawSeed(pen);
            DrawHelmet(pen);
        }),
        Barrel = Pen.Draw(DrawBarrel),
        /// <summary>Ears of wheat, tied to a ring.</summary>
        Wreath = Pen.Draw(pen => pen.Piece(() =>
        {
            for (int i = 0; i < 18; i++) pen.At(0, 0, 1, () => pen.Fill(Shape.Oval(0, i % 2 == 0 ? -37 : -27, 12, 6), i % 2 == 0 ? Sun : Straw, 3), i * 20);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Round(4, 0, 32, side * 28, 18, side * 28, 48), Coral, 4);
            pen.Fill(Shape.Oval(0, 32, 7, 7), Coral, 2);
        })),
        Carriage = Pen.Draw(DrawCarriage),
        Cannon = Pen.Draw(pen => DrawCannon(pen, -34)),
        Tractor = Pen.Draw(DrawTractor),
        TractorBack = Pen.Draw(DrawSeat),
        Hay = Pen.Draw(DrawHay),
        Beehive = Pen.Draw(DrawBeehive),
        Scarecrow = Pen.Draw(DrawScarecrow),
        Barn = Pen.Draw(pen => pen.At(0, 0, 0.88f, () => Things.Barn(pen))),
        Smoke = Pen.Draw(pen => pen.At(0, 0, 0.9f, () => Things.Smoke(pen))),
        Wheat = Pen.Draw(pen => Things.Wheat(pen)),
        /// <summary>Here nothing has grown yet.</summary>
        Furrow = Pen.Draw(pen => pen.Fill(Shape.Box(-22, -8, 44, 18, 9), Chestnut, 4)),
        /// <summary>Where the first seed will come down.</summary>
        Ring = Pen.Draw(pen => pen.Stroke(Shape.Oval(0, 0, 50, 14), Milk, 9)),
        Dot = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 10, 10), Clear(Cocoa, 0.5f));
            pen.Mark(Shape.Oval(0, 0, 7, 7), Milk);
        }),
        /// <summary>Around the axle, from flat to steep, with a tip at each end.</summary>
        AimCircle = Pen.Draw(pen =>
        {
            const float Radius = 244, Tip = 24;
            var arc = Shape.Build(b => b.AddArc(new SkiaSharp.SKRect(-Radius, -Radius, Radius, Radius), -8, -60));
            pen.Stroke(arc, Clear(Cocoa, 0.45f), 19);
            pen.Stroke(arc, Sun, 11);
            foreach (var (degrees, turn) in new[] { (-6f, 90f), (-70, -90) })
            {
                var (up, along) = MathF.SinCos(degrees * MathF.PI / 180);
                pen.At(Radius * along, Radius * up, 1, () => pen.Fill(Shape.Round(5, -Tip, -Tip, Tip, 0, -Tip, Tip), Sun, 0), degrees + turn);
            }
        }),
        Afternoon = Land.Wide(DrawAfternoon),
        Yard = Pen.Draw(pen =>
        {
            SKPath ground = Shape.Svg($"M-680 236Q-300 216 0 240T680 226V400H-680Z");
            pen.Fill(ground, Mix(Straw, Apricot, 0.25f), 0);
            pen.Mark(Shape.Oval(-220, 300, 300, 22), Clear(Clay, 0.35f), ground);
            pen.Mark(Shape.Oval(320, 330, 260, 16), Clear(Clay, 0.3f), ground);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-18, 84, 1.25f, () => DrawCannon(pen, -38));
            pen.At(84, -72, 1.15f, () =>
            {
                DrawSeed(pen);
                DrawHelmet(pen);
            }, 48);
        });

    static readonly Picture cloud = Pen.Draw(pen => Land.Cloud(pen, Clear(Mix(Rose, Milk, 0.5f), 0.85f)));

    /// <summary>They drift over the hills, and come again on the other side.</summary>
    public static SceneObject Clouds() => new("Drifting")
    {
        new EndlessRow(800) { Speed = -14 },
        new Prop(cloud, at: (-400, 196), scale: 1.1f), new Prop(cloud, at: (400, 166), scale: 0.9f), new Prop(cloud, at: (1200, 214), scale: 1.2f),
    };

    /// <summary>The axle over the ground.</summary>
    public const float Axle = 76;

    /// <summary>Standing on 0, the barrel turned clockwise.</summary>
    public static void DrawCannon(Pen pen, float degrees)
    {
        pen.At(0, -Axle, 1, () => DrawBarrel(pen), degrees);
        pen.At(0, -Axle, 1, () => DrawCarriage(pen));
    }

    static void DrawSeed(Pen pen, bool isSad = false)
    {
        SKPath seed = Shape.Drop(0, 0, 31);
        pen.Fill(seed, Straw, 7);
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Oval(side * 10, 0, 6, 8.5f), Milk);
            pen.Mark(Shape.Oval(side * 9, 1, 3.8f, 5.5f), Cocoa);
            pen.Mark(Shape.Oval(side * 18, 12, 5, 3.4f), Clear(Coral, 0.75f));
        }
        if (!isSad)
        {
            pen.Stroke(Shape.Curve(-7, 14, 0, 20, 7, 14), Cocoa, 3.6f);
            return;
        }
        pen.Stroke(Shape.Curve(-8, 20, 0, 13, 8, 20), Cocoa, 3.6f);
        foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * 17} -9L{side * 6} -15"), Cocoa, 3.4f);
        pen.Fill(Shape.Drop(17, 10, 5.5f), Sky, 1.5f);
    }

    static void DrawHelmet(Pen pen)
    {
        pen.Fill(Shape.Svg($"M-25 -10C-25 -52 25 -52 25 -10Z"), Coral, 6);
        pen.Fill(Shape.Box(-31, -16, 62, 11, 5.5f), Milk, 3);
        pen.At(0, -28, 1, () => pen.Mark(Shape.Star(0, 0, 9), Sun));
    }

    /// <summary>Flat, its axle at 0: like a trumpet, so that nobody is afraid of it.</summary>
    static void DrawBarrel(Pen pen) => pen.Piece(() =>
    {
        SKPath barrel = Shape.Svg($"M-50 -24Q-70 0 -50 24L44 26Q72 28 92 46Q100 0 92 -46Q72 -28 44 -26Z");
        pen.Fill(barrel, Olive, 9);
        pen.Stroke(Shape.Curve(-22, -60, -22, 60), Sun, 11, barrel);
        pen.Stroke(Shape.Curve(40, -60, 40, 60), Sun, 11, barrel);
        pen.Fill(Shape.Svg($"M86 -48Q102 -50 103 -38V38Q102 50 86 48Q94 0 86 -48Z"), Sun, 4);
        pen.Fill(Shape.Oval(-64, 0, 11, 11), Sun, 3);
    });

    static void DrawCarriage(Pen pen)
    {
        pen.Mark(Shape.Oval(-8, Axle, 78, 12), Clear(Plum, 0.3f));
        pen.Fill(Shape.Tube(Shape.Svg($"M0 4L-76 66"), 19), Clay, 5);
        pen.At(0, Axle, 1.28f, () => Things.Wheel(pen));
    }

    /// <summary>Its wheels on 0, looking to the right. The driver sits between this and the seat.</summary>
    static void DrawTractor(Pen pen)
    {
        pen.Mark(Shape.Oval(4, 2, 128, 13), Clear(Plum, 0.3f));
        pen.Fill(Shape.Tube(Shape.Svg($"M62 -112V-172"), 12), Heather, 3);
        pen.Fill(Shape.Box(52, -182, 22, 12, 6), Heather, 2);
        pen.Piece(() =>
        {
            SKPath hood = Shape.Round(20, -40, -40, -34, -84, 8, -88, 16, -126, 112, -120, 122, -46, 100, -34);
            pen.Fill(hood, Coral, 9);
            pen.Stroke(Shape.Svg($"M18 -74H118"), Milk, 8, hood);
            foreach (float x in new[] { 88f, 100, 112 }) pen.Stroke(Shape.Svg($"M{x} -112V-86"), Shade(Coral), 4, hood);
        });
        pen.Fill(Shape.Oval(112, -98, 9, 11), Sun, 3);
        DrawTyre(pen, 80, -33, 33);
        pen.Fill(Shape.Svg($"M-122 -62A66 66 0 0 1 10 -66L-6 -64A52 52 0 0 0 -108 -60Z"), Coral, 5);
        DrawTyre(pen, -56, -54, 54);
    }

    /// <summary>What is behind the driver.</summary>
    static void DrawSeat(Pen pen)
    {
        pen.Fill(Shape.Round(9, -100, -150, -82, -150, -78, -84, -100, -80), Chestnut, 5);
        pen.Stroke(Shape.Svg($"M8 -90L-8 -122"), Cocoa, 7);
        pen.Stroke(Shape.Svg($"M-22 -116L6 -130"), Cocoa, 8);
    }

    static void DrawTyre(Pen pen, float x, float y, float radius)
    {
        pen.Fill(Shape.Star(x, y, radius, 0.9f, 18, 0.1f), Mix(Cocoa, Heather, 0.35f), 6);
        pen.Fill(Shape.Oval(x, y, radius * 0.56f, radius * 0.56f), Sun, 5);
        pen.Fill(Shape.Oval(x, y, radius * 0.2f, radius * 0.2f), Apricot, 2);
    }

    static void DrawHay(Pen pen)
    {
        pen.Shadow(0, 0, 64);
        pen.Piece(() =>
        {
            SKPath bale = Shape.Box(-58, -80, 116, 80, 14);
            pen.Fill(bale, Sun, 9);
            foreach (var (x, y) in new[] { (-50f, -66f), (-20, -50), (-44, -28), (4, -70), (26, -44), (-8, -20), (34, -16), (16, -30) })
                pen.Stroke(Shape.Curve(x, y, x + 9, y - 4, x + 18, y), Shade(Sun), 3.5f, bale);
            foreach (int side in new[] { -1, 1 }) pen.Stroke(Shape.Svg($"M{side * 28} -90V10"), Brick, 7, bale);
        });
    }

    static void DrawBeehive(Pen pen)
    {
        pen.Shadow(0, 0, 50);
        pen.Fill(Shape.Box(-46, -18, 92, 13, 5), Clay, 4);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * 32 - 6, -8, 12, 10, 3), Clay, 3);
        pen.Piece(() =>
        {
            foreach (var (y, half) in new[] { (-30f, 40f), (-52, 37), (-73, 30), (-92, 20) }) pen.Fill(Shape.Box(-half, y - 13, half * 2, 27, 13), Apricot, 5);
        });
        pen.Mark(Shape.Oval(0, -34, 11, 12), Cocoa);
        pen.At(38, -92, 0.34f, () => Animals.Bee.Draw(pen));
    }

    static void DrawScarecrow(Pen pen)
    {
        pen.Shadow(0, 0, 34);
        pen.Fill(Shape.Box(-6, -120, 12, 122, 5), Chestnut, 4);
        pen.Fill(Shape.Tube(Shape.Svg($"M-62 -96H62"), 11), Chestnut, 3);
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Star(side * 66, -96, 14, 0.5f, 7, 0.1f), Sun, 2);
        pen.Piece(() =>
        {
            SKPath coat = Shape.Round(8, -54, -112, 54, -112, 54, -80, 26, -80, 32, -34, -32, -34, -26, -80, -54, -80);
            pen.Fill(coat, Denim, 7);
            pen.Fill(Shape.Box(4, -66, 20, 18, 4), Coral, 2);
            pen.Stroke(Shape.Svg($"M-26 -84H26"), Shade(Denim), 4, coat);
        });
        pen.Fill(Shape.Oval(0, -132, 25, 24), Linen, 6);
        foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(side * 9, -134, 3.6f, 4.6f), Cocoa);
        pen.Stroke(Shape.Curve(-9, -122, 0, -117, 9, -122), Cocoa, 3.4f);
        pen.Fill(Shape.Svg($"M-38 -146Q0 -158 38 -146L20 -152Q16 -184 0 -182Q-16 -184 -20 -152Z"), Straw, 5);
    }

    /// <summary>A clear day over wheat and green hills.</summary>
    static void DrawAfternoon(Land land)
    {
        land.DaySky();
        land.Sun(800, 170, 58, Mix(Sun, Milk, 0.35f));
        land.Hill(Mix(Lilac, Sky, 0.4f), 300, 250, 300, 262, 310);
        land.Hill(Mix(Mint, Sky, 0.25f), 350, 330, 350, 372, 330);
        land.Put(Growth.Cypress, Mix(Cypress, Mint, 0.35f), (300, 342, 0.9f), (334, 344, 1.1f), (1180, 346, 1), (1212, 340, 1.2f));
        land.Put(pen => Buildings.House(pen, Mix(Linen, Milk, 0.35f), Mix(Coral, Linen, 0.3f)), (410, 352, 0.8f));
        land.Put(pen => Buildings.Barn(pen, Mix(Clay, Linen, 0.35f)), (1080, 366, 0.55f));
        land.Hill(Mix(Sun, Linen, 0.45f), 420, 402, 430, 400, 410);
        land.Hill(Mix(Meadow, Mint, 0.4f), 470, 450, 476, 470, 452);
        land.Put(Growth.OliveTree, Mix(Olive, Mint, 0.3f), (500, 490, 1), (1240, 480, 1.2f));
        land.Grain();
    }
}
