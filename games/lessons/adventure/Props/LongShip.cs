using Kelmo.Games.Generics;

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

    static readonly Picture side = Pen.Draw(DrawSide), stern = Pen.Draw(pen => DrawEnd(pen, 210, 150)), bow = Pen.Draw(pen => DrawEnd(pen, 170, 190)),
        farWaves = Waves(Mix(Denim, Night, 0.15f), Mix(Denim, Night, 0.6f)), nearWaves = Waves(Mix(Lake, Denim, 0.75f), Mix(Denim, Night, 0.8f));

    /// <param name="mast">The letter in the level where masts stand.</param>
    /// <param name="storm">From 0 to 1, asked in every frame.</param>
    public static SceneObject On(LevelMap map, char mast, Func<float> storm)
    {
        Block water = map.Blocks(Sign.WildWater).MaxBy(it => it.Width);
        float deck = water.Top + 1, from = water.X + Gangway, length = water.Width - 2 * Gangway;
        int parts = (int)MathF.Round(length / (Part * Pixel));
        float wide = length / parts;
        return new SceneObject("Ship")
        {
            map.Signs.Where(it => it.Sign == mast).Select((it, i) => new SceneObject("Mast", at: (it.X + 0.5f, it.Y), scale: Pixel * 1.2f, order: -5) { new Sail(() => 0.5f + storm() / 2, i % 2 == 0 ? Coral : Lake) }),
            new Prop(stern, at: (from, deck), scale: Pixel, flip: true, order: -3),
            new Prop(bow, at: (from + length, deck), scale: Pixel, order: -3),
            Enumerable.Range(0, parts).Select(i => new Prop(side, at: (from + i * wide, deck), scale: Pixel, order: -1) { Scale = new Vector2(wide / Part, Pixel) }),
            Sea(water, farWaves, order: -8, rest: deck - 1.6f, rise: 3.3f, speed: 46, storm),
            Sea(water, nearWaves, order: -1, rest: deck - 2.3f, rise: 0.7f, speed: -70, storm),
        };
    }

    /// <summary>Waves as wide as the water, which reach up to a height and heave there.</summary>
    static SceneObject Sea(Block water, Picture waves, int order, float rest, float rise, float speed, Func<float> storm)
    {
        var sea = new SceneObject("Waves", at: (water.X + water.Width / 2f, rest), scale: Pixel, order: order)
        {
            new SceneObject("Surface", at: (0, -WaveHeight / 2)) { new Wallpaper(waves, water.Width / Pixel, WaveHeight) { Speed = new Vector2(speed, 0) } },
        };
        float now = 0;
        sea.Add(new EachFrame(() =>
        {
            now = Smooth.Towards(now, storm(), Time.Delta / 3);
            sea.Y = rest + now * rise + (0.06f + 0.22f * now) * MathF.Sin((float)(Time.Now % 1000) * 1.7f + order);
        }));
        return sea;
    }

    const float WaveWidth = 340, WaveHeight = 480, Crest = 34;

    static Picture Waves(SKColor top, SKColor deep) => new(canvas =>
    {
        var pen = new Pen(canvas);
        float rest = -WaveHeight / 2 + Crest;
        SkiaSharp.SKPath Shaped(float lower) => Shape.Svg($"M0 {rest + lower}C50 {rest + lower} 110 {rest - Crest + lower} 170 {rest - Crest + lower}S290 {rest + lower} {WaveWidth} {rest + lower}V{WaveHeight / 2}H0Z");
        pen.Mark(Shaped(0), Mix(top, Milk, 0.45f));
        pen.Gradient(Shaped(7), rest - Crest, WaveHeight / 2, top, deep);
    }, new SkiaSharp.SKRect(0, -WaveHeight / 2, WaveWidth, WaveHeight / 2))
    { Repeats = true };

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
        SkiaSharp.SKPath end = Shape.Svg($"M-6 14Q{far * 0.6f} 10 {far - 30} {-high}Q{far - 8} {-high - 22} {far} {-high + 6}C{far + 6} 0 {far * 0.6f} 170 0 204H-6Z");
        pen.Fill(end, Chestnut, 9);
        pen.Stroke(Shape.Svg($"M-6 22Q{far * 0.64f} 18 {far - 26} {-high + 8}"), Straw, 18, end);
        pen.Stroke(Shape.Svg($"M-6 50Q{far * 0.7f} 46 {far - 4} {-high + 40}"), Coral, 12, end);
    });
}
