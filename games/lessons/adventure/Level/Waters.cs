/*
 * Builds the scene objects for both kinds of water on the map. Make goes through the blocks of
 * swimming water first and then through those of wild water, and hands the objects out one by one
 * while the caller enumerates. Swimming water is a box with the SOL tag; wild water holds a
 * CliffRestarter that points to a "Bank" object found by Bank. Look gives both their pictures: the
 * depth behind, a tint in front for swimming water only, and waves where the surface is open.
 */
using Engine.Physics;

namespace Brotevo;

/// <summary>Water to swim in, and wild water that carries Kiro back to the bank.</summary>
static class Waters
{
    /// <summary>
    /// Surface is in places: so far an open surface lies below the top of its block. The wave's
    /// measures are in the units of its picture and must fit the path in Wave.
    /// </summary>
    const float Surface = 0.35f, WaveWidth = 96, WaveHeight = 26;

    static readonly Picture wave = Wave(Clear(Mix(Sky, Milk, 0.45f), 0.8f)), wildWave = Wave(Mix(Sky, Milk, 0.3f));

    static readonly Template splash = Bursts.Water(LevelScene.Pixel);

    public static IEnumerable<SceneObject> Make(LevelMap map, AudioClip splashes)
    {
        foreach (var (x, y, width, height) in map.Blocks((column, row) => map.IsWater(column, row, Sign.Water)))
        {
            // A block is given by its lower left corner, a scene object by its middle. For x = 10
            // and width = 5 that is 12.5; without the f the division would cut it to 12.
            yield return new SceneObject("Water", at: (x + width / 2f, y + height / 2f), tag: Tags.SOL_TAG, layer: Layers.Still)
            {
                new BoxCollider(new Vector2(width, height)),
                Look(map, x, y, width, height, isWild: false),
                new SceneObject("Bubbles", scale: LevelScene.Pixel)
                {
                    new Particles(Pictures.Bubbles) { Rate = width / 8f, Room = new Vector2(width, height * 0.6f) / LevelScene.Pixel, Speed = 60, Seconds = 2.5f },
                },
            };
        }
        foreach (var (x, y, width, height) in map.Blocks((column, row) => map.IsWater(column, row, Sign.WildWater)))
        {
            // The search begins two columns left of the block and two rows above its top: for x =
            // 20, y = 3 and height = 4 at column 18, row 9.
            var back = new SceneObject("Bank", at: Bank(map, x - 2, y + height + 2));
            yield return back;
            yield return new SceneObject("Wild water", at: (x + width / 2f, y + height / 2f), layer: Layers.Still)
            {
                new SceneObject("Deep", at: (0, -0.5f), layer: Layers.Still)
                {
                    // One place less in height and moved down by half a place, the box ends at the
                    // block's bottom but begins one place below its top. At height 4 it reaches
                    // from -2 to 1 around the middle, while the block reaches to 2.
                    new BoxCollider(new Vector2(width, height - 1)),
                    new CliffRestarter { RestartPoint = back, WaterSplash = splash, WaterSplashSound = splashes },
                },
                Look(map, x, y, width, height, isWild: true),
            };
        }
    }

    /// <summary>The next place to the left where one stands dry.</summary>
    static Vector2 Bank(LevelMap map, int x, int from)
    {
        while (x > 0 && map[x, map.Floor(x, from)] is Sign.Water or Sign.WildWater) x--;
        // Half a place is added to stand in the middle of the column. The search ends at column 0
        // at the latest, whatever lies there.
        return new Vector2(x + 0.5f, map.Floor(x, from));
    }

    /// <summary>One sees into the water that one can swim in: it is deep behind who swims, and clear in front of him.</summary>
    static SceneObject Look(LevelMap map, int x, int y, int width, int height, bool isWild)
    {
        const float Beyond = 0.6f;                                    // behind the round corners of the banks
        // One look, above the middle column, decides for the whole width. Under water or ground
        // the picture fills the block to its top and has no waves.
        char above = map[x + width / 2, y + height];
        bool isOpen = above is not (Sign.Water or Sign.WildWater or Sign.Ground);
        // An open block 5 wide and 4 high gets top 1.65, bottom -2.6 and wide 6.2, measured from
        // its middle.
        float top = height / 2f - (isOpen ? Surface : 0), bottom = -height / 2f - Beyond, wide = width + 2 * Beyond;
        var look = new SceneObject("Look")
        {
            new SceneObject("Depth", at: (0, top), scale: LevelScene.Pixel, order: isWild ? -3 : -9)
            {
                new Image(Depth(wide / LevelScene.Pixel, (top - bottom) / LevelScene.Pixel, isWild, y + height)),
            },
        };
        // Adding Beyond again takes the overhang away, so that the tint covers the block only: in
        // the same example from 1.65 down to -2.
        if (!isWild) look.Add(new SceneObject("Front", at: (0, (top + bottom + Beyond) / 2), order: 10) { new Bar(width, top - bottom - Beyond, Clear(Lake, 0.2f)) });
        if (isOpen)
        {
            look.Add(new SceneObject("Waves", at: (0, top + WaveHeight * LevelScene.Pixel / 2 - 0.04f), scale: LevelScene.Pixel, order: isWild ? -3 : 10)
            {
                new Wallpaper(isWild ? wildWave : wave, (isWild ? wide : width) / LevelScene.Pixel, WaveHeight) { Speed = new Vector2(-40, 0) },
            });
        }
        return look;
    }

    /// <summary>Light at the surface and dark at the bottom, with rays of the sun.</summary>
    static Picture Depth(float width, float height, bool isWild, int surface) => Pen.Draw(pen =>
    {
        SKPath all = Shape.Box(-width / 2, 0, width, height, 0);
        // The gradient's length comes from the surface's row and not from the block's height, so
        // blocks with equally high surfaces have the same colour at the same depth.
        pen.Gradient(all, 0, surface * Terrain.Place, isWild ? [Mix(Sky, Lake, 0.6f), Mix(Lake, Denim, 0.6f)] : [Mix(Sky, Lake, 0.35f), Mix(Lake, Denim, 0.3f), Mix(Denim, Night, 0.35f)]);
        // The rays lean to the left and are cut off at the edge of the box. At width 1000 they
        // begin at -400, -70 and 260; at 260 or less there are none.
        for (float x = 100 - width / 2; !isWild && x < width / 2 - 160; x += 330)
            pen.Mark(Shape.Round(4, x, 0, x + 60, 0, x - 20, height, x - 190, height), Clear(Milk, 0.09f), all);
    }, new SkiaSharp.SKRect(-width / 2, 0, width / 2, height));

    /// <summary>
    /// The line begins and ends at height 14, so the repeated pictures join without a step.
    /// </summary>
    static Picture Wave(SKColor colour) => new(canvas => new Pen(canvas).Mark(Shape.Svg($"M0 14C16 14 30 2 48 2S80 14 96 14V26H0Z"), colour),
        new SkiaSharp.SKRect(0, 0, WaveWidth, WaveHeight))
    { Repeats = true };
}
