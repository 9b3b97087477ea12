using System.Runtime.InteropServices;

namespace Art;

// Materials on whose surface the whole picture lies.
public sealed partial class Material
{
    static SKPoint Turned(float degrees, float reach) => new(reach * MathF.Cos(degrees * MathF.PI / 180), reach * MathF.Sin(degrees * MathF.PI / 180));

    /// <summary>Also the outlines are sand, only damper, and single grains glitter.</summary>
    static void DrawSand(SKCanvas canvas, Picture picture, SKRect room)
    {
        using (SKColorFilter grey = Colours(0, 1.15f, -0.05f), sand = Between(Mix(Clay, Chestnut, 0.2f), Mix(Sand, Milk, 0.2f)), damp = SKColorFilter.CreateCompose(sand, grey)) DrawThrough(canvas, picture, damp);
        DrawRelief(canvas, picture, room);
        float grain = Math.Clamp(MathF.Max(room.Width, room.Height) / 110, 1, 2.6f);
        var chance = new Random(4);
        using SKPaint light = Over(Clear(Milk, 0.5f)), shade = Over(Clear(Chestnut, 0.35f));
        for (int i = 0; i < 900; i++) canvas.DrawCircle(room.Left + room.Width * chance.NextSingle(), room.Top + room.Height * chance.NextSingle(), grain * (0.5f + 0.5f * chance.NextSingle()), i % 2 == 0 ? light : shade);
    }

    /// <summary>The darker it was, the more chalk. It skips where the board is rough.</summary>
    static void DrawChalk(SKCanvas canvas, Picture picture, SKRect room)
    {
        const float Dark = 1.9f;
        using (SKColorFilter lines = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0.98f, 0, 0, 0, 0, 0.96f, 0, 0, 0, 0, 0.9f, -Dark, -Dark, -Dark, 2.9f, 0])) DrawThrough(canvas, picture, lines);
        var chance = new Random(5);
        using var rough = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true, Color = Clear(Night, 0.5f) };
        for (int i = 0; i < 700; i++) canvas.DrawCircle(room.Left + room.Width * chance.NextSingle(), room.Top + room.Height * chance.NextSingle(), 0.9f, rough);
    }

    /// <summary>Slopes toward the upper left are lit, the others lie in shade. Half as fine as the picture, which is much quicker.</summary>
    static void DrawRelief(SKCanvas canvas, Picture picture, SKRect room)
    {
        const float Scale = 0.5f;
        using SKBitmap heights = Small(picture, room, Scale);
        var relief = new SKBitmap(heights.Info);
        Span<uint> from = MemoryMarshal.Cast<byte, uint>(heights.GetPixelSpan()), to = MemoryMarshal.Cast<byte, uint>(relief.GetPixelSpan());
        to.Clear();
        int width = heights.Width;
        for (int y = 1; y < heights.Height - 1; y++)
            for (int x = 1; x < width - 1; x++)
            {
                int at = y * width + x, slope = Height(from[at + width + 1]) - Height(from[at - width - 1]);
                SKColor colour = slope > 0 ? Linen : Brick;
                int alpha = slope > 0 ? Math.Min(slope, 100) : Math.Min(-slope, 190);
                to[at] = (uint)(colour.Red * alpha / 255 | colour.Green * alpha / 255 << 8 | colour.Blue * alpha / 255 << 16 | alpha << 24);
            }
        using SKImage image = SKImage.FromBitmap(relief);
        using SKPaint paint = Over(Milk);
        canvas.DrawImage(image, room, new SKSamplingOptions(SKFilterMode.Linear), paint);

        static int Height(uint pixel) => (int)((pixel & 255) * 3 + (pixel >> 8 & 255) * 6 + (pixel >> 16 & 255)) / 10;
    }

    static void DrawPlaster(SKCanvas canvas, Picture picture, SKRect room)
    {
        using (SKColorFilter faded = Colours(0.74f, 0.86f, 0.09f)) DrawThrough(canvas, picture, faded);
        using (SKPaint wall = Over(Clear(Sand, 0.2f))) canvas.DrawRect(room, wall);
        var chance = new Random(5);
        float size = MathF.Max(room.Width, room.Height) / 100;
        using SKPaint bare = Over(Mix(Linen, Sand, 0.35f)), edge = Over(Clear(Chestnut, 0.4f)), worn = Over(Clear(Linen, 0.2f)), crack = Over(Clear(Chestnut, 0.5f), MathF.Max(1.4f, size * 0.2f));
        for (int i = 0; i < 20; i++) canvas.DrawPath(Chip(Along(room.Left, room.Width), Along(room.Top, room.Height), size * chance.Next(2, 6)), worn);
        for (int i = 0; i < 18; i++)                                  // along the edges the paint has come off
        {
            float t = i / 2 % 2 == 0 ? Along(0, 1) : i % 2, u = i / 2 % 2 == 0 ? i % 2 : Along(0, 1);
            SKPath patch = Chip(room.Left + t * room.Width, room.Top + u * room.Height, size * chance.Next(2, 7));
            canvas.DrawPath(patch.Move(-size * 0.25f, -size * 0.3f), edge);
            canvas.DrawPath(patch, bare);
        }
        for (int i = 0; i < 6; i++)
        {
            float x = Along(room.Left, room.Width), y = i % 2 == 0 ? room.Top : room.Bottom, down = i % 2 == 0 ? size : -size;
            var points = new List<float> { x, y };
            for (int bend = 0; bend < 6; bend++) points.AddRange([x += size * (chance.NextSingle() * 6 - 3), y += down * (1 + 3 * chance.NextSingle())]);
            canvas.DrawPath(Shape.Svg($"M{points[0]} {points[1]}L{points[2]} {points[3]}L{points[4]} {points[5]}L{points[6]} {points[7]}L{points[8]} {points[9]}L{points[10]} {points[11]}"), crack);
        }

        float Along(float from, float length) => from + length * chance.NextSingle();

        SKPath Chip(float x, float y, float reach) => Shape.Round(reach * 0.12f,
            [.. Enumerable.Range(0, 9).Select(i => Turned(i * 40, reach * (0.6f + 0.6f * chance.NextSingle()))).SelectMany(corner => new[] { x + corner.X * 1.4f, y + corner.Y })]);
    }

    /// <summary>Grey becomes a colour between two.</summary>
    static SKColorFilter Between(SKColor dark, SKColor light)
    {
        static float Step(byte from, byte to) => (to - from) / 255f;
        return SKColorFilter.CreateColorMatrix([
            Step(dark.Red, light.Red), 0, 0, 0, dark.Red / 255f,
            0, Step(dark.Green, light.Green), 0, 0, dark.Green / 255f,
            0, 0, Step(dark.Blue, light.Blue), 0, dark.Blue / 255f,
            0, 0, 0, 1, 0]);
    }
}
