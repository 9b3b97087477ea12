using System.Collections.Concurrent;

namespace Kelmo.Games.ServoImpiedoso;

/// <summary>The bills in five colours, the balcony, and what flies about when something is tapped.</summary>
static class Pictures
{
    const int TwoLooks = 2;

    static readonly ConcurrentDictionary<(SignedColour, int), Picture> bands = new();

    static readonly SKColor stone = Mix(Milk, Rose, 0.2f), far = Mix(Lilac, Sky, 0.45f);

    public static readonly Picture
        Balcony = Land.Wide(land =>
        {
            land.Sky(Mix(Sky, Lake, 0.25f), Sky, Mix(Sky, Milk, 0.5f), Mix(Apricot, Milk, 0.6f));
            land.Sun(1010, 210, 46);
            land.Hill(Mix(Lilac, Sky, 0.6f), 420, 380, 410, 430, 400, 380, 410);
            land.Put(Buildings.Tower, Mix(Linen, far, 0.4f), (300, 470, 1.1f), (880, 466, 1.25f));
            land.Put(Buildings.Temple, Mix(Milk, far, 0.25f), (600, 470, 0.8f));
            for (int i = 0; i < 9; i++)
            {
                SKColor wall = Mix(i % 2 == 0 ? Milk : Linen, far, 0.2f), roof = Mix(i % 3 == 0 ? Coral : i % 3 == 1 ? Clay : Lake, Linen, 0.3f);
                if (i % 3 == 1) land.Put(pen => Buildings.TallHouse(pen, wall, roof), (40 + i * 150, 520, 1.3f));
                else land.Put(pen => Buildings.House(pen, wall, roof), (40 + i * 150, 520, 1.6f));
            }
            land.Slabs(580, Mix(Rose, Linen, 0.5f));
            DrawRail(land.Pen);
            land.Grain();
        }),
        Cloud = Pen.Draw(pen => Land.Cloud(pen, Clear(Milk, 0.9f))),
        /// <summary>Around somebody from his feet to his chin.</summary>
        Wrapping = Pen.Draw(pen =>
        {
            for (int i = 0; i < 5; i++)
            {
                SignedColour colour = OSI_LevelSettings.Colours[i];
                float y = -12 - i * 20, rise = i % 2 == 0 ? 7 : -7;
                pen.Fill(Shape.Tube(Shape.Curve(-46 + i * 2, y + rise, 0, y + 4, 46 - i * 2, y - rise), 23), colour.Colour, 4);
                pen.Draw(colour.Sign, (i % 3 - 1) * 22, y + 3, 8, colour.Ink);
            }
            pen.Fill(Shape.Svg($"M40 -40L78 -52L70 -40L80 -30L42 -22Z"), SignedColour.Purple.Colour, 3);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(-46, -26, 0.86f, () => DrawSheet(pen, SignedColour.Blue), -14);
            pen.At(44, -34, 0.86f, () => DrawSheet(pen, SignedColour.Red), 12);
            pen.At(4, 36, 0.9f, () => DrawSheet(pen, SignedColour.Yellow), -2);
        });

    public static readonly IReadOnlyList<Picture>
        /// <summary>Two looks for each colour: a bill, and one with a folded corner and more written on it.</summary>
        Papers = [.. OSI_LevelSettings.Colours.SelectMany(colour => new[] { Pen.Draw(pen => DrawSheet(pen, colour)), Pen.Draw(pen => DrawFoldedSheet(pen, colour)) })],
        /// <summary>Caught: a ring of stars opens.</summary>
        Caught = [.. Enumerable.Range(0, 3).Select(i => Pen.Draw(pen => DrawRing(pen, i, Bursts.Star)))],
        /// <summary>A bill was caught that wasn't asked for: a puff of dust with a cross.</summary>
        Missed = [.. Enumerable.Range(0, 3).Select(i => Pen.Draw(pen =>
        {
            DrawPuff(pen, i);
            pen.At(0, 0, 1.5f, () => Ui.Wrong.Draw(pen.Canvas));
        }))],
        /// <summary>Where a butterfly was.</summary>
        Startled = [.. Enumerable.Range(0, 3).Select(i => Pen.Draw(pen =>
        {
            DrawPuff(pen, i);
            pen.At(0, 0, 1.3f, () => Ui.LostHeart.Draw(pen.Canvas));
        }))];

    public static Picture Paper(SignedColour colour) => Papers[OSI_LevelSettings.Colours.ToList().IndexOf(colour) * TwoLooks];

    /// <summary>A piece of a bill around somebody, where so many colours share a row.</summary>
    public static Picture Band(SignedColour colour, int colours) => bands.GetOrAdd((colour, colours), _ => Pen.Draw(pen =>
    {
        pen.Line = 3;
        float half = 52f / colours;
        pen.Fill(Shape.Box(-half, -12, 2 * half, 24, 4), colour.Colour, 3);
        pen.Draw(colour.Sign, 0, 0, MathF.Min(9, half - 2), colour.Ink);
    }));

    /// <summary>Of the longest bill, with all colours on it, torn from top to bottom. It hangs from its upper edge.</summary>
    /// <param name="side">-1 is the left half.</param>
    public static Picture HalfBill(int side) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        SKPath half = Shape.Svg($"M{side * 44} -8H0L{side * 14} 20L{side * -4} 48L{side * 12} 80L{side * -6} 108L{side * 12} 140L0 176H{side * 44}Z");
        pen.Fill(half, Linen, 6);
        for (int i = 0; i < 5; i++)
        {
            SignedColour colour = OSI_LevelSettings.Colours[i];
            pen.Mark(Shape.Oval(side * 10, 12 + i * 34, 15, 15), colour.Colour, half);
            pen.Stroke(Shape.Curve(side * 30, 12 + i * 34, side * 40, 12 + i * 34), Mix(Linen, Cocoa, 0.5f), 5, half);
        }
    });

    /// <summary>Its lower edge is torn off, as bills are.</summary>
    static void DrawSheet(Pen pen, SignedColour colour)
    {
        pen.Line = 5;
        SKPath sheet = Shape.Svg($"M-52 -62Q0 -72 52 -60L54 50L36 64L18 50L0 64L-18 50L-36 64L-54 50Z");
        pen.Fill(sheet, colour.Colour, 8);
        DrawWriting(pen, colour, sheet, -42);
        DrawWriting(pen, colour, sheet, 36);
        pen.Draw(colour.Sign, 0, -4, 28, colour.Ink);
    }

    /// <summary>Outline, colour and sign are the same: it counts like the other one.</summary>
    static void DrawFoldedSheet(Pen pen, SignedColour colour)
    {
        DrawSheet(pen, colour);
        DrawWriting(pen, colour, Shape.Box(-60, -70, 120, 140, 0), -52, half: 20);
        DrawWriting(pen, colour, Shape.Box(-60, -70, 120, 140, 0), 46, half: 12);
        pen.Fill(Shape.Round(3, 24, -63, 52, -32, 26, -34), Mix(colour.Colour, Milk, 0.55f), 3);
    }

    static void DrawWriting(Pen pen, SignedColour colour, SKPath sheet, float y, float half = 34) =>
        pen.Stroke(Shape.Curve(-half, y, 0, y - 4, half, y), Mix(colour.Colour, colour.Ink, 0.45f), 5, sheet);

    static void DrawRing(Pen pen, int step, Picture thing)
    {
        float away = 46 + step * 26;
        for (int i = 0; i < 8; i++)
        {
            float turn = (i + step * 0.2f) * MathF.Tau / 8;
            pen.At(away * MathF.Cos(turn), away * MathF.Sin(turn), 2.6f - step * 0.6f, () => thing.Draw(pen.Canvas), i * 20);
        }
    }

    static void DrawPuff(Pen pen, int step)
    {
        float wide = 50 + step * 12;
        pen.Mark(Shape.Fluff(0, 0, wide, wide * 0.8f, 9), Clear(Mix(Milk, Lilac, 0.3f), 0.9f - step * 0.25f));
    }

    static void DrawRail(Pen pen)
    {
        pen.Line = 4;
        for (float x = 12; x < 1280; x += 62) pen.Mark(Shape.Svg($"M{x} 514C{x - 12} 536 {x + 4} 548 {x - 6} 584H{x + 30}C{x + 20} 548 {x + 36} 536 {x + 24} 514Z"), Mix(stone, Shade(stone), 0.35f));
        pen.Mark(Shape.Box(-10, 496, 1300, 24, 6), stone);
        pen.Mark(Shape.Box(-10, 514, 1300, 7, 0), Shade(stone));
        pen.Mark(Shape.Box(-10, 576, 1300, 20, 5), stone);
    }
}
