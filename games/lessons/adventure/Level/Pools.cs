namespace Brotevo;

/// <summary>Water to swim in, and wild water that carries Kiro back to the bank.</summary>
static class Pools
{
    /// <summary>
    /// So far below the bank Kiro's soles are when he begins to swim. Above, he only falls: else who taps quickly would run
    /// over the sea. A stroke lifts him a little less than that, so each bank has a step one place below the surface.
    /// </summary>
    const float Deep = 1.35f;

    static readonly Template splash = Bursts.Water(LevelScene.Pixel);

    public static IEnumerable<SceneObject> Make(LevelMap map, AudioClip splashes)
    {
        foreach (var (it, water) in Waters.Of(map, Sign.Water))
        {
            var (_, y, width, height) = it;
            (water.Tag, water.Layer) = (Tags.SOL_TAG, Layers.Still);
            float deep = MathF.Min(it.Top, Waters.Surface(map, it) - Deep) - y;
            if (deep > 0) water.Add(new BoxCollider(new Vector2(width, deep), new Vector2(0, (deep - height) / 2)));
            water.Add(new SceneObject("Bubbles", scale: LevelScene.Pixel)
            {
                new Particles(Pictures.Bubbles) { Rate = width / 8f, Room = new Vector2(width, height * 0.6f) / LevelScene.Pixel, Speed = 60, Seconds = 2.5f },
            });
            yield return water;
        }
        foreach (var ((x, y, width, height), water) in Waters.Of(map, Sign.WildWater))
        {
            var back = new SceneObject("Bank", at: Bank(map, x - 2, y + height + 2));
            yield return back;
            water.Add(new SceneObject("Deep", at: (0, -0.5f), layer: Layers.Still)
            {
                new BoxCollider(new Vector2(width, height - 1)),
                new CliffRestarter { RestartPoint = back, WaterSplash = splash, WaterSplashSound = splashes },
            });
            yield return water;
        }
    }

    /// <summary>The next place to the left where one stands dry.</summary>
    static Vector2 Bank(LevelMap map, int x, int from)
    {
        while (x > 0 && map[x, map.Floor(x, from)] is Sign.Water or Sign.WildWater) x--;
        while (map.IsSolid(x, from)) from++;                          // the bank is a cliff
        return new Vector2(x + 0.5f, map.Floor(x, from));
    }
}
