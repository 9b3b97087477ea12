namespace Kelmo.Games.EliasEliseu1;

/// <summary>The bank of the Jordan: what all screens of the game share.</summary>
static class Bank
{
    /// <summary>Where feet stand.</summary>
    public const float Ground = -78;

    const float CloudsRepeat = 1280;

    public static AudioClip Music => Sounds.Music("victory", new Dress(Shift: 4, Pace: 1.04, Lead: "horn"));

    /// <param name="ground">What lies before the water.</param>
    public static SceneObject[] Land(params Picture[] ground) =>
    [
        new Prop(Pictures.River),
        new SceneObject("Clouds", at: (-CloudsRepeat, 0))
        {
            new EE1_ParallaxEffect { maxValue = 0, speed = 0.5f },
            Enumerable.Range(0, 6).Select(i => new Prop(Pictures.Cloud, at: (-430 + i * CloudsRepeat / 2, i % 2 * 60 + 225))),
        },
        .. ground.Select(it => new Prop(it, at: (0, Ground))),
    ];

    /// <summary>The horse and chariot of fire, looking to the left, for whom they wait.</summary>
    public static SceneObject Team(Place at, float scale)
    {
        var team = new SceneObject("Team of fire", at)
        {
            new Prop(Pictures.Fire, at: (-10, -4)) { new Sway(3, 0.9f) },
            new Prop(Pictures.Chariot, at: (-70, 0), scale: 1.1f),
            new SceneObject("Horse", at: (86, 0), scale: 1.2f) { Animals.HorseOfFire.Moving() },
        };
        team.Scale = new Vector2(-scale, scale);
        return team;
    }

    /// <summary>It stands on its tip; its rings sway one after the other.</summary>
    /// <param name="rings">Fewer of them, in front of somebody, and he stands in it.</param>
    public static SceneObject Whirlwind(Place at, int rings = 9) => new("Whirlwind", at)
    {
        Pictures.Rings.Take(rings).Select((ring, i) =>
        {
            var it = new Prop(ring, at: (0, i * 56));
            it.Add(new EachFrame(() => it.X = (6 + i * 3) * MathF.Sin((float)(Time.Now % 2.4) / 2.4f * MathF.Tau - i * 0.8f)));
            return it;
        }),
    };

    /// <summary>Somebody whose cloak the wind blows back.</summary>
    public static SceneObject Prophet(FigureView view, SKColor cloak, Place at, float scale = 1.2f) => new("Prophet", at, scale)
    {
        new Prop(Pictures.BlownCloak(cloak), at: (-12, 118)) { new Sway(7, 0.7f) },
        new SceneObject("Look") { view },
    };

    public static Figure Elijah => Cast.Elijah with { Cloak = null };
}
