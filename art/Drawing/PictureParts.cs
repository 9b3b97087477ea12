namespace Art;

/// <summary>
/// A picture cut into equal parts, row by row, each around its own middle:
/// <code>Picture[] tiles = PictureParts.Cut(story, columns: 3, rows: 3);</code>
/// </summary>
public static class PictureParts
{
    /// <summary>Neighbours share a hair, else a line would shine through between them.</summary>
    const float Shared = 0.5f;

    /// <summary>Two parts that differ by less than this, from 0 to 1, look the same to a child.</summary>
    const float Alike = 0.03f;

    /// <param name="rim">Width of a light edge around each part, for those that lie about.</param>
    public static Picture[] Cut(Picture picture, int columns, int rows, float rim = 0)
    {
        SKRect[] places = Places(picture, columns, rows);
        return [.. places.Select(place =>
        {
            float width = place.Width / 2, height = place.Height / 2;
            var frame = new SKRect(-width - Shared, -height - Shared, width + Shared, height + Shared);
            return Pen.Draw(pen =>
            {
                pen.Inside(Shape.Box(frame.Left, frame.Top, frame.Width, frame.Height, 0), () => pen.At(-place.MidX, -place.MidY, 1, () => picture.Draw(pen.Canvas)));
                if (rim > 0) pen.Stroke(Shape.Box(rim / 2 - width, rim / 2 - height, 2 * width - rim, 2 * height - rim, 0), Clear(Milk, 0.85f), rim);
            }, frame);
        })];
    }

    /// <summary>One place of a picture, around its own middle: a closer look at who stands there.</summary>
    /// <param name="place">Seen from the picture's 0, with y downwards.</param>
    public static Picture Part(Picture picture, SKRect place)
    {
        SKRect frame = SKRect.Create(-place.Width / 2, -place.Height / 2, place.Width, place.Height);
        return Pen.Draw(pen => pen.Inside(Shape.Box(frame.Left, frame.Top, frame.Width, frame.Height, 0), () => pen.At(-place.MidX, -place.MidY, 1, () => picture.Draw(pen.Canvas))), frame);
    }

    /// <summary>Where the parts lie in the picture, with y downwards.</summary>
    public static SKRect[] Places(Picture picture, int columns, int rows)
    {
        SKRect whole = picture.Bounds;
        float width = whole.Width / columns, height = whole.Height / rows;
        return [.. Enumerable.Range(0, columns * rows).Select(i => SKRect.Create(whole.Left + i % columns * width, whole.Top + i / columns * height, width, height))];
    }

    /// <summary>
    /// A number for each part. Parts that look the same have the same one, so that nobody is told that a picture which looks
    /// right is wrong: two pieces of sky may change places.
    /// </summary>
    public static int[] Numbers(Picture picture, int columns, int rows)
    {
        const int Samples = 14;
        SKRect[] places = Places(picture, columns, rows);
        SKColor[][] looks = [.. places.Select(place => Enumerable.Range(0, Samples * Samples).Select(i =>
            picture.ColourAt(place.Left + (i % Samples + 0.5f) * place.Width / Samples, place.Top + (i / Samples + 0.5f) * place.Height / Samples)).ToArray())];
        return [.. looks.Select(look => Array.FindIndex(looks, other => Difference(look, other) < Alike))];
    }

    static double Difference(SKColor[] one, SKColor[] other) =>
        one.Zip(other, (a, b) => (Math.Abs(a.Red - b.Red) + Math.Abs(a.Green - b.Green) + Math.Abs(a.Blue - b.Blue)) / 765.0).Average();
}
