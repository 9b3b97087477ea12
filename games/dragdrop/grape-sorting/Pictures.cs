using SkiaSharp;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Bunches, vat, funnel, bin and barrels.</summary>
static class Pictures
{
    public const float TrackHeight = 54;

    static readonly SKColor wood = Mix(Clay, Chestnut, 0.25f), juice = Mix(Plum, Pomegranate, 0.35f);

    public static readonly Picture
        SmallBarrel = Ui.Centred(Pen.Draw(Things.Barrel), 56),
        /// <summary>Splashes where the bunches are trodden.</summary>
        JuiceDrop = Pen.Draw(pen => pen.Mark(Shape.Drop(0, 0, 9), juice)),
        /// <summary>A low wall with vines, and the paved yard before it. Its pale stones let every colour of grapes stand out.</summary>
        Wall = Pen.Draw(pen =>
        {
            SKPath yard = Shape.Box(-660, 0, 1320, 300, 0);
            pen.Gradient(yard, 0, 260, Mix(Linen, Rose, 0.5f), Mix(Lilac, Rose, 0.55f));
            for (int row = 0; row < 5; row++)
                for (int i = -7; i <= 7; i++)
                {
                    float near = 0.7f + row * 0.22f, y = 10 + row * row * 7 + row * 26;
                    pen.Mark(Shape.Box((i + row % 2 * 0.5f) * 124 * near - 54 * near, y, 108 * near, 22 + row * 12, 9), Clear((i + row * 2) % 3 == 0 ? Milk : Lilac, 0.26f), yard);
                }
            pen.Gradient(Shape.Box(-660, -64, 1320, 70, 8), -64, 0, Mix(Apricot, Linen, 0.35f), Mix(Clay, Rose, 0.45f));
            for (int i = 0; i < 15; i++) pen.Mark(Shape.Box(-650 + i * 90 + i % 2 * 14, -52 + i % 3 * 16, 56, 13, 6), Clear(Linen, 0.3f));
            for (int i = 0; i < 9; i++)
                if (i % 3 != 1) foreach (var (x, y, size) in new[] { (0f, 0f, 30f), (34f, -6f, 26f), (-30f, 4f, 24f), (10f, 24f, 20f) }) pen.Mark(Shape.Fluff(i * 150 - 600 + x, -58 + y, size, size * 0.7f, 7), Mix(Olive, Plum, 0.2f + x * 0.004f));
        }),
        LampBowl = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-17, 0, 34, 70, 6), Mix(Clay, Linen, 0.3f), 6);
            pen.Fill(Shape.Svg($"M-42 -32H42Q34 4 0 4T-42 -32Z"), Brick, 6);
        }),
        VatBack = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 200);
            pen.Fill(Shape.Oval(0, -112, 196, 38), wood, 4);
            pen.Mark(Shape.Oval(0, -108, 178, 28), juice);
            pen.Mark(Shape.Oval(-40, -114, 90, 9), Clear(Rose, 0.35f));
        }),
        VatFront = Pen.Draw(pen => pen.Piece(() =>
        {
            SKPath front = Shape.Svg($"M-196 -112C-190 -62 190 -62 196 -112L178 -6C150 12 -150 12 -178 -6Z");
            pen.Fill(front, wood, 10);
            for (int i = -4; i <= 4; i++) pen.Stroke(Shape.Curve(i * 42, -90, i * 38, 8), Shade(wood), 4, front);
            pen.Stroke(Shape.Svg($"M-186 -46Q0 2 186 -46"), Silver, 10, front);
        })),
        Funnel = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Shadow(0, 0, 90);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Tube(Shape.Svg($"M{side * 62} -120L{side * 78} 0"), 13), Shade(wood), 3);
            pen.Fill(Shape.Tube(Shape.Svg($"M0 -100V-74Q0 -46 -34 -46H-130"), 42), Silver, 7);
            pen.Fill(Shape.Svg($"M-112 -204H112L26 -96H-26Z"), Mix(Silver, Sky, 0.25f), 9);
            pen.Fill(Shape.Oval(0, -204, 114, 26), Mix(Silver, Milk, 0.4f), 4);
            pen.Mark(Shape.Oval(0, -202, 92, 17), Mix(Plum, Cocoa, 0.5f));
        }),
        Bin = Pen.Draw(pen =>
        {
            pen.Shadow(0, 0, 110);
            pen.Piece(() =>
            {
                SKPath box = Shape.Round(8, -104, -146, 104, -146, 86, 0, -86, 0);
                pen.Fill(box, Mix(Olive, Clay, 0.35f), 9);
                foreach (int y in new[] { -102, -56 }) pen.Stroke(Shape.Curve(-110, y, 110, y), Cypress, 6, box);
            });
            pen.Fill(Shape.Box(-114, -160, 228, 26, 10), Olive, 5);
            pen.At(0, -66, 0.62f, () => pen.At(0, 42, 1, () => DrawSpoiled(pen, SignedColour.Purple)));
        }),
        Track = new(canvas => DrawTrack(new Pen(canvas)), frame: SKRect.Create(0, -TrackHeight / 2, 80, TrackHeight)) { Repeats = true },
        BurstBarrel = Pen.Draw(pen => pen.At(0, 0, 0.86f, () =>
        {
            pen.Mark(Shape.Fluff(0, 66, 118, 26, 9), juice);
            foreach (var (x, turn) in new[] { (-62f, -46f), (-24f, -16f), (26f, 18f), (66f, 48f) }) pen.At(x, 60, 1, () => pen.Fill(Shape.Box(-13, -120, 26, 120, 10), wood, 5), turn);
            pen.Fill(Shape.Tube(Shape.Oval(0, 44, 62, 15), 8), Silver, 2);
            foreach (var (x, y) in new[] { (-92f, -50f), (0f, -88f), (88f, -56f) }) pen.Fill(Shape.Drop(x, y, 15), juice, 3);
        })),
        LongShadow = Pen.Draw(pen => pen.Mark(Shape.Svg($"M-34 0C-20 12 30 12 40 0L190 62C176 86 132 84 112 70Z"), Clear(Plum, 0.35f))),
        Board = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-390, -136, 780, 272, 0), -130, 130, Mix(Apricot, Linen, 0.4f), Mix(Rose, Linen, 0.35f));
            pen.Mark(Shape.Box(-390, 92, 780, 60, 0), Mix(Clay, Linen, 0.35f));
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-34, 64, 1.15f, () => DrawBunch(pen, SignedColour.Purple));
            pen.At(46, 74, 0.95f, () => DrawBunch(pen, SignedColour.Green));
        });

    /// <summary>Full of juice, which still runs down his forehead from the bunch on his head.</summary>
    public static readonly Figure PurpleKiro = Cast.Kiro with
    {
        Cloth = Mix(Plum, Lilac, 0.3f),
        Legs = Plum,
        HeadCloth = Plum,
        OnHead = pen =>
        {
            foreach (var (x, length) in new[] { (-24f, 20f), (-8f, 9f), (10f, 14f), (26f, 26f) }) pen.Mark(Shape.Box(x - 4, -26, 8, length + 10, 4), juice);
            pen.At(0, -22, 0.36f, () => Things.Grapes(pen, Plum));
        },
    };

    public static Picture Bunch(SignedColour colour) => Pen.Draw(pen => DrawBunch(pen, colour));

    public static Picture SpoiledBunch(SignedColour colour) => Pen.Draw(pen => DrawSpoiled(pen, colour));

    public static Picture Barrel(SignedColour colour) => Pen.Draw(pen =>
    {
        pen.At(0, 0, 2, () => Things.Barrel(pen));
        pen.At(0, -96, 1, () => colour.Spot(38).Draw(pen.Canvas));
    });

    /// <summary>Stands on its tip, about 160 high.</summary>
    static void DrawBunch(Pen pen, SignedColour colour)
    {
        pen.At(0, 0, 1.12f, () => Things.Grapes(pen, colour.Colour));
        pen.At(36, -28, 1.15f, () => colour.Spot(17).Draw(pen.Canvas));
    }

    /// <summary>Shrivelled to a few brown berries, with a dry leaf, a worm, flies and a bad smell.</summary>
    static void DrawSpoiled(Pen pen, SignedColour colour)
    {
        SKColor brown = Mix(Mix(Clay, Cocoa, 0.5f), colour.Colour, 0.12f), smell = Clear(Mix(Olive, Sun, 0.25f), 0.9f);
        foreach (int i in new[] { -1, 0, 1 }) pen.Stroke(Shape.Curve(i * 30 + 14, -118 - i * i * -8, i * 30 + 24, -134, i * 30 + 10, -148, i * 30 + 20, -164), smell, 7);
        pen.Piece(() =>
        {
            pen.Stroke(Shape.Curve(0, -10, -4, -60, 0, -112), Chestnut, 8);
            pen.Fill(Shape.Round(5, 0, -108, -20, -116, -46, -108, -54, -84, -66, -70, -48, -66, -40, -78, -28, -74, -22, -92), Straw, 5);
            foreach (var (x, y, size) in new[] { (-46f, -80f, 13f), (-20f, -86f, 16f), (10f, -88f, 14f), (42f, -82f, 16f), (-28f, -58f, 15f), (24f, -58f, 16f), (-4f, -62f, 12f), (-14f, -34f, 14f), (14f, -32f, 12f), (0f, -10f, 12f) })
            {
                pen.Fill(Shape.Blob(x - size, y, x - size * 0.5f, y - size * 0.9f, x + size * 0.5f, y - size * 0.7f, x + size, y + size * 0.2f, x + size * 0.2f, y + size, x - size * 0.7f, y + size * 0.7f), Mix(brown, Mushroom, size % 3 * 0.12f), 4);
                pen.Stroke(Shape.Curve(x - size * 0.45f, y - 2, x, y + 3, x + size * 0.5f, y - 1), Mix(brown, Cocoa, 0.6f), 3.5f);
            }
        });
        pen.Fill(Shape.Tube(Shape.Curve(24, -52, 46, -44, 52, -62, 68, -68), 17), Meadow, 4);
        pen.Mark(Shape.Oval(64, -73, 3.5f, 4.5f), Cocoa);
        pen.Mark(Shape.Oval(73, -71, 3.5f, 4.5f), Cocoa);
        foreach (var (x, y) in new[] { (-66f, -126f), (66f, -116f), (-48f, -28f) })
        {
            pen.Mark(Shape.Oval(x - 7, y - 7, 8, 5), Clear(Milk, 0.95f));
            pen.Mark(Shape.Oval(x + 7, y - 7, 8, 5), Clear(Milk, 0.95f));
            pen.Mark(Shape.Oval(x, y, 7, 6), Cocoa);
        }
    }

    static void DrawTrack(Pen pen)
    {
        pen.Mark(Shape.Box(-2, -TrackHeight / 2, 84, TrackHeight, 0), Mix(Cocoa, Plum, 0.35f));
        pen.Mark(Shape.Box(-2, -TrackHeight / 2, 84, 22, 0), Mix(Linen, Clay, 0.35f));
        pen.Mark(Shape.Box(34, -TrackHeight / 2, 6, 22, 0), Clear(Chestnut, 0.6f));
        pen.Mark(Shape.Oval(40, 12, 13, 13), Silver);
        pen.Mark(Shape.Oval(40, 12, 5, 5), Cocoa);
    }
}
