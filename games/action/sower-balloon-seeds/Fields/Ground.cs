namespace Kelmo.Games.Semeador1;

/// <summary>The field below Nuva. Ten units are the height of the screen, and the signs of <c>levels.json</c> lie side by side.</summary>
static class Ground
{
    public const float Pixel = 1 / 72f;

    /// <summary>The height at which seeds come to rest, and flowers stand.</summary>
    public const float Lies = -3.85f;

    /// <summary>What one sign covers, and where the first one begins.</summary>
    const float Cell = 2.5f, Left = -10;

    public const char Good = '=', Path = 'p', Stones = 's', Thorns = 't';

    const int Longest = 4, High = 168;

    static readonly IReadOnlyDictionary<char, Picture[]> looks = new Dictionary<char, Picture[]>
    {
        [Good] = EachLength(DrawSoil), [Path] = EachLength(DrawPath), [Stones] = EachLength(DrawStones), [Thorns] = EachLength(DrawThorns),
    };

    static readonly Picture turf = Land.Strip(land =>
    {
        land.Hill(Mix(Meadow, Olive, 0.25f), 8, 4, 10, 5, 9, 6);
        land.Put(Growth.Tuft, Olive, (70, 30, 0.8f), (330, 160, 1), (540, 26, 0.8f), (770, 164, 1), (990, 30, 0.9f), (1190, 158, 1));
        land.Grain();
    }, 1280, High);

    /// <summary>Grass without an end, on which the beds lie.</summary>
    public static SceneObject Turf() => new("Turf", at: (0, Camera.HalfHeight * -1 + High * Pixel / 2), scale: Pixel)
    {
        new EndlessRow(1280), new Prop(turf), new Prop(turf, at: (1280, 0)),
    };

    /// <param name="signs">Of a level.</param>
    public static SceneObject Of(string signs)
    {
        var field = new SceneObject("Field");
        for (int from = 0, to; from < signs.Length; from = to)
        {
            to = from + 1;
            while (to < signs.Length && signs[to] == signs[from] && to - from < Longest) to++;
            field.Add(Stretch(signs[from], to - from, Left + (from + to) * Cell / 2));
        }
        return field;
    }

    /// <summary>Only to look at, in units of the screen.</summary>
    public static SceneObject Bed(char sign, int cells, Place at, float scale) => new Prop(looks[sign][cells - 1], at, scale);

    /// <summary>Whether a seed that falls here will grow.</summary>
    public static bool IsGood(string signs, float x) => (int)((x - Left) / Cell) is int cell && cell >= 0 && cell < signs.Length && signs[cell] == Good;

    static SceneObject Stretch(char sign, int cells, float x)
    {
        SceneObject it = new(sign == Good ? "Ground" : "Obstacle", at: (x, Lies))
        {
            new BoxCollider(new Vector2(cells * Cell, 1), new Vector2(0, -0.5f)) { IsSolid = false },
            new Prop(looks[sign][cells - 1], scale: Pixel),
        };
        if (sign == Path) it.Add(new SceneObject("Sparrow", at: (0.35f, 0.05f), scale: 0.72f * Pixel) { new OS1_PeckBehaviour(), Animals.Sparrow.View() });
        return it;
    }

    static Picture[] EachLength(Action<Pen, float> draw) =>
        [.. Enumerable.Range(1, Longest).Select(cells => Pen.Draw(pen => draw(pen, cells * Cell / Pixel)))];

    /// <summary>Dark and soft, in even furrows.</summary>
    static void DrawSoil(Pen pen, float width)
    {
        SKPath bed = Shape.Box(8 - width / 2, -34, width - 16, 84, 36);
        pen.Fill(bed, Mix(Chestnut, Clay, 0.15f), 9);
        for (int row = 0; row < 3; row++)
            for (float x = 40 - width / 2; x < width / 2 - 30; x += 44)
                pen.Stroke(Shape.Arc(x - 18, -14 + row * 22, x, -24 + row * 22, x + 18, -14 + row * 22), Mix(Clay, Straw, 0.25f), 6, bed);
    }

    /// <summary>Trodden hard, from the front to the back.</summary>
    static void DrawPath(Pen pen, float width)
    {
        pen.Mark(Shape.Svg($"M{34 - width / 2} -52Q0 -60 {width / 2 - 34} -52L{width / 2 + 6} 90H{-6 - width / 2}Z"), Mix(Sand, Linen, 0.3f));
        pen.Mark(Shape.Svg($"M{60 - width / 2} -52L{40 - width / 2} 90H{62 - width / 2}L{76 - width / 2} -52Z"), Mix(Sand, Clay, 0.25f));
        pen.Mark(Shape.Svg($"M{width / 2 - 60} -52L{width / 2 - 40} 90H{width / 2 - 62}L{width / 2 - 76} -52Z"), Mix(Sand, Clay, 0.25f));
    }

    static void DrawStones(Pen pen, float width)
    {
        for (float x = 90 - width / 2; x < width / 2; x += 180)
            foreach (var (aside, y, size) in new[] { (-38f, 2f, 1f), (44, 0, 0.85f), (4, 34, 1.1f), (70, 40, 0.6f), (-68, 42, 0.55f) })
                pen.At(x + aside, y, size, () => Things.Rock(pen));
    }

    static void DrawThorns(Pen pen, float width)
    {
        for (float x = 90 - width / 2; x < width / 2; x += 180)
            foreach (var (aside, y, size) in new[] { (-44f, 4f, 0.72f), (46, 2, 0.68f), (0, 40, 0.8f) })
                pen.At(x + aside, y, size, () => Things.Thorns(pen));
    }
}
