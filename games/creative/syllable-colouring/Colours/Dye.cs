namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A tray's colour of wool. As many balls of it lie there as the words that it suits have pieces.</summary>
sealed record Dye(string Name, string ColorClassification, SKColor Colour)
{
    static readonly string[] classes = ["neutra", "primaria", "secundaria", "terciaria"];

    /// <summary>In the order of the trays: any four neighbours are one of each class.</summary>
    public static readonly Dye[] All =
    [
        new("Grey", classes[0], Mix(Heather, Silver, 0.7f)), Of(SignedColour.Red, 2), Of(SignedColour.Orange, 3), new("Lime", classes[3], Mix(Meadow, Sun, 0.45f)),
        Of(SignedColour.White, 1), Of(SignedColour.Yellow, 2), Of(SignedColour.Green, 3), new("Turquoise", classes[3], Mix(Lake, Mint, 0.3f)),
        Of(SignedColour.Black, 1), Of(SignedColour.Blue, 2), Of(SignedColour.Purple, 3), new("Raspberry", classes[3], Mix(Pomegranate, Plum, 0.5f)),
    ];

    public Picture Wool { get; } = Pen.Draw(pen => DrawWool(pen, Colour));

    /// <summary>The words that it suits have so many pieces, from four on any number.</summary>
    public int Pieces => Array.IndexOf(classes, ColorClassification) + 1;

    static Dye Of(SignedColour colour, int pieces) => new(colour.Name, classes[pieces - 1], colour.Colour);

    static void DrawWool(Pen pen, SKColor colour)
    {
        SKPath ball = Shape.Oval(0, 0, 40, 38);
        pen.Fill(ball, colour, 7);
        foreach (float turn in new[] { -24f, -8, 8, 24 })
        {
            pen.Stroke(Shape.Curve(-44, turn - 10, 0, turn - 26, 44, turn - 4), Clear(Shade(colour), 0.55f), 3, ball);
            pen.Stroke(Shape.Curve(turn - 4, -44, turn + 14, 0, turn - 6, 44), Clear(Light(colour), 0.5f), 3, ball);
        }
    }
}
