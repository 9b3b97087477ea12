/*
 * Draws the curtain, the flags and the parts of the wheel. Rim, fields, lamps and arrow share the
 * hub as their origin, so they can be laid on each other without any shift. Sector and Bulb
 * measure from the top, and a field takes 60 degrees, so a part made for the top fits elsewhere
 * once it is turned by a multiple of 60. GameIcon puts the same parts together in small.
 */
namespace Kelmo.Games.GiraGira;

/// <summary>Curtains, flags and wheel.</summary>
static class Pictures
{
    public const float Wheel = 262, Field = 232;

    static readonly SKColor gold = Mix(Sun, Straw, 0.35f);

    /// <summary>
    /// One colour for each sixth of the wheel; FieldOf takes its number as the index, so it must be
    /// from 0 to 5.
    /// </summary>
    static readonly SKColor[] fields = [Coral, Sun, Lake, Apricot, Olive, Lilac];

    /// <summary>Little flags on a string, high over the fair.</summary>
    public static readonly Picture Bunting = Pen.Draw(pen =>
    {
        SKColor[] papers = [Sun, Coral, Mint, Apricot, Lilac];
        for (int bow = -2; bow < 2; bow++) pen.Stroke(Shape.Curve(bow * 330, -352, bow * 330 + 165, -312, bow * 330 + 330, -352), Cocoa, 4);
        for (int i = -12; i <= 12; i++)
        {
            // Follows the bows of the string, 330 wide each: at x = -660 the sine is 0 and y is
            // -350, at -495 it is 1 and y is -312. The 660 keeps the remainder from going below 0
            // on the left.
            float x = i * 55, y = -350 + 38 * MathF.Sin(MathF.PI * ((x + 660) % 330 / 330));
            // The 15 is a multiple of the five papers and lifts -12 to 3, so the index is never
            // negative.
            pen.Mark(Shape.Round(4, x - 19, y, x + 19, y, x, y + 42), papers[(i + 15) % papers.Length]);
        }
    });

    /// <summary>One half of the curtain that closes the stage; its inner edge is on the right.</summary>
    public static Picture Door(SKColor cloth) => Pen.Draw(pen =>
    {
        // As wide as the way between the closed and the open place: with its middle 480 from that
        // of the stage it reaches from 0 to 960, at 1440 from 960 on. Another width would leave a
        // gap or an overlap.
        const float Wide = 960, High = 780;
        SKPath whole = Shape.Box(-Wide / 2, -High / 2, Wide, High, 0);
        pen.Mark(whole, cloth);
        for (int fold = 0; fold < 16; fold++)
        {
            float x = fold * 60 - Wide / 2;
            pen.Mark(Shape.Limb(x + 12, -High / 2, x + 6, 0, x + 16, High / 2, 10, 26), Mix(cloth, Shade(cloth), 0.85f), whole);
            pen.Mark(Shape.Limb(x + 40, -High / 2, x + 44, 0, x + 46, High / 2, 4, 9), Mix(cloth, Light(cloth), 0.35f), whole);
        }
        pen.Mark(Shape.Box(Wide / 2 - 16, -High / 2, 16, High, 0), gold);
        pen.Mark(Shape.Box(-Wide / 2, 306, Wide, 22, 0), gold);
        for (float x = 10 - Wide / 2; x < Wide / 2; x += 20) pen.Mark(Shape.Box(x - 6, 324, 12, 34, 6), Mix(gold, Clay, 0.25f));
    });

    public static readonly Picture Rim = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Mark(Shape.Oval(10, 16, Wheel, Wheel), Clear(Cocoa, 0.35f));
        pen.Fill(Shape.Oval(0, 0, Wheel, Wheel), Mix(Chestnut, Clay, 0.35f), 14);
        // Starting at 7.5 puts four bulbs over each field, at -22.5, -7.5, 7.5 and 22.5 degrees
        // for the top one. Lamps lights the same four places.
        for (int i = 0; i < 24; i++) pen.Mark(Bulb(i * 15 + 7.5f), Mix(Linen, Clay, 0.35f));
    });

    /// <summary>The field at the top of the wheel; the others are turned.</summary>
    public static Picture FieldOf(int number) => Pen.Draw(pen =>
    {
        pen.Line = 5;
        pen.Fill(Sector(Field), fields[number], 0);
        pen.Mark(Sector(Field - 20).Move(0, -6), Clear(Milk, 0.16f));
    });

    /// <summary>A field whose turn is over.</summary>
    public static readonly Picture Played = Pen.Draw(pen => pen.Fill(Sector(Field), Mix(Silver, Milk, 0.45f), 0));

    /// <summary>Burning lamps, and light on the field.</summary>
    public static readonly Picture Lamps = Pen.Draw(pen =>
    {
        pen.Mark(Sector(Field), Clear(Milk, 0.42f));
        for (int i = 0; i < 4; i++)
        {
            pen.Mark(Bulb(i * 15 - 22.5f, 17), Clear(Sun, 0.45f));
            pen.Mark(Bulb(i * 15 - 22.5f), Mix(Sun, Milk, 0.5f));
        }
    });

    /// <summary>Points to the top, from the middle of the wheel.</summary>
    public static readonly Picture Arrow = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Mark(Shape.Round(5, -14, -30, -14, -98, -38, -94, 6, -154, 50, -90, 26, -94, 26, -30), Clear(Cocoa, 0.35f));
        pen.Fill(Shape.Round(5, -19, -20, -19, -102, -44, -98, 0, -160, 44, -98, 19, -102, 19, -20), Milk, 6);
        pen.Fill(Shape.Oval(0, 0, 76, 76), gold, 8);
    });

    public static readonly Picture Tick = Ui.Seal(Icon.Check, Olive, radius: 120);

    /// <summary>Lies behind whatever was the right choice.</summary>
    public static readonly Picture Halo = Pen.Draw(pen =>
    {
        for (int ray = 0; ray < 12; ray++) pen.At(0, 0, 1, () => pen.Mark(Shape.Round(6, -12, -60, -34, -168, 34, -168, 12, -60), Clear(Sun, 0.6f)), ray * 30);
        pen.Mark(Shape.Oval(0, 0, 124, 124), Clear(Mix(Sun, Milk, 0.5f), 0.8f));
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(0, 0, 0.36f, () =>
        {
            Rim.Draw(pen.Canvas);
            // Turned by 30 more than on a wheel at rest, as is the arrow, so it still points to
            // the middle of field 0.
            for (int i = 0; i < 6; i++) pen.At(0, 0, 1, () => FieldOf(i).Draw(pen.Canvas), 30 + i * 60);
            pen.At(0, 0, 1.25f, () => Arrow.Draw(pen.Canvas), 30);
        });
        pen.At(0, 0, 0.62f, () => Icons.Draw(pen, Icon.Star, Pomegranate, Clear(Plum, 0.2f)));
    });

    static SKPath Sector(float radius)
    {
        float half = MathF.PI / 6;
        return Shape.Build(b =>
        {
            b.MoveTo(0, 0);
            b.LineTo(-radius * MathF.Sin(half), -radius * MathF.Cos(half));
            // Angles count clockwise from the right here, so -120 to -60 is centred on the top.
            // The arc begins just where the line before it ended: for a radius of 232 at about
            // (-116, -201).
            b.ArcTo(SkiaSharp.SKRect.Create(-radius, -radius, 2 * radius, 2 * radius), -120, 60, false);
            b.Close();
        });
    }

    static SKPath Bulb(float degrees, float size = 8)
    {
        // SinCos gives the sine first, so 0 degrees is at the top and 90 on the right. The bulb
        // sits halfway between the edges of field and rim, 247 from the hub.
        var (x, y) = MathF.SinCos(degrees * MathF.PI / 180);
        return Shape.Oval(x * (Wheel + Field) / 2, -y * (Wheel + Field) / 2, size, size);
    }
}
