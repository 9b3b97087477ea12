using System.Collections.Concurrent;

namespace Kelmo.App;

/// <summary>A whale so large that all children of the world could stand on its back, in the sea before the land of the first screen.</summary>
static class WhaleBack
{
    const float Height = 330;

    static readonly ConcurrentDictionary<(int Width, int Height), Picture> seas = new();
    static readonly ConcurrentDictionary<int, Picture> whales = new();

    public static Picture Sea(Vector2 size) =>
        seas.GetOrAdd(((int)MathF.Ceiling(size.X), (int)MathF.Ceiling(size.Y)), room => Land.Sized(room.Width, room.Height, DrawSea));

    /// <summary>It looks at the child, from the middle. The lower edge of the picture is at 0.</summary>
    public static Picture Whale(float width) => whales.GetOrAdd((int)MathF.Ceiling(width),
        whole => Pen.Draw(pen => DrawWhale(pen, whole), SkiaSharp.SKRect.Create(-whole / 2f, -Height, whole, Height)));

    static void DrawSea(Land land)
    {
        float width = land.Width, height = land.Height;
        float[] Heights(params float[] parts) => [.. parts.Select(part => part * height)];
        land.DaySky();
        land.Sun(width * 0.76f, height * 0.2f, height * 0.08f);
        land.Rainbow(width * 0.47f, height * 0.66f, MathF.Min(width * 0.4f, height * 0.62f), 18);
        land.Clouds(Milk, (width * 0.05f, height * 0.11f, 0.7f), (width * 0.83f, height * 0.2f, 0.9f), (width * 0.96f, height * 0.42f, 0.7f));
        land.Hill(Mix(Lilac, Sky, 0.55f), Heights(0.5f, 0.5f, 0.48f, 0.5f, 0.47f, 0.45f, 0.48f));
        land.Hill(Mix(Mint, Lake, 0.2f), Heights(0.54f, 0.54f, 0.53f, 0.54f, 0.52f, 0.51f, 0.53f));
        land.Put(pen => Buildings.House(pen, Milk, Coral), (width - 80, height * 0.54f, 0.85f));
        land.Put(Growth.Cypress, Cypress, (width - 26, height * 0.545f, 0.9f), (width - 140, height * 0.545f, 0.75f));
        land.Water(height * 0.56f, Mix(Sky, Milk, 0.3f), Sky, Lake);
        land.Hill(Mix(Meadow, Mint, 0.35f), Heights(0.29f, 0.31f, 0.4f, 0.62f, 1.1f, 1.2f, 1.2f, 1.2f));
        land.Put(Growth.Tree, Mix(Olive, Mint, 0.2f), (14, height * 0.31f, 1), (width * 0.2f, height * 0.36f, 0.8f));
        land.Grain();
    }

    static void DrawWhale(Pen pen, float width)
    {
        float right = width / 2 + 40;
        pen.Line = 5;
        pen.Piece(() =>
        {
            SKPath body = Shape.Svg($"M{-right} -150C{-right + 200} -176 -330 -172 -200 -190C-130 -236 130 -236 200 -190C330 -172 {right - 200} -176 {right} -150V40H{-right}Z");
            pen.Fill(body, Denim, 14);
            pen.Inlay(Shape.Svg($"M-330 60C-240 -56 -120 -82 0 -82S240 -56 330 60Z"), Milk, body, 8);
            pen.Stroke(Shape.Svg($"M-150 -198C-90 -216 -20 -218 30 -214"), Clear(Milk, 0.35f), 9, body);
        });
        foreach (int side in new[] { -1, 1 })
        {
            pen.Mark(Shape.Oval(side * 150, -92, 26, 17), Clear(Coral, 0.42f));
            pen.Mark(Shape.Oval(side * 96, -136, 23, 28), Cocoa);
            pen.Mark(Shape.Oval(side * 96 - 8, -147, 8, 9), Milk);
            pen.Mark(Shape.Oval(side * 96 + 8, -124, 4, 4), Milk);
        }
        pen.Stroke(Shape.Svg($"M-62 -104Q0 -66 62 -104"), Cocoa, 7);
        float left = -right;
        SKPath wave = Shape.Build(b =>
        {
            b.MoveTo(left, 20);
            b.LineTo(left, -44);
            for (float x = left; x < right; x += 160) b.CubicTo(x + 50, -62, x + 100, -34, x + 160, -44);
            b.LineTo(right + 200, 20);
            b.Close();
        });
        pen.Mark(wave.Move(0, -7), Clear(Milk, 0.8f));
        pen.Mark(wave, Mix(Lake, Sky, 0.5f));
        foreach (var (x, y, length) in new[] { (0.1f, -20f, 90f), (0.33f, -12f, 120f), (0.56f, -22f, 70f), (0.74f, -10f, 110f), (0.92f, -20f, 80f) })
            pen.Mark(Shape.Box((x - 0.5f) * width - length / 2, y, length, 6, 3), Clear(Milk, 0.6f));
    }
}
