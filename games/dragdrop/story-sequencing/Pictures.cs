namespace Kelmo.Games.DanielNaCova;

/// <summary>Numbers that a child can count who doesn't know them yet, and what they are put on.</summary>
static class Pictures
{
    public const float HungWidth = 398, HungHeight = 408;

    const float Radius = 54;

    static readonly SKColor gold = Mix(Sun, Straw, 0.35f);

    /// <summary>The nine moments of the story in their frames.</summary>
    public static readonly Picture[] Hung = [.. Moments.All.Select(moment => Hang(moment))];

    /// <summary>1 to 3, each with as many dots; and the same when they are right: green, with a tick.</summary>
    public static readonly Picture[]
        Numbers = [.. Enumerable.Range(1, Moments.PerPart).Select(number => Pen.Draw(pen => DrawNumber(pen, number, Apricot)))],
        RightNumbers = [.. Enumerable.Range(1, Moments.PerPart).Select(number => Pen.Draw(pen =>
        {
            DrawNumber(pen, number, Olive);
            pen.At(40, -38, 0.8f, () => Ui.Right.Draw(pen.Canvas));
        }))];

    public static readonly Picture
        /// <summary>Hangs below a picture and waits for its number.</summary>
        Ring = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, Radius + 5, Radius + 5), gold, 7);
            pen.Mark(Shape.Oval(0, 0, Radius - 6, Radius - 6), Mix(Straw, Clay, 0.35f));
            pen.Mark(Shape.Oval(0, 5, Radius - 10, Radius - 11), Mix(Linen, Straw, 0.2f));
        }),
        /// <summary>Behind the words that say which part it is.</summary>
        PartPlate = Pen.Draw(pen => pen.Fill(Shape.Box(-100, -28, 200, 56, 26), Linen, 6)),
        GameIcon = Pen.Draw(pen =>
        {
            pen.At(0, -14, 1.2f, () => Animals.Lion.DrawHead(pen));
            for (int i = 0; i < Moments.PerPart; i++) pen.At(i * 52 - 52, 54 - i % 2 * -6, 0.5f, () => DrawNumber(pen, i + 1, Apricot));
        });

    public static Picture Hang(Picture picture) => Ui.Framed(picture, HungWidth, HungHeight, gold);

    static void DrawNumber(Pen pen, int number, SKColor colour)
    {
        pen.Shadow(0, Radius + 2, Radius * 0.8f);
        pen.Fill(Shape.Oval(0, 0, Radius, Radius), colour, 8);
        pen.Mark(Shape.Oval(0, 0, Radius - 9, Radius - 9), Milk);
        new TextBlock($"{number}", new TextStyle(62, Cocoa, Weight.Bold)).Draw(pen.Canvas, 0, -9);
        for (int dot = 0; dot < number; dot++) pen.Mark(Shape.Oval((dot - (number - 1) / 2f) * 17, 29, 5.5f, 5.5f), colour);
    }
}
