namespace Brotevo;

/// <summary>
/// A ship so long that Kiro runs along its deck. In the level it is a row of planks over wild water; this puts a hull below them, sails on
/// its masts, and waves around it that grow with the storm.
/// </summary>
static class LongShip
{
    const float Pixel = LevelScene.Pixel, Part = 280;

    /// <summary>Planks at each end on which one goes aboard.</summary>
    const int Gangway = 3;

    static readonly Picture side = Pen.Draw(DrawSide), stern = Pen.Draw(pen => DrawEnd(pen, 210, 150)), bow = Pen.Draw(pen => DrawEnd(pen, 170, 190));

    /// <param name="mast">The letter in the level where masts stand.</param>
    /// <param name="storm">From 0 to 1, asked in every frame.</param>
    /// <param name="torn">From this place on the sails are torn.</param>
    public static SceneObject On(LevelMap map, char mast, Func<float> storm, float torn = float.MaxValue)
    {
        Block water = map.Blocks(Sign.WildWater).MaxBy(it => it.Width);
        float deck = water.Top + 1, from = water.X + Gangway, length = water.Width - 2 * Gangway;
        int parts = (int)MathF.Round(length / (Part * Pixel));
        float wide = length / parts;
        return new SceneObject("Ship")
        {
            map.Signs.Where(it => it.Sign == mast).Select((it, i) => new SceneObject("Mast", at: (it.X + 0.5f, it.Y), scale: Pixel * 1.2f, order: -5)
            {
                new Sail(() => 0.5f + storm() / 2, i % 2 == 0 ? Coral : Lake) { IsTorn = it.X > torn },
            }),
            new Prop(stern, at: (from, deck), scale: Pixel, flip: true, order: -3),
            new Prop(bow, at: (from + length, deck), scale: Pixel, order: -3),
            Enumerable.Range(0, parts).Select(i =>
                new Prop(side, at: (from + i * wide, deck), scale: Pixel, order: -1) { Scale = new Vector2(wide / Part, Pixel) }),
            Swell.Far(water, rest: deck - 1.6f, rise: 3.3f, storm),
            Swell.Near(water, rest: deck - 2.3f, rise: 0.7f, storm),
        };
    }

    /// <summary>Its left end is at 0, and the deck.</summary>
    static void DrawSide(Pen pen)
    {
        SkiaSharp.SKPath side = Shape.Box(0, 14, Part + 1, 190, 0);
        pen.Mark(side, Chestnut);
        for (int i = 0; i < 3; i++) pen.Mark(Shape.Box(0, 74 + i * 38, Part + 1, 5, 0), Shade(Chestnut), side);
        pen.Mark(Shape.Box(0, 14, Part + 1, 17, 0), Straw, side);
        pen.Mark(Shape.Box(0, 44, Part + 1, 12, 0), Coral, side);
        foreach (float x in new[] { 70f, 210f }) pen.Mark(Shape.Oval(x, 94, 13, 13), Cocoa, side);
    }

    /// <summary>Rises over the deck behind those who come aboard.</summary>
    static void DrawEnd(Pen pen, float far, float high) => pen.Piece(() =>
    {
        float near = far * 0.6f;
        SkiaSharp.SKPath end = Shape.Svg($"M-6 14Q{near} 10 {far - 30} {-high}Q{far - 8} {-high - 22} {far} {-high + 6}C{far + 6} 0 {near} 170 0 204H-6Z");
        pen.Fill(end, Chestnut, 9);
        pen.Stroke(Shape.Svg($"M-6 22Q{far * 0.64f} 18 {far - 26} {-high + 8}"), Straw, 18, end);
        pen.Stroke(Shape.Svg($"M-6 50Q{far * 0.7f} 46 {far - 4} {-high + 40}"), Coral, 12, end);
    });
}
