namespace Kelmo.Games.EliasEliseu1;

/// <summary>The dry bed of the river under a sky of fire: what all screens of the game share.</summary>
static class Bank
{
    /// <summary>Where feet stand.</summary>
    public const float Ground = -178;

    const float CloudsRepeat = 1280;

    public static AudioClip Music => Sounds.Music("victory", new Dress(Shift: 4, Pace: 1.04, Lead: "horn"));

    public static SceneObject[] Land() =>
    [
        new Prop(Pictures.Sky),
        new SceneObject("Clouds", at: (-CloudsRepeat, 0))
        {
            new EE1_ParallaxEffect { maxValue = 0, speed = 0.5f },
            Enumerable.Range(0, 6).Select(i => new Prop(Pictures.Cloud, at: (-430 + i * CloudsRepeat / 2, i % 2 * 60 + 225))),
        },
        new Prop(Pictures.River),
        new SceneObject("Wind") { new SoundWhile(Sounds.Effect("wind"), () => true) { Volume = 0.25f } },
    ];

    /// <summary>It stands on its tip; its rings sway one after the other.</summary>
    /// <param name="rings">Fewer of them, in front of somebody, and he stands in it.</param>
    public static SceneObject Whirlwind(Place at, float scale = 1, int rings = 9) => new("Whirlwind", at, scale)
    {
        Pictures.Rings.Take(rings).Select((ring, i) =>
        {
            var it = new Prop(ring, at: (0, i * 56));
            it.Add(new EachFrame(() => it.X = (6 + i * 3) * MathF.Sin((float)(Time.Now % 2.4) / 2.4f * MathF.Tau - i * 0.8f)));
            return it;
        }),
    };

    /// <summary>
    /// Dark reeds at the edge of the picture, and leaves that fly against the way of the two; behind them, so that no leaf hides
    /// a face or a shape.
    /// </summary>
    public static SceneObject Leaves()
    {
        SceneObject carried = Weather.Wind(() => 0.35f, Carried.Leaves);
        carried.Order = 0;                                            // weather else lies before everything
        var wind = new SceneObject("Leaves") { carried };
        wind.Scale = new Vector2(-1, 1);
        return new("Reeds and leaves") { new Prop(Pictures.Reeds, at: (-590, -380)) { new Swaying(4) }, wind };
    }

    /// <summary>Somebody whose cloak the wind blows back.</summary>
    public static SceneObject Prophet(FigureView view, SKColor cloak, Place at, float scale = 1.2f) => new("Prophet", at, scale)
    {
        new Prop(Pictures.BlownCloak(cloak), at: (-12, 118)) { new Sway(7, 0.7f) },
        new SceneObject("Look") { view },
    };

    public static Figure Elijah => Cast.Elijah with { Cloak = null };
}
