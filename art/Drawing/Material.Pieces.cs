namespace Art;

// The material in which the picture is put together of many small pieces, each of one colour.
public sealed partial class Material
{
    /// <summary>So many points across a thread are known, so that one on an edge takes one side's colour.</summary>
    const int Fine = 4;

    static void DrawCloth(SKCanvas canvas, Picture picture, SKRect room)
    {
        float wide = Math.Clamp(MathF.Max(room.Width, room.Height) / 110, 4, 11), high = wide * 0.86f;
        using SKBitmap pixels = Small(picture, room, Fine / wide);
        using (SKColorFilter deep = Colours(1, 0.72f)) DrawJoints(canvas, pixels, room, deep);
        var chance = new Random(4);
        using SKPaint paint = Over(Milk, wide * 0.42f);
        int row = 0;
        for (float y = room.Top; y < room.Bottom; y += high, row++)
            for (float x = room.Left; x < room.Right; x += wide)
            {
                SKColor colour = ColourAt(pixels, room, x + wide / 2, y + high / 2);
                if (colour.Alpha <= 100) continue;
                paint.Color = Uneven(colour, chance, 0.08f);
                canvas.DrawLine(x + wide * 0.24f, y + high * 0.1f, x + wide * 0.5f, y + high * 0.75f, paint);
                paint.Color = Mix(paint.Color, Light(colour), 0.3f);
                canvas.DrawLine(x + wide * 0.78f, y + high * 0.1f, x + wide * 0.52f, y + high * 0.75f, paint);
            }
    }

    /// <summary>No two threads have quite the same colour.</summary>
    static SKColor Uneven(SKColor colour, Random chance, float most)
    {
        float by = chance.NextSingle() * 2 - 1;
        return Mix(colour.WithAlpha(255), by > 0 ? Milk : Cocoa, MathF.Abs(by) * most);
    }
}
