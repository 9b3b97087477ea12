using Engine.Physics;

namespace Brotevo;

/// <summary>Water to swim in, and wild water that carries Kiro back to the bank.</summary>
static class Waters
{
    const float Surface = 0.35f, WaveWidth = 96, WaveHeight = 26;

    static readonly Picture wave = Wave(Clear(Mix(Sky, Milk, 0.45f), 0.8f)), wildWave = Wave(Mix(Sky, Milk, 0.3f));

    static readonly Template splash = new(() => new SceneObject("Splash", scale: LevelScene.Pixel, order: 20) { Particles.Burst(14, 420, Pictures.Drops) });

    public static IEnumerable<SceneObject> Make(LevelMap map, AudioClip splashes)
    {
        foreach (var (x, y, width, height) in map.Boxes(sign => sign == LevelMap.Water))
        {
            yield return new SceneObject("Water", at: (x + width / 2f, y + height / 2f), tag: Tags.SOL_TAG, layer: Layers.Still)
            {
                new BoxCollider(new Vector2(width, height)),
                Look(map, x, y, width, height, isWild: false),
                new SceneObject("Bubbles", scale: LevelScene.Pixel) { new Particles(Pictures.Bubbles) { Rate = width / 8f, Room = new Vector2(width, height * 0.6f) / LevelScene.Pixel, Speed = 60, Seconds = 2.5f } },
            };
        }
        foreach (var (x, y, width, height) in map.Boxes(sign => sign == LevelMap.WildWater))
        {
            int bank = x - 2;
            var back = new SceneObject("Bank", at: (bank + 0.5f, map.Floor(bank, y + height + 2)));
            yield return back;
            yield return new SceneObject("Wild water", at: (x + width / 2f, y + height / 2f), layer: Layers.Still)
            {
                new SceneObject("Deep", at: (0, -0.5f), layer: Layers.Still)
                {
                    new BoxCollider(new Vector2(width, height - 1)),
                    new CliffRestarter { RestartPoint = back, WaterSplash = splash, WaterSplashSound = splashes },
                },
                Look(map, x, y, width, height, isWild: true),
            };
        }
    }

    /// <summary>Wild water lies behind the banks, the other one in front of who swims in it.</summary>
    static SceneObject Look(LevelMap map, int x, int y, int width, int height, bool isWild)
    {
        const float Under = 0.6f;
        bool isOpen = map[x + width / 2, y + height] is not (LevelMap.Water or LevelMap.WildWater or LevelMap.Ground);
        float top = height / 2f - (isOpen ? Surface : 0), beyond = isWild ? Under : 0, bottom = -height / 2f - beyond;
        int order = isWild ? -3 : 10;
        var look = new SceneObject("Look")
        {
            new SceneObject("Body", at: (0, (top + bottom) / 2), order: order) { new Flat(width + 2 * beyond, top - bottom, isWild ? Mix(Lake, Denim, 0.5f) : Clear(Lake, 0.32f)) },
        };
        if (isOpen)
        {
            look.Add(new SceneObject("Waves", at: (0, top + WaveHeight * LevelScene.Pixel / 2 - 0.04f), scale: LevelScene.Pixel, order: order)
            {
                new Wallpaper(isWild ? wildWave : wave, (width + 2 * beyond) / LevelScene.Pixel, WaveHeight) { Speed = new Vector2(-40, 0) },
            });
        }
        return look;
    }

    static Picture Wave(SKColor colour) => new(canvas => new Pen(canvas).Mark(Shape.Svg($"M0 14C16 14 30 2 48 2S80 14 96 14V26H0Z"), colour),
        new SkiaSharp.SKRect(0, 0, WaveWidth, WaveHeight))
    { Repeats = true };
}

/// <summary>A plain area of one colour.</summary>
sealed class Flat(float width, float height, SKColor colour) : Visual
{
    public override IEnumerable<Picture> Pictures => [];

    public override SkiaSharp.SKRect Bounds => SkiaSharp.SKRect.Create(-width / 2, -height / 2, width, height);

    public override void Draw(Painter painter) => painter.Fill(Bounds, Object, colour);
}
