namespace Kelmo.Games.ACuraDoCegoBartimeu2;

/// <summary>The chart along the upper edge: which dots are which letter, in the child's language.</summary>
static class CCB2_BrailleController
{
    const float Column = 72, Row = 56, Edge = 10;
    const int Columns = 13;

    static readonly Picture BR = Draw("ÁÀÂÃÇÉÊÍÓÔÕÚ"), US = Draw(""), ES = Draw("ÁÉÍÑÓÚÜ", spanish: true);

    public static Prop Chart() => new(LocalizationSprite2021.GetCorrectSpriteLocalized(BR, US, ES)!, at: Place.Top(8, -44), name: "Chart");

    /// <summary>A tablet of the chart with its letter beside it.</summary>
    public static void DrawLetter(Pen pen, char letter, bool spanish = false, bool isFound = false)
    {
        pen.Mark(Shape.Box(-34, -26, 68, 52, 12), isFound ? Sun : Clear(Milk, 0.14f));
        pen.Line = 2.6f;
        pen.Fill(Shape.Box(-30, -22, 32, 44, 8), Pictures.Earth, 3);
        Braille.Draw(pen, letter, -14, 0, 13, Milk, spanish);
        new TextBlock($"{letter}", new TextStyle(31, isFound ? Cocoa : Milk, Weight.Bold)).Draw(pen.Canvas, 18, 0);
    }

    /// <param name="accented">Come below the alphabet.</param>
    static Picture Draw(string accented, bool spanish = false) => Pen.Draw(pen =>
    {
        string[] rows = ["ABCDEFGHIJKLM", "NOPQRSTUVWXYZ", .. accented == "" ? Array.Empty<string>() : [accented]];
        float width = Columns * Column + 2 * Edge;
        SKPath slate = Shape.Box(-width / 2, 0, width, rows.Length * Row + 2 * Edge, 22);
        pen.Line = 5;
        pen.Fill(slate, Mix(Night, Plum, 0.35f), 0);
        foreach (var (y, row) in rows.Index())
            foreach (var (x, letter) in row.Index())
                pen.At((x - (row.Length - 1) / 2f) * Column, Edge + (y + 0.5f) * Row, 1, () => DrawLetter(pen, letter, spanish));
    });
}
