/*
 * Assembles the playing scene: sky, weather, sea, the boats and the spawner of driftwood. The
 * constructor needs its order: the sea before anything is set afloat, and the friends' boat and
 * Kiro's lane before Jesus, who is given both. All then lists the finished objects together with
 * the controllers, and Build hands them to the scene. Weather and wind read the game controller's
 * Strength through lambdas, so they drop from 1 to 0 when the storm ends, without being told.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>
/// The sea counts 1080 units from the lower to the upper edge of the screen. Boat and driftwood stand between the layers of its water.
/// </summary>
sealed class GameScene
{
    /// <summary>So many units are one of the art kit's.</summary>
    public const float Pixel = 1.5f;

    /// <summary>
    /// BoatX is in units of the screen. KirosBoat divides it by Pixel, which gives -220 in the sea,
    /// while the danger signs get -330 as it stands.
    /// </summary>
    const float Horizon = -40, BoatX = -330;

    static readonly Picture land = Scenery.Galilee.In(Daylight.Evening);

    static readonly AudioClip music = Sounds.Music("storm", new Dress(Shift: -2, Pace: 1.04f));

    /// <summary>
    /// The number after each picture is half the width that counts as a hit: 46 gives the rock a
    /// collider 92 wide. Foam has no collider and goes to the spawner as harmless.
    /// </summary>
    static readonly Template splash = Bursts.Water(Pixel),
        rock = Drifting(Pictures.Rock, 46, isRock: true), log = Drifting(Pictures.Log, 70), barrel = Drifting(Pictures.Barrel, 42),
        foam = new(() => new SceneObject("Foam") { new JAT1_ObstacleScript(), new Prop(Pictures.Foam, at: (0, 26), scale: 1.4f) });

    readonly JAT1_GenerateOceanController ocean = new() { m_stopParallax = true };
    /// <summary>
    /// The music begins inactive; the game controller turns it on in its first frame and off when
    /// the storm stops.
    /// </summary>
    readonly SceneObject ost = new("Music of the storm", active: false) { new BackgroundMusic(music) },
        stars = Stars(Pictures.Stars, 250), starsBelow = Stars(Pictures.StarsInTheWater, -300);
    readonly JAT1_GameController game;
    readonly Water sea;

    GameScene()
    {
        // These are the same star objects that All puts into the scene, so the controller can fade
        // them in once it is calm.
        game = new() { m_ost = ost, m_stars = [stars, starsBelow] };
        // The sea asks for the ocean's scale through a lambda, so later changes of m_scale reach
        // it.
        sea = new(() => ocean.m_scale, Horizon, land, scale: Pixel, lanes: Lanes.Water);
        Crests.FarOut(sea);
        Boat friends = FriendsFarOff();
        int lane = LaunchKiro();
        LaunchJesus(friends, lane);
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 540;
        scene.Add(new GameScene().All());
    }

    SceneObject[] All() =>
    [
        new("Game")
        {
            game, new JAT1_SwipeDetector(), new WeatherSound(() => game.Strength),
            new SoundWhile(Sounds.Effect("waves"), () => !game.IsStormy()) { Volume = 0.5f },
        },
        ost,
        new Prop(land, scale: Pixel), stars,
        StormSky.Build(ocean),
        Weather.Lightning(() => game.Strength, Pixel),
        sea, starsBelow,
        new("Ahead", at: (1160, -255)) { new JAT1_SpawnerController { Along = sea, Sea = sea, Harmless = [foam], m_spawnObjects = [rock, log, barrel] } },
        Weather.Rain(() => game.Strength, Pixel),
    ];

    /// <summary>Jesus is with them, and it is light around him.</summary>
    Boat FriendsFarOff()
    {
        Boat friends = FriendsBoat(0.72f, () => game.Strength);
        SceneObject light = new Prop(Pictures.Light, at: (-60, 130), name: "Light");
        friends.Add(light);
        light.Index = 0;                                              // behind them
        friends.Add(new JAT1_ScenaryMovement { Horizontal = 70, Frequency = 0.3f });
        sea.Carry(friends, x: 350, layer: 0);
        return friends;
    }

    /// <returns>The lane that he begins in.</returns>
    int LaunchKiro()
    {
        var player = new JAT1_PlayerController { Sea = sea, Splash = splash };
        SceneObject kiro = KirosBoat(player);
        // A nearer lane gets a higher layer: lane 0 goes to layer 4, lane 2 to layer 2.
        sea.Put(kiro, Lanes.Layer(player.m_laneIndex), Lanes.BoatWidth);
        // The reflection is a second boat with a Kiro of its own. It has neither controller nor
        // collider, so it can't be steered or hit.
        sea.Mirror(kiro, new SceneObject("Kiro in the water") { RowingBoat(Gesture.Cheer) });
        return player.m_laneIndex;
    }

    /// <summary>The friends' boat once more, for when it comes alongside.</summary>
    void LaunchJesus(Boat farOff, int lane)
    {
        // The crests made here are already afloat in the sea; Jesus gets the list so that he can
        // move them.
        var jesus = new JAT1_Jesus { Sea = sea, FarOff = farOff, Beside = 285, m_waves = Crests.InHisWay(sea) };
        var boat = new SceneObject("Jesus", at: (1000, 0)) { jesus, FriendsBoat(0.85f, () => 0.3f) };
        jesus.FollowTo(lane);
        sea.Mirror(boat, new SceneObject("Jesus in the water") { FriendsBoat(0.85f, () => 0.3f) });
    }

    static SceneObject KirosBoat(JAT1_PlayerController player)
    {
        // The animator's two motions belong to this very figure. RowingBoat adds Kiro to the crew
        // itself, and that is why Crew[0] can be relied on here.
        Boat boat = RowingBoat(Gesture.Row);
        FigureView kiro = boat.Crew[0].View;
        return new SceneObject("Kiro's boat", at: new Vector2(BoatX, Lanes.Keels[player.m_laneIndex]) / Pixel)
        {
            player, boat, new BoxCollider(new Vector2(230, 60), new Vector2(0, 30)),
            new Animator { { "Kiro_storm", kiro.Motion(Gesture.Row).Again() }, { "Kiro_calm", kiro.Motion(Gesture.Cheer).Again() } },
        };
    }

    static Boat RowingBoat(Gesture does)
    {
        var boat = new Boat(Hull.Rowing) { Scale = new(1.3f) };
        boat.Crew.Add(boat.Board(new Person(Cast.Kiro, scale: 1.15f, gesture: does), 22));
        return boat;
    }

    /// <summary>Jesus is in it, and looks to Kiro.</summary>
    static Boat FriendsBoat(float size, Func<float> wind)
    {
        var boat = new Boat(Hull.Fishing, Cast.Jesus, Cast.Andrew) { Scale = new(size), Wind = wind };
        boat.Crew[0].View.FacesLeft = true;
        return boat;
    }

    /// <summary>
    /// Heights are given in the art kit's units: 250 becomes 375 on the screen. Alpha starts at 0
    /// and the controller raises it by 2 a second, so the stars are fully out after half a second
    /// of calm.
    /// </summary>
    static SceneObject Stars(Picture picture, float y) => new Prop(picture, at: (0, y * Pixel), scale: Pixel, name: "Stars") { Alpha = 0, IsFarOff = true };

    /// <summary>It counts as hit where its first child is.</summary>
    static Template Drifting(Picture picture, float halfWidth, bool isRock = false) => new(() => new SceneObject("Driftwood")
    {
        new JAT1_ObstacleScript { m_isRock = isRock },
        new SceneObject("Obstacle", at: (0, 30)) { new BoxCollider(new Vector2(2 * halfWidth, 50)) },
        new Prop(picture), DangerSign.Over(height: 190, hero: () => BoatX),
    });
}
