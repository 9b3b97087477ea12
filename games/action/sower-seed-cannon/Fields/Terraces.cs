namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>The fields of a level as a picture: steps of earth, and on them what grows or doesn't.</summary>
static class Terraces
{
    const float Edge = 720, Bottom = 420;

    /// <summary>Green in the first three levels, then stubble, then red earth.</summary>
    static readonly (SKColor Turf, SKColor Earth)[] m_groundSprites =
    [
        (Mix(Meadow, Straw, 0.25f), Mix(Sand, Clay, 0.3f)),
        (Mix(Sun, Straw, 0.5f), Mix(Sand, Heather, 0.3f)),
        (Mix(Olive, Apricot, 0.45f), Mix(Clay, Rose, 0.35f)),
    ];

    /// <param name="number">From 1 on.</param>
    public static Picture Of(Level level, int number) => Pen.Draw(pen => Draw(pen, level, m_groundSprites[number <= 3 ? 0 : number <= 6 ? 1 : 2]));

    static void Draw(Pen pen, Level level, (SKColor Turf, SKColor Earth) look)
    {
        var fields = Farm.Stretches(level).Select(it => (From: X(it.From), To: X(it.To), it.Soil, Top: Y(it.Height))).ToArray();
        fields[^1].To = Edge;
        float yard = Y(Farm.Yard);
        List<float> corners = [-Edge, Bottom, -Edge, yard, X(Farm.Left), yard];
        foreach (var (from, to, _, top) in fields) corners.AddRange([from, top, to, top]);
        corners.AddRange([Edge, Bottom]);
        SKPath land = Shape.Round(5, [.. corners]);
        pen.Fill(land, look.Earth, 0);
        DrawEarth(pen, land, look.Earth, MathF.Min(yard, fields.Min(it => it.Top)));
        DrawTurf(pen, land, -Edge, X(Farm.Left), yard, Mix(Sand, Straw, 0.5f));
        foreach (var (from, to, soil, top) in fields)
        {
            DrawTurf(pen, land, from, to, top, soil == 'p' ? Linen : look.Turf);
            DrawSoil(pen, soil, from, to, top, look.Turf);
        }
    }

    /// <summary>A piece of one field, to be shown in a page; its surface is at 0.</summary>
    public static Picture Piece(char soil, float width) => Pen.Draw(pen =>
    {
        var (turf, earth) = m_groundSprites[0];
        SKPath land = Shape.Box(-width / 2, 0, width, 90, 12);
        pen.Fill(land, earth, 0);
        DrawTurf(pen, land, -width / 2, width / 2, 0, soil == 'p' ? Linen : turf);
        DrawSoil(pen, soil, -width / 2, width / 2, 0, turf);
    });

    static void DrawSoil(Pen pen, char soil, float from, float to, float top, SKColor turf)
    {
        switch (soil)
        {
            case '=': DrawGoodSoil(pen, from, to, top); break;
            case '~': DrawDitch(pen, from, to, top); break;
            case 'p': Along(from, to, 46, (x, i) => pen.Mark(Shape.Oval(x, top + 10 + i % 2 * 6, 10, 4), Clear(Clay, 0.45f))); break;
            case 'o': Along(from, to, 72, (x, i) => pen.At(x, top + 4, i % 2 == 0 ? 0.8f : 0.64f, () => Things.Rock(pen))); break;
            case 't': Along(from, to, 72, (x, i) => pen.At(x, top + 4, i % 2 == 0 ? 0.62f : 0.54f, () => Things.Thorns(pen))); break;
            default: Along(from, to, 72, (x, i) => pen.At(x + i % 3 * 9, top + 3, 0.9f, () => Growth.Tuft(pen, Shade(turf)))); break;
        }
    }

    static float X(float world) => world / Farm.Pixel;

    static float Y(int height) => -Farm.Top(height) / Farm.Pixel;

    static void Along(float from, float to, float apart, Action<float, int> draw)
    {
        int count = (int)MathF.Round((to - from) / apart);
        for (int i = 0; i < count; i++) draw(from + (i + 0.5f) * (to - from) / count, i);
    }

    /// <summary>Earth in layers, darker further down, with a stone here and there.</summary>
    static void DrawEarth(Pen pen, SKPath land, SKColor earth, float highest)
    {
        const float High = 46, Lowest = 366;
        for (int row = 0; highest + row * High < Lowest; row++)
        {
            float y = highest + row * High;
            SKPath layer = Shape.Build(path =>
            {
                path.MoveTo(-Edge, Bottom);
                for (float x = -Edge; x <= Edge; x += 40) path.LineTo(x, y + 30 + 8 * MathF.Sin(x / 90 + row * 2));
                path.LineTo(Edge, Bottom);
                path.Close();
            });
            pen.Mark(layer, Clear(Mix(Clay, Plum, 0.3f), 0.16f), land);
            for (int i = 0; i < 9; i++)
            {
                float x = i * 168 - 690 + (i * 5 + row * 7) % 8 * 17, size = 0.7f + (i * 3 + row) % 4 * 0.2f;
                pen.Mark(Shape.Oval(x, y + 12 + (i * 3 + row) % 3 * 9, 17 * size, 11 * size), Mix(Mix(earth, Milk, 0.35f), Plum, row * 0.04f), land);
            }
        }
    }

    /// <summary>The uppermost layer, which hangs over the earth a little.</summary>
    static void DrawTurf(Pen pen, SKPath land, float from, float to, float top, SKColor turf)
    {
        SKPath field = Shape.Box(from, top - 20, to - from, 60, 0);
        Along(from, to, 26, (x, i) => pen.Mark(Shape.Oval(x, top + 20, 15, 10 + i % 3 * 2), turf, land.And(field)));
        pen.Mark(Shape.Box(from, top + 2, to - from, 20, 0), turf, land);
        pen.Mark(Shape.Box(from, top + 2, to - from, 6, 0), Light(turf), land);
    }

    /// <summary>Dark, loose and moist: the first leaves are out.</summary>
    static void DrawGoodSoil(Pen pen, float from, float to, float top)
    {
        SKPath bed = Shape.Box(from + 2, top - 18, to - from - 4, 54, 20);
        pen.Fill(bed, Mix(Chestnut, Cocoa, 0.25f), 8);
        for (float x = from + 22; x < to - 14; x += 30) pen.Stroke(Shape.Arc(x - 12, top + 14, x, top + 4, x + 12, top + 14), Clay, 5, bed);
        Along(from, to, 48, (x, _) => pen.At(x, top - 14, 0.36f, () => Things.Sprout(pen)));
    }

    static void DrawDitch(Pen pen, float from, float to, float top)
    {
        SKPath water = Shape.Box(from - 2, top - 16, to - from + 4, 50, 8);
        pen.Fill(water, Lake, 6);
        Along(from, to, 60, (x, i) =>
        {
            float y = top - 2 + i % 2 * 14;
            pen.Stroke(Shape.Curve(x - 18, y, x - 6, y - 5, x + 6, y, x + 18, y - 5), Clear(Milk, 0.7f), 4, water);
        });
    }
}
