using Painting;
using SkiaSharp;

namespace Kelmo.Games.DrawingEasy;

/// <summary>What is seen in this game only.</summary>
static class Pictures
{
    const float PencilWide = 84, PencilHigh = 104, Cone = 48;

    /// <summary>The book from above: its cover, its pages, and the rings that hold them.</summary>
    public static readonly Picture Book = Pen.Draw(pen =>
    {
        const float Left = -452, Top = -358, Wide = 904, High = 566;
        pen.Mark(Shape.Box(Left - 18, Top + 10, Wide + 48, High + 18, 30), Clear(Plum, 0.22f));
        pen.Fill(Shape.Box(Left - 22, Top - 10, Wide + 34, High + 20, 26), Coral, 6);
        pen.Mark(Shape.Box(Left + 4, Top + 6, Wide, High, 16), Mix(Linen, Mushroom, 0.35f));
        pen.Mark(Shape.Box(Left, Top, Wide, High, 16), Milk);
        for (float y = Top + 34; y < Top + High - 20; y += 46)
        {
            pen.Mark(Shape.Oval(Left + 14, y, 7, 7), Clear(Cocoa, 0.35f));
            pen.Stroke(Shape.Curve(Left + 14, y, Left - 8, y - 9, Left - 30, y), Cocoa, 10);
            pen.Stroke(Shape.Curve(Left + 14, y, Left - 8, y - 9, Left - 30, y), Silver, 5);
        }
    });

    /// <summary>A drawing book that lies open, as who stands before it sees it.</summary>
    public static readonly Picture OpenBook = Pen.Draw(pen =>
    {
        pen.Line = 6;
        pen.Shadow(0, 34, 430);
        pen.Piece(() =>
        {
            pen.Fill(Shape.Round(14, -330, -78, 330, -78, 430, 40, -430, 40), Coral, 8);
        });
        pen.Mark(Shape.Round(10, -316, -74, 316, -74, 408, 22, -408, 22), Mix(Linen, Mushroom, 0.3f));
        pen.Mark(Shape.Round(10, -316, -80, 316, -80, 404, 12, -404, 12), Milk);
        pen.Mark(Shape.Oval(0, -38, 300, 18), Clear(Plum, 0.16f));
    });

    /// <summary>An empty page, on which a drawing is chosen.</summary>
    public static readonly Picture Sheet = Pen.Draw(pen => pen.Fill(Shape.Box(-164, -112, 328, 224, 18), Milk, 5));

    /// <summary>Somebody has tried all pencils at the foot of the page.</summary>
    public static readonly Picture Scribble = Pen.Draw(pen =>
    {
        SKColor[] colours = [Pomegranate, Apricot, Sun, Meadow, Sky, Denim, Plum];
        for (int i = 0; i < colours.Length; i++)
        {
            float x = -390 + i * 130;
            pen.Stroke(Shape.Curve(x - 50, 8, x - 36, -20, x - 24, 14, x - 8, -22, x + 6, 14, x + 22, -20, x + 34, 12, x + 50, -14), Mix(colours[i], Milk, 0.15f), 11);
        }
    });

    /// <summary>Two pages, one behind the other: there are more drawings.</summary>
    public static void DrawPages(Pen pen)
    {
        pen.At(10, -6, 1, () => pen.Fill(Shape.Box(-24, -20, 48, 38, 4), Mix(Milk, Silver, 0.4f), 0), degrees: 14);
        pen.At(-4, 3, 1, () =>
        {
            pen.Fill(Shape.Box(-27, -21, 54, 42, 4), Milk, 0);
            pen.Mark(Shape.Round(2, -22, 16, -7, -6, 4, 8, 11, 1, 22, 16), Meadow);
            pen.Mark(Shape.Oval(12, -10, 6, 6), Sun);
        }, degrees: -5);
    }

    /// <summary>A small copy in full colour, as it lies beside a page to colour.</summary>
    public static Picture Example(Picture coloured) => Pen.Draw(pen =>
    {
        const float Wide = 148;
        float scale = Wide / PageToColour.Size.X, high = PageToColour.Size.Y * scale;
        pen.At(0, 0, 1, () =>
        {
            pen.Mark(Shape.Box(-Wide / 2 - 4, -high / 2 - 2, Wide + 18, high + 18, 10), Clear(Plum, 0.22f));
            pen.Fill(Shape.Box(-Wide / 2 - 7, -high / 2 - 7, Wide + 14, high + 14, 8), Milk, 0);
            pen.At(0, 0, scale, () => coloured.Draw(pen.Canvas));
        }, degrees: 5);
    });

    public static readonly Picture Tray = Pen.Draw(pen => Wood.Box(pen, 970, 40, 14, Honey, 0), SKRect.Create(-500, -24, 1000, 24));

    /// <summary>Its wood and its outline; paint and face lie on it.</summary>
    public static readonly Picture Pencil = Pen.Draw(pen => pen.Piece(() =>
    {
        pen.Fill(Shape.Round(5, -PencilWide / 2, 40, -PencilWide / 2, -PencilHigh, 0, -PencilHigh - Cone, PencilWide / 2, -PencilHigh, PencilWide / 2, 40), Sand, 5);
    }));

    /// <summary>White: it takes the colour that it gives.</summary>
    public static readonly Picture PencilPaint = Pen.Draw(pen =>
    {
        SKPath body = Shape.Round(4, -PencilWide / 2, 40, -PencilWide / 2, -PencilHigh + 8, -PencilWide / 6, -PencilHigh - 2,
            PencilWide / 6, -PencilHigh - 2, PencilWide / 2, -PencilHigh + 8, PencilWide / 2, 40);
        pen.Mark(body, SKColors.White);
        pen.Mark(Shape.Box(PencilWide / 6, -PencilHigh - 10, PencilWide / 3, PencilHigh + 60, 0), new SKColor(216, 208, 214), body);
        pen.Mark(Shape.Box(-PencilWide / 2 + 7, -PencilHigh + 12, 6, PencilHigh, 3), new SKColor(255, 255, 255, 255), body);
        pen.Mark(Shape.Round(3, -9, -PencilHigh - 21, 0, -PencilHigh - Cone + 2, 9, -PencilHigh - 21), SKColors.White);
    });

    public static readonly Picture PencilFace = Pen.Draw(pen =>
    {
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Oval(side * 12, -62, 8.5f, 9.5f), Milk);
            pen.Mark(Shape.Oval(side * 12, -63, 5, 6.2f), Cocoa);
        }
        pen.Stroke(Shape.Curve(-10, -43, 0, -36, 10, -43), Cocoa, 4);
    });

    /// <summary>A lion that the child has half finished gets up from its page.</summary>
    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.At(-6, 78, 0.27f, () => OpenBook.Draw(pen.Canvas));
        var lion = new ColouringPage(page => Animals.Lion.Draw(page));
        int number = 0;
        foreach (ColouringPage.Area area in lion.Areas)
            if (number++ % 3 != 2) lion.Give(area, area.Colour);
        Picture drawn = lion.Picture;
        float scale = 172 / drawn.Bounds.Height;
        pen.At(-drawn.Bounds.MidX * scale - 12, 74 - drawn.Bounds.Bottom * scale, scale, () => drawn.Draw(pen.Canvas));
        pen.At(84, 74, 0.85f, () =>
        {
            Pencil.Draw(pen.Canvas);
            Tinted.Draw(pen, PencilPaint, Apricot);
            PencilFace.Draw(pen.Canvas);
        }, degrees: 18);
    });
}
