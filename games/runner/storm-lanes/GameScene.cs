using Engine.Physics;

namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>
/// The sea counts 1080 units from the lower to the upper edge of the screen, the sky only ten. Boat and driftwood stand between the
/// layers of the water.
/// </summary>
static class GameScene
{
    public const float Pixel = 1.5f, SkyUnit = 108;

    const float Horizon = -40, BoatX = -330;

    static readonly Picture land = Scenery.Galilee.In(Daylight.Night);

    static readonly AudioClip music = Sounds.Music("storm", new Dress(Shift: -2, Pace: 1.04f));

    static readonly Template splash = Bursts.Water(Pixel),
        rock = Drifting(Pictures.Rock, 46, isRock: true), log = Drifting(Pictures.Log, 70), barrel = Drifting(Pictures.Barrel, 42),
        foam = new(() => new SceneObject("Foam") { new JAT1_ObstacleScript(), new Prop(Pictures.FoamWithFish, at: (0, 26)) });

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 540;
        var ocean = new JAT1_GenerateOceanController { m_stopParallax = true };
        SceneObject ost = new("Music of the storm", active: false) { new BackgroundMusic(music) },
            stars = Stars(Pictures.Stars, 250), below = Stars(Pictures.StarsInTheWater, -300);
        var game = new JAT1_GameController { m_ost = ost, m_stars = [stars, below] };
        var player = new JAT1_PlayerController { Sea = Sea(ocean), Splash = splash };
        Water sea = player.Sea;

        SceneObject boat = KirosBoat(player), jesus = FriendsBoat(), wave = Wave(640, -450), otherWave = Wave(-120, -470);
        var friends = new Boat(Hull.Fishing, Cast.Jesus, Cast.Andrew) { Scale = new(0.5f), Wind = () => game.Strength };
        jesus.Add(new JAT1_Jesus { m_waves = [wave, otherWave], FarOff = friends, Beside = 285 });
        sea.Put(boat, Lanes.Layer(player.m_laneIndex), Lanes.BoatWidth);
        sea.Put(jesus, Lanes.Layer(2), 400);
        sea.Carry(friends, x: 320, layer: 0);

        scene.Add(
            new SceneObject("Game") { game, new JAT1_SwipeDetector(), new WeatherSound(() => game.Strength), new SoundWhile(Sounds.Effect("waves"), () => !game.IsStormy()) { Volume = 0.5f } },
            ost,
            new Prop(land, scale: Pixel), stars,
            new SceneObject("Sky", scale: SkyUnit) { Gloom(), Clouds(), new Prop(Pictures.Shore, at: (26, -0.5f), scale: Pixel / SkyUnit) { ocean } },
            Weather.Lightning(() => game.Strength, Pixel),
            sea, below, wave, otherWave,
            new SceneObject("Ahead", at: (1160, -255)) { new JAT1_SpawnerController { Along = sea, Sea = sea, Foam = foam, m_spawnObjects = [rock, log, barrel] } },
            Weather.Rain(() => game.Strength, Pixel));
    }

    static Water Sea(JAT1_GenerateOceanController ocean) => new(() => ocean.m_scale, Horizon, land, Daylight.Night, scale: Pixel, lanes: Lanes.Water([-430, -310, -220]));

    static SceneObject KirosBoat(JAT1_PlayerController player)
    {
        var boat = new Boat(Hull.Rowing, Cast.Kiro) { Scale = new(1.1f) };
        FigureView kiro = boat.Crew[0].View;
        boat.Crew[0].Scale = new Vector2(1.15f);
        return new SceneObject("Kiro's boat", at: new Vector2(BoatX, player.m_lanePosition[player.m_laneIndex]) / Pixel)
        {
            player, boat, new BoxCollider(new Vector2(230, 60), new Vector2(0, 30)),
            new Animator { { "Kiro_storm", kiro.Motion(Gesture.Idle).Again() }, { "Kiro_calm", kiro.Motion(Gesture.Cheer).Again() } },
        };
    }

    /// <summary>Waits beyond the edge until the storm is over.</summary>
    static SceneObject FriendsBoat()
    {
        var boat = new Boat(Hull.Fishing, Cast.Jesus, Cast.Andrew) { Scale = new(0.85f), Wind = () => 0.3f };
        boat.Crew[0].View.FacesLeft = true;
        return new SceneObject("Friends' boat", at: (1000, -200)) { boat };
    }

    static SceneObject Wave(float x, float y) => new("Wave", at: (x, y), scale: Pixel) { new JAT1_ObstacleScript { m_isWave = true }, new Prop(Pictures.Foam) };

    static SceneObject Stars(Picture picture, float y) => new Prop(picture, at: (0, y * Pixel), scale: Pixel, name: "Stars") { Alpha = 0 };

    /// <summary>Hides moon and stars, and lifts with the storm.</summary>
    static Prop Gloom() => new(Pictures.Gloom, scale: Pixel / SkyUnit) { new JAT1_CloudsController { m_isCloud = true, m_speed = 0 } };

    static SceneObject[] Clouds() =>
    [
        .. new[] { (-6f, 3.2f), (4, 3.4f) }.Select(at => Cloud(Pictures.FarCloud, at, isStorm: false)),
        .. new[] { (-8f, 4.2f), (-2.5f, 4.5f), (3, 4.1f), (8.5f, 4.5f), (14, 4.2f) }.Select(at => Cloud(Pictures.DarkCloud, at, isStorm: true)),
        .. new[] { (-10f, 3.3f), (-4.8f, 2.9f), (0.6f, 3.4f), (6, 2.9f), (11, 3.3f) }.Select(at => Cloud(Pictures.Cloud, at, isStorm: true)),
    ];

    static Prop Cloud(Picture picture, (float X, float Y) at, bool isStorm) => new(picture, at, Pixel / SkyUnit)
    {
        new JAT1_CloudsController { m_isCloud = isStorm, m_background = !isStorm, m_speed = isStorm ? 0.5f : 0.2f },
    };

    /// <summary>It counts as hit where its first child is.</summary>
    static Template Drifting(Picture picture, float halfWidth, bool isRock = false) => new(() => new SceneObject("Driftwood")
    {
        new JAT1_ObstacleScript { m_isRock = isRock },
        new SceneObject("Obstacle", at: (0, 30)) { new BoxCollider(new Vector2(2 * halfWidth, 50)) },
        new Prop(picture),
    });
}
