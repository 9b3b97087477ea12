using SkiaSharp;

namespace Kelmo.Games.GreetingCards;

/// <summary>Pots of paint and of patterns, for all games in which cards are made.</summary>
public static class CardPictures
{
    const float Tile = 48;

    /// <summary>What can be stamped. Each repeats itself and lies on white.</summary>
    public static readonly Picture[] Patterns =
    [
        Stamp(pen => { pen.Mark(Shape.Oval(12, 12, 8, 8), Coral); pen.Mark(Shape.Oval(36, 36, 8, 8), Coral); }),
        Stamp(pen => { pen.Mark(Shape.Box(0, 0, 12, Tile, 0), Sky); pen.Mark(Shape.Box(24, 0, 12, Tile, 0), Sky); }),
        Stamp(pen => { pen.Mark(Shape.Heart(12, 12, 9), Pomegranate); pen.Mark(Shape.Heart(36, 36, 9), Rose); }),
        Stamp(pen => { pen.Mark(Shape.Star(12, 12, 11), Sun); pen.Mark(Shape.Star(36, 36, 11), Apricot); }),
        Stamp(pen => { pen.Mark(Shape.Box(0, 0, 24, 24, 0), Mint); pen.Mark(Shape.Box(24, 24, 24, 24, 0), Mint); }),
        Stamp(pen =>
        {
            foreach (float y in new[] { 12f, 36f }) pen.Stroke(Shape.Svg($"M-12 {y}Q0 {y - 14} 12 {y}T36 {y}T60 {y}"), Lake, 6);
        }),
        Stamp(pen =>
        {
            foreach (var (x, y, colour) in new[] { (12f, 12f, Lilac), (36f, 36f, Plum) })
            {
                for (int i = 0; i < 5; i++) pen.Mark(Shape.Oval(x + 6.5f * MathF.Cos(i * MathF.Tau / 5), y + 6.5f * MathF.Sin(i * MathF.Tau / 5), 4.6f, 4.6f), colour);
                pen.Mark(Shape.Oval(x, y, 4, 4), Sun);
            }
        }),
        Stamp(pen => { pen.Mark(Shape.Round(0, 0, 24, 24, 0, 48, 24, 24, 48), Clear(Apricot, 0.75f)); pen.Mark(Shape.Round(0, 12, 24, 24, 12, 36, 24, 24, 36), Milk); }),
    ];

    public static readonly Picture
        /// <summary>A pot for a colour, and the colour in it, which is white here.</summary>
        Pot = Pen.Draw(pen => { pen.Line = 3.5f; pen.Fill(Shape.Oval(0, 0, 37, 37), Linen, 4); }),
        Paint = Pen.Draw(pen => pen.Mark(Shape.Oval(0, 0, 32, 32), SKColors.White)),

        /// <summary>Brings the patterns, and the colours again.</summary>
        Dotted = Pen.Draw(pen => DrawPail(pen, [Coral, Sky, Sun, Meadow, Lilac])),
        Colourful = Pen.Draw(pen => DrawPail(pen, [])),

        /// <summary>Around what taps do now.</summary>
        Chosen = Pen.Draw(pen =>
        {
            pen.Stroke(Shape.Oval(0, 0, 40, 40), Cocoa, 12);
            pen.Stroke(Shape.Oval(0, 0, 40, 40), Sun, 7);
        });

    public static readonly Picture[] Pots = [.. Patterns.Select(pattern => Pen.Draw(pen =>
    {
        pen.Line = 3.5f;
        pen.Fill(Shape.Oval(0, 0, 37, 37), Linen, 4);
        pen.Mark(Shape.Oval(0, 0, 32, 32), Milk);
        pen.Pattern(Shape.Oval(0, 0, 32, 32), pattern);
    }))];

    /// <param name="dots">Without any there is paint of three colours in it.</param>
    static void DrawPail(Pen pen, SKColor[] dots)
    {
        pen.Line = 4.5f;
        SKPath pail = Shape.Round(9, -46, -26, 46, -26, 36, 46, -36, 46);
        pen.Fill(pail, Milk, 7);
        foreach (var (i, colour) in dots.Index()) pen.Mark(Shape.Oval((i % 3 - 1) * 22 + i / 3 * 11, i / 3 * 24, 8, 8), colour, pail);
        pen.Fill(Shape.Oval(0, -28, 48, 15), Linen, 4);
        for (int i = 0; i < 3 && dots.Length == 0; i++) pen.Mark(Shape.Oval((i - 1) * 24, -28, 13, 9), new[] { Coral, Sun, Lake }[i]);
    }

    static Picture Stamp(Action<Pen> draw) => Pen.Draw(draw, SKRect.Create(0, 0, Tile, Tile));
}
