namespace Kelmo.Games.LessonPlatformer;

/// <summary>A town on a hill, far away, with a window for each lamp.</summary>
static class FarTown
{
    const float WindowWide = 11, WindowHigh = 15;

    /// <summary>Left edge, ground, width and height of each house; the last ones stand in front.</summary>
    static readonly (float X, float Y, float Wide, float High, bool HasDome)[] houses =
    [
        (-30, -84, 52, 84, true), (-104, -62, 58, 62, false), (40, -66, 56, 60, false), (-158, -36, 56, 52, false), (92, -40, 58, 56, true), (-60, -40, 64, 58, false), (10, -38, 66, 56, false),
        (-196, -6, 58, 44, false), (-122, -8, 66, 46, false), (138, -8, 56, 44, false), (60, -8, 70, 48, false), (-40, -8, 74, 46, false),
    ];

    /// <summary>Its foot on the screen, right of the sun.</summary>
    public static readonly Vector2 At = new(420, 10);

    public static readonly Picture
        Picture = Pen.Draw(pen =>
        {
            pen.Mark(Shape.Svg($"M-300 60C-230 20 -190 -60 -80 -80C-20 -92 60 -86 110 -56C190 -20 230 30 320 60Z"), Mix(Mint, Lilac, 0.5f));
            foreach (var (i, (x, y, wide, high, hasDome)) in houses.Index())
            {
                SKColor wall = Mix(Mix(Linen, Lilac, 0.3f), i % 2 == 0 ? Milk : Rose, 0.25f);
                if (hasDome) pen.Mark(Shape.Oval(x + wide / 2, y - high, wide * 0.36f, wide * 0.36f), Mix(Coral, Lilac, 0.4f));
                pen.Mark(Shape.Box(x, y - high, wide, high + 12, 3), wall);
                pen.Mark(Shape.Box(x - 3, y - high, wide + 6, 6, 3), Mix(wall, i % 3 == 0 ? Lake : Plum, 0.35f));
            }
            foreach (Vector2 at in Windows(24))
                pen.Mark(Shape.Box(at.X - WindowWide / 2, -at.Y - WindowHigh / 2, WindowWide, WindowHigh, 4), Mix(Plum, Lilac, 0.5f));
        }),
        /// <summary>Hides its foot where it stands in the sky.</summary>
        Clouds = Pen.Draw(pen =>
        {
            foreach (var (x, y, size) in new[] { (-240f, 74f, 1.1f), (-110f, 84f, 1.3f), (40f, 88f, 1.4f), (180f, 84f, 1.3f), (310f, 74f, 1.1f) })
                pen.At(x, y, size, () => Land.Cloud(pen, Mix(Milk, Lilac, 0.25f)));
        }),
        LitWindow = Pen.Draw(pen => pen.Mark(Shape.Box(-WindowWide / 2 - 1, -WindowHigh / 2 - 1, WindowWide + 2, WindowHigh + 2, 4), Mix(Sun, Milk, 0.25f)));

    /// <summary>Two in each house; the first ones are spread over the whole town.</summary>
    public static IEnumerable<Vector2> Windows(int count) => Enumerable.Range(0, count).Select(i =>
    {
        var (x, y, wide, high, _) = houses[i * 5 % houses.Length];
        return new Vector2(x + wide * (i < houses.Length ? 0.3f : 0.7f), -(y - high + 22));
    });
}
