using SkiaSharp;

namespace Kelmo.Games.EliasEliseu2;

/// <summary>Dice, numbers and what the ravens sit on.</summary>
static class Pictures
{
    public const float Tile = 88;

    const int MostInRow = 5;

    /// <summary>A die and its slot have the same colour.</summary>
    public static readonly SKColor[] Colours = [Coral, Lake, Plum];

    static readonly SKColor paper = Mix(Milk, Linen, 0.4f);

    /// <summary>From 0 to 9: as the ravens hold them, and as they were wrong.</summary>
    public static readonly Picture[]
        Numbers = [.. Enumerable.Range(0, 10).Select(number => Number(number, paper, Cocoa))],
        RedNumbers = [.. Enumerable.Range(0, 10).Select(number => Pen.Draw(pen =>
        {
            Number(number, Mix(Coral, Pomegranate, 0.35f), Milk).Draw(pen.Canvas);
            pen.At(34, 34, 0.72f, () => Ui.Wrong.Draw(pen.Canvas));
        }))];

    /// <summary>The faces of each die.</summary>
    public static readonly Picture[][] Dice = [.. Colours.Select(colour => Enumerable.Range(1, 6).Select(number => Pen.Draw(pen => pen.At(0, 52, 1.44f, () => Things.Die(pen, number, colour)))).ToArray())];

    /// <summary>What a die and its number lie on.</summary>
    public static readonly Picture[] DieBoards = [.. Colours.Select(colour => Sum.BoardOf(colour))];

    /// <summary>Where each die will come to rest: its pale shape.</summary>
    public static readonly Picture[] DiePlaces = [.. Colours.Select(colour => Pen.Draw(pen =>
    {
        SKPath place = Shape.Box(-46, -46, 92, 92, 20);
        pen.Mark(place, Clear(Mix(colour, Milk, 0.5f), 0.55f));
        pen.Stroke(place, Clear(colour, 0.8f), 5);
        foreach (var (x, y) in new[] { (-20, -20), (0, 0), (20, 20) }) pen.Mark(Shape.Oval(x, y, 8, 8), Clear(Milk, 0.85f));
    }))];

    /// <summary>Hollows as large as a number's card.</summary>
    public static readonly Picture[] Slots = [.. Colours.Select(Slot)];

    public static readonly Picture
        /// <summary>So many steps he takes: the number for them lies beside the feet.</summary>
        ResultSlot = Slot(Olive), StepsBoard = Sum.BoardOf(Olive, isResult: true),
        Feet = Pen.Draw(pen => pen.At(0, 0, 1.15f, () => Steps(pen, Mix(Olive, Cypress, 0.5f)))),
        /// <summary>A stone on which he will step.</summary>
        Step = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 37, 24), Olive, 5);
            pen.At(0, 0, 0.56f, () => Steps(pen, Milk));
        }),
        /// <summary>Which number is it?</summary>
        UnknownDie = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Box(-52, -52, 104, 104, 22), Mix(Plum, Milk, 0.62f), 8);
            new TextBlock("?", new TextStyle(76, Plum, Weight.Bold)).Draw(pen.Canvas, 0, 0);
        }),
        Plus = Sign(pen =>
        {
            pen.Fill(Shape.Box(-20, -6, 40, 12, 5), Milk, 3);
            pen.Fill(Shape.Box(-6, -20, 12, 40, 5), Milk, 3);
        }),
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
            pen.At(-30, 34, 0.26f, () => Things.Die(pen, 5));
            pen.At(30, 34, 0.26f, () => Things.Die(pen, 3));
        }),
        Raven = Animals.Raven.Head,
        GameIcon = Pen.Draw(pen =>
        {
            pen.Gradient(Shape.Round(14, -92, 70, -30, -58, 6, -14, 34, -46, 94, 70), -58, 70, Mix(Lilac, Rose, 0.3f), Heather);
            pen.Mark(Shape.Round(5, -42, -34, -30, -56, -10, -32, -24, -26), Milk);
            pen.At(-28, 78, 1, () => Things.Die(pen, 5, Coral), -8);
            pen.At(44, 80, 0.85f, () => Things.Die(pen, 3, Lake), 10);
        });

    /// <summary>With as many dots, for who counts and doesn't read.</summary>
    static Picture Number(int number, SKColor colour, SKColor ink) => Pen.Draw(pen =>
    {
        pen.Fill(Shape.Box(-Tile / 2, -Tile / 2, Tile, Tile, 18), colour, 7);
        new TextBlock($"{number}", new TextStyle(58, ink, Weight.Bold)).Draw(pen.Canvas, 0, -14);
        int above = Math.Min(number, MostInRow);
        Dots(above, number > MostInRow ? 18 : 25);
        Dots(number - above, 31);

        void Dots(int count, float y)
        {
            for (int i = 0; i < count; i++) pen.Mark(Shape.Oval((i - (count - 1) / 2f) * 13, y, 5, 5), ink);
        }
    });

    static Picture Slot(SKColor colour) => Pen.Draw(pen =>
    {
        SKPath hollow = Shape.Box(-44, -44, 88, 88, 18);
        pen.Mark(hollow, Mix(colour, Cocoa, 0.45f));
        pen.Mark(Shape.Box(-44, -34, 88, 88, 18), Mix(colour, Cocoa, 0.2f), hollow);
        using SKPathEffect dashes = SKPathEffect.CreateDash([15, 11], 0);
        using var line = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round, Color = Clear(Milk, 0.85f), PathEffect = dashes, IsAntialias = true };
        pen.Canvas.DrawPath(Shape.Box(-33, -33, 66, 66, 12), line);
    });

    static Picture Sign(Action<Pen> draw) => Pen.Draw(pen =>
    {
        pen.Line = 4;
        draw(pen);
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
