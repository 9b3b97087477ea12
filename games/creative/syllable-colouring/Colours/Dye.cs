namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A tray's colour of wool. As many balls of it lie there as the words that it suits have pieces.</summary>
sealed record Dye(string Name, string ColorClassification, SKColor Colour)
{
    static readonly string[] classes = ["neutra", "primaria", "secundaria", "terciaria"];

    /// <summary>In the order of the trays: any four neighbours are one of each class. The first four are alike, so that a child looks at their number only.</summary>
    public static readonly Dye[] All = [.. Set("Turquoise", Mix(Lake, Mint, 0.3f)), .. Set("Raspberry", Mix(Pomegranate, Plum, 0.5f)), .. Set("Yellow", Sun)];

    public Picture Wool { get; } = Pen.Draw(pen => DrawWool(pen, Colour));

    /// <summary>The words that it suits have so many pieces, from four on any number.</summary>
    public int Pieces => Array.IndexOf(classes, ColorClassification) + 1;

    static IEnumerable<Dye> Set(string name, SKColor colour) => classes.Select((kind, i) => new Dye($"{name} {i + 1}", kind, colour));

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
