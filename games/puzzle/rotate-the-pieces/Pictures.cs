using System.Collections.Concurrent;
using SkiaSharp;

namespace Kelmo.Games.DeusDesconhecido1;

/// <summary>The floor from above, and what a mosaic maker has about him.</summary>
static class Pictures
{
    public static readonly TextStyle Reading = Ui.Reading(720, 34) with { Height = 140 };

    static readonly SKColor marble = Mix(Milk, Sky, 0.3f), pale = Mix(Sky, Lake, 0.22f), band = Mix(Denim, Night, 0.2f), mortar = Mix(Sand, Apricot, 0.25f);

    static readonly ConcurrentDictionary<(int, int), Picture> frames = new();

    public static readonly Picture
        /// <summary>Half laid: on the right the mortar still waits for its stones.</summary>
        Floor = DrawFloor(),
        Shadows = Pen.Draw(pen =>
        {
            foreach (float x in new[] { -760f, -330, 100, 530 }) pen.Mark(Shape.Round(10, x + 150, -380, x + 260, -380, x + 80, 380, x - 30, 380), Clear(Mix(Night, Plum, 0.3f), 0.13f));
        }),
        RedOutline = Pen.Draw(pen =>
        {
            SKPath rim = Shape.Box(7 - Mosaic.Side / 2, 7 - Mosaic.Side / 2, Mosaic.Side - 14, Mosaic.Side - 14, 12);
            pen.Stroke(rim, Cocoa, 17);
            pen.Stroke(rim, Pomegranate, 11);
        }),
        /// <summary>Plain ground, for a small window.</summary>
        Bare = Pen.Draw(pen => pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, marble, pale)),
        Face = DrawFace(Animals.Cat), LaughingFace = DrawFace(Animals.Cat, laughs: true), Owl = DrawFace(Animals.Owl), Mouse = DrawFace(Animals.Mouse),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-70, -70, 140, 140, 14), Mix(Lake, Sky, 0.3f), 8);
            pen.At(0, -14, 1.15f, () => Animals.Cat.DrawHead(pen), 180);
            pen.Fill(Shape.Tube(Shape.Arc(40, -92, 92, -88, 92, -34), 15).Plus(Shape.Round(2, 66, -38, 118, -38, 92, -4)), Sun, 4);
        });

    /// <summary>Bowls with stones of one colour each, large in front.</summary>
    public static readonly Picture[] Bowls = [DrawBowls(Coral, Sun), DrawBowls(Lake, Lilac)];

    /// <summary>Laid around a mosaic.</summary>
    public static Picture FrameOf(Mosaic mosaic) => frames.GetOrAdd((mosaic.Columns, mosaic.Rows), size => Pen.Draw(pen =>
    {
        float width = size.Item1 * Mosaic.Side, height = size.Item2 * Mosaic.Side;
        foreach (var (wide, colour) in new[] { (24f, band), (17f, Milk), (10f, Mix(Coral, Brick, 0.3f)) }) pen.Mark(Shape.Box(-width / 2 - wide, -height / 2 - wide, width + 2 * wide, height + 2 * wide, 6), colour);
    }));

    static Picture DrawFace(Animal animal, bool laughs = false) => Material.Mosaic.Of(Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-110, -110, 220, 220, 0), -110, 110, Mix(Lake, Sky, 0.3f), Mix(Sky, Milk, 0.4f));
        pen.At(0, 14, 2, () => animal.DrawHead(pen, blink: laughs));
    }, SKRect.Create(-110, -110, 220, 220)));

    static Picture DrawFloor() => Pen.Draw(pen =>
    {
        const float Slab = 112;
        pen.Gradient(Shape.Box(-640, -360, 1280, 720, 0), -360, 360, Mix(mortar, Milk, 0.2f), mortar);
        var chance = new Random(3);
        SKColor[] stones = [band, Coral, Milk, Lilac, Sun];
        for (int i = 0; i < 110; i++)
            pen.At(430 + chance.Next(210), chance.Next(-340, 340), 1, () => pen.Mark(Shape.Box(-8, -8, 16, 16, 3), stones[i % 5]), chance.Next(90));
        for (int row = -8; row <= 8; row++)
            for (int i = -8; i <= 8; i++)
            {
                float x = (i + row) * Slab, y = (i - row) * Slab;
                if (MathF.Abs(x) > 760 || MathF.Abs(y) > 480 || x + 0.2f * MathF.Abs(y) > 560 - chance.Next(90)) continue;       // not laid yet
                SKPath slab = Shape.Round(5, x - Slab + 2, y, x, y - Slab + 2, x + Slab - 2, y, x, y + Slab - 2);
                SKColor colour = Mix((i + row) % 2 == 0 ? pale : marble, Milk, chance.NextSingle() * 0.25f);
                pen.Mark(slab.Move(3, 4), Clear(band, 0.3f));
                pen.Mark(slab, colour);
                pen.Stroke(Shape.Curve(x - 60 + chance.Next(40), y - 14, x - 8, y + chance.Next(-14, 14), x + 50, y + 6), Clear(Milk, 0.6f), 5, slab);
            }
        pen.Line = 0;                                                 // they lie there and can't be taken
        pen.At(520, -76, 1.5f, () => Held.Hammer(pen), 62);
        pen.At(548, 92, 1.4f, () => DrawTrowel(pen), -28);
    }, SKRect.Create(-640, -360, 1280, 720));

    static void DrawTrowel(Pen pen) => pen.Piece(() =>
    {
        pen.Fill(Shape.Round(6, -26, 0, 26, 0, 0, -70), Silver, 5);
        pen.Fill(Shape.Box(-4, 0, 8, 20, 2), Heather, 2);
        pen.Fill(Shape.Box(-8, 16, 16, 38, 7), Brick, 3);
    });

    static Picture DrawBowls(SKColor one, SKColor other) => Pen.Draw(pen =>
    {
        pen.Line = 6;
        DrawBowl(pen, -96, 24, 104, one);
        DrawBowl(pen, 98, 44, 88, other);
    });

    static void DrawBowl(Pen pen, float x, float y, float radius, SKColor stones) => pen.At(x, y, 1, () =>
    {
        pen.Mark(Shape.Oval(10, 16, radius + 6, radius + 4), Clear(Night, 0.25f));
        pen.Fill(Shape.Oval(0, 0, radius, radius), Clay, 12);
        SKPath inside = Shape.Oval(0, 0, radius - 18, radius - 18);
        pen.Mark(inside, Shade(stones));
        var chance = new Random((int)radius);
        for (int i = 0; i < 90; i++)
        {
            float angle = chance.NextSingle() * MathF.Tau, far = MathF.Sqrt(chance.NextSingle()) * (radius - 28);
            pen.At(far * MathF.Cos(angle), far * MathF.Sin(angle), 1, () => pen.Mark(Shape.Box(-9, -9, 18, 18, 4), Mix(stones, i % 3 == 0 ? Milk : Cocoa, i % 4 * 0.1f), inside), chance.Next(90));
        }
    });
}
