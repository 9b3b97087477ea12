using System.Runtime.InteropServices;

namespace Art;

// Materials on whose surface the whole picture lies.
public sealed partial class Material
{
    /// <summary>The whole picture is sand: its outlines too, only damper, and single grains glitter.</summary>
    static void DrawSand(SKCanvas canvas, Picture picture, SKRect room)
    {
        using (SKColorFilter grey = Colours(0, 1.15f, -0.05f), sand = Between(Mix(Clay, Chestnut, 0.2f), Mix(Sand, Milk, 0.2f)))
        using (SKColorFilter damp = SKColorFilter.CreateCompose(sand, grey))
            DrawThrough(canvas, picture, damp);
        DrawRelief(canvas, picture, room);
        float grain = Math.Clamp(MathF.Max(room.Width, room.Height) / 110, 1, 2.6f);
        var chance = new Random(4);
        using SKPaint light = Over(Clear(Milk, 0.5f)), shade = Over(Clear(Chestnut, 0.35f));
        for (int i = 0; i < 900; i++)
            canvas.DrawCircle(room.Left + room.Width * chance.NextSingle(), room.Top + room.Height * chance.NextSingle(),
                grain * (0.5f + 0.5f * chance.NextSingle()), i % 2 == 0 ? light : shade);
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
