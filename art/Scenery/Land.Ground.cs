namespace Art;

public sealed partial class Land
{
    /// <summary>A ridge through heights at even distances, with light along its edge. Gives back its outline.</summary>
    public SKPath Hill(SKColor colour, params float[] heights)
    {
        StepNearer(heights.Max());
        SKPath hill = Ridge(heights);
        float top = heights.Min(), rim = 10 + 6 * top / Height;                // the nearer, the broader its light
        SKColor lit = Mix(colour, new SKColor(0xFFFFF3CF), 0.28f);
        Pen.Gradient(hill, top, top + 300, lit, Mix(colour, lit, 0.5f));
        Pen.Inside(hill, () =>
        {
            Pen.Canvas.Translate(0, rim);
            using SKShader shader = SKShader.CreateLinearGradient(new SKPoint(0, top), new SKPoint(0, top + 300),
                [Mix(colour, lit, 0.3f), Mix(colour, Shade(colour), 0.45f)], null, SKShaderTileMode.Clamp);
            using SKMaskFilter soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, rim * 0.4f);
            using var paint = new SKPaint { IsAntialias = true, Shader = shader, MaskFilter = soft };
            Pen.Canvas.DrawPath(hill, paint);
        });
        return hill;
    }

    /// <summary>The area below a smooth line through heights at even distances.</summary>
    public SKPath Ridge(params float[] heights)
    {
        const float Beyond = 120;
        int count = heights.Length;
        var points = new List<float>();
        if (repeats)
            for (int i = -2; i <= count + 2; i++) points.AddRange([i * Width / count, heights[(i + count) % count]]);
        else
        {
            points.AddRange([-40 - Beyond, heights[0]]);
            for (int i = 0; i < count; i++) points.AddRange([-40 + i * (Width + 80) / (count - 1), heights[i]]);
            points.AddRange([Width + 40 + Beyond, heights[^1]]);
        }
        SKPath edge = Shape.Curve([.. points]);
        return Shape.Build(b =>
        {
            b.AddPath(edge, SKPathAddMode.Append);
            b.LineTo(points[^2], Height + 40);
            b.LineTo(points[0], Height + 40);
            b.Close();
        });
    }

    /// <summary>A way over the ground, which hides what lies behind its edge. Points are x, y, width, x, y, width.</summary>
    public void Road(SKPath ground, float distance, params float[] points)
    {
        SKPath road = Ribbon(points), visible = road.And(ground.Move(0, -3));
        Pen.Mark(visible, Mix(Mix(Sand, Clay, 0.3f), Linen, distance));
        Pen.Mark(road.Move(-7, -6).And(visible), Mix(Mix(Sand, Linen, 0.4f), Linen, distance));
    }

    /// <summary>The area of a road or a river through points with a width each: x, y, width, x, y, width.</summary>
    public static SKPath Ribbon(params float[] points)
    {
        if (points.Length < 6 || points.Length % 3 != 0) throw new ArgumentException("A road needs x, y and width for each of its points");
        int count = points.Length / 3;
        float[] Side(int sign, IEnumerable<int> order) => [.. order.SelectMany(i => new[] { points[3 * i] + sign * points[3 * i + 2] / 2, points[3 * i + 1] })];
        SKPath left = Shape.Curve(Side(-1, Enumerable.Range(0, count))), right = Shape.Curve(Side(1, Enumerable.Range(0, count).Reverse()));
        return Shape.Build(b =>
        {
            b.AddPath(left, SKPathAddMode.Append);
            b.AddPath(right, SKPathAddMode.Extend);
            b.Close();
        });
    }

    /// <summary>Flat stones that lie about.</summary>
    public void Stones(SKColor colour, params (float X, float Y, float Size)[] places) => Put((pen, tone) =>
    {
        pen.Mark(Shape.Oval(2, 2, 15, 8), Mix(tone, Shade(tone), 0.8f));
        pen.Mark(Shape.Oval(0, 0, 13, 6.5f), Light(tone));
    }, colour, places);

    /// <summary>Grass and flowers at both sides of the near ground; the middle stays calm.</summary>
    public void Grow(SKColor green, int pattern = 1)
    {
        const int Columns = 4, Rows = 2;
        var chance = new Random(pattern);
        SKColor[] blossoms = [Coral, Milk, Lilac, Pal.Sun, Rose];
        float wide = Width * 0.34f / Columns;
        for (int i = 0; i < 2 * Columns * Rows; i++)
        {
            int row = i / (2 * Columns);
            float side = (i / 2 % Columns + 0.2f + 0.6f * chance.NextSingle()) * wide, x = i % 2 == 0 ? side : Width - side;
            float near = (row + 0.15f + 0.6f * chance.NextSingle()) / Rows, y = Height * (0.82f + 0.17f * near), size = 0.75f + 0.55f * near;
            if ((i / 2 + i % 2) % 3 == pattern % 3) Put(Growth.Flower, blossoms[i % blossoms.Length], (x, y, size * 0.85f));
            else Put(Growth.Tuft, green, (x, y, size));
        }
    }
}
