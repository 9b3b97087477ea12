namespace Kelmo.Games.ParabolaDoSemeador;

/// <summary>Tractor and cannon, as they stand in the yard of each level.</summary>
static class Machine
{
    /// <summary>In the world of the levels.</summary>
    public const float Size = 1.2f * Farm.Pixel;

    /// <summary>A seed is drawn larger than what it touches: its face must be seen in flight.</summary>
    public const float Seed = 1.9f * Farm.Pixel;

    /// <summary>Kiro drives. It jumps when a seed is shot.</summary>
    public static SceneObject Tractor() => new("Tractor")
    {
        new TweenPlayer("Shot", 0.5f, (it, t) => it.Angle = 7 * MathF.Sin(t * MathF.PI) * (1 - t)),
        new Prop(Pictures.TractorBack), new Person(Cast.Kiro, at: (-48, 92), scale: 0.8f, Gesture.Sit), new Prop(Pictures.Tractor),
    };

    /// <summary>With a seed that looks out until it is shot.</summary>
    public static SceneObject Barrel() => new("Barrel")
    {
        new TweenPlayer("Shot", 0.45f, (it, t) => it.X = -30 * Size * MathF.Sin(MathF.Sqrt(t) * MathF.PI)),
        new Loaded(), new Prop(Pictures.Barrel, scale: Size),
    };
}

/// <summary>The next seed climbs up in the barrel and pulls on its helmet.</summary>
sealed class Loaded : Component
{
    const float Deep = 60, Out = 136, Climbs = 0.35f, PutsOn = 0.5f;

    readonly SceneObject seed = new("Next seed", scale: Machine.Seed), helmet = new Prop(Pictures.Helmet);

    float since;

    protected override void OnCreated()
    {
        seed.Angle = -90;
        seed.Add([new Prop(Pictures.Seed), helmet]);
        Object.Add(seed);
    }

    protected override void OnFrame()
    {
        GameController game = GameController.instance;
        seed.Active = game.m_canShoot && game.m_seeds > 0;
        since = seed.Active ? since + Time.Delta : 0;
        seed.X = float.Lerp(Deep, Out, Ease.OutBack(Math.Clamp(since / Climbs, 0, 1))) * Farm.Pixel;
        float on = Math.Clamp((since - Climbs) / PutsOn, 0, 1);
        helmet.Active = on > 0;
        helmet.Y = 46 * (1 - Ease.OutBounce(on));
    }
}
