/*
 * Recognises sums in the names of drawings and lays them out as pictures. Sum tries a subtraction
 * first and takes all else for an addition, so IsSum must have accepted the name before. The parts
 * are drawn by Picture in turn.
 */
using SkiaSharp;

namespace Kelmo.Films;

/// <summary>Sums for those who can't read them: in "2 lion + 2 sheep" they stand under each other, and of "3 rabbit - 1" the last one is nearly gone.</summary>
public static partial class Wardrobe
{
    const float RowHeight = 104, BetweenRows = 54;

    static bool IsSum(string drawing) => LessSome(drawing) is not null || (drawing.Split(" + ") is { Length: > 1 } parts && parts.All(Draws));

    static Picture Sum(string drawing) => LessSome(drawing) is var (count, one, away)
        ? Rows([.. Enumerable.Range(0, count).Select(i => i < count - away ? Picture(one) : NearlyGone(Picture(one)))])
        : Added([.. drawing.Split(" + ").Select(Picture)]);

    /// <summary>
    /// "3 rabbit - 1" gives (3, "rabbit", 1), but "3 rabbit - 3" gives null, since at least one
    /// must stay.
    /// </summary>
    static (int Count, string One, int Away)? LessSome(string drawing) =>
        drawing.Split(" - ") is [var all, var some] && Several(all) is var (count, one) && int.TryParse(some, out int away) && away > 0 && away < count
            ? (count, one, away)
            : null;

    static Picture Added(Picture[] parts) => Art.Pen.Draw(pen =>
    {
        for (int i = 0; i < parts.Length; i++)
        {
            SKRect room = parts[i].Bounds;
            // The parts lie evenly around 0: two get y -79 and 79, each scaled to a height of 104.
            float y = (i - (parts.Length - 1) / 2f) * (RowHeight + BetweenRows), scale = RowHeight / room.Height;
            pen.At(-room.MidX * scale, y - room.MidY * scale, scale, () => parts[i].Draw(pen.Canvas));
            if (i > 0) pen.At(0, y - (RowHeight + BetweenRows) / 2, 1, () => pen.Stroke(Shape.Svg($"M-17 0H17M0 -17V17"), Cocoa, 11));
        }
    });

    static Picture NearlyGone(Picture one) => Art.Pen.Draw(pen =>
    {
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha(70) };
        // Fading the layer as a whole keeps overlapping strokes from showing through each other.
        int before = pen.Canvas.SaveLayer(paint);
        one.Draw(pen.Canvas);
        pen.Canvas.RestoreToCount(before);
    });
}
