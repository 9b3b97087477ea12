namespace Art;

// Materials in which the picture is put together of many small pieces, each of one colour.
public sealed partial class Material
{
    static void DrawMosaic(SKCanvas canvas, Picture picture, SKRect room)
    {
        float size = Math.Clamp(MathF.Max(room.Width, room.Height) / 96, 4.6f, 14);
        DrawFlat(canvas, picture, Mix(Mushroom, Linen, 0.15f));
        var colourAt = Samples(picture, room, size);
        var chance = new Random(4);
        using SKPaint paint = Over(Milk);
        void Lay(float x, float y, float width, float height, SKColor colour)
        {
            if (colour.Alpha <= 100) return;
            paint.Color = Uneven(colour, chance, 0.12f);
            canvas.DrawRoundRect(x, y, width - size * 0.13f, height - size * 0.13f, size * 0.16f, size * 0.16f, paint);
        }
        for (float row = room.Top - 2 * size; row < room.Bottom + size; row += size)
            for (float x = room.Left - size * chance.NextSingle(), width; x < room.Right; x += width)
            {
                width = size * (0.85f + 0.4f * chance.NextSingle());
                float y = row + size * 0.8f * MathF.Sin((x + row * 0.4f) / (size * 9)), halfWidth = width / 2, half = size / 2;
                SKColor[] parts = [.. Enumerable.Range(0, 4).Select(i => colourAt(x + (i % 2 + 0.5f) * halfWidth, y + (i / 2 + 0.5f) * half))];
                if (parts.Max(Brightness) - parts.Min(Brightness) < 70) Lay(x, y, width, size, parts[0]);
                else                                                  // faces and edges are laid of smaller stones
                    for (int i = 0; i < 4; i++) Lay(x + i % 2 * halfWidth, y + i / 2 * half, halfWidth, half, parts[i]);
            }
    }

    static int Brightness(SKColor colour) => colour.Red + colour.Green + colour.Blue + colour.Alpha;

    static void DrawCloth(SKCanvas canvas, Picture picture, SKRect room)
    {
        float wide = Math.Clamp(MathF.Max(room.Width, room.Height) / 110, 4, 11), high = wide * 0.86f;
        using (SKColorFilter deep = Colours(1, 0.72f)) DrawThrough(canvas, picture, deep);
        var colourAt = Samples(picture, room, wide);
        var chance = new Random(4);
        using SKPaint paint = Over(Milk, wide * 0.42f);
        int row = 0;
        for (float y = room.Top; y < room.Bottom; y += high, row++)
            for (float x = room.Left; x < room.Right; x += wide)
            {
                SKColor colour = colourAt(x + wide / 2, y + high / 2);
                if (colour.Alpha <= 100) continue;
                paint.Color = Uneven(colour, chance, 0.08f);
                canvas.DrawLine(x + wide * 0.24f, y + high * 0.1f, x + wide * 0.5f, y + high * 0.75f, paint);
                paint.Color = Mix(paint.Color, Light(colour), 0.3f);
                canvas.DrawLine(x + wide * 0.78f, y + high * 0.1f, x + wide * 0.52f, y + high * 0.75f, paint);
            }
    }

    /// <summary>No two stones or threads have quite the same colour.</summary>
    static SKColor Uneven(SKColor colour, Random chance, float most)
    {
        float by = chance.NextSingle() * 2 - 1;
        return Mix(colour.WithAlpha(255), by > 0 ? Milk : Cocoa, MathF.Abs(by) * most);
    }
}
