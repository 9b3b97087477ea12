using SkiaSharp;

namespace Kelmo.Games.Videira2;

/// <summary>The earth cut open, what grows on it and who lives in it.</summary>
static class Pictures
{
    /// <summary>How high the grass stands in play, in the upright pictures before and after it, and in the wide one.</summary>
    public const float Grass = 402, DeepGrass = -120, WideGrass = 112;

    static readonly SKColor dark = Mix(Chestnut, Plum, 0.45f), warm = Mix(Brick, Chestnut, 0.45f);

    /// <summary>The tubes that stay where they are.</summary>
    public static readonly SKColor Stone = Mix(Lilac, Silver, 0.35f);

    public static readonly Picture
        Earth = Land.Tall(land => DrawEarth(land, Grass)),
        DeepEarth = Land.Tall(land => DrawEarth(land, DeepGrass)),
        EarthBeside = Beside(Grass),
        DeepEarthBeside = Beside(DeepGrass),
        WideEarth = Land.Wide(land => DrawEarth(land, WideGrass)),
        /// <summary>Behind what is shown in a window.</summary>
        Soil = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-400, -140, 800, 280, 0), -140, 140, warm, dark);
            DrawStones(pen, 800, 280, -400, -140, 12);
        }),
        /// <summary>Parts a window into what is wrong and what is right.</summary>
        Between = Pen.Draw(pen => pen.Mark(Shape.Box(-5, -130, 10, 260, 0), Mix(Straw, Clay, 0.4f))),
        /// <summary>Water under the earth, with a plank for the crates. Its upper edge lies over the board's lower one.</summary>
        Spring = Pen.Draw(pen =>
        {
            SKPath lake = Shape.Svg($"M-380 424Q-285 404 -190 424T0 424T190 424T380 424V680H-380Z");
            pen.Gradient(lake, 410, 640, Mix(Sky, Milk, 0.25f), Mix(Sky, Lake, 0.5f), Mix(Lake, Denim, 0.45f));
            for (int i = 0; i < 7; i++) pen.Stroke(Shape.Curve(i * 113 - 350, 448 + i * 37 % 40, i * 113 - 322, 442 + i * 37 % 40, i * 113 - 294, 448 + i * 37 % 40), Clear(Milk, 0.6f), 5);
            pen.Fill(Shape.Box(-400, 590, 800, 80, 10), Mix(Clay, Sand, 0.3f), 8);
            for (int i = 0; i < 5; i++) pen.Stroke(Shape.Svg($"M{i * 160 - 320} 594V660"), Mix(Clay, Chestnut, 0.5f), 5);
        }),
        Slot = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-73, -73, 146, 146, 24), Mix(dark, Night, 0.3f));
            pen.Mark(Shape.Box(-68, -64, 136, 132, 20), Mix(Mint, Linen, 0.62f));
        }),
        /// <summary>Around the tube that is to be turned.</summary>
        Rim = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-72, -72, 144, 144, 24), Clear(Sun, 0.35f));
            pen.Stroke(Shape.Box(-72, -72, 144, 144, 24), Sun, 9);
        }),
        Crate = Pen.Draw(pen =>
        {
            Wood.Box(pen, 172, 172, 24, Mix(Sand, Linen, 0.4f), 10, gleam: false);
            pen.Mark(Shape.Box(-74, -74, 148, 148, 16), Mix(Chestnut, Plum, 0.3f));
        }),
        Tag = Pen.Draw(pen => Wood.Box(pen, 66, 44, 20, Milk, 5, gleam: false)),
        Straight = Pen.Draw(pen => Things.Pipe(pen, Sides.Left | Sides.Right, V2_TubeManager.Clay)),
        Grapes = Pen.Draw(pen => DrawGrapes(pen, Mix(Plum, Denim, 0.15f), 0.84f)),
        DryGrapes = Pen.Draw(pen =>
        {
            DrawGrapes(pen, Mix(Meadow, Straw, 0.5f), 0.74f);
            pen.Fill(Shape.Oval(46, -42, 23, 23), Milk, 3);
            pen.Fill(Shape.Drop(46, -40, 13), Mix(Sky, Lake, 0.4f), 2);
        }),
        DryVine = Pen.Draw(pen => DrawVine(pen, Mix(Straw, Olive, 0.55f), isLush: false)),
        LushVine = Pen.Draw(pen => DrawVine(pen, Meadow, isLush: true)),
        Room = Pen.Draw(pen =>
        {
            SKPath room = Shape.Blob(-72, 0, -62, -56, 0, -74, 62, -56, 72, 0, 66, 58, 0, 70, -66, 58);
            pen.Line = 5;
            pen.Fill(room, Mix(Apricot, Linen, 0.45f), 0);
            pen.Glow(0, -30, 90, Glow(0.8f));
            pen.Mark(Shape.Box(-80, 50, 160, 40, 0), Mix(Clay, Apricot, 0.3f), room);
        }),
        Tap = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Tube(Shape.Svg($"M44 -22H4Q-12 -22 -12 -4"), 17), Stone, 4);
            pen.Fill(Shape.Box(2, -50, 30, 12, 5), Pomegranate, 3);
            pen.Fill(Shape.Box(13, -42, 8, 14, 2), Stone, 2);
            pen.Fill(Shape.Drop(-12, 28, 11), Sky, 3);
        }),
        Blanket = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath blanket = Shape.Blob(-62, 0, -60, -26, 0, -36, 60, -26, 62, 0);
            pen.Fill(blanket, Denim, 6);
            for (int i = 0; i < 5; i++) pen.Mark(Shape.Star(i * 24 - 48, -14 - i % 2 * 8, 7), Sun, blanket);
        })),
        Bubble = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Oval(0, 0, 13, 13), Clear(Milk, 0.4f));
            pen.Stroke(Shape.Oval(0, 0, 13, 13), Clear(Milk, 0.9f), 3);
            pen.Mark(Shape.Oval(-4, -5, 3, 3), Milk);
        }),
        LargeTub = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Fluff(0, -112, 262, 26, 22), Milk, 6);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Round(26, -270, -108, 270, -108, 232, 0, -232, 0), Mix(Lake, Sky, 0.4f), 12);
                pen.Fill(Shape.Box(-286, -122, 572, 28, 14), Mix(Sky, Milk, 0.4f), 6);
            });
            foreach (float x in new[] { -170f, 40f, 196f }) pen.Fill(Shape.Blob(x - 34, -104, x + 34, -104, x + 20, -70, x + 4, -44, x - 14, -66), Milk, 4);
        }),
        /// <summary>A room for the whole family.</summary>
        Cave = Pen.Draw(pen =>
        {
            SKPath room = Shape.Blob(-330, 20, -290, -140, 0, -212, 290, -140, 330, 20, 310, 176, 0, 206, -310, 176);
            pen.Line = 7;
            pen.Fill(room, Mix(Apricot, Linen, 0.45f), 0);
            pen.Inside(room, () => pen.Glow(0, -60, 330, Glow(0.8f)));
            pen.Mark(Shape.Box(-340, 150, 680, 80, 0), Mix(Clay, Apricot, 0.3f), room);
        }),
        Tub = Pen.Draw(pen =>
        {
            pen.Piece(() =>
            {
                pen.Fill(Shape.Round(8, -54, -42, 54, -42, 44, 0, -44, 0), Mix(Lake, Sky, 0.4f), 7);
                pen.Fill(Shape.Box(-60, -50, 120, 15, 7), Mix(Sky, Milk, 0.4f), 4);
            });
        }),
        /// <summary>Foam on somebody's head.</summary>
        Soap = Pen.Draw(pen => pen.Piece(() =>
        {
            foreach (var (x, y, r) in new[] { (-22f, 5f, 8f), (24f, 4f, 9f), (-7f, -3f, 11f), (11f, -2f, 9f) }) pen.Fill(Shape.Oval(x, y, r, r), Milk, 3);
        })),
        /// <summary>A mole's digging hands, on the rim of its tub or elsewhere before it.</summary>
        Paws = Pen.Draw(pen =>
        {
            foreach (int side in new[] { -1, 1 })
                pen.Piece(() =>
                {
                    foreach (int finger in new[] { -1, 0, 1 }) pen.Fill(Shape.Box(side * 34 + finger * 8 - 3.5f, 2, 7, 17, 3), Milk, 2);
                    pen.Fill(Shape.Oval(side * 34, 0, 15, 11), Rose, 3);
                });
        }),
        Book = Pen.Draw(pen => pen.At(0, 0, 0.5f, () => Things.OpenBook(pen))),
        Cheese = Pen.Draw(pen => pen.At(0, 0, 0.6f, () => Things.Cheese(pen))),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, 44, 0.98f, () => Things.Pipe(pen, Sides.Left | Sides.Up, V2_TubeManager.Clay, water: 1));
            pen.At(22, -34, 1, () => DrawGrapes(pen, Plum, 1));
        });

    static readonly Picture root = Pen.Draw(pen =>
    {
        SKColor bark = Mix(Cocoa, Plum, 0.35f);
        pen.Mark(Shape.Limb(-50, 130, 90, 230, -30, 450, 40, 26), bark);
        pen.Mark(Shape.Limb(-60, -390, 130, -200, -40, 180, 84, 40), bark);
        pen.Mark(Shape.Limb(20, -250, 60, -220, 70, -170, 26, 6), bark);
        pen.Stroke(Shape.Curve(-10, -350, 30, -200, 12, -20), Clear(Light(bark), 0.35f), 6);
    });

    static void DrawGrapes(Pen pen, SKColor colour, float size) => pen.At(4, 56 * size, size, () => Things.Grapes(pen, colour));

    /// <summary>The foot of the vine: from its branches down to where the water comes.</summary>
    public static Picture Trunk(float height) => Pen.Draw(pen => pen.Piece(() =>
    {
        foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Limb(side * 6, -height * 0.4f, side * 46, -height * 0.3f, side * 40, 8, 18, 9), Chestnut, 5);
        pen.Fill(Shape.Limb(0, -height, -14, -height * 0.5f, 0, 0, 20, 40), Chestnut, 6);
    }));

    /// <summary>Close in front, at both sides of the board.</summary>
    public static SceneObject Roots() => new("Roots") { new Prop(root, at: (-360, 0)), new Prop(root, at: (360, 0), flip: true) };

    /// <summary>The same earth with more vines on it.</summary>
    static Picture Beside(float height) => Land.Around(land =>
    {
        DrawEarth(land, height);
        for (int i = 0; i < 19; i++) land.Put(Growth.Vine, Mix(Olive, Meadow, 0.3f), (50 + i * 122, land.Height / 2 - height - 4, 1.25f));
    });

    static void DrawEarth(Land land, float height)
    {
        float grass = land.Height / 2 - height;
        land.Sky(Mix(Sky, Milk, 0.1f), Mix(Sky, Milk, 0.5f), Mix(Sun, Milk, 0.75f));
        land.Sun(land.Width / 2, grass * 0.3f, 40 + grass * 0.03f);
        land.Hill(Mix(Meadow, Mint, 0.7f), grass - 60, grass - 84, grass - 50, grass - 78, grass - 58);
        Pen pen = land.Pen;
        SKPath soil = Shape.Box(-10, grass, land.Width + 20, land.Height - grass + 10, 0);
        pen.Gradient(soil, grass, land.Height, Mix(warm, Clay, 0.35f), warm, dark, Mix(dark, Night, 0.35f));
        float[] layers = [0.2f, 0.45f, 0.72f];
        foreach (float layer in layers)
        {
            float y = grass + (land.Height - grass) * layer;
            pen.Mark(land.Ridge(y, y + 26, y - 14, y + 18, y), Clear(Plum, 0.13f));
        }
        DrawStones(pen, land.Width, land.Height - grass, 0, grass, 34);
        land.Hill(Meadow, grass - 16, grass - 26, grass - 12, grass - 24, grass - 16);
        pen.Gradient(Shape.Svg($"M-10 {grass + 12}Q{land.Width * 0.25f} {grass + 30} {land.Width / 2} {grass + 14}T{land.Width + 10} {grass + 12}V{land.Height + 10}H-10Z"), grass, land.Height, Mix(warm, Clay, 0.35f), warm, dark, Mix(dark, Night, 0.35f));
        land.Grain();
    }

    static void DrawStones(Pen pen, float width, float height, float left, float top, int count)
    {
        for (int i = 0; i < count; i++)
        {
            float x = left + i * 211 % width, y = top + 30 + i * 173 % (height - 40), size = 8 + i * 7 % 17;
            pen.Mark(Shape.Oval(x + 2, y + 3, size * 1.3f, size * 0.85f), Mix(dark, Night, 0.3f));
            pen.Mark(Shape.Oval(x, y, size * 1.25f, size * 0.8f), Mix(warm, Mushroom, 0.5f));
        }
    }

    /// <summary>Trained along a wire over the whole width; the grass is at 0.</summary>
    static void DrawVine(Pen pen, SKColor leaf, bool isLush)
    {
        foreach (float x in new[] { -330f, 330f }) pen.Fill(Shape.Box(x - 8, -110, 16, 122, 5), Clay, 3);
        pen.Fill(Shape.Tube(Shape.Svg($"M-350 -78C-240 -96 -160 -60 -60 -80S130 -62 210 -84T350 -78"), 15), Chestnut, 4);
        for (int i = 0; i < 15; i++)
        {
            float x = i * 49 - 343;
            if (isLush && i % 2 == 1) pen.At(x, 8, 0.62f, () => Things.Grapes(pen, Plum));
            pen.At(x, i % 3 * 9 - 100, isLush ? 1.25f : 0.95f, () => pen.Piece(() => pen.Fill(Shape.Round(6, 0, 26, -20, 28, -18, 12, -36, 6, -22, -8, -28, -26, -10, -20, 0, -36, 10, -20, 28, -26, 22, -8, 36, 6, 18, 12, 20, 28), leaf, 5)), i * 47 % 80 - 40);
        }
    }
}
