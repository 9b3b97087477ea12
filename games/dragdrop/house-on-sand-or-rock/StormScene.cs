namespace Kelmo.Games.DoisFundamentos;

/// <summary>The waves come. On the rock the house stands; from the sand it is washed away.</summary>
sealed class StormScene
{
    /// <summary>The flood before it rises; how far the house drifts when another one stands on the rock.</summary>
    const float Low = -270, BesideRock = -180;

    readonly bool isSand = DF1_GameManager.instance.sand, isSecond = DF1_GameManager.instance.levelIndex > 0;
    readonly SceneObject on, clouds = Clouds();
    readonly DF1_FinalScene storm;

    StormScene()
    {
        // Before the builder's feet: the corner belongs to the rock and what stands on it.
        on = new("On", at: (isSand ? 0 : -110, -274), active: false) { new WayOn(new DF1_StartEndGame().FinishGame, at: default) };
        storm = new() { before = Before(), after = isSand ? AfterOnSand() : AfterOnRock(), clouds = clouds, button = on };
    }

    public static void Build(Scene scene) => scene.Add(new StormScene().All());

    SceneObject[] All() => [storm.before, storm.after, new("Final") { storm }, new Canvas { TopRow.Home(), on }];

    static SceneObject Clouds() => new("Clouds")
    {
        new[] { (-700f, 300f), (-380, 262), (-60, 312), (280, 270), (600, 306) }
            .Select((at, i) => new Prop(i % 2 == 0 ? StormClouds.Near : StormClouds.Dark, at: at, scale: 1.15f)),
    };

    SceneObject Before()
    {
        var sea = new Water(() => 0.75f, horizon: -110, hour: Daylight.Storm);
        var flood = new SceneObject("Flood", at: (0, Low)) { sea };
        flood.Add(new EachFrame(() => flood.Y = Low * (1 - Ease.InOutSine(MathF.Min(1, storm.Progress * 2.2f))) - (isSand ? 0 : 110)));
        if (isSand) sea.Put(Adrift(flood, sea), layer: 3, width: 460);
        var before = new SceneObject("Storm") { new Prop(Bay.Black), clouds, Bay.Palm(() => 1) };
        if (!isSand || isSecond) before.Add(new Prop(House.Lit, at: (Bay.RockX, Bay.Ground), name: "House on rock"));
        before.Add(flood);
        before.Add(Weather.Rain(() => storm.canRain ? 1 : 0));
        return before;
    }

    /// <summary>The water lifts the house off the sand and carries it away; it leans over more and more, and sinks.</summary>
    SceneObject Adrift(SceneObject flood, Water sea)
    {
        var house = new SceneObject("House on sand", at: (Bay.SandX, Bay.Ground - Low))
        {
            new Prop(House.Whole), new SceneObject("On the roof", at: (-140, 356)) { new Person(Cast.FoolishBuilder, scale: 0.7f, gesture: Gesture.Afraid) },
        };
        float speed = 0, farthest = isSecond ? BesideRock : 1000;
        house.Add(new EachFrame(() =>
        {
            float afloat = Math.Clamp((storm.Progress - 0.25f) * 5, 0, 1);
            house.Y = float.Lerp(Bay.Ground - flood.Y, sea.HeightAt(house.X, 3) - 20 - 150 * storm.Progress * storm.Progress, afloat);
            if (afloat == 0) return;
            speed = MathF.Min(230, speed + 130 * Time.Delta);
            house.X = MathF.Min(farthest, house.X + speed * Time.Delta);
            house.Angle = afloat * (6 * MathF.Sin(storm.Progress * 14) + 13 * storm.Progress);
        }));
        return house;
    }

    SceneObject AfterOnSand()
    {
        SceneObject away = new("Washed away", at: (isSecond ? -20 : 60, -70), scale: isSecond ? 0.36f : 0.5f) { new Prop(Pictures.Sinking), new Sway(3, 2.4f) };
        if (!isSecond) away.Add(new EachFrame(() => away.X += 7 * Time.Delta));
        return new SceneObject("After", active: false)
        {
            new Prop(Bay.Clean), away,
            isSecond ? new Prop(House.Lit, at: (Bay.RockX, Bay.Ground)) : new SceneObject("Free rock"),
            new Prop(Pictures.LastChimney, at: (Bay.SandX - 60, Bay.Ground - 10), scale: 1.5f),
            new Person(Cast.FoolishBuilder, at: (-170, Bay.Ground - 20), scale: 1.15f, Gesture.Oops, facesLeft: false),
            Bay.Surf(() => 0.05f),
        };
    }

    SceneObject AfterOnRock() => new("After", active: false)
    {
        new Prop(Bay.Clean),
        new Prop(House.Lit, at: (Bay.RockX, Bay.Ground)),
        isSecond ? new Prop(Pictures.LastChimney, at: (Bay.SandX, Bay.Ground - 10), scale: 1.5f) : new SceneObject("Free sand"),
        new Person(Cast.WiseBuilder with { Mood = Mood.Laugh }, at: (40, Bay.Ground - 12), scale: 1.15f, Gesture.Cheer),
        Bay.Surf(() => 0.05f),
    };
}
