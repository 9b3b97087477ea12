using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>The waters of a level seen from the side: clear ones to swim in, and wild ones.</summary>
public static class Waters
{
    const float Lower = 0.35f, WaveWidth = 96, WaveHeight = 26;

    static readonly Picture wave = Wave(Clear(Mix(Sky, Milk, 0.45f), 0.8f)), wildWave = Wave(Mix(Sky, Milk, 0.3f));

    /// <summary>All water of a kind, block by block; the object of each is in its middle. The game says what happens in it.</summary>
    /// <param name="sign"><see cref="Sign.Water"/> is clear, <see cref="Sign.WildWater"/> can't be looked into.</param>
    public static IEnumerable<(Block Block, SceneObject Water)> Of(LevelMap map, char sign)
    {
        foreach (Block it in map.Blocks((column, row) => map.IsWater(column, row, sign)))
            yield return (it, new SceneObject(sign == Sign.Water ? "Water" : "Wild water", it.Middle) { Look(map, it, isWild: sign != Sign.Water) });
    }

    /// <summary>The height of the bank beside the water over a block; the water is a little lower.</summary>
    public static int Surface(LevelMap map, Block it)
    {
        int x = it.X + it.Width / 2, y = it.Top;
        while (map.IsWater(x, y, Sign.Water) || map.IsWater(x, y, Sign.WildWater)) y++;
        return y;
    }

    /// <summary>One sees into the water that one can swim in: it is deep behind who swims, and clear in front of him.</summary>
    static SceneObject Look(LevelMap map, Block it, bool isWild)
    {
        const float Beyond = 0.6f;                                    // behind the round corners of the banks
        int surface = Surface(map, it);
        bool isOpen = surface == it.Top && !map.IsSolid(it.X + it.Width / 2, surface);
        float top = it.Height / 2f - (isOpen ? Lower : 0), bottom = -it.Height / 2f - Beyond;
        var part = new SKRect(it.X - Beyond, 0, it.X + it.Width + Beyond, top - bottom);
        part.Offset(0, isOpen ? 0 : surface - it.Top - Lower);
        var look = new SceneObject("Look")
        {
            new SceneObject("Depth", at: (0, top), scale: LevelGround.Pixel, order: isWild ? -3 : -9) { new Image(Depth(part, surface, isWild).In(map.StretchAt(it.X).Light)) },
        };
        if (!isWild) look.Add(new SceneObject("Front", at: (0, (top + bottom + Beyond) / 2), order: 10) { new Bar(it.Width, top - bottom - Beyond, Clear(Lake, 0.2f)) });
        if (isOpen)
        {
            look.Add(new SceneObject("Waves", at: (0, top + WaveHeight * LevelGround.Pixel / 2 - 0.04f), scale: LevelGround.Pixel, order: isWild ? -3 : 10)
            {
                new Wallpaper(isWild ? wildWave : wave, (isWild ? part.Width : it.Width) / LevelGround.Pixel, WaveHeight) { Speed = new Vector2(-40, 0) },
            });
        }
        return look;
    }

    /// <summary>
    /// Light at the surface and dark at the bottom, with rays of the sun. Each block is a part of the same picture, so that
    /// nobody sees where one ends.
    /// </summary>
    /// <param name="part">In places, from the level's left end and from the surface down.</param>
    static Picture Depth(SKRect part, int deep, bool isWild)
    {
        const float Every = 330;
        float middle = part.MidX * LevelGround.Place, above = part.Top * LevelGround.Place,
            half = part.Width / 2 * LevelGround.Place, high = part.Height * LevelGround.Place, bottom = deep * LevelGround.Place - above;
        return Pen.Draw(pen =>
        {
            SKPath all = Shape.Box(-half, 0, 2 * half, high, 0);
            pen.Gradient(all, -above, bottom, isWild ? [Mix(Sky, Lake, 0.6f), Mix(Lake, Denim, 0.6f)] : [Mix(Sky, Lake, 0.35f), Mix(Lake, Denim, 0.3f), Mix(Denim, Night, 0.35f)]);
            for (float x = -half - (middle - half) % Every; !isWild && x < half + 190; x += Every)
                pen.Mark(Shape.Round(4, x, -above, x + 60, -above, x - 20, bottom, x - 190, bottom), Clear(Milk, 0.09f), all);
        }, new SKRect(-half, 0, half, high));
    }

    /// <summary>Its lowest rows stay empty: it repeats upwards too, and they would be seen as a thin line above the waves.</summary>
    static Picture Wave(SKColor colour) => new(canvas => new Pen(canvas).Mark(Shape.Svg($"M0 1C16 1 30 -11 48 -11S80 1 96 1V11H0Z"), colour),
        new SKRect(0, -WaveHeight / 2, WaveWidth, WaveHeight / 2))
    { Repeats = true };
}
