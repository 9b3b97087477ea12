using System.Collections.Concurrent;

namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>The garden with the loom, ribbons and pieces of cloth, and Samson's braid.</summary>
static class Pictures
{
    const float Wide = 108, High = 84;                                // a piece of cloth
    const float CarpetWide = 760, CarpetHigh = 470;

    static readonly SKColor wood = Mix(Clay, Chestnut, 0.45f), hair = Cast.Samson.HairColour;
    static readonly Figure sleeping = Cast.Samson with { Mood = Mood.Asleep };
    static readonly ConcurrentDictionary<(int, bool), Picture> bands = new();
    static readonly ConcurrentDictionary<int, Picture> shines = new();
    static readonly ConcurrentDictionary<SKColor, Picture> drops = new(), blots = new();

    public static readonly Picture
        /// <summary>A garden in the morning sun.</summary>
        Garden = Land.Wide(land =>
        {
            land.DaySky();
            land.Sun(1130, 96, 46);
            land.Clouds(Milk, (300, 120, 0.8f), (1010, 190, 0.7f), (60, 230, 0.7f));
            land.Hill(Mix(Mint, Lake, 0.2f), 360, 330, 350, 310, 340, 320, 350);
            land.Put(pen => Buildings.House(pen, Milk, Coral), (1130, 366, 0.7f));
            land.Put(Growth.Tree, Mix(Olive, Mint, 0.2f), (70, 400, 0.9f), (1236, 404, 0.9f));
            land.Hill(Mix(Meadow, Mint, 0.3f), 420, 400, 415, 425, 405, 395, 410);
            land.Put(Growth.Bush, Mix(Meadow, Olive, 0.4f), (30, 470, 1), (250, 452, 0.8f), (1040, 450, 0.8f), (1256, 476, 1));
            land.Hill(Mix(Meadow, Sun, 0.12f), 540, 530, 545, 535, 530, 540, 535);
            land.Put(Growth.Flower, Coral, (40, 566, 0.8f), (262, 560, 0.7f), (1050, 570, 0.7f));
            land.Put(Growth.Flower, Sun, (1246, 560, 0.8f), (210, 580, 0.7f));
            land.Grain();
        }),
        /// <summary>Threads between two posts, around 0.</summary>
        Loom = Pen.Draw(pen =>
        {
            const float Half = RoziveZEdarad2.Loom.Width / 2, Top = -286, Foot = 262;
            pen.Line = 6;
            pen.Mark(Shape.Box(-Half, Top, 2 * Half, Foot - Top, 0), Clear(Mix(Milk, Sun, 0.12f), 0.75f));
            for (float x = -Half + 18; x < Half; x += 17) pen.Mark(Shape.Box(x, Top, 4, Foot - Top, 2), Mix(Straw, Milk, 0.45f));
            foreach (float y in new[] { Top, Foot - 30 }) pen.Fill(Shape.Box(-Half - 34, y, 2 * Half + 68, 30, 15), wood, 8);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * Half - 15, Top - 30, 30, Foot - Top + 66, 12), Mix(wood, Chestnut, 0.3f), 8);
        }),
        PlainCloth = Pen.Draw(pen => DrawCloth(pen, Milk, [])),
        RightOutline = Pen.Draw(pen =>
        {
            SKPath rim = Shape.Box(-Wide / 2 - 3, -High / 2 - 3, Wide + 6, High + 6, 18);
            pen.Stroke(rim, Cocoa, 12);
            pen.Stroke(rim, Sun, 7);
            pen.At(Wide / 2 - 4, 4 - High / 2, 0.62f, () => Ui.Right.Draw(pen.Canvas));
        }),
        WrongOutline = Pen.Draw(pen =>
        {
            SKPath rim = Shape.Svg($"M{-Wide / 2 - 3} {-High / 2}L{-Wide / 4} {-High / 2 - 7}L0 {-High / 2 + 2}L{Wide / 4} {-High / 2 - 6}L{Wide / 2 + 3} {-High / 2}L{Wide / 2 - 2} 0L{Wide / 2 + 4} {High / 2}L{Wide / 4} {High / 2 + 6}L0 {High / 2 - 2}L{-Wide / 4} {High / 2 + 6}L{-Wide / 2 - 4} {High / 2}L{-Wide / 2 + 2} 0Z");
            pen.Stroke(rim, Cocoa, 9);
            pen.Stroke(rim, Heather, 5);
            pen.At(Wide / 2 - 4, 4 - High / 2, 0.62f, () => Ui.Wrong.Draw(pen.Canvas));
        }),
        /// <summary>No colour for this one.</summary>
        StaysWhite = Pen.Draw(pen =>
        {
            foreach (var (x, y, dye) in new[] { (0f, -24f, 3), (-26f, 14f, 4), (26f, 14f, 5) }) pen.At(x, y, 0.5f, () => Dye.All[dye].Cloth.Draw(pen.Canvas));
            pen.At(0, 4, 0.85f, () => Ui.Wrong.Draw(pen.Canvas));
        }),
        /// <summary>The colours lie on it.</summary>
        Bench = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Box(-720, -72, 1440, 200, 16), wood, 12);
            pen.Mark(Shape.Box(-408, -58, 816, 120, 22), Clear(Cocoa, 0.35f));
        }),
        /// <summary>As thick as a rope, hanging from 0.</summary>
        Braid = Pen.Draw(pen =>
        {
            pen.Line = 4;
            for (int i = 10; i >= 0; i--) pen.At(i % 2 == 0 ? -6 : 6, i * 21, 1, () => pen.Fill(Shape.Oval(0, 0, 19, 14), i % 2 == 0 ? hair : Mix(hair, Clay, 0.22f), 4), i % 2 == 0 ? 30 : -30);
            pen.Fill(Shape.Box(-17, -12, 34, 13, 6), Sun, 3);
        }),
        WideBand = Pen.Draw(pen => DrawBand(pen, 700, 190, Mix(Apricot, Linen, 0.35f))),
        CarpetField = Pen.Draw(DrawCarpetField),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, -70, 1.35f, () => sleeping.DrawPortrait(pen));
            pen.At(0, 34, 1, () => DrawBand(pen, 240, 96, Mix(Apricot, Linen, 0.35f)));
            pen.At(-56, 34, 0.96f, () => DrawCloth(pen, SignedColour.Red.Colour, [Badge.Heart]));
            pen.At(56, 34, 0.96f, () => DrawCloth(pen, SignedColour.Yellow.Colour, [Badge.Star]));
        });

    public static TextStyle Letters(SKColor colour) => new(42, colour, Weight.Bold) { Width = Wide - 16, Lines = 1, Edge = colour == Cocoa ? 0 : 5, EdgeColour = Cocoa };

    /// <summary>What a ribbon with so many pieces lies on.</summary>
    public static Picture Band(int pieces) => bands.GetOrAdd((pieces, false), _ => Pen.Draw(pen => DrawBand(pen, 118 * pieces + 112, 98, Mix(Apricot, Linen, 0.35f))));

    /// <summary>Shines behind the word whose turn it is.</summary>
    public static Picture Shine(int pieces) => shines.GetOrAdd(pieces, _ => Pen.Draw(pen =>
    {
        float wide = 118 * pieces + 112;
        foreach (float rim in new[] { 16f, 10, 5 }) pen.Mark(Shape.Box(-wide / 2 - rim, -49 - rim, wide + 2 * rim, 98 + 2 * rim, 12 + rim), Clear(Sun, 0.45f));
    }));

    /// <summary>Grumo has been at this one.</summary>
    public static Picture Knotted(int pieces) => bands.GetOrAdd((pieces, true), _ => Pen.Draw(pen =>
    {
        float half = 59 * pieces + 56;
        DrawBand(pen, 2 * half, 98, Mix(Heather, Lilac, 0.3f));
        foreach (int side in new[] { -1, 1 })
            pen.At(side * (half + 6), 0, 1, () =>
            {
                pen.Fill(Shape.Blob(0, -8, 34, -34, 40, -6, 8, 8), Heather, 5);
                pen.Fill(Shape.Blob(0, 4, 36, 10, 30, 40, 2, 14), Heather, 5);
                pen.Fill(Shape.Oval(0, 0, 17, 24), Mix(Heather, Plum, 0.4f), 5);
            }, flip: side < 0);
    }));

    public static Picture Medallion(Picture thing, SKColor colour) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 0, 47, 47), Milk, 6);
        pen.Mark(Shape.Oval(0, -1, 39, 39), colour);
        Ui.Centred(thing, 66).Draw(pen.Canvas);
    });

    public static Picture Drop(SKColor colour) => drops.GetOrAdd(colour, _ => Pen.Draw(pen => pen.Fill(Shape.Drop(0, 0, 13), colour, 3)));

    public static Picture Blot(SKColor colour) => blots.GetOrAdd(colour, _ => Pen.Draw(pen =>
    {
        pen.Line = 2.5f;
        pen.Fill(Shape.Blob(-14, 2, -9, -10, 2, -13, 13, -8, 15, 4, 6, 12, -6, 11), colour, 2);
    }));

    /// <summary>Woven, with a seam, and its colour's sign in a corner.</summary>
    public static void DrawCloth(Pen pen, SKColor colour, Badge[] signs)
    {
        SKPath cloth = Shape.Box(-Wide / 2, -High / 2, Wide, High, 14);
        pen.Fill(cloth, colour, 6);
        for (float y = -High / 2 + 9; y < High / 2; y += 11) pen.Mark(Shape.Box(-Wide / 2, y, Wide, 3, 0), Clear(Shade(colour), 0.2f), cloth);
        pen.Stroke(Shape.Box(7 - Wide / 2, 7 - High / 2, Wide - 14, High - 14, 9), Clear(signs.Length == 0 ? Straw : Light(colour), 0.6f), 2.5f);
        if (signs.Length > 0) pen.At(0, High / 2 - 14, 1, () => Dye.DrawSigns(pen, signs, colour, 7.5f));
    }

    static void DrawBand(Pen pen, float width, float height, SKColor colour)
    {
        SKPath band = Shape.Box(-width / 2, -height / 2, width, height, 12);
        pen.Fill(band, colour, 7);
        foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Box(-width / 2, side * (height / 2 - 9) - 3, width, 6, 0), Clear(Brick, 0.55f), band);
    }

    /// <summary>Around 0, with fringes. The colours come again and again.</summary>
    public static Picture CarpetBorder(IReadOnlyList<Dye> colours) => Pen.Draw(pen =>
    {
        pen.Line = 6;
        for (float x = 10 - CarpetWide / 2; x < CarpetWide / 2; x += 20) pen.Stroke(Shape.Curve(x, CarpetHigh / 2 - 4, x + 3, CarpetHigh / 2 + 14, x - 2, CarpetHigh / 2 + 30), Mix(Straw, Clay, 0.3f), 6);
        SKPath carpet = Shape.Box(-CarpetWide / 2, -CarpetHigh / 2, CarpetWide, CarpetHigh, 10);
        pen.Fill(carpet, Pomegranate, 10);
        const int Stripes = 19;
        const float Stripe = CarpetWide / Stripes;
        for (int i = 0; i < Stripes; i++) pen.Mark(Shape.Box(i * Stripe - CarpetWide / 2, -CarpetHigh / 2, Stripe + 1, CarpetHigh, 0), colours[i % colours.Count].Colour, carpet);
    });

    /// <summary>Samson with long hair, and his lion.</summary>
    static void DrawCarpetField(Pen pen)
    {
        const float Rim = 52;
        pen.Line = 6;
        SKPath field = Shape.Box(Rim - CarpetWide / 2, Rim - CarpetHigh / 2, CarpetWide - 2 * Rim, CarpetHigh - 2 * Rim, 6);
        Picture woven = Material.Cloth.Of(Art.Pen.Draw(inner =>
        {
            inner.At(0, 30, 0.62f, () => Scenery.Vineyard.Draw(inner.Canvas));
            inner.At(-110, 172, 1.55f, () => Cast.Samson.Draw(inner, Pose.Cheer));
            inner.At(130, 172, 1.5f, () => Animals.Lion.Draw(inner), flip: true);
        }, field.Bounds));
        pen.Inside(field, () => woven.Draw(pen.Canvas));
        pen.Stroke(field, Cocoa, 5);
    }
}
