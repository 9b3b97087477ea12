/*
 * Draws the game's art and works out the measures that keep cloth, seams, letters and marks in
 * line with each other. Fixed scenery is held in static fields, while pictures that depend on a
 * piece count or a colour come from methods, some through caches that hand back what is already
 * drawn. Wide and PlaceOf set the layout: Ribbon and Seams place their objects by them, and Cloth,
 * Part and the outlines draw to the same widths. Pictures count y downward and the scene upward,
 * so a height changes its sign between the two.
 */
using System.Collections.Concurrent;

namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>The garden with the loom, and pieces of cloth.</summary>
static class Pictures
{
    /// <summary>Of a piece of cloth; its letters stand in its foot.</summary>
    public const float High = 340, Foot = 78, LettersAt = (Foot - High) / 2 + 4;

    /// <summary>
    /// SeamWide also tells Part a seam from a piece, so it must stay below the narrowest piece's
    /// window, 146 - 16 = 130.
    /// </summary>
    const float CarpetWide = 760, CarpetHigh = 470, SeamWide = 52;

    /// <summary>Wool without a colour is darker than white wool.</summary>
    static readonly SKColor wood = Mix(Clay, Chestnut, 0.45f), raw = Mix(Linen, Milk, 0.15f);
    /// <summary>
    /// Static fields are set from top to bottom, so this, the colours and the caches stand above
    /// the pictures whose drawing reads them; GameIcon even calls Cloth, which needs its cache.
    /// </summary>
    static readonly Figure sleeping = Cast.Samson with { Mood = Mood.Asleep };
    /// <summary>
    /// Keyed by piece count and dye; no dye stands for raw cloth.
    /// </summary>
    static readonly ConcurrentDictionary<(int, Dye?), Picture> cloths = new();
    static readonly ConcurrentDictionary<(int, bool), Picture> outlines = new();
    static readonly ConcurrentDictionary<SKColor, Picture> drops = new(), blots = new();

    public static readonly Picture
        /// <summary>A garden in the morning sun.</summary>
        Garden = Land.Wide(land =>
        {
            // Painted from back to front: each hill covers what was put before it, so the order of
            // these calls is the depth.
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
        /// <summary>Threads between two posts, around 0, and above them a line.</summary>
        Loom = Pen.Draw(pen =>
        {
            // Taken from the Loom class, so that the line meets the pegs: they hang at y 252 in
            // the scene, which is -252 here. The longer name is needed because plain Loom means
            // the picture in this class.
            const float Half = RoziveZEdarad2.Loom.Width / 2, Top = -RoziveZEdarad2.Loom.LineY, Beam = -166, Foot = 262;
            pen.Line = 6;
            pen.Mark(Shape.Box(-Half, Beam, 2 * Half, Foot - Beam, 0), Clear(Mix(Milk, Sun, 0.12f), 0.75f));
            for (float x = -Half + 18; x < Half; x += 17) pen.Mark(Shape.Box(x, Beam, 4, Foot - Beam, 2), Mix(Straw, Milk, 0.45f));
            pen.Fill(Shape.Box(-Half - 34, Foot - 30, 2 * Half + 68, 30, 15), wood, 8);
            // The same curve twice, broad and then narrow: 2 of the dark stroke stay visible on
            // either side.
            pen.Stroke(Shape.Curve(-Half, Top, 0, Top + 3, Half, Top), Cocoa, 8);
            pen.Stroke(Shape.Curve(-Half, Top, 0, Top + 3, Half, Top), Straw, 4);
            foreach (int side in new[] { -1, 1 }) pen.Fill(Shape.Box(side * Half - 15, Top - 24, 30, Foot - Top + 60, 12), Mix(wood, Chestnut, 0.3f), 8);
        }),
        Peg = Pen.Draw(pen =>
        {
            pen.Line = 3;
            pen.Fill(Shape.Box(-6, -9, 12, 26, 5), Apricot, 3);
        }),
        /// <summary>Over the gap between two pieces: cloth that goes on.</summary>
        Seam = Pen.Draw(pen => pen.Inside(Shape.Box(-SeamWide / 2, -High, SeamWide, 2 * High, 0), () => Weave(pen, 4 * SeamWide, raw))),
        /// <summary>Two hands that meet: one clap for each piece of a word.</summary>
        Clap = Pen.Draw(pen =>
        {
            pen.Line = 3.5f;
            pen.Fill(Shape.Oval(0, 0, 40, 40), Mix(Sun, Milk, 0.45f), 5);
            foreach (int side in new[] { -1, 1 })
                pen.At(side * 11, 7, 0.82f, () => pen.Piece(() =>
                {
                    // The middle finger reaches 3 higher than its neighbours. The palm comes after
                    // them and covers their lower ends.
                    for (int i = 0; i < 3; i++) pen.Fill(Shape.Box(i * 8 - 12, -26 + MathF.Abs(i - 1) * 3, 8, 26, 4), Cast.Kiro.Skin, 2);
                    pen.Fill(Shape.Box(-12, -6, 24, 24, 9), Cast.Kiro.Skin, 2);
                }), side * 24);
            foreach (int i in new[] { -1, 0, 1 }) pen.At(i * 13, -25 - (1 - MathF.Abs(i)) * 4, 1, () => pen.Mark(Shape.Box(-2.5f, -6, 5, 10, 2.5f), Coral), i * 28);
        }),
        /// <summary>No colour for this one.</summary>
        StaysWhite = Pen.Draw(pen =>
        {
            // Dye.All must hold at least ten dyes for these indices.
            foreach (var (x, y, dye) in new[] { (0f, -24f, 1), (-26f, 14f, 5), (26f, 14f, 9) }) pen.At(x, y, 0.6f, () => Dye.All[dye].Wool.Draw(pen.Canvas));
            pen.At(0, 4, 0.85f, () => Ui.Wrong.Draw(pen.Canvas));
        }),
        /// <summary>The colours lie in its hollow, and slide under its rim.</summary>
        Bench = Pen.Draw(pen =>
        {
            pen.Line = 6;
            pen.Fill(Shape.Box(-720, -72, 1440, 200, 16), wood, 12);
            pen.Mark(Shape.Box(-SD2_AllColorsSetup.AllWide / 2, -58, SD2_AllColorsSetup.AllWide, 200, 12), Clear(Cocoa, 0.35f));
        }),
        CarpetField = Pen.Draw(DrawCarpetField),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, -70, 1.35f, () => sleeping.DrawPortrait(pen));
            foreach (int i in new[] { 0, 1 }) pen.At(i * 112 - 56, 40, 0.45f, () => Cloth(2, Dye.All[i * 4 + 1]).Draw(pen.Canvas));
        });

    /// <summary>A piece's, when the word has so many.</summary>
    public static float Wide(int pieces) => pieces switch { 1 => 340, 2 => 240, 3 => 176, _ => 146 };

    /// <summary>In the upper corner of a piece of cloth; not seen before the clap.</summary>
    public static SceneObject ClapMark(int pieces) => new Prop(Clap, at: (44 - Wide(pieces) / 2, High / 2 - 42), name: "Clap", active: false) { new PopIn(seconds: 0.25f) };

    /// <summary>
    /// Counts pieces from 0 and centres the row around 0: three pieces stand at -176, 0 and 176,
    /// four at -219, -73, 73 and 219.
    /// </summary>
    public static float PlaceOf(int piece, int pieces) => (piece - (pieces - 1) / 2f) * Wide(pieces);

    /// <summary>
    /// Cocoa letters get no edge, since the edge itself is Cocoa; any other colour gets one of 6.
    /// </summary>
    public static TextStyle Letters(SKColor colour, int pieces) => new(58, colour, Weight.Bold) { Width = Wide(pieces) - 20, Lines = 1, Edge = colour == Cocoa ? 0 : 6, EdgeColour = Cocoa };

    /// <summary>Woven, in one colour, or still without any.</summary>
    public static Picture Cloth(int pieces, Dye? dye = null) => cloths.GetOrAdd((pieces, dye), _ => Pen.Draw(pen => Weave(pen, Wide(pieces) - 8, dye?.Colour ?? raw)));

    /// <summary>What a syllable's piece shows of the thing that the word names.</summary>
    public static Picture Part(Picture thing, int piece, int pieces) => Part(thing, pieces, PlaceOf(piece, pieces), Wide(pieces) - 16);

    /// <summary>What the seam behind a piece shows of the thing that the word names.</summary>
    public static Picture SeamOf(Picture thing, int piece, int pieces) => Part(thing, pieces, PlaceOf(piece, pieces) + Wide(pieces) / 2, SeamWide);

    /// <summary>
    /// The rim has the very box that Weave fills for Cloth, 8 narrower than the piece's room.
    /// Change both together.
    /// </summary>
    public static Picture RightOutline(int pieces) => outlines.GetOrAdd((pieces, true), _ => Pen.Draw(pen =>
    {
        SKPath rim = Shape.Box(4 - Wide(pieces) / 2, -High / 2, Wide(pieces) - 8, High, 16);
        pen.Stroke(rim, Cocoa, 11);
        pen.Stroke(rim, Sun, 6);
    }));

    /// <summary>
    /// Only a mark in the upper right corner, at the height of ClapMark, which has the left one.
    /// </summary>
    public static Picture WrongOutline(int pieces) => outlines.GetOrAdd((pieces, false), _ => Pen.Draw(pen => pen.At(Wide(pieces) / 2 - 42, 42 - High / 2, 1.1f, () => Ui.Wrong.Draw(pen.Canvas))));

    /// <summary>
    /// Not cached: each call draws a new picture.
    /// </summary>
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

    /// <summary>Around 0, with fringes. The colours come again and again, and white between them.</summary>
    public static Picture CarpetBorder(IReadOnlyList<Dye> colours) => Pen.Draw(pen =>
    {
        pen.Line = 6;
        // The fringes start 4 inside the lower edge and are drawn first, so that the carpet hides
        // their upper ends.
        for (float x = 10 - CarpetWide / 2; x < CarpetWide / 2; x += 20)
            pen.Stroke(Shape.Curve(x, CarpetHigh / 2 - 4, x + 3, CarpetHigh / 2 + 14, x - 2, CarpetHigh / 2 + 30), Mix(Straw, Clay, 0.3f), 6);
        SKPath carpet = Shape.Box(-CarpetWide / 2, -CarpetHigh / 2, CarpetWide, CarpetHigh, 10);
        pen.Fill(carpet, Pomegranate, 10);
        // An odd number, so that both outer stripes are coloured. Each is 40 wide, and the ten
        // even ones go through the colours in turn: with three colours 0, 1, 2, 0 and so on. An
        // empty list would divide by zero.
        const int Stripes = 19;
        const float Stripe = CarpetWide / Stripes;
        for (int i = 0; i < Stripes; i++)
            pen.Mark(Shape.Box(i * Stripe - CarpetWide / 2, -CarpetHigh / 2, Stripe + 1, CarpetHigh, 0), i % 2 == 0 ? colours[i / 2 % colours.Count].Colour : Milk, carpet);
    });

    /// <summary>
    /// The threads' heights don't depend on the width, so a seam's run on into those of its
    /// neighbours. Seam asks for four times its own width and cuts out the middle, which leaves the
    /// side edges and round corners outside.
    /// </summary>
    static void Weave(Pen pen, float wide, SKColor colour)
    {
        SKPath cloth = Shape.Box(-wide / 2, -High / 2, wide, High, 16);
        pen.Line = 5;
        pen.Fill(cloth, colour, 7);
        for (float y = 12 - High / 2; y < High / 2; y += 14) pen.Mark(Shape.Box(-wide / 2, y, wide, 3, 0), Clear(Shade(colour), 0.2f), cloth);
    }

    /// <param name="at">Its middle, and its width, within the whole word.</param>
    static Picture Part(Picture thing, int pieces, float at, float wide)
    {
        // 246 high, from -162 to 84; the foot with the letters begins at 92.
        const float Room = High - Foot - 16;
        // The scale depends on the whole word and not on the piece, so that all parts join into
        // one picture. The tighter of width and height decides; from three pieces on, the height
        // may go a tenth beyond the window, which cuts it off.
        float all = Wide(pieces) * pieces - 40, scale = MathF.Min(all / thing.Bounds.Width, (pieces > 2 ? 1.1f : 1) * Room / thing.Bounds.Height);
        // The thing is moved against the window's place in the word. For the first of three
        // pieces, at is -176, so its middle lies 176 to the right and the window shows the left
        // part, from -256 to -96.
        return Pen.Draw(pen => pen.Inside(Shape.Box(-wide / 2, 8 - High / 2, wide, Room, wide > SeamWide ? 10 : 0), () =>
            pen.At(-at - thing.Bounds.MidX * scale, 8 + (Room - High) / 2 - thing.Bounds.MidY * scale, scale, () => thing.Draw(pen.Canvas))));
    }

    /// <summary>Samson with long hair, and his lion.</summary>
    static void DrawCarpetField(Pen pen)
    {
        const float Rim = 52;
        pen.Line = 6;
        // Shares its middle and outer size with CarpetBorder, so a rim of 52 stays free for the
        // stripes when it lies on top.
        SKPath field = Shape.Box(Rim - CarpetWide / 2, Rim - CarpetHigh / 2, CarpetWide - 2 * Rim, CarpetHigh - 2 * Rim, 6);
        Picture woven = Material.Cloth.Of(Art.Pen.Draw(inner =>
        {
            inner.At(0, 30, 0.62f, () => Scenery.Vineyard.Draw(inner.Canvas));
            inner.At(-110, 172, 1.55f, () => Cast.Samson.Draw(inner, Pose.Cheer));
            inner.At(130, 172, 1.5f, () => Animals.Lion.Draw(inner), flip: true);
        }, field.Bounds));
        // Cut to the field's round corners first; the stroke then goes over the cut edge.
        pen.Inside(field, () => woven.Draw(pen.Canvas));
        pen.Stroke(field, Cocoa, 5);
    }
}
