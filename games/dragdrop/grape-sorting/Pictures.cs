using SkiaSharp;

namespace Kelmo.Games.TrabalhadorVinha2;

/// <summary>Bunches, vat, funnel, bin and barrels.</summary>
static class Pictures
{
    public const float TrackHeight = 54;

    static readonly SKColor wood = Mix(Clay, Chestnut, 0.25f), juice = Mix(Plum, Pomegranate, 0.35f);

    public static readonly Picture
        SmallBarrel = Ui.Centred(Pen.Draw(Things.Barrel), 56),
        Wall = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Box(-660, 0, 1320, 300, 0), 0, 260, Mix(Clay, Apricot, 0.25f), Mix(Clay, Plum, 0.4f));
            pen.Gradient(Shape.Box(-660, -64, 1320, 70, 8), -64, 0, Mix(Apricot, Linen, 0.25f), Mix(Clay, Plum, 0.25f));
            for (int i = 0; i < 15; i++) pen.Mark(Shape.Box(-650 + i * 90 + i % 2 * 14, -52 + i % 3 * 16, 56, 13, 6), Clear(Linen, 0.22f));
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
            pen.At(0, -72, 0.5f, () => pen.At(0, 42, 1, () => DrawSpoiled(pen, SignedColour.Purple)));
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

    /// <summary>Brown and wrinkled, with flies.</summary>
    static void DrawSpoiled(Pen pen, SignedColour colour)
    {
        pen.At(0, 0, 1.12f, () => Things.Grapes(pen, Mix(Mix(Clay, Cocoa, 0.6f), colour.Colour, 0.1f)));
        foreach (var (x, y) in new[] { (-30f, -80f), (18f, -86f), (-2f, -46f) }) pen.Mark(Shape.Fluff(x, y, 11, 8, 6), Mix(Mint, Linen, 0.4f));
        foreach (var (x, y) in new[] { (-62f, -122f), (66f, -104f), (50f, -40f) })
        {
            pen.Mark(Shape.Oval(x - 5, y - 5, 6, 3.5f), Clear(Milk, 0.9f));
            pen.Mark(Shape.Oval(x + 5, y - 5, 6, 3.5f), Clear(Milk, 0.9f));
            pen.Mark(Shape.Oval(x, y, 5, 5), Cocoa);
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
