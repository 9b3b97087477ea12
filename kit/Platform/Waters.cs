using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>The waters of a level seen from the side: clear ones to swim in, and wild ones.</summary>
public static class Waters
{
    const float Surface = 0.35f, WaveWidth = 96, WaveHeight = 26;

    static readonly Picture wave = Wave(Clear(Mix(Sky, Milk, 0.45f), 0.8f)), wildWave = Wave(Mix(Sky, Milk, 0.3f));

    /// <summary>All water of a kind, block by block; the object of each is in its middle. The game says what happens in it.</summary>
    /// <param name="sign"><see cref="Sign.Water"/> is clear, <see cref="Sign.WildWater"/> can't be looked into.</param>
    public static IEnumerable<(Block Block, SceneObject Water)> Of(LevelMap map, char sign)
    {
        foreach (Block it in map.Blocks((column, row) => map.IsWater(column, row, sign)))
            yield return (it, new SceneObject(sign == Sign.Water ? "Water" : "Wild water", it.Middle) { Look(map, it, isWild: sign != Sign.Water) });
    }

    /// <summary>One sees into the water that one can swim in: it is deep behind who swims, and clear in front of him.</summary>
    static SceneObject Look(LevelMap map, Block it, bool isWild)
    {
        var (x, y, width, height) = it;
        const float Beyond = 0.6f;                                    // behind the round corners of the banks
        char above = map[x + width / 2, y + height];
        bool isOpen = above is not (Sign.Water or Sign.WildWater or Sign.Ground);
        float top = height / 2f - (isOpen ? Surface : 0), bottom = -height / 2f - Beyond, wide = width + 2 * Beyond;
        var look = new SceneObject("Look")
        {
            new SceneObject("Depth", at: (0, top), scale: LevelGround.Pixel, order: isWild ? -3 : -9)
            {
                new Image(Depth(wide / LevelGround.Pixel, (top - bottom) / LevelGround.Pixel, isWild, y + height)),
            },
        };
        if (!isWild) look.Add(new SceneObject("Front", at: (0, (top + bottom + Beyond) / 2), order: 10) { new Bar(width, top - bottom - Beyond, Clear(Lake, 0.2f)) });
        if (isOpen)
        {
            look.Add(new SceneObject("Waves", at: (0, top + WaveHeight * LevelGround.Pixel / 2 - 0.04f), scale: LevelGround.Pixel, order: isWild ? -3 : 10)
            {
                new Wallpaper(isWild ? wildWave : wave, (isWild ? wide : width) / LevelGround.Pixel, WaveHeight) { Speed = new Vector2(-40, 0) },
            });
        }
        return look;
    }

    /// <summary>Light at the surface and dark at the bottom, with rays of the sun.</summary>
    static Picture Depth(float width, float height, bool isWild, int surface) => Pen.Draw(pen =>
    {
        SKPath all = Shape.Box(-width / 2, 0, width, height, 0);
        pen.Gradient(all, 0, surface * LevelGround.Place, isWild ? [Mix(Sky, Lake, 0.6f), Mix(Lake, Denim, 0.6f)] : [Mix(Sky, Lake, 0.35f), Mix(Lake, Denim, 0.3f), Mix(Denim, Night, 0.35f)]);
        for (float x = 100 - width / 2; !isWild && x < width / 2 - 160; x += 330)
            pen.Mark(Shape.Round(4, x, 0, x + 60, 0, x - 20, height, x - 190, height), Clear(Milk, 0.09f), all);
    }, new SKRect(-width / 2, 0, width / 2, height));

    static Picture Wave(SKColor colour) => new(canvas => new Pen(canvas).Mark(Shape.Svg($"M0 14C16 14 30 2 48 2S80 14 96 14V26H0Z"), colour),
        new SKRect(0, 0, WaveWidth, WaveHeight))
    { Repeats = true };
}
