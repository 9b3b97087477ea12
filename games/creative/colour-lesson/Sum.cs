namespace Kelmo.Games.CaminhoVerdadeVida2;

/// <summary>Two colours and what they make, one of which is missing: "yellow + ? = green". Whoever can't read is asked by it.</summary>
sealed class Sum(string words)
{
    const string Missing = "?";

    /// <summary>The missing one is null.</summary>
    readonly SignedColour?[] parts = [.. words.Split(' ').Where((_, i) => i % 2 == 0).Select(Named)];

    /// <summary>On a cloth in the teacher's hand: a drop is missing.</summary>
    public void DrawOnCloth(Pen pen) => pen.At(0, -6, 1.08f, () => Pictures.DrawCloth(pen, Milk, () =>
    {
        pen.At(-25, 37, 0.33f, () => Pictures.DrawDrop(pen, parts[0]));
        pen.At(0, 40, 0.3f, () => Pictures.DrawPlus(pen, Cocoa));
        pen.At(25, 37, 0.33f, () => Pictures.DrawDrop(pen, parts[1]));
        pen.At(0, 61, 0.25f, () => DrawArrow(pen), 90);
        pen.At(0, 90, 0.33f, () => Pictures.DrawDrop(pen, parts[2]));
    }));

    /// <summary>In the maze a door is missing.</summary>
    /// <param name="answer">Found, it is there.</param>
    public Picture InARow(SignedColour? answer = null) => Pen.Draw(pen =>
    {
        DrawPart(-116, parts[0]);
        pen.At(-62, 0, 0.62f, () => Pictures.DrawPlus(pen, Cocoa));
        DrawPart(-8, parts[1]);
        pen.At(52, 0, 0.6f, () => DrawArrow(pen));
        DrawPart(112, parts[2]);

        void DrawPart(float x, SignedColour? part)
        {
            if (part is null) pen.At(x, 40, 0.58f, () => Pictures.DrawDoor(pen, answer));
            else pen.At(x, 2, 0.58f, () => Pictures.DrawDrop(pen, part));
        }
    });

    /// <summary>On a board, for panels.</summary>
    public Picture OnBoard => Pen.Draw(pen =>
    {
        Wood.Box(pen, 310, 104, 26, Milk, 6, gleam: false);
        InARow().Draw(pen.Canvas);
    });

    static void DrawArrow(Pen pen) => pen.Mark(Shape.Round(5, -34, -8, 2, -8, 2, -28, 36, 0, 2, 28, 2, 8, -34, 8), Cocoa);

    static SignedColour? Named(string name) => name == Missing ? null : SignedColour.All.First(it => it.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
}
