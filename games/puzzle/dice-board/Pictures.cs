using SkiaSharp;

namespace Kelmo.Games.EliasEliseu2;

/// <summary>Dice, numbers, and the stones on which they are counted.</summary>
static class Pictures
{
    public const float Tile = 108;

    public const float HopWide = 92;

    const int MostInRow = 5;

    /// <summary>A die and its slot have the same colour.</summary>
    public static readonly SKColor[] Colours = [Coral, Lake, Plum];

    static readonly SKColor paper = Mix(Milk, Linen, 0.4f), gold = Mix(Sun, Apricot, 0.25f);

    /// <summary>From 0 to 9: to be laid, and as they were wrong.</summary>
    public static readonly Picture[]
        Numbers = [.. Enumerable.Range(0, 10).Select(number => Number(number, paper, Cocoa))],
        RedNumbers = [.. Enumerable.Range(0, 10).Select(number => Pen.Draw(pen =>
        {
            Number(number, Mix(Coral, Pomegranate, 0.35f), Milk).Draw(pen.Canvas);
            pen.At(40, 40, 0.86f, () => Ui.Wrong.Draw(pen.Canvas));
        }))];

    /// <summary>The faces of each die.</summary>
    public static readonly Picture[][] Dice = [.. Colours.Select(colour =>
        Enumerable.Range(1, 6).Select(number => Pen.Draw(pen => pen.At(0, 64, 1.78f, () => Things.Die(pen, number, colour)))).ToArray())];

    /// <summary>Stones of the path, counted for a die; crossed out, when they are taken away for it.</summary>
    public static readonly Picture[] Stones = [.. Colours.Select(colour => Pen.Draw(pen => Stone(pen, colour)))],
        TakenStones = [.. Colours.Select(colour => Pen.Draw(pen =>
        {
            Stone(pen, Mix(colour, Milk, 0.72f));
            foreach (var (wide, ink) in new[] { (15f, Milk), (8f, colour) }) pen.Stroke(Shape.Svg($"M-17 -11L17 11M17 -11L-17 11"), ink, wide);
        }))];

    /// <summary>Hollows as large as a number's card.</summary>
    public static readonly Picture[] Slots = [.. Colours.Select(Slot)];

    public static readonly Picture
        /// <summary>So many steps he takes: a golden frame round a pair of feet.</summary>
        ResultFrame = Pen.Draw(pen =>
        {
            pen.Glow(0, 0, 116, Clear(Sun, 0.7f));
            pen.Fill(Shape.Box(-71, -71, 142, 142, 30), gold, 9);
        }),
        ResultSlot = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Box(-54, -54, 108, 108, 22), Mix(Cocoa, Chestnut, 0.25f));
            pen.At(0, 0, 1.5f, () => Steps(pen, gold));
        }),
        /// <summary>A slot in which nothing lay when it was judged. A cross would mean a number that was wrong.</summary>
        Missing = Pen.Draw(pen =>
        {
            Slot(Coral).Draw(pen.Canvas);
            pen.At(0, 0, 0.8f, () => Icons.Draw(pen, Icon.Help, Milk, Clear(Milk, 0)));
        }),
        /// <summary>A step from one stone to the next, in beads of gold.</summary>
        Hop = Pen.Draw(pen =>
        {
            const int Beads = 5;
            for (int i = 0; i < Beads; i++)
            {
                float t = (i + 0.5f) / Beads;
                pen.Fill(Shape.Oval((t - 0.5f) * HopWide, -HopWide * 2.5f * t * (1 - t), 6.5f, 6.5f), Sun, 3.5f);
            }
        }),
        /// <summary>Which number is it?</summary>
        UnknownDie = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-64, -64, 128, 128, 27), Mix(Plum, Milk, 0.62f), 9);
            new TextBlock("?", new TextStyle(94, Plum, Weight.Bold)).Draw(pen.Canvas, 0, 0);
        }),
        Plus = Sign(pen => pen.Fill(Shape.Svg($"M-7 -20H7V-7H20V7H7V20H-7V7H-20V-7H-7Z"), Milk, 3)),
        Minus = Sign(pen => pen.Fill(Shape.Box(-20, -6, 40, 12, 5), Milk, 3)),
        EqualTo = Sign(pen =>
        {
            pen.Fill(Shape.Box(-20, -15, 40, 12, 5), Milk, 3);
            pen.Fill(Shape.Box(-20, 5, 40, 12, 5), Milk, 3);
        }),
        /// <summary>Turns about its middle; it is pulled down.</summary>
        Lever = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-9, -84, 18, 88, 8), Heather, 5);
            pen.Fill(Shape.Oval(0, -92, 30, 30), Coral, 7);
            pen.Mark(Shape.Oval(-9, -102, 8, 6), Mix(Milk, Coral, 0.3f));
        }),
        LeverBox = Pen.Draw(pen =>
        {
            pen.Line = 5;
            pen.Fill(Shape.Box(-52, -40, 104, 92, 18), Mix(Sun, Apricot, 0.5f), 9);
            pen.Mark(Shape.Box(-13, -26, 26, 56, 12), Cocoa);
        }),
        GameIcon = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Round(14, -92, 70, -30, -58, 6, -14, 34, -46, 94, 70), -58, 70, Mix(Lilac, Rose, 0.3f), Heather);
            pen.Mark(Shape.Round(5, -42, -34, -30, -56, -10, -32, -24, -26), Milk);
            pen.At(-28, 78, 1, () => Things.Die(pen, 5, Coral), -8);
            pen.At(44, 80, 0.85f, () => Things.Die(pen, 3, Lake), 10);
        });

    /// <summary>With as many dots, for who counts and doesn't read. The digit stands above the middle, where a helping finger takes the card.</summary>
    static Picture Number(int number, SKColor colour, SKColor ink) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-Tile / 2, -Tile / 2, Tile, Tile, 22), colour, 8);
        new TextBlock($"{number}", new TextStyle(64, ink, Weight.Bold)).Draw(pen.Canvas, 0, -25);
        int above = Math.Min(number, MostInRow);
        Dots(above, number > MostInRow ? 22 : 30);
        Dots(number - above, 38);

        void Dots(int count, float y)
        {
            for (int i = 0; i < count; i++) pen.Mark(Shape.Oval((i - (count - 1) / 2f) * 16, y, 6, 6), ink);
        }
    });

    static void Stone(Pen pen, SKColor colour) => pen.Fill(Shape.Oval(0, 0, 39, 23), colour, 5);

    static Picture Slot(SKColor colour) => Pen.Draw(pen =>
    {
        const float Half = Tile / 2;
        SKPath hollow = Shape.Box(-Half, -Half, Tile, Tile, 22);
        pen.Mark(hollow, Mix(colour, Cocoa, 0.45f));
        pen.Mark(Shape.Box(-Half, 12 - Half, Tile, Tile, 22), Mix(colour, Cocoa, 0.2f), hollow);
        using SKPathEffect dashes = SKPathEffect.CreateDash([18, 13], 0);
        using var line = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 6, StrokeCap = SKStrokeCap.Round, Color = Clear(Milk, 0.85f), PathEffect = dashes, IsAntialias = true };
        pen.Canvas.DrawPath(Shape.Box(-40, -40, 80, 80, 15), line);
    });

    static Picture Sign(Action<Pen> draw) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        pen.At(0, 0, 1.2f, () => draw(pen));
    });

    static void Steps(Pen pen, SKColor colour)
    {
        foreach (int side in new[] { -1, 1 }) pen.At(side * 15, side * -8, 0.76f, () =>
        {
            pen.Mark(Shape.Blob(0, -14, 13, -4, 9, 14, 11, 26, 0, 32, -11, 26, -9, 14, -13, -4), colour);
            for (int toe = -2; toe <= 2; toe++) pen.Mark(Shape.Oval(toe * 7, -22 + MathF.Abs(toe) * 2.5f, 3.6f, 4.6f), colour);
        }, side * 8);
    }
}
