/*
 * Puts together the objects of the road and hands the same ones to those who steer them. The
 * fields are made first, then the collider that needs them, and All hangs everything into the
 * scene. The level controller gets the land, both sides and the lanes; the Hud gets Kiro's
 * collider and the sun, which is its progress bar. Kiro's order comes from Approach.Depth, as that
 * of the things on the road does, so they pass from behind him to before him.
 */
namespace Kelmo.Games.CuraDeNaama1;

/// <summary>The road, and Kiro on it. Everything stands where <see cref="Road"/> says.</summary>
sealed class GameScene
{
    const float KiroSize = 1.45f;

    /// <summary>
    /// Its order is 70 and Kiro's is 58, so the dust lies over him.
    /// </summary>
    static readonly Template dust = new(() => new SceneObject("Dust", order: Approach.Depth(Road.Passed))
    {
        new Particles(Pictures.Dust, Pictures.SmallDust) { First = 16, Speed = 340, Spread = 360, Seconds = 0.7f, EndsObject = true },
    });

    readonly SceneObject land = new("Land", order: -10), left = Side(isRight: false), right = Side(isRight: true), effects = new("Effects");
    readonly SceneObject look = new("Look", scale: KiroSize) { new FigureView(Cast.Kiro, Gesture.WalkUp) { Also = [Gesture.Stagger, Gesture.Cheer] } };
    readonly DizzyStars stars = new(at: (0, 250), active: false);
    readonly SunOverTown sun = new(at: (0, Road.Horizon - 4));
    readonly List<SceneObject> lanes = Lanes();
    readonly CN1_KiroCollider kiro;

    /// <summary>
    /// Made here because a field's initializer can't read other fields of the same object.
    /// </summary>
    GameScene() => kiro = new() { Look = look, Stars = stars, dust = dust, dustParent = effects, hitSound = Sounds.Effect("boing") };

    public static void Build(Scene scene) => scene.Add(new GameScene().All());

    SceneObject[] All() =>
    [
        new SceneObject("Level") { Level() },
        land, sun, left, right, new SceneObject("Lanes") { lanes },
        new SceneObject("Kiro", at: Road.At(Road.Middle, Road.Kiro), order: Approach.Depth(Road.Kiro))
        {
            kiro, look, stars,
            new SoundWhile(Sounds.Effect("step"), () => CN1_GameManager.instance.IsWalking) { Volume = 0.25f },
        },
        effects,
        Hud.Build(kiro, sun),
    ];

    /// <summary>
    /// The place in this list is the number of the level, as in Lands.Of.
    /// </summary>
    CN1_LevelController Level() => new()
    {
        levels =
        [
            new(() => Ground("Avenue", Lands.Avenue, Pictures.Tuft, Pictures.Petals)),
            Later(() => Ground("Orchards", Lands.Orchards, Pictures.Tuft, Pictures.Petals)),
            Later(() => Ground("Pass", Lands.Pass, Pictures.DryTuft, Pictures.Pebble)),
        ],
        levelSpawner = land, spawners = lanes, scenarioLeftSpawner = left, scenarioRightSpawner = right,
    };

    static List<SceneObject> Lanes()
    {
        // One list serves all three lanes, as the spawners only copy from it.
        List<Template> obstacles = [.. new[] { Pictures.Ox, Pictures.Donkey, Pictures.Sheep, Pictures.Camel }.Select(Obstacle)];
        return [.. Enumerable.Range(0, Road.Lanes).Select(lane => new SceneObject($"Lane {lane}") { new CN1_ObstacleSpawner(lane) { objects = obstacles } })];
    }

    /// <param name="onRoad">Lies here and there where Kiro walks.</param>
    static SceneObject Ground(string name, Picture land, Picture tuft, Picture onRoad)
    {
        var floor = new CN1_Floor();
        var things = new SceneObject("Floor") { floor };
        for (int i = 0; i < 12; i++)
        {
            // Twelve steps along the road, left and right by turns. The small shifts of 0.02 and
            // 0.04 keep the three things of a step from lying in one line, and the last part,
            // 0.96, stays below 1.
            float side = i % 2 == 0 ? -1 : 1, part = i / 12f;
            // Half the road is 610 / 380 = 1.6 lanes wide, so 1.72 is just beyond its edge. Lay
            // only remembers the thing and gives it back; it must still be added here.
            things.Add(floor.Lay(tuft, Road.Middle + side * 1.72f, part));
            things.Add(floor.Lay(Pictures.Pebble, Road.Middle + side * (i % 3 == 0 ? 0.5f : 1.5f), part + 0.04f));
            // i * 5 % 7 - 3 goes -3, 2, 0, -2, 3, 1, -1 and starts again: scattered, but the same
            // each time, and at most 1.08 lanes from the middle.
            things.Add(floor.Lay(onRoad, Road.Middle + (i * 5 % 7 - 3) * 0.36f, part + 0.02f));
        }
        return new SceneObject(name) { new Prop(land), new SceneObject("Grass") { new CN1_Grass() }, things };
    }

    static SceneObject Side(bool isRight) => new(isRight ? "Right side" : "Left side")
    {
        new CN1_ScenarioSpawner(Road.Middle + (isRight ? Roadside.Aside : -Roadside.Aside))
        {
            objects1 = Roadside.Of(0, isRight), objects2 = Roadside.Of(1, isRight), objects3 = Roadside.Of(2, isRight),
        },
    };

    /// <summary>
    /// The three shadows must come first and in the order of the lanes, because Come leaves only
    /// the child with the lane's number active among them. The picture is the fourth child, which
    /// that loop doesn't touch.
    /// </summary>
    static Template Obstacle(Picture picture) => new(() => new SceneObject("Obstacle")
    {
        new CN1_ObstacleMovement(),
        Growing.Of(Pictures.LeftShadow), Growing.Of(Pictures.MiddleShadow), Growing.Of(Pictures.RightShadow), Growing.Of(picture),
    });

    /// <summary>Painted while the first level is played.</summary>
    static Template Later(Func<SceneObject> land) => new(() =>
    {
        SceneObject built = land();
        built.IsFarOff = true;
        return built;
    });
}
