namespace Kelmo.Games.OvelhaPerdida2;

/// <summary>What only this game draws.</summary>
static class Pictures
{
    /// <summary>Terraces of red earth. All around them is meadow, so that one sees where the way leads.</summary>
    public static readonly SKColor Stone = Mix(Clay, Rose, 0.3f);

    static readonly SKColor mud = Mix(Clay, Chestnut, 0.45f);

    /// <summary>Washed clean by the rain; it lies in the puddles.</summary>
    public static readonly Picture Sky = Pen.Draw(pen =>
    {
        const float wide = 1700, high = 1080;
        pen.Gradient(Shape.Box(-wide / 2, -high / 2, wide, high, 0), -high / 2, high / 2, Mix(Pal.Sky, Lake, 0.5f), Mix(Pal.Sky, Lake, 0.15f));
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 6; i++)
            {
                float x = -760 + i * 300 + row * 130 % 290, y = -450 + row * 220 + i * 71 % 90;
                pen.At(x, y, 0.8f + (row + i) % 3 * 0.25f, () => pen.Mark(Shape.Fluff(0, 0, 74, 26, 7).Plus(Shape.Fluff(8, -20, 38, 26, 6)), Clear(Milk, 0.6f)));
            }
    });

    /// <summary>Two small hooves: here the sheep went.</summary>
    public static readonly Picture Hooves = Pen.Draw(pen =>
    {
        foreach (var (x, y) in new[] { (-9f, -14f), (9f, 12f) })
            foreach (int side in new[] { -1, 1 }) pen.Mark(Shape.Oval(x + side * 3.6f, y, 3, 6.5f), Clear(Brick, 0.75f));
    });

    /// <summary>In rays of the sun; on a white ground it would look like a plaster.</summary>
    public static readonly Picture ShiningPlank = Pen.Draw(pen =>
    {
        pen.Glow(0, 0, 74, Sun);
        pen.Mark(Shape.Star(0, 0, 58, 0.66f, 12), Sun);
        pen.At(0, 0, 1.15f, () => Above.Plank.Draw(pen.Canvas), 38);
    });

    /// <summary>Behind the small bridge of a message.</summary>
    public static readonly Picture Brook = Pen.Draw(pen =>
    {
        SKPath water = Shape.Box(-46, -54, 92, 108, 16);
        pen.Mark(water, Mix(Lake, Pal.Sky, 0.45f));
        foreach (float y in new[] { -40f, 34f }) pen.Stroke(Shape.Curve(-30, y, -12, y - 6, 6, y, 26, y - 5), Clear(Milk, 0.6f), 5, water);
    });

    /// <summary>What is to be done, along the upper edge: three planks, then the sheep.</summary>
    public static readonly Picture Quest = Pen.Draw(pen =>
    {
        Wood.Box(pen, 300, 78, 36, Milk, 6, gleam: false);
        for (int i = 0; i < 3; i++) pen.Mark(Shape.Box(-118 + i * 46, -30, 32, 58, 8), Clear(Lake, 0.3f));
        pen.Mark(Shape.Round(5, 30, -15, 56, 0, 30, 15), Olive);
        pen.At(102, 28, 0.55f, () => Animals.LostLamb.Draw(pen));
    });

    public static readonly Picture GameIcon = Pen.Draw(pen =>
    {
        pen.Fill(Shape.Oval(0, 62, 116, 46), Mix(Lake, Pal.Sky, 0.45f), 6);
        for (int i = 0; i < 3; i++) pen.Fill(Shape.Box(-40 - i * 5, 24 + i * 28, 80 + i * 10, 24, 7), Mix(Straw, Clay, 0.35f), 6);
        pen.At(0, 28, 1.35f, () => Animals.LostLamb.Draw(pen));
    });

    /// <summary>The edge of a puddle, and the sun that looks into it.</summary>
    public static Picture Rim(SKPath puddle) => Pen.Draw(pen =>
    {
        SkiaSharp.SKRect all = puddle.Bounds;
        pen.Stroke(puddle.Move(0, 5), Clear(Milk, 0.65f), 6, puddle);
        pen.Stroke(puddle.Move(0, 2), mud, 7);
        foreach (var (over, down) in new[] { (0.3f, 0.24f), (0.42f, 0.62f), (0.7f, 0.84f) })              // it is wet
        {
            float left = all.Left + all.Width * over - 34, high = all.Top + all.Height * down;
            pen.Stroke(Shape.Curve(left, high, left + 17, high - 7, left + 34, high, left + 51, high + 7, left + 68, high), Clear(Lake, 0.75f), 6, puddle);
        }
        if (all.Width < 200) return;
        // Half of it, or one would want to take it; planks lie on the right.
        float x = all.Left + all.Width * 0.5f, y = all.Top + all.Height * 0.12f;
        pen.Mark(Shape.Oval(x, y, 58, 52), Clear(Sun, 0.3f), puddle);
        pen.Mark(Shape.Star(x, y, 50, 0.62f, 12), Clear(Sun, 0.6f), puddle);
        pen.Mark(Shape.Oval(x, y, 27, 25), Mix(Sun, Milk, 0.25f), puddle);
    });
}
