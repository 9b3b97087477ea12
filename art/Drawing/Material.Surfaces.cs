using System.Runtime.InteropServices;

namespace Art;

// Materials on whose surface the whole picture lies.
public sealed partial class Material
{
    /// <summary>The lead runs through the scenery and ends where it meets an outline, which is lead itself.</summary>
    static void DrawGlass(SKCanvas canvas, Picture picture, SKRect room)
    {
        using (SKColorFilter bright = Colours(1.45f, 1.04f)) DrawThrough(canvas, picture, bright);
        float size = Math.Clamp(MathF.Max(room.Width, room.Height) / 7, 44, 170), lead = Math.Clamp(size / 20, 3, 7);
        int columns = (int)MathF.Ceiling(room.Width / size), rows = (int)MathF.Ceiling(room.Height / size);
        using SKBitmap pixels = Small(picture, room, 2 / lead);
        bool IsInk(SKPoint at) => ColourAt(pixels, room, at.X, at.Y) is { Alpha: > 100 } colour && colour.Red + colour.Green + colour.Blue < 330;
        float Calm(SKPoint at) => Enumerable.Range(0, 24).Count(i => !IsInk(at + Turned(i * 15, size * (0.12f + i % 3 * 0.16f))));
        var chance = new Random(8);
        var corners = new SKPoint[columns + 1, rows + 1];
        for (int x = 0; x <= columns; x++)
            for (int y = 0; y <= rows; y++)
            {
                SKPoint middle = new(room.Left + room.Width * x / columns, room.Top + room.Height * y / rows);
                SKPoint Moved() => middle + new SKPoint(x == 0 || x == columns ? 0 : size * (chance.NextSingle() - 0.5f) * 0.8f, y == 0 || y == rows ? 0 : size * (chance.NextSingle() - 0.5f) * 0.8f);
                corners[x, y] = Enumerable.Range(0, 7).Select(_ => Moved()).MaxBy(Calm);
            }
        using SKPaint pane = Over(Milk), gleam = Over(Clear(Milk, 0.34f), lead * 1.1f), dark = Over(Mix(Cocoa, Night, 0.25f), lead), shine = Over(Clear(Milk, 0.3f), lead * 0.25f);
        var leads = new List<(SKPoint From, SKPoint To)>();
        void Join(SKPoint from, SKPoint to)
        {
            const int Steps = 40;
            SKPoint At(int step) => new(float.Lerp(from.X, to.X, step / (float)Steps), float.Lerp(from.Y, to.Y, step / (float)Steps));
            int first = Enumerable.Range(0, Steps).FirstOrDefault(step => IsInk(At(step)), Steps), last = Enumerable.Range(0, Steps).FirstOrDefault(step => IsInk(At(Steps - step)), Steps);
            if (first > Steps / 8) leads.Add((from, At(first)));
            if (first < Steps && last > Steps / 8) leads.Add((At(Steps - last), to));
        }
        for (int x = 0; x < columns; x++)
            for (int y = 0; y < rows; y++)
            {
                SKPoint a = corners[x, y], b = corners[x + 1, y], c = corners[x + 1, y + 1], d = corners[x, y + 1];
                if (y > 0) Join(a, b);
                if (x > 0) Join(a, d);
                int kind = chance.Next(3);
                if (kind == 1) Join(a, c);
                if (kind == 2) Join(b, d);
                pane.Color = Clear(chance.Next(2) == 0 ? Milk : Night, 0.03f + 0.08f * chance.NextSingle());
                canvas.DrawPath(Shape.Round(1, a.X, a.Y, b.X, b.Y, c.X, c.Y, d.X, d.Y), pane);
                canvas.DrawLine(a.X + size * 0.2f, a.Y + size * 0.34f, a.X + size * 0.32f, a.Y + size * 0.2f, gleam);
            }
        using (SKShader sun = SKShader.CreateRadialGradient(new SKPoint(room.Left + room.Width * 0.3f, room.Top + room.Height * 0.25f), MathF.Max(room.Width, room.Height) * 0.8f,
            [Glow(0.5f), Glow(0.08f), Clear(Plum, 0.3f)], [0, 0.5f, 1], SKShaderTileMode.Clamp))
        using (var light = new SKPaint { Shader = sun, BlendMode = SKBlendMode.SrcATop }) canvas.DrawRect(room, light);
        foreach (var (from, to) in leads) canvas.DrawLine(from, to, dark);
        foreach (var (from, to) in leads) canvas.DrawLine(from.X - lead * 0.2f, from.Y - lead * 0.25f, to.X - lead * 0.2f, to.Y - lead * 0.25f, shine);
    }

    static SKPoint Turned(float degrees, float reach) => new(reach * MathF.Cos(degrees * MathF.PI / 180), reach * MathF.Sin(degrees * MathF.PI / 180));

    /// <summary>Light and dark become wood. What is lighter stands out of the board, and its edges catch the light.</summary>
    static void DrawWood(SKCanvas canvas, Picture picture, SKRect room)
    {
        const float Paint = 0.62f;
        float deep = Math.Clamp(MathF.Max(room.Width, room.Height) / 300, 1, 3);
        using SKColorFilter grey = Colours(0, 1.25f, -0.2f), wood = Between(Mix(Chestnut, Clay, 0.15f), Mix(Sand, Straw, 0.15f)), board = SKColorFilter.CreateCompose(wood, grey);
        DrawThrough(canvas, picture, board);
        using (var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * Paint)), BlendMode = SKBlendMode.SrcATop })
        {
            int saved = canvas.SaveLayer(paint);
            picture.Draw(canvas);
            canvas.RestoreToCount(saved);
        }
        DrawRelief(canvas, picture, room);
        var chance = new Random(2);
        using SKPaint grain = Over(Clear(Chestnut, 0.2f), deep * 0.8f);
        for (float y = room.Top; y < room.Bottom; y += deep * (5 + chance.Next(9)))
        {
            float bend = deep * 4 * (chance.NextSingle() - 0.5f), from = room.Left + room.Width * 0.6f * chance.NextSingle(), to = from + room.Width * (0.15f + 0.3f * chance.NextSingle());
            canvas.DrawPath(Shape.Curve(from, y, (from + to) / 2, y + bend, to, y), grain);
        }
    }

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

    static void DrawBricks(SKCanvas canvas, Picture picture, SKRect room)
    {
        using (SKColorFilter glaze = Colours(1.3f, 0.98f)) DrawThrough(canvas, picture, glaze);
        using (SKPaint blue = Over(Clear(Denim, 0.26f))) canvas.DrawRect(room, blue);
        float wide = Math.Clamp(MathF.Max(room.Width, room.Height) / 13, 26, 90), high = wide * 0.44f, joint = wide * 0.035f;
        var chance = new Random(6);
        using SKPaint tone = Over(Milk), gleam = Over(Clear(Milk, 0.36f)), shade = Over(Clear(Night, 0.2f)), gap = Over(Clear(Night, 0.5f), joint);
        int row = 0;
        for (float y = room.Top; y < room.Bottom; y += high, row++)
            for (float x = room.Left - row % 2 * wide / 2; x < room.Right; x += wide)
            {
                tone.Color = Clear(chance.Next(2) == 0 ? Milk : Night, 0.15f * chance.NextSingle());
                canvas.DrawRect(x, y, wide, high, tone);
                canvas.DrawRect(x, y + high * 0.86f, wide, high * 0.14f, shade);
                canvas.DrawRoundRect(x + wide * 0.1f, y + high * 0.16f, wide * (0.15f + 0.2f * chance.NextSingle()), high * 0.1f, high * 0.05f, high * 0.05f, gleam);
                canvas.DrawRect(x, y, wide, high, gap);
            }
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
