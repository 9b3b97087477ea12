namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>The chart below the question: which dots are which letter, in the child's language. Its tablets look like those on the mat.</summary>
static class CCB2_BrailleController
{
    const float Row = 82, Edge = 10, Width = 1236;

    public static readonly SKColor Slate = Mix(Sand, Clay, 0.45f);

    /// <summary>Of the letters with accents only those that a word has: the others would make all dots small.</summary>
    static readonly Picture BR = Draw("ABCDEFGHIJKLMN", "OÓPQRSTUVWXYZ"), US = Draw("ABCDEFGHIJKLM", "NOPQRSTUVWXYZ"), ES = Draw(spanish: true, "ABCDEFGHIJKLMN", "ÑOÓPQRSTUVWXYZ");

    public static Prop Chart() => new(LocalizationSprite2021.GetCorrectSpriteLocalized(BR, US, ES)!, at: Place.Top(106), name: "Chart");

    /// <summary>A tablet of the chart, on one piece of paper with its letter.</summary>
    public static void DrawLetter(Pen pen, char letter, bool spanish = false, bool isFound = false)
    {
        pen.Mark(Shape.Box(-41, -39, 82, 78, 12), isFound ? Sun : Milk);
        pen.Line = 2.6f;
        pen.Fill(Shape.Box(-36, -34, 40, 68, 10), Pictures.Earth, 3);
        Braille.Draw(pen, letter, -16, 0, 20, Milk, spanish);
        new TextBlock($"{letter}", new TextStyle(32, Cocoa, Weight.Bold)).Draw(pen.Canvas, 23, 0);
    }

    static Picture Draw(params string[] rows) => Draw(spanish: false, rows);

    static Picture Draw(bool spanish, params string[] rows) => Pen.Draw(pen =>
    {
        float column = (Width - 2 * Edge) / rows.Max(row => row.Length);
        pen.Line = 5;
        pen.Fill(Shape.Box(-Width / 2, 0, Width, rows.Length * Row + 2 * Edge, 22), Slate, 5);
        foreach (var (y, row) in rows.Index())
            foreach (var (x, letter) in row.Index())
                pen.At((x - (row.Length - 1) / 2f) * column, Edge + (y + 0.5f) * Row, 1, () => DrawLetter(pen, letter, spanish));
    });
}
