namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>The fields in steps that a seed can come down on, and what stands in its way.</summary>
static class Farm
{
    /// <summary>Layers: a seed on good soil wins the level, on other ground it is lost, and at an obstacle too.</summary>
    public const int GoodSoil = 8, Ground = 9, Obstacle = 10;

    /// <summary>The art kit's pictures in a land that is ten units high.</summary>
    public const float Pixel = 1 / 72f;

    /// <summary>Where the first field begins; to its left the cannon stands.</summary>
    public const float Left = -4;

    /// <summary>The height of the yard on which the cannon stands.</summary>
    public const int Yard = 2;

    const float Deepest = -4.4f, Step = 0.8f, Bottom = -7, FarLeft = -14;

    static readonly LayerMask all = LayerMask.Of(GoodSoil, Ground, Obstacle);

    public static float Top(int height) => Deepest + height * Step;

    /// <summary>What a round thing touches here, the good soil first: who hits its very edge has hit it.</summary>
    public static int LayerAt(Vector2 place, float radius) => Colliders.InCircle(place, radius, all).Select(it => it.Object.Layer).DefaultIfEmpty().Min();

    public static SceneObject Of(Level level, int number)
    {
        var farm = new SceneObject($"Field {number}") { new Prop(Terraces.Of(level, number), scale: Pixel) };
        farm.Add(Block(Ground, FarLeft, Left, Top(Yard)));
        foreach (var (from, to, soil, height) in Stretches(level))
        {
            float top = Top(height);
            farm.Add(Block(Ground, from, to, soil == '=' ? top - 0.25f : top));
            if (soil == '=') farm.Add([Block(GoodSoil, from + 0.05f, to - 0.05f, top, low: top - 0.2f), .. Wishes(from, to, top)]);
            if (soil is 'o' or 't') farm.Add(Block(Obstacle, from + 0.15f, to - 0.15f, top + 0.45f, low: top));
        }
        for (int i = 0; i < level.Things.Length; i++)
            if (Hurdle.Of(level.Things[i]) is Hurdle thing) farm.Add(thing.At(Left + i + 0.5f, Top(level.Heights[i] - '0')));
        return farm;
    }

    /// <summary>Neighbours of one kind and height are one field.</summary>
    public static IEnumerable<(float From, float To, char Soil, int Height)> Stretches(Level level)
    {
        for (int from = 0, to; from < level.Soil.Length; from = to)
        {
            to = from + 1;
            while (to < level.Soil.Length && level.Soil[to] == level.Soil[from] && level.Heights[to] == level.Heights[from]) to++;
            yield return (Left + from, Left + to, level.Soil[from], level.Heights[from] - '0');
        }
    }

    /// <summary>Pale wheat stands where a seed can grow. As soon as one has come down there, all of it is real.</summary>
    static IEnumerable<SceneObject> Wishes(float from, float to, float top)
    {
        const float Apart = 0.62f;
        int count = (int)((to - from) / Apart);
        return Enumerable.Range(0, count).Select(i => new SceneObject("Wish", at: (from + (i + 0.5f) * (to - from) / count, top))
        {
            new Ripens(), new Prop(Pictures.Wheat, scale: Pixel),
        });
    }

    static SceneObject Block(int layer, float from, float to, float top, float low = Bottom) => new("Block", at: ((from + to) / 2, (top + low) / 2), layer: layer)
    {
        new BoxCollider(new Vector2(to - from, top - low)) { IsSolid = false },
    };
}

/// <summary>Pale until a seed lies there.</summary>
sealed class Ripens : Component
{
    const float Pale = 0.42f, Small = 1, Ripe = 1.5f, PerSecond = 4;

    float ripe;

    protected override void OnFrame()
    {
        ripe = Smooth.Approach(ripe, GameController.instance.IsSown ? 1 : 0, PerSecond);
        (Object.Alpha, Object.Scale) = (float.Lerp(Pale, 1, ripe), new Vector2(float.Lerp(Small, Ripe, ripe)));
    }
}
