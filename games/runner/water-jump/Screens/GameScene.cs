/*
 * Builds the playing scene: the lake, Kiro, what floats towards him, the weather and the start
 * panel. Build sets the camera and makes one GameScene, whose constructor ties game, rain, Jesus
 * and sea together before All lays them out. Lambdas given to the sea, the rain and Oncoming ask
 * these shared objects again while the game runs. Clock and first jump belong to the HUD, which is
 * reached through JAA1_HudController.Found and counts as "not yet" while that is null.
 */
using Kelmo.Games.JesusAndaSobreAsAguas;

namespace Kelmo.Games.JesusAndaSobreAguas;

/// <summary>The lake, Kiro on it, and what floats towards him. Nothing comes before the start panel is gone.</summary>
sealed class GameScene
{
    const float KiroX = -3;

    /// <summary>Layers of the water: things float behind the waves on which Kiro walks, sharks and shoals swim in them.</summary>
    const int Among = 2, Within = 3;

    /// <summary>What swims is seen through the water.</summary>
    const int InFront = 3;

    static readonly AudioClip music = Sounds.Music("run", new Dress(Shift: 2, Pace: 1.05, Lead: "clarinet"));
    static readonly AudioClip nears = Sounds.Effect("drip"), bubbles = Sounds.Effect("bubbles");

    /// <summary>
    /// These stand below nears and bubbles on purpose: static fields are filled from top to bottom,
    /// and the factories here read both sounds.
    /// </summary>
    static readonly Template splash = Bursts.Water(Swell.Pixel),
        barrel = Floating(Pictures.Barrel), crate = Floating(Pictures.Crate), log = Floating(Pictures.Log, up: 22), shark = new(Shark),
        shoal = Harmless("Shoal", () => new Prop(Pictures.Shoal, at: (0, -70), order: InFront) { Alpha = 0.75f }),
        fish = Harmless("Fish", () => new Prop(Pictures.Fish, at: (0, -44), order: InFront) { Alpha = 0.85f });

    readonly JAA1_RainController rain = new();
    readonly JAA1_JesusBehav jesus = new();
    readonly JAA1_GameController game;
    readonly Water sea;

    GameScene()
    {
        // The same Jesus goes to the game and, in JesusInTheLight, into the scene. Ahead takes its
        // dangers from m_spawnObjects, so the list must be filled before All runs.
        game = new() { m_spawnObjects = [barrel, crate, log, shark], m_finishedJesus = jesus };
        // The wave height is asked for through the lambda, so the lake calms from 0.4 to 0.1 once
        // the rain has finished. The lane is divided by Swell.Pixel because the water itself is
        // scaled by it.
        sea = new(() => rain.m_finished ? 0.1f : 0.4f, horizon: -40, Pictures.Lake, scale: Swell.Pixel, lanes: [Swell.Surface / Swell.Pixel]);
        sea.Carry(new Boat(Hull.Fishing, Cast.Peter, Cast.Andrew) { Scale = new(0.5f) }, x: -470, layer: 1);
    }

    public static void Build(Scene scene)
    {
        Camera.HalfHeight = 5;
        scene.Add(new GameScene().All());
    }

    /// <summary>
    /// Puts in the very objects that the lambdas and the start panel refer to. A second game, rain
    /// or sea made here would be shown but not listened to.
    /// </summary>
    SceneObject[] All() =>
    [
        new("Game", scale: Swell.Pixel) { game, rain, new BackgroundMusic(music), new SoundWhile(Sounds.Effect("waves"), () => true) { Volume = 0.4f } },
        new Prop(Pictures.Lake, scale: Swell.Pixel),
        Cloud(-3.6f, 3), Cloud(2.2f, 3.2f),
        Gust(6, 2), Gust(14, 0),
        new("Lake") { new JAA1_ScenaryMovement { m_isWater = true }, sea, JesusInTheLight() },
        new("Ahead", at: (15, -1.8f), scale: Swell.Pixel) { Ahead() },
        Kiro(),
        Weather.Rain(() => rain.Strength, Swell.Pixel),
        StartPanel.Before(game),
    ];

    /// <summary>
    /// Sends the dangers from the game's list and the two harmless swimmers while game.Sends is
    /// true. HasMoved is false both without a HUD and before the first jump. Came picks the layer
    /// by name: "Shark", "Shoal" and "Fish" go to Within, "Driftwood" and any other name to Among,
    /// so renaming an object can move it to another layer.
    /// </summary>
    Oncoming Ahead() => new(game.m_spawnObjects)
    {
        Along = sea, From = 2.5f, To = 4, First = 0, Runs = () => game.Sends,
        Harmless = [shoal, fish], HasMoved = () => JAA1_HudController.Found?.Move.IsMade == true,
        Came = it => sea.Put(it, it.Name is "Shark" or "Shoal" or "Fish" ? Within : Among, width: 120),
    };

    /// <summary>Far off he waits. The nearer Kiro comes, the larger he is, and the brighter it gets.</summary>
    SceneObject JesusInTheLight()
    {
        var view = new FigureView(Cast.Jesus, Gesture.Welcome) { FacesLeft = true };
        SceneObject light = new Prop(Pictures.Morning, at: (0, 1.6f), scale: Swell.Pixel, name: "Morning");
        SceneObject look = new("Look", scale: 0.8f * Swell.Pixel) { view };
        return new("Jesus", at: (7.4f, Swell.Surface), order: InFront + 1)
        {
            jesus, light, look, new Prop(Pictures.Foam, scale: Swell.Pixel),
            new EachFrame(() =>
            {
                // Share of the time that has passed, 0 without a HUD. With 30 of 120 seconds left
                // it is 1 - 30 / 120 = 0.75: the light gets 0.35 + 0.65 * 0.75, about 0.84, and
                // Jesus the size 0.8 + 0.2 * 3 = 1.4. He grows at each full quarter, and the clamp
                // holds both values when the clock runs below zero.
                float near = JAA1_HudController.Found is JAA1_HudController hud ? Math.Clamp(1 - hud.GetTime() / hud.m_startTime, 0, 1) : 0;
                light.Alpha = 0.35f + 0.65f * near;
                look.Scale = new Vector2((0.8f + 0.2f * MathF.Floor(4 * near)) * Swell.Pixel);             // in steps: each size is painted anew
            }),
        };
    }

    static SceneObject Kiro()
    {
        // Counted from Kiro's own place at Swell.Middle, so the two add up to Swell.Surface, and
        // person and foam both stand there.
        Place feet = (0, Swell.Surface - Swell.Middle);
        var person = new Person(Cast.Kiro, feet, scale: 1.45f * Swell.Pixel, Gesture.Walk, [Gesture.Jump, Gesture.Idle], facesLeft: false);
        // Shares the view with the person, so that the script moves the figure that is seen; the
        // foam below listens to this same script.
        var player = new JAA1_PlayerScript { View = person.View, Splash = splash };
        return new SceneObject("Kiro", at: (KiroX, Swell.Middle))
        {
            player, new BoxCollider(new Vector2(0.5f, 1.6f), new Vector2(0, -0.25f)), person,
            new Prop(Pictures.Foam, feet, scale: Swell.Pixel) { new FoamOnWater(player) },
        };
    }

    /// <summary>
    /// Barrel, crate and log all bear the name "Driftwood", which puts them behind Kiro's waves.
    /// "up" lifts only the picture: the log is drawn 22 higher while its collider stays.
    /// </summary>
    static Template Floating(Picture picture, float up = 0) => new(() => new SceneObject("Driftwood")
    {
        new JAA1_ObstacleScript { Sound = nears }, new CircleCollider(36), new Prop(picture, at: (0, up)), Sign(150),
    });

    /// <summary>
    /// The shark is drawn twice at one place, once in the usual order and once in front at 0.8, as
    /// seen through the water. Move both pictures together, or he comes apart.
    /// </summary>
    static SceneObject Shark() => new("Shark")
    {
        new JAA1_ObstacleScript { m_isShark = true, Sound = bubbles }, new CircleCollider(36, new(-50, 10)),
        new Prop(Pictures.Shark, at: (-100, 0)), new Prop(Pictures.Shark, at: (-100, 0), name: "Below", order: InFront) { Alpha = 0.8f }, Sign(190),
    };

    /// <summary>
    /// Has neither collider nor danger sign, unlike the shark and the driftwood, so there is
    /// nothing here to run into.
    /// </summary>
    static Template Harmless(string name, Func<Prop> look) => new(() => new SceneObject(name)
    {
        new JAA1_ObstacleScript { m_isShark = true, Sound = nears }, look(),
    });

    /// <summary>
    /// Kiro is placed at KiroX while the lake comes to him, so the constant serves as the hero's
    /// position.
    /// </summary>
    static SceneObject Sign(float height) => DangerSign.Over(height, hero: () => KiroX);

    static Prop Cloud(float x, float y) => new(Pictures.Cloud, at: (x, y), scale: 1.3f * Swell.Pixel) { new JAA1_CloudsController() };

    static Prop Gust(float x, float y) => new(Pictures.Gust, at: (x, y), scale: Swell.Pixel) { new JAA1_WindScript() };

    /// <summary>Around his feet, and not in the air.</summary>
    sealed class FoamOnWater(JAA1_PlayerScript kiro) : Component
    {
        /// <summary>
        /// Read from the jump itself in each frame, so take-off and landing need not tell the foam.
        /// </summary>
        protected override void OnFrame() => Object.Alpha = kiro.m_jumping ? 0 : 1;
    }
}
