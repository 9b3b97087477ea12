namespace Kelmo.Games.RoziveZEdarad2;

/// <summary>A colour of the strip. Mixed ones have the signs of both colours that are in them.</summary>
sealed record Dye(string Name, string ColorClassification, SKColor Colour, params Badge[] Signs)
{
    static readonly string[] classes = ["neutra", "primaria", "secundaria", "terciaria"];

    /// <summary>In the order of the strip: three of each class.</summary>
    public static readonly Dye[] All =
    [
        Of(SignedColour.White, "neutra"), new("Grey", "neutra", Mix(Heather, Silver, 0.42f), Badge.Cloud, Badge.Paw), Of(SignedColour.Black, "neutra"),
        Of(SignedColour.Red, "primaria"), Of(SignedColour.Yellow, "primaria"), Of(SignedColour.Blue, "primaria"),
        Of(SignedColour.Orange, "secundaria"), Of(SignedColour.Green, "secundaria"), Of(SignedColour.Purple, "secundaria"),
        new("Lime", "terciaria", Mix(Meadow, Sun, 0.35f), Badge.Star, Badge.Leaf),
        new("Turquoise", "terciaria", Mix(Lake, Mint, 0.3f), Badge.Drop, Badge.Leaf),
        new("Raspberry", "terciaria", Mix(Pomegranate, Plum, 0.5f), Badge.Heart, Badge.Moon),
    ];

    const float StripWide = 98, StripHigh = 60;

    Picture? strip;

    /// <summary>A ball of wool.</summary>
    public Picture Wool { get; } = Pen.Draw(pen => DrawWool(pen, Colour, Signs));

    /// <summary>The words that it suits have so many pieces, from four on any number.</summary>
    public int Pieces => Array.IndexOf(classes, ColorClassification) + 1;

    /// <summary>On its button it lies as a strip with just as many pieces: that is the whole rule.</summary>
    public Picture Strip => strip ??= Pen.Draw(DrawStrip, SkiaSharp.SKRect.Create(-StripWide / 2, -StripHigh / 2, StripWide, StripHigh));

    /// <summary>How a syllable's piece of cloth looks in this colour.</summary>
    public Picture Cloth { get; } = Pen.Draw(pen => Pictures.DrawCloth(pen, Colour, Signs));

    public static void DrawSigns(Pen pen, Badge[] signs, SKColor on, float size)
    {
        if (signs is [Badge one]) pen.Draw(one, 0, 0, size, On(on));
        else
            for (int i = 0; i < signs.Length; i++) pen.Draw(signs[i], (i - 0.5f) * size * 1.7f, (i - 0.5f) * size * 0.6f, size * 0.74f, On(on));
    }

    void DrawStrip(Pen pen)
    {
        float wide = MathF.Min(52, StripWide / Pieces);
        pen.Line = 4;
        for (int i = 0; i < Pieces; i++)
        {
            Badge[] signs = Pieces == 1 ? Signs : [Signs[i % Signs.Length]];
            pen.At((i - (Pieces - 1) / 2f) * wide, 0, 1, () =>
            {
                pen.Fill(Shape.Box(1 - wide / 2, 2 - StripHigh / 2, wide - 2, StripHigh - 4, 8), Colour, 4);
                DrawSigns(pen, signs, Colour, 11);
            });
        }
    }

    static Dye Of(SignedColour colour, string colorClassification) => new(colour.Name, colorClassification, colour.Colour, colour.Sign);

    static void DrawWool(Pen pen, SKColor colour, Badge[] signs)
    {
        SKPath ball = Shape.Oval(0, 0, 40, 38);
        pen.Stroke(Shape.Curve(20, 34, 44, 42, 56, 30), Line(colour), 9);
        pen.Stroke(Shape.Curve(20, 34, 44, 42, 56, 30), colour, 4);
        pen.Fill(ball, colour, 7);
        foreach (float turn in new[] { -24f, -8, 8, 24 })
        {
            pen.Stroke(Shape.Curve(-44, turn - 10, 0, turn - 26, 44, turn - 4), Clear(Shade(colour), 0.55f), 3, ball);
            pen.Stroke(Shape.Curve(turn - 4, -44, turn + 14, 0, turn - 6, 44), Clear(Light(colour), 0.5f), 3, ball);
        }
        pen.Mark(Shape.Oval(0, 0, 27, 25), Clear(colour, 0.75f));
        DrawSigns(pen, signs, colour, 17);
    }
}
